// What is seen of a combo, from where its two specials met. One component serves all the combos: their templates
// differ. It only shows; every strike belongs to the combo's state.
#pragma once

#include <string>
#include <vector>

#include "board/Hit.h"
#include "engine/draw/SpriteRenderer.h"
#include "foundation/StagioBaseComponent.h"
#include "hits/SpecialBlastBehavior.h"

namespace Corvana::Casual {

class ComboBehavior : public StagioBaseComponent {
 public:
  // Of the pool with that name, below the level's world.
  static ComboBehavior& Spawn(std::string_view name, BoardPosition position);

  void Execute(const std::vector<int>& cloudColors);  // plays "Execute" and its sound
  // After the wait, each rocket flies along its line; lines beside the board are left out.
  void LaunchRockets(std::vector<BoardPosition> lines, float waitBeforeBlastTime);
  SpecialBlastBehavior& Rocket(size_t index) const { return *rockets.at(index); }
  void RecycleAfter(float seconds);
  void Recycle();

  static void Describe(Binder& b);

 private:
  Steplet BlastRockets(std::vector<BoardPosition> lines, float waitBeforeBlastTime);
  Steplet DelayedRecycle(float seconds);

  std::string blueprint;
  std::string sound;
  std::vector<Ref<SpriteRenderer>> clouds;  // take the colours of the lightnings
  std::vector<Ref<SpecialBlastBehavior>> rockets;
};

}  // namespace Corvana::Casual
