// The end of all that the player has: on the game server, in the realtime database and on this device. The account
// itself stays, as a new player's, with a mark from which the player's other devices learn that they have to clear
// themselves (NKCache::FollowWipe). A server that refuses, or says nothing for 20 seconds, leaves everything as it was,
// and so does another device that brings the account back meanwhile. A game that is killed before it knows clears
// itself at the next start, if the server has got the mark.
#pragma once

#include <functional>

namespace Corvana::Casual::PlayerWipe {

constexpr double kMostSeconds = 20;

// Afterwards this process saves nothing more, and has no menu: the player has to start the game anew.
void Perform(std::function<void(bool isWiped)> completed);

void TellOfFailure();  // that the player still has everything

}  // namespace Corvana::Casual::PlayerWipe
