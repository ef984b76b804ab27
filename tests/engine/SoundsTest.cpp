/*
 * Checks how sounds begin, end, wait, fade and give way to each other, on groups made in memory
 * with recordings of one second. Sounds::Open registers the groups under the name of a set, and
 * plays are then asked for by group. Time moves only through Wait, which runs frames, so shares
 * and ends can be foretold. The fixture's Play counts every end, also that of a sound that never
 * began.
 */
#include "engine/sound/Sounds.h"
#include "tests/engine/EngineTest.h"
#include "tests/engine/TestErrors.h"

namespace Corvana::Engine {
namespace {

constexpr double kLength = 1;  // seconds of every recording here

std::shared_ptr<const SoundGroup> Group(const std::string& name, SoundSettings settings = {}, int recordings = 1) {
  auto group = std::make_shared<SoundGroup>();
  group->name = name;
  group->settings = std::move(settings);
  for (int i = 1; i <= recordings; ++i) {
    auto sound = std::make_shared<Sound>();
    sound->name = name + "-" + std::to_string(i);
    sound->seconds = kLength;
    group->recordings.push_back(sound);
  }
  return group;
}

class SoundsTest : public EngineTest {
 protected:
  // Plays it and counts its end.
  bool Play(std::string_view group, Sounds::Order order = {}) {
    // This replaces an onEnded given in the order, so a test that needs its own has to call
    // Sounds::Play.
    order.onEnded = [this] { ++ended; };
    return Sounds::Play(group, std::move(order));
  }
  // A frame lasts 0.02 seconds. Adding a half rounds to the nearest count, so a quotient just
  // below 20 still gives 20 frames.
  static void Wait(double seconds) { Frames(static_cast<int>(seconds / 0.02 + 0.5)); }
  int ended = 0;
};

TEST_F(SoundsTest, EndsWithTheClockAndTellsItOnce) {
  Sounds::Open("set", {Group("pop")});
  EXPECT_TRUE(Play("pop", {.pitch = 2}));  // an octave higher takes half the time
  Wait(0.4);
  EXPECT_TRUE(Sounds::IsPlaying("pop"));
  // Part of a name is enough to find it: "op-1" is found in "pop-1". At pitch 2, 0.4 seconds play
  // 0.8 of the recording.
  EXPECT_NEAR(Sounds::PlayedShare("op-1"), 0.8, 0.01);
  EXPECT_EQ(ended, 0);
  Wait(0.2);
  EXPECT_FALSE(Sounds::IsPlaying("pop"));
  EXPECT_EQ(Sounds::PlayedShare("op-1"), 0);
  Wait(2);
  EXPECT_EQ(ended, 1);
}

TEST_F(SoundsTest, WhatCantPlayEndsAtOnce) {
  ExpectError("no sound missing");
  ExpectError("no sound pop-7");
  EXPECT_FALSE(Play("missing"));
  EXPECT_EQ(ended, 1);
  Sounds::Open("set", {Group("pop", {.apart = 0.1f})});
  EXPECT_FALSE(Play("pop", {.recording = "pop-7"}));
  EXPECT_EQ(ended, 2);
  EXPECT_TRUE(Play("pop"));
  EXPECT_FALSE(Play("pop"));  // too soon after the last one
  // The sound that was refused is the third end; the one that plays has not ended yet.
  EXPECT_EQ(ended, 3);
}

TEST_F(SoundsTest, StoppingAndFadingAlsoCancelWhatWaits) {
  ExpectError("no sound pop");
  Sounds::Open("set", {Group("pop")});
  Play("pop");
  Play("pop", {.delay = 0.5});
  Sounds::Stop("pop");
  EXPECT_FALSE(Sounds::IsPlaying("pop"));
  Wait(0.02);
  // Both have ended: the one that was heard and the one that still waited for its delay.
  EXPECT_EQ(ended, 2);

  Play("pop");
  Play("pop", {.delay = 0.5});
  Wait(0.02);
  Sounds::FadeOut("pop", 0.2);
  Wait(0.1);
  EXPECT_TRUE(Sounds::IsPlaying("pop"));
  // Only the waiting one has ended here, at once; the one that is heard goes on until its fade of
  // 0.2 seconds is over.
  EXPECT_EQ(ended, 3);
  Wait(0.14);
  EXPECT_FALSE(Sounds::IsPlaying("pop"));
  Sounds::Play("pop");
  Sounds::Close("set");
  EXPECT_FALSE(Sounds::IsPlaying("pop"));
  EXPECT_FALSE(Sounds::Play("pop"));
}

TEST_F(SoundsTest, ASetRestsAndGoesOnAndIsSilenced) {
  Sounds::Open("set", {Group("pop")});
  Sounds::Open("other", {Group("click")});
  Sounds::Play("pop");
  Sounds::Play("click");
  Sounds::Rest("set");
  Wait(5);
  // Five seconds are far more than the recording has, so it stood still while the click of the
  // other set ran out.
  EXPECT_TRUE(Sounds::IsPlaying("pop"));
  EXPECT_FALSE(Sounds::IsPlaying("click"));
  Sounds::GoOn("set");
  Wait(5);
  EXPECT_FALSE(Sounds::IsPlaying("pop"));
  Sounds::Play("pop");
  Sounds::Rest("set");
  Sounds::Silence("set");
  Wait(0.1);
  EXPECT_FALSE(Sounds::IsPlaying("pop"));
}

TEST_F(SoundsTest, OneMoreThanTheLimitEndsTheOldest) {
  Sounds::Open("set", {Group("pop", {.limit = 2})});
  for (int i = 0; i < 3; ++i) {
    Play("pop");
    Wait(0.1);
  }
  EXPECT_EQ(ended, 1);
  // The plays began at 0, 0.1 and 0.2, and it is now 0.3. The first was ended by the third, and
  // the share told is that of the older one left.
  EXPECT_NEAR(Sounds::PlayedShare("pop"), 0.2, 0.01);
}

TEST_F(SoundsTest, QuickPlaysClimbAndOthersNeverRepeatThemselves) {
  Sounds::Open("set", {Group("pling", {.climb = 0.5f}, 6), Group("knock", {}, 3)});
  const auto plays = [](std::string_view group, int number) {
    // A share is above 0 only after some time has been played, so a frame must pass between
    // playing and asking.
    return Sounds::PlayedShare(std::string(group) + "-" + std::to_string(number)) > 0;
  };
  const auto expectClimb = [&](std::initializer_list<int> recordings) {
    for (const int expected : recordings) {
      Sounds::Stop("pling");
      Sounds::Play("pling");
      Wait(0.1);
      EXPECT_TRUE(plays("pling", expected)) << expected;
    }
    // With the 0.1 before it this makes a pause of 0.7 seconds, longer than the climb of 0.5, so
    // the next play begins a new climb.
    Wait(0.6);
  };
  // After the sixth and last recording it goes back to the fourth, not to the first.
  expectClimb({1, 2, 3, 4, 5, 6, 4, 5});
  expectClimb({2, 3});  // it doesn't always begin with the same one
  expectClimb({2});
  expectClimb({1});

  int last = 0;
  for (int i = 0; i < 20; ++i) {
    Sounds::Stop("knock");
    Sounds::Play("knock");
    Wait(0.02);
    const int now = plays("knock", 1) ? 1 : plays("knock", 2) ? 2 : 3;
    EXPECT_NE(now, last);
    last = now;
  }
}

TEST_F(SoundsTest, OneMusicAtATime) {
  const SoundSettings music{.bus = "music", .loops = true};
  Sounds::Open("set", {Group("music-menu", music), Group("music-play", music)});
  Play("music-menu");
  Wait(5.3);
  EXPECT_NEAR(Sounds::PlayedShare("music-menu"), 0.3, 0.01);
  Sounds::Play("music-play");
  Wait(0.2);
  EXPECT_TRUE(Sounds::IsPlaying("music-menu"));  // both are heard while they change
  Sounds::Play("music-menu");                    // back again: it goes on where it is
  Wait(2);
  EXPECT_TRUE(Sounds::IsPlaying("music-menu"));
  EXPECT_FALSE(Sounds::IsPlaying("music-play"));
  // 5.3, 0.2 and 2 seconds make 7.5, so the loop is in the middle of a round. Had it begun anew,
  // the share would be near 0.
  EXPECT_NEAR(Sounds::PlayedShare("music-menu"), 0.5, 0.01);
  EXPECT_EQ(ended, 0);
}

TEST(SoundFileTest, KeepsItsRecordingsApart) {
  // A line break, nothing at all and braces: none of them may be taken for the end or the
  // beginning of a recording.
  SoundFile file{{.bus = "music", .spread = 0.5f}, {"first\n", "", "{third}"}};
  const std::string content = file.Write();
  const SoundFile read = SoundFile::Read(content);
  EXPECT_EQ(read.recordings, file.recordings);
  EXPECT_EQ(read.settings.bus, "music");
  EXPECT_EQ(read.settings.spread, 0.5f);
  EXPECT_THROW(SoundFile::Read(content.substr(0, content.size() - 1)), FormatError);
  EXPECT_THROW(SoundFile::Read("{}"), FormatError);
  EXPECT_THROW(Sound::Read("broken", "OggS and nothing more"), FormatError);
  EXPECT_THROW(Sound::Read("broken", "RIFF"), FormatError);
}

}  // namespace
}  // namespace Corvana::Engine
