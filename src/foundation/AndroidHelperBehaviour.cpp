#include "foundation/AndroidHelperBehaviour.h"

#include "engine/input/Input.h"

namespace Corvana::Casual {

COMPONENT(AndroidHelperBehaviour)

StepletHandle AndroidHelperBehaviour::AttachAtEndOfFrame(IAndroidHelperObserver& observer) {
  return StartSteplet(AttachLater(observer));
}

StepletHandle AndroidHelperBehaviour::DetachAtEndOfFrame(IAndroidHelperObserver& observer) {
  return StartSteplet(DetachLater(observer));
}

Steplet AndroidHelperBehaviour::AttachLater(IAndroidHelperObserver& observer) {
  co_await EndOfFrame();
  Detach(observer);  // one that closed and opened again in this frame is the newest
  Attach(observer);
}

Steplet AndroidHelperBehaviour::DetachLater(IAndroidHelperObserver& observer) {
  co_await EndOfFrame();
  Detach(observer);
}

void AndroidHelperBehaviour::PressBackButton() {
  isCaptured = false;
  observers.RaiseNewestFirst(&IAndroidHelperObserver::OnBackButtonPressed);
  if (!isCaptured) AskToQuit();
}

void AndroidHelperBehaviour::AskToQuit() const {
  if (onNotCaptured) onNotCaptured();
}

void AndroidHelperBehaviour::Update() {
  if (Input::BackPressed()) PressBackButton();
}

}  // namespace Corvana::Casual
