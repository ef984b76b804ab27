// The levels of the makers' tools.
#pragma once

#include <memory>
#include <optional>
#include <vector>

#include "data/database/SqliteDatabase.h"
#include "data/levels/Level.h"
#include "data/levels/LevelVersion.h"

namespace Corvana::Casual {

class LevelStore {
 public:
  explicit LevelStore(std::shared_ptr<SqliteDatabase> db) : db(std::move(db)) {}

  std::vector<Level> Load();  // every level, with its authors and the lists that hold it
  std::optional<Level> Load(const Engine::Guid& levelGUID);
  std::optional<Level> GetLevelVersionLevel(const LevelVersion& version);
  void Save(const Level& level);  // its name
  bool Exists(const Level& level);

 private:
  std::shared_ptr<SqliteDatabase> db;
};

}  // namespace Corvana::Casual
