#include <sys/resource.h>

#include <csignal>

#include "data/database/DataAdapter.h"
#include "data/levels/LevelSection.h"
#include "data/levels/LevelText.h"
#include "engine/base/AppVersion.h"
#include "tests/data/DataTest.h"
#include "tests/engine/TestErrors.h"
#include "tools/levels/LevelCompiler.h"

namespace Corvana::Casual {
namespace {

using namespace Engine;

constexpr char kLevel[] = R"(# A level with one of everything.
moves 20
refill 1:30 4:10
stars 100 200 300
target 4 12
target bubble
spawn teddyBearBlocker 3
hard
board
  1 . .
  . 2 .
squares
  . h .
  . . bubble2
tutorial
  drop 1 4
  step B2 0.2
  step S 0.0 1.0 AM 0.1
)";

class LevelStoresTest : public DataTest {
 protected:
  LevelStoresTest() {
    for (const char* name : {"a", "b", "c", "d", "e", "f"}) Files::Write(Texts(name + std::string(".level")), kLevel);
    Files::Write(Texts("lessons/lessons.texts"),
                 "a/2/select\nb/2/select\nc/2/select\nd/2/select\ne/2/select\nf/2/select\n");
    Files::Write(Texts("duel.level"), "# A duel.\nmoves 999\nrefill 1 2\nsquares\n  . .\n  . .\n");
    Files::Write(Texts("It's a list.list"), "a\nb\nduel\nc\nd\ne  # the last\n");
    Files::Write(Texts("Short.list"), "f\na\n");
    Build();
  }
  ~LevelStoresTest() override { SetAppVersion(appVersion); }
  void Build() {
    EXPECT_EQ(CompileLevels(folder + "/texts", Files::AssetPath("data.db"), UtcTime::FromUnix(now)),
              std::vector<std::string>());
  }
  std::string Texts(const std::string& name) const { return folder + "/texts/" + name; }

  std::string Names(const std::string& listName) {  // of a list's levels, in order
    LevelList list = *adapter.LevelListStore().Load(listName);
    adapter.LevelVersionStore().LoadVersions(list, false);
    std::string names;
    for (const auto& [position, version] : list.GetLevelVersions()) {
      names += std::to_string(position) + version->AuthorComment() + " ";
    }
    return names;
  }

