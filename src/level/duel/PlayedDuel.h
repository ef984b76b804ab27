// Who was gone at the last move comes back to hear of it. Without the other one they would find no match, and take that
// for a restart of the server, which gives the stake back. So this side stays a while, wherever the player goes.
#pragma once

#include <memory>

namespace Corvana::Casual {

class DuelConnection;

void LeavePlayedDuelLater(std::shared_ptr<DuelConnection> connection);
void LeavePlayedDuelNow();  // for the next search

}  // namespace Corvana::Casual
