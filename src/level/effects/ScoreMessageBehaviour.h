#pragma once

#include "board/Hit.h"
#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// A number that pops up above the cell that was tapped, and then goes back to its pool.
class BoardMessageBehaviour : public StagioBaseComponent {
 public:
  static void Describe(Binder& b);

 protected:
  void ShowText(std::string text, const Hit& hit, std::string_view pool);  // the pool's name must last
  Ref<Label> textMessage;

 private:
  Vec3 BesideOthers(Vec3 place) const;
  Steplet DelayedDestroy(std::string_view pool);
  Ref<Animator> animator;
};

// What a hit has credited, in the colour of its cubes.
class ScoreMessageBehaviour : public BoardMessageBehaviour {
 public:
  static void Spawn(const Hit& hit, int credited);
  static void CacheRequiredResources();

 private:
  void ShowHide(const Hit& hit, int credited);
};

}  // namespace Corvana::Casual
