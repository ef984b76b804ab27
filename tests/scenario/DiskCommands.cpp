// The commands that do to the player's folder what a bad disk does.
#include <SDL_timer.h>

#include <filesystem>

#include "data/database/DataAdapter.h"
#include "engine/base/Files.h"
#include "foundation/Game.h"
#include "tests/engine/TestErrors.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

// A folder in the place of a save's temporary file stops it, whoever runs the scenario.
std::string ObstacleToSaves(const std::string& file) { return Files::PlayerPath(file + ".new"); }

// In each process from here on, until the disk works again.
constexpr const char* kRefusesKey = "disk refuses";

void AllowRefusals(Run& run) {
  if (!run.world.values.contains(kRefusesKey)) return;
  for (const char* words : {"will be tried again", "Could not execute SQL statement", "failed error"}) {
    AllowErrors(words);
  }
}

void BeginToRefuse(Run& run) {
  run.world.values[kRefusesKey];
  AllowRefusals(run);
}

void DiskRefuses(Run& run, const Line& line) {
  BeginToRefuse(run);
  Files::Write(ObstacleToSaves(line.words.size() > 2 ? line.words[2] : "preferences.json") + "/obstacle", "");
}

void OnStorageCache(std::string_view statement) {
  const std::string path = Files::PlayerPath("nkcache.db");
  if (Files::Exists(path)) SqliteDatabase(path).ExecuteNonQuery(statement);
}

void DiskRefusesRecords(Run& run, const Line&) {
  BeginToRefuse(run);
  for (const std::string change : {"INSERT", "DELETE"}) {
    OnStorageCache("CREATE TRIGGER refuse" + change + " BEFORE " + change +
                   " ON storage BEGIN SELECT RAISE(FAIL, 'the disk is full'); END");
  }
}

// While the game is dead. A log has no room beside the storage cache, which then can't be opened.
std::string ObstacleToReads() { return Files::PlayerPath("nkcache.db-wal"); }

void DiskRefusesReads(Run& run, const Line&) {
  BeginToRefuse(run);
  Files::Write(ObstacleToReads() + "/obstacle", "");
}

void DiskWorks(Run& run, const Line&) {
  run.world.values.erase(kRefusesKey);
  for (const char* file : {"preferences.json", "store.json"}) std::filesystem::remove_all(ObstacleToSaves(file));
  if (std::filesystem::is_directory(ObstacleToReads())) std::filesystem::remove_all(ObstacleToReads());
  for (const std::string change : {"INSERT", "DELETE"}) OnStorageCache("DROP TRIGGER IF EXISTS refuse" + change);
}

void DamageLevel(Run&, const Line& line) {
  Game::Instance().DataAdapter()->GetDatabase()->ExecuteNonQuery(
      "UPDATE tblLevelVersion SET boardDefinitionJSON = '[]' WHERE levelVersionGUID IN "
      "(SELECT levelVersionGUID FROM tblLevelListSelection WHERE levelListGUID = ? AND Position = ?)",
      {Game::Instance().GetCurrentLevelList()->LevelListGUID().ToText(), ToInt(line.words.at(2))});
}

void DamageFile(Run&, const Line& line) {
  const std::string path = Files::PlayerPath(line.words.at(2)), backup = path + ".backup";
  // It is written beside the game, which plays faster here than for players.
  const auto isBehind = [&] { return Files::Exists(backup) && Files::Read(backup) != Files::Read(path); };
  for (int i = 0; i < 1000 && path.ends_with(".json") && isBehind(); ++i) SDL_Delay(1);
  std::filesystem::resize_file(path, std::filesystem::file_size(path) - 1);
}

void LoseFile(Run&, const Line& line) { Files::Remove(Files::PlayerPath(line.words.at(2))); }

const bool kDiskCommands[] = {
    BeforeLaunch(AllowRefusals),
    Register("disk refuses", DiskRefuses),
    Register("disk refuses records", DiskRefusesRecords),
    Register("disk refuses reads", DiskRefusesReads),
    Register("disk works", DiskWorks),
    Register("damage level", DamageLevel),
    Register("damage file", DamageFile),
    Register("lose file", LoseFile),
};

}  // namespace
}  // namespace Corvana::Casual::Scenario
