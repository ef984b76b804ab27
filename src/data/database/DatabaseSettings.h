// Where the local data lies.
#pragma once

#include <string>

#include "engine/base/Secrets.h"

namespace Corvana::Casual::DatabaseSettings {

inline constexpr char kConnectionString[] = "data.db";            // the levels
inline constexpr char kConnectionStringNKCache[] = "nkcache.db";  // the player's storage
inline constexpr char kSyncConfigFile[] = "DBSyncConfigurationLive.xml";

// The password of the values that the game keeps encrypted on this device.
inline std::string DatabaseKey() { return Engine::Secrets::Get("databaseKey", 20); }

}  // namespace Corvana::Casual::DatabaseSettings
