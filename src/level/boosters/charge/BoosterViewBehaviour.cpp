/*
 * Plays the effects of the charge boosters and takes their cells from the board, in steplets that
 * spread over many frames. A booster calls DelayedExecute, is called back once the level is at
 * rest, takes its locks and hands over the target with FinishExecute, which leads to PlayEffect.
 * Each effect then gives things back in a fixed order: ReleaseBoard, ResumeFalling and, except for
 * the hammer, ReleaseLevel.
 */
#include "level/boosters/charge/BoosterViewBehaviour.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "board/GameWorldMaskBehavior.h"
#include "engine/scene/Stillness.h"
#include "foundation/Game.h"
#include "hits/Strikes.h"
#include "level/boosters/BuildLevelBoosters.h"
#include "level/effects/PointTrailBehaviour.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

COMPONENT(BoosterLaserZapperBehaviour)
COMPONENT(BoosterSmallHammerBehaviour)
COMPONENT(BoosterRowBlasterHeroBehaviour)
COMPONENT(BoosterMeteorsBehaviour)
COMPONENT(MeteorBehaviour)

void CollectPiece(BoardPosition cell, bool isHit) {
  ILevel& level = ILevel::Current();
  PieceWhorl* piece = level.Board().GetPiece(cell);
  if (!piece || piece->IsLocked()) return;
  if (isHit) level.Board().RaiseOnHit(Hit(*piece), false);
  // The plain cube must match in full, while a prefix is enough for specials in a cube. With isHit
  // false a piece with another tag is left untouched, which is how the hammer spares blockers.
  if (piece->Tag() == "cubePiece") {
    Collect(*piece);
  } else if (piece->TagStartsWith("cubeSpecial")) {
    UnCube(*piece);
  }
}

void RowShot::PlaceProjectile(Node& projectile, int row) {
  projectile.SetWorldPosition({9, ILevel::Current().BoardView().GetDefaultPiecePosition({row, 0}).y});
}

Steplet RowShot::Fly(Ref<Node> projectile, int row, float lead, std::function<void(BoardPosition)> onCell) {
  constexpr double kSecondsPerColumn = 0.0636;
  const int lastColumn = ILevel::Current().Board().Columns() - 1;
  // The last column is the reference for the lead: 0.9 waits until the projectile is that far past
  // it, -0.9 begins that far before it.
  const Vec3 rowStart = ILevel::Current().BoardView().GetDefaultPiecePosition({row, lastColumn});
  projectile->SetActive(true);
  Tween::Move(*projectile, {-10, rowStart.y}, 1.8f);
  while (projectile->WorldPosition().x + lead > rowStart.x) co_await NextFrame();
  for (int column = lastColumn; column >= 0; --column) {
    onCell({row, column});
    co_await Seconds(kSecondsPerColumn);
  }
}

// --- What all views share -------------------------------------------------------------------------------------------

void BoosterViewBehaviour::Describe(Binder& b) { FIELDS(BoosterViewBehaviour, animator); }

void BoosterViewBehaviour::DelayedExecute(std::function<void()> executeCallback,
                                          std::function<void()> newFinishedCallback) {
  finishedCallback = std::move(newFinishedCallback);
  StartSteplet(WaitForRest(std::move(executeCallback)));
}

bool BoosterViewBehaviour::LevelIsAtRest() const {
  ILevel& level = ILevel::Current();
  return !level.BoardProcessor().IsProcessing() && !level.Board().IsLocked() && !level.IsLocked();
}

// It waits out a pause as well, and doesn't fire once the turn is over.
Steplet BoosterViewBehaviour::WaitForRest(std::function<void()> executeCallback) {
  const LevelPlay& level = *Game::Instance().LevelPlay();
  while (level.IsPaused() || !LevelIsAtRest()) co_await NextFrame();
  // If the turn has ended, the booster is not called back at all, so it takes no locks and none
  // have to be freed.
  if (level.TurnIsOn()) executeCallback();
}

// Behind the settings everything stands still until nobody pauses the level any more. This view does, so it must go on.
void BoosterViewBehaviour::PauseLevel() {
  pause = Game::Instance().LevelPlay()->Pause();
  Stillness::Except(Owner(), true);
}

void BoosterViewBehaviour::FinishExecute(BoardPosition target) {
  targetBoardPosition = target;
  StartSteplet(PlayEffect());
}

void BoosterViewBehaviour::MaskBoard() {
  LevelPlay& level = *Game::Instance().LevelPlay();
  for (int row = 0; row < level.Board().Rows(); ++row) {
    for (int column = 0; column < level.Board().Columns(); ++column) {
      const SquareWhorl* square = level.Board().GetSquare({row, column});
      level.maskWorld->GetSquareMask({row, column})->ConfigureBackground(!square || square->Tag() == "hole");
    }
  }
  level.maskWorld->Show();
}

