// What the boosters keep in the running level. It begins anew with each level, so nothing that was under way in one
// can hold up the next.
#pragma once

#include <memory>

#include "foundation/GameStateMachine.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

struct LevelBoosters {
  // --- The three that the player has in stock
  GameStateMachine boosterStateMachine;       // has a state only while one is aimed
  bool boosterExecutionIsInProgress = false;  // from the start of aiming to the end of the effect
  Ref<class BoosterTargetingUIBehaviour> boosterTargetingUI;
  Ref<Node> boosterTargetCursor;

  // --- The one that cleared cubes charge
  std::shared_ptr<class IBooster> booster;  // none but on friend levels
  bool boosterIsExecuting = false;          // from LevelPlay::RegisterBooster until the board has settled
  bool friendIsShooting = false;
  Ref<Node> boosterBackground;
  Ref<class BoosterAppearEffectsBehaviour> boosterAppearEffects;  // only in duels
  Ref<class Footer2Behaviour> footerChargeBooster;                // none unless it is attached: boosters/duel/
  Ref<class FooterBBehaviour> footerFixedBooster;                 // likewise

  bool IsAnyRunning() const { return boosterExecutionIsInProgress || boosterIsExecuting || friendIsShooting; }
};

}  // namespace Corvana::Casual
