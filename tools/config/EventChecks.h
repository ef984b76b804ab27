#pragma once

#include <string>

#include "engine/base/Dates.h"

namespace Corvana::Casual {

// Logs an error for an event that doesn't run at that time, or couldn't be played, shown or paid.
void CheckEvents(Engine::UtcTime now, const std::string& levelDatabase);

}  // namespace Corvana::Casual
