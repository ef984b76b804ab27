#pragma once

#include <map>
#include <string>

#include "engine/base/Dates.h"

namespace Corvana::Casual {

// Logs an error for a quest that nobody could do or be paid for, and if a slot has no event at that time. `values` are
// the configuration's texts: a reward that doesn't name its coins has 250.
void CheckQuests(Engine::UtcTime now, const std::map<std::string, std::string>& values);

}  // namespace Corvana::Casual
