// The last state of every hit. The board processor then lets go of it.
#pragma once

#include "foundation/IStateMachine.h"

namespace Corvana::Casual {

class StateHitFinished : public IState {};

}  // namespace Corvana::Casual
