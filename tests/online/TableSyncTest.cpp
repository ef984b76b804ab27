/*
 * Syncs copies of the shipped level database with services that run in the same process, and
 * checks what has reached each side. The editor's installation pushes and the player's only pulls,
 * so an edit reaches the player by a Sync of the editor followed by one of the player. Time is the
 * fixture's own: Pass moves it for devices and services together, while clockAhead sets one
 * device's clock apart during its run. Some tests leave out the whole way and try the record and
 * token formats, the database provider, the service's answers or the configuration by themselves.
 */
#include "data/database/DataAdapter.h"
#include "data/database/DatabaseSettings.h"
#include "data/tidemark/SyncAuthentication.h"
#include "data/tidemark/SyncProviderSQLite.h"
#include "data/tidemark/SyncServerREST.h"
#include "engine/Frame.h"
#include "engine/base/Text.h"
#include "foundation/Game.h"
#include "tests/data/DataTest.h"
#include "tests/online/TestServices.h"

namespace Corvana::Casual {
namespace {

using namespace std::chrono_literals;
using namespace SyncRecordCollection;

TEST(SyncRecordTest, NumbersAreSentRoundedAndWholeOnesAreReadExactly) {
  // 16,777,217 is sent with seven digits as 1.677722E+07 and so comes back as 16,777,220; with
  // Numbers::Exact it survives. Text travels as base64, "it's" as "aXQncw==".
  const SyncRecords records{{"level", 16'777'217, 1'234'567, {{"name", "it's"}, {"empty", ""}}}};
  const std::string json = ToJSON(records);
  EXPECT_EQ(json,
            R"([{"t":"level","s":1.677722E+07,"c":1234567,"f":[{"n":"name","v":"aXQncw=="},{"n":"empty","v":""}]}])");
  EXPECT_EQ(FromJSON(json).at(0).syncID, 16'777'220);
  EXPECT_EQ(FromJSON(ToJSON(records, Numbers::Exact)), records);
  for (const char* bad : {"{}", R"([{"t":"a","s":1,"c":2}])", R"([{"t":"a","s":1E+30,"c":2,"f":[]}])",
                          R"([{"t":"a","s":1,"c":2,"f":[{"n":"a","v":"?"}]}])"}) {
    EXPECT_THROW(FromJSON(bad), FormatError) << bad;
  }
}

TEST(SyncRecordTest, TheTokenKeepsItsFormat) {
  // The same input must give the same text, since it is compared with a fixed one. A plus sign in
  // a query can be read as a space, so the reader has to take the token in that shape as well.
  const std::string token = SyncAuthentication::CreateSyncUserToken("game", UtcTime::FromUnix(0), "Key", "a.xml");
  EXPECT_EQ(token,
            "RSGfrUQfiahY237mIYIw0t/WvtROG0MvBMp5F8v7Sji1fXfelnAJ8dvP9ETs+R34VtIKvyF8Q3fXQgGkKuo=");  // by another
                                                                                                      // implementation
  EXPECT_EQ(SyncAuthentication::ReadSyncUserToken(FillNamed(token, "+", " "), "Key").timeOut, UtcTime::FromUnix(0));
  EXPECT_THROW(SyncAuthentication::ReadSyncUserToken(token, "key"), FormatError);
}

// Installations with the shipped levels, and services that began with the same.
class TableSyncTest : public DataTest {
 protected:
  struct Installation {
    std::shared_ptr<SqliteDatabase> db;
    std::string configuration, user;
    int64_t clockAhead = 0;

    void Run(const std::string& statement) const { db->ExecuteNonQuery(statement); }
    // The query is used as a value, so there is one row even when it finds nothing; the NULL then
    // reads as an empty text.
    std::string Ask(const std::string& query) const {
      return db->ExecuteQuery("SELECT (" + query + ") AS a").rows[0]["a"].Text();
    }
    std::string Names() const {
      return Ask("SELECT group_concat(name) FROM (SELECT name FROM tblLevel WHERE levelGUID LIKE 'new%' ORDER BY 1)");
    }
  };

