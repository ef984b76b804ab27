// The commands that do to the player's folder what a bad disk does.
#include <filesystem>

#include "data/database/DataAdapter.h"
#include "engine/base/Files.h"
#include "foundation/Game.h"
#include "tests/engine/TestErrors.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

// A folder in the place of a save's temporary file stops it, whoever runs the scenario.
std::string ObstacleToSaves() { return Files::PlayerPath("preferences.json.new"); }

void DiskRefuses(Run&, const Line&) {
  AllowErrors("will be tried again");
  Files::Write(ObstacleToSaves() + "/obstacle", "");
}

void OnStorageCache(std::string_view statement) {
  const std::string path = Files::PlayerPath("nkcache.db");
  if (Files::Exists(path)) SqliteDatabase(path).ExecuteNonQuery(statement);
}

void DiskRefusesRecords(Run&, const Line&) {
  for (const char* words : {"will be tried again", "Could not execute SQL statement"}) AllowErrors(words);
  OnStorageCache("CREATE TRIGGER refuse BEFORE INSERT ON storage BEGIN SELECT RAISE(FAIL, 'the disk is full'); END");
}

void DiskWorks(Run&, const Line&) {
  std::filesystem::remove_all(ObstacleToSaves());
  OnStorageCache("DROP TRIGGER IF EXISTS refuse");
}

void DamageLevel(Run&, const Line& line) {
  Game::Instance().DataAdapter()->GetDatabase()->ExecuteNonQuery(
      "UPDATE tblLevelVersion SET boardDefinitionJSON = '[]' WHERE levelVersionGUID IN "
      "(SELECT levelVersionGUID FROM tblLevelListSelection WHERE levelListGUID = ? AND Position = ?)",
      {Game::Instance().GetCurrentLevelList()->LevelListGUID().ToText(), ToInt(line.words.at(2))});
}

void DamageFile(Run&, const Line& line) {
  const std::string path = Files::PlayerPath(line.words.at(2));
  std::filesystem::resize_file(path, std::filesystem::file_size(path) - 1);
}

const bool kDiskCommands[] = {
    Register("disk refuses", DiskRefuses), Register("disk refuses records", DiskRefusesRecords),
    Register("disk works", DiskWorks),     Register("damage level", DamageLevel),
    Register("damage file", DamageFile),
};

}  // namespace
}  // namespace Corvana::Casual::Scenario
