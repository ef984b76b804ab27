#pragma once

#include <functional>

#include "engine/motion/Animator.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// Before a level: a video that arms a special.
class PreLevelRvButtonBehaviour : public StagioBaseComponent {
 public:
  void Configure(std::function<void()> armRandomSpecial) { armRandomSpecialCallback = std::move(armRandomSpecial); }
  void OnClickButton();

  void Show();
  void Visible();  // at once
  void Hide();
  void Hidden();  // at once

  static void Describe(Binder& b);

 private:
  void OnRewarded();

  Ref<Animator> animator;
  bool isVisible = true;
  std::function<void()> armRandomSpecialCallback;
};

}  // namespace Corvana::Casual
