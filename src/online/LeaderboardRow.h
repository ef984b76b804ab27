// The player's row on the leaderboard: the rank, with the name and the picture that others see there.
#pragma once

#include "engine/base/Event.h"

namespace Corvana::Casual::LeaderboardRow {

void WriteRank();   // after a won duel; with the next connection if there is none
void WriteName();   // and the picture: after a change of either, likewise, and it connects
void WriteIfDue();  // there is a connection

Engine::Event<>& NameIsWritten();

}  // namespace Corvana::Casual::LeaderboardRow
