// Aiming, in the level's booster machine. The board is dark but for what the booster would strike. Half a second after
// a touch on a cell the booster is fired, or as soon as the board lies still: then at the touched piece, wherever that
// has come to lie. Whoever has time for it may cancel, and a win ends the aiming at any time. A lesson allows only its
// own cell, and no cancelling.
#pragma once

#include <memory>

#include "foundation/IStateMachine.h"
#include "level/boosters/simple/BoosterTargetingUIBehaviour.h"
#include "level/boosters/simple/ISimpleBooster.h"

namespace Corvana::Casual {

class LevelPlay;

class StateBoosterSelectTarget : public StagioBase, public IState, private IBoosterTargetingUIObserver {
 public:
  explicit StateBoosterSelectTarget(std::shared_ptr<ISimpleBooster> booster);
  void Enter(IStateMachine& stateMachine) override;
  void UpdateState(IStateMachine& stateMachine) override;
  void Exit() override;

 private:
  enum class State { WaitingForValidPosition, WaitingForCommit, WaitingForRest, Done };

  void OnCancel() override;
  void OnCommit() override;
  void ChooseTarget();
  void FireAtRest();
  void StopAiming();
  std::optional<BoardPosition> TouchedTarget() const;
  void TargetBooster(BoardPosition target);
  void HideBoosterTargeting();

  LevelPlay& level;
  std::shared_ptr<ISimpleBooster> booster;
  State currentState = State::WaitingForValidPosition;
  BoardPosition targetPosition;
  int targetPieceId = 0;  // 0 for an empty cell
  double timeLastValidPositionSelected = 0;
};

}  // namespace Corvana::Casual
