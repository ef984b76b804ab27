#include "board/PieceSharedBehavior.h"

#include <algorithm>

#include "board/BoardProcessor.h"
#include "board/PieceCollectManager.h"
#include "board/WhorlBoard.h"
#include "board/WhorlBoardView.h"
#include "engine/motion/Tween.h"
#include "engine/scene/Time.h"
#include "foundation/AppSettings.h"

namespace Corvana::Casual {

COMPONENT(PieceSharedBehavior)

namespace {

constexpr float kGravity = -9.81f;
constexpr float kSpeedUp = 1.096f;              // with each step: pieces fall faster than things do
constexpr float kArrivalDistance = 0.06f;       // from here on, a piece has arrived
constexpr float kDistanceToPieceBelow = 0.74f;  // between two that fall in one column

// The way of a collected piece to the header: out to the side, and in from below. Pieces from the two halves of the
// board come from two sides.
Bezier PathToTarget(Vec3 start, Vec3 target, bool isLeftHalf, bool isUpperHalf) {
  const float d = (target - start).Length();
  if (isLeftHalf) {
    return {start, {start.x + d / 9, start.y}, {target.x + d / 18, target.y - d / 7}, target};
  }
  if (isUpperHalf) {
    return {start, {start.x - d / 18, start.y + d / 16}, {target.x - d / 18, target.y - d / 16}, target};
  }
  return {start, {start.x - d / 9, start.y + d / 7}, {target.x - d / 9, target.y - d / 7}, target};
}

}  // namespace

void PieceSharedBehavior::Describe(Binder& b) { b.Field("gravityModifier", &PieceSharedBehavior::gravityModifier); }

bool PieceSharedBehavior::IsSpecial() const { return piece && piece->TagStartsWith("cubeSpecial"); }

void PieceSharedBehavior::SetPiece(PieceWhorl& newPiece) {
  piece = &newPiece;
  ComeIntoSight();
}

// --- Falling --------------------------------------------------------------------------------------------------------

void PieceSharedBehavior::Move(BoardPosition destination) {
  piece->SetPosition(destination);
  targetWorldPosition = ILevel::Current().BoardView().GetDefaultPiecePosition(destination);
  if (!piece->IsMoving()) {
    velocity = 0;
    piece->SetIsMoving(true);
    Falling();
  }
  piece->SetIsLocked(true);
}

void PieceSharedBehavior::FallOneStep() {
  if (!piece || !piece->IsMoving() || !piece->IsLocked()) return;
  const auto step = static_cast<float>(Time::kFixedStep);
  velocity = (velocity + gravityModifier * kGravity * step) * kSpeedUp;
  Vec3 place = Owner().WorldPosition();
  place.y += velocity * step;
  place.z = BoardView::PieceDepth(place.y);
  Owner().SetWorldPosition(place);
  if (comesIntoSightAt && place.y < *comesIntoSightAt) ComeIntoSight();

  if ((place - targetWorldPosition).Length() < kArrivalDistance || place.y < targetWorldPosition.y) {
    ForceCompleteMovement();
  } else if (IsCloseToPieceBelow()) {
    velocity = 0;
    for (const PieceWhorl* part : piece->GetPieceComposition()) {  // they fall as one
      if (part->SharedBehavior()) part->SharedBehavior()->velocity = 0;
    }
  }
}

// The background covers what is above the board, but not the gaps at the top of a board with a shape.
void PieceSharedBehavior::DropIn() {
  constexpr int kBehindBackground = -2000;
  const WhorlBoard& board = ILevel::Current().Board();
  const SquareWhorl* first = board.GetSquareBelow({board.Rows(), piece->Column()});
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
  if (restsOnOwnPart) return false;

  const WhorlBoard& board = ILevel::Current().Board();
  const SquareWhorl* square = board.GetSquareBelow(piece->Position());
  const PieceWhorl* ahead = square ? square->WaitingForPiece() : nullptr;
  const Node* node = ahead ? ahead->SceneNode() : nullptr;
  return node && (node->WorldPosition() - Owner().WorldPosition()).Length() < kDistanceToPieceBelow;
}

void PieceSharedBehavior::ForceCompleteMovement() {
  ComeIntoSight();
  if (piece->IsLocked()) ILevel::Current().Board().LandPiece(*piece);
}

void PieceSharedBehavior::FallOnLike(const PieceSharedBehavior& other) {
  Owner().SetWorldPosition(other.Owner().WorldPosition());
  targetWorldPosition = other.targetWorldPosition;
  velocity = other.velocity;
}

// --- Being collected ------------------------------------------------------------------------------------------------

void PieceSharedBehavior::MovePieceToHeader(ILevelTarget* levelTarget, float extraAnimationTime) {
  ILevel& level = ILevel::Current();
  const Node* targetNode = levelTarget ? levelTarget->SceneNode() : nullptr;
  if (!targetNode || !level.IsPlaying() || level.IsRunningPostLevelCompleteSequence()) {
    CompleteMovePieceToHeader();
    return;
  }
  level.AddLock();
  PieceCollectManager& collected = level.PieceCollectManager();
  const float seconds = collected.GetDelay(levelTarget) + extraAnimationTime;
  MoveToSortingLayer(SortingLayer::UI2);
  MoveToOrderInLayer(collected.Count() * 20);

  constexpr float kWindUpSeconds = 0.22f;
  constexpr float kWindUpDistance = 1.45f;
  constexpr float kStartAfter = 0.27f;
  Node& node = Owner();
  const Vec3 place = node.WorldPosition().Flat();
  const Vec3 target = targetNode->WorldPosition().Flat();
  const Vec3 away = place - target;
  const Vec3 start = place + away * (kWindUpDistance / std::max(away.Length(), 0.001f));
  Tween::Move(node, start, kWindUpSeconds).By(Ease::InOutQuad);
  node.SetScale(0.9f);
  Tween::Scale(node, 1.1f, kWindUpSeconds).By(Ease::InQuad);

  const bool isLeftHalf = piece->Column() * 2 < level.Board().Columns();
  const bool isUpperHalf = piece->Row() * 2 > level.Board().Rows();
  Tween::Scale(node, 0.85f, seconds).By(Ease::InCubic).After(kStartAfter);
  Tween::Along(node, PathToTarget(start, target, isLeftHalf, isUpperHalf), seconds)
      .By(Ease::InQuad)
      .After(kStartAfter)
      .Then([this, levelTarget] {
        levelTarget->Increase();
        MoveToSortingLayer(SortingLayer::Default);
        MoveToOrderInLayerDefault();
        ILevel::Current().RemoveLock();
        CompleteMovePieceToHeader();
      });
}

void PieceSharedBehavior::DestroyPiece() {
  MoveToSortingLayer(SortingLayer::Default);
  if (!piece) {
    Owner().Destroy();
    return;
  }
  // In the pool it can be issued again at once: it must not stand on the board any more.
  ILevel& level = ILevel::Current();
  level.BoardProcessor().TakeOffBoard(*piece);
  piece->ResetState();
  level.PieceFactory().Recycle(*piece);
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

Steplet PieceSharedBehavior::IdleAnim(Ref<Animator> animator, std::string animationName) {
  animator->PlayFromStart(animationName);
  co_await Seconds(ILevel::Current().Random().NextDouble() * 2.83);
  if (animator) animator->PlayFromStart(animationName);
}

}  // namespace Corvana::Casual
