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

constexpr double kSecondsKept = 0.25;

bool IsMove(const Hit& hit) {
  const bool isGroupOfCubes = hit.IsCube() && hit.Count() >= 2;
  return isGroupOfCubes || (hit.IsSpecial() && AppSettings::Current().onlyUnCubedSpecials);
}

// Taps that come too early are a quick player's. Before the first move they were meant for the banner.
bool MayKeepTaps(const LevelPlay& level) {
  const bool isPlayedOn = level.TotalMoveCount() > 0 || level.boosters.IsAnyRunning();
  const bool isAiming = level.boosters.boosterStateMachine.GetCurrentState();
  return level.IsPlaying() && isPlayedOn && !isAiming && !level.CurrentTutorial() && !level.LevelGoalIsReached() &&
         !Game::Instance().ModalIsVisible();
}

const PieceWhorl* TappedPiece(LevelPlay& level) {
  const bool isTapped = PlayerInput::TouchCount() == 1 && PlayerInput::Phase() == TouchPhase::Began;
  if (!isTapped || (!level.TakesTaps() && !MayKeepTaps(level))) return nullptr;
  const std::optional<BoardPosition> cell = level.BoardView().GetSquarePosition(PlayerInput::Position());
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

}  // namespace

// Against a person, a move that begins while pieces still fall would find another board on the other device: there a
// tap waits until all lie.
void StatePlayTurnLocal::UpdateState(IStateMachine&) {
  LevelPlay& level = *Game::Instance().LevelPlay();
  const PieceWhorl* tapped = TappedPiece(level);
  if (tapped) keptPieceId = tapped->ID();
  if (keptPieceId == 0) return;
  if (tapped || level.TakesTaps()) keptUntil = Time::Fixed() + kSecondsKept;
  const bool mayWait = MayKeepTaps(level) && !Time::FixedIsPast(keptUntil);
  if (!Play(level, mayWait) && !mayWait) keptPieceId = 0;
}

bool StatePlayTurnLocal::Play(LevelPlay& level, bool mayWait) {
  const bool needsRest = level.Duel() && level.Duel()->Connection();
  if (!level.TakesTaps() || (needsRest && !level.IsAtRest())) return false;
  const std::optional<BoardPosition> cell = level.Board().FindPiece(keptPieceId);
  if (!cell) return false;  // it falls
  std::optional<Hit> hit = level.Board().FindTapCubesHit(*cell);
  if (hit && !IsMove(*hit) && mayWait && IsAboutToMatch(level.Board(), *cell)) return false;
  keptPieceId = 0;
  if (!hit) return true;
  hit->SetTapPosition(*cell);
  if (IsMove(*hit)) {
    level.RegisterMove(*std::move(hit));
  } else {
    level.RegisterInvalidMove(*hit);
  }
  return true;
}

}  // namespace Corvana::Casual
