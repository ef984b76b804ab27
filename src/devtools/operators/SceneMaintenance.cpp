/*
 * Gives operators a screen of buttons that store and read the computer player's strengths and
 * cycle, try out the leaderboard and match storage, and clear data on this device. On start it
 * waits for the connection, then sends the measured strengths and asks for them again. Most server
 * procedures go through Call, which reports success or failure in the one status label, so a later
 * reply replaces an earlier one. Callbacks that touch the label are wrapped in WhileAlive, because
 * a reply can come after the scene is gone.
 */
#include <array>

#include "data/database/DataAdapter.h"
#include "data/database/DataStore.h"
#include "data/levels/LessonTextKey.h"
#include "data/player/GameSparksPlayer.h"
#include "devtools/benchmark/AutoPlayResults.h"
#include "devtools/operators/OperatorScene.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "online/INakamaEngine.h"
#include "online/SimpleAppUpgrade.h"

namespace Corvana::Casual {

COMPONENT(SceneMaintenance)

namespace {

// How strong the opponent is, compared with the player, duel after duel.
constexpr std::array kStrengthCycle = {0.93, 0.93, 1.05, 0.93, 0.93, 1.15, 0.93, 0.93, 1.05, 1.15, 1.05, 0.9,
                                       0.95, 0.93, 0.93, 1.0,  1.05, 1.15, 0.93, 0.93, 0.93, 1.05, 0.93, 1.05,
                                       1.15, 1.2,  0.93, 0.93, 1.07, 0.93, 1.07, 1.06, 0.93, 1.05, 1.1,  1.05,
                                       0.93, 0.93, 1.12, 0.93, 1.05, 1.15, 1.05, 0.93, 1.1,  1.15, 0.93, 1.05,
                                       1.1,  0.8,  0.93, 1.05, 1.2,  0.93, 0.93, 1.1,  1.15, 0.93, 1.05, 1.1};
// An entry lost or added while the table is edited stops the build.
static_assert(kStrengthCycle.size() == 60);

INakamaEngine& OperatorsServer() { return *Game::Instance().NakamaEngine(); }
std::string OperatorsId() { return Game::Instance().LocalPlayer()->UserId(); }

// If the list isn't stored, the result is empty and the loops over it do nothing.
LevelVersions DuelLevels() {
  DataAdapter& data = *Game::Instance().DataAdapter();
  const auto list = data.LevelListStore().Load(std::string(AppSettings::kLevelListName));
  return list ? data.LevelVersionStore().LoadMultiplayerPartialVersions(*list) : LevelVersions();
}

// A reply that isn't a list gives an empty vector and no error.
std::vector<float> NumbersOf(const Data& list) {
  std::vector<float> numbers;
  if (!list.IsList()) return numbers;
  for (const Data& number : list.Items()) numbers.push_back(static_cast<float>(number.Number()));
  return numbers;
}

// --- Records to try the storage with
const std::string kTestLevelA = VersionGUIDOf("duel-lesson-1").ToText();
const std::string kTestLevelB = VersionGUIDOf("duel-lesson-2").ToText();

// Bucket, collection and user are the same for each record, so the key alone tells them apart.
// Reading needs no value, hence the empty default.
NKStorageRecord TestRecord(std::string key, std::string value = "") {
  return {.bucket = "cc",
          .collection = "matches",
          .record = std::move(key),
          .recordValue = std::move(value),
          .userId = OperatorsId()};
}

}  // namespace

void SceneMaintenance::Describe(Binder& b) {
  using T = SceneMaintenance;
  FIELDS(T, status);
  OPERATIONS(T, OnClickButtonGetAICycle, OnClickButtonUpdateAICycle, OnClickButtonReloadDatabase,
             OnClickButtonResetPlayerSettings, StoreAIStrength, ReadAIStrength, CreateLeaderboard, ReadFromLeaderboard,
             WriteToLeaderboard, DebugMatchMaking, StoreMatches, ReadMatches);
}

Steplet SceneMaintenance::StoreAndReadStrengths() {
  // The user's id is part of the records and queries below, so being connected isn't enough: the
  // id must be known, too.
  co_await Until([] { return OperatorsServer().IsConnected() && !OperatorsId().empty(); });
  Tell("Connected as " + OperatorsId());
  co_await Seconds(2);
  StoreAIStrength();
  // StoreAIStrength doesn't wait for replies. The pause gives the server time to take the
  // strengths before they are read back.
  co_await Seconds(2);
  ReadAIStrength();
}

// Server errors end up here as well. Escaping shows their text as it is, not as markup.
void SceneMaintenance::Tell(const std::string& what) { status->text = EscapeMarkup(what); }

// Makes a success callback that ignores the reply and shows the given text.
NKOnRuntimeRpc SceneMaintenance::Telling(const std::string& what) {
  return WhileAlive(this, [this, what](const std::string&, const std::string&) { Tell(what); });
}

void SceneMaintenance::Call(const std::string& procedure, const std::string& payload) {
  const auto failed = [this, procedure](const std::string& error) { Tell(procedure + ": " + error); };
  OperatorsServer().RuntimeRpc(procedure, payload, Telling(procedure + ": done"), WhileAlive(this, failed));
}

// --- The computer player's strength

void SceneMaintenance::StoreAIStrength() {
  LevelVersionAutoPlayStore results(Game::Instance().DataAdapter()->GetDatabase());
  for (const auto& [position, version] : DuelLevels()) {
    const MatchResultSet strengths =
        results.GetStrengthResultSet(version->LevelVersionGUID().ToText(), SimpleAppUpgrade::MaxVersion());
    // An average of 0 is taken as not measured, so such a level isn't sent.
    if (strengths.AverageScore() != 0) Call("update_ai_strength", strengths.ToJSON());
  }
}

// Asks for the same pairs of level and version that StoreAIStrength sends. The label tells that a
// call is done, not what it returned.
void SceneMaintenance::ReadAIStrength() {
  for (const auto& [position, version] : DuelLevels()) {
    const Data level = Data::Members{{"levelVersion", version->LevelVersionGUID().ToText()},
                                     {"gameVersion", SimpleAppUpgrade::MaxVersion()}};
    Call("get_ai_strength", level.ToJson());
  }
}

void SceneMaintenance::OnClickButtonGetAICycle() {
  const auto read = [this](const std::string&, const std::string& reply) {
    const Data::Members cycles = Data::FromJson(reply).Fields();
    // The cycles are taken by their position in the reply, not by name. A reply with one field
    // leaves cycleB as it was; if that field lists 60 numbers, the label says that the cycle has
    // 60 strengths.
    if (!cycles.empty()) cycleA = NumbersOf(cycles[0].second);
    if (cycles.size() > 1) cycleB = NumbersOf(cycles[1].second);
    Tell("The cycle has " + std::to_string(cycleA.size()) + " strengths");
  };
  OperatorsServer().RuntimeRpc("get_ai_cycle", "", WhileAlive(this, read), nullptr);
}

void SceneMaintenance::OnClickButtonUpdateAICycle() {
  // Sends the built-in table as the first cycle and an empty value as the second, whatever was
  // read before.
  const Data cycle =
      Data::Members{{"cycleA", Data::List(kStrengthCycle.begin(), kStrengthCycle.end())}, {"cycleB", {}}};
  Call("update_ai_cycle", cycle.ToJson());
}

// --- This device

void SceneMaintenance::OnClickButtonReloadDatabase() {
  // The database has to be let go of before its data is removed. Unlike the button in the
  // developer's modal, this one doesn't quit the game.
  Game::Instance().DataAdapter()->ReleaseDatabase();
  DataStore::RemoveExistingData();
  Tell("The next start begins with the shipped levels");
}

void SceneMaintenance::OnClickButtonResetPlayerSettings() {
  Game::Instance().DataAdapter()->PlayerStore().Clear();
  Tell("The preferences are empty");
}

// --- The leaderboard

void SceneMaintenance::CreateLeaderboard() { Call("create_leaderboard", R"({"type":"global"})"); }

void SceneMaintenance::ReadFromLeaderboard() {
  const std::string& id = AppSettings::Installed().leaderboardGlobalId;
  // The id is captured as a copy, as the second query is sent only when the first has answered.
  const auto listed = [this, id](const std::vector<NKLeaderboardRecord>& records) {
    Tell("The leaderboard has " + std::to_string(records.size()) + " rows");
    // Asks for 10 rows with the operator's id in the place that was empty before. Nothing is done
    // with its result.
    OperatorsServer().ListLeaderboardRecords(id, 10, OperatorsId(), nullptr, nullptr);
  };
  OperatorsServer().ListLeaderboardRecords(id, 50, "", WhileAlive(this, listed), nullptr);
}

void SceneMaintenance::WriteToLeaderboard() {
  OperatorsServer().WriteLeaderboardRecord(AppSettings::Installed().leaderboardGlobalId, 200, "", nullptr, nullptr);
}

// --- Matches

void SceneMaintenance::DebugMatchMaking() {
  // Empty handlers take the place of those set before, so match events have no effect from then
  // on.
  OperatorsServer().SetOnMatchPresenceHandler([](const NKMatchPresence&) {});
  OperatorsServer().SetOnMatchDataHandler([](const NKMatchData&) {});
}

// Writes two samples in one request: a history of three results over two levels, and three scores
// for the first level, 220 and 205 won and 270 lost.
void SceneMaintenance::StoreMatches() {
  MatchResultSet lastPlayed, ofLevel(kTestLevelA);
  lastPlayed.AddResult({.levelVersionGuid = kTestLevelA, .isWon = true});
  lastPlayed.AddResult({.levelVersionGuid = kTestLevelB, .isWon = true});
  lastPlayed.AddResult({.levelVersionGuid = kTestLevelB, .isWon = false});
  ofLevel.AddResult({.score = 220, .isWon = true});
  ofLevel.AddResult({.score = 205, .isWon = true});
  ofLevel.AddResult({.score = 270, .isWon = false});
  OperatorsServer().StorageWrite(
      {TestRecord("lastPlayed", lastPlayed.ToJSON()), TestRecord("levelVersion" + kTestLevelA, ofLevel.ToJSON())},
      nullptr, nullptr);
}

void SceneMaintenance::ReadMatches() {
  OperatorsServer().StorageRead({TestRecord("lastPlayed"), TestRecord("levelVersion" + kTestLevelB)}, nullptr, nullptr);
}

}  // namespace Corvana::Casual
