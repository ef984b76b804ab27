#include "services/game/Players.h"

#include "services/game/Api.h"
#include "services/web/WebServices.h"

namespace Corvana::Services {
namespace {

// With a real game server there are no accounts here, and a player is their device.
void MakeTables(Backend& backend) {
  Routes unused;
  AddGameServer(unused, backend);
  AddRealtimeDatabase(unused, backend);
}

std::string Describe(const DataRow& user) {
  return "id      " + user["id"].Text() + "\nshown   " + user["username"].Text() + "\nname    " +
         user["display_name"].Text() + "\ndevice  " + user["device_id"].Text() + "\n";
}

}  // namespace

std::optional<DataRow> FindPlayer(Backend& backend, const std::string& player) {
  MakeTables(backend);
  auto found = backend.db.ExecuteQuery("SELECT * FROM users WHERE ? IN (id, username, device_id)", {player});
  if (found.rows.empty()) return std::nullopt;
  return std::move(found.rows[0]);
}

void ErasePlayer(Backend& backend, const std::string& player) {
  const auto user = FindPlayer(backend, player);
  const std::string id = user ? (*user)["id"].Text() : "", device = user ? (*user)["device_id"].Text() : player;
  if (!user && backend.db.ExecuteQuery("SELECT 1 FROM realtime WHERE device = ?", {device}).rows.empty())
    throw ArgumentError("there is no player " + player);
  Transaction transaction(backend.db);
  backend.db.ExecuteNonQuery("DELETE FROM realtime WHERE device = ?", {device});
  backend.db.ExecuteNonQuery("DELETE FROM storage WHERE user_id = ?", {id});
  backend.db.ExecuteNonQuery("DELETE FROM leaderboard_record WHERE owner_id = ?", {id});
  backend.db.ExecuteNonQuery("DELETE FROM users WHERE id = ?", {id});
  transaction.Commit();
}

std::string RunPlayerCommand(Backend& backend, const std::vector<std::string>& words) {
  if (words.size() == 2 && words[0] == "show") {
    const auto user = FindPlayer(backend, words[1]);
    if (!user) throw ArgumentError("there is no player " + words[1]);
    return Describe(*user);
  }
  if (words.size() == 2 && words[0] == "erase") {
    ErasePlayer(backend, words[1]);
    return "Erased. A game that still has the progress brings it back: it must be deleted there, too.\n";
  }
  throw ArgumentError("no such command for players");
}

}  // namespace Corvana::Services
