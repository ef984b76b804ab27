/*
 * Checks tools around the game: the store of automatic play results, the reader of quest tables
 * and the command that adds developers. The results run against a real SQLite file which the
 * fixture builds anew, first the old table and then the upgrade. The quest reader gets plain text,
 * and the developer command gets its password from a stream as if typed.
 */
#include <gtest/gtest.h>

#include "devtools/benchmark/AutoPlayResults.h"
#include "devtools/operators/OperatorScene.h"
#include "engine/base/Preferences.h"
#include "online/SimpleAppUpgrade.h"
#include "services/web/Developers.h"
#include "tests/data/DataTest.h"
#include "tests/online/OnlineTest.h"

namespace Corvana::Casual {
namespace {

class AutoPlayResultsTest : public DataTest {
 protected:
  AutoPlayResultsTest() {
    // The table has to exist in this older shape before the upgrade runs, as the columns for
    // speed, foresight and version aren't in it yet.
    db->ExecuteNonQuery(
        "CREATE TABLE tblLevelVersionAutoPlay (levelVersionAIPlayGUID TEXT PRIMARY KEY, levelVersionGUID TEXT, "
        "playTimeStamp TEXT, targetCollect TEXT, targetClear TEXT, score TEXT, movesLeft TEXT, isWon TEXT)");
    SimpleAppUpgrade::Upgrade();
    level.SetLevelVersionGUID(Guid::Of("level"));
  }
  void Save(float speed, float foreSight, int score) {
    store.Save(
        {.levelVersionGUID = level.LevelVersionGUID(), .score = score, .aiSpeed = speed, .aiForeSight = foreSight});
  }

  std::shared_ptr<SqliteDatabase> MakeDatabase() const {
    // SQLite takes an empty file for an empty database, so the tables start from nothing.
    Files::Write(folder + "/player/results.db", "");
    return std::make_shared<SqliteDatabase>(folder + "/player/results.db");
  }

  // The order counts: MakeDatabase fills db first, and the store below is built from it.
  std::shared_ptr<SqliteDatabase> db = MakeDatabase();
  LevelVersionAutoPlayStore store{db};
  LevelVersion level;
};

TEST_F(AutoPlayResultsTest, ALevelsStrengthsAreTheAveragesOfThisVersionsResults) {
  Save(8, 10, 2);
  Save(9, 10, 3);
  Save(8, 1, 7);
  EXPECT_EQ(store.Count(level, SimpleAppUpgrade::MaxVersion(), 8, 10), 1);
  const MatchResultSet strengths =
      store.GetStrengthResultSet(level.LevelVersionGUID().ToText(), SimpleAppUpgrade::MaxVersion());
  ASSERT_EQ(strengths.Results().size(), 2u);
  EXPECT_EQ(strengths.Results()[0].foreSight, 1);
  EXPECT_EQ(strengths.Results()[0].score, 7);
  EXPECT_EQ(strengths.Results()[1].foreSight, 10);
  // The speeds 8 and 9 fall into one group because their foresight is the same: (2 + 3) / 2 = 2.5,
  // which becomes 2.
  EXPECT_EQ(strengths.Results()[1].score, 2) << "a half goes to the even neighbour";

  Preferences::SetInt("AppVersion", 35);
  EXPECT_EQ(store.Count(level, 35, 8, 10), 0) << "what other data scored doesn't count";
  store.Remove(level);
  EXPECT_EQ(store.Count(level, SimpleAppUpgrade::MaxVersion(), 8, 10), 0);
}

TEST(QuestUpdaterTest, ATableBecomesQuestsOrNothing) {
  const std::string guid = Guid::Of("quest").ToText();
  const std::string rest = "\t1\t1\t20\t5\t\tMatchPlay\tCount\tcube\t";
  // The first row ends in an empty field, the second in a 1, and that alone makes the reader skip
  // it. The carriage return and the blank line between them must not count as data.
  const auto quests = SceneQuestUpdater::ReadQuests(guid + rest + "\r\n\n" + guid + rest + "1\n");
  ASSERT_EQ(quests.size(), 1u) << "the second one is to be skipped";
  EXPECT_EQ(quests[0].target, 20);
  EXPECT_EQ(quests[0].rewardBooster, 0);
  EXPECT_EQ(quests[0].meta, "cube");
  // In turn: too few columns, a broken id, and a word pushed in where a number belongs.
  for (const std::string& bad : {guid + "\t1\t1", "x" + guid + rest, guid + "\tone" + rest}) {
    EXPECT_THROW(SceneQuestUpdater::ReadQuests(bad), GameError) << bad;
  }
}

class DevelopersTest : public OnlineTest {};

TEST_F(DevelopersTest, OnlyAHashOfAPasswordIsKept) {
  Services::Backend& backend = services.local.backend;
  std::istringstream shortOne("secret\n"), password("long enough\n");
  EXPECT_THROW(Services::RunDeveloperCommand(backend, {"add", "ana@example.com", "Ana"}, shortOne), GameError);
  Services::RunDeveloperCommand(backend, {"add", "ana@example.com", "Ana"}, password);
  const DataTable found = backend.db.ExecuteQuery("SELECT * FROM developer");
  // One row also shows that the refused attempt with the short password left nothing behind.
  ASSERT_EQ(found.rows.size(), 1u);
  for (const std::string& column : found.columns) EXPECT_NE(found.rows[0][column].Text(), "long enough");
}

}  // namespace
}  // namespace Corvana::Casual