  const std::string appVersion = AppVersion();
  DataAdapter adapter;
};

TEST_F(LevelStoresTest, ALevelIsLoadedAsItWasWritten) {
  const LevelList list = *adapter.LevelListStore().Load("It's a list");
  const LevelVersions found = adapter.LevelVersionStore().LoadFromLevelList(list, 2);
  ASSERT_EQ(found.size(), 1u);
  LevelVersion& level = *found.at(2);
  EXPECT_EQ(level.Position(), 2);
  EXPECT_EQ(level.MoveLimit(), 20);
  EXPECT_EQ(level.TargetScore3(), 300);
  EXPECT_TRUE(level.IsHardLevel());
  EXPECT_FALSE(level.IsDirty());
  EXPECT_EQ(level.PieceTypes(), (std::vector<ColourCount>{{1, "1", 30}, {4, "4", 10}}));
  EXPECT_EQ(level.PieceTargets(), (std::vector<ColourCount>{{4, "4", 12}}));
  EXPECT_EQ(level.ClearTargets(), (std::vector<ClearTarget>{{"bubble", 0}}));
  EXPECT_EQ(level.SpawnPieces(), (std::vector<SpawnPiece>{{"teddyBearBlocker", 3}}));
  EXPECT_EQ(level.Pieces(), (std::vector<PlacedTag>{{"2", 0, 1}, {"1", 1, 0}}));
  EXPECT_EQ(level.Squares(), (std::vector<PlacedTag>{{"default", 0, 0},
                                                     {"default", 0, 1},
                                                     {"bubble2", 0, 2},
                                                     {"default", 1, 0},
                                                     {"hole", 1, 1},
                                                     {"default", 1, 2}}));
  EXPECT_EQ(level.TutorialPieceQueue(), (std::vector<std::string>{"1", "4"}));
  ASSERT_EQ(level.Tutorials().size(), 2u);
  EXPECT_EQ(level.Tutorials()[1], (std::vector<PlacedTag>{{"S", 0, 0}, {"S", 1, 0}, {"AM", 0, 1}}));

  EXPECT_EQ(level.GetPieceType(4), 10);
  EXPECT_EQ(level.GetPieceTarget(1), 0);
  EXPECT_EQ(level.GetSpawnPiece("teddyBearBlocker"), 3);
  EXPECT_EQ(level.GetClearTarget("ice"), (ClearTarget{"ice", 0}));
  EXPECT_EQ(level.NumberOfPieces("cubePiece"), 2);
  EXPECT_EQ(level.NumberOfSquares("default"), 4);
  EXPECT_FALSE(level.TargetScoreIsValid());
  level.ClearPieceTargets();
  EXPECT_TRUE(level.TargetScoreIsValid());
  EXPECT_FALSE(level.IsDirty());
  level.ResetClearTargets();
  EXPECT_TRUE(level.IsDirty());

  DataAdapter withoutTutorials([](int position) { return position != 2; });
  EXPECT_TRUE(withoutTutorials.LevelVersionStore().LoadFromLevelList(list, 2).at(2)->Tutorials().empty());
}

TEST_F(LevelStoresTest, ListsTellTheirLengthTheirCapAndTheirDuels) {
  LevelVersionStore versions = adapter.LevelVersionStore();
  LevelList list = *adapter.LevelListStore().Load("It's a list");
  EXPECT_EQ(versions.GetHighestLevelPosition(list), 6);
  SetAppVersion("1.3");
  list.SetLevelCapVersion("1.3");
  for (const auto& [cap, highest] : std::map<int, int>{{4, 4}, {0, 6}, {200, 6}}) {
    list.SetLevelCap(cap);
    EXPECT_EQ(versions.GetHighestLevelPosition(list), highest) << cap;
  }
  const LevelVersions duels = versions.LoadMultiplayerPartialVersions(list);
  ASSERT_EQ(duels.size(), 1u);
  EXPECT_EQ(duels.at(1)->Position(), 3);
  EXPECT_TRUE(duels.at(1)->Squares().empty());
  LevelVersionCollection section;
  versions.LoadSectionPartialVersions({.fromLevel = 2, .toLevel = 4}, list,
                                      [&](const LevelVersions& result) { section.LoadVersions(result); });
  ASSERT_EQ(section.GetVersions().size(), 3u);
  EXPECT_EQ(section.GetVersions().at(4)->AuthorComment(), "c");
  EXPECT_TRUE(versions.LoadFromLevelList(list, 7).empty());
  EXPECT_EQ(versions.GetHighestLevelPosition(adapter.LevelListStore().CreateList("Empty")), 0);
}

TEST_F(LevelStoresTest, TheCapHoldsUpToItsVersionOfTheApp) {
  struct Case {
    const char* capVersion;
    const char* appVersion;
    int cap;
  };
  for (const Case& each : {Case{"1.3", "1.3", 40},
                           {"1.3", "1.2", 40},
                           {"1.3", "0.9", 40},
                           {"1.3", "1.4", 0},
                           {"1.3", "2.0", 0},
                           {"0.9", "0.1", 0},
                           {"1.3", "1.3.2", 40},
                           {"", "1.0", 0}}) {
    LevelList list;
    list.SetLevelCap(40);
    list.SetLevelCapVersion(each.capVersion);
    list.SetFakeAppVersion(each.appVersion);
    EXPECT_EQ(list.GetLevelCapForCurrentVersion(), each.cap) << each.capVersion << " with " << each.appVersion;
  }
}

TEST_F(LevelStoresTest, ARemovedLevelLeavesNoGapAndAPositionHoldsOneLevel) {
  LevelListStore lists;  // on a handle of its own, which must stay open through a transaction
  const LevelList list = *lists.Load("It's a list");
  LevelVersionStore versions = adapter.LevelVersionStore();
  const auto third = lists.GetLevelVersionOnListPosition(list, 4, versions);
  lists.RemoveFromList(*third, list);
  EXPECT_EQ(Names("It's a list"), "1a 2b 3duel 4d 5e ");
  lists.AddToList(*third, list, 1);
  lists.AddToList(*third, list, 0);
  EXPECT_EQ(Names("It's a list"), "1c 2b 3duel 4d 5e ");

  LevelList from = *lists.Load("Short");
  LevelList to = list;
  versions.LoadVersions(from, false);
  versions.LoadVersions(to, false);
  lists.SyncListVersions(from, to, true);
  EXPECT_EQ(Names("It's a list"), Names("Short"));
}

TEST_F(LevelStoresTest, WhatTheMakersSaveIsReadBack) {
  LevelVersionStore versions = adapter.LevelVersionStore();
  LevelListStore lists = adapter.LevelListStore();
  const auto original = lists.GetLevelVersionOnListPosition(*lists.Load("Short"), 1, versions);
  const User author{Guid::New(), "Ma'ker", {}, {}};
  adapter.UserStore().Save(author);
  EXPECT_EQ(adapter.UserStore().Load("Ma'ker")->userGUID, author.userGUID);

  const auto copy = versions.Clone(*original, author);
  EXPECT_EQ(copy->AuthorComment(), "f - Copy");
  EXPECT_EQ(copy->Author().name, "Ma'ker");
  EXPECT_EQ(copy->Squares(), original->Squares());
  EXPECT_FALSE(versions.IsOnLevelSelectionList(*copy));

  copy->SetMoveLimit(20);
  EXPECT_FALSE(copy->IsDirty());
  copy->SetMoveLimit(31);
  copy->SetAuthorComment("it's [friend]ly");
  EXPECT_TRUE(copy->IsDirty());
  copy->AddPieceTarget(1, 5);
  versions.Save(*copy);
  const auto saved = versions.Load(copy->LevelVersionGUID());
  EXPECT_EQ(saved->MoveLimit(), 31);
  EXPECT_TRUE(saved->IsFriendLevel());
  EXPECT_EQ(saved->PieceTargets(), copy->PieceTargets());
  EXPECT_EQ(saved->Pieces(), original->Pieces());  // the board wasn't edited, and stays

  EXPECT_EQ(versions.Load(copy->Level()).size(), 2u);
  const std::vector<Level> levels = adapter.LevelStore().Load();
  const auto level = std::find_if(levels.begin(), levels.end(), [](const Level& each) { return each.name == "f"; });
  EXPECT_EQ(level->authors.size(), 2u);
  EXPECT_EQ(level->onLists.size(), 1u);

  versions.Remove(*copy);
  EXPECT_EQ(versions.Load(copy->LevelVersionGUID()), nullptr);
}

TEST_F(LevelStoresTest, AnUpdateOfTheAppBringsItsLevelsUnlessASyncBroughtNewerOnes) {
  ExpectError("The level database is damaged");
  EXPECT_EQ(Names("Short"), "1f 2a ");
  Files::Write(Texts("Short.list"), "b\n");
  now += 60;
  Build();
  adapter.ReleaseDatabase();
  EXPECT_EQ(Names("Short"), "1b ");

  adapter.GetDatabase()->ExecuteNonQuery("INSERT INTO syncLog VALUES (?)", {now + 120});
  Files::Write(Texts("Short.list"), "c\n");
  now += 60;
  Build();
  adapter.ReleaseDatabase();
  EXPECT_EQ(Names("Short"), "1b ");

  Files::Write(Files::PlayerPath("data.db"), "no database");  // a disk's fault: the shipped levels serve again
  adapter.ReleaseDatabase();
  EXPECT_EQ(Names("Short"), "1c ");
}

TEST_F(LevelStoresTest, AnEmptyLogKeepsTheDatabaseAndAReplacementKeepsWhatWasWrittenHere) {
  const auto rows = [&](const std::string& table) {
    adapter.ReleaseDatabase();
    return adapter.GetDatabase()->ExecuteQuery("SELECT * FROM " + table).rows;
  };
  for (const char* statement :
       {"DELETE FROM syncLog", "INSERT INTO tblLevelVersionScore VALUES ('a', 700, 1)",
        "ALTER TABLE tblDevSettings ADD COLUMN dropped", "INSERT INTO tblDevSettings VALUES ('me', 'list', 1)",
        "INSERT INTO tblLevelVersionAutoPlay (levelVersionAIPlayGUID, score) VALUES ('run', '9')"}) {
    adapter.GetDatabase()->ExecuteNonQuery(statement);
  }
  EXPECT_TRUE(rows("syncLog").empty());
  now += 60;
  Build();
  EXPECT_EQ(rows("syncLog").size(), 1u);
  EXPECT_EQ(rows("tblLevelVersionScore").at(0)["playerScore"].Int(), 700);
  EXPECT_EQ(rows("tblDevSettings").at(0)["preferredLevelListGUID"].Text(), "list");
  EXPECT_EQ(rows("tblLevelVersionAutoPlay").at(0)["score"].Text(), "9");
}

TEST_F(LevelStoresTest, OnAFullDiskThePlayersOwnLevelsServe) {
  adapter.GetDatabase()->ExecuteNonQuery("UPDATE tblLevelVersion SET comment = 'synced'");
  adapter.ReleaseDatabase();
  const auto onSignal = std::signal(SIGXFSZ, SIG_IGN);
  rlimit usual{};
  getrlimit(RLIMIT_FSIZE, &usual);
  const rlimit full{0, usual.rlim_max};  // no file may grow
  setrlimit(RLIMIT_FSIZE, &full);
  const std::string names = Names("Short");
  adapter.ReleaseDatabase();
  setrlimit(RLIMIT_FSIZE, &usual);
  std::signal(SIGXFSZ, onSignal);
  EXPECT_EQ(names, "1synced 2synced ");
  EXPECT_EQ(Names("Short"), "1synced 2synced ");
}

TEST_F(LevelStoresTest, ABrokenLevelIsSkippedAndTheOthersLoad) {
  ExpectError("is skipped");
  adapter.GetDatabase()->ExecuteNonQuery(
      "UPDATE tblLevelVersion SET boardDefinitionJSON = '[[\"h\",1]]' WHERE comment = 'b'");
  EXPECT_EQ(Names("It's a list"), "1a 3duel 4c 5d 6e ");
}

TEST_F(LevelStoresTest, ALevelThatBreaksARuleIsNotPlayed) {
  ExpectError("is skipped");
  const LevelList list = *adapter.LevelListStore().Load("Short");
  const auto loadWith = [&](const std::string& change) {
    Transaction undone(*adapter.GetDatabase());
    adapter.GetDatabase()->ExecuteNonQuery("UPDATE tblLevelVersion SET " + change);
    return adapter.LevelVersionStore().LoadFromLevelList(list, 1);
  };
  for (const char* change : {"boardDefinitionJSON = '[]'", "moveLimit = 0", "rows = 100000", "columns = 2",
                             "pieceTypes = NULL", "pieceTypes = '[[9,1]]'", R"(spawnPieces = '[["teddy",1000000]]')",
                             R"(pieces = '[["1",-1,0]]')", R"(pieces = '[["1",0,0],["2",0,0]]')",
                             R"(clearTargets = '["teddy"]')", "targetScore2 = 0", "comment = x'00'"}) {
    EXPECT_TRUE(loadWith(change).empty()) << change;
  }
  EXPECT_EQ(loadWith(R"(pieces = '[["fromTheFuture",0,0],["2",0,1]]')").at(1)->Pieces(),
            (std::vector<PlacedTag>{{"2", 0, 1}}));
}

TEST_F(LevelStoresTest, TheShippedLevelsServeWhenAPageIsDamagedOrTheDiskRefuses) {
  ExpectError("The level database is damaged");
  ExpectError("data.db can't be copied");
  const std::string shipped = *Files::Read(Files::AssetPath("data.db"));
  constexpr size_t kHead = 100;  // it also tells how changes are kept
  for (size_t page = 0; page < shipped.size(); page += 4096) {
    adapter.ReleaseDatabase();
    Files::Write(Files::PlayerPath("data.db"), std::string(shipped).replace(page, 4096, 4096, 'x'));
    ASSERT_EQ(Names("Short"), "1f 2a ") << page;
    ASSERT_TRUE(Files::Read(Files::PlayerPath("data.db"))->substr(kHead) == shipped.substr(kHead)) << page;
  }
  adapter.ReleaseDatabase();
  std::filesystem::remove_all(folder + "/player");
  Files::Write(folder + "/player", "a file in the folder's place");
  EXPECT_EQ(Names("Short"), "1f 2a ");
}

TEST(LevelListTest, AServiceNamesAListInTheSecondEntryOfItsAnswer) {
  LevelList list;
  const Guid guid = Guid::New();
  list.FromJSON(Data::FromJson(R"({"err":false,"data":{"name":"Live","levelListGUID":")" + guid.ToText() + "\"}}"));
  EXPECT_EQ(list.Name(), "Live");
  EXPECT_EQ(list.LevelListGUID(), guid);
  EXPECT_THROW(list.FromJSON(Data::FromJson("[1]")), FormatError);
}