  TableSyncTest() {
    Frame::Clear();
    for (const std::string name : {"data.db", "DBSyncConfigurationLive.xml"}) {
      Files::Copy("assets/" + name, Files::AssetPath(name));
    }
    // The stamp has to be in the shipped file before the services start and the installations copy
    // it. The hour that passes at the end puts this last run into the past.
    SqliteDatabase(Files::AssetPath("data.db")).ExecuteNonQuery("UPDATE syncLog SET CompletedAt = ?", {now + 1});
    StartServices();
    editor = Install("editor", true);
    player = Install("game", false);
    Pass(1h);
  }
  ~TableSyncTest() override {
    Frame::Clear();
    Game::Reset();
  }

  // A second call is a restart on the same folder: what editors have pushed remains, and a shipped
  // database that was changed meanwhile is met anew.
  void StartServices() {
    services.emplace(folder + "/services", UtcTime::FromUnix(now));
    services->local.backend.settings.levelEditors = {"editor", "second"};
    services->UseInGame();
  }
  Installation Install(const std::string& user, bool pushes) const {
    const std::string path = folder + "/" + user;
    Files::Copy(Files::AssetPath("data.db"), path + ".db");
    std::string xml = Files::Read(Files::AssetPath(DatabaseSettings::kSyncConfigFileLive)).value();
    // A batch limit of 3 instead of 200 makes a handful of changes fill several batches. TRUE in
    // capitals has to be accepted too.
    if (pushes) xml = FillNamed(xml, R"("200" push="false")", R"("3" push="TRUE")");
    Files::Write(path + ".xml", xml);
    return {std::make_shared<SqliteDatabase>(path + ".db"), path + ".xml", user};
  }
  void Pass(std::chrono::seconds span) {
    now += span.count();
    services->now = UtcTime::FromUnix(now);
  }

  // The error; empty after a success, "not due" if nobody was asked.
  std::string Sync(const Installation& at, std::optional<std::chrono::seconds> interval = {}) {
    now += at.clockAhead;
    SyncServerREST server(DatabaseSettings::SyncRESTServiceURL(), at.user, DatabaseSettings::SyncEncryptionPassword(),
                          DatabaseSettings::kSyncConfigFileLive);
    SyncProviderSQLite provider(at.db);
    SyncClient client(at.configuration, provider, server);
    std::optional<std::string> result;
    const auto completed = [&](bool, const std::string& error) { result = error; };
    interval ? client.SynchronizeAsync(*interval, completed) : client.SynchronizeAsync(completed);
    // Answers need frames and none has run yet, so a success at this point means that no service
    // was asked. An error is kept as it is.
    if (result == "") result = "not due";
    for (int frame = 0; frame < 2000 && !result; ++frame) {
      services->Advance(0);
      Frame::Run(0.02);
    }
    now -= at.clockAhead;
    return result.value_or("never ended");
  }

