// The level versions of the level database. What can't be read as a level is named in the log and skipped.
#pragma once

#include <functional>
#include <memory>
#include <vector>

#include "data/database/SqliteDatabase.h"
#include "data/levels/LevelList.h"
#include "data/levels/LevelVersion.h"

namespace Corvana::Casual {

// Which positions of the current play list have a tutorial: those of other levels aren't read. Without this rule, all
// are.
using HasTutorial = std::function<bool(int position)>;

class LevelVersionStore {
 public:
  explicit LevelVersionStore(std::shared_ptr<SqliteDatabase> db, HasTutorial hasTutorial = nullptr)
      : db(std::move(db)), hasTutorial(std::move(hasTutorial)) {}

  // For play.
  int GetHighestLevelPosition(const LevelList& list);  // 0 for an empty list; the list's level cap applies
  LevelVersions LoadFromLevelList(const LevelList& list, int levelNumber);   // one version, or none
  std::shared_ptr<LevelVersion> Load(const Engine::Guid& levelVersionGUID);  // none when there is no such version
  LevelVersions LoadMultiplayerPartialVersions(const LevelList& list);       // the duels as 1, 2, 3 ..., no boards

  // For the makers' tools.
  void LoadVersions(LevelList& list, bool loadPlayerScores);
  std::vector<std::shared_ptr<LevelVersion>> Load(const Level& level);  // with the lists that hold each
  std::shared_ptr<LevelVersion> Clone(const LevelVersion& version, const User& cloneAuthor);
  void Save(const LevelVersion& version);  // neither its lists nor its scores
  void Remove(const LevelVersion& version);
  bool Exists(const LevelVersion& version);
  bool IsOnLevelSelectionList(const LevelVersion& version);

 private:
  std::shared_ptr<LevelVersion> LoadFromDataRow(const DataRow& row, bool loadBoardDefinition) const;
  std::shared_ptr<LevelVersion> ReadOrSkip(const DataRow& row, bool loadBoardDefinition) const;

  std::shared_ptr<SqliteDatabase> db;
  HasTutorial hasTutorial;
};

}  // namespace Corvana::Casual
