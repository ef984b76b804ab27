/*
 * Runs the game's server connection through logins, pauses, faults, expiring tokens, storage,
 * remote procedures and leaderboards, with the tests in control of the server's faults and of the
 * passing time. The callbacks made by the Note functions add to one shared string, so a check
 * covers the order and number of the answers as well as their content. After lets time pass, then
 * takes the string and leaves it empty for the next check. LogIn has to come before Record, which
 * needs the player's id.
 */
#include "engine/base/Device.h"
#include "engine/base/Preferences.h"
#include "engine/scene/Scene.h"
#include "foundation/AppSettings.h"
#include "online/NakamaManager.h"
#include "tests/engine/TestErrors.h"
#include "tests/online/OnlineTest.h"

namespace Corvana::Casual {
namespace {

using Trouble = Services::Fault::Kind;

class NakamaEngineTest : public OnlineTest {
 protected:
  NakamaEngineTest() {
    Server().Initialize(Note("connected"), Note("disconnected"), Note("before"),
                        [this](const std::string&) { Note("gave up")(); });
  }
  // Notes are joined in the order they arrive, as in "disconnected, connected". The text is
  // captured by value because the callback outlives this call.
  NKOnCompleted Note(std::string what) {
    return [this, what] { notes += (notes.empty() ? "" : ", ") + what; };
  }
  NKOnFailed NoteError() {
    return [this](const std::string& error) { Note(error)(); };
  }
  // Writes one note per record, key and value run together, as in c.a{"n": 2}. An empty list
  // leaves no trace in the notes.
  NKOnReadStorage NoteRecords() {
    return [this](const std::vector<NKStorageRecord>& records) {
      for (const NKStorageRecord& record : records) Note(record.CombinedKey() + record.recordValue)();
    };
  }
  NKOnRuntimeRpc NoteReply() {
    return [this](const std::string&, const std::string& reply) { Note(reply)(); };
  }
  std::string After(double seconds = 0.2) {
    Play(seconds);
    return std::exchange(notes, "");
  }
  NKPlayer Fetch() {
    NKPlayer fetched;
    Server().SelfFetch([&](NKPlayer player) { fetched = player; });
    Play();
    return fetched;
  }
  // The device id in the preferences decides which account is used, so it must be set before
  // connecting. After throws away the notes of the reconnect, and the player is fetched last, once
  // the connection stands.
  void LogIn(const std::string& device = "the-first-device") {
    Preferences::SetText(NakamaManager::kPrefKeyDeviceId, device);
    Server().Disconnect();
    Server().ConnectAutoSelect();
    After();
    me = Fetch();
  }
  NKStorageRecord Record(std::string key, std::string value = "") {
    return {.collection = "c", .record = std::move(key), .recordValue = std::move(value), .userId = me->UserId()};
  }
  // Returns the reply or the error text, together with whatever else was noted meanwhile; an
  // unexpected "disconnected" would show up here.
  std::string Rpc(const std::string& id, const std::string& payload = "") {
    Server().RuntimeRpc(id, payload, NoteReply(), NoteError());
    return After();
  }

