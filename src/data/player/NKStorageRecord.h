// One record of a player, as the game server and the local copies keep it. Times are whole seconds in UTC.
#pragma once

#include <string>

#include "engine/base/Dates.h"

namespace Corvana::Casual {

// Collection and key say which record it is; the bucket has no part in that.
struct NKStorageRecord {
  std::string bucket = "";  // features write "cc"; empty in the server's answers
  std::string collection;
  std::string record;            // the key
  std::string version = "";      // the server's; nothing compares it
  std::string recordValue = "";  // JSON; empty in a request to read
  std::string userId = "";
  Engine::UtcTime updatedAt = {};  // not set: it is stored nowhere

  std::string CombinedKey() const { return collection + "." + record; }
};

// An entry in a list of records: when that one was last changed.
struct NKStorageUpdate {
  std::string collection;
  std::string key;
  Engine::UtcTime updateTime;

  std::string CombinedKey() const { return collection + "." + key; }
};

}  // namespace Corvana::Casual
