/*
 * Fires a lightning at the pieces of its colour, alone or as the later part of a combo. Enter
 * draws the targets in random order and seizes them; Work then fires rays one by one, lands those
 * that are due and closes after the last glow. Both counters run through the same list, so rays
 * land in the order they were fired. Alone, the targets are held until Release collects or hits
 * them at the end; in a combo, cubes become specials as their rays land, and another state fires
 * these.
 */
#include "hits/StateHitSpecialLightning.h"

#include <cmath>

#include "board/BoardProcessor.h"
#include "board/WhorlBoard.h"
#include "board/WhorlBoardView.h"
#include "engine/draw/Line.h"
#include "engine/motion/Tween.h"
#include "engine/scene/Time.h"
#include "foundation/SceneNodeFactory.h"
#include "hits/SpecialLightningBehavior.h"
#include "hits/Specials.h"
#include "hits/StateHitSpecialCombiExecute.h"
#include "hits/Strikes.h"

namespace Corvana::Casual {

namespace {

// Rays start 0.02 seconds apart at the least and fly for 0.16, so several are in the air together.
constexpr double kLightPieceDelay = 0.02;
constexpr float kRaySeconds = 0.16f;
constexpr int kBeforeItsRays = 10;
constexpr double kGlowSeconds = 0.4;  // after the last ray has landed

// Calls with a lightning pick this overload by its exact type; the cast throws if the view is of
// another kind.
SpecialLightningBehavior& ViewOf(const SpecialLightning& lightning) {
  return dynamic_cast<SpecialLightningBehavior&>(Casual::ViewOf(static_cast<const PieceWhorl&>(lightning)));
}

}  // namespace

StateHitSpecialLightning::StateHitSpecialLightning(Hit hit, BusySquares busySquares, LightningCombo combo)
    : HitState(std::move(hit), kDelay), combo(std::move(combo)) {
  this->busySquares = std::move(busySquares);
}

void StateHitSpecialLightning::Enter(IStateMachine&) {
  ILevel& level = ILevel::Current();
  for (const auto& [position, piece] : hit.Pieces()) {
    // A combo's hit also holds the partner, which the cast passes over.
    if (auto* lightning = dynamic_cast<SpecialLightning*>(piece)) pieceSpecial = lightning;
  }
  // Must come before this lightning is set active below, or it would find itself on the board and
  // never fire.
  if (!combo && AnotherOneFires()) return FinishLater();

  if (combo) {
    level.SetModalIsVisible(true);  // until the last of the new specials has fired
    level.Board().ReplacePiece(*pieceSpecial, pieceSpecial->Position());
    StartClock();
  } else {
    Begin();
    level.Board().AddLock();
    busySquares.Add(pieceSpecial->Position());
  }
  Seize(*pieceSpecial);
  pieceSpecial->SetIsActive(true);
  ViewOf(*pieceSpecial).MoveToSortingLayer(SortingLayer::UI2);
  ViewOf(*pieceSpecial).MoveToOrderInLayer(kBeforeItsRays);
  ChooseTargets();
  level.PlaySound("sfx-ingame-pieces-tap");
  if (!targets.empty()) {
    level.PlaySound("sfx-spawn-lightning-start");
    level.PlaySound("sfx-spawn-lightning-loop");
  }
}

// Of two lightnings of one colour, the second one would find nothing to strike: it waits for another time.
bool StateHitSpecialLightning::AnotherOneFires() const {
  for (const PieceWhorl* piece : ILevel::Current().Board().GetPiecesOfTag(pieceSpecial->Tag())) {
    const auto* lightning = dynamic_cast<const SpecialLightning*>(piece);
    if (lightning && lightning->IsActive()) return true;
  }
  return false;
}

// One draw for each piece of the colour, whether or not it can be struck.
void StateHitSpecialLightning::ChooseTargets() {
  ILevel& level = ILevel::Current();
  std::vector<PieceWhorl*> candidates = level.Board().GetPiecesOfColor(pieceSpecial->PieceColor());
  while (!candidates.empty()) {
    const auto drawn = static_cast<float>(level.Random().NextDouble());
    // With four candidates a draw of 0.1 gives 0.3 and index 0, and a draw of 0.5 gives 1.5 and
    // index 2. Scaling by the size less one keeps the index in range even if the draw becomes 1 as
    // a float.
    const long index = std::lrint(drawn * static_cast<float>(candidates.size() - 1));  // a half goes to the even one
    PieceWhorl& piece = *candidates[index];
    candidates.erase(candidates.begin() + index);
    const bool canBeStruck = piece.TagStartsWith("cube") || piece.TagStartsWith("iceCube");
    // The tag test also leaves out the lightning itself, which has the colour too.
    if (piece.IsLocked() || !canBeStruck) continue;
    Seize(piece);
    busySquares.Add(piece.Position());
    // The square is kept beside the piece so that StandsStill can later compare the two.
    targets.push_back({&piece, piece.Position()});
  }
}

void StateHitSpecialLightning::Work(IStateMachine& stateMachine) {
  if (firedCount < targets.size() && ILevel::Current().IsPast(lightPieceTimeStamp + kLightPieceDelay)) FireRay();
  LandRays();
  const bool allLanded = landedCount == targets.size();
  // Without targets there is no last landing to wait for, so it closes at once.
  if (allLanded && (targets.empty() || ILevel::Current().IsPast(finishedTimeStamp + kGlowSeconds))) {
    CloseLightning(stateMachine);
  }
}

void StateHitSpecialLightning::FireRay() {
  SpecialLightningBehavior& view = ViewOf(*pieceSpecial);
  if (firedCount == 0) view.ShootingRays();
  Target& target = targets[firedCount++];
  target.landsAt = ILevel::Current().Now() + kRaySeconds;
  lightPieceTimeStamp = ILevel::Current().Now();

  Node& ray = SceneNodeFactory::Spawn("lightningRay");
  ray.SetParent(&ILevel::Current().ContainerWorld());
  Ref<Line> line = ray.Get<Line>();
  // Both ends start at the lightning, and the tween moves only the far one.
  line->from = line->to = view.Owner().WorldPosition();
  const Vec3 aim = ILevel::Current().BoardView().GetDefaultPiecePosition(target.position);
  // The line is captured by value, since the tween calls this after FireRay has returned.
  const auto stretch = [line](Vec3 end) { line->to = end; };
  Tween::Value(ray, line->from, aim, kRaySeconds, stretch).By(Ease::OutQuint);
  rays.emplace_back(&ray);
}

// By the fixed clock: what a ray does must not depend on how many frames a device draws.
void StateHitSpecialLightning::LandRays() {
  // Landing times never decrease along the list, so the first ray still in flight ends the loop.
  // Several may land in one call, and half a step is taken off against rounding: a ray due at 2.16
  // isn't put off by a clock slightly below it.
  while (landedCount < firedCount && ILevel::Current().IsPast(targets[landedCount].landsAt - Time::kFixedStep / 2)) {
    Land(targets[landedCount++]);
    finishedTimeStamp = ILevel::Current().Now();
  }
}

// Ice may break from what an earlier ray did beside it.
bool StateHitSpecialLightning::StandsStill(const Target& target) const {
  return ILevel::Current().Board().GetPiece(target.position) == target.piece;
}

void StateHitSpecialLightning::Land(const Target& target) {
  ILevel& level = ILevel::Current();
  Node& effect = SceneNodeFactory::Spawn("cubeLightningHitFX");
  effect.SetParent(&level.ContainerWorld());
  effect.SetWorldPosition(level.BoardView().GetDefaultPiecePosition(target.position));
  hitEffects.emplace_back(&effect);
  // The flash above is shown in any case; a target that has gone is neither converted nor hit.
  if (!StandsStill(target)) return;

  ICube* cube = CubeOf(*target.piece);
  // A target that is no cube goes on to the hit below, even in a combo.
  if (combo && cube) {
    target.piece->SetIsLocked(false);
    cube->ConvertToSpecial(combo->madeSpecials);
    return;
  }
  if (!combo) Casual::ViewOf(*target.piece).Wiggle();
  Hit strike(*target.piece);
  strike.SetSpecialSourceID(pieceSpecial->ID());
  level.Board().RaiseOnHit(strike, !combo);
}

void StateHitSpecialLightning::CloseLightning(IStateMachine& stateMachine) {
  ILevel& level = ILevel::Current();
  // Rays and flashes have stayed since they were spawned and go back to their pools together; a
  // reference that has become empty is skipped.
  for (const Ref<Node>& ray : rays) {
    if (ray) SceneNodeFactory::Recycle(*ray, "lightningRay");
  }
  for (const Ref<Node>& effect : hitEffects) {
    if (effect) SceneNodeFactory::Recycle(*effect, "cubeLightningHitFX");
  }
  level.RaiseOnSpecialExecuted(*pieceSpecial);
  level.BoardProcessor().TakeOffBoard(*pieceSpecial);
  pieceSpecial->SetIsActive(false);
  SpecialLightningBehavior& view = ViewOf(*pieceSpecial);
  view.Explode();
  level.StopSound("sfx-spawn-lightning-loop");
  level.PlaySound("sfx-execute-lightning-end");
  // The squares stay busy and the targets locked up to here, so the release has to come before
  // Close.
  for (const Target& target : targets) Release(target);
  Close();

  if (!combo) return;
  if (combo->effect) combo->effect->Recycle();
  // The next state fires the new specials and, after the last, hides the modal that Enter has
  // shown.
  if (combo->madeSpecials == CubeSymbol::Bomb) {
    stateMachine.ChangeState(std::make_shared<StateHitSpecialCombiExecuteBombs>());
  } else {
    stateMachine.ChangeState(std::make_shared<StateHitSpecialCombiExecuteRockets>());
  }
}

// What still stands there and hasn't become a special: a cube is collected, ice only loses a layer.
void StateHitSpecialLightning::Release(const Target& target) {
  if (!StandsStill(target)) return;
  PieceWhorl& piece = *target.piece;
  piece.SetIsLocked(false);
  // Land has already converted or hit a combo's targets, so they only lose their lock here.
  if (combo) return;
  if (piece.Tag() == "cubePiece") {
    Collect(piece);
  } else if (piece.TagStartsWith("cubeSpecial")) {
    UnCube(piece);
  } else {
    Credit(piece);
    piece.OnHit(Hit(piece), 0);
  }
}

}  // namespace Corvana::Casual
