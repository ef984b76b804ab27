// A first pull of 500 levels over loopback, at sixty frames a second. It must take less than three seconds.
#include <benchmark/benchmark.h>

#include <thread>

#include "benchmarks/TemporaryFolder.h"
#include "data/database/DatabaseSettings.h"
#include "data/tidemark/SyncProviderSQLite.h"
#include "data/tidemark/SyncServerREST.h"
#include "engine/Frame.h"
#include "engine/base/Files.h"
#include "engine/base/Guid.h"
#include "services/LocalServices.h"

namespace Corvana::Casual {
namespace {

// The shipped database with so many copies of its first level, each with a version and a place in a list.
void MakeLevelDatabase(const std::string& path, int levels) {
  Engine::Files::Copy("assets/data.db", path);
  SqliteDatabase db(path);
  Transaction transaction(db);
  for (const std::string table : {"tblLevel", "tblLevelVersion", "tblLevelListSelection"}) {
    const std::string key = db.ExecuteQuery("SELECT * FROM " + table + " LIMIT 1").columns.at(0);
    db.ExecuteNonQuery("CREATE TEMP TABLE model AS SELECT * FROM " + table + " LIMIT 1");
    db.ExecuteNonQuery("DELETE FROM " + table);
    for (int level = 0; level < levels; ++level) {
      db.ExecuteNonQuery("UPDATE model SET " + key + " = ?", {Engine::Guid::New().ToText()});
      db.ExecuteNonQuery("INSERT INTO " + table + " SELECT * FROM model");
    }
    db.ExecuteNonQuery("DROP TABLE model");
  }
  db.ExecuteNonQuery("DELETE FROM syncLog");
  transaction.Commit();
}

void PullFiveHundredLevels(benchmark::State& state) {
  const TemporaryFolder player("sync");
  const std::string& folder = player.path;
  const std::string configuration = folder + "/" + DatabaseSettings::kSyncConfigFileLive;
  Engine::Files::Copy(std::string("assets/").append(DatabaseSettings::kSyncConfigFileLive), configuration);
  MakeLevelDatabase(folder + "/data.db", 500);
  Services::LocalServices services({.folder = folder, .gamePort = 0, .webPort = 0, .assetFolder = folder});
  const std::jthread serving([&](std::stop_token stop) {
    while (!stop.stop_requested()) services.server.Poll(10);
  });
  Engine::Frame::Clear();

  for (auto _ : state) {
    state.PauseTiming();
    MakeLevelDatabase(folder + "/player.db", 0);
    const auto db = std::make_shared<SqliteDatabase>(folder + "/player.db");
    SyncProviderSQLite provider(db);
    SyncServerREST server("http://127.0.0.1:" + std::to_string(services.webPort) + "/tidemark/TidemarkService.aspx",
                          "game", services.backend.settings.servicePassword, DatabaseSettings::kSyncConfigFileLive);
    SyncClient client(configuration, provider, server);
    state.ResumeTiming();

    bool isDone = false;
    client.SynchronizeAsync([&](bool, const std::string&) { isDone = true; });
    while (!isDone) {
      const auto next = std::chrono::steady_clock::now() + std::chrono::microseconds(16'667);
      Engine::Frame::Run(1.0 / 60);
      std::this_thread::sleep_until(next);
    }
    if (db->ExecuteQuery("SELECT 1 FROM tblLevelVersion").rows.size() != 500) state.SkipWithError("levels are missing");
  }
}
BENCHMARK(PullFiveHundredLevels)->Unit(benchmark::kMillisecond)->UseRealTime()->Iterations(3);

}  // namespace
}  // namespace Corvana::Casual
