#include "app/Installation.h"
#include "config/CurrentLevelList.h"
#include "config/RemoteConfig.h"
#include "config/RemoteConfigLevelList.h"
#include "config/RemoteConfigTestUsers.h"
#include "config/RemoteConfigTutorial.h"
#include "engine/base/Log.h"
#include "foundation/Game.h"
#include "tests/data/DataTest.h"
#include "tests/engine/TestErrors.h"

namespace Corvana::Casual {
namespace {

using namespace Engine;

class RemoteConfigTest : public DataTest {
 protected:
  static void Set(const std::string& key, const std::string& json) {
    Files::Write(Files::PlayerPath("remote-config/" + key + ".json"), json);
  }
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
    const RemoteConfigLevelList config;
    EXPECT_EQ(config.list, each.list) << each.json;
    EXPECT_EQ(config.highestlevelCap, each.cap) << each.json;
  }
}

TEST_F(RemoteConfigTest, AnUnreadableValueIsNamedAndTheGameGoesOnWithTheDefaults) {
  ExpectError("the built-in defaults stay in force");
  std::string log;
  Log::SetListener([&](Log::Level, std::string_view line) { log += line; });
  for (const char* json : {"{", "[]", R"({"highestlevelCap":"forty"})", R"({"highestlevelCap":1.5})",
                           R"({"list":"Live-2","highestlevelCap":null})"}) {
    Set("levelList2", json);
    log.clear();
    EXPECT_THROW(RemoteConfigLevelList(), FormatError) << json;
    const auto config = RemoteConfigLevelList();
    EXPECT_EQ(config.list, "Production-new-oyster") << json;
    EXPECT_NE(log.find("levelList2"), std::string::npos) << json;
  }
  Log::SetListener(nullptr);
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

TEST_F(RemoteConfigTest, TheGameGoesByTheValuesBesideThePlayersData) {
  Files::Copy("assets/data.db", Files::AssetPath("data.db"));
  Set("testUsers", R"({"users":["tester"]})");
  InstallGame();
  Game::Instance().LocalPlayer()->SetUserId("tester");
  EXPECT_EQ(Game::Instance().GetCurrentLevelList()->Name(), "Pre-release");
  Game::Reset();
}

}  // namespace
}  // namespace Corvana::Casual
