/*
 * Keeps a piece's state and passes what strikes it on to its observers. Real hits are told first
 * and then remembered by id until the next move, the end of the turn or a reset. Hits that are
 * only thought of go through AskFirstObserver and RollBackObservers and leave no trace in that
 * memory. For pieces that cover several cells, it works out whether all the parts can be collected
 * or can fall together.
 */
#include "board/PieceWhorl.h"

#include <algorithm>

#include "board/ILevel.h"
#include "board/PieceSharedBehavior.h"
#include "board/WhorlBoard.h"
#include "engine/base/Log.h"

namespace Corvana::Casual {

namespace {

bool Has(const std::vector<int>& ids, int id) { return std::find(ids.begin(), ids.end(), id) != ids.end(); }

}  // namespace

PieceWhorl::PieceWhorl(std::string type, Node* sceneNode) {
  SetType(std::move(type));
  SetSceneNode(sceneNode);
  if (sceneNode) sharedBehavior = sceneNode->Get<PieceSharedBehavior>();
}

PieceWhorl::~PieceWhorl() = default;

// Colour, shuffling, composition and the offset within it are left alone, so whoever reuses the
// piece gets them as they were. Leaving the level's events goes through the current level, so the
// reset must come while that is still the one the piece listens to.
void PieceWhorl::ResetState() {
  DetachAll();
  DetachFromLevelPlay();
  SetIsOnBoard(false);
  multiplier = previousMultiplier = 1;
  isMoving = isLocked = false;
  ClearProcessedHitsAndSpecials();
}

std::string_view PieceWhorl::PieceColorName() const {
  constexpr std::string_view kNames[] = {"Red", "Yellow", "Green", "Blue", "Purple"};
  // Colour 3 reads entry 2, "Green". Colours 0 and 6 are valid for a piece but have no name here.
  return pieceColor >= 1 && pieceColor <= 5 ? kNames[pieceColor - 1] : "Unknown color";
}

void PieceWhorl::SetMultiplier(int value) {
  // Each call shifts the values, even with an unchanged one: after 2 is set twice on a new piece,
  // the previous multiplier is 2 and no longer 1.
  previousMultiplier = multiplier;
  multiplier = value;
}

// --- Hits -----------------------------------------------------------------------------------------------------------

void PieceWhorl::OnHit(const Hit& hit, float delay) {
  // An observer that asks HasProcessedHit during this call must still hear no for a new hit;
  // registering it first would make every hit look like a repeat.
  observers.Raise(&IPieceObserver::OnHit, hit, delay);
  RegisterHit(hit);
}

void PieceWhorl::OnAdjacentHit(const Hit& hit, float delay) {
  observers.Raise(&IPieceObserver::OnAdjacentHit, hit, delay);
  RegisterHit(hit);
}

void PieceWhorl::OnMoveCompleted() {
  observers.Raise([this](IPieceObserver& observer) { observer.OnMoveCompleted(*this); });
}

void PieceWhorl::RegisterHit(const Hit& hit) {
  if (HasProcessedHit(hit)) return;
  processedHitIds.push_back(hit.Id());
  const int source = hit.SpecialSourceID();
  // Only sources above 0 are remembered as specials. Hits 12 and 13 from special 7 leave two hit
  // ids but a single 7.
  if (source > 0 && !HasProcessedSpecial(source)) processedSpecialIds.push_back(source);
}

bool PieceWhorl::HasProcessedHit(const Hit& hit) const { return Has(processedHitIds, hit.Id()); }

bool PieceWhorl::HasProcessedSpecial(int specialSourceId) const { return Has(processedSpecialIds, specialSourceId); }

void PieceWhorl::ClearProcessedHitsAndSpecials() {
  processedHitIds.clear();
  processedSpecialIds.clear();
}

// --- Hits that are only thought of ----------------------------------------------------------------------------------

void PieceWhorl::ReportSeveralObservers(std::string_view operation) const {
  Log::Error("Fatal error: more than 1 IPieceObserver which does not work for " + std::string(operation) +
             ". Piece ID: " + std::to_string(ID()));
}

// Only one answer can be returned, so the first observer is asked and the others are merely
// counted for the log. Without observers the answer is empty.
std::optional<HiddenHitResult> PieceWhorl::AskFirstObserver(Question question, std::string_view name, const Hit& hit) {
  std::optional<HiddenHitResult> answer;
  int count = 0;
  observers.Raise([&](IPieceObserver& observer) {
    if (count++ == 0) answer = (observer.*question)(hit);
  });
  if (count > 1) ReportSeveralObservers(name);
  return answer;
}

// Unlike the question, the rollback goes to every observer; the count only serves the log.
void PieceWhorl::RollBackObservers(Rollback rollback, std::string_view name, const Hit& hit) {
  int count = 0;
  observers.Raise([&](IPieceObserver& observer) {
    ++count;
    (observer.*rollback)(hit);
  });
  if (count > 1) ReportSeveralObservers(name);
}

std::optional<HiddenHitResult> PieceWhorl::OnHiddenHit(const Hit& hit) {
  return AskFirstObserver(&IPieceObserver::OnHiddenHit, "OnHiddenHit", hit);
}
std::optional<HiddenHitResult> PieceWhorl::OnHiddenAdjacentHit(const Hit& hit) {
  return AskFirstObserver(&IPieceObserver::OnHiddenAdjacentHit, "OnHiddenAdjacentHit", hit);
}
void PieceWhorl::OnRollbackHiddenHit(const Hit& hit) {
  RollBackObservers(&IPieceObserver::OnRollbackHiddenHit, "OnRollbackHiddenHit", hit);
}
void PieceWhorl::OnRollbackHiddenAdjacentHit(const Hit& hit) {
  RollBackObservers(&IPieceObserver::OnRollbackHiddenAdjacentHit, "OnRollbackHiddenAdjacentHit", hit);
}

// --- Level events ---------------------------------------------------------------------------------------------------

void PieceWhorl::ListenToLevelPlay() {
  // The flag keeps a repeated call from attaching the piece twice, and lets DetachFromLevelPlay be
  // called at any time.
  if (!mustListenToLevelPlay || isListeningToLevelPlay) return;
  ILevel::Current().Attach(*this);
  isListeningToLevelPlay = true;
}

void PieceWhorl::DetachFromLevelPlay() {
  if (!isListeningToLevelPlay) return;
  ILevel::Current().Detach(*this);
  isListeningToLevelPlay = false;
}

// --- Pieces that cover several cells --------------------------------------------------------------------------------

bool PieceWhorl::CanCollectComposedPiece() const {
  const WhorlBoard& board = ILevel::Current().Board();
  const auto& parts = GetPieceComposition();
  // True for a piece without a composition, as there is no part to refuse.
  return std::all_of(parts.begin(), parts.end(), [&](const PieceWhorl* part) {
    const SquareWhorl* square = board.GetSquare(part->Position());
    return square && square->CanCollectPiece();
  });
}

bool PieceWhorl::CanMoveComposedPiece(BoardPosition toPosition) const {
  // The wish is given for this part, so it is first turned into a place for the main piece and
  // from there into one for each part. If this part has row offset 1 and is to reach row 3, the
  // main piece goes to row 2; a part with offset 0 that now lies in row 4 has rows 3 and 2
  // checked.
  const BoardPosition main = ConvertToPositionToMainPosition(toPosition);
  for (const PieceWhorl* part : GetPieceComposition()) {
    const BoardPosition destination = part->ConvertMainToPositionToPosition(main);
    for (int row = part->Row() - 1; row >= destination.row; --row) {
      // Holes may be passed on the way, but no part may come to rest in one.
      if (!PositionCanReceivePiece({row, destination.column}, row != destination.row)) return false;
    }
  }
  return true;
}

bool PieceWhorl::PositionCanReceivePiece(BoardPosition position, bool ignoreHoles) const {
  const WhorlBoard& board = ILevel::Current().Board();
  const SquareWhorl* square = board.GetSquare(position);
  if (!square) return false;
  if (square->Tag() == "hole") return ignoreHoles;
  if (!square->CanMovePiece() || !square->CanContainPiece()) return false;

  const auto isOwnPart = [&](const PieceWhorl* piece) {
    const auto& parts = GetPieceComposition();
    return std::find(parts.begin(), parts.end(), piece) != parts.end();
  };
  // A piece on its way decides before the lock and the standing piece are looked at: the cell is
  // free for its own composition and taken for others.
  if (const PieceWhorl* coming = square->WaitingForPiece()) return isOwnPart(coming);
  if (square->IsLocked()) return false;
  const PieceWhorl* standing = board.GetPiece(position);
  // A part of the same composition is no obstacle, since it falls along and leaves the cell.
  return !standing || isOwnPart(standing);
}

}  // namespace Corvana::Casual
