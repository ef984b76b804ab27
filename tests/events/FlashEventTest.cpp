// How milestones follow each other, without the game around them.
#include "events/flash/PlayerFlashEvent.h"
#include "online/SecureTime.h"
#include "tests/foundation/FoundationTest.h"

namespace Corvana::Casual {
namespace {

class FlashEventTest : public FoundationTest {
 protected:
  ~FlashEventTest() override {
    SecureTime::SetIsSecure(false);
    DeviceClock::Set(nullptr);
  }

  static PlayerFlashEventQuest EventOf(const std::vector<std::tuple<const char*, const char*, int>>& milestones) {
    QuestEvent event;
    event.start = DateTime(2026, 5, 1);
    event.end = DateTime(2026, 5, 5);
    for (const auto& [type, meta, target] : milestones) {
      event.quests.emplace_back();
      event.quests.back().type = type;
      event.quests.back().meta = meta;
      event.quests.back().target = target;
    }
    return PlayerFlashEventQuest(event);
  }
  static std::vector<int> AfterCounting(PlayerFlashEventQuest& event, int amount) {
    event.Count(*event.GetCurrentQuest(false), amount);
    event.CheckProgressionLeftovers();
    std::vector<int> progress;
    for (const auto& milestone : event.playerQuests) progress.push_back(milestone->Progress());
    return progress;
  }
};

TEST_F(FlashEventTest, WhatIsBeyondAMilestoneCountsForTheNextOfItsKind) {
  const std::vector<std::tuple<const char*, const char*, int>> cubes(3, {"cube", "2", 10});
  PlayerFlashEventQuest event = EventOf(cubes);
  EXPECT_EQ(AfterCounting(event, 25), (std::vector{10, 10, 5}));
  EXPECT_EQ(event.lastLevelProgress->pendingProgress, 25) << "the player is shown all of it";
  EXPECT_FALSE(event.leftoverProgression);
  EXPECT_EQ(event.GetCurrentQuestIndex(false), 2u);
  EXPECT_EQ(event.GetCurrentQuestIndex(true), 0u) << "until the player has seen it fill";

  event = EventOf(cubes);
  EXPECT_EQ(AfterCounting(event, 20), (std::vector{10, 10, 0}));
  EXPECT_EQ(AfterCounting(event, 3), (std::vector{10, 10, 3}));
  EXPECT_EQ(event.lastLevelProgress->pendingProgress, 23);

  event = EventOf({{"cube", "2", 10}, {"booster", "1", 3}, {"cube", "2", 10}});
  EXPECT_EQ(AfterCounting(event, 15), (std::vector{10, 0, 5})) << "it passes over the others";
  EXPECT_EQ(event.GetCurrentQuestIndex(false), 1u);
}

TEST_F(FlashEventTest, TheRecordComesBackAsItWent) {
  PlayerFlashEventData data;
  data.featureUnlocked = true;
  data.startingSegmentationID = "all";
  data.flashEvent = std::make_shared<PlayerFlashEventQuest>(EventOf({{"cube", "2", 10}, {"cube", "3", 10}}));
  AfterCounting(*data.flashEvent, 12);
  const std::string text = ToJson(data);
  EXPECT_EQ(
      text.substr(0, 120),
      R"({"featureUnlocked":true,"startingSegmentationID":"all","flashEvent":{"lastLevelProgress":{"type":"cube","meta":"2","pend)");
  EXPECT_NE(text.find(R"("quests":null},"PlayerQuests":[{)"), text.npos);
  const auto read = FromJson<PlayerFlashEventData>(text);
  EXPECT_EQ(ToJson(read), text);
  EXPECT_EQ(read.flashEvent->leftoverProgression->pendingProgress, 2);
  std::string openedInTokyo = text;
  const std::string never = R"("FirstUnlockTimeStamp":"0001-01-01T00:00:00")";
  openedInTokyo.replace(openedInTokyo.find(never), never.size(),
                        R"("FirstUnlockTimeStamp":"2026-05-02T10:20:30+09:00")");
  EXPECT_EQ(ToJson(FromJson<PlayerFlashEventData>(openedInTokyo)), openedInTokyo);

  for (const auto& [time, isActive] : {std::pair{"2026-04-30T23:59:59Z", false},
                                       {"2026-05-01T00:00:00Z", true},
                                       {"2026-05-04T23:59:59Z", true},
                                       {"2026-05-05T00:00:00Z", false}}) {
    const UtcTime now = DateTime::Parse(time).ToUtc();
    DeviceClock::Set([now] { return now; });
    SecureTime::SetIsSecure(true);
    EXPECT_EQ(read.IsCurrentEventActive(), isActive) << time;
  }
}

}  // namespace
}  // namespace Corvana::Casual
