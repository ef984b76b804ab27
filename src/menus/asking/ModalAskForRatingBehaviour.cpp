#include "menus/asking/ModalAskForRatingBehaviour.h"

#include "foundation/AppSettings.h"
#include "foundation/AssetBundleManager.h"
#include "platform/links/Browser.h"

namespace Corvana::Casual {

COMPONENT(ModalAskForRatingBehaviour)

void ModalAskForRatingBehaviour::Describe(Binder& b) {
  using T = ModalAskForRatingBehaviour;
  b.Field("panelDoYouLike", &T::panelDoYouLike);
  b.Field("panelWantToRateUs", &T::panelWantToRateUs);
  b.Field("panelAskFeedback", &T::panelAskFeedback);
  b.Operation("OnClickDoYouLikeYes", &T::OnClickDoYouLikeYes);
  b.Operation("OnClickNo", &T::OnClickNo);
  b.Operation("OnClickWantToRateUsYes", &T::OnClickWantToRateUsYes);
  b.Operation("OnClickWantFeedbackYes", &T::OnClickWantFeedbackYes);
  b.Operation("Hide", &T::Hide);
}

void ModalAskForRatingBehaviour::Open(double delay) {
  const auto blueprint = AssetBundleManager::LoadAsset<Template>("global", "modalAskForRating");
  auto* modal = PopUp::Make<ModalAskForRatingBehaviour>(blueprint, 2);
  if (!modal) return;
  modal->ShowPanel(modal->panelDoYouLike);
  modal->popUp.style.appearDelay = delay;
  modal->popUp.Show([modal] { modal->Hide(); });
}

void ModalAskForRatingBehaviour::ShowPanel(const Ref<Node>& shown) {
  for (const auto& panel : {panelDoYouLike, panelWantToRateUs, panelAskFeedback}) panel->SetActive(panel == shown);
}

void ModalAskForRatingBehaviour::OnClickWantToRateUsYes() {
  if (popUp.Hide()) Browser::OpenStorePage();
}

void ModalAskForRatingBehaviour::OnClickWantFeedbackYes() {
  if (popUp.Hide()) Browser::Open(AppSettings::Installed().feedbackURL);
}

}  // namespace Corvana::Casual
