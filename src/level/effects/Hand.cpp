#include "level/effects/Hand.h"

#include <algorithm>
#include <cstdlib>

#include "board/ILevel.h"
#include "board/WhorlBoard.h"
#include "board/WhorlBoardView.h"
#include "engine/motion/ParticleSystem.h"
#include "engine/scene/Time.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

namespace {

constexpr std::string_view kHandTapSound = "sfx-ingame-pieces-tap-tutorial";
constexpr double kSecondsBetweenTaps = 2.6;
constexpr float kControlPointsMultiplier = 0.3f;  // of a rotation's span

Vec3 MiddleOfSquare(BoardPosition square) { return ILevel::Current().BoardView().GetDefaultSquarePosition(square); }

// The four diagonals, for the corners of squares and the ways that control points lie.
constexpr Vec2 kUpLeft{-1, 1}, kUpRight{1, 1}, kDownLeft{-1, -1}, kDownRight{1, -1};

Vec3 ControlPoint(Vec3 point, Vec2 way, float length) {
  return {point.x + way.x * length, point.y + way.y * length, 0};
}

}  // namespace

Hand::Hand(Node& handSceneNode)
    : hand(&handSceneNode),
      dotsParticleSystem(handSceneNode.FindBelow("dotsParticleSystem")),
      animator(handSceneNode.Get<Animator>()) {
  logEnabled = false;
}

void Hand::Destroy() {
  if (hand) hand->Destroy();
}

void Hand::SetUseFastAnimations(bool isFast) { timing = isFast ? kFast : kSlow; }
void Hand::SetUseAutoPlayAnimations(bool isAutoPlay) { timing = isAutoPlay ? kAutoPlay : kSlow; }

// --- Where it is ----------------------------------------------------------------------------------------------------

void Hand::Show(BoardPosition position) {
  boardPosition = position;
  Move(position);
  hand->SetPosition({hand->Position().x, hand->Position().y, -1});
  hand->SetActive(true);
}

void Hand::Show(float x, float y, float z) {
  hand->SetWorldPosition({x, y, z});
  hand->SetActive(true);
}

void Hand::Show() { Show(fromPosition.x, fromPosition.y, fromPosition.z); }
void Hand::Move(BoardPosition position) { hand->SetWorldPosition(MiddleOfSquare(position)); }
void Hand::Move() { hand->SetWorldPosition(fromPosition); }

void Hand::Hide() {
  if (IAudioEngine* audio = Game::Instance().AudioEngine()) audio->StopAllOfSound(kHandTapSound);
  repeatTap = false;
  if (hand) hand->SetActive(false);
}

void Hand::EnableTrail() {
  dotsParticleSystem->SetActive(true);
  dotsParticleSystem->Get<ParticleSystem>()->SetEmitting(true);
}

void Hand::DisableTrail() { dotsParticleSystem->Get<ParticleSystem>()->SetEmitting(false); }

// --- The finger -----------------------------------------------------------------------------------------------------

void Hand::FingerTap(bool repeat) {
  constexpr float kSecondsUntilTouch = 0.6f;
  repeatTap = false;
  if (!repeat) return animator->PlayFromStart("FingerTap");
  if (IAudioEngine* audio = Game::Instance().AudioEngine()) {
    audio->PlaySoundAndForget(kHandTapSound, 1, {}, kSecondsUntilTouch);
  }
  animator->Play("FingerTapWithFeedbackSlowLooping");
}

void Hand::FingerTapRepeatDelayed(double delaySeconds) {
  if (delaySeconds == 0) animator->PlayFromStart("FingerTap");
  repeatTap = true;
  timeStampTap = Time::Fixed() - kSecondsBetweenTaps + delaySeconds;
}

void Hand::Update() {
  if (!repeatTap || !animator || !Time::FixedIsPast(timeStampTap + kSecondsBetweenTaps)) return;
  timeStampTap = Time::Fixed();
  animator->PlayFromStart("FingerTap");
}

void Hand::FingerDown() { animator->Play(timing.fingerDownAnimationName); }

bool Hand::FingerDownIsDone() const {
  return animator->CurrentRatio() > (shortenDelaysBetweenAnimations ? 1.0f : 1.6f);
}

