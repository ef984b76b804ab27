#include "level/states/StatePlayTurnLocal.h"

#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "foundation/PlayerInput.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

namespace {

bool IsMove(const Hit& hit) {
  const bool isGroupOfCubes = hit.IsCube() && hit.Count() >= 2;
  return isGroupOfCubes || (hit.IsSpecial() && AppSettings::Current().onlyUnCubedSpecials);
}

}  // namespace

void StatePlayTurnLocal::UpdateState(IStateMachine&) {
  LevelPlay& level = *Game::Instance().LevelPlay();
  const bool isTapped = PlayerInput::TouchCount() == 1 && PlayerInput::Phase() == TouchPhase::Began;
  if (!isTapped || !level.TakesTaps()) return;

  const std::optional<BoardPosition> position = level.BoardView().GetSquarePosition(PlayerInput::Position());
  if (!position) return;
  if (const Tutorial* step = level.CurrentTutorial(); step && !step->IsValidTapPosition(*position)) return;
  std::optional<Hit> hit = level.Board().FindTapCubesHit(*position);
  if (!hit) return;
  hit->SetTapPosition(*position);
  if (IsMove(*hit)) {
    level.RegisterMove(*std::move(hit));
  } else {
    level.RegisterInvalidMove(*hit);
  }
}

}  // namespace Corvana::Casual
