// The windows that open on the home side although nobody has asked for them: no press that leads somewhere came before.
#pragma once

#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {

// A press that may open a window. Closing one, answering in a chat and changing the tab ask for none.
void PlayerAsks(Run& run, const std::string& pressed);

}  // namespace Corvana::Casual::Scenario
