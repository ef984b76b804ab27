#include "config/DevSettings.h"

#include "data/database/DataAdapter.h"
#include "engine/base/Preferences.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"

namespace Corvana::Casual {
namespace {

constexpr std::string_view kStrengthKey = "aiStrength", kAutoPlayKey = "aplay";

// An empty text and the all-zero GUID both stand for none.
Guid ReadGuid(const SqlValue& value) { return value.Text().empty() ? Guid() : Guid::Parse(value.Text()); }

}  // namespace

DevSettingsStore DevSettingsStore::InLevelDatabase() {
  return DevSettingsStore(Game::Instance().DataAdapter()->GetDatabase());
}

void DevSettingsStore::Save(const DevSettings& settings) {
  const std::string author = settings.author ? settings.author->userGUID.ToText() : "";
  const std::string list = settings.preferredLevelList ? settings.preferredLevelList->LevelListGUID().ToText() : "";
  db->ExecuteNonQuery(Exists() ? "UPDATE tblDevSettings SET userGUID = ?, preferredLevelListGUID = ?"
                               : "INSERT INTO tblDevSettings (userGUID, preferredLevelListGUID) VALUES (?, ?)",
                      {author, list});
  Preferences::SetText(kStrengthKey, std::to_string(settings.aiStrength));
  Preferences::SetText(kAutoPlayKey, settings.autoPlayEnabled ? "True" : "False");
  Preferences::Flush();
}

bool DevSettingsStore::Exists() { return !db->ExecuteQuery("SELECT * FROM tblDevSettings").rows.empty(); }

DevSettings DevSettingsStore::Load() {
  DevSettings settings;
  const DataTable found = db->ExecuteQuery("SELECT userGUID, preferredLevelListGUID FROM tblDevSettings LIMIT 1");
  if (found.rows.empty()) return settings;
  const Guid author = ReadGuid(found.rows[0]["userGUID"]), list = ReadGuid(found.rows[0]["preferredLevelListGUID"]);
  if (author.IsSet()) settings.author = UserStore(db).Load(author);
  if (list.IsSet()) settings.preferredLevelList = LevelListStore(db).Load(list);
  settings.aiStrength = static_cast<int>(Data(Preferences::GetText(kStrengthKey, "0")).Whole());
  settings.autoPlayEnabled = Preferences::GetText(kAutoPlayKey) == "True";
  return settings;
}

void DevSettingsStore::RemoveSettings() { db->ExecuteNonQuery("DELETE FROM tblDevSettings"); }

// --- The copy in memory

const DevSettings& Developer::Settings() {
  if (!Game::Instance().Owned<Developer>().settings) Read();
  return *Game::Instance().Owned<Developer>().settings;
}

std::string Developer::ListOfDuels() {
  const DevSettings& settings = Settings();
  const bool isPreferred = settings.author && settings.preferredLevelList;
  return isPreferred ? settings.preferredLevelList->Name() : std::string(AppSettings::kLevelListName);
}

// The search for an opponent goes by the strength, too.
void Developer::Read() {
  const DevSettings settings = DevSettingsStore::InLevelDatabase().Load();
  Game::Instance().forceAILevel = settings.author ? settings.aiStrength : 0;
  Game::Instance().Owned<Developer>().settings = settings;
}

void Developer::Save(const DevSettings& settings) {
  DevSettingsStore::InLevelDatabase().Save(settings);
  Read();
}

}  // namespace Corvana::Casual
