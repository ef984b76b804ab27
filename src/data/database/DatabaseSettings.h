// Where the local data lies.
#pragma once

#include <string>

#include "engine/base/Secrets.h"
#include "foundation/AppSettings.h"

namespace Corvana::Casual::DatabaseSettings {

inline constexpr char kConnectionString[] = "data.db";            // the levels
inline constexpr char kConnectionStringNKCache[] = "nkcache.db";  // the player's storage

// The table sync.
inline constexpr char kSyncConfigFileLive[] = "DBSyncConfigurationLive.xml";
inline std::string SyncConfigFile() {
  const std::string& chosen = AppSettings::Current().syncConfigFile;
  return chosen.empty() ? kSyncConfigFileLive : chosen;
}
inline std::string SyncEncryptionPassword() { return AppSettings::Installed().servicePassword; }
inline std::string SyncRESTServiceURL() {
  return AppSettings::Installed().backEndURL + "/tidemark/TidemarkService.aspx";
}

// The password of the values that the game keeps encrypted on this device.
inline std::string DatabaseKey() { return Engine::Secrets::Get("databaseKey", 20); }

}  // namespace Corvana::Casual::DatabaseSettings
