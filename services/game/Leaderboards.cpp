// The highest score comes first, and a player's latest one counts.
#include "services/game/Api.h"

namespace Corvana::Services {
namespace {

constexpr const char* kScoresTable =
    "CREATE TABLE IF NOT EXISTS leaderboard_record (leaderboard_id TEXT NOT NULL, owner_id TEXT NOT NULL, "
    "username TEXT NOT NULL, score INTEGER NOT NULL, num_score INTEGER NOT NULL, metadata TEXT NOT NULL, "
    "create_time INTEGER NOT NULL, update_time INTEGER NOT NULL, PRIMARY KEY (leaderboard_id, owner_id))";
const std::string kRankedScores =
    "SELECT * FROM (SELECT *, row_number() OVER (ORDER BY score DESC, update_time, rowid) AS rank "
    "FROM leaderboard_record WHERE leaderboard_id = ?) ";

constexpr int64_t kHighestScore = 100'000;  // a rank is the number of won duels

std::string LeaderboardOf(const Call& call) {
  const std::string id = Url::Unescape(call.request.rest);
  if (call.db.ExecuteQuery("SELECT 1 FROM leaderboard WHERE id = ?", {id}).rows.empty()) {
    throw HttpError(404, "Leaderboard not found.");
  }
  return id;
}

Data LargeNumber(int64_t number) { return number ? Data(std::to_string(number)) : Data(); }

Data::List RecordsJson(const Casual::DataTable& table) {
  Data::List records;
  for (const DataRow& row : table.rows) {
    records.push_back(OmitZeros({{"leaderboard_id", row["leaderboard_id"].Text()},
                                 {"owner_id", row["owner_id"].Text()},
                                 {"username", row["username"].Text()},
                                 {"score", LargeNumber(row["score"].Whole())},
                                 {"num_score", row["num_score"].Whole()},
                                 {"metadata", row["metadata"].Text()},
                                 {"create_time", TimeOf(row["create_time"])},
                                 {"update_time", TimeOf(row["update_time"])},
                                 {"rank", LargeNumber(row["rank"].Whole())},
                                 {"max_num_score", 1'000'000}}));
  }
  return records;
}

Data::List RecordsOf(SqliteDatabase& db, const std::string& leaderboardId, const std::vector<std::string>& owners) {
  const Data ids = Data::List(owners.begin(), owners.end());
  return RecordsJson(db.ExecuteQuery(kRankedScores + "WHERE owner_id IN (SELECT value FROM json_each(?)) ORDER BY rank",
                                     {leaderboardId, ids.ToJson()}));
}

Data WriteScore(const Call& call) {
  const std::string id = LeaderboardOf(call);
  const Data body = call.Body();
  const int64_t score = Json::Whole(body, "score"), now = call.backend.Now().Unix();
  const std::string sent = Json::Text(body, "metadata"), metadata = sent.empty() ? "{}" : sent;
  if (!IsJsonObject(metadata)) throw HttpError(400, "Metadata value must be JSON, if provided.");
  if (metadata.size() > kMostShownBytes) throw HttpError(400, "Too much for a row.");
  if (score > kHighestScore) throw HttpError(400, "Nobody has won so often.");
  if (score < 0) throw HttpError(500, "Error writing score to leaderboard.");
  // As on the real server, the same score again changes nothing, not even the metadata.
  call.db.ExecuteNonQuery(
      "INSERT INTO leaderboard_record VALUES (?, ?, ?, ?, 1, ?, ?, ?) ON CONFLICT DO UPDATE SET "
      "username = excluded.username, score = excluded.score, num_score = num_score + 1, metadata = excluded.metadata, "
      "update_time = excluded.update_time WHERE score <> excluded.score",
      {id, call.session.userId, call.session.userName, score, AsStored(metadata), now, now});
  return RecordsOf(call.db, id, {call.session.userId}).at(0);
}

Data ListScores(const Call& call) {
  const std::string id = LeaderboardOf(call), limitText = call.request.Parameter("limit");
  const int64_t limit = limitText.empty() ? 1 : Data(limitText).Whole();
  if (limit < 1 || limit > 1000) throw HttpError(400, "Invalid limit - limit must be between 1 and 1000.");
  const auto count =
      call.db.ExecuteQuery("SELECT count(*) AS n FROM leaderboard_record WHERE leaderboard_id = ?", {id});
  return OmitZeros(
      {{"records", RecordsJson(call.db.ExecuteQuery(kRankedScores + "ORDER BY rank LIMIT ?", {id, limit}))},
       {"owner_records", RecordsOf(call.db, id, call.request.Parameters("owner_ids"))},
       {"rank_count", LargeNumber(count.rows.at(0)["n"].Whole())}});
}

}  // namespace

void CreateLeaderboard(SqliteDatabase& db, const std::string& id) {
  db.ExecuteNonQuery("INSERT OR IGNORE INTO leaderboard VALUES (?)", {id});
}

void AddLeaderboards(Routes& routes, Backend& backend) {
  backend.db.ExecuteNonQuery("CREATE TABLE IF NOT EXISTS leaderboard (id TEXT PRIMARY KEY)");
  backend.db.ExecuteNonQuery(kScoresTable);
  CreateLeaderboard(backend.db, backend.settings.leaderboardId);
  AddCall(routes, backend, "POST", "/v2/leaderboard/*", WriteScore);
  AddCall(routes, backend, "GET", "/v2/leaderboard/*", ListScores);
}

}  // namespace Corvana::Services
