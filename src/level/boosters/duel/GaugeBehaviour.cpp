/*
 * Counts collected stars up to a full gauge, then fires a star at a random cell of the board.
 * Charge takes the input away and locks both the level and the board processor, and Discharge,
 * which runs over many frames, hands them back once the blast has played out. Between them,
 * DeliverStar launches the flight and Land, called at its end, strikes the cells. The flag
 * starIsFlying tells Discharge that the star is still on its way.
 */
#include "level/boosters/duel/GaugeBehaviour.h"

#include "board/PieceCollectManager.h"
#include "board/PieceResources.h"
#include "board/WhorlBoardView.h"
#include "engine/motion/Tween.h"
#include "foundation/Game.h"
#include "hits/Strikes.h"
#include "level/boosters/BuildLevelBoosters.h"
#include "level/play/LevelPlay.h"
#include "pieces/PieceEffectBehavior.h"

namespace Corvana::Casual {

COMPONENT(GaugeBehaviour)

namespace {

LevelPlay& Playing() { return *Game::Instance().LevelPlay(); }

// Four cells at some distance first, then the block around the star.
void ExplodePiecesInRange(BoardPosition target) {
  // One id for all thirteen strikes marks them as one source. For a target of row 4, column 4 the
  // far cells are {6,4}, {2,4}, {4,6} and {4,2}, then come rows 3 to 5 of columns 3 to 5. Cells
  // beyond the edge are not filtered out here.
  constexpr int kStarSourceId = 9995;
  Playing().PieceCollectManager().Reset();
  for (const BoardPosition away : {BoardPosition{2, 0}, {-2, 0}, {0, 2}, {0, -2}}) Strike(target + away, kStarSourceId);
  for (int row = -1; row <= 1; ++row) {
    for (int column = -1; column <= 1; ++column) Strike(target + BoardPosition{row, column}, kStarSourceId);
  }
}

// The curve depends on where the target lies, and its bend grows with the distance d. On a board
// of nine columns, column 5 counts as right (10 >= 9): with d = 18 the path leaves 2 units to the
// left and comes in from 1 unit left of the target and about 2.6 below it.
Bezier FlightPath(Vec3 start, Vec3 end, BoardPosition cell) {
  const WhorlBoard& board = Playing().Board();
  const float d = (end - start).Length();
  if (cell.column * 2 >= board.Columns()) {
    return {start, {start.x - d / 9, start.y}, {end.x - d / 18, end.y - d / 7}, end};
  }
  const Vec2 handle = cell.row * 2 <= board.Rows() ? Vec2{d / 18, d / 16} : Vec2{d / 9, d / 7};
  return {start, start.Flat() + handle, {end.x + handle.x, end.y - handle.y}, end};
}

}  // namespace

void GaugeBehaviour::Describe(Binder& b) { FIELDS(GaugeBehaviour, animator, gaugeFill, gaugeIcon, gaugeBackground); }

// The gauge can appear in the middle of a turn, so it sets its picture now and does not wait for
// the next OnTurnStarted.
void GaugeBehaviour::Created() {
  Playing().Attach(*this);
  SelectActivePlayerBackground();
  UpdateGauge();
}

void GaugeBehaviour::SetCurrentCharge(int charge) {
  currentCharge = charge;
  UpdateGauge();
}

void GaugeBehaviour::UpdateGauge() {
  // Both are cast, since whole numbers would give 0 until the gauge is full; 3 of 5 gives 0.6.
  // maxCharge must not be 0.
  gaugeFill->fillAmount = static_cast<float>(currentCharge) / static_cast<float>(maxCharge);
}

void GaugeBehaviour::SelectActivePlayerBackground() {
  const bool isLocal = Playing().LocalPlayerIsActive();
  gaugeBackground->SetSprite(
      PieceResources::GetSprite(isLocal ? "footer-gauge-base-local" : "footer-gauge-base-remote"));
}

void GaugeBehaviour::Show() { StartSteplet(AppearSoon()); }

Steplet GaugeBehaviour::AppearSoon() {
  co_await Seconds(0.2);
  animator->Play("Appear");
}

// --- Charging and firing --------------------------------------------------------------------------------------------

void GaugeBehaviour::Charge() {
  if (currentCharge >= maxCharge) return;
  SetCurrentCharge(currentCharge + 1);
  if (currentCharge < maxCharge) {
    Playing().PlaySound("sfx-star-collected");
    animator->PlayFromStart("Increase");
    return;
  }
  // These are undone in different places: input and the level's lock at the end of Discharge, the
  // processor's lock in Land, or in Discharge if there is no target.
  Playing().DisableUserInput();
  Playing().AddLock();
  Playing().BoardProcessor().AddLock();
  StartSteplet(Discharge());
}

Steplet GaugeBehaviour::Discharge() {
  LevelPlay& level = Playing();
  if (level.BoardProcessor().IsProcessing()) {
    level.PlaySound("sfx-star-collected");
    animator->PlayFromStart("Increase");
    while (level.BoardProcessor().IsProcessing()) co_await NextFrame();
  }
  level.PlaySound("sfx-star-collected-full");
  animator->PlayFromStart("Full");
  co_await Seconds(1);
  // Without a target the charge is left as it is, and OnTurnEnded empties it.
  if (DeliverStar()) {
    level.PlaySound("sfx-star-booster-executed");
    animator->PlayFromStart("Discharge");
    // This is shorter than the flight of 0.75 seconds, so the gauge is emptied before the star
    // lands.
    co_await Seconds(0.66);
    SetCurrentCharge(0);
  } else {
    level.BoardProcessor().RemoveLock();
  }
  while (starIsFlying || level.BoardProcessor().IsProcessing()) co_await NextFrame();
  level.EnableUserInput();
  level.RemoveLock();
}

bool GaugeBehaviour::DeliverStar() {
  constexpr float kFlightSeconds = 0.75f;
  LevelPlay& level = Playing();
  const std::optional<BoardPosition> target = level.Board().GetRandomPosition(true, level.Random());
  if (!target) return false;
  starIsFlying = true;
  Node& star = MakeInLevelWorld("gaugeStar");
  const Vec3 start = StarPosition().Flat();
  star.SetWorldPosition(start);
  Tween::Scale(star, 2.8f, kFlightSeconds / 2);
  Tween::Scale(star, 2, kFlightSeconds / 2).After(kFlightSeconds / 2);
  const Vec3 end = level.BoardView().GetDefaultPiecePosition(*target);
  // The cell is copied, as the local target is gone by the time the star lands; the node lives
  // until Land destroys it.
  Tween::Along(star, FlightPath(start, end, *target), kFlightSeconds)
      .By(Ease::InOutQuad)
      .Then([this, &star, cell = *target] { Land(star, cell); });
  return true;
}

void GaugeBehaviour::Land(Node& star, BoardPosition cell) {
  LevelPlay& level = Playing();
  star.Destroy();
  ExplodePiecesInRange(cell);
  PieceEffectBehavior::Explode("starBlockerExplosionFX", level.BoardView().GetDefaultPiecePosition(cell));
  level.ShakeCamera(2.6f, 0.22f, 0.46f);
  // The lock goes first, so that the processor can work when it is resumed. Discharge then waits
  // for what the blast sets off.
  level.BoardProcessor().RemoveLock();
  level.BoardProcessor().ResumeBoardProcessing();
  starIsFlying = false;
}

}  // namespace Corvana::Casual
