// What is seen of a charge booster, and what it takes from the board. The booster locks board and level when the view
// says that they are at rest (DelayedExecute); the view plays the effect (FinishExecute) and frees them again.
#pragma once

#include <functional>
#include <memory>
#include <vector>

#include "board/BoardPosition.h"
#include "engine/motion/Animator.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// What a charge booster does to a cell. A cube is collected; with `isHit`, any other piece and a cover take a hit. A
// piece that falls, or belongs to another effect, is left alone.
void CollectPiece(BoardPosition cell, bool isHit = true);

// The projectile crosses the screen along a row, from the right. Once it is `lead` beyond the last column, `onCell` is
// called for each cell in turn, at about its speed.
class RowShot {
 public:
  static void PlaceProjectile(Node& projectile, int row);
  static Steplet Fly(Ref<Node> projectile, int row, float lead, std::function<void(BoardPosition)> onCell);
};

class BoosterViewBehaviour : public StagioBaseComponent {
 public:
  void DelayedExecute(std::function<void()> executeCallback, std::function<void()> newFinishedCallback);
  void PauseLevel();  // until the effect has ended
  virtual void FinishExecute(BoardPosition target);

  static void Describe(Binder& b);

 protected:
  virtual bool LevelIsAtRest() const;
  virtual Steplet PlayEffect() = 0;
  void MaskBoard();                // darkens all but the board's own cells
  void CollectPlus(bool isHit);    // the target and its four neighbours
  void ReleaseBoard();             // and calls the booster back
  static Steplet ResumeFalling();  // at the end of the frame
  void ReleaseLevel();             // and takes the mask away

  Ref<Animator> animator;
  BoardPosition targetBoardPosition;

 private:
  Steplet WaitForRest(std::function<void()> executeCallback);

  std::function<void()> finishedCallback;
  std::shared_ptr<const struct LevelPause> pause;
};

class BoosterLaserZapperBehaviour : public BoosterViewBehaviour {
 public:
  static void Describe(Binder& b);

 private:
  Steplet PlayEffect() override;

  Ref<Node> laserZapper;  // the gun; it points to its right
  Ref<Node> laserTrail;
  float waitBeforeFire = 25.5f, waitBeforeFireHits = 0.2f, waitBeforeDisappear = 0.4f;
};

class BoosterSmallHammerBehaviour : public BoosterViewBehaviour {
 public:
  void Idle();
  void FinishExecute(BoardPosition target) override;
  void FinishExecuteAnimCallback() { blow = StartSteplet(PlayEffect()); }  // from the clip, when the blow lands
  static void Describe(Binder& b);

 private:
  bool LevelIsAtRest() const override;
  Steplet PlayEffect() override;
  StepletHandle blow;
};

// The friend clears a whole row. No booster of the game plays it at present.
class BoosterRowBlasterHeroBehaviour : public BoosterViewBehaviour {
 public:
  void Created();

 private:
  Steplet PlayEffect() override;
  Ref<Node> projectileSceneNode;
};

class MeteorBehaviour : public StagioBaseComponent {
 public:
  void Appear();
  void Fall(BoardPosition destination);

  void Created() { startPosition = Owner().WorldPosition(); }
  static void Describe(Binder& b);

 private:
  Steplet DelayedReturn();

  Ref<Animator> animator;
  Vec3 startPosition;
  StepletHandle returning;
};

// The target decides all cells that are hit, so that the other side of a duel can play the same volley.
class BoosterMeteorsBehaviour : public BoosterViewBehaviour {
 public:
  static void Describe(Binder&) {}  // its meteors are those below it

 private:
  Steplet PlayEffect() override;
  std::vector<BoardPosition> ChooseSquares(size_t count) const;
};

}  // namespace Corvana::Casual
