// Turns moves into changes of the board, and tells when it has settled. The way of a tap:
//
//   BoardView::GetSquarePosition   the cell under the finger
//   WhorlBoard::FindTapCubesHit    the pieces that hang together there: a hit
//   WhorlBoard::RaiseOnHit         neighbours, pieces and squares hear of it
//   OnMove                         an animator begins to play it             -> OnProcessingResumed
//   FixedUpdate                    it plays on; what has a gap below falls; new pieces drop in
//   Update                         what has landed is completed; then, with nothing left to do -> OnProcessingStopped,
//                                  and when nobody holds a lock                                -> OnProcessingCompleted
#pragma once

#include <memory>
#include <vector>

#include "board/IHitAnimator.h"
#include "board/WhorlBoard.h"
#include "board/WhorlBoardView.h"
#include "engine/base/Observers.h"

namespace Corvana::Casual {

class IBoardProcessorObserver : public Engine::Observer {
 public:
  virtual void OnProcessingResumed() {}
  virtual void OnProcessingStopped() {}
  virtual void OnProcessingCompleted() {}
};

class BoardProcessor : public StagioBase {
 public:
  explicit BoardProcessor(HitAnimatorMaker makeHitAnimator) : makeHitAnimator(std::move(makeHitAnimator)) {}
  void Initialize(WhorlBoard& board, WhorlBoardView& boardView);

  // --- Playing hits
  void OnMove(Hit hit);
  void ResumeBoardProcessing();  // for whoever has left a gap
  void SetCubeSymbols();         // every cube shows the special that its group would make

  // --- Called by the level
  void FixedUpdate();
  void Update();

  // --- Its state
  bool IsProcessing() const { return isProcessing; }
  bool ProcessingIsCompleted() const { return processingIsCompleted; }
  void AddLock() { ++lockCount; }  // delays the completion
  void RemoveLock() { lockCount = lockCount > 0 ? lockCount - 1 : 0; }
  bool IsLocked() const { return lockCount > 0; }
  void Attach(IBoardProcessorObserver& observer) { observers.Attach(observer); }
  void Detach(IBoardProcessorObserver& observer) { observers.Detach(observer); }

  // --- Falling pieces
  void StartPieceMoves();  // whatever can fall begins to, and new pieces drop in
  void CompleteSinglePieceMove(PieceWhorl& piece);
  // The replacement takes over the piece's fall, place and speed, with a number of its own. The piece is then on no
  // cell and may be recycled. One that doesn't move is reported in the log.
  void ReplaceMovingPiece(PieceWhorl& piece, PieceWhorl& replacement);
  // For whoever takes a piece, be it at rest, in the air or just landed: its cell or the one that waited for it is
  // free, and its fall is over.
  void TakeOffBoard(PieceWhorl& piece);
  void CancelMovingPiece(PieceWhorl& piece);  // the same for one that falls; any other is told in the log

 private:
  static constexpr int kRowsAboveBoard = 4;  // new pieces start so far above the row that follows the highest one

  void MoveFallingPieces();
  void PlayHits();
  void FillFromAbove(SquareWhorl& gap);
  void MovePiece(PieceWhorl& piece, BoardPosition destination);
  void Leave(PieceWhorl& piece);  // its cell, or the one that waits for it
  void Send(PieceWhorl& piece, BoardPosition destination);
  void AddPiece(SquareWhorl& destination);
  void KeepDistance(PieceWhorl& piece, const SquareWhorl* below);
  void CompletePieceMoves();
  void ExecuteSpecials();
  bool IsListed(const PieceWhorl& piece) const;

  HitAnimatorMaker makeHitAnimator;
  QueuedObservers<IBoardProcessorObserver> observers;
  WhorlBoard* board = nullptr;
  WhorlBoardView* boardView = nullptr;
  std::vector<std::unique_ptr<IHitAnimator>> hitAnimators;  // in the order they began
  std::vector<PieceWhorl*> movingPieces;                    // sorted with each step, the lowest first
  bool isProcessing = false;
  bool mayHaveGaps = false;  // it was resumed, and no step has looked for gaps since
  bool processingIsCompleted = false;
  int idleFrames = 0;     // while processing
  int stoppedFrames = 0;  // without a lock since it stopped
  int lockCount = 0;
};

}  // namespace Corvana::Casual
