// The rules of quest events and of their record, without the game around them.
#include "characters/NpcCollection.h"
#include "data/player/GameSparksPlayer.h"
#include "online/SecureTime.h"
#include "quests/QuestEventLoading.h"
#include "quests/monitors/QuestMonitorBase.h"
#include "quests/ui/QuestUIData.h"
#include "tests/engine/TestErrors.h"
#include "tests/foundation/FoundationTest.h"

namespace Corvana::Casual {
namespace {

using Kind = DateTime::Kind;

class QuestEventsTest : public FoundationTest {
 protected:
  QuestEventsTest() {
    Game::Instance().LocalPlayer.Install(std::make_shared<GameSparksPlayer>());
    Game::Instance().LocalPlayer()->SetLevel(20);
    SetTime("2026-12-10T12:00:00");
  }
  ~QuestEventsTest() override {
    SecureTime::SetIsSecure(false);
    DeviceClock::Set(nullptr);
    SetZone("UTC");
  }
  static void SetTime(const char* text) {
    const UtcTime time = DateTime::Parse(text).WithKind(Kind::Utc).ToUtc();
    DeviceClock::Set([time] { return time; });
    SecureTime::SetIsSecure(true);
  }
  static void SetZone(const char* zone) {
    setenv("TZ", zone, 1);
    tzset();
  }

  static Quest Cubes(int target, const char* color = "1") {
    return {.type = "cube", .meta = color, .target = target, .reward = SizzlePassReward({.hc = 5})};
  }
  static QuestEvent Event(const std::string& id, const char* start, const char* end, std::vector<Quest> quests) {
    QuestEvent event;
    event.id = id;
    event.quests = std::move(quests);
    event.start = DateTime::Parse(start);
    event.end = DateTime::Parse(end);
    event.reward = FromJson<SizzlePassReward>(R"({"sc": 0, "cgId": 12, "cgPart": 1})");
    return event;
  }
  void Load() {
    QuestEventLoading loading(config, events);
    loading.FollowSlots();
    loading.CheckForMissingAssets([](const QuestEvent& event) { return event.id == "bare"; });
  }
  std::string Ids() const {
    std::string ids;
    for (const auto& event : events) ids += event->questEvent.id + (event->IsExpired() ? "(over) " : " ");
    return ids;
  }
  void SetSlot(size_t slot, std::vector<QuestEvent> slotEvents) {
    config.questSlotLists.resize(std::max(config.questSlotLists.size(), slot + 1));
    config.questSlotLists[slot].questEvents = std::move(slotEvents);
  }

