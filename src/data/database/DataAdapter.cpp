#include "data/database/DataAdapter.h"

#include "data/database/DatabaseSettings.h"

namespace Corvana::Casual {

std::shared_ptr<SqliteDatabase> DataAdapter::GetDatabase() {
  if (!db) db = std::make_shared<SqliteDatabase>(DatabaseSettings::kConnectionString);
  return db;
}

LevelVersionStore DataAdapter::LevelVersionStore() { return Casual::LevelVersionStore(GetDatabase(), hasTutorial); }
LevelListStore DataAdapter::LevelListStore() { return Casual::LevelListStore(GetDatabase()); }
LevelStore DataAdapter::LevelStore() { return Casual::LevelStore(GetDatabase()); }
UserStore DataAdapter::UserStore() { return Casual::UserStore(GetDatabase()); }

}  // namespace Corvana::Casual