void BoosterViewBehaviour::CollectPlus(bool isHit) {
  // One reset covers all five cells here, while the row and the meteors reset before each cell.
  // Neighbours beyond the board's edge are passed on too, so CollectPiece relies on GetPiece to
  // give null for them.
  ILevel::Current().PieceCollectManager().Reset();
  const BoardPosition p = targetBoardPosition;
  for (const BoardPosition cell : {p, p.Above(), p.Right(), p.Below(), p.Left()}) CollectPiece(cell, isHit);
}

// Undoes the booster's one board lock and the pause from PauseLevel. The callback comes last, so
// the booster hears of it after both are gone.
void BoosterViewBehaviour::ReleaseBoard() {
  ILevel::Current().Board().RemoveLock();
  pause = nullptr;
  Stillness::Except(Owner(), false);
  if (finishedCallback) finishedCallback();
}

Steplet BoosterViewBehaviour::ResumeFalling() {
  co_await EndOfFrame();
  ILevel::Current().BoardProcessor().ResumeBoardProcessing();
}

// Frees the level lock that Announce took. Until this call the level stays locked although the
// board is free, which holds back the next booster that waits with the base LevelIsAtRest.
void BoosterViewBehaviour::ReleaseLevel() {
  LevelPlay& level = *Game::Instance().LevelPlay();
  if (!level.boosters.boosterStateMachine.GetCurrentState()) {  // else the player aims by now, and the mask is theirs
    level.maskWorld->Hide();
    level.maskWorld->Reset();
  }
  level.RemoveLock();
}

// --- The laser zapper -----------------------------------------------------------------------------------------------

void BoosterLaserZapperBehaviour::Describe(Binder& b) {
  BoosterViewBehaviour::Describe(b);
  FIELDS(BoosterLaserZapperBehaviour, laserZapper, laserTrail, waitBeforeFire, waitBeforeFireHits, waitBeforeDisappear);
}

Steplet BoosterLaserZapperBehaviour::PlayEffect() {
  const Vec3 target = ILevel::Current().BoardView().GetDefaultPiecePosition(targetBoardPosition);
  const Vec3 way = target - laserZapper->WorldPosition();
  MaskBoard();
  // The gun points right at 0 degrees: a target 3 units to the left and 3 up gives atan2(3, -3),
  // which is 135 degrees.
  laserZapper->SetRotation(Quaternion::Degrees(std::atan2(way.y, way.x) * 180 / std::numbers::pi_v<float>));
  animator->PlayFromStart("Appear");
  co_await Seconds(waitBeforeFire);
  animator->Play("Fire");
  laserTrail->SetActive(true);
  Tween::Move(*laserTrail, target, waitBeforeFireHits);
  co_await Seconds(waitBeforeFireHits);
  co_await EndOfFrame();
  CollectPlus(true);
  ReleaseBoard();
  co_await ResumeFalling();
  co_await Seconds(waitBeforeDisappear);
  laserTrail->SetActive(false);
  // Back to its own origin, or the next shot would start from this target.
  laserTrail->SetPosition({});
  animator->Play("Disappear");
  ReleaseLevel();
}

// --- The hammer -----------------------------------------------------------------------------------------------------

void BoosterSmallHammerBehaviour::Describe(Binder& b) {
  BoosterViewBehaviour::Describe(b);
  OPERATIONS(BoosterSmallHammerBehaviour, FinishExecuteAnimCallback);
}

// Ignores the level lock, unlike the base: a hammer may start while another effect has freed the
// board but not yet the level.
bool BoosterSmallHammerBehaviour::LevelIsAtRest() const {
  return !ILevel::Current().BoardProcessor().IsProcessing() && !ILevel::Current().Board().IsLocked();
}

void BoosterSmallHammerBehaviour::Idle() {
  blow.Stop();  // the last blow would put the hammer away in the middle of this one
  animator->PlayFromStart("Idle");
}

// Starts only the clip. The clip calls FinishExecuteAnimCallback when the blow lands, and that
// starts PlayEffect.
void BoosterSmallHammerBehaviour::FinishExecute(BoardPosition target) {
  targetBoardPosition = target;
  animator->PlayFromStart("Activate");
}

// There is no ReleaseLevel at the end, since BoosterSmallHammer locks only the board.
Steplet BoosterSmallHammerBehaviour::PlayEffect() {
  co_await Seconds(0.2);
  CollectPlus(false);
  ReleaseBoard();
  co_await ResumeFalling();
  co_await Seconds(2.3);
  Owner().SetActive(false);
}

// --- The row blaster hero -------------------------------------------------------------------------------------------

