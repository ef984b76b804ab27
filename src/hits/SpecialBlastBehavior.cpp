/*
 * Flies the two halves of a rocket apart to beyond the board's edges, each with a trail from the
 * pool. Created stores where the halves rest, and Blast puts them back there before it starts one
 * steplet for each. A full flight and StopBlast both end in EndFlight, which gives the trail back.
 * While a half flies, its trail field is set, and the other methods read that as the sign of a
 * running flight.
 */
#include "hits/SpecialBlastBehavior.h"

#include <algorithm>
#include <utility>

#include "board/WhorlBoard.h"
#include "board/WhorlBoardView.h"
#include "engine/motion/ParticleSystem.h"
#include "engine/scene/Names.h"
#include "engine/scene/Time.h"
#include "foundation/AppSettings.h"
#include "foundation/SceneNodeFactory.h"

namespace Corvana::Casual {

COMPONENT(SpecialBlastHorizontalBehavior)
COMPONENT(SpecialBlastVerticalBehavior)

namespace {

constexpr std::string_view kTrail = "specialBlastTrail";
constexpr float kSecondsUntilGone = 2.5f;  // both halves are far away
// For a rocket without a piece. It has to stay below the 3.5 s after which ComboBehavior recycles
// the whole effect.
constexpr float kSecondsUntilReset = 3;

}  // namespace

void SpecialBlastBehavior::Describe(Binder& b) {
  SpecialBehavior::Describe(b);
  FIELDS(SpecialBlastBehavior, first, second);
}

void SpecialBlastBehavior::Created() {
  halves[First].node = first;
  halves[Second].node = second;
  for (Half& half : halves) half.startPosition = half.node->Position();
}

void SpecialBlastBehavior::PutBack(bool isVisible) {
  for (Half& half : halves) {
    half.node->SetPosition(half.startPosition);
    half.node->SetActive(isVisible);
  }
}

void SpecialBlastBehavior::Default() {
  PutBack(true);
  SpecialBehavior::Default();
}

void SpecialBlastBehavior::UnCube() {
  PutBack(true);
  SpecialBehavior::UnCube();
}

void SpecialBlastBehavior::DestroyPiece() {
  SpecialBehavior::DestroyPiece();
  // Has to come last: the base method calls Default, which shows both halves again.
  PutBack(false);
}

// --- What the halves strike -----------------------------------------------------------------------------------------

BoardPosition SpecialBlastBehavior::StepOf(Side side) const {
  // First flies towards lower columns or higher rows, Second the opposite way.
  if (isHorizontal) return side == First ? BoardPosition{0, -1} : BoardPosition{0, 1};
  return side == First ? BoardPosition{1, 0} : BoardPosition{-1, 0};
}

Sweep::Arm SpecialBlastBehavior::ArmOf(Side side, BoardPosition centre, int specialSourceId) {
  // The arm may outlive this view, so the callback holds a Ref and tests it before the call.
  return {centre, StepOf(side), specialSourceId, [view = Ref(this), side] {
            if (view) view->StopBlast(side);
          }};
}

// --- The flight -----------------------------------------------------------------------------------------------------

void SpecialBlastBehavior::Blast() { Blast(GetPiece()->Position()); }

void SpecialBlastBehavior::Blast(BoardPosition line) {
  PutBack(true);
  Play("specialBlastFlyAnim");
  if (GetPiece()) MoveToSortingLayer(SortingLayer::UI1);
  for (const Side side : {First, Second}) {
    halves[side].flight = StartSteplet(AnimateBlastHalf(side, DestinationOf(side, line)));
  }
  if (GetPiece()) {
    StartDelayedDestroyPiece(kSecondsUntilGone);
  } else {
    StartSteplet(DelayedResetPiece());
  }
}

Vec3 SpecialBlastBehavior::DestinationOf(Side side, BoardPosition line) const {
  constexpr int kBeyond = AppSettings::kSpecialBlastBoardPositionPadding;
  ILevel& level = ILevel::Current();
  const BoardPosition step = StepOf(side);
  // With 9 columns and a padding of 3, the halves head for columns -3 and 12, while the row stays
  // that of the line.
  if (isHorizontal) line.column = step.column < 0 ? -kBeyond : level.Board().Columns() + kBeyond;
  if (!isHorizontal) line.row = step.row < 0 ? -kBeyond : level.Board().Rows() + kBeyond;
  return level.BoardView().GetDefaultPiecePosition(line);
}

Steplet SpecialBlastBehavior::AnimateBlastHalf(Side side, Vec3 destination) {
  Half& half = halves[side];
  // The start takes over the destination's coordinate across the flight, and the destination the
  // start's depth, so the half moves straight along its line.
  Vec3 start = half.node->WorldPosition();
  (isHorizontal ? start.y : start.x) = isHorizontal ? destination.y : destination.x;
  destination.z = start.z;

  Node& trail = SceneNodeFactory::Spawn(kTrail);
  trail.SetParent(&ILevel::Current().ContainerWorld());
  trail.SetWorldPosition(start);
  const BoardPosition step = StepOf(side);
  // A horizontal trail turns by 180 degrees for First and 0 for Second, a vertical one by 90 and
  // -90.
  trail.SetWorldRotation(Quaternion::Degrees(isHorizontal ? (step.column < 0 ? 180 : 0) : step.row * 90));
  half.trail = &trail;

  const float seconds = (destination - start).Length() / AppSettings::kSpecialBlastSpeed;
  float passed = 0, ratio = 0;
  // The ratio is taken before the time grows, so the half is drawn at both ends: a flight of 0.5 s
  // with frames of 0.25 s gives 0, 0.5 and 1.
  for (; ratio < 1; passed += Time::Delta()) {
    ratio = std::min(passed / seconds, 1.0f);
    const Vec3 place = start + (destination - start) * ratio;
    half.node->SetWorldPosition(place);
    if (half.trail) half.trail->SetWorldPosition(place);
    co_await NextFrame();
  }
  co_await EndFlight(side);
}

void SpecialBlastBehavior::StopBlast(Side side) { StartSteplet(DelayedStopBlast(side)); }

Steplet SpecialBlastBehavior::DelayedStopBlast(Side side) {
  co_await EndOfFrame();  // it still reaches what it ran into
  co_await EndOfFrame();
  // During the two waits the flight may have ended by itself or through another call; then nothing
  // is left to stop.
  if (!halves[side].trail) co_return;
  // Stopped first, or the flight would go on moving the half and call EndFlight as well.
  halves[side].flight.Stop();
  co_await EndFlight(side);
}

Steplet SpecialBlastBehavior::EndFlight(Side side) {
  halves[side].node->SetActive(false);
  // Clearing the field before the wait means that a second call finds no trail, so it is recycled
  // once. The local Ref keeps hold of this trail even if a new flight sets another one meanwhile.
  const Ref<Node> trail = std::exchange(halves[side].trail, {});
  if (!trail) co_return;
  trail->Each<ParticleSystem>([](ParticleSystem& particles) { particles.Stop(); });
  trail->Get<Animator>()->PlayFromStart("Fade");
  co_await Seconds(1);
  if (trail) SceneNodeFactory::Recycle(*trail, kTrail);
}

Steplet SpecialBlastBehavior::DelayedResetPiece() {
  co_await Seconds(kSecondsUntilReset);
  PutBack(false);
}

}  // namespace Corvana::Casual
