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

// Holds what a store gave to a callback.
class LevelVersionCollection {
 public:
  void LoadVersions(LevelVersions result) { versions = std::move(result); }
  const LevelVersions& GetVersions() const { return versions; }

 private:
  LevelVersions versions;
};

struct LevelSection;

class LevelVersionStore {
 public:
  explicit LevelVersionStore(std::shared_ptr<SqliteDatabase> db, HasTutorial hasTutorial = nullptr)
      : db(std::move(db)), hasTutorial(std::move(hasTutorial)) {}

  // For play.
  int GetHighestLevelPosition(const LevelList& list);  // 0 for an empty list; the list's level cap applies
  LevelVersions LoadFromLevelList(const LevelList& list, int levelNumber);   // one that passes LevelCheck, or none
  std::shared_ptr<LevelVersion> Load(const Engine::Guid& levelVersionGUID);  // none when there is no such version
  LevelVersions LoadMultiplayerPartialVersions(const LevelList& list);       // the duels as 1, 2, 3 ..., no boards
  LevelVersions LoadSectionPartialVersions(const LevelSection& section, const LevelList& list);  // no boards

  // The same with a callback, which is called at once.
  using Callback = std::function<void(const LevelVersions&)>;
  void GetHighestLevelPosition(const LevelList& list, const std::function<void(int)>& callback) {
    callback(GetHighestLevelPosition(list));
  }
  void LoadFromLevelList(const LevelList& list, int levelNumber, const Callback& callback) {
    callback(LoadFromLevelList(list, levelNumber));
  }
  void Load(const Engine::Guid& levelVersionGUID, const Callback& callback) { callback({{0, Load(levelVersionGUID)}}); }
  void LoadMultiplayerPartialVersions(const LevelList& list, const Callback& callback) {
    callback(LoadMultiplayerPartialVersions(list));
  }
  void LoadSectionPartialVersions(const LevelSection& section, const LevelList& list, const Callback& callback) {
    callback(LoadSectionPartialVersions(section, list));
  }

  // For the makers' tools.
  LevelList& LoadVersions(LevelList& list, bool loadPlayerScores);
  std::vector<std::shared_ptr<LevelVersion>> Load(const Level& level);  // with the lists that hold each
  std::shared_ptr<LevelVersion> Clone(const LevelVersion& version, const User& cloneAuthor);
  void Save(const LevelVersion& version);  // neither its lists nor its scores
  void Remove(const LevelVersion& version);
  bool Exists(const LevelVersion& version);
  bool IsOnLevelSelectionList(const LevelVersion& version);

 private:
  enum class Reading { WithoutBoard, WithBoard, Checked };
  std::shared_ptr<LevelVersion> LoadFromDataRow(const DataRow& row, bool loadBoardDefinition) const;
  std::shared_ptr<LevelVersion> ReadOrSkip(const DataRow& row, Reading reading) const;

  std::shared_ptr<SqliteDatabase> db;
  HasTutorial hasTutorial;
};

}  // namespace Corvana::Casual
