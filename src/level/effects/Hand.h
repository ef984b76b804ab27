// The pointing hand of lessons, of hints on screens, and of the moves that an opponent makes.
//
//   Hand hand(AssetBundleManager::LoadAsset<Template>("global", "handUI2")->Make());
//   hand.Show(x, y, z);
//   hand.FingerTap(true);
//
// It can also demonstrate a rotation: prepare it, Show(), FingerDown, MoveRotate and FingerUp, each until it is done.
#pragma once

#include <optional>
#include <vector>

#include "board/BoardPosition.h"
#include "board/MoveType.h"
#include "engine/motion/Animator.h"
#include "engine/motion/Tween.h"

namespace Corvana::Casual {

class Hand : public StagioBase {
 public:
  explicit Hand(Node& handSceneNode);
  Node* SceneNode() const { return hand.Get(); }
  void Destroy();
  void Update();  // each frame

  // --- Where it is
  void Show(BoardPosition position);
  void Show(float x, float y, float z);
  void Show();  // at the start of the prepared rotation
  void Move(BoardPosition position);
  void Move();
  void Hide();
  void EnableTrail();
  void DisableTrail();
  void MoveToPerspectiveCamera() { hand->SetScale(0.7f); }
  void MoveToRegularCamera() { hand->SetScale(1); }

  // --- The finger
  void FingerTap(bool repeat = false);  // once, or on and on with a sound for the first
  void FingerTapRepeatDelayed(double delaySeconds);
  void FingerDown();
  bool FingerDownIsDone() const;
  void FingerUp();
  bool FingerUpIsDone() const;

  // --- Moves, from the square that it was shown over
  void MoveSwitch(BoardPosition to);
  void MoveSelect(BoardPosition to);  // to the right
  // It turns round the part of the selected block that is nearer to the middle of the board.
  void PrepareMoveRotateFromSelectPositions(BoardPosition first, BoardPosition last, MoveType rotation);
  void PrepareMoveRotate(BoardPosition from, BoardPosition to, MoveType rotation);
  void MoveRotate();
  void CancelMove() { fingerMoveAnimation.Cancel(); }
  bool MoveIsDone() const { return hasMoved && !fingerMoveAnimation.IsRunning(); }

  // --- How it moves
  void SetUseFastAnimations(bool isFast);
  void SetUseAutoPlayAnimations(bool isAutoPlay);
  bool useLargeRotationMovement = false;  // round the corners of the squares, not through their middles
  bool shortenDelaysBetweenAnimations = false;

 private:
  struct Timing {
    float moveSelectAnimationTime, moveSwipeAnimationTime, rotateAnimationTime;  // for each square
    const char *fingerDownAnimationName, *fingerUpAnimationName;
  };
  static constexpr Timing kSlow{0.25f, 0.4f, 0.45f, "FingerDown", "FingerUp"};
  static constexpr Timing kFast{0.12f, 0.3f, 0.17f, "FingerDownFast", "FingerUpFast"};
  static constexpr Timing kAutoPlay{0.21f, 0.3f, 0.3f, "FingerDown", "FingerUp"};

  void MoveStraight(BoardPosition to, float seconds);
  void PrepareOneStep(BoardPosition from, BoardPosition to);
  void PrepareTwoSteps(BoardPosition from, BoardPosition to);
  Vec3 CornerOf(BoardPosition square, Vec2 corner) const;
  bool IsTwoSteps() const { return rotation == MoveType::Left2 || rotation == MoveType::Right2; }

  Ref<Node> hand, dotsParticleSystem;
  Ref<Animator> animator;
  Timing timing = kSlow;
  BoardPosition boardPosition;

  Tween fingerMoveAnimation;
  bool hasMoved = false;
  double animationStartTime = 0;  // of the last finger-up
  bool repeatTap = false;
  double timeStampTap = 0;

  MoveType rotation = MoveType::Unknown;
  Vec3 fromPosition;
  std::vector<Bezier> path;
  int boardPositionDistance = 0;
  std::optional<int> selectionWidth;  // from its first column to its last
};

}  // namespace Corvana::Casual
