#pragma once

#include <optional>

#include "board/Hit.h"
#include "board/ILevelPlayObserver.h"
#include "engine/motion/Animator.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// With three moves in a turn of a duel, a group that makes a special is free: a mark over it says so.
class PlusOneMoveBehaviour : public StagioBaseComponent, public ILevelPlayObserver {
 public:
  static std::optional<Vec3> GetExtraMovePosition(Hit hit);  // where the group gathers; none if the move counts

  void OnMove(const Hit& hit) override;
  void Created();
  void Destroyed();
  static void Describe(Binder& b);

 private:
  Steplet DelayedShow(Vec3 place);
  Ref<Animator> animator;
};

}  // namespace Corvana::Casual
