// What a developer has chosen on this device. The device counts as a developer's while somebody is logged in.
#pragma once

#include <memory>
#include <optional>

#include "data/database/SqliteDatabase.h"
#include "data/levels/LevelList.h"
#include "data/levels/User.h"

namespace Corvana::Casual {

struct DevSettings {
  std::optional<User> author;                   // who is logged in
  std::optional<LevelList> preferredLevelList;  // to be played in place of the configured one
  int aiStrength = 0;                           // of the computer player: 1 easy, 2 medium, 3 hard; 0 isn't forced
  bool autoPlayEnabled = false;                 // it plays against itself (AIBenchmark.h)
};

// One row of the level database, and two preferences.
class DevSettingsStore {
 public:
  explicit DevSettingsStore(std::shared_ptr<SqliteDatabase> db) : db(std::move(db)) {}
  static DevSettingsStore InLevelDatabase();  // the game's

  void Save(const DevSettings& settings);
  bool Exists();
  DevSettings Load();     // the defaults when nobody is logged in
  void RemoveSettings();  // the developer logs out

 private:
  std::shared_ptr<SqliteDatabase> db;
};

// The game's own copy, for what asks in every frame. Read it anew after each change of the store or of the levels.
class Developer {
 public:
  static const DevSettings& Settings();
  static std::string ListOfDuels();  // the preferred list, or the one that all players play
  static void Read();
  static void Save(const DevSettings& settings);  // and what follows from them

 private:
  std::optional<DevSettings> settings;
};

}  // namespace Corvana::Casual
