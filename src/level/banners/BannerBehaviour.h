// A message in large text across the level, before it begins and after it ends. It leaves after two seconds or with
// a tap, and then the game goes on: each banner says how. Under an open pop-up it waits.
#pragma once

#include "foundation/PopUp.h"

namespace Corvana::Casual {

class BannerBehaviour : public StagioBaseComponent {
 public:
  void Update();

 protected:
  explicit BannerBehaviour(bool isAnnounced = true) : popUp(*this, {.isModal = false, .isAnnounced = isAnnounced}) {}
  void Appear();
  virtual Steplet GoOn() = 0;  // begins as the banner leaves

 private:
  Steplet DelayedHide();
  void Leave();

  PopUp popUp;
  bool bannerIsVisible = false;  // and a tap takes it away
};

}  // namespace Corvana::Casual