void BoosterRowBlasterHeroBehaviour::Created() {
  projectileSceneNode = &MakeInLevelWorld("boosterRowBlasterProjectile", "boosters/boosterrowblaster");
  projectileSceneNode->SetActive(false);
}

Steplet BoosterRowBlasterHeroBehaviour::PlayEffect() {
  MaskBoard();
  animator->PlayFromStart("Appear");
  RowShot::PlaceProjectile(*projectileSceneNode, targetBoardPosition.row);
  co_await Seconds(1.55);
  // Runs beside this steplet, which goes on at once to free the board. The node is switched off
  // after 1.3, 0.4 and 0.5 seconds, 2.2 in all, when the 1.8 second flight is over.
  StartSteplet(RowShot::Fly(projectileSceneNode, targetBoardPosition.row, -0.9f, [](BoardPosition cell) {
    ILevel::Current().PieceCollectManager().Reset();
    CollectPiece(cell);
  }));
  ReleaseBoard();
  co_await Seconds(1.3);
  co_await ResumeFalling();
  co_await Seconds(0.4);
  ReleaseLevel();
  co_await Seconds(0.5);
  projectileSceneNode->SetActive(false);
}

// --- The meteors ----------------------------------------------------------------------------------------------------

// With fewer cubes than meteors, some meteors stay away.
std::vector<BoardPosition> BoosterMeteorsBehaviour::ChooseSquares(size_t count) const {
  WhorlBoard& board = ILevel::Current().Board();
  size_t cubes = 0;
  for (int row = 0; row < board.Rows(); ++row) {
    for (int column = 0; column < board.Columns(); ++column) {
      const PieceWhorl* piece = board.GetPiece({row, column});
      if (piece && piece->TagStartsWith("cube")) ++cubes;
    }
  }
  // The target serves only as a seed and need not be hit itself. Row 2, column 3 gives 5, as does
  // row 3, column 2, so both lead to the same draws on the same board.
  board.Random().Reinitialise(targetBoardPosition.column + targetBoardPosition.row);
  std::vector<BoardPosition> squares;
  // Repeated draws are thrown away, so the goal must not exceed the number of cubes: with 3 cubes
  // and 5 meteors, a goal of 5 would never be reached.
  while (squares.size() < std::min(count, cubes)) {
    const std::optional<BoardPosition> drawn = board.GetRandomPosition(true);
    if (drawn && std::ranges::find(squares, *drawn) == squares.end()) squares.push_back(*drawn);
  }
  return squares;
}

Steplet BoosterMeteorsBehaviour::PlayEffect() {
  constexpr double kSecondsApart = 0.1;
  std::vector<MeteorBehaviour*> meteors;
  Owner().Each<MeteorBehaviour>([&](MeteorBehaviour& meteor) { meteors.push_back(&meteor); });
  MaskBoard();
  const std::vector<BoardPosition> squares = ChooseSquares(meteors.size());
  for (size_t i = 0; i < squares.size(); ++i) {
    meteors[i]->Appear();
    co_await Seconds(kSecondsApart);
  }
  for (size_t i = 0; i < squares.size(); ++i) {
    meteors[i]->Fall(squares[i]);
    co_await Seconds(kSecondsApart);
  }
  // The last meteor began to fall 0.1 seconds ago and needs 0.73, so it has landed by the end of
  // this wait. Keep this in step with the duration in Fall.
  co_await Seconds(0.73);
  ReleaseBoard();
  co_await ResumeFalling();
  co_await Seconds(0.4);
  ReleaseLevel();
}

void MeteorBehaviour::Describe(Binder& b) { FIELDS(MeteorBehaviour, animator); }

void MeteorBehaviour::Appear() {
  returning.Stop();  // a second volley may come before it has gone back
  Owner().SetWorldPosition(startPosition);
  animator->PlayFromStart("Appear");
}

void MeteorBehaviour::Fall(BoardPosition destination) {
  ILevel& level = ILevel::Current();
  const Vec3 end = level.BoardView().GetDefaultPiecePosition(destination);
  animator->Play("Falling");
  Tween::Along(Owner(), PointTrailBehaviour::LocalPath(Owner().WorldPosition(), end, destination), 0.73f)
      .By(Ease::InCubic)
      .Then([this, &level, destination] {
        level.PieceCollectManager().Reset();
        CollectPiece(destination);
        level.ShakeCamera(3, 0.2f, 0.35f);
        animator->Play("Impact");
        returning = StartSteplet(DelayedReturn());
      });
}

Steplet MeteorBehaviour::DelayedReturn() {
  co_await Seconds(1);
  Owner().SetWorldPosition(startPosition);
}

}  // namespace Corvana::Casual
