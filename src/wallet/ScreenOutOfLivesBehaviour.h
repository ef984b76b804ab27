#pragma once

#include <functional>

#include "engine/text/Label.h"
#include "engine/ui/Button.h"
#include "foundation/PopUp.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// The player wants to play and has no life: all of them for hard currency, or the time until the next one grows back.
class ScreenOutOfLivesBehaviour : public StagioBaseComponent {
 public:
  // Every button that starts a level asks first. A new player's first level needs no life.
  static bool MayPlay();
  static void Open(std::function<void()> whenClosed);  // called once, whether there are lives now or not

  void OnClickButtonContinue();  // buys them
  void OnClickButtonClose();
  void Update();
  static void Describe(Binder& b);

 private:
  void Show();

  Ref<Label> livesCountText, countDownText, priceText;
  Ref<Button> buyLivesButton;
  int buyLivesCost = 250;
  std::function<void()> callback;
  PopUp popUp{*this, {.hideSeconds = 0.33, .afterwards = PopUp::Afterwards::Destroy}};
};

}  // namespace Corvana::Casual
