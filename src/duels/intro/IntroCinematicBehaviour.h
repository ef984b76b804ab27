#pragma once

#include "engine/motion/Animator.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

// How the duels begin: a short film, and a button that leads straight into the first one.
class IntroCinematicBehaviour : public StagioBaseComponent {
 public:
  static bool IsDue();  // the player hasn't seen it

  void Play();
  void OnClickButtonPlay();

  void Created();
  static void Describe(Binder& b);

 private:
  Steplet PlayAfterSplash();
  Steplet DelayedStartSearchOpponent();

  Ref<Animator> animator, characterAnimator;
  Ref<Animator> playableDirector;  // plays the film
  bool searchOpponentHasStarted = false;
  PopUp lock{*this, PopUpStyle::Lock()};
};

}  // namespace Corvana::Casual
