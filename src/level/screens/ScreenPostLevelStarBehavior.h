#pragma once

#include "engine/motion/Animator.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// One of the three stars on the screens after a level. Its place is there from the start; then it turns out to be won
// or not. In templates: <post-level-star name="star1"/>.
class ScreenPostLevelStarBehavior : public StagioBaseComponent {
 public:
  static constexpr float kLandsAfter = 0.24f;  // seconds from AppearFull until the star hits its place

  void AppearFull();
  void AppearEmpty();
  void FadeOutEmptyStar();  // while the others are collected
  static void Describe(Binder& b);

 private:
  Ref<Animator> animator;
};

}  // namespace Corvana::Casual
