// Where the local data lies.
#pragma once

#include <string>

#include "engine/base/Secrets.h"

namespace Corvana::Casual::DatabaseSettings {

inline constexpr char kConnectionString[] = "data.db";            // the levels
inline constexpr char kConnectionStringNKCache[] = "nkcache.db";  // the player's storage

// The table sync. Host and password are settings of the installation, and empty until the app sets them.
inline std::string syncConfigFile = "DBSyncConfigurationLive.xml";
inline std::string syncEncryptionPassword;  // 15 letters and digits
inline std::string syncServiceHost;         // "https://levels.example"
inline std::string SyncRESTServiceURL() { return syncServiceHost + "/tidemark/TidemarkService.aspx"; }

// The password of the values that the game keeps encrypted on this device.
inline std::string DatabaseKey() { return Engine::Secrets::Get("databaseKey", 20); }

}  // namespace Corvana::Casual::DatabaseSettings
