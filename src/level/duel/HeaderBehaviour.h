// The first header that duels had, "header". Each side has a row of turns; the one that it plays is wide and holds the
// clock. No duel shows it at present.
#pragma once

#include "board/ILevelPlayObserver.h"
#include "level/duel/BoardTint.h"
#include "level/duel/DuelPanelBehaviour.h"
#include "level/duel/HeaderCountDownBehaviour.h"

namespace Corvana::Casual {

class HeaderSideBehaviour : public DuelPanelBehaviour {
 public:
  void Initialize(int turns, int movesPerTurn);
  void StartTurn(int turn);  // from 0
  void ShowTurn(int turn, bool isLate);
  void CountDownMove() { turnCountDown->CountDownMove(); }
  void EndTurn(int turn);
  void Rest();  // while the other side plays, and once the duel is over
  static void Describe(Binder& b);

 private:
  Ref<HeaderCountDownBehaviour> turnCountDown;
  Ref<Animator> turnsAndMovesAnimator;
  std::vector<Ref<Node>> turnSlots;  // with an "on" for one to come, and an "off" for one that was played
};

class HeaderBehaviour : public StagioBaseComponent, private ILevelPlayObserver {
 public:
  void Initialize(LevelPlay& newLevel);
  void Update();
  static void Describe(Binder& b);

 private:
  HeaderSideBehaviour& Side(bool isLocal) const { return isLocal ? *local : *remote; }
  int Turn() const;  // that the active side plays

  void OnTurnStarted(bool isLocalPlayerTurn) override;
  void OnTurnEnded(bool isLocalPlayerTurn) override { Side(isLocalPlayerTurn).EndTurn(Turn()); }
  void OnMove(const Hit& hit) override;
  void OnPointsAdded(bool toLocalPlayer, int total) override { Side(toLocalPlayer).SetScore(total); }
  void OnGameFinished(bool fullMatchCompleted) override;

  Ref<HeaderSideBehaviour> local, remote;
  BoardTint boardTint;
  LevelPlay* level = nullptr;
};

}  // namespace Corvana::Casual
