#pragma once

#include <string>

namespace Corvana::Casual {

// A day on which an event is missing or out of turn. In the shipped configuration that is an error. Whoever runs the
// game may want it so, and is told once for each kind.
void ReportGap(const std::string& what, const std::string& day);
void AllowGaps();

}  // namespace Corvana::Casual
