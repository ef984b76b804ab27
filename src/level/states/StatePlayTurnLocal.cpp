#include "level/states/StatePlayTurnLocal.h"

#include <algorithm>
#include <array>
#include <optional>
#include <utility>

#include "engine/scene/Time.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "foundation/PlayerInput.h"
#include "level/duel/Duel.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

namespace {

constexpr double kSecondsKept = 0.25;  // while the board is busy

bool IsMove(const Hit& hit) {
  const bool isGroupOfCubes = hit.IsCube() && hit.Count() >= 2;
  return isGroupOfCubes || (hit.IsSpecial() && AppSettings::Current().onlyUnCubedSpecials);
}

// Taps that come too early are a quick player's.
bool MayKeepTaps(const LevelPlay& level) {
  const bool isAiming = level.boosters.boosterStateMachine.GetCurrentState();
  return level.IsPlaying() && !isAiming && !level.CurrentTutorial() && !level.LevelGoalIsReached() &&
         !Game::Instance().ModalIsVisible();
}

// The board takes none for a moment after the banner, which may have gone with this one.
bool IsMeantForBanner(const LevelPlay& level) { return level.TotalMoveCount() == 0 && !level.boosters.IsAnyRunning(); }

const PieceWhorl* TappedPiece(LevelPlay& level) {
  const std::optional<Vec2> tap = PlayerInput::NewTap();
  if (!tap || (!level.TakesTaps() && !MayKeepTaps(level))) return nullptr;
  const std::optional<BoardPosition> cell = level.BoardView().GetSquarePosition(*tap);
  const Tutorial* step = level.CurrentTutorial();
  return !cell || (step && !step->IsValidTapPosition(*cell)) ? nullptr : level.BoardView().GetSeenPiece(*cell);
}

// A cube of its kind is about to land beside it.
bool IsAboutToMatch(const WhorlBoard& board, BoardPosition cell) {
  const PieceWhorl& piece = *board.GetPiece(cell);
  return std::ranges::any_of(std::array{cell.Above(), cell.Below(), cell.Left(), cell.Right()},
                             [&](BoardPosition beside) {
                               const SquareWhorl* square = board.GetSquare(beside);
                               const PieceWhorl* coming = square ? square->WaitingForPiece() : nullptr;
                               return coming && coming->Type() == piece.Type() && piece.Tag() == "cubePiece";
                             });
}

bool IsFalling(const WhorlBoard& board, int pieceId) {
  for (int row = 0; row < board.Rows(); ++row) {
    for (int column = 0; column < board.Columns(); ++column) {
      const PieceWhorl* coming = board.GetSquare({row, column})->WaitingForPiece();
      if (coming && coming->ID() == pieceId) return true;
    }
  }
  return false;
}

}  // namespace

void StatePlayTurnLocal::UpdateState(IStateMachine&) {
  LevelPlay& level = *Game::Instance().LevelPlay();
  if (const PieceWhorl* tapped = TappedPiece(level)) {
    keptPieceId = tapped->ID();
    keptUntil = Time::Fixed() + kSecondsKept;
  } else if (!MayKeepTaps(level)) {
    keptPieceId = 0;
    landingPieceIds.clear();
  }
  if (!level.TakesTaps()) {
    if (IsMeantForBanner(level) || Time::FixedIsPast(keptUntil)) keptPieceId = 0;
    return;
  }
  // Against a person, a move that begins while pieces still fall would find another board on the other device: there
  // the last tap waits until all lie.
  const bool needsRest = level.Duel() && level.Duel()->Connection();
  if (keptPieceId != 0) {
    if (needsRest) landingPieceIds.clear();
    std::erase(landingPieceIds, keptPieceId);
    landingPieceIds.push_back(std::exchange(keptPieceId, 0));
  }
  if (!needsRest || level.IsAtRest()) PlayNext(level);
}

// One in a frame: it may lock the board, or be the last one.
void StatePlayTurnLocal::PlayNext(LevelPlay& level) {
  const WhorlBoard& board = level.Board();
  std::erase_if(landingPieceIds, [&](int id) { return !board.FindPiece(id) && !IsFalling(board, id); });
  for (const int id : std::vector(landingPieceIds)) {
    const std::optional<BoardPosition> cell = board.FindPiece(id);
    std::optional<Hit> hit = cell ? board.FindTapCubesHit(*cell) : std::nullopt;
    const bool isEarly = !cell || (hit && !IsMove(*hit) && IsAboutToMatch(board, *cell));
    if (isEarly && MayKeepTaps(level)) continue;
    std::erase(landingPieceIds, id);
    if (!hit) continue;
    hit->SetTapPosition(*cell);
    return IsMove(*hit) ? level.RegisterMove(*std::move(hit)) : level.RegisterInvalidMove(*hit);
  }
}

}  // namespace Corvana::Casual
