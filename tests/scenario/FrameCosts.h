// What frames cost the game's own thread, without the driver's drawing: what keeps a phone from sixty a second.
#pragma once

#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {

// Plays a frame, draws it for nobody, and prints what it cost if that is too much. False, and nothing happens, unless
// the scenario has said "tell of frames above MILLISECONDS".
bool PlayMeasured(Run& run, double seconds);

}  // namespace Corvana::Casual::Scenario
