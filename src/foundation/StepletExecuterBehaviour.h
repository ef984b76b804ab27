#pragma once

#include <functional>

#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// Runs timed callbacks for objects that aren't components.
class StepletExecuterBehaviour : public StagioBaseComponent {
 public:
  StepletHandle DelayedCallback(Wait waitFor, std::function<void()> callback);
  void StopSteplet(StepletHandle routine) { routine.Stop(); }  // the callback won't come any more
};

}  // namespace Corvana::Casual
