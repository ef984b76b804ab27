// What happens in a running level. Override what you need.
#pragma once

#include "engine/base/Observers.h"

namespace Corvana::Casual {

class Hit;
class PieceWhorl;

class ILevelPlayObserver : public Engine::Observer {
 public:
  // --- The level
  virtual void OnGameStarted() {}
  virtual void OnGameFinished(bool /*fullMatchCompleted*/) {}
  virtual void OnUnloadGame() {}
  virtual void OnUpdate() {}  // each frame while it is played

  // --- Turns and moves
  virtual void OnTurnStarted(bool /*isLocalPlayerTurn*/) {}
  virtual void OnMove(const Hit&) {}  // the pieces have heard of the hit; nothing has moved yet
  virtual void OnInvalidMove(const Hit&) {}
  virtual void OnBooster(int /*boosterId*/) {}
  virtual void OnBeforeTurnEnded() {}  // the board has settled and no level lock is left; several times in a turn
  virtual void OnTurnEnded(bool /*isLocalPlayerTurn*/) {}
  virtual void OnMovesPerTurnChanged(int /*movesPerTurn*/) {}

  // --- What the moves bring
  virtual void OnPointsAdded(bool /*toLocalPlayer*/, int /*totalPlayerScore*/) {}
  virtual void OnPieceCollected(PieceWhorl&) {}
  virtual void OnSpecialCreated(PieceWhorl&) {}
  virtual void OnSpecialExecuted(PieceWhorl&) {}  // for a combo a placeholder whose tag names it

  // --- Duels
  virtual void OnBoosterIsCharged(bool /*toLocalPlayer*/) {}
  virtual void OnBoosterCharge(bool /*toLocalPlayer*/) {}
  virtual void OnRemotePlayerDisconnected() {}
  virtual void OnCountDownStarted(bool /*isLocalPlayerTurn*/) {}
  virtual void OnTieBrake() {}
};

}  // namespace Corvana::Casual
