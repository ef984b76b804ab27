// An account's balances as the sum of what each device has brought to them:
//
//   "coins": 890, "shares": {"since": "PHONE-1772625600", "PHONE": {"at": 1772629200, "coins": 640},
//                            "TABLET": {"at": 1772625900, "coins": 250}}
//
// A merge takes each device's latest share. So a push counts once, whether or not its answer ever came, and what a
// server that was set back has lost comes back from whoever has it. What an earlier version of the game or an operator
// wrote has no shares that add up; then the agreed copies tell what both sides did (Merge.h), and shares begin anew.
#pragma once

#include <optional>

#include "data/player/GameSparksPlayer.h"

namespace Corvana::Casual::Shares {

// Accounts are given as Accounts::ToMerge makes them.
Engine::Data Merge(const Engine::Data& merged, const Engine::Data& mine, const Engine::Data& theirs);
void Settle(GameSparksPlayer& account);  // before each push: what no share explains is this device's
// From when on the server lacks what this device had agreed on with it, while others have pushed since; else none.
std::optional<Engine::UtcTime> LostSince(const Engine::Data& agreed, const Engine::Data& theirs);

}  // namespace Corvana::Casual::Shares
