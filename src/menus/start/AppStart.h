// What begins with the player's first Play, once in a process: all that had to wait for the player's consent.
#pragma once

namespace Corvana::Casual::AppStart {

bool HasHappened();
void Begin();  // ends with Game::RaiseOnAppStarted

}  // namespace Corvana::Casual::AppStart
