#include "config/CurrentLevelList.h"
#include "config/RemoteConfigCharacters.h"
#include "config/RemoteConfigChat.h"
#include "config/RemoteConfigLevelList.h"
#include "config/RemoteConfigPopUps.h"
#include "config/RemoteConfigQuestEvents.h"
#include "config/RemoteConfigRewards.h"
#include "config/RemoteConfigTestUsers.h"
#include "config/RemoteConfigTutorial.h"
#include "engine/base/Log.h"
#include "foundation/Game.h"
#include "tests/config/TestConfig.h"
#include "tests/data/DataTest.h"
#include "tests/engine/TestErrors.h"
#include "tools/config/AllReaders.h"

namespace Corvana::Casual {
namespace {

using namespace Engine;

class RemoteConfigTest : public DataTest {
 protected:
  ~RemoteConfigTest() override { Game::Reset(); }
  void Set(const std::string& key, const std::string& json) { config.values[key] = json; }

  TestConfig& config = TestConfig::Install();
};

TEST_F(RemoteConfigTest, OnlyWhatAValueNamesReplacesTheDefaults) {
  struct Case {
    const char* json;
    const char* list;
    int cap;
  };
  for (const Case& each : {Case{"", "Production-new-oyster", 0},
                           {" \n", "Production-new-oyster", 0},
                           {"null", "Production-new-oyster", 0},
                           {"{}", "Production-new-oyster", 0},
                           {R"({"other":1,"HIGHESTlevelCap":40})", "Production-new-oyster", 40},
                           {R"({"list":"Live-2"})", "Live-2", 0}}) {
    Set("levelList2", each.json);
    const RemoteConfigLevelList read;
    EXPECT_EQ(read.list, each.list) << each.json;
    EXPECT_EQ(read.highestlevelCap, each.cap) << each.json;
  }
}

TEST_F(RemoteConfigTest, AValueThatIsHalfReadableChangesNothing) {
  ExpectError("levelList2");
  for (const char* json :
       {"[]", R"({"list":"Live-2","highestlevelCap":"forty"})", R"({"list":"Live-2","highestlevelCap":1.5})"}) {
    Set("levelList2", json);
    EXPECT_EQ(RemoteConfigLevelList().list, "Production-new-oyster") << json;
  }
}

TEST_F(RemoteConfigTest, EveryBrokenKeyIsLoggedOnceAndStopsNothing) {
  ExpectError("the last value that could be read stays in force");
  const std::vector<std::string> families{"npc3", "npcAll", "timeGateID3", "timeGateAll", "dlc_x", "tutorialsLive2"};
  BuildAllReaders(families);
  const std::set<std::string> keys = config.askedKeys;
  ASSERT_TRUE(keys.contains("hcOffers") && keys.contains("npcAll"));
  for (const std::string& key : keys) {
    for (const char* json : {"{", "true", R"("text")"}) {
      int lines = 0;
      Log::SetListener([&](Log::Level, std::string_view line) { lines += line.find('"' + key + '"') != line.npos; });
      Set(key, json);
      BuildAllReaders(families);
      BuildAllReaders(families);
      EXPECT_EQ(lines, 1) << key << " " << json;
    }
  }
  Log::SetListener(nullptr);
}

TEST_F(RemoteConfigTest, TheBuildFindsAValueThatLeavesPlayersOut) {
  EXPECT_FALSE(LacksRecordForAll("freeHCSegmentized", R"([{"segmentId": "payers"}, {"SegmentId": "all"}])"));
  EXPECT_FALSE(LacksRecordForAll("chat", ""));
  EXPECT_TRUE(LacksRecordForAll("freeHCSegmentized", ""));
  EXPECT_TRUE(
      LacksRecordForAll("hcOffers", R"({"hcOffer1": [{"segmentId": "all"}], "hcOffer2": [{"segmentId": "All"}]})"));
}

TEST_F(RemoteConfigTest, ACharacterFallsBackToTheSharedKeyAndThenToTheDefaults) {
  EXPECT_EQ(RemoteConfigNpc(3).priceHC, 10000);
  Set("npcAll", R"({"priceHC": 500})");
  Set("npc4", R"({"isVIP": false, "activeType": "IAP"})");
  Set("npc5", "null");
  EXPECT_EQ(RemoteConfigNpc(5).priceHC, 500);
  EXPECT_FALSE(RemoteConfigNpc(5, false).remoteConfigFound);
  const RemoteConfigNpc own(4, false);
  EXPECT_TRUE(own.remoteConfigFound && !own.isVip);
  EXPECT_EQ(own.priceHC, 10000) << "the shared key is not merged in";
  EXPECT_EQ(own.ActiveType(), ActiveTypes::none);

  using Kind = RewardType;
  const std::tuple<std::string, Kind, int> boosters[] = {
      {"Booster2,3", Kind::Booster2, 3}, {"8, 2", Kind::Rocket, 2}, {"Booster2", Kind::None, 0},
      {"Wand,3", Kind::None, 3},         {"Bomb,x", Kind::Bomb, 0}, {"Bomb,1,2", Kind::None, 0}};
  for (const auto& [text, kind, count] : boosters) {
    Set("npc4", R"({"booster": ")" + text + "\"}");
    EXPECT_EQ(RemoteConfigNpc(4).Booster(), kind) << text;
    EXPECT_EQ(RemoteConfigNpc(4).BoosterCount(), count) << text;
  }