void Hand::FingerUp() {
  CancelMove();
  animator->Play(timing.fingerUpAnimationName);
  animationStartTime = Time::Fixed();
}

bool Hand::FingerUpIsDone() const {
  return Time::FixedIsPast(animationStartTime + (shortenDelaysBetweenAnimations ? 0.7 : 1.5));
}

// --- Straight moves -------------------------------------------------------------------------------------------------

void Hand::MoveSwitch(BoardPosition to) {
  const BoardPosition way = to - boardPosition;
  MoveStraight(to,
               timing.moveSwipeAnimationTime * static_cast<float>(std::abs(way.column == 0 ? way.row : way.column)));
}

void Hand::MoveSelect(BoardPosition to) {
  MoveStraight(to, timing.moveSelectAnimationTime * static_cast<float>(to.column - boardPosition.column));
}

void Hand::MoveStraight(BoardPosition to, float seconds) {
  CancelMove();
  hasMoved = true;
  fingerMoveAnimation = Tween::Move(*hand, MiddleOfSquare(to), seconds);
}

// --- Rotations ------------------------------------------------------------------------------------------------------

void Hand::PrepareMoveRotateFromSelectPositions(BoardPosition first, BoardPosition last, MoveType newRotation) {
  if (newRotation > MoveType::Left2) return;
  selectionWidth = last.column - first.column;
  const BoardPosition lastRow{last.row, first.column}, lastColumn{first.row, last.column};
  // By the rotation, then by where the block lies: top right, top left, bottom right, bottom left.
  const std::pair<BoardPosition, BoardPosition> ways[4][4] = {
      {{first, lastRow}, {last, lastColumn}, {lastRow, last}, {lastRow, last}},
      {{lastColumn, lastRow}, {last, first}, {first, last}, {lastRow, lastColumn}},
      {{lastRow, first}, {lastColumn, last}, {lastRow, first}, {last, lastRow}},
      {{lastRow, lastColumn}, {first, last}, {last, first}, {lastColumn, lastRow}}};
  const WhorlBoard& board = ILevel::Current().Board();
  const bool isTop = first.row + last.row + 2 > board.Rows(),
             isRight = first.column + last.column + 2 > board.Columns();
  const int quarter = (isTop ? 0 : 2) + (isRight ? 0 : 1);
  const auto [from, to] = ways[static_cast<int>(newRotation)][quarter];
  PrepareMoveRotate(from, to, newRotation);
}

void Hand::PrepareMoveRotate(BoardPosition from, BoardPosition to, MoveType newRotation) {
  fromPosition = MiddleOfSquare(from);
  rotation = newRotation;
  if (IsTwoSteps()) PrepareTwoSteps(from, to);
  if (rotation == MoveType::Left1 || (rotation == MoveType::Right1 && from != to)) PrepareOneStep(from, to);
}

Vec3 Hand::CornerOf(BoardPosition square, Vec2 corner) const {
  constexpr float kHalfSquareSize = 0.385f;
  return MiddleOfSquare(square) + corner * (useLargeRotationMovement ? kHalfSquareSize : 0);
}

// One bow along a side of the block.
void Hand::PrepareOneStep(BoardPosition from, BoardPosition to) {
  struct Bow {
    Vec2 startCorner, endCorner, startControl, endControl;
    bool isVertical;
  };
  const auto choose = [&]() -> Bow {
    if (rotation == MoveType::Left1) {
      if (to.row < from.row) return {kUpLeft, kDownLeft, kUpRight, kDownRight, true};
      if (to.column > from.column) return {kDownLeft, kDownRight, kDownRight, kDownLeft, false};
      if (to.column < from.column) return {kUpRight, kUpLeft, kDownRight, kDownLeft, false};
      return {kDownRight, kUpRight, kUpRight, kDownRight, true};
    }
    if (to.row > from.row) return {kDownLeft, kUpLeft, kUpLeft, kDownLeft, true};
    if (to.row < from.row) return {kUpRight, kDownRight, kUpLeft, kDownLeft, true};
    if (to.column > from.column) return {kUpLeft, kUpRight, kUpRight, kUpLeft, false};
    return {kDownRight, kDownLeft, kDownLeft, kDownRight, false};
  };
  const Bow bow = choose();
  const Vec3 start = CornerOf(from, bow.startCorner), end = CornerOf(to, bow.endCorner);
  const float bend = (bow.isVertical ? end.y - start.y : end.x - start.x) * kControlPointsMultiplier;
  fromPosition = start;
  path = {{start, ControlPoint(start, bow.startControl, bend), ControlPoint(end, bow.endControl, bend), end}};
  boardPositionDistance = std::abs(bow.isVertical ? to.row - from.row : to.column - from.column);
}

