// Two small screens on the way into the duels.
#pragma once

#include "engine/motion/Animator.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

// A page that the player should read: its button comes after four seconds.
class ScreenOnboardingBehaviour : public StagioBaseComponent {
 public:
  static void ShowIfDue();  // how the arenas work, once

  void Show();
  void OnClickButtonOK();
  static void Describe(Binder& b);

 private:
  Steplet DelayedShowButtonOK();

  Ref<Animator> animator, buttonAnimator;
  PopUp popUp{*this, {.afterwards = PopUp::Afterwards::Destroy}};
};

// Both lessons of the duels are done, and the stars won in them are flown into the crate.
class ScreenTrainingCompleteBehaviour : public StagioBaseComponent {
 public:
  static bool ShowIfDue();

  void Show() {
    popUp.Show([this] { OnClickButtonOK(); });
  }
  void OnClickButtonOK();
  static void Describe(Binder& b);

 private:
  PopUp popUp{*this, {.afterwards = PopUp::Afterwards::Destroy}};
};

}  // namespace Corvana::Casual
