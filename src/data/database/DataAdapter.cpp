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
  constexpr size_t kUserVersion = 60;
  const std::string head = Files::ReadStart(Files::AssetPath(DatabaseSettings::kConnectionString), kUserVersion + 4);
  if (head.size() < kUserVersion + 4) return 0;
  int64_t builtAt = 0;
  for (size_t i = 0; i < 4; ++i) builtAt = builtAt << 8 | static_cast<uint8_t>(head[kUserVersion + i]);
  return builtAt;
}

// When the levels were last brought up to date, by a build or by the table sync. None when the file is damaged.
std::optional<int64_t> LevelsUpdatedAt(SqliteDatabase& db) {
  try {
    if (!db.IsIntact()) throw SqliteException("it fails the integrity check");
    return db.ExecuteQuery("SELECT MAX(CompletedAt) AS updatedAt FROM syncLog").rows.at(0)["updatedAt"].Whole();
  } catch (const GameError& error) {
    Log::Error(std::string("The level database is damaged and is replaced by the shipped one: ") + error.what());
    return std::nullopt;
  }
}

}  // namespace

std::shared_ptr<SqliteDatabase> DataAdapter::GetDatabase() {
  if (db) return db;
  db = std::make_shared<SqliteDatabase>(DatabaseSettings::kConnectionString);
  if (!db->CanExQuery()) return db = SqliteDatabase::InMemory(DatabaseSettings::kConnectionString);
  // An update of the app may bring newer levels than the player has. Nothing of the player's is kept among them.
  const std::optional<int64_t> updatedAt = LevelsUpdatedAt(*db);
  if (!updatedAt || *updatedAt < ShippedLevelsBuiltAt()) RestoreShippedLevels();
  return db;
}

void DataAdapter::RestoreShippedLevels() {
  db.reset();
  DataStore::RemoveExistingData();
  const bool isGone = !Files::Exists(Files::PlayerPath(DatabaseSettings::kConnectionString));
  if (isGone) db = std::make_shared<SqliteDatabase>(DatabaseSettings::kConnectionString);
  if (!isGone || !db->CanExQuery()) db = SqliteDatabase::InMemory(DatabaseSettings::kConnectionString);
}

LevelVersionStore DataAdapter::LevelVersionStore() { return Casual::LevelVersionStore(GetDatabase(), hasTutorial); }
LevelListStore DataAdapter::LevelListStore() { return Casual::LevelListStore(GetDatabase()); }
LevelStore DataAdapter::LevelStore() { return Casual::LevelStore(GetDatabase()); }
UserStore DataAdapter::UserStore() { return Casual::UserStore(GetDatabase()); }

}  // namespace Corvana::Casual
