/*
 * Moves a piece's node through a fall in fixed steps, a flight to the header and the return to its
 * pool. Move sets the target and marks the piece moving and locked; FallOneStep then lowers it
 * until ForceCompleteMovement hands it to the board. A collection notes its locks in `locks`,
 * flies by tweens and ends in FinishCollection. Whoever frees those locks first takes them out
 * with an exchange, so that none is freed twice.
 */
#include "board/PieceSharedBehavior.h"

#include <algorithm>
#include <utility>

#include "board/BoardProcessor.h"
#include "board/PieceCollectManager.h"
#include "board/WhorlBoard.h"
#include "board/WhorlBoardView.h"
#include "engine/scene/Stillness.h"
#include "engine/scene/Time.h"
#include "foundation/AppSettings.h"

namespace Corvana::Casual {

COMPONENT(PieceSharedBehavior)

namespace {

constexpr float kGravity = -9.81f;
constexpr float kSpeedUp = 1.096f;              // with each step: pieces fall faster than things do
constexpr float kArrivalDistance = 0.06f;       // from here on, a piece has arrived
constexpr float kDistanceToPieceBelow = 0.74f;  // between two that fall in one column

}  // namespace

void PieceSharedBehavior::Describe(Binder& b) { FIELDS(PieceSharedBehavior, gravityModifier); }

bool PieceSharedBehavior::IsSpecial() const { return piece && piece->TagStartsWith("cubeSpecial"); }

void PieceSharedBehavior::SetPiece(PieceWhorl& newPiece) {
  piece = &newPiece;
  locks = {};  // those of a flight that was cut short have ended with their level
  ComeIntoSight();
}

// --- Falling --------------------------------------------------------------------------------------------------------

void PieceSharedBehavior::Move(BoardPosition destination) {
  piece->SetPosition(destination);
  targetWorldPosition = ILevel::Current().BoardView().GetDefaultPiecePosition(destination);
  // A piece already on its way keeps its speed and pose and only gets a new target; clearing the
  // speed here would make it halt at every new cell.
  if (!piece->IsMoving()) {
    velocity = 0;
    piece->SetIsMoving(true);
    Falling();
  }
  piece->SetIsLocked(true);
}

void PieceSharedBehavior::FallOneStep() {
  if (!piece || !piece->IsMoving() || !piece->IsLocked()) return;
  const std::vector<PieceWhorl*>& composition = piece->GetPieceComposition();
  // Only the front of the composition goes on. If the other parts did too, each would be moved by
  // its own step and again by the main piece's.
  if (!composition.empty() && composition.front() != piece) return;
  const auto eachPart = [&](auto use) {
    if (composition.empty()) return use(*this);
    for (const PieceWhorl* part : composition) use(*part->SharedBehavior());
  };

  const auto step = static_cast<float>(Time::kFixedStep);
  // The factor acts on the whole speed once per step, so another step length changes the fall
  // itself. Were a step 0.02 s and the modifier 1, the first two steps would give about -0.215 and
  // -0.451, where gravity alone gives -0.196 and -0.392.
  velocity = (velocity + gravityModifier * kGravity * step) * kSpeedUp;
  eachPart([&](PieceSharedBehavior& part) { part.MoveDown(-velocity * step); });
  const Vec3 place = Owner().WorldPosition();
  // The second test catches a step that jumps past the target: from 0.2 above it, a step of 0.3
  // ends 0.1 below, which is outside the arrival distance but must still land.
  if ((place - targetWorldPosition).Length() < kArrivalDistance || place.y < targetWorldPosition.y) {
    eachPart([](PieceSharedBehavior& part) { part.ForceCompleteMovement(); });
    return;
  }
  eachPart([&](const PieceSharedBehavior& part) {
    // All parts move by the main piece's speed, so one blocked part holds back the whole
    // composition. The next step starts again from zero.
    if (part.IsCloseToPieceBelow()) velocity = 0;
  });
}

void PieceSharedBehavior::MoveDown(float distance) {
  Vec3 place = Owner().WorldPosition();
  place.y -= distance;
  // Depth follows height, so it has to be worked out anew with each change of y.
  place.z = BoardView::PieceDepth(place.y);
  Owner().SetWorldPosition(place);
  if (comesIntoSightAt && place.y < *comesIntoSightAt) ComeIntoSight();
}

// The background covers what is above the board, but not the gaps at the top of a board with a shape.
void PieceSharedBehavior::DropIn() {
  constexpr int kBehindBackground = -2000;
  const WhorlBoard& board = ILevel::Current().Board();
  const SquareWhorl* first = board.GetSquareBelow({board.Rows(), piece->Column()});
  // With 9 rows and the column's first square in row 6, rows 7 and 8 are a gap where the piece
  // would show too early. If the first square is in row 8 there is no gap, and the order in the
  // layer stays as it is.
  if (!first || first->Position().row == board.Rows() - 1) return;
  MoveToOrderInLayer(kBehindBackground);
  comesIntoSightAt =
      ILevel::Current().BoardView().GetDefaultPiecePosition(first->Position()).y + AppSettings::kSquareSize / 2;
}

void PieceSharedBehavior::ComeIntoSight() {
  if (!comesIntoSightAt) return;
  comesIntoSightAt.reset();
  MoveToOrderInLayerDefault();
}

// Whether it would run into the piece that falls ahead of it.
bool PieceSharedBehavior::IsCloseToPieceBelow() const {
  const auto& parts = piece->GetPieceComposition();
  const BoardPosition below = piece->PositionComposed().Below();
  const bool restsOnOwnPart =
      std::any_of(parts.begin(), parts.end(), [&](PieceWhorl* part) { return part->PositionComposed() == below; });
  // The piece below is a part of the same composition and moves along with this one. Measuring the
  // distance to it could make the composition brake for itself.
  if (restsOnOwnPart) return false;

  const WhorlBoard& board = ILevel::Current().Board();
  const SquareWhorl* square = board.GetSquareBelow(piece->Position());
  const PieceWhorl* ahead = square ? square->WaitingForPiece() : nullptr;
  const Node* node = ahead ? ahead->SceneNode() : nullptr;
  return node && (node->WorldPosition() - Owner().WorldPosition()).Length() < kDistanceToPieceBelow;
}

void PieceSharedBehavior::ForceCompleteMovement() {
  // A piece that is made to land before it has reached its first cell would otherwise stay behind
  // the background.
  ComeIntoSight();
  if (piece->IsLocked()) ILevel::Current().Board().LandPiece(*piece);
}

// Copies only the place, the target and the speed. The moving and locked flags belong to the
// piece, and FallOneStep does nothing until both are set there.
void PieceSharedBehavior::FallOnLike(const PieceSharedBehavior& other) {
  Owner().SetWorldPosition(other.Owner().WorldPosition());
  targetWorldPosition = other.targetWorldPosition;
  velocity = other.velocity;
}

// --- Being collected ------------------------------------------------------------------------------------------------

// What is collected during a pause must not be lost: it flies on.
void PieceSharedBehavior::LockLevelUntilCollected() {
  // The exchange answers whether the lock was already held; only the first call may add one, as
  // only one is removed later.
  if (std::exchange(locks.level, true)) return;
  ILevel::Current().AddLock();
  Stillness::Except(Owner(), true);
}

void PieceSharedBehavior::LockBoardUntilCollected() {
  if (!std::exchange(locks.board, true)) ILevel::Current().Board().AddLock();
}

bool PieceSharedBehavior::CanFlyTo(const ILevelTarget* levelTarget) {
  const ILevel& level = ILevel::Current();
  const bool counts = level.IsPlaying() || level.IsPaused();
  return levelTarget && levelTarget->SceneNode() && counts && !level.IsRunningPostLevelCompleteSequence();
}

Vec3 PieceSharedBehavior::WindUp(Node& node, Vec3 target, float fromScale) {
  constexpr float kSeconds = 0.22f;
  constexpr float kDistance = 1.45f;
  const Vec3 place = node.WorldPosition().Flat();
  const Vec3 away = place - target;
  // Steps back along the line from the target: a node 3 away from it ends 4.45 away. The lower
  // bound avoids a division by zero when the node is on the target; then it stays in place.
  const Vec3 start = place + away * (kDistance / std::max(away.Length(), 0.001f));
  Tween::Move(node, start, kSeconds).By(Ease::InOutQuad);
  node.SetScale(fromScale);
  Tween::Scale(node, 1.1f, kSeconds).By(Ease::InQuad);
  return start;
}

// Pieces from the two halves of the board come from two sides.
Bezier PieceSharedBehavior::FlightPath(Vec3 start, Vec3 end, BoardPosition cell) {
  const WhorlBoard& board = ILevel::Current().Board();
  const float d = (end - start).Length();
  // With 9 columns, column 4 still counts as left (8 < 9) and bows out to the right, while column
  // 5 bows to the left. On that side, cells above the middle row get a flatter curve. All offsets
  // grow with the distance d.
  if (cell.column * 2 < board.Columns())
    return {start, {start.x + d / 9, start.y}, {end.x + d / 18, end.y - d / 7}, end};
  if (cell.row * 2 > board.Rows()) {
    return {start, {start.x - d / 18, start.y + d / 16}, {end.x - d / 18, end.y - d / 16}, end};
  }
  return {start, {start.x - d / 9, start.y + d / 7}, {end.x - d / 9, end.y - d / 7}, end};
}

void PieceSharedBehavior::MovePieceToHeader(ILevelTarget* levelTarget, float extraAnimationTime) {
  if (!CanFlyTo(levelTarget)) return FinishCollection();
  ILevel& level = ILevel::Current();
  LockLevelUntilCollected();
  PieceCollectManager& collected = level.PieceCollectManager();
  const float seconds = collected.GetDelay(levelTarget) + extraAnimationTime;
  MoveToSortingLayer(SortingLayer::UI2);
  MoveToOrderInLayer(collected.Count() * 20);

  constexpr float kStartAfter = 0.27f;
  Node& node = Owner();
  const Vec3 target = levelTarget->SceneNode()->WorldPosition().Flat();
  // The path begins where the wind-up ends. That takes 0.22 s and the flight waits 0.27 s; if the
  // wind-up lasted longer than the wait, two tweens would move the node at once.
  const Vec3 start = WindUp(node, target, 0.9f);
  Tween::Scale(node, 0.85f, seconds).By(Ease::InCubic).After(kStartAfter);
  Tween::Along(node, FlightPath(start, target, piece->Position()), seconds)
      .By(Ease::InQuad)
      .After(kStartAfter)
      .Then([this, levelTarget] {
        // Counted while the level's lock is still held, so the turn can't end without this piece
        // in the count.
        levelTarget->Increase();
        FinishCollection();
      });
}

void PieceSharedBehavior::FinishCollection() {
  // The locks are taken out before CompleteMovePieceToHeader, which may destroy the piece:
  // DestroyPiece then finds none and leaves freeing them to the Release below.
  const Locks held = std::exchange(locks, {});
  if (held.level) Stillness::Except(Owner(), false);
  MoveToSortingLayer(SortingLayer::Default);
  MoveToOrderInLayerDefault();
  CompleteMovePieceToHeader();
  Release(held, resumesBoardWhenCollected);
}

// Static and given a copy of the locks, because the view may already be back in its pool by now.
void PieceSharedBehavior::Release(Locks held, bool resumeBoard) {
  ILevel& level = ILevel::Current();
  if (held.board) level.Board().RemoveLock();
  if (resumeBoard) level.BoardProcessor().ResumeBoardProcessing();
  if (held.level) level.RemoveLock();
}

void PieceSharedBehavior::DestroyPiece() {
  MoveToSortingLayer(SortingLayer::Default);
  if (!piece) {
    Owner().Destroy();
    return;
  }
  // In the pool it can be issued again at once: it must not stand on the board any more.
  ILevel& level = ILevel::Current();
  if (locks.level) Stillness::Except(Owner(), false);
  level.BoardProcessor().TakeOffBoard(*piece);
  // The reset comes before Recycle, or the next user of the piece would inherit its observers and
  // remembered hits.
  piece->ResetState();
  level.PieceFactory().Recycle(*piece);
  // Only a piece destroyed in the middle of its collection still holds a lock here. Its board is
  // resumed whatever resumesBoardWhenCollected says, since no FinishCollection has done it.
  if (locks.level || locks.board) Release(std::exchange(locks, {}), true);
}

void PieceSharedBehavior::StartDelayedDestroyPiece(float delay) { StartSteplet(DelayedDestroyPiece(delay)); }

Steplet PieceSharedBehavior::DelayedDestroyPiece(float delay) {
  co_await Seconds(delay);
  DestroyPiece();
}

// --- Idling ---------------------------------------------------------------------------------------------------------

void PieceSharedBehavior::PlayIdleAnim(Animator& animator, std::string animationName) {
  StartSteplet(IdleAnim(&animator, std::move(animationName)));
}

// The name is taken by value because it must outlive the wait, and the animator is tested again
// because it may be gone by then. A throw of 0.5 waits 1.415 s, so pieces that start together
// drift apart.
Steplet PieceSharedBehavior::IdleAnim(Ref<Animator> animator, std::string animationName) {
  animator->PlayFromStart(animationName);
  co_await Seconds(ILevel::Current().Random().NextDouble() * 2.83);
  if (animator) animator->PlayFromStart(animationName);
}

}  // namespace Corvana::Casual
