#pragma once

#include "engine/motion/Animator.h"
#include "foundation/PopUp.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// A level could not be loaded. The player hears of it, and goes back to the menu.
class ModalLevelMissingBehaviour : public StagioBaseComponent {
 public:
  static void Open();
  void OnClickButtonClose();
  static void Describe(Binder& b);

 private:
  Ref<Animator> animator;
  PopUp popUp{*this};
};

}  // namespace Corvana::Casual
