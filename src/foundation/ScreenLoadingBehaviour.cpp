#include "foundation/ScreenLoadingBehaviour.h"

#include <utility>

namespace Corvana::Casual {

COMPONENT(ScreenLoadingBehaviour)

void ScreenLoadingBehaviour::Describe(Binder& b) {
  b.Field("animator", &ScreenLoadingBehaviour::animator);
  b.Field("progressBar", &ScreenLoadingBehaviour::progressBar);
  b.Field("progressBarAnimator", &ScreenLoadingBehaviour::progressBarAnimator);
  b.Field("gaugeBehaviour", &ScreenLoadingBehaviour::gaugeBehaviour);
  b.Field("loadingText", &ScreenLoadingBehaviour::loadingText);
  b.Field("syncingTextImage", &ScreenLoadingBehaviour::syncingTextImage);
  b.Field("logo", &ScreenLoadingBehaviour::logo);
  b.Operation("ContinueLoadingCallback", &ScreenLoadingBehaviour::ContinueLoadingCallback);
  b.Operation("ContinueUnloadingCallback", &ScreenLoadingBehaviour::ContinueUnloadingCallback);
}

void ScreenLoadingBehaviour::ContinueLoadingCallback() {
  if (const auto action = std::exchange(continueLoadingAction, nullptr)) action();
}

void ScreenLoadingBehaviour::ContinueUnloadingCallback() {
  if (const auto action = std::exchange(continueUnloadingAction, nullptr)) action();
  Owner().Destroy();
}

}  // namespace Corvana::Casual
