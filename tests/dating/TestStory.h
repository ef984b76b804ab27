#pragma once

#include "characters/PlayerNpcMatch.h"

namespace Corvana::Casual::TestStory {

PlayerNpcMatch& MatchWith(int npcId);  // made if need be

// Stores her history up to the message with that short key, with the first answer of each choice and without gates.
void StoreUntil(PlayerNpcMatch& match, const std::string& shortKey);

}  // namespace Corvana::Casual::TestStory
