#pragma once

#include "events/competitions/CompetitionStanding.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

// How a challenge ended. Closing either settles it; the won one pays the prize.
class ModalCompetitionWonBehaviour : public ModalCompetitionBase {
 public:
  void Show();
  void OnCollectButtonClick();
  static void Describe(Binder& b);

 private:
  Steplet HideAfterFlight();

  bool isCollecting = false;
  PopUp popUp{*this, {.afterwards = PopUp::Afterwards::Deactivate}};
};

class ModalCompetitionLostBehaviour : public ModalCompetitionBase {
 public:
  void Show();
  void OnCloseButtonClick() { Hide(); }
  void OnTryAgainButtonClick();
  static void Describe(Binder& b);

 private:
  bool Hide();

  PopUp popUp{*this, {.afterwards = PopUp::Afterwards::Deactivate}};
};

}  // namespace Corvana::Casual
