// The friend of friend levels, a lovebird who stands below the board. Cleared red cubes fill the footer's charge
// button, and he cheers them on. When it is full he takes off, flies along a row and drops a rocket in place of a cube.
#pragma once

#include "board/BoardPosition.h"
#include "board/ILevelPlayObserver.h"
#include "engine/motion/Animator.h"
#include "foundation/IGameObserver.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

class FriendBehaviour : public StagioBaseComponent, private ILevelPlayObserver, private IGameObserver {
 public:
  void Created();
  void Destroyed();
  static void Describe(Binder& b);

 private:
  void OnGameStarted() override { StartSteplet(AppearIntro()); }
  void OnBoosterCharge(bool) override { StartSteplet(AnswerCharge()); }
  void OnModalShow() override;
  void OnModalHide() override;

  Steplet AppearIntro();
  Steplet AnswerCharge();
  void Cheer(int remainingToCharge);
  Steplet Activate();
  Steplet Shoot(BoardPosition target);
  void DropRocket(BoardPosition cell);
  void Release();

  Ref<Animator> animator;
  Ref<Node> projectileSceneNode;
  double happyAnimStarted = 0;
  bool activateStateIsTriggered = false;
  bool readyAnimIsPlaying = false;
  bool isVisible = false;
  bool isAway = false;  // he flies across the board
};

}  // namespace Corvana::Casual