  std::string notes;
  NKPlayer me;
};

TEST_F(NakamaEngineTest, TheDeviceKeepsItsAccountThroughAWipe) {
  Server().ConnectAutoSelect();
  EXPECT_EQ(After(40), "connected") << "and the server's pings are answered";
  EXPECT_EQ(NakamaManager::Instance().DebugData(), " 1:" + Device::UniqueId() + " 3:OK 5:OK 6:OK 7:OK");
  EXPECT_NE(Preferences::GetText("nakama.session"), "");
  const NKPlayer first = Fetch();
  EXPECT_EQ(first->DisplayName(), "Guest1");
  EXPECT_TRUE(first->CreationDate().IsSet());

  // The saved session and device id are both gone now, so the same account can be found again just
  // by the device's own id.
  Preferences::DeleteAll();
  Server().Disconnect();
  Server().ConnectAutoSelect();
  EXPECT_EQ(After(10), "disconnected, connected") << "the old socket's close doesn't end the new connection";
  EXPECT_TRUE(Server().IsConnected());
  EXPECT_EQ(Fetch()->UserId(), first->UserId());
}

TEST_F(NakamaEngineTest, AConnectIsTriedTwiceAndThenGivenUp) {
  ExpectError("AuthenticateDeviceAsync exception: ");
  // However the server fails, the timing is the same: silence for 7.4 seconds, one "gave up" by
  // 7.6, and no further try in the next 20.
  for (const Trouble trouble : {Trouble::Down, Trouble::Silent, Trouble::Failing}) {
    services.SetFault({trouble});
    Scene::SetFocused(false);  // gives the retry back
    Server().ConnectAutoSelect();
    EXPECT_EQ(After(7.4), "");
    EXPECT_EQ(After(0.2), "gave up");
    EXPECT_EQ(After(20), "");
  }
  Scene::SetFocused(false);
  Server().ConnectAutoSelect();
  // The fault of the last round is still set, so the first try meets it; it is lifted before the
  // second.
  After(1);
  services.SetFault({});
  EXPECT_EQ(After(20), "connected") << "by the second try";
}

TEST_F(NakamaEngineTest, WithoutAServerEveryCallFailsAtOnce) {
  AppSettings::AddInstalled(Data::Members{{"gameServerHost", ""}});
  Server().ConnectAutoSelect();
  Server().RuntimeRpc("get_ai_cycle", "", NoteReply(), NoteError());
  // The notes are read without After: the call has to fail before it returns, not some frames
  // later.
  EXPECT_EQ(notes, "No game server is set.");
  EXPECT_EQ(Network::Step(), Network::Traffic());
}

TEST_F(NakamaEngineTest, APauseDisconnectsAndTheReturnConnectsIfItWasWanted) {
  LogIn();
  Scene::SetPaused(true);
  // No time has passed since the pause, so the connection must count as closed at once.
  EXPECT_FALSE(Server().IsConnected());
  EXPECT_EQ(After(20), "before, disconnected");
  Scene::SetPaused(false);
  EXPECT_EQ(After(20), "connected");

  // A disconnect that was asked for also ends the wish to be connected. The pause still notes
  // "before", but the return brings no "connected", even in 20 seconds.
  Server().Disconnect();
  EXPECT_FALSE(Server().IsConnected()) << "who asks in the same frame would call in vain";
  After();
  Scene::SetPaused(true);
  Scene::SetPaused(false);
  EXPECT_EQ(After(20), "before");
}

TEST_F(NakamaEngineTest, ALostConnectionIsNotMadeAgain) {
  LogIn();
  services.SetFault({Trouble::Down});
  EXPECT_EQ(After(), "disconnected");
  // The server is reachable again from here on, and still the lost connection ends in "gave up"
  // and not in "connected".
  services.SetFault({});
  EXPECT_EQ(After(4.7), "");
  EXPECT_EQ(After(20), "gave up");
}

TEST_F(NakamaEngineTest, CallsFailAfterTenSecondsAndAtADisconnect) {
  ExpectError("StorageRead exception: ");
  ExpectError("RunTimeRpcRequest get_user_count exception: ");
  ExpectError("StorageDelete exception: ");
  LogIn();
  Server().StorageWrite({Record("a", "{}")}, nullptr, nullptr);
  After();
  // The fault touches storage calls alone, so the connection itself stays up.
  services.SetFault({.kind = Trouble::Silent, .only = "storage"});
  Server().StorageRead({Record("a")}, NoteRecords(), NoteError());
  // The second read waits for the first, which times out at ten seconds. By then the fault is
  // lifted, so the second is sent to a working server and answered: its own ten seconds did not
  // run while it waited.
  Server().StorageRead({Record("a")}, NoteRecords(), NoteError());
  EXPECT_EQ(After(9.9), "");
  services.SetFault({});
  EXPECT_EQ(After(), "The request timed out., c.a{}");

  Server().RuntimeRpc("get_user_count", "", NoteReply(), NoteError());
  Server().StorageDelete({Record("missing"), Record("a")});
  Server().Disconnect();
  EXPECT_EQ(After(), "disconnected, Disconnected from the game server.");
  // The disconnect fails the procedure call but not the deletion: the empty list shows that the
  // record written above is gone.
  EXPECT_EQ(Rpc("get_storage_updates"), "[]") << "the deletion went on";
}

TEST_F(NakamaEngineTest, StorageRequestsTakeTurnsWhateverBecomesOfThem) {
  ExpectError("a careless caller");
  ExpectError("StorageWrite objects: ");
  LogIn();
  services.SetFault({Trouble::Twice});
  // Serves as success callback of the first write and failure callback of the second. An exception
  // from a caller must not keep the requests behind it from their turn.
  const auto throws = [](const auto&) { throw FormatError("a careless caller"); };
  Server().StorageWrite({Record("a", R"({"n":1})")}, throws, NoteError());
  // A list is not accepted as a record's value, so this write fails; otherwise c.a would be among
  // the notes.
  Server().StorageWrite({Record("a", "[]")}, NoteRecords(), throws);
  Server().StorageWrite({}, NoteRecords(), NoteError());
  Server().StorageWrite({Record("a", R"({"n":2})")}, nullptr, nullptr);
  Server().StorageWrite({Record("b", "{}")}, NoteRecords(), NoteError());
  EXPECT_EQ(After(), "The request names no object., c.b");
  Server().StorageRead({Record("a"), Record("none")}, NoteRecords(), NoteError());
  // The last write to the record wins, which shows that the writes kept their order. The record
  // that doesn't exist is left out without an error.
  EXPECT_EQ(After(), R"(c.a{"n": 2})");
}

TEST_F(NakamaEngineTest, TokensThatExpireAreRenewedUnnoticed) {
  LogIn();
  for (const double seconds : {61, 3601}) {  // the token, and then the refresh token
    services.Advance(seconds);
    // Rpc returns all the notes, so the bare reply also proves that no error and no reconnect was
    // reported.
    EXPECT_EQ(Rpc("get_user_count"), R"({"user_count":1})");
  }
}

TEST_F(NakamaEngineTest, ASavedProfileKeepsItsOwnTimeAndItsOwnAnswer) {
  ExpectError("RunTimeRpcRequest update_user_metadata exception: ");
  LogIn();
  me->SetDisplayName("Ann");
  me->SetLevel(7);
  // A million seconds is in January 1970, so a time set by the server's clock could not be
  // mistaken for it.
  me->SetUpdatedAt(UtcTime::FromUnix(1'000'000));
  Server().SelfUpdate(me, Note("saved"), NoteError());
  Server().IncreaseUserCount([&](int count) { Note(std::to_string(count))(); }, NoteError());
  // The save was asked for first but is answered last; each answer must still reach its own
  // callback.
  EXPECT_EQ(After(), "1, saved");
  const NKPlayer fetched = Fetch();
  EXPECT_EQ(fetched->DisplayName(), "Ann");
  EXPECT_EQ(fetched->Level(), 7);
  EXPECT_EQ(fetched->UpdatedAt(), me->UpdatedAt());

  // One procedure fails while the other is answered, so the error has to go to the save and the
  // list to the other caller.
  services.SetFault({.kind = Trouble::Failing, .only = "update_user_metadata"});
  Server().SelfUpdate(me, Note("saved"), NoteError());
  Server().RuntimeRpc("get_storage_updates", "", NoteReply(), NoteError());
  EXPECT_EQ(After(), "[], Internal Server Error");
}

TEST_F(NakamaEngineTest, APushedRecordKeepsItsTimeAndNoOlderOneReplacesIt) {
  LogIn();
  // The record is taken by value, so that stamping the time leaves the caller's copy alone.
  const auto push = [&](NKStorageRecord record, int64_t time) {
    record.updatedAt = UtcTime::FromUnix(time);
    Rpc("write_storage_user_record", StorageRecordToJson(record));
  };
  // This number is odd and far above 2^53, so a double can't hold it: passing through one anywhere
  // on the way would change its last digits.
  push(Record("a", "[5250138404427387905]"), 2000);
  // It is one second older than the stored record, so it must not replace it.
  push(Record("a", "[1]"), 1999);
  Server().StorageRead({Record("a")}, NoteRecords(), NoteError());
  EXPECT_EQ(After(), "c.a[5250138404427387905]");
  const auto updates = StorageUpdatesFromJson(Rpc("get_storage_updates"));
  ASSERT_EQ(updates.size(), 1u);
  EXPECT_EQ(updates[0].CombinedKey(), "c.a");
  EXPECT_EQ(updates[0].updateTime.Unix(), 2000);
}

TEST_F(NakamaEngineTest, NoPlayerReachesAnothersRecords) {
  LogIn();
  // The record keeps the first player's id, and the requests made below from the second account
  // carry it along.
  const NKStorageRecord theirs = Record("a", R"({"whose":"first"})");
  Server().StorageWrite({theirs}, nullptr, NoteError());
  After();

  LogIn("the-second-device");
  NKStorageRecord forged = theirs;
  forged.recordValue = R"({"whose":"second"})";
  // An hour ahead of the clock, the forged record can't be turned away merely for being older.
  forged.updatedAt = services.now + std::chrono::hours(1);
  Server().StorageRead({theirs}, NoteRecords(), NoteError());
  // The read was still open when this call was made, so "[]" alone means that it brought no record
  // either.
  EXPECT_EQ(Rpc("get_storage_updates"), "[]");
  Server().StorageWrite({forged}, nullptr, NoteError());
  Rpc("write_storage_user_record", StorageRecordToJson(forged));
  Server().StorageDelete({theirs});
  Rpc("delete_storage_user_records");

  LogIn();
  Server().StorageRead({theirs}, NoteRecords(), NoteError());
  EXPECT_EQ(After(), R"(c.a{"whose": "first"})");
}

TEST_F(NakamaEngineTest, OnlyAdministratorsChangeWhatAllShare) {
  ExpectError("Only for administrators.");
  LogIn();
  const std::string strength = R"({"levelVersion":"v","gameVersion":34,"m":[]})";
  for (const char* id : {"update_ai_cycle", "update_ai_strength", "save_quest", "create_leaderboard"}) {
    // One payload serves all four, as the refusal is expected whatever it holds.
    EXPECT_EQ(Rpc(id, strength), "Only for administrators.") << id;
  }
  services.local.backend.settings.administrators = {me->UserId()};
  Rpc("update_ai_strength", strength);
  Rpc("update_ai_cycle", R"({"cycleA":[0.93,1],"cycleB":null})");
  LogIn("the-second-device");
  EXPECT_EQ(Rpc("get_ai_cycle"), R"({"cycleA": [0.93, 1], "cycleB": null})");
  // The keys come back in another order, the shortest name first, and with spaces: the content is
  // kept, not the text.
  EXPECT_EQ(Rpc("get_ai_strength", strength), R"({"m": [], "gameVersion": 34, "levelVersion": "v"})");
  EXPECT_EQ(Rpc("get_ai_strength", R"({"levelVersion":"other","gameVersion":34})"), "");
}

TEST_F(NakamaEngineTest, TheLeaderboardShowsLatestScoresUnderDisplayNames) {
  const std::string id = AppSettings::Installed().leaderboardGlobalId;
  const auto noteRows = [this](const std::vector<NKLeaderboardRecord>& rows) {
    for (const auto& row : rows) Note(std::to_string(row.rank) + " " + row.handle + " " + std::to_string(row.score))();
  };
  // Each name has a device of its own and so an account of its own; writing under the same name
  // again returns to the same account.
  const auto write = [&](const std::string& name, int score) {
    LogIn("the-device-of-" + name);
    game.LocalPlayer()->SetDisplayName(name);
    Server().WriteLeaderboardRecord(id, score, R"({"facebookId":"7"})", noteRows, NoteError());
    return After();
  };
  EXPECT_EQ(write("Ann", 9), "0 Ann 9");
  write("Bo", 5);
  write("Ann", 0);
  Server().ListLeaderboardRecords(id, 25, "", noteRows, NoteError());
  // Ann's 9 has given way to her later 0, which puts her behind Bo: the latest score counts, not
  // the best. Ranks start at 0.
  EXPECT_EQ(After(), "0 Bo 5, 1 Ann 0");
  Server().UsersFetch({me->UserId()}, [&](const auto& players) { Note(players.at(0)->DisplayName())(); });
  // The account's own name is unchanged, so the names in the rows came with the scores.
  EXPECT_EQ(After(), "Guest1");

  game.LocalPlayer()->SetDisplayName("A\nBCDEFGHIJKLMNOPQRSTUVWXYZ");
  Server().WriteLeaderboardRecord(id, 3, "", noteRows, NoteError());
  // The line break becomes a space and counts: A, the space and the 18 letters from B to S make
  // twenty.
  EXPECT_EQ(After(), "0 A BCDEFGHIJKLMNOPQRS 3") << "a name has one line and twenty characters, whoever sent it";

  // Empty, broken, not an object, without a name, with a name that isn't text: each falls back to
  // the handle.
  for (const char* metaData : {"", "{", "[1]", "{}", R"({"displayName":{}})"}) {
    EXPECT_EQ(NKLeaderboardRecord::HandleOf("handle", metaData), "handle") << metaData;
  }
}

}  // namespace
}  // namespace Corvana::Casual
