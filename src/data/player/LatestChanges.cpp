#include "data/player/LatestChanges.h"

#include "engine/base/Files.h"

namespace Corvana::Casual::LatestChanges {
using namespace Engine;
namespace {

constexpr struct {
  std::string_view name, isSame;
} kTables[] = {{"storage", "collection = NEW.collection AND record = NEW.record"},
               {"agreed", "record = NEW.record"},
               {"user", "TRUE"}};  // one row at most

// `$` stands for the table.
void Execute(SqliteDatabase& cache, std::string statement, std::string_view table) {
  for (size_t at = 0; (at = statement.find('$', at)) != statement.npos;) statement.replace(at, 1, table);
  cache.ExecuteNonQuery(statement);
}

// Of a damaged log SQLite takes the beginning, which would hide what the file behind it has since got. So nothing stays
// in the logs, and this one is emptied first: once the cache has none, it counts as lost, and these changes are read.
bool EmptyLogs(SqliteDatabase& cache) {
  bool isDone = true;
  for (const char* log : {"latest", "main"}) {
    const DataTable result = cache.ExecuteQuery(std::string("PRAGMA ") + log + ".wal_checkpoint(TRUNCATE)");
    isDone &= result.rows.at(0)["busy"].Whole() == 0;
  }
  return isDone;
}

}  // namespace

void Follow(SqliteDatabase& cache, const std::string& path) {
  if (Files::ReadStart(path, 1).empty() || SqliteDatabase(path).IsDamaged()) {
    for (const char* leftover : {"-wal", "-shm"}) Files::Remove(path + leftover);
    Files::WritePrivate(path, "");
  }
  cache.ExecuteNonQuery("ATTACH ? AS latest", {path});
  cache.ExecuteNonQuery("PRAGMA latest.synchronous = OFF");  // first, or the next one waits for the disk
  cache.ExecuteQuery("PRAGMA latest.journal_mode = WAL");
  Transaction transaction(cache);
  for (const auto& [name, isSame] : kTables) {
    Execute(cache, "CREATE TABLE IF NOT EXISTS latest.latest_$ AS SELECT * FROM $ WHERE FALSE", name);
    for (const std::string change : {"INSERT", "UPDATE"}) {
      Execute(cache,
              "CREATE TEMP TRIGGER " + change + "_$ AFTER " + change + " ON main.$ BEGIN DELETE FROM latest_$ WHERE " +
                  std::string(isSame) + "; INSERT INTO latest_$ SELECT * FROM $ WHERE rowid = NEW.rowid; END",
              name);
    }
  }
  // What was deleted has no value.
  cache.ExecuteNonQuery(
      "CREATE TEMP TRIGGER delete_storage AFTER DELETE ON main.storage BEGIN DELETE FROM latest_storage WHERE "
      "collection = OLD.collection AND record = OLD.record; INSERT INTO latest_storage (collection, record) VALUES "
      "(OLD.collection, OLD.record); END");
  transaction.Commit();
}

bool BringBack(SqliteDatabase& cache) {
  const DataTable changes = cache.ExecuteQuery(
      "SELECT 1 FROM latest_storage UNION ALL SELECT 1 FROM latest_agreed UNION ALL SELECT 1 FROM latest_user");
  if (changes.rows.empty()) return false;
  Transaction transaction(cache);
  cache.ExecuteNonQuery("DELETE FROM user WHERE EXISTS (SELECT 1 FROM latest_user)");
  for (const auto& table : kTables) Execute(cache, "INSERT OR REPLACE INTO $ SELECT * FROM latest_$", table.name);
  cache.ExecuteNonQuery("DELETE FROM storage WHERE recordValue IS NULL");
  transaction.Commit();
  return true;
}

void Forget(SqliteDatabase& cache) {
  EmptyLogs(cache);
  Transaction transaction(cache);
  for (const auto& table : kTables) Execute(cache, "DELETE FROM latest_$", table.name);
  transaction.Commit();
}

// The cache alone wouldn't do: after a power cut, older changes might be brought back into it.
void ReachDisk(SqliteDatabase& cache) {
  cache.ExecuteNonQuery("PRAGMA latest.synchronous = NORMAL");
  const bool isDone = EmptyLogs(cache);
  cache.ExecuteNonQuery("PRAGMA latest.synchronous = OFF");
  if (!isDone) throw GameError("somebody still reads the storage cache");
}

}  // namespace Corvana::Casual::LatestChanges
