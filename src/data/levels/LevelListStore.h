// The play lists of the level database, and which version each holds at which position.
#pragma once

#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "data/database/SqliteDatabase.h"
#include "data/levels/LevelList.h"
#include "data/levels/LevelVersionStore.h"

namespace Corvana::Casual {

class LevelListStore {
 public:
  LevelListStore();  // with a handle of its own, which is closed between operations
  explicit LevelListStore(std::shared_ptr<SqliteDatabase> db) : db(std::move(db)) {}

  std::optional<LevelList> Load(const std::string& listName);
  void Load(const std::string& listName, const auto& callback) { callback(Load(listName)); }  // at once
  std::optional<LevelList> Load(const Engine::Guid& levelListGUID);
  std::vector<LevelList> LoadLists();  // by name
  LevelList CreateList(const std::string& listName);

  bool Exists(int position, const LevelList& list);
  bool Exists(const LevelVersion& version, const LevelList& list);
  int GetVersionPosition(const LevelVersion& version, const LevelList& list);  // 0 when it isn't there
  std::vector<LevelListPosition> GetLevelVersionLists(const LevelVersion& version);
  std::shared_ptr<LevelVersion> GetLevelVersionOnListPosition(const LevelList& list, int position,
                                                              LevelVersionStore& versions);

  void AddToList(const LevelVersion& version, const LevelList& list, int position);  // takes the place of another
  void InsertVersionRecord(const LevelVersion& version, const LevelList& list, int position);  // at a free position
  void RemoveFromList(const LevelVersion& version, const LevelList& list);                     // the later ones move up
  void RemoveFromList(const LevelList& list, int position);                                    // the later ones stay

  // Makes `toList` hold what `fromList` holds, position by position; both were loaded with their versions. What
  // `toList` has beyond the end of the other goes only when asked.
  void SyncListVersions(const LevelList& fromList, const LevelList& toList, bool trimToListIfNeeded);

 private:
  std::shared_ptr<SqliteDatabase> db;
};

}  // namespace Corvana::Casual
