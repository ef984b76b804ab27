// What the computer player has scored against itself, level by level: the measure of its strength. Kept in the level
// database.
#pragma once

#include <memory>

#include "data/database/SqliteDatabase.h"
#include "data/levels/LevelVersion.h"
#include "engine/base/Dates.h"
#include "engine/base/Guid.h"
#include "opponents/MatchResult.h"

namespace Corvana::Casual {

struct LevelVersionAutoPlayResult {
  Guid levelVersionGUID;
  int score = 0;
  float aiSpeed = 0, aiForeSight = 0;
  UtcTime playTimeStamp = {};
  Guid guid = Guid::New();
};

class LevelVersionAutoPlayStore {
 public:
  explicit LevelVersionAutoPlayStore(std::shared_ptr<SqliteDatabase> db) : db(std::move(db)) {}

  void Save(const LevelVersionAutoPlayResult& result);
  void Remove(const LevelVersion& levelVersion);
  int Count(const LevelVersion& levelVersion, int appVersion, float speed, float foreSight);
  MatchResultSet GetStrengthResultSet(const std::string& levelVersionGuid, int appVersion);  // average per foresight

 private:
  std::shared_ptr<SqliteDatabase> db;
};

}  // namespace Corvana::Casual
