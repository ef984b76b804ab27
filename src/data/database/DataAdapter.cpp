#include "data/database/DataAdapter.h"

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

// When the levels were last brought up to date, by a build or by the table sync. 0 when the file can't be read.
int64_t LevelsUpdatedAt(SqliteDatabase& db) {
  try {
    return db.ExecuteQuery("SELECT MAX(CompletedAt) AS updatedAt FROM syncLog").rows.at(0)["updatedAt"].Whole();
  } catch (const GameError& error) {
    Log::Error(std::string("The level database can't be read: ") + error.what());
    return 0;
  }
}

}  // namespace

std::shared_ptr<SqliteDatabase> DataAdapter::GetDatabase() {
  if (db) return db;
  db = std::make_shared<SqliteDatabase>(DatabaseSettings::kConnectionString);
  // An update of the app may bring newer levels than the player has. Nothing of the player's is kept among them.
  if (db->CanExQuery() && LevelsUpdatedAt(*db) < ShippedLevelsBuiltAt()) {
    db.reset();
    DataStore::RemoveExistingData();
    db = std::make_shared<SqliteDatabase>(DatabaseSettings::kConnectionString);
  }
  return db;
}

LevelVersionStore DataAdapter::LevelVersionStore() { return Casual::LevelVersionStore(GetDatabase(), hasTutorial); }
LevelListStore DataAdapter::LevelListStore() { return Casual::LevelListStore(GetDatabase()); }
LevelStore DataAdapter::LevelStore() { return Casual::LevelStore(GetDatabase()); }
UserStore DataAdapter::UserStore() { return Casual::UserStore(GetDatabase()); }

}  // namespace Corvana::Casual
