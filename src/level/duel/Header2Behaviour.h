// The top of the screen in a duel: both sides, whose turn it is, and its clock. While the opponent plays, the board is
// greyed and its border changes colour.
#pragma once

#include "board/ILevelPlayObserver.h"
#include "level/duel/BoardTint.h"
#include "level/duel/DuelSideBehaviour.h"
#include "level/duel/HeaderCountDown2Behaviour.h"

namespace Corvana::Casual {

class LevelPlay;

class Header2Behaviour : public StagioBaseComponent, private ILevelPlayObserver {
 public:
  void Initialize(LevelPlay& level);
  void Show();
  void SwitchToActivePlayer(bool isLocalPlayerTurn, bool silent, bool forceInstantSwitch);
  void ShowStanding();  // in the middle of a turn: scores, taps that are left, and whose turn it is
  void ShowOpponentIsGone(bool isGone);

  void Update();
  static void Describe(Binder& b);

 private:
  void ShowTurnOf(bool localPlayer);
  void ShowPace();
  Steplet ShowFirstSide();

  void OnTurnStarted(bool isLocalPlayerTurn) override { SwitchToActivePlayer(isLocalPlayerTurn, false, false); }
  void OnTurnEnded(bool isLocalPlayerTurn) override;
  void OnMove(const Hit& hit) override;
  void OnPointsAdded(bool toLocalPlayer, int totalPlayerScore) override;
  void OnMovesPerTurnChanged(int movesPerTurn) override { turnCountDown->Initialize(movesPerTurn); }
  void OnTieBrake() override { turnCountDown->Reset(); }

  Ref<Animator> animator, topBarAnimator;
  Ref<Animator> disconnectedMessageAnimator;
  Ref<DuelSideBehaviour> local, remote;
  Ref<HeaderCountDown2Behaviour> turnCountDown;

  BoardTint boardTint;

  LevelPlay* level = nullptr;
  bool firstTurnCompleted = false;
  bool opponentIsGone = false;
  float frameSeconds = 0, frameRates = 0;  // smoothed; the sum since the last time that they were shown
  int frames = 0;
};

}  // namespace Corvana::Casual
