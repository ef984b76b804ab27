// From the recipe to what the game plays.
#include <gtest/gtest.h>

#include "engine/sound/SoundGroup.h"
#include "engine/sound/SoundStream.h"
#include "tools/sound/Recipe.h"

namespace Corvana::Studio {
namespace {

using Engine::FormatError;
using Engine::SoundGroup;

// Gives back the text of the FormatError that `make` throws. Text that is accepted gives
// "nothing", so a check for a line number then fails with an ordinary message. Exceptions of
// another kind pass through and fail the test.
std::string WhatIsWrong(std::string (*make)(std::string), const std::string& text) {
  try {
    make(text);
  } catch (const FormatError& error) {
    return error.what();
  }
  return "nothing";
}

TEST(RecipeTest, GivesARecordingForEachTake) {
  const auto group = SoundGroup::Read("pop", SoundFromRecipe(R"(
group climb=1 apart=0.05
takes C5 A5
finish loudness=-20
sine decay=0.2  # round
)"));
  EXPECT_EQ(group->settings.climb, 1);
  ASSERT_EQ(group->recordings.size(), 2u);
  // Takes are named from 1 and stored from 0, so the second take, A5, is recordings[1] and
  // "pop-2".
  const Engine::Sound& high = *group->recordings[1];
  EXPECT_EQ(high.name, "pop-2");
  EXPECT_NEAR(high.seconds, 0.2, 0.05);
  int crossings = 0;  // of a sine: twice its frequency
  // Counts the changes of sign in the first twentieth of a second. A5 is 880 Hz, which makes 44
  // waves and 88 crossings.
  for (int i = 1; i < Engine::Sound::kRate / 20; ++i) crossings += (high.samples[i - 1] < 0) != (high.samples[i] < 0);
  EXPECT_NEAR(crossings, 2 * 880 / 20, 1);
}

// The ear takes a high tone for louder than a low one of the same size.
TEST(RecipeTest, HighTonesAreHeldBack) {
  const auto peakOf = [](const std::string& note) {
    // Both notes are finished to the same loudness, so what differs between their peaks is the
    // allowance made for pitch.
    return PeakOf(PlayRecipe("takes " + note + "\nfinish loudness=-20\nsine decay=0.5").recordings.front());
  };
  EXPECT_NEAR(peakOf("C6") - peakOf("C8"), 3, 1);
}

TEST(RecipeTest, APhoneLosesTheLowTones) {
  const auto lostOf = [](const std::string& note) {
    const Track track = PlayRecipe("takes " + note + "\nsine decay=0.5").recordings.front();
    // What the phone takes away: the loudness before it minus the loudness after it, so a larger
    // number is a greater loss.
    return LoudnessOf(track, kMoment) - LoudnessOf(ThroughPhone(track), kMoment);
  };
  EXPECT_NEAR(lostOf("D4"), 12.5, 1);  // an octave below what it can do
  EXPECT_NEAR(lostOf("D5"), 3, 1);
  EXPECT_NEAR(lostOf("D7"), 0, 0.2);
}

TEST(RecipeTest, TellsTheLineOfAMistake) {
  EXPECT_TRUE(WhatIsWrong(SoundFromRecipe, "sine decay=1\n\nsine decoy=1").starts_with("3: "));
  EXPECT_TRUE(WhatIsWrong(SoundFromRecipe, "sine decay=long").starts_with("1: "));
  EXPECT_TRUE(WhatIsWrong(SoundFromRecipe, "takes H5\nsine").starts_with("1: "));
  EXPECT_TRUE(WhatIsWrong(SoundFromRecipe, "violin").starts_with("1: "));
  EXPECT_TRUE(WhatIsWrong(SoundFromRecipe, "# silence").starts_with("1: "));
  EXPECT_TRUE(WhatIsWrong(SoundFromRecipe, "instrument horn\n  saw sustain=0.5\nhorn").starts_with("3: "));  // a drone
  const std::string player = "instrument keys\n  sine\n";
  EXPECT_TRUE(WhatIsWrong(SoundFromScore, player + "part A\n  chords Cmaj8\nsong A").starts_with("4: "));
  EXPECT_TRUE(WhatIsWrong(SoundFromScore, player + "part A\n  chords C\n  keys C4/17\nsong A").starts_with("3: "));
  EXPECT_TRUE(WhatIsWrong(SoundFromScore, player + "part A\n  chords C\nsong B").starts_with("5: "));
  EXPECT_TRUE(
      WhatIsWrong(SoundFromScore, player + "part A\n  chords C\nsong A\npart B\n  chords F").starts_with("7: "));
  EXPECT_TRUE(WhatIsWrong(SoundFromScore, player + "part A\n  chords C\nsong A\n  keys x").starts_with("6: "));
}

TEST(ScoreTest, EachSongIsARecordingOfTheSameGroup) {
  const auto group = SoundGroup::Read("music", SoundFromScore(R"(
beat tempo=240 steps=4
instrument pad around=A3
  sine decay=0.2
part A
  chords Am F
  pad x...
song A
beat tempo=120
part A
  chords C
  pad x.x.
song A A A
)"));
  ASSERT_EQ(group->recordings.size(), 2u);
  EXPECT_EQ(group->recordings[1]->name, "music-2");
  // A beat at tempo 240 lasts a quarter of a second, so a bar of four is one second and the two
  // chords make 2. The second song has one bar of 2 seconds, played three times: 6.
  EXPECT_NEAR(group->recordings[0]->seconds, 2, 1e-4);
  EXPECT_NEAR(group->recordings[1]->seconds, 6, 1e-4);
}

// A held chord that sounds on beyond the end: where it begins again, nothing may jump.
TEST(ScoreTest, MusicLoopsWithoutAGap) {
  const auto group = SoundGroup::Read("music", SoundFromScore(R"(
beat tempo=240 steps=4
instrument pad around=A3
  sine attack=0.2 decay=2 release=0.5
part A
  chords Am F
  pad x---
song A
)"));
  const Engine::Sound& music = *group->recordings.front();
  EXPECT_TRUE(music.IsLong());
  EXPECT_EQ(group->settings.bus, "music");
  constexpr int kLoop = 2 * Engine::Sound::kRate;  // two bars of a second
  EXPECT_NEAR(music.seconds, 2, 1e-4);

  Engine::SoundStream stream(music);
  // Room for two rounds of two channels. Read counts frames, not single values, so it is asked for
  // kLoop * 2.
  std::vector<int16_t> twice(kLoop * 4);
  ASSERT_EQ(stream.Read(twice.data(), kLoop * 2, true), kLoop * 2);
  // The step between neighbouring frames on the first channel. int16_t values are subtracted as
  // int, so a large step can't overflow.
  const auto jump = [&](int at) { return std::abs(twice[at * 2] - twice[at * 2 - 2]); };
  int largest = 0;
  // The yardstick is the largest step inside the first round, leaving out 1000 frames at both ends
  // so that a click at the seam can't raise it.
  for (int i = 1000; i < kLoop - 1000; ++i) largest = std::max(largest, jump(i));
  for (int i = kLoop - 100; i < kLoop + 100; ++i) EXPECT_LE(jump(i), largest * 1.2) << i;
}

}  // namespace
}  // namespace Corvana::Studio
