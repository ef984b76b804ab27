#pragma once

#include "foundation/PopUp.h"

namespace Corvana::Casual {

// Does the player like the game? Who does is led to the store's page, and who doesn't may say why. The older daily
// quests ask it.
class ModalAskForRatingBehaviour : public StagioBaseComponent {
 public:
  static void Open(double delay);

  void OnClickDoYouLikeYes() { ShowPanel(panelWantToRateUs); }
  void OnClickNo() { ShowPanel(panelAskFeedback); }  // to either question
  void OnClickWantToRateUsYes();
  void OnClickWantFeedbackYes();
  void Hide() { popUp.Hide(); }
  static void Describe(Binder& b);

 private:
  void ShowPanel(const Ref<Node>& shown);

  Ref<Node> panelDoYouLike, panelWantToRateUs, panelAskFeedback;
  PopUp popUp{*this, {.afterwards = PopUp::Afterwards::Destroy}};
};

}  // namespace Corvana::Casual
