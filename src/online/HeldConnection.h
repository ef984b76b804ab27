#pragma once

#include <memory>

namespace Corvana::Casual {

// The connection to the game server, opened if need be, for as long as somebody holds what this returns. Whoever opened
// it for themselves closes it when nobody else needs it.
std::shared_ptr<const void> HoldConnection();

}  // namespace Corvana::Casual