TEST(LevelVersionTest, EntriesAreReadByTheirPlaceAndRounded) {
  LevelVersion level;
  level.AddPieceTypesFromJSON(
      Data::FromJson(R"([["1",0],["2",-5],["3",0.4],["4",0.5],["5",1.5],{"tag":"6","probability":3}])"));
  EXPECT_EQ(level.PieceTypes(), (std::vector<ColourCount>{{5, "5", 2}, {6, "6", 3}}));
  level.AddClearTargetsFromJSON(Data::FromJson(R"([{"name":"crate","target":4},"ice"])"));
  EXPECT_EQ(level.ClearTargets(), (std::vector<ClearTarget>{{"crate", 4}, {"ice", 0}}));
  level.AddPieceTarget(5, 7);
  level.AddClearTarget("ice", 2);
  level.GenerateLevelTarget();
  ASSERT_EQ(level.LevelTarget()->Targets().size(), 3u);
  EXPECT_EQ(level.LevelTarget()->GetTarget("ice")->remaining, 2);
  EXPECT_THROW(level.AddSquaresFromJSON(Data::FromJson(R"([["h",1]])")), FormatError);
}

TEST(LevelVersionTest, ColoursOneAndFourChangePlacesForTheSecondMover) {
  LevelVersion level;
  level.AddPieceType(1, 30);
  level.AddPieceType(4, 10);
  level.SortPieceTypes(true);
  EXPECT_EQ(level.PieceTypes()[0].colour, 1);
  level.SortPieceTypes(false);
  EXPECT_EQ(level.PieceTypes(), (std::vector<ColourCount>{{4, "1", 30}, {1, "4", 10}}));
}

}  // namespace
}  // namespace Corvana::Casual
