// A piece of the game: the base of cubes, specials and every blocker. It is the model; what is seen of it, and what a
// hit does to it, belongs to its view (PieceSharedBehavior), which observes it.
#pragma once

#include <optional>
#include <vector>

#include "board/ILevelPlayObserver.h"
#include "board/IPieceObserver.h"
#include "board/Piece.h"
#include "engine/base/Observers.h"

namespace Corvana::Casual {

class PieceSharedBehavior;

class PieceWhorl : public Piece, public ILevelPlayObserver {
 public:
  explicit PieceWhorl(std::string type, Node* sceneNode = nullptr);  // without a node, it is only thought of
  ~PieceWhorl() override;
  PieceSharedBehavior* SharedBehavior() const { return sharedBehavior.Get(); }
  void ResetState();  // as new, but for what its kind has set

  // --- What each kind says of itself
  virtual int Points() const { return 0; }
  std::string FactoryTag() const override { return {}; }
  virtual PieceWhorl* Clone() { return this; }  // another one like it, from the factory

  // --- Looks and worth
  int PieceColor() const { return pieceColor; }  // 1 red, 2 yellow, 3 green, 4 blue, 5 purple, 6 only for cubes; 0 none
  void SetPieceColor(int color) { pieceColor = color; }
  std::string_view PieceColorName() const;
  int Multiplier() const { return multiplier; }
  void SetMultiplier(int value);
  int PreviousMultiplier() const { return previousMultiplier; }

  // --- What it is doing. BoardProcessor::TakeOffBoard ends it, whatever it is.
  bool IsMoving() const { return isMoving; }  // from the start of its fall until the processor has completed it
  void SetIsMoving(bool value) { isMoving = value; }
  bool IsLocked() const { return isLocked; }  // in the air, or taken by an effect: nothing else may strike it
  void SetIsLocked(bool value) { isLocked = value; }
  bool CanBeShuffled() const { return canBeShuffled; }
  void SetCanBeShuffled(bool value) { canBeShuffled = value; }

  // --- Hits, from the board. The observers hear first; then the hit is remembered.
  virtual void OnHit(const Hit& hit, float delay);
  virtual void OnAdjacentHit(const Hit& hit, float delay);
  virtual void OnMoveCompleted();
  bool HasProcessedHit(const Hit& hit) const;
  bool HasProcessedSpecial(int specialSourceId) const;  // this special has struck it, or beside it, in this move
  void RegisterHit(const Hit& hit);
  void ClearProcessedHitsAndSpecials();

  // --- Hits that are only thought of
  std::optional<HiddenHitResult> OnHiddenHit(const Hit& hit);
  std::optional<HiddenHitResult> OnHiddenAdjacentHit(const Hit& hit);
  void OnRollbackHiddenHit(const Hit& hit);
  void OnRollbackHiddenAdjacentHit(const Hit& hit);

  // --- Observers come and go with the next thing that the piece tells
  void Attach(IPieceObserver& observer) { observers.Attach(observer); }
  void Detach(IPieceObserver& observer) { observers.Detach(observer); }
  void DetachAll() { observers.ForgetAll(); }

  // --- Level events, for kinds that set `mustListenToLevelPlay`
  void ListenToLevelPlay();
  void DetachFromLevelPlay();
  void OnMove(const Hit&) override { ClearProcessedHitsAndSpecials(); }
  void OnBeforeTurnEnded() override { ClearProcessedHitsAndSpecials(); }
  void OnGameFinished(bool) override { DetachFromLevelPlay(); }

  // --- Pieces that cover several cells: one main piece and its parts, which fall together or not at all
  virtual const std::vector<PieceWhorl*>& GetPieceComposition() const { return pieceComposition; }
  bool IsComposedPiece() const { return !GetPieceComposition().empty(); }
  BoardPosition PositionComposed() const { return positionComposed.value_or(Position()); }  // within the composition
  void SetPositionComposed(BoardPosition offset) { positionComposed = offset; }
  BoardPosition PositionComposedMain() const { return ConvertToPositionToMainPosition(Position()); }
  BoardPosition ConvertToPositionToMainPosition(BoardPosition part) const { return part - PositionComposed(); }
  BoardPosition ConvertMainToPositionToPosition(BoardPosition main) const { return main + PositionComposed(); }
  bool CanCollectComposedPiece() const;
  bool CanMoveComposedPiece(BoardPosition toPosition) const;  // so that this part comes to lie there

 protected:
  bool mustListenToLevelPlay = false;
  std::vector<PieceWhorl*> pieceComposition;

 private:
  bool PositionCanReceivePiece(BoardPosition position, bool ignoreHoles) const;
  using Question = std::optional<HiddenHitResult> (IPieceObserver::*)(const Hit&);
  std::optional<HiddenHitResult> AskFirstObserver(Question question, std::string_view name, const Hit& hit);
  using Rollback = void (IPieceObserver::*)(const Hit&);
  void RollBackObservers(Rollback rollback, std::string_view name, const Hit& hit);
  void ReportSeveralObservers(std::string_view operation) const;

  Ref<PieceSharedBehavior> sharedBehavior;
  QueuedObservers<IPieceObserver> observers;
  std::vector<int> processedHitIds, processedSpecialIds;
  std::optional<BoardPosition> positionComposed;
  int pieceColor = 0;
  int multiplier = 1, previousMultiplier = 1;
  bool isMoving = false, isLocked = false;
  bool canBeShuffled = true;
  bool isListeningToLevelPlay = false;
};

}  // namespace Corvana::Casual
