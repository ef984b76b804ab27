/*
 * Walks the player from one question to the next by switching between three panels of a single
 * modal. Open makes the modal and starts it at the first question, the buttons either swap the
 * panel or hide the pop-up and open a page in the browser.
 */
#include "menus/asking/ModalAskForRatingBehaviour.h"

#include "foundation/AppSettings.h"
#include "foundation/AssetBundleManager.h"
#include "platform/links/Browser.h"

namespace Corvana::Casual {

COMPONENT(ModalAskForRatingBehaviour)

void ModalAskForRatingBehaviour::Describe(Binder& b) {
  using T = ModalAskForRatingBehaviour;
  FIELDS(T, panelDoYouLike, panelWantToRateUs, panelAskFeedback);
  OPERATIONS(T, OnClickDoYouLikeYes, OnClickNo, OnClickWantToRateUsYes, OnClickWantFeedbackYes, Hide);
}

void ModalAskForRatingBehaviour::Open(double delay) {
  const auto blueprint = AssetBundleManager::LoadAsset<Template>("global", "modalAskForRating");
  auto* modal = PopUp::Make<ModalAskForRatingBehaviour>(blueprint, 2);
  // Without a modal there is nothing to fill, and the call ends silently.
  if (!modal) return;
  modal->ShowPanel(modal->panelDoYouLike);
  modal->popUp.style.appearDelay = delay;
  modal->popUp.Show([modal] { modal->Hide(); });
}

void ModalAskForRatingBehaviour::ShowPanel(const Ref<Node>& shown) {
  for (const auto& panel : {panelDoYouLike, panelWantToRateUs, panelAskFeedback}) panel->SetActive(panel == shown);
}

void ModalAskForRatingBehaviour::OnClickWantToRateUsYes() {
  // The page opens only if this tap hid the pop-up.
  if (popUp.Hide()) Browser::OpenStorePage();
}

void ModalAskForRatingBehaviour::OnClickWantFeedbackYes() {
  if (popUp.Hide()) Browser::Open(AppSettings::Installed().feedbackURL);
}

}  // namespace Corvana::Casual
