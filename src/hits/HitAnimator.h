// Plays one hit: chooses its first state by what was hit, and lets the states follow each other to the end.
//
//   cubes     few: StateHitMatchSmall              enough for a special: StateHitMatchLarge
//   specials  one: StateHitSpecialBlast, -Bomb, -Lightning          two: StateHitSpecialCombiStart
//
// A special that is struck by another one comes here with a hit of its own, and fires just as if it had been tapped.
#pragma once

#include "board/IHitAnimator.h"
#include "foundation/GameStateMachine.h"

namespace Corvana::Casual {

class HitAnimator : public StagioBase, public IHitAnimator {
 public:
  explicit HitAnimator(Hit hit) : hit(std::move(hit)) {}
  static std::unique_ptr<IHitAnimator> Make(Hit hit) { return std::make_unique<HitAnimator>(std::move(hit)); }
  static void CacheRequiredResources();  // before a level begins: fills the pools of the effects

  void ProcessHit() override;
  void Update() override { hitStateMachine.Update(); }
  bool IsFinished() const override;

 private:
  std::shared_ptr<IState> FirstState();

  GameStateMachine hitStateMachine;
  Hit hit;
};

}  // namespace Corvana::Casual
