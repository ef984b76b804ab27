#include "foundation/ScreenLoadingBehaviour.h"

#include <utility>

namespace Corvana::Casual {

COMPONENT(ScreenLoadingBehaviour)

void ScreenLoadingBehaviour::Describe(Binder& b) {
  FIELDS(ScreenLoadingBehaviour, animator, progressBar, progressBarAnimator, gaugeBehaviour, loadingText,
         syncingTextImage, logo);
  OPERATIONS(ScreenLoadingBehaviour, ContinueLoadingCallback, ContinueUnloadingCallback);
}

void ScreenLoadingBehaviour::ContinueLoadingCallback() {
  if (const auto action = std::exchange(continueLoadingAction, nullptr)) action();
}

void ScreenLoadingBehaviour::ContinueUnloadingCallback() {
  if (const auto action = std::exchange(continueUnloadingAction, nullptr)) action();
  Owner().Destroy();
}

}  // namespace Corvana::Casual
