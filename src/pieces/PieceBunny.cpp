// A bunny hops one cell along its row for each move that hits it, and changes places with what stands there. Off the
// edge of the board it flies to its target. The battery bunny needs three hits for each hop.
// It never crosses an empty cell: a level must not put its row below anything that holds a column.
#include "board/BoardProcessor.h"
#include "board/PieceResources.h"
#include "board/WhorlBoard.h"
#include "board/WhorlBoardView.h"
#include "engine/base/Log.h"
#include "engine/draw/SpriteRenderer.h"
#include "hits/Strikes.h"
#include "pieces/PieceActingBlocker.h"

namespace Corvana::Casual {

// Both kinds, facing either way: the tag tells.
class PieceBunny : public PieceActingBlocker {
 public:
  PieceBunny(const std::string& tag, Node* sceneNode) : PieceActingBlocker(tag, sceneNode) {
    SetShortTag(tag.substr(0, tag.find('_')));
  }
};

// Carries the piece that a bunny hops over to the bunny's cell.
class BunnyBoardItemSwapBehavior : public StagioBaseComponent {
 public:
  void SwapPiece(const PieceWhorl& piece, bool facingRight) {
    piece.SceneNode()->SetParent(baseSceneNode.Get());
    animator->PlayFromStart(facingRight ? "SwapToLeft" : "SwapToRight");
  }
  void Default() { animator->PlayFromStart("Default"); }

  static void Describe(Binder& b) { FIELDS(BunnyBoardItemSwapBehavior, baseSceneNode, animator); }

 private:
  Ref<Node> baseSceneNode;
  Ref<Animator> animator;
};

COMPONENT(BunnyBoardItemSwapBehavior)

// --- The bunny -------------------------------------------------------------------------------------------------------

class PieceBunnyBehaviour : public PieceActingBlockerBehaviour {
 public:
  void SetPiece(PieceWhorl& newPiece) override;
  void OnBeforeTurnEnded() override;
  static void Describe(Binder& b);

 protected:
  void React(const Hit&) override { waitingForPossibleSwap = true; }
  virtual void OnHopEnded() { hopInProgress = false; }

  bool waitingForPossibleSwap = false;  // it owes a hop

 private:
  static constexpr double kHopAnimationTime = 0.85;

  void TryToMoveToNextPosition();
  BoardPosition InFrontOf(BoardPosition cell) const { return facingRight ? cell.Right() : cell.Left(); }
  static PieceWhorl* GetSwapTargetPiece(BoardPosition position);
  static const PieceBunnyBehaviour* BunnyOf(const PieceWhorl* piece);
  bool BunnyIsWaitingOtherBunnyInFront(const PieceWhorl& target) const;
  bool IsOpposingBunnyThatOwesAHop(const PieceWhorl* piece) const;
  Steplet DelayedSwapBunnyPosition(PieceWhorl* target);
  Steplet DelayedHopInPlace();
  void Exit();
  Steplet DelayedRemovePieceBeforeCollect();

