/*
 * Runs the game's network client and a local server in turns on the calling thread, so that a test
 * decides when time passes and when answers arrive. The constructor switches the network to
 * stepping and gives the services a clock that reads now; Advance moves that clock first and then
 * lets both sides settle. BackUp and SetBack copy the database out and in again over the
 * connection that stays open.
 */
#include "tests/online/TestServices.h"

#include <chrono>

#include "engine/base/Files.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

namespace {

constexpr const char* kBackup = "services-backup.db";

}  // namespace

void SettleNetwork(Services::HttpServer* server) {
  const auto deadline = std::chrono::steady_clock::now() + std::chrono::seconds(20);
  for (int round = 0;; ++round) {
    const Network::Traffic client = Network::Step();
    if (server) server->Poll(round < 100 ? 0 : 1);
    // Settled means that both sides report the same traffic. Without a server, the client must be
    // down to an empty one.
    if (client == (server ? server->Traffic() : Network::Traffic())) return;
    if (std::chrono::steady_clock::now() > deadline) throw GameError("a request waits for a server that isn't ours");
  }
}

// The clock captures this, so the object has to stay where it was made.
TestServices::TestServices(const std::string& folder, UtcTime start)
    : now(start),
      local({.folder = folder,
             .gamePort = 0,
             .webPort = 0,
             .assetFolder = Engine::Files::AssetPath("."),
             .clock = [this] { return now; }}) {
  Network::SetStepped(true);
  local.backend.db.ExecuteQuery("PRAGMA synchronous = OFF");
}

void TestServices::UseInGame() const {
  Game::Instance();  // it reads the game's own settings when it is made
  AppSettings::AddInstalled(Data::FromJson(Files::Read(local.GameSettingsFile()).value()));
}

void TestServices::BackUp() {
  const std::string file = local.backend.Path(kBackup);
  // VACUUM INTO refuses a file that already has content.
  Files::Remove(file);
  local.backend.db.ExecuteNonQuery("VACUUM INTO ?", {file});
}

void TestServices::SetBack() {
  SqliteDatabase& db = local.backend.db;
  db.ExecuteNonQuery("ATTACH ? AS backup", {local.backend.Path(kBackup)});
  const DataTable tables = db.ExecuteQuery("SELECT name FROM backup.sqlite_master WHERE type = 'table'");
  Transaction transaction(db);
  for (const DataRow& table : tables.rows) {
    const std::string name = table["name"].Text();
    db.ExecuteNonQuery("DELETE FROM main." + name);
    db.ExecuteNonQuery("INSERT INTO main." + name + " SELECT * FROM backup." + name);
  }
  transaction.Commit();
  // SQLite can't detach a database inside a transaction, so this comes after the commit.
  db.ExecuteNonQuery("DETACH backup");
}

void TestServices::Advance(double seconds) {
  now = now + std::chrono::round<UtcTime::Span>(std::chrono::duration<double>(seconds));
  SettleNetwork(&local.server);
}

}  // namespace Corvana::Casual
