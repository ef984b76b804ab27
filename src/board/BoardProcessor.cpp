/*
 * Runs the board from a move until it rests. FixedUpdate lets pieces fall, fills gaps and plays
 * hits; Update completes the pieces that have landed and counts quiet frames. Both share
 * movingPieces: Send enters a piece there, and it leaves when its move is completed or cancelled.
 * Initialize has to come first, as the board and its view are null until then.
 */
#include "board/BoardProcessor.h"

#include <algorithm>

#include "board/ILevel.h"
#include "board/PieceQueue.h"
#include "board/PieceSharedBehavior.h"
#include "engine/base/Log.h"
#include "foundation/AppSettings.h"

namespace Corvana::Casual {

void BoardProcessor::Initialize(WhorlBoard& newBoard, WhorlBoardView& newBoardView) {
  board = &newBoard;
  boardView = &newBoardView;
  hitAnimators.clear();
  movingPieces.clear();
  isProcessing = mayHaveGaps = false;
  processingIsCompleted = true;
  idleFrames = stoppedFrames = 0;
  lockCount = 0;  // whoever held one belonged to the last level
  SetCubeSymbols();
}

// --- Playing hits ---------------------------------------------------------------------------------------------------

void BoardProcessor::OnMove(Hit hit) {
  auto animator = makeHitAnimator(std::move(hit));
  animator->ProcessHit();
  hitAnimators.push_back(std::move(animator));
  ResumeBoardProcessing();
}

void BoardProcessor::ResumeBoardProcessing() {
  // Set even while processing already runs: it keeps Update from counting the board as idle until
  // StartPieceMoves has scanned again.
  mayHaveGaps = true;
  if (isProcessing) return;
  if (!board->IsRaisingHit()) StartPieceMoves();  // else with the next step: a hit's pieces stay where it found them
  stoppedFrames = 0;
  isProcessing = true;
  processingIsCompleted = false;
  observers.Raise(&IBoardProcessorObserver::OnProcessingResumed);
}

void BoardProcessor::PlayHits() {
  // An index, because an append during Update may reallocate the vector. After an erase it stays
  // where it is, as the next animator has slid into that place.
  for (size_t i = 0; i < hitAnimators.size();) {  // a special that is struck meanwhile begins at the end of the list
    hitAnimators[i]->Update();
    if (hitAnimators[i]->IsFinished()) {
      hitAnimators.erase(hitAnimators.begin() + static_cast<ptrdiff_t>(i));
    } else {
      ++i;
    }
  }
}

void BoardProcessor::SetCubeSymbols() {
  for (const Hit& group : board->GetGroupsByType(1)) {
    const CubeSymbol symbol = SymbolOfGroup(group.Count(), group.PieceColor());
    for (const Hit::Struck& struck : group.Pieces()) {
      PieceSharedBehavior* view = struck.piece->SharedBehavior();
      if (view && struck.piece->Tag() == "cubePiece") view->SetSymbol(symbol);
    }
  }
}

// Only where cubes may carry specials: these fire as soon as they are free.
void BoardProcessor::ExecuteSpecials() {
  // The board must be at rest before its specials are looked up. The animators added here then
  // hold back the next round until they have finished.
  if (!movingPieces.empty() || !hitAnimators.empty()) return;
  for (Hit& special : board->GetSpecialHits(false)) {
    hitAnimators.push_back(makeHitAnimator(std::move(special)));
    hitAnimators.back()->ProcessHit();
  }
}

// --- The level's clock ----------------------------------------------------------------------------------------------

void BoardProcessor::FixedUpdate() {
  // Outside the test below, so pieces that are still listed keep falling even when processing has
  // stopped.
  MoveFallingPieces();
  if (!isProcessing) return;
  StartPieceMoves();
  PlayHits();
}

void BoardProcessor::Update() {
  if (isProcessing) {
    CompletePieceMoves();
    if (!AppSettings::Current().onlyUnCubedSpecials) ExecuteSpecials();
    // Starting from 0, the first quiet frame makes idleFrames 1 and the second raises Stopped. It
    // is then put back to 1, which marks that a completion is still owed; two more frames without
    // a lock raise Completed. A lock in between halts stoppedFrames but doesn't reset it.
    if (!hitAnimators.empty() || !movingPieces.empty() || mayHaveGaps) {
      idleFrames = 0;
    } else if (++idleFrames > 1) {
      idleFrames = 1;
      isProcessing = false;
      SetCubeSymbols();  // where nothing lands, groups get smaller all the same
      observers.Raise(&IBoardProcessorObserver::OnProcessingStopped);
    }
  } else if (idleFrames > 0 && !IsLocked()) {
    if (++stoppedFrames > 1) {
      idleFrames = stoppedFrames = 0;
      processingIsCompleted = true;
      observers.Raise(&IBoardProcessorObserver::OnProcessingCompleted);
    }
  }
}

// --- Falling pieces -------------------------------------------------------------------------------------------------

// The lowest ones first: a piece must see where the one ahead of it is now, else both would stop for each other.
void BoardProcessor::MoveFallingPieces() {
  std::sort(movingPieces.begin(), movingPieces.end(), [](const PieceWhorl* a, const PieceWhorl* b) {
    return std::pair(a->Row(), a->Column()) < std::pair(b->Row(), b->Column());
  });
  for (PieceWhorl* piece : movingPieces) {
    if (PieceSharedBehavior* view = piece->SharedBehavior()) {
      view->FallOneStep();
    } else if (piece->IsLocked()) {
      // Without a view there is no fall to play. Send has already put such a piece at its
      // destination, so it lands with the next step.
      board->LandPiece(*piece);
    }
  }
}

void BoardProcessor::StartPieceMoves() {
  // Cleared before the scan, so that a resume called during it isn't lost.
  mayHaveGaps = false;
  // From the bottom up, so that one pass sets a whole column moving: once the piece of row 1 has
  // left for row 0, row 1 is empty when the scan gets there, and takes the piece of row 2.
  for (int row = 0; row < board->Rows(); ++row) {
    for (int column = 0; column < board->Columns(); ++column) {
      const BoardPosition position{row, column};
      SquareWhorl* square = board->GetSquare(position);
      if (!square || !square->CanMovePiece() || !square->CanContainPiece()) continue;
      // Send locks the square it fills, so an empty but locked one may already be promised to a
      // piece.
      if (!board->GetPiece(position) && !square->IsLocked()) FillFromAbove(*square);
    }
  }
}

void BoardProcessor::FillFromAbove(SquareWhorl& gap) {
  // Finds the nearest piece above the gap. Missing, invisible and hole squares are passed over:
  // with a gap at 2.4 and a hole at 3.4, the piece standing at 4.4 goes straight to 2.4. Only a
  // search that runs off the top brings a new piece.
  for (BoardPosition above = gap.Position().Above(); above.row < board->Rows(); ++above.row) {
    const SquareWhorl* square = board->GetSquare(above);
    if (!square || square->Tag() == "hole" || square->IsInvisible()) continue;
    if (!square->CanMovePiece() || !square->CanContainPiece()) return;  // it holds up the column
    // A piece still on its way to this square is sent on further down. This must come before the
    // test for a lock, because Send has locked the square for that very piece.
    if (PieceWhorl* coming = square->WaitingForPiece()) return MovePiece(*coming, gap.Position());
    if (square->IsLocked()) return;
    if (PieceWhorl* standing = board->GetPiece(above)) return MovePiece(*standing, gap.Position());
  }
  AddPiece(gap);
}

void BoardProcessor::MovePiece(PieceWhorl& piece, BoardPosition destination) {
  if (!piece.IsComposedPiece()) {
    if (piece.Position() == destination) {
      Log::Warning("MovePiece from and to position are the same: " + destination.Key());
    }
    // Leave looks up the cell by the piece's present position, which Send may change, so it goes
    // first.
    Leave(piece);
    Send(piece, destination);
    return;
  }
  if (!piece.CanMoveComposedPiece(destination)) return;
  // The destination is that of the one part found above the gap. It is turned into the place of
  // the main part, and from there into a target for each part.
  const BoardPosition main = piece.ConvertToPositionToMainPosition(destination);
  const std::vector<PieceWhorl*> parts = piece.GetPieceComposition();
  for (PieceWhorl* part : parts) Leave(*part);  // all of them, before one comes to where another was
  for (PieceWhorl* part : parts) Send(*part, part->ConvertMainToPositionToPosition(main));
}

void BoardProcessor::Leave(PieceWhorl& piece) {
  // A falling piece was taken out of its cell, and another may stand at its position by now; only
  // its own entry may be cleared.
  if (board->GetPiece(piece.Position()) == &piece) board->RemovePiece(piece.Position());
  board->StopWaitingFor(piece);
}

void BoardProcessor::Send(PieceWhorl& piece, BoardPosition destination) {
  // A piece redirected in mid-air is listed already; a second entry would make it fall twice in
  // each step.
  if (!IsListed(piece)) movingPieces.push_back(&piece);
  SquareWhorl& square = *board->GetSquare(destination);
  square.AddLock();
  square.SetWaitingForPiece(&piece);
  if (PieceSharedBehavior* view = piece.SharedBehavior()) {
    view->Move(destination);
  } else {
    piece.SetPosition(destination);
    piece.SetIsMoving(true);
    piece.SetIsLocked(true);
  }
}

void BoardProcessor::AddPiece(SquareWhorl& destination) {
  const BoardPosition position = destination.Position();
  PieceWhorl& piece = ILevel::Current().PieceQueue().Dequeue(position);
  piece.SetID(board->GeneratePieceNumber());
  // Needed before the view places the piece by its position. With 9 rows it starts at row 13: rows
  // 0 to 8 are the board, 9 follows, and 4 are added.
  piece.SetPosition({board->Rows() + kRowsAboveBoard, position.column});
  boardView->AddPiece(piece);
  if (PieceSharedBehavior* view = piece.SharedBehavior()) view->DropIn();
  // Only now, since it corrects the place that the piece has been given.
  KeepDistance(piece, board->GetSquareBelow(position));
  Send(piece, position);
}

void BoardProcessor::KeepDistance(PieceWhorl& piece, const SquareWhorl* below) {
  constexpr float kDistance = AppSettings::kSquareSize + AppSettings::kNewPieceMinimumDistance;
  const PieceWhorl* ahead = below ? below->WaitingForPiece() : nullptr;
  if (!ahead || !ahead->SceneNode() || !piece.SceneNode()) return;
  Vec3 place = piece.SceneNode()->WorldPosition();
  // New pieces of one column start from the same row, so a later one is lifted clear of the one
  // ahead. With a kDistance of 1 and that one at height 12, a piece at 11.5 goes up to 13, while
  // one at 14 stays.
  place.y = std::max(place.y, ahead->SceneNode()->WorldPosition().y + kDistance);
  place.z = BoardView::PieceDepth(place.y);
  piece.SceneNode()->SetWorldPosition(place);
}

void BoardProcessor::CompletePieceMoves() {
  // Collected first, because completing a move erases from movingPieces, which must not happen
  // while a loop runs over it. A piece that has lost its lock counts as landed.
  std::vector<PieceWhorl*> landed;
  for (PieceWhorl* piece : movingPieces) {
    if (!piece->IsLocked()) landed.push_back(piece);
  }
  if (landed.empty()) return;
  for (PieceWhorl* piece : landed) {
    if (IsListed(*piece)) CompleteSinglePieceMove(*piece);  // another's landing may have taken it away
  }
  SetCubeSymbols();
  ILevel::Current().PlaySound("sfx-pieces-fall");
}

void BoardProcessor::CompleteSinglePieceMove(PieceWhorl& piece) {
  std::erase(movingPieces, &piece);
  if (!piece.IsMoving()) return;
  piece.SetIsMoving(false);
  boardView->AddPiece(piece);
  piece.OnMoveCompleted();
  // OnMoveCompleted may have taken the piece away or put another in its cell; then there is
  // nothing to bounce.
  const bool stillLiesThere = board->GetPiece(piece.Position()) == &piece;
  if (PieceSharedBehavior* view = piece.SharedBehavior(); view && stillLiesThere) view->Bounce();
}

void BoardProcessor::ReplaceMovingPiece(PieceWhorl& piece, PieceWhorl& replacement) {
  const auto listed = std::find(movingPieces.begin(), movingPieces.end(), &piece);
  if (listed == movingPieces.end()) {
    Log::Error("ReplaceMovingPiece trying to replace non-existent moving piece: " + std::to_string(piece.ID()));
    return;
  }
  *listed = &replacement;
  replacement.SetID(board->GeneratePieceNumber());
  replacement.SetPosition(piece.Position());
  replacement.SetIsMoving(piece.IsMoving());
  replacement.SetIsLocked(piece.IsLocked());
  if (replacement.SharedBehavior() && piece.SharedBehavior()) {
    replacement.SharedBehavior()->FallOnLike(*piece.SharedBehavior());
  }
  SquareWhorl* square = board->GetSquare(piece.Position());
  // The piece may be in the air or have just landed, so both the waiting square and the cell are
  // checked, and each is handed over only if it names this piece.
  if (square->WaitingForPiece() == &piece) square->SetWaitingForPiece(&replacement);
  if (board->GetPiece(piece.Position()) == &piece) board->ReplacePiece(replacement, piece.Position());
  // Cleared last, as the replacement has copied these states from it above.
  piece.SetIsMoving(false);
  piece.SetIsLocked(false);
  piece.SetIsOnBoard(false);
}

void BoardProcessor::TakeOffBoard(PieceWhorl& piece) {
  // A piece at rest isn't listed, and cancelling it would merely log an error; Leave alone frees
  // its cell.
  if (IsListed(piece)) CancelMovingPiece(piece);
  Leave(piece);
}

void BoardProcessor::CancelMovingPiece(PieceWhorl& piece) {
  if (!IsListed(piece)) {
    Log::Error("CancelMovingPiece trying to cancel non-existent moving piece: " + std::to_string(piece.ID()));
    return;
  }
  // CompletePieceMoves relies on this: it looks again whether a piece is listed before completing
  // it.
  std::erase(movingPieces, &piece);
  Leave(piece);
  piece.SetIsMoving(false);
  piece.SetIsLocked(false);
}

bool BoardProcessor::IsListed(const PieceWhorl& piece) const {
  return std::find(movingPieces.begin(), movingPieces.end(), &piece) != movingPieces.end();
}

}  // namespace Corvana::Casual
