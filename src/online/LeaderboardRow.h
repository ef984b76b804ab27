// The player's row on the leaderboard: the rank, with the name and the picture that others see there.
#pragma once

#include "engine/base/Event.h"

namespace Corvana::Casual::LeaderboardRow {

void WriteRank();       // unless the game is offline
void WriteName();       // and the picture: after a change of either, with the next connection if need be
void WriteNameIfDue();  // there is a connection

Engine::Event<>& NameIsWritten();

}  // namespace Corvana::Casual::LeaderboardRow
