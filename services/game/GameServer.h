// The game server: as much of Nakama's protocol as the game speaks, with the same answers and the same refusals.
// tests/online/exchanges.jsonl has them from a real one.
#pragma once

#include "services/Backend.h"
#include "services/http/Routes.h"

namespace Corvana::Services {

void AddGameServer(Routes& routes, Backend& backend);

}  // namespace Corvana::Services
