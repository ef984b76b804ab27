#pragma once

#include "engine/ui/ScrollView.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

// Who made the game. The text moves on by itself, but for a while after a finger was on it.
class ScreenCreditsBehaviour : public StagioBaseComponent {
 public:
  void Show();
  void Hide() { popUp.Hide(); }

  void Update();
  static void Describe(Binder& b);

 private:
  Ref<ScrollView> scrollView;
  bool autoScrolls = false;
  double touchEndedTimeStamp = 0;  // by the fixed clock; 0 while the finger is there
  PopUp popUp{*this, {.showSound = "", .hideSound = ""}};
};

}  // namespace Corvana::Casual