  bool facingRight = false;
  std::string targetTag, swapTemplate, hopState, hopSound, hopInPlaceSound;
  bool hopInProgress = false;
  Ref<BunnyBoardItemSwapBehavior> boardItemSwapBehavior;  // ends with the level
};

COMPONENT(PieceBunnyBehaviour)

void PieceBunnyBehaviour::Describe(Binder& b) {
  PieceActingBlockerBehaviour::Describe(b);
  FIELDS(PieceBunnyBehaviour, facingRight, targetTag, swapTemplate, hopState, hopSound, hopInPlaceSound);
}

void PieceBunnyBehaviour::SetPiece(PieceWhorl& newPiece) {
  PieceActingBlockerBehaviour::SetPiece(newPiece);
  waitingForPossibleSwap = hopInProgress = false;
}

// One that can't hop yet goes on owing it: whatever is in its way ends with another such event.
void PieceBunnyBehaviour::OnBeforeTurnEnded() {
  ILevel& level = ILevel::Current();
  const bool isBusy = hopInProgress || Blocker().IsLocked() || level.BoardProcessor().IsProcessing();
  if (!waitingForPossibleSwap || isBusy || !level.IsPlaying() || level.ModalIsVisible()) return;
  waitingForPossibleSwap = false;
  TryToMoveToNextPosition();
}

void PieceBunnyBehaviour::TryToMoveToNextPosition() {
  const WhorlBoard& board = ILevel::Current().Board();
  const BoardPosition front = InFrontOf(Blocker().Position());
  if (!board.IsPositionOnBoard(front)) return Exit();
  PieceWhorl* target = GetSwapTargetPiece(front);
  if (!target) {
    StartSteplet(DelayedHopInPlace());
  } else if (BunnyIsWaitingOtherBunnyInFront(*target) || target->IsLocked() || target->isWaitingToBeRecycled) {
    waitingForPossibleSwap = true;  // a broken heart, say, would be gone in the middle of the hop
  } else if (!IsOpposingBunnyThatOwesAHop(target) && !IsOpposingBunnyThatOwesAHop(board.GetPiece(InFrontOf(front)))) {
    StartSteplet(DelayedSwapBunnyPosition(target));
  }  // else the other one has the right of way, and this hop is spent
}

PieceWhorl* PieceBunnyBehaviour::GetSwapTargetPiece(BoardPosition position) {
  const WhorlBoard& board = ILevel::Current().Board();
  const SquareWhorl* square = board.GetSquare(position);
  PieceWhorl* piece = board.GetPiece(position);
  return piece && square->Tag() != "hole" && square->CanMovePiece() && !piece->IsComposedPiece() ? piece : nullptr;
}

const PieceBunnyBehaviour* PieceBunnyBehaviour::BunnyOf(const PieceWhorl* piece) {
  return piece ? dynamic_cast<const PieceBunnyBehaviour*>(piece->SharedBehavior()) : nullptr;
}

bool PieceBunnyBehaviour::BunnyIsWaitingOtherBunnyInFront(const PieceWhorl& target) const {
  const PieceBunnyBehaviour* other = BunnyOf(&target);
  return other && other->facingRight == facingRight && (other->waitingForPossibleSwap || other->hopInProgress);
}

bool PieceBunnyBehaviour::IsOpposingBunnyThatOwesAHop(const PieceWhorl* piece) const {
  const PieceBunnyBehaviour* other = BunnyOf(piece);
  return other && other->facingRight != facingRight && other->waitingForPossibleSwap;
}

Steplet PieceBunnyBehaviour::DelayedSwapBunnyPosition(PieceWhorl* target) {
  ILevel& level = ILevel::Current();
  const BoardPosition start = Blocker().Position(), end = target->Position();
  level.Board().AddLock();
  Reserve(Blocker());
  Reserve(*target);
  hopInProgress = true;
  PlayState(hopState);
  MoveToOrderInLayer(1);
  level.PlaySound(hopSound);
  if (!boardItemSwapBehavior) {
    boardItemSwapBehavior = PieceResources::GetTemplate(swapTemplate)->Make().Get<BunnyBoardItemSwapBehavior>();
    boardItemSwapBehavior->Owner().SetParent(&level.ContainerWorld());
  }
  boardItemSwapBehavior->SwapPiece(*target, facingRight);
  co_await Seconds(kHopAnimationTime);

  PlayState("Idle");
  MoveToOrderInLayerDefault();
  boardItemSwapBehavior->Default();
  Release(Blocker());
  Release(*target);
  level.Board().RemovePiece(start);
  level.Board().RemovePiece(end);
  level.BoardView().AddPiece(level.Board().ReplacePiece(Blocker(), end));
  level.BoardView().AddPiece(level.Board().ReplacePiece(*target, start));
  level.Board().RemoveLock();
  level.BoardProcessor().SetCubeSymbols();
  level.BoardProcessor().ResumeBoardProcessing();
  OnHopEnded();
}

Steplet PieceBunnyBehaviour::DelayedHopInPlace() {
  hopInProgress = true;
  PlayState("HopInPlace");
  ILevel::Current().PlaySound(hopInPlaceSound);
  co_await Seconds(kHopAnimationTime);
  OnHopEnded();
  ILevel::Current().RaiseOnBeforeTurnEnded();  // for the bunnies that wait behind it
}

void PieceBunnyBehaviour::Exit() {
  ILevelTarget* target = GetLevelTarget(targetTag, true);
  hopInProgress = true;
  Seize(Blocker());
  if (!target) {
    Log::Error("Bunny level must contain bunny as a level target, this level needs to be fixed!");
    return FinishCollection();
  }
  ILevel::Current().PlaySound("sfx-bunny-collected");
  LockBoardUntilCollected();
  StartSteplet(DelayedRemovePieceBeforeCollect());
  MovePieceToHeader(target, 0);
  if (CanFlyTo(target)) MoveToSortingLayer(SortingLayer::UI3);
}

// Until then the bunnies behind it see it there, and wait.
Steplet PieceBunnyBehaviour::DelayedRemovePieceBeforeCollect() {
  co_await EndOfFrame();
  LeaveBoard();
}

// --- The battery bunny -----------------------------------------------------------------------------------------------

class PieceBatteryBunnyBehaviour : public PieceBunnyBehaviour {
 public:
  void SetPiece(PieceWhorl& newPiece) override;
  static void Describe(Binder& b);

 private:
  static constexpr int kTargetCharge = 3;

  void React(const Hit&) override;
  void OnHopEnded() override;
  void SetCharge(int charge);

  std::vector<SpriteRef> sprites;  // one for each charge, from empty to full
  Ref<SpriteRenderer> chargeSpriteRenderer;
  int currentCharge = 0;
};

COMPONENT(PieceBatteryBunnyBehaviour)

void PieceBatteryBunnyBehaviour::Describe(Binder& b) {
  PieceBunnyBehaviour::Describe(b);
  FIELDS(PieceBatteryBunnyBehaviour, sprites, chargeSpriteRenderer);
}

void PieceBatteryBunnyBehaviour::SetPiece(PieceWhorl& newPiece) {
  PieceBunnyBehaviour::SetPiece(newPiece);
  SetCharge(0);
}

void PieceBatteryBunnyBehaviour::React(const Hit&) {
  PlayState("BatteryBunyChargeAnim");
  ILevel::Current().PlaySound("sfx-battery-bunny-Charge");
  SetCharge(std::min(currentCharge + 1, kTargetCharge));
  waitingForPossibleSwap = currentCharge == kTargetCharge;
}

void PieceBatteryBunnyBehaviour::OnHopEnded() {
  if (currentCharge == kTargetCharge) SetCharge(0);
  PieceBunnyBehaviour::OnHopEnded();
}

void PieceBatteryBunnyBehaviour::SetCharge(int charge) {
  currentCharge = charge;
  chargeSpriteRenderer->sprite = sprites.at(static_cast<size_t>(charge));
}

const PieceKind& kBunny = PieceKind::AddEach<PieceBunny>(
    {"bunnyMechanic_Left", "bunnyMechanic_Right", "batteryBunnyMechanic_Left", "batteryBunnyMechanic_Right"},
    {.poolSize = 2});

}  // namespace Corvana::Casual
