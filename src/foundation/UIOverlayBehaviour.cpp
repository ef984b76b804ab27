#include "foundation/UIOverlayBehaviour.h"

namespace Corvana::Casual {

COMPONENT(UIOverlayBehaviour)

void UIOverlayBehaviour::Describe(Binder& b) { b.Field("animator", &UIOverlayBehaviour::animator); }

void UIOverlayBehaviour::Show() {
  leaving.Stop();
  Owner().SetActive(true);
  Owner().ToBack();
  animator->SetTrigger("Appear");
  isVisible = true;
}

void UIOverlayBehaviour::Hide() {
  if (!isVisible) return;
  isVisible = false;
  animator->SetTrigger("Hide");
  leaving = StartSteplet(LeaveAfterHiding());
}

Steplet UIOverlayBehaviour::LeaveAfterHiding() {
  co_await Seconds(0.33);
  Owner().SetActive(false);
}

}  // namespace Corvana::Casual
