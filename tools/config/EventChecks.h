#pragma once

#include "engine/base/Dates.h"

namespace Corvana::Casual {

// Logs an error for what the season pass or the treasure could not show or pay, and if either doesn't run at that time.
void CheckEvents(Engine::UtcTime now);

}  // namespace Corvana::Casual
