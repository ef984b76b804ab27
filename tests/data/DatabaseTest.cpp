#include "data/database/SqliteDatabase.h"
#include "tests/data/DataTest.h"
#include "tests/engine/TestErrors.h"

namespace Corvana::Casual {
namespace {

using namespace Engine;

class DatabaseTest : public DataTest {
 protected:
  void Ship(const std::string& name, const std::string& greeting) {
    const std::string path = Files::AssetPath(name);
    Files::Write(path, "");
    SqliteDatabase db(path);
    db.ExecuteNonQuery("CREATE TABLE greeting (text)");
    db.ExecuteNonQuery("INSERT INTO greeting VALUES (?)", {greeting});
  }
  static std::string Greeting(SqliteDatabase& db) {
    return db.ExecuteQuery("SELECT text FROM greeting").rows.at(0)["text"].Text();
  }
};

TEST_F(DatabaseTest, TheShippedFileIsCopiedOnceAndThenThePlayersOwn) {
  Ship("data.db", "first");
  {
    SqliteDatabase db("data.db");
    EXPECT_EQ(Greeting(db), "first");
  }
  std::filesystem::remove(Files::AssetPath("data.db"));
  Ship("data.db", "second");
  SqliteDatabase db("data.db");
  EXPECT_EQ(Greeting(db), "first");
}

TEST_F(DatabaseTest, AFirstStartThatWasKilledIsMadeGood) {
  Ship("data.db", "whole");
  // What a kill during the copy leaves, and the journal of a database that was thrown away.
  Files::Write(Files::PlayerPath("data.db.new"), "SQLite for");
  Files::Write(Files::PlayerPath("data.db-journal"), std::string(4096, 'x'));
  SqliteDatabase db("data.db");
  EXPECT_EQ(Greeting(db), "whole");
}

TEST_F(DatabaseTest, AMissingFileFailsEachStatementAndLeavesNoEmptyOneBehind) {
  ExpectError("data.db doesn't exist");
  SqliteDatabase db("data.db");
  EXPECT_THROW(db.ExecuteQuery("SELECT 1"), SqliteException);
  EXPECT_THROW(db.ExecuteNonQuery("CREATE TABLE a (b)"), SqliteException);
  EXPECT_FALSE(Files::Exists(Files::PlayerPath("data.db")));

  Ship("other.db", "hello");
  SqliteDatabase deleted("other.db");
  Files::Remove(Files::PlayerPath("other.db"));
  EXPECT_THROW(deleted.Open(), SqliteException);
  EXPECT_FALSE(Files::Exists(Files::PlayerPath("other.db")));
}

TEST_F(DatabaseTest, ValuesComeBackAsTheyWereWritten) {
  Ship("data.db", "");
  SqliteDatabase db("data.db");
  const std::vector<SqlValue> values = {int64_t{1} << 40, 2.5, "it's \xe2\x99\xa5 \"so\"", Blob{0, 1, 255}, SqlValue()};
  for (const SqlValue& value : values) {
    const DataTable found = db.ExecuteQuery("SELECT ? AS value, 1 AS Other", {value});
    EXPECT_EQ(found.rows.at(0)["value"], value);
  }
  const DataTable wide = db.ExecuteQuery("SELECT 4294967303 AS wide");
  EXPECT_EQ(wide.rows[0]["wide"].Int(), 7);
  EXPECT_EQ(wide.rows[0]["wide"].Whole(), 4294967303);
  EXPECT_TRUE(wide.rows[0]["Wide"].IsNull());  // names go by exact case
  EXPECT_EQ(db.ExecuteQuery("SELECT " + SqlLiteral("it's") + " AS text").rows[0]["text"].Text(), "it's");
  EXPECT_THROW(SqlLiteral(std::string_view("a\0b", 3)), ArgumentError);
  EXPECT_THROW(SqlName("tblLevel; DROP TABLE tblLevel"), ArgumentError);
}

TEST_F(DatabaseTest, AStatementThatComesAgainSeesItsTableAsItIsThen) {
  Ship("data.db", "hello");
  SqliteDatabase db("data.db");
  const std::string all = "SELECT * FROM greeting";
  EXPECT_EQ(db.ExecuteQuery(all).columns.size(), 1u);
  db.ExecuteNonQuery("ALTER TABLE greeting ADD COLUMN mood DEFAULT 'merry'");
  EXPECT_EQ(db.ExecuteQuery(all).rows.at(0)["mood"].Text(), "merry");
}

TEST_F(DatabaseTest, AFailedStatementThrowsAndTheNextOneRuns) {
  Ship("data.db", "still here");
  SqliteDatabase db("data.db");
  db.ExecuteNonQuery("CREATE TABLE one (a PRIMARY KEY)");
  db.ExecuteNonQuery("INSERT INTO one VALUES (1)");
  EXPECT_THROW(db.ExecuteNonQuery("INSERT INTO one VALUES (1)"), SqliteException);
  EXPECT_THROW(db.ExecuteQuery("INSERT INTO one VALUES (1)"), SqliteException);
  EXPECT_THROW(db.ExecuteQuery("SELECT nothing FROM nowhere"), SqliteException);
  EXPECT_THROW(db.ExecuteQuery("SELECT ?"), SqliteException);
  {
    Transaction transaction(db);
    db.ExecuteNonQuery("DELETE FROM greeting");
  }
  EXPECT_EQ(Greeting(db), "still here");
}

}  // namespace
}  // namespace Corvana::Casual
