// What frames cost: the game's own thread, and the graphics card. Both keep a phone from sixty a second.
#pragma once

#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {

// Plays a frame, draws it for nobody, and prints what it cost if that is too much. False, and nothing happens, unless
// the scenario has said "tell of frames above MILLISECONDS".
bool PlayMeasured(Run& run, double seconds);

// Throws Difference if the last drawn frame took more than any may where the player rests, or in the middle of an
// effect that passes: so every screen that a scenario saves a picture of is held.
void ExpectAffordable(const App& game, bool isInMotion);

}  // namespace Corvana::Casual::Scenario
