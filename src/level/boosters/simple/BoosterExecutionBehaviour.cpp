/*
 * Plays a booster's effect and times its strikes to the picture. Execute stores the target and
 * starts Run, which plays the animation and waits for the DelayedExecute of the booster at hand.
 * That one strikes through ExplodePiece, where the first strike that is allowed also pays, and
 * must end with ReleaseBoard, because the board's lock was set while aiming. The squares that were
 * struck stay busy in affectedSquares until they are released.
 */
#include "level/boosters/simple/BoosterExecutionBehaviour.h"

#include <cmath>
#include <numbers>

#include "foundation/Game.h"
#include "hits/Strikes.h"
#include "level/play/LevelPlay.h"
#include "platform/analytics/FirebaseHelper.h"
#include "rewards/stock/SimpleBoosterCollection.h"

namespace Corvana::Casual {

COMPONENT(Booster1ExecutionBehaviour)
COMPONENT(Booster2ExecutionBehaviour)
COMPONENT(Booster3ExecutionBehaviour)

namespace {

// All are below 10000, so that adding whole multiples of it for later uses keeps them apart. The
// two cars have an id each, so the cell where their ways cross is hit by two sources.
constexpr int kArrowSourceId = 9991, kPotionSourceId = 9992, kRowCarSourceId = 9931, kColumnCarSourceId = 9932;

Vec3 PlaceOfCell(BoardPosition cell) { return ILevel::Current().BoardView().GetDefaultPiecePosition(cell); }

}  // namespace

// The block has (2 * radius + 1) squared cells: 9 for a radius of 1, 25 for 2. It is not cut at
// the edge: around {0, 3} with radius 1 it begins at {-1, 2}, so callers have to cope with cells
// off the board.
std::vector<BoardPosition> CellsAround(BoardPosition centre, int radius) {
  std::vector<BoardPosition> cells;
  for (int row = -radius; row <= radius; ++row) {
    for (int column = -radius; column <= radius; ++column) cells.push_back(centre + BoardPosition{row, column});
  }
  return cells;
}

// --- All three ------------------------------------------------------------------------------------------------------

void BoosterExecutionBehaviour::Describe(Binder& b) { FIELDS(BoosterExecutionBehaviour, animator); }

// The same object serves one use after another, so isPaid is cleared before the steplet starts;
// else a second use would be free.
void BoosterExecutionBehaviour::Execute(int newBoosterId, BoardPosition target) {
  boosterId = newBoosterId;
  isPaid = false;
  targetPosition = target;
  StartSteplet(Run());
}

Steplet BoosterExecutionBehaviour::Run() {
  animator->PlayFromStart("Execute");
  co_await DelayedExecute();
  // Cleared only when the whole effect is over. Until then ButtonSimpleBoosterBehaviour refuses to
  // start another booster.
  Game::Instance().LevelPlay()->boosters.boosterExecutionIsInProgress = false;
}

void BoosterExecutionBehaviour::Pay() {
  LevelPlay& level = *Game::Instance().LevelPlay();
  SimpleBoosterCollection& stock = *Game::Instance().SimpleBoosterCollection();
  isPaid = true;
  // Takes the count before it is raised: 0 for the first use, 1 for the second. Ids start at 1 and
  // the list at 0.
  use = level.boosterUses.at(boosterId - 1)++;
  stock.RemoveBooster(boosterId, 1);
  stock.Save();
  level.Raise(&ILevelPlayObserver::OnBooster, boosterId);
  FirebaseHelper::LogBoosterUsedEvent(boosterId);
}

// A blocker takes one hit from each source between two moves, so each use is a source of its own. If the level was won
// or left while the booster was on its way, nothing happens, and the player keeps it.
void BoosterExecutionBehaviour::ExplodePiece(BoardPosition cell, int sourceId) {
  // The third potion of a level strikes as 9992 + 2 * 10000 = 29992.
  constexpr int kSourceIdsPerUse = 10000;
  const LevelPlay& level = *Game::Instance().LevelPlay();
  // Asked only before payment: once the booster is paid for, its remaining cells are struck even
  // if an earlier one has reached the goal.
  if (!isPaid && (!level.TurnIsOn() || level.LevelGoalIsReached())) return;
  // Has to come before the strike, since it sets the use that goes into the source id.
  if (!isPaid) Pay();
  ILevel::Current().PieceCollectManager().Reset();
  Strike(cell, sourceId + use * kSourceIdsPerUse);
  affectedSquares.Add(cell);
}

// Needed once for each use, also when nothing was struck, as it gives back the lock that
// StateBoosterSelectTarget::Enter took. Processing resumes last, when squares and board are free.
void BoosterExecutionBehaviour::ReleaseBoard() {
  affectedSquares.Release();
  ILevel::Current().Board().RemoveLock();
  ILevel::Current().BoardProcessor().ResumeBoardProcessing();
}

// --- The bow --------------------------------------------------------------------------------------------------------

void Booster1ExecutionBehaviour::Describe(Binder& b) {
  BoosterExecutionBehaviour::Describe(b);
  FIELDS(Booster1ExecutionBehaviour, positioner);
}

Steplet Booster1ExecutionBehaviour::DelayedExecute() {
  ILevel& level = ILevel::Current();
  Owner().SetWorldPosition(PlaceOfCell(targetPosition));
  RotateBooster();
  co_await Seconds(0.2);
  level.PlaySound("sfx-booster-bow-and-arrow");
  // The arrow hits 0.85 seconds after the start, in step with the animation.
  co_await Seconds(0.65);
  level.ShakeCamera(1.3f, 0.18f, 0.35f);
  ExplodePiece(targetPosition, kArrowSourceId);
  ReleaseBoard();
}

// The bow stands in front of the board, tilted towards its middle by two angles that grow with the target's distance
// from there. Our picture of it is flat, and is turned to where the tilted arrow would point on the screen.
void Booster1ExecutionBehaviour::RotateBooster() {
  using Angles = std::array<float, 4>;
  constexpr Angles kAbove{-15, -22, -30, -37.5f}, kBelow{37.5f, 45, 52.5f, 60}, kAside{7.5f, 15, 22.5f, 30};
  // Steps outside the table give 0, such as -1 for a column in the middle.
  const auto at = [](const Angles& angles, int step) { return step >= 0 && step < 4 ? angles[step] : 0; };
  // Halves go to the even number in the default rounding mode: 9 gives 4, but 11 gives 6, while
  // rows / 2 gives 5.
  const auto middle = [](int count) { return static_cast<int>(std::nearbyint(count * 0.5)); };
  const int rows = ILevel::Current().Board().Rows(), columns = ILevel::Current().Board().Columns();
  const auto [row, column] = targetPosition;
  // On nine rows, row 6 is step 1 above and gives -22, row 2 is step 1 below and gives 45, and the
  // middle row 4 gives 30.
  const float aboutX = row == rows / 2  ? 30
                       : row > rows / 2 ? at(kAbove, row - middle(rows) - 1)
                                        : at(kBelow, middle(rows) - row - 1);
  const float aboutY =
      column > columns / 2 ? at(kAside, column - middle(columns) - 1) : -at(kAside, middle(columns) - column - 1);

  constexpr float kRadians = std::numbers::pi_v<float> / 180;
  // For {6, 6} on a board of nine by nine the angles are -22 and 15, so the way is about {0.24,
  // 0.37} and the bow turns to about 57 degrees.
  const Vec2 way{std::sin(aboutY * kRadians) * std::cos(aboutX * kRadians), -std::sin(aboutX * kRadians)};
  // With both angles 0 the arrow has no direction on the screen to compute, so it is pointed
  // straight up.
  const bool isUpright = aboutX == 0 && aboutY == 0;
  positioner->SetRotation(Quaternion::Degrees(isUpright ? 90 : std::atan2(way.y, way.x) / kRadians));
}

// --- The potion -----------------------------------------------------------------------------------------------------

Steplet Booster2ExecutionBehaviour::DelayedExecute() {
  ILevel& level = ILevel::Current();
  Owner().SetWorldPosition({});
  level.PlaySound("sfx-booster-love-potion");
  co_await Seconds(1);
  Tween::Move(Owner(), PlaceOfCell(targetPosition), 0.23f).By(Ease::InSine);
  // Slightly longer than the throw of 0.23 seconds, so the bottle has arrived when the cells are
  // struck.
  co_await Seconds(0.26);
  level.PlaySound("sfx-ingame-mech-ice-level-1");
  level.ShakeCamera(2.3f, 0.21f, 0.45f);
  ExplodePiece(targetPosition, kPotionSourceId);
  for (const BoardPosition cell : CellsAround(targetPosition, 1)) {
    // The centre was struck first and is left out here.
    if (cell != targetPosition) ExplodePiece(cell, kPotionSourceId);
  }
  // The squares are let go at once, but the board's own lock stays for another 0.4 seconds.
  affectedSquares.Release();
  co_await Seconds(0.4);
  ReleaseBoard();
}

// --- The cars -------------------------------------------------------------------------------------------------------

namespace {
constexpr double kSecondsPerCell = 0.03;
}

void Booster3ExecutionBehaviour::Describe(Binder& b) {
  BoosterExecutionBehaviour::Describe(b);
  FIELDS(Booster3ExecutionBehaviour, positionerVertical, positionerHorizontal, carHorizontal, carVertical);
}

// The board stays locked between the two cars: else it could settle there, and be won or shuffled. Blockers that
// throw or hop wait as they do for a combo.
Steplet Booster3ExecutionBehaviour::DelayedExecute() {
  constexpr float kLead = 0.2f;
  const WhorlBoard& board = ILevel::Current().Board();
  Owner().SetWorldPosition({});
  ILevel::Current().SetModalIsVisible(true);
  ILevel::Current().PlaySound("sfx-car");
  const Vec3 target = PlaceOfCell(targetPosition);
  // Each track is moved on one axis only, to the target's column or row; the other coordinate
  // belongs to the animation's layout.
  positionerVertical->SetPosition({target.x, positionerVertical->Position().y});
  positionerHorizontal->SetPosition({positionerHorizontal->Position().x, target.y});
  co_await EndOfFrame();

  // The strikes wait for the pictures of the cars. With left = -4 the row begins once its car is
  // past -4.2; with top = 4 the column begins once its car is below 3.8.
  const float left = PlaceOfCell({0, 0}).x, top = PlaceOfCell({board.Rows() - 1, board.Columns() - 1}).y;
  while (carHorizontal->WorldPosition().x <= left - kLead) co_await NextFrame();
  co_await SweepRow();
  while (carVertical->WorldPosition().y >= top - kLead) co_await NextFrame();
  co_await SweepColumn();
  ILevel::Current().SetModalIsVisible(false);
  ReleaseBoard();
  // The board is already free, but the wait keeps Run from allowing the next booster while the
  // effect plays out.
  co_await Seconds(0.7);
}

Steplet Booster3ExecutionBehaviour::SweepRow() {
  constexpr int kFirstFallAtColumn = 5;  // pieces fall in behind the car, once it is well ahead
  ILevel& level = ILevel::Current();
  for (int column = 0; column < level.Board().Columns(); ++column) {
    ExplodePiece({targetPosition.row, column}, kRowCarSourceId);
    co_await Seconds(kSecondsPerCell);
    // On nine columns, the squares of columns 0 to 5 are let go together after column 5, then one
    // more after each step. With five columns or fewer nothing is released during the sweep.
    if (column < kFirstFallAtColumn) continue;
    affectedSquares.Release();
    level.BoardProcessor().ResumeBoardProcessing();
  }
}

Steplet Booster3ExecutionBehaviour::SweepColumn() {
  const int rows = ILevel::Current().Board().Rows();
  // The whole column is held before the first strike, so that nothing falls into the car's way
  // from above. It stays held until ReleaseBoard.
  for (int row = 0; row < rows; ++row) affectedSquares.Add({row, targetPosition.column});
  for (int row = rows - 1; row >= 0; --row) {
    ExplodePiece({row, targetPosition.column}, kColumnCarSourceId);
    co_await Seconds(kSecondsPerCell);
  }
}

}  // namespace Corvana::Casual
