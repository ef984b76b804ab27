#include "data/database/DataAdapter.h"

#include <optional>

#include "data/database/DataStore.h"
#include "data/database/DatabaseSettings.h"
#include "engine/base/Files.h"
#include "engine/base/Log.h"

namespace Corvana::Casual {
using namespace Engine;
namespace {

// The time at which the shipped levels were built, in seconds since 1970: it stands in the head of their file, where it
// can be read without opening a database inside the app's package.
int64_t ShippedLevelsBuiltAt() {
  constexpr size_t kApplicationId = 68;
  const std::string head = Files::ReadStart(Files::AssetPath(DatabaseSettings::kConnectionString), kApplicationId + 4);
  if (head.size() < kApplicationId + 4) return 0;
  int64_t builtAt = 0;
  for (size_t i = 0; i < 4; ++i) builtAt = builtAt << 8 | static_cast<uint8_t>(head[kApplicationId + i]);
  return builtAt;
}

// A log is shared by way of a file beside it, for which a full disk has no room. Who reads alone needs none.
void ReadLogOnFullDisk(SqliteDatabase& db) try {
  db.ExecuteQuery("PRAGMA schema_version");
} catch (const SqliteException&) {
  db.Close();
  db.ExecuteQuery("PRAGMA locking_mode = EXCLUSIVE");
}

// When the levels were last brought up to date, by a build or by the table sync. None when the file is damaged.
std::optional<int64_t> LevelsUpdatedAt(SqliteDatabase& db) {
  try {
    ReadLogOnFullDisk(db);
    if (!db.IsIntact()) throw SqliteException("it fails the integrity check");
    const auto builtAt =
        static_cast<uint32_t>(db.ExecuteQuery("PRAGMA application_id").rows.at(0)["application_id"].Int());
    const int64_t syncedAt = db.ExecuteQuery("SELECT MAX(CompletedAt) AS last FROM syncLog").rows.at(0)["last"].Whole();
    return std::max<int64_t>(builtAt, syncedAt);
  } catch (const GameError& error) {
    Log::Error(std::string("The level database is damaged and is replaced by the shipped one: ") + error.what());
    return std::nullopt;
  }
}

// The tables that are written on this device alone: no build and no sync would bring them back.
using LocalRows = std::map<std::string, DataTable>;

LocalRows ReadLocalRows(SqliteDatabase& db) {
  LocalRows tables;
  for (const char* table : {"tblLevelVersionScore", "tblDevSettings", "tblLevelVersionAutoPlay"}) {
    try {
      tables[table] = db.ExecuteQuery("SELECT * FROM " + SqlName(table));
    } catch (const SqliteException& error) {
      Log::Warning(std::string(table) + " can't be carried over: " + error.what());
    }
  }
  return tables;
}

// Of each row the columns that the database still has.
void WriteLocalRows(SqliteDatabase& db, const LocalRows& tables) {
  Transaction transaction(db);
  for (const auto& [table, kept] : tables) {
    const DataTable columns = db.ExecuteQuery("SELECT name FROM pragma_table_info(?)", {table});
    for (const DataRow& row : kept.rows) {
      std::string names, places;
      std::vector<SqlValue> values;
      for (const DataRow& column : columns.rows) {
        const std::string name = column["name"].Text();
        if (row[name].IsNull()) continue;
        names += (values.empty() ? "" : ", ") + SqlName(name);
        places += values.empty() ? "?" : ", ?";
        values.push_back(row[name]);
      }
      if (values.empty()) continue;
      db.ExecuteNonQuery("INSERT OR REPLACE INTO " + SqlName(table) + " (" + names + ") VALUES (" + places + ")",
                         values);
    }
  }
  transaction.Commit();
}

// The new file is made beside the old one, so that a kill leaves one of them whole.
void ReplaceLevelFile(const LocalRows& kept) {
  const std::string path = Files::PlayerPath(DatabaseSettings::kConnectionString), next = path + ".next";
  Files::Remove(next + "-journal");
  Files::Copy(Files::AssetPath(DatabaseSettings::kConnectionString), next);
  {
    SqliteDatabase replacement(next);
    WriteLocalRows(replacement, kept);
  }
  DataStore::RemoveSyncConfigurationFile();
  for (const char* leftover : {"-journal", "-wal", "-shm"}) Files::Remove(path + leftover);
  Files::Move(next, path);
}

// With one, levels that arrive while the player plays don't wait for the disk, and are whole or not there at all.
void KeepLog(SqliteDatabase& db) try {
  db.ExecuteQuery("PRAGMA journal_mode = WAL");
  db.ExecuteNonQuery("PRAGMA synchronous = NORMAL");
} catch (const SqliteException& error) {
  Log::Warning(std::string("The levels are kept without a log: ") + error.what());
}

}  // namespace

std::shared_ptr<SqliteDatabase> DataAdapter::GetDatabase() {
  if (db) return db;
  db = std::make_shared<SqliteDatabase>(DatabaseSettings::kConnectionString);
  if (!db->CanExQuery()) return db = SqliteDatabase::InMemory(DatabaseSettings::kConnectionString);
  // An update of the app may bring newer levels than the player has.
  const std::optional<int64_t> updatedAt = LevelsUpdatedAt(*db);
  if (!updatedAt || *updatedAt < ShippedLevelsBuiltAt()) RestoreShippedLevels();
  KeepLog(*db);
  return db;
}

void DataAdapter::RestoreShippedLevels() {
  if (!db) db = std::make_shared<SqliteDatabase>(DatabaseSettings::kConnectionString);
  const LocalRows kept = ReadLocalRows(*db);
  db.reset();
  try {
    ReplaceLevelFile(kept);
    db = std::make_shared<SqliteDatabase>(DatabaseSettings::kConnectionString);
  } catch (const GameError& error) {
    Log::Warning(std::string("The shipped levels serve from memory: ") + error.what());
    db = SqliteDatabase::InMemory(DatabaseSettings::kConnectionString);
  }
}

LevelVersionStore DataAdapter::LevelVersionStore() { return Casual::LevelVersionStore(GetDatabase(), hasTutorial); }
LevelListStore DataAdapter::LevelListStore() { return Casual::LevelListStore(GetDatabase()); }
LevelStore DataAdapter::LevelStore() { return Casual::LevelStore(GetDatabase()); }
UserStore DataAdapter::UserStore() { return Casual::UserStore(GetDatabase()); }

}  // namespace Corvana::Casual
