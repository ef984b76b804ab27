#include "foundation/StepletExecuterBehaviour.h"

namespace Corvana::Casual {

COMPONENT(StepletExecuterBehaviour)

namespace {

Steplet WaitAndCall(Wait waitFor, std::function<void()> callback) {
  co_await waitFor;
  callback();
}

}  // namespace

StepletHandle StepletExecuterBehaviour::DelayedCallback(Wait waitFor, std::function<void()> callback) {
  return StartSteplet(WaitAndCall(std::move(waitFor), std::move(callback)));
}

}  // namespace Corvana::Casual