  Set("timeGateAll", R"({"gate0": 60, "gate1": 600, "gate4": 120})");
  for (const auto& [gate, seconds] : {std::pair{-1, 60}, {0, 60}, {3, 600}, {7, 120}}) {
    EXPECT_EQ(RemoteConfigTimeGate(3).GateTimeOutSeconds(gate), seconds) << gate;
  }
}

TEST_F(RemoteConfigTest, TheLastPriceHoldsForTheRest) {
  Set("levelRevive", R"({"bigCost": [40, 70]})");
  EXPECT_EQ(RemoteConfigLevelRevive().bigCost[0], 40);
  EXPECT_EQ(RemoteConfigLevelRevive().bigCost[5], 70);
  ExpectError("levelRevive");
  Set("levelRevive", R"({"bigCost": []})");
  EXPECT_EQ(RemoteConfigLevelRevive().bigCost[5], 300);
}

TEST_F(RemoteConfigTest, TheDateOfTheTranslationsHasOneForm) {
  for (const auto& [text, isDate] :
       {std::pair{"25/12/2023 9:30", true}, {"25/12/2023 9:30:00", false}, {"12/25/2023 9:30", false}}) {
    Set("lockitConfig", std::string(R"({"dateTimeString": ")") + text + "\"}");
    EXPECT_EQ(RemoteConfigLockit().DateTime(), isDate ? DateTime::Parse("2023-12-25T09:30") : DateTime()) << text;
  }
}

TEST_F(RemoteConfigTest, QuestSlotsWithoutAValueAreDroppedAndTheDefaultEventKeepsItsPrize) {
  Set("questEventSlots", R"(["A", "B", "C"])");
  Set("A", R"(["spring", "nothing"])");
  Set("C", "[]");
  Set("spring", R"([{"id": "spring", "end": "2027-05-01T00:00:00", "reward": {"cgId": 4, "cgPart": 2}}])");
  const QuestEvent spring = RemoteConfigQuestEvents().questSlotLists.at(0).questEvents.at(0);
  EXPECT_EQ(RemoteConfigQuestEvents().questSlotLists.size(), 2u);
  EXPECT_FALSE(RemoteConfigQuestEvents().SetupDefaultForRemainingDays(spring));

  Set("defaultQuestEvent", R"([{"id": "default", "reward": {"cgId": 1}}])");
  const RemoteConfigQuestEvents events;
  const QuestEvent filler = events.SetupDefaultForRemainingDays(spring).value();
  EXPECT_EQ(filler.start.ToUtc(), UtcTime::FromUnix(now).Date());
  EXPECT_EQ(filler.end, spring.end);
  EXPECT_EQ(filler.reward->cgId, 4);
  EXPECT_EQ(events.defaultQuestEvent->reward->cgId, 1);
}

TEST_F(RemoteConfigTest, TutorialsComeAtTheirPositions) {
  const RemoteConfigTutorial defaults("Production-new-oyster");
  EXPECT_TRUE(defaults.CheckIfHasTutorial(0, 6));  // the player's next level is 7, the rocket's
  EXPECT_FALSE(defaults.CheckIfHasTutorial(12, 0));
  EXPECT_FALSE(defaults.CheckIfHasTutorial(0, -1));
  Set("tutorialsProductionnewoyster", R"({"rocket":12})");
  const RemoteConfigTutorial moved("Production-new-oyster");
  EXPECT_TRUE(moved.CheckIfHasTutorial(12, 0));
  EXPECT_EQ(moved.bomb, 9);
}

TEST_F(RemoteConfigTest, TestersGoByTheirIdInAnyCase) {
  EXPECT_FALSE(RemoteConfigTestUsers().ContainsPlayer(GameSparksPlayer("ab-1")));
  Set("testUsers", R"({"users":["","AB-1"]})");
  EXPECT_TRUE(RemoteConfigTestUsers().ContainsPlayer(GameSparksPlayer("ab-1")));
  EXPECT_FALSE(RemoteConfigTestUsers().ContainsPlayer(GameSparksPlayer("")));
}

TEST_F(RemoteConfigTest, TestersPlayTheListThatIsStillToBeReleased) {
  ExpectError("There is no level list");
  Files::Copy("assets/data.db", Files::AssetPath("data.db"));  // the game's own
  Set("levelList2", R"({"list":"Live-2","highestlevelCap":7})");
  Set("testUsers", R"({"users":["tester"]})");
  DataAdapter data;
  EXPECT_EQ(LoadCurrentLevelList(data, GameSparksPlayer("tester"))->Name(), "Pre-release");
  const auto list = LoadCurrentLevelList(data, GameSparksPlayer("player"));
  EXPECT_EQ(list->Name(), "Live-2");
  EXPECT_EQ(list->LevelCap(), 7);
  Set("levelList2", R"({"list":"no such list"})");
  EXPECT_EQ(LoadCurrentLevelList(data, GameSparksPlayer("player"))->Name(), "Production-new-oyster");
}

}  // namespace
}  // namespace Corvana::Casual
