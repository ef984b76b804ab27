// Hands out the stores of the local data. The stores of the level database share one open connection, which closes with
// the last of them.
#pragma once

#include <memory>

#include "data/database/SqliteDatabase.h"
#include "data/levels/LevelListStore.h"
#include "data/levels/LevelStore.h"
#include "data/levels/LevelVersionStore.h"
#include "data/levels/UserStore.h"
#include "data/player/PlayerSettingStoreWeb.h"
#include "data/player/PlayerStoreWeb.h"

namespace Corvana::Casual {

class DataAdapter {
 public:
  explicit DataAdapter(HasTutorial hasTutorial = nullptr) : hasTutorial(std::move(hasTutorial)) {}

  // The level database. A copy that is damaged, or older than the shipped one, is replaced by that, which serves from
  // memory if the disk refuses. Scores, developers' settings and auto-play results are carried over.
  std::shared_ptr<SqliteDatabase> GetDatabase();
  void RestoreShippedLevels();            // for damage that shows later; stores made before this are of no use any more
  void ReleaseDatabase() { db.reset(); }  // the next one is opened anew, and copied anew if it is gone

  class LevelVersionStore LevelVersionStore();
  class LevelVersionCollection LevelVersionCollection() {
    return {};
  }
  class LevelListStore LevelListStore();
  class LevelStore LevelStore();
  class UserStore UserStore();
  class PlayerStoreWeb& PlayerStore() {
    return playerStore;
  }
  class PlayerSettingStoreWeb PlayerSettingsStore() {
    return {};
  }

 private:
  HasTutorial hasTutorial;
  std::shared_ptr<SqliteDatabase> db;
  PlayerStoreWeb playerStore;
};

}  // namespace Corvana::Casual
