#pragma once

#include <string>

#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// The banner over an arena that says which level is to be played.
class LevelNamePanelBehaviour : public StagioBaseComponent {
 public:
  void Show(const std::string& levelName);  // an empty one leaves the name before it
  void Hide() { animator->Play("Disappear"); }
  Steplet DelayedHide();
  static void Describe(Binder& b);

 private:
  Ref<Animator> animator;
  Ref<Label> textLevelName;
};

}  // namespace Corvana::Casual
