/*
 * Connects the charge boosters to their views: Execute keeps the target and asks the view to wait,
 * and DelayedExecuteCallback runs once the level is at rest. There the laser and the meteors pause
 * the level, lock board and level once each, and pass the target on. The view frees those locks as
 * its effect ends, so what is locked here must match what its PlayEffect releases.
 */
#include "level/boosters/charge/ChargeBoosters.h"

#include "engine/motion/Tween.h"
#include "foundation/Game.h"
#include "level/boosters/BuildLevelBoosters.h"
#include "level/boosters/charge/BoosterAppearEffectsBehaviour.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

Vec3 AbstractBooster::StartPosition() {
  CameraUtil& camera = Game::Instance().CameraUtil();
  // The bounds are determined anew before they are read. With the lower edge at -8 the result is
  // -8.5.
  camera.DetermineScreenBounderies();
  return {0, camera.ScreenBounderyLowerRight().y - 0.5f};
}

// --- What all share -------------------------------------------------------------------------------------------------

std::optional<BoardPosition> ChargeBooster::ChooseTarget() const {
  return ILevel::Current().Board().GetRandomPosition(true);
}

bool ChargeBooster::Execute() {
  const std::optional<BoardPosition> target = ChooseTarget();
  if (target) Execute(*target);
  return target.has_value();
}

void ChargeBooster::Execute(BoardPosition target) {
  targetBoardPosition = target;
  // Both callbacks come frames later, hence WhileAlive. The second one is called by the view's
  // ReleaseBoard.
  behaviour->DelayedExecute(WhileAlive(this, [this] { DelayedExecuteCallback(); }),
                            WhileAlive(this, [this] { FinishExecute(); }));
}

void ChargeBooster::Announce(std::string_view sound) {
  LevelPlay& level = *Game::Instance().LevelPlay();
  level.PlaySound(sound);
  level.Board().AddLock();
  level.AddLock();
  level.RegisterBooster(targetBoardPosition);
  if (level.boosters.boosterAppearEffects) level.boosters.boosterAppearEffects->Show();
}

// --- Each of them ---------------------------------------------------------------------------------------------------

BoosterLaserZapper::BoosterLaserZapper() {
  behaviour = MakeInLevelWorld("boosterLaserZapper").Get<BoosterViewBehaviour>();
}

// Who is still learning to use boosters is shown how it frees a special from its cube.
std::optional<BoardPosition> BoosterLaserZapper::ChooseTarget() const {
  constexpr int kBoosterUseTutorial = 2;
  ILevel& level = ILevel::Current();
  if (level.CompletedTutorial(kBoosterUseTutorial) || !level.LocalPlayerIsActive())
    return ChargeBooster::ChooseTarget();
  // Goes column by column, so a special at row 5, column 1 is taken before one at row 0, column 3.
  // Without any special the choice is random, as for everyone else.
  for (int column = 0; column < level.Board().Columns(); ++column) {
    for (int row = 0; row < level.Board().Rows(); ++row) {
      const PieceWhorl* piece = level.Board().GetPiece({row, column});
      if (piece && piece->TagStartsWith("cubeSpecial")) return piece->Position();
    }
  }
  return ChargeBooster::ChooseTarget();
}

void BoosterLaserZapper::DelayedExecuteCallback() {
  behaviour->PauseLevel();
  Announce("sfx-booster-execute");
  behaviour->FinishExecute(targetBoardPosition);
}

BoosterMeteors::BoosterMeteors() {
  behaviour = MakeInLevelWorld("BoosterMeteors", "boosters/boostermeteors").Get<BoosterViewBehaviour>();
}

void BoosterMeteors::DelayedExecuteCallback() {
  behaviour->PauseLevel();
  Announce("sfx-meteors");
  behaviour->FinishExecute(targetBoardPosition);
}

// Leaves `behaviour` unset, so the base Execute, which needs it, must not run for this booster;
// its own override only stores the target.
BoosterRowBlasterHero::BoosterRowBlasterHero() { MakeInLevelWorld("friend", "global"); }

void BoosterRowBlasterHero::DelayedExecuteCallback() { Announce("sfx-rowblaster"); }

BoosterSmallHammer::BoosterSmallHammer() {
  behaviour = MakeInLevelWorld("boosterSmallHammer").Get<BoosterViewBehaviour>();
  behaviour->Owner().SetActive(false);
}

void BoosterSmallHammer::Execute(BoardPosition target) {
  Node& hammer = behaviour->Owner();
  if (!hammer.IsActive()) hammer.SetWorldPosition({5000, 5000});  // out of sight while it waits
  hammer.SetActive(true);
  ChargeBooster::Execute(target);
}

void BoosterSmallHammer::DelayedExecuteCallback() {
  constexpr float kSecondsPerUnit = 0.052f;
  LevelPlay& level = *Game::Instance().LevelPlay();
  // Only the board is locked, not the level, for the hammer's PlayEffect calls ReleaseBoard but
  // not ReleaseLevel.
  level.Board().AddLock();
  behaviour->PauseLevel();
  level.boosters.boosterBackground->SetActive(true);
  level.RegisterBooster(targetBoardPosition);

  Node& hammer = behaviour->Owner();
  hammer.SetWorldPosition(StartPosition());
  hammer.Get<BoosterSmallHammerBehaviour>()->Idle();
  const Vec3 target = level.BoardView().GetDefaultPiecePosition(targetBoardPosition);
  // The speed is the same for near and far targets on average: 5 units take 0.26 seconds.
  const float distance = Vec3((target - hammer.WorldPosition()).Flat()).Length();
  // The present scale is read here, before the next tween enlarges the hammer. It grows to 1.7 for
  // 0.18 seconds, then shrinks back to this scale in 0.2.
  Tween::Scale(hammer, hammer.Scale(), 0.2f).After(0.18f);
  Tween::Scale(hammer, 1.7f, 0.18f);
  Tween::Move(hammer, target, distance * kSecondsPerUnit)
      .By(Ease::InOutQuad)
      .Then([view = behaviour, cell = targetBoardPosition] { view->FinishExecute(cell); });
}

void BoosterSmallHammer::FinishExecute() { Game::Instance().LevelPlay()->boosters.boosterBackground->SetActive(false); }

}  // namespace Corvana::Casual