// Two bows, round one corner of the block. The path starts and ends on the outer corners of its squares.
void Hand::PrepareTwoSteps(BoardPosition from, BoardPosition to) {
  struct Turn {
    Vec2 endCorner, middleCorner;  // the start's is opposite to the end's
    bool goesAlongRowFirst;
    Vec2 startControl, middleControl, endControl;  // the middle's second one is opposite to its first
    bool bendsByWayBack = false;
  };
  const bool rises = to.row > from.row, falls = to.row < from.row;
  const bool goesRight = to.column > from.column, goesLeft = to.column < from.column;
  const auto choose = [&]() -> Turn {
    if (rotation == MoveType::Left2) {
      if (falls && goesRight) return {kDownRight, kDownLeft, false, kDownLeft, kUpLeft, kDownLeft};
      if (rises && goesRight) return {kUpRight, kDownRight, true, kDownRight, kDownLeft, kDownRight};
      if (falls && goesLeft) return {kDownLeft, kUpLeft, true, kDownRight, kDownLeft, kDownRight};
      return {kUpLeft, kUpRight, false, kUpRight, kDownRight, kUpRight, true};
    }
    if (rises && goesRight) return {kUpRight, kUpLeft, false, kUpLeft, kDownLeft, kUpLeft};
    if (falls && goesLeft) return {kDownLeft, kDownRight, false, kUpLeft, kDownLeft, kUpLeft};
    if (falls && goesRight) return {kDownRight, kUpRight, true, kUpRight, kUpLeft, kUpRight};
    return {kUpLeft, kDownLeft, true, kDownLeft, kDownRight, kDownLeft, true};
  };
  const Turn turn = choose();
  const BoardPosition between =
      turn.goesAlongRowFirst ? BoardPosition{from.row, to.column} : BoardPosition{to.row, from.column};
  const Vec3 start = CornerOf(from, turn.endCorner * -1), end = CornerOf(to, turn.endCorner);
  const Vec3 middle = CornerOf(between, turn.middleCorner);
  const float bend = (turn.bendsByWayBack ? start.x - end.x : end.x - start.x) * kControlPointsMultiplier;
  fromPosition = start;
  path = {{start, ControlPoint(start, turn.startControl, bend), ControlPoint(middle, turn.middleControl, bend), middle},
          {middle, ControlPoint(middle, turn.middleControl, -bend), ControlPoint(end, turn.endControl, bend), end}};
  const bool countsRows = rotation == MoveType::Left2 && turn.bendsByWayBack;
  boardPositionDistance = std::abs(countsRows ? to.row - from.row : to.column - from.column);
}

void Hand::MoveRotate() {
  float seconds = timing.rotateAnimationTime * static_cast<float>(boardPositionDistance) * (IsTwoSteps() ? 2 : 1);
  if (selectionWidth >= 3) seconds *= 0.8f;
  if (selectionWidth == 1) seconds *= 1.25f;
  if (selectionWidth == 2 && IsTwoSteps()) seconds *= 0.93f;
  CancelMove();
  hasMoved = true;
  if (path.empty()) return;
  const auto follow = [node = hand, path = path](float along) {
    const size_t bow = std::min(static_cast<size_t>(along), path.size() - 1);
    node->SetWorldPosition(path[bow].At(along - static_cast<float>(bow)));
  };
  fingerMoveAnimation = Tween::Value(*hand, 0, static_cast<float>(path.size()), seconds, follow);
}

}  // namespace Corvana::Casual
