// The token of every table-sync request: "USER;;EXPIRY;;FILE" in UTF-16, under RC4, as Base64.
#pragma once

#include <string>
#include <string_view>

#include "engine/base/Dates.h"

namespace Corvana::Casual::SyncAuthentication {

inline constexpr std::chrono::minutes kTokenLife{30};
inline constexpr std::chrono::minutes kTokenGrace{1};  // it is used so much longer

std::string CreateSyncUserToken(std::string_view userID, Engine::UtcTime timeOut, std::string_view password,
                                std::string_view syncFile);

// For the service. Spaces count as "+", which is what they were before an address carried the token.
struct SyncUserToken {
  std::string userID;
  Engine::UtcTime timeOut;
  std::string syncFile;
};
SyncUserToken ReadSyncUserToken(std::string token, std::string_view password);  // throws FormatError

}  // namespace Corvana::Casual::SyncAuthentication