  std::optional<TestServices> services;
  Installation editor, player;
};

TEST_F(TableSyncTest, AFirstPullBringsEveryColumnOfEveryLevel) {
  const std::string tables[] = {"tblLevel", "tblUser", "tblLevelVersion", "tblLevelList", "tblLevelListSelection"};
  for (const std::string& table : tables) {
    EXPECT_EQ(player.Ask("SELECT COUNT(*) FROM sync" + table), "0") << "nothing shipped is a change";
    player.Run("DELETE FROM " + table);
  }
  // Without its log the installation counts as one that has never synced, and is sent everything
  // rather than the changes since it was shipped.
  player.Run("DELETE FROM syncLog");
  ASSERT_EQ(Sync(player), "");
  for (const std::string& table : tables) {
    const std::string all = "SELECT * FROM " + table + " ORDER BY 1";
    const DataTable shipped = editor.db->ExecuteQuery(all), pulled = player.db->ExecuteQuery(all);
    ASSERT_EQ(pulled.rows.size(), shipped.rows.size()) << table;
    for (size_t i = 0; i < shipped.rows.size(); ++i) {
      for (const std::string& column : shipped.columns) {  // a NULL text arrives as an empty one
        ASSERT_EQ(pulled.rows[i][column].Text(), shipped.rows[i][column].Text()) << column;
      }
    }
  }
  for (const DataRow& row : player.db->ExecuteQuery("SELECT levelVersionGUID FROM tblLevelVersion").rows) {
    EXPECT_TRUE(LevelVersionStore(player.db).Load(Guid::Parse(row["levelVersionGUID"].Text())));
  }
}

TEST_F(TableSyncTest, ChangesOfSeveralTablesShareBatchesAndAllArrive) {
  ASSERT_EQ(Sync(editor), "");  // what follows happens within this run's second
  // Ten changes with a limit of 3 can't go in one batch. They fall into the same second as the run
  // before, and must not be taken for already sent.
  editor.Run("INSERT INTO tblLevel VALUES ('new1', 'it''s'), ('new2', 'gone')");
  for (int i = 0; i < 8; ++i) editor.Run("INSERT INTO tblLevelList VALUES ('new" + std::to_string(i) + "', 'list')");
  ASSERT_EQ(Sync(editor), "");
  ASSERT_EQ(Sync(player), "");
  EXPECT_EQ(player.Names(), "gone,it's");
  EXPECT_EQ(player.Ask("SELECT COUNT(*) FROM tblLevelList WHERE name = 'list'"), "8");

  // new1 is deleted and inserted again before one run, so its deletion must not win over the new
  // row, while new2 stays deleted.
  editor.Run("DELETE FROM tblLevel WHERE levelGUID LIKE 'new%'");
  editor.Run("INSERT INTO tblLevel VALUES ('new1', 'back')");
  services->SetFault({.kind = TestServices::Fault::Kind::Twice});
  ASSERT_EQ(Sync(editor), "");
  ASSERT_EQ(Sync(player), "");
  EXPECT_EQ(player.Names(), "back");
}

TEST_F(TableSyncTest, WhatAFailedRunPulledIsNotPushedOverNewerWork) {
  const Installation second = Install("second", true);
  editor.Run("INSERT INTO tblLevel VALUES ('new', 'old')");
  ASSERT_EQ(Sync(editor), "");
  Pass(1min);
  // The changed records arrive, but the question for deleted ones gets no answer, so the run fails
  // with "old" already written. If that counted as this editor's own change, the next run would
  // push it over "newer".
  services->SetFault({.kind = TestServices::Fault::Kind::Silent, .only = "GetBatchedDeleted"});
  EXPECT_EQ(Sync(second), "GET request timeout occured.");
  EXPECT_EQ(second.Names(), "old");
  services->SetFault({});
  editor.Run("UPDATE tblLevel SET name = 'newer' WHERE levelGUID = 'new'");
  ASSERT_EQ(Sync(editor), "");
  ASSERT_EQ(Sync(second), "");
  EXPECT_EQ(second.Names(), "newer");
}

TEST_F(TableSyncTest, ARunIsDueAfterADayAndAFastClockSkipsNothing) {
  EXPECT_EQ(Sync(player, 24h), "not due");
  Pass(24h);
  player.clockAhead = 7200;
  EXPECT_EQ(Sync(player, 24h), "");
  // Each edit is named after its round, so Names tells which one arrived. In the first round the
  // edit is older than the player's last run by its fast clock, and must still come.
  for (const int ahead : {7200, 0}) {  // it stays fast; then it is put right, and the last run lies in the future
    Pass(1min);
    editor.Run("INSERT OR REPLACE INTO tblLevel VALUES ('new', '" + std::to_string(ahead) + "')");
    ASSERT_EQ(Sync(editor), "");
    Pass(1min);
    player.clockAhead = ahead;
    EXPECT_EQ(ahead ? Sync(player) : Sync(player, 24h), "");
    EXPECT_EQ(player.Names(), std::to_string(ahead));
  }
  EXPECT_EQ(Sync(player, 24h), "not due");
}

TEST_F(TableSyncTest, TheServiceRefusesStrangersOldTokensAndBadRecords) {
  const Installation stranger = Install("stranger", true);
  stranger.Run("INSERT INTO tblLevel VALUES ('new', 'mine')");
  EXPECT_EQ(Sync(stranger), "www.error: HTTP status 403");
  editor.Run("UPDATE tblLevelVersion SET moveLimit = '1; DROP TABLE tblLevel' WHERE rowid = 1");
  EXPECT_EQ(Sync(editor), "www.error: HTTP status 400");
  EXPECT_EQ(Sync(player), "");
  EXPECT_EQ(player.Names(), "");
  // The token's end is reckoned by the device's clock, so from a clock that is an hour slow it is
  // already over for the service.
  player.clockAhead = -3600;
  EXPECT_EQ(Sync(player), "www.error: HTTP status 401");
}

TEST_F(TableSyncTest, ANewBuildChangesWhatItChangedAndLeavesEditorsWorkAlone) {
  editor.Run("UPDATE tblLevel SET name = 'edited' WHERE rowid = 1");
  ASSERT_EQ(Sync(editor), "");
  SqliteDatabase shipped(Files::AssetPath("data.db"));
  // The new build changes row 2 and drops row 3, but still has the old name in row 1. The player
  // must get the first two, and the old name must not undo the editor's.
  shipped.ExecuteNonQuery("UPDATE tblLevel SET name = 'rebuilt' WHERE rowid = 2");
  shipped.ExecuteNonQuery("DELETE FROM tblLevel WHERE rowid = 3");
  shipped.ExecuteNonQuery("UPDATE syncLog SET CompletedAt = CompletedAt + 60");
  StartServices();
  ASSERT_EQ(Sync(player), "");
  EXPECT_EQ(player.Ask("SELECT group_concat(name) FROM tblLevel WHERE rowid <= 3"), "edited,rebuilt");
}

TEST_F(TableSyncTest, AnUpdatedAppGetsWhatEditorsHaveMendedBeforeIt) {
  editor.Run("UPDATE tblLevel SET name = 'edited' WHERE rowid = 1");
  editor.Run("DELETE FROM tblLevel WHERE rowid = 2");
  editor.Run("INSERT INTO tblLevel VALUES ('new', 'added')");
  ASSERT_EQ(Sync(editor), "");
  Pass(48h);
  // The shipped file is stamped later than the edits but lacks them, so going by the stamp alone
  // would skip them.
  SqliteDatabase(Files::AssetPath("data.db")).ExecuteNonQuery("UPDATE syncLog SET CompletedAt = ?", {now});
  Pass(1h);
  StartServices();
  const Installation updated = Install("game", false);  // its levels are the shipped ones
  const std::string remaining = updated.Ask("SELECT COUNT(*) FROM tblLevel");
  ASSERT_EQ(Sync(updated), "");
  EXPECT_EQ(updated.Ask("SELECT name FROM tblLevel WHERE rowid = 1"), "edited");
  EXPECT_EQ(updated.Names(), "added");
  EXPECT_EQ(updated.Ask("SELECT COUNT(*) FROM tblLevel"), remaining) << "one was added, and one deleted";
}

TEST_F(TableSyncTest, AWeakLineGetsShortAnswers) {
  const std::string token = SyncAuthentication::CreateSyncUserToken("game", UtcTime::FromUnix(now + 60),
                                                                    DatabaseSettings::SyncEncryptionPassword(),
                                                                    DatabaseSettings::kSyncConfigFileLive);
  const auto pull = [&](int64_t fromSyncID) {
    Services::Request request;
    request.method = "GET";
    request.path = "/tidemark/TidemarkService.aspx";
    request.query = {{"token", token},
                     {"action", "GetBatchedChangedRecords"},
                     {"fromTimeStamp", "-1"},
                     {"fromSyncID", std::to_string(fromSyncID)}};
    return services->local.webRoutes.Answer(request).body;
  };
  editor.Run("INSERT INTO tblLevel VALUES ('new', '" + std::string(150'000, 'x') + "')");
  ASSERT_EQ(Sync(editor), "");
  const std::string first = pull(0);
  EXPECT_GT(FromJSON(first).size(), 10u);
  EXPECT_LT(first.size(), 110'000u);
  int64_t last = 0;
  for (SyncRecords records = FromJSON(first); !records.empty(); records = FromJSON(pull(last)))
    last = records.back().syncID;
  // The long row was inserted last, so this asks for it alone. It must be sent though it exceeds
  // the usual size, or a pull could never get past it.
  EXPECT_GT(pull(last - 1).size(), 150'000u) << "also a row that is longer than that";
}

TEST_F(TableSyncTest, ANewInstallationIsOnlySentWhatItWasNotShippedWith) {
  editor.Run("UPDATE tblLevel SET name = 'edited' WHERE rowid = 1");
  ASSERT_EQ(Sync(editor), "");
  // If all rows were sent, the shipped name would replace this one.
  player.Run("UPDATE tblLevel SET name = 'untouched' WHERE rowid = 2");
  ASSERT_EQ(Sync(player), "");
  EXPECT_EQ(player.Ask("SELECT group_concat(name) FROM tblLevel WHERE rowid <= 2"), "edited,untouched");
}

TEST_F(TableSyncTest, RecordsBeforeABadOneStayWritten) {
  const SyncConfiguration config(player.configuration);
  SyncProviderSQLite provider(player.db);
  provider.SetConfiguration(config);
  const SyncRecord good{"level", 1, 1, {{"levelGUID", "new"}, {"name", "kept"}}};
  // In turn: an unknown table, no columns, an unknown column, and one column too many. The good
  // record comes first in each call and must stay, so a failure undoes nothing before it.
  for (const SyncRecord& bad : SyncRecords{{"nothing", 2, 2, good.columns},
                                           {"level", 2, 2, {}},
                                           {"level", 2, 2, {{"levelGUID", "new2"}, {"title", "x"}}},
                                           {"level", 2, 2, {{"levelGUID", "new2"}, {"name", "x"}, {"more", "x"}}}}) {
    player.Run("DELETE FROM tblLevel WHERE levelGUID = 'new'");
    EXPECT_THROW(provider.SaveChangedRecords({good, bad}, 5), FormatError);
    EXPECT_EQ(player.Names(), "kept");
  }
  // Of 101 runs the newest 100 are kept, so the first, now + 1, is gone along with whatever the
  // log held before.
  for (int run = 1; run <= 101; ++run) provider.MarkLastCompletedSync(now + run);
  EXPECT_EQ(player.Ask("SELECT COUNT(*) || ' from ' || MIN(CompletedAt) FROM syncLog"),
            "100 from " + std::to_string(now + 2));
}

TEST_F(TableSyncTest, APullThatDoesNotMoveOnFails) {
  // Each answer repeats the same record. Its id goes out rounded to 16,777,220, and asking on from
  // there brings 16,777,220 again, so the run has to give up instead of asking for ever.
  services->local.webRoutes = {};
  services->local.webRoutes.Add("GET", "/*", [](const Services::Request&) {
    return Services::Response{.body = ToJSON({{"level", 16'777'217, 1, {{"levelGUID", "new"}, {"name", "again"}}}})};
  });
  EXPECT_EQ(Sync(player), "The pull doesn't get past record 16777220 of level.");
}

TEST_F(TableSyncTest, ThePlayersDamagedConfigurationIsReplacedByTheShippedOne) {
  const std::string name = DatabaseSettings::kSyncConfigFileLive;
  const size_t tables = SyncConfiguration(name).tables.size();
  // The copy in the player's folder is cut off after 900 characters. The count of tables taken
  // before it existed shows that the shipped one is read instead.
  Files::Write(Files::PlayerPath(name), Files::Read(Files::AssetPath(name)).value().substr(0, 900));
  EXPECT_EQ(SyncConfiguration(name).tables.size(), tables);
}

TEST_F(TableSyncTest, ABadConfigurationIsRefused) {
  // Each fault is put into this good text by itself, so they don't add up. A pattern that no
  // longer occurs in the shipped file would change nothing, and the test would fail for want of an
  // exception.
  const std::string good = Files::Read(player.configuration).value();
  const std::pair<const char*, const char*> kFaults[] = {{"batchlimit=\"200\"", ""},
                                                         {"pull=\"true\"", "pull=\"yes\""},
                                                         {"table=\"tblUser\"", ""},
                                                         {"column=\"comment\"", ""},
                                                         {"\"tblUser\"", "\"tblUser; DROP\""},
                                                         {"name=\"user\"", "name=\"level\""},
                                                         {"</sync>", ""}};
  for (const auto& [from, to] : kFaults) {
    Files::Write(player.configuration, FillNamed(good, from, to));
    EXPECT_THROW(Sync(player), GameError) << from;
  }
}

}  // namespace
}  // namespace Corvana::Casual
