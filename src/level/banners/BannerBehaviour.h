// A message in large text across the level, before it begins and after it ends. It leaves after two seconds or with
// a tap, and then the game goes on: each banner says how. Under an open pop-up it waits.
#pragma once

#include "engine/motion/Animator.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

class BannerBehaviour : public StagioBaseComponent {
 public:
  void Update();
  static void Describe(Binder& b);

 protected:
  void Appear();
  virtual void OnLeaving() {}
  virtual Steplet GoOn() = 0;  // begins as the banner leaves

 private:
  Steplet DelayedHide();
  void Leave();

  Ref<Animator> animator;
  bool bannerIsVisible = false;  // and a tap takes it away
  StepletHandle delayedHideRoutine;
};

}  // namespace Corvana::Casual
