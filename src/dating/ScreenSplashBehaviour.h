#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/CanvasGroup.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

// The first screen that the player touches. Play ends the start: it begins what had to wait for the player's consent,
// tells the game that it has started, and fades away.
class ScreenSplashBehaviour : public StagioBaseComponent {
 public:
  Ref<CanvasGroup> baseCanvasGroup;
  Ref<Node> playButton, spinner;

  void Show();
  void OnClickPlay();

  void Created();
  static void Describe(Binder& b);

 private:
  Steplet OfferPlay();
  Steplet CheckConsent();
  bool WaitsForConsent() const;

  PopUp popUp{*this, PopUpStyle::Lock()};
  double shownAt = 0;
  bool userHasClickedPlay = false;
};

}  // namespace Corvana::Casual
