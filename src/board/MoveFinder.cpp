#include "board/MoveFinder.h"

#include "board/ILevel.h"

namespace Corvana::Casual {

namespace {
constexpr int kFramesBeforeSearch = 3;
}

void MoveFinder::Initialize(WhorlBoard& newBoard) {
  board = &newBoard;
  ResetSearch();
  if (isSubscribedAsListener) return;
  ILevel::Current().Attach(*this);
  ILevel::Current().BoardProcessor().Attach(*this);
  isSubscribedAsListener = true;
}

void MoveFinder::SearchSoon() {
  waitingForSearchStart = true;
  frameCount = 0;
}

void MoveFinder::SearchAgain() {
  ResetSearch();
  SearchSoon();
}

void MoveFinder::Update() {
  if (!waitingForSearchStart) return;
  ILevel& level = ILevel::Current();
  const BoardProcessor& processor = level.BoardProcessor();
  const bool isBusy = level.IsLocked() || processor.IsProcessing() || processor.IsLocked() || board->IsLocked();
  if (isBusy || frameCount < kFramesBeforeSearch) {
    ++frameCount;
    return;
  }
  waitingForSearchStart = false;
  Search();
}

// A search that is due is off, too: after a quick tap it would look at a board that is still falling.
void MoveFinder::ResetSearch() {
  waitingForSearchStart = false;
  moves.clear();
  searchCompleted = false;
  noPossibleMovesOnBoard = false;
  hasTriedToGoOn = false;
}

void MoveFinder::Search() {
  if (searchCompleted) return;
  searchCompleted = true;
  moves = GetAvailableMoves();
  if (moves.empty()) GetUnstuck();
  observers.Raise(&IMoveFinderObserver::OnSearchCompleted, moves);
}

// Without cubes a shuffle can't help, but pieces may still be due to fall. If that changes nothing, the level hears of
// it as of any other board without a move.
void MoveFinder::GetUnstuck() {
  ILevel& level = ILevel::Current();
  if (!board->HasPieceWithTag("cubePiece") && !hasTriedToGoOn) {
    hasTriedToGoOn = true;
    searchCompleted = false;
    level.BoardProcessor().ResumeBoardProcessing();
    return;
  }
  noPossibleMovesOnBoard = true;
  level.StartShuffle();
}

std::vector<MoveMessage> MoveFinder::GetAvailableMoves() const {
  const ILevel& level = ILevel::Current();
  std::vector<MoveMessage> found;
  const auto add = [&](Hit& hit) {
    found.push_back(
        {.moveNumber = level.TotalMoveCount(), .hit = std::move(hit), .fromPlayer = level.ActivePlayerId()});
  };
  for (Hit& special : board->GetSpecialHits(true)) add(special);
  for (Hit& group : board->GetGroupsByType(2)) {
    if (group.IsSpecial() || group.IsCube()) add(group);
  }
  return found;
}

}  // namespace Corvana::Casual
