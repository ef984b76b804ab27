#pragma once

#include "foundation/IStateMachine.h"

namespace Corvana::Casual {

// The board takes no taps: between turns, while effects run, and after the end.
class StateIdle : public IState {};

}  // namespace Corvana::Casual