  RemoteConfigQuestEvents config;
  QuestEventLoading::Events events;
};

TEST_F(QuestEventsTest, WhatCanBeClaimedFollowsWhatWasShown) {
  PlayerQuestEvent event(Event("surf1", "2026-12-07", "2026-12-14", {Cubes(5), Cubes(5, "2"), Cubes(5, "3")}), 0);
  PlayerQuest &done = *event.playerQuests[1], &begun = *event.playerQuests[2];
  done.SetProgress(9);
  EXPECT_EQ(done.Progress(), 5) << "never more than the target";
  EXPECT_EQ(event.ClaimAbleCount(), 0) << "the player hasn't seen it yet";
  done.progressBeforeLastMatch = 5;
  EXPECT_EQ(event.ClaimAbleCount(), 1);
  begun.progressBeforeLastMatch = 3;
  begun.SetProgress(0);
  begun.SetProgress(3);
  EXPECT_TRUE(begun.HasPendingProgress()) << "a streak that broke grows again before the player's eyes";
  event.SortPlayerQuests();
  EXPECT_EQ(event.playerQuests[0].get(), &done);
  done.collectedTimeStamp = 1;
  event.SortPlayerQuests();
  EXPECT_EQ(event.playerQuests[2].get(), &done);

  event.ForceComplete(true);
  EXPECT_EQ(begun.Progress(), 5) << "what was begun is given";
  EXPECT_EQ(event.CompletedCount(), 2);
  EXPECT_TRUE(event.IsExpired());
  EXPECT_FALSE(event.BigPrizeIsWaiting());
  for (const auto& quest : event.playerQuests) quest->SetProgress(5), quest->collectedTimeStamp = 1;
  EXPECT_TRUE(event.BigPrizeIsWaiting());
  EXPECT_FALSE(event.CollectedAllRewards());
}

TEST_F(QuestEventsTest, EveryKindThatIsCountedHasItsSentence) {
  Game::Instance().LocalizationEngine.Install(std::make_shared<ILocalizationEngine>());
  Game::Instance().NpcCollection.Install(std::make_shared<NpcCollection>());
  for (const MonitorMakers* makers : {&LevelMonitors(), &StoryMonitors()}) {
    for (const auto& [type, maker] : *makers) {
      Quest quest;
      quest.type = type;
      EXPECT_TRUE(QuestUIData::Of(quest)) << type;
    }
  }
}

TEST_F(QuestEventsTest, DatesGoByThePlayersLocalTimeAndNobodyBeginsBeforeLevelTwo) {
  const PlayerQuestEvent event(Event("surf1", "2026-12-10", "2026-12-11", {Cubes(5)}), 0);
  const std::tuple<const char*, const char*, bool, bool> cases[] = {
      {"2026-12-10T00:00:00", "UTC", false, false},                // not yet, in its first moment
      {"2026-12-10T00:00:01", "UTC", true, false},                 //
      {"2026-12-11T00:00:00", "UTC", false, true},                 //
      {"2026-12-09T23:30:00", "Europe/Madrid", true, false},       //
      {"2026-12-11T01:00:00", "America/Los_Angeles", true, false}  //
  };
  for (const auto& [time, zone, isActive, isExpired] : cases) {
    SetZone(zone);
    SetTime(time);
    EXPECT_EQ(event.IsActive(), isActive) << time << " " << zone;
    EXPECT_EQ(event.IsExpired(), isExpired) << time << " " << zone;
  }
  for (const auto& [level, isUnlocked] : {std::pair(1, false), {2, true}}) {
    Game::Instance().LocalPlayer()->SetLevel(level);
    EXPECT_EQ(event.IsActive(), isUnlocked) << level;
  }
}

TEST_F(QuestEventsTest, TheRecordComesBackAsItWent) {
  PlayerQuestEvent event(Event("surf1", "2026-12-07", "2026-12-14T00:00:00.25", {Cubes(5)}), 1);
  event.playerQuests[0]->SetProgress(3);
  event.firstUnlockTimeStamp = DateTime::Now();
  event.hasSwappedQuests = true;
  const std::string text = ToJson(event);
  EXPECT_EQ(text.substr(0, 88),
            R"({"hasSwappedQuests":true,"questSlot":1,"HasSwappedQuests":true,"QuestSlot":1,"CollectedT)");
  EXPECT_NE(text.find(R"("sc":0,"scMultiplier":0.0,"energy":0,)"), text.npos);
  EXPECT_NE(text.find(R"("quests":null})"), text.npos);
  for (const char* zone : {"UTC", "Europe/Madrid", "America/Los_Angeles"}) {
    SetZone(zone);
    const auto read = FromJson<std::shared_ptr<PlayerQuestEvent>>(text);
    EXPECT_EQ(ToJson(*read), text) << zone;
    EXPECT_EQ(*read, event) << zone;
  }
}

TEST_F(QuestEventsTest, EachSlotHasTheEventThatRuns) {
  const QuestEvent past = Event("surf1", "2026-11-30", "2026-12-07", {Cubes(5)});
  const QuestEvent now = Event("lanterns1", "2026-12-07", "2026-12-14", {Cubes(5)});
  const QuestEvent next = Event("aurora1", "2026-12-14", "2026-12-21", {Cubes(5)});
  SetSlot(0, {past, now, next});
  SetSlot(1, {Event("harvest1", "2026-12-03", "2026-12-12", {Cubes(5)})});
  Load();
  EXPECT_EQ(Ids(), "lanterns1 harvest1 ");
  Load();
  EXPECT_EQ(Ids(), "lanterns1 harvest1 ");
  SetTime("2026-12-15T12:00:00");
  Load();
  EXPECT_EQ(Ids(), "lanterns1(over) harvest1(over) aurora1 ");

  SetTime("2027-12-08T12:00:00");
  SetSlot(0, {Event("lanterns1", "2027-12-06", "2027-12-13", {Cubes(5)})});
  SetSlot(1, {Event("harvest1", "2026-12-03", "2027-12-31", {Cubes(5)})});
  Load();
  EXPECT_EQ(Ids(), "lanterns1(over) harvest1(over) aurora1(over) lanterns1 ")
      << "a name comes back, but what is over is not begun again when its end is moved";
}

TEST_F(QuestEventsTest, AChangedEventIsReplacedOrGivenAway) {
  const QuestEvent old = Event("surf1", "2026-12-07", "2026-12-14", {Cubes(5), Cubes(9, "2")});
  const QuestEvent changed = Event("surf1", "2026-12-07", "2026-12-14", {Cubes(8), Cubes(9, "2")});
  config.defaultQuestEvent = Event("default", "2024-01-01", "2024-01-08", {Cubes(3)});
  SetSlot(0, {old});
  Load();
  SetSlot(0, {changed});
  QuestEventLoading(config, events, false).FollowSlots();
  EXPECT_EQ(events[0]->playerQuests[0]->quest.target, 5) << "not before the next start";
  Load();
  EXPECT_EQ(events[0]->playerQuests[0]->quest.target, 8) << "nobody had begun it";

  events[0]->playerQuests[0]->SetProgress(1);
  Load();
  EXPECT_EQ(Ids(), "surf1 ") << "nothing has changed";
  SetSlot(0, {old});
  Load();
  EXPECT_EQ(Ids(), "surf1(over) default ");
  EXPECT_EQ(events[0]->CompletedCount(), 1);
  EXPECT_EQ(events[1]->questEvent.end, old.end);
  EXPECT_EQ(events[1]->questEvent.reward->cgId, 12) << "the picture can still be won";
  events[1]->playerQuests[0]->SetProgress(1);
  Load();
  EXPECT_EQ(Ids(), "surf1(over) default ") << "and it stays";
}

TEST_F(QuestEventsTest, AnEventWithoutArtKeepsItsProgress) {
  config.defaultQuestEvent = Event("default", "2024-01-01", "2024-01-08", {Cubes(3)});
  SetSlot(0, {Event("bare", "2026-12-07", "2026-12-14", {Cubes(5)})});
  SetZone("America/Los_Angeles");
  SetTime("2026-12-11T01:00:00");  // still the day before, there
  Load();
  EXPECT_EQ(Ids(), "default ");
  EXPECT_TRUE(events[0]->IsActive());
  Load();
  EXPECT_EQ(Ids(), "default ");

  events = {std::make_shared<PlayerQuestEvent>(config.questSlotLists[0].questEvents[0], 0)};
  events[0]->playerQuests[0]->SetProgress(2);
  Load();
  EXPECT_EQ(Ids(), "bare ");
}

}  // namespace
}  // namespace Corvana::Casual
