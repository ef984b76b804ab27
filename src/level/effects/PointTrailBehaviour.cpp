/*
 * Flies pooled lights from pieces to a target and applies their effect on arrival.
 * ChargeBoosterWhenNeeded picks a button and a pool and spawns a trail for it, while DeliverPoint
 * is called on a trail that already exists; both end up in Fly. Fly stores whose turn it is, takes
 * a lock on the level and moves the node along a curve. On landing the callback raises the charge
 * event or adds the points, and DelayedRecycle then frees the lock and returns the node to its
 * pool.
 */
#include "level/effects/PointTrailBehaviour.h"

#include "board/PieceResources.h"
#include "board/PieceSharedBehavior.h"
#include "engine/draw/SpriteRenderer.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "foundation/SceneNodeFactory.h"
#include "level/boosters/charge/BoosterButtonBehaviour.h"
#include "level/boosters/charge/IBooster.h"
#include "level/boosters/duel/DuelFooters.h"
#include "level/footer/IngameFooterBehaviour.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

COMPONENT(PointTrailBehaviour)

namespace {

// The name is the key under which nodes are spawned and recycled, the blueprint that of the
// template they are made from. The two differ in their first letter's case, so they can't be
// swapped.
struct TrailPool {
  std::string_view name, blueprint;
};
constexpr TrailPool kPointTrails{"PointTrail", "pointTrail"};
constexpr TrailPool kMultiplierTrails{"PointTrailMultiplier", "pointTrailMultiplier"};
constexpr TrailPool kLocalChargeTrails{"BoosterChargeTrailLocal", "boosterChargeTrailLocal"};
constexpr TrailPool kRemoteChargeTrails{"BoosterChargeTrailRemote", "boosterChargeTrailRemote"};

}  // namespace

void PointTrailBehaviour::Describe(Binder& b) {
  FIELDS(PointTrailBehaviour, animator, isLocalBoosterTrail, isRemoteBoosterTrail, showPathMarkers);
}

void PointTrailBehaviour::CacheRequiredResources() {
  for (const TrailPool& pool : {kPointTrails, kMultiplierTrails, kLocalChargeTrails, kRemoteChargeTrails}) {
    SceneNodeFactory::CreatePool(PieceResources::GetTemplate(pool.blueprint), pool.name, 32);
  }
}

// A node has to go back to the pool it came from. The charge trails are told apart by their flags,
// the other two by the node's name. That test must look for the multiplier's blueprint, since
// "pointTrail" is also the beginning of "pointTrailMultiplier".
std::string_view PointTrailBehaviour::Pool() const {
  if (isLocalBoosterTrail) return kLocalChargeTrails.name;
  if (isRemoteBoosterTrail) return kRemoteChargeTrails.name;
  return Owner().Name().starts_with(kMultiplierTrails.blueprint) ? kMultiplierTrails.name : kPointTrails.name;
}

// --- What it carries ------------------------------------------------------------------------------------------------

// On a friend level, the cubes in the booster's colour. In a duel with charge boosters, those of the side's own.
const BoosterButtonBehaviour* PointTrailBehaviour::FindButtonToCharge(const PieceWhorl& piece) {
  const LevelPlay& level = *Game::Instance().LevelPlay();
  const LevelBoosters& boosters = level.boosters;
  // A footer with charge boosters decides alone: blue charges on the local side's turn, red on the
  // other's, and another colour gives no button.
  if (boosters.footerChargeBooster) {
    const bool isLocal = level.LocalPlayerIsActive();
    const int color = isLocal ? AppSettings::kPieceColorBlue : AppSettings::kPieceColorRed;
    return piece.PieceColor() == color ? &boosters.footerChargeBooster->Button(isLocal) : nullptr;
  }
  // The order matters: the booster is looked at only on a friend level.
  if (!level.LevelVersion()->IsFriendLevel() || piece.PieceColor() != boosters.booster->PieceColor()) return nullptr;
  return level.FooterSinglePlayer()->boosterButton.Get();
}

void PointTrailBehaviour::ChargeBoosterWhenNeeded(const PieceWhorl& piece) {
  const BoosterButtonBehaviour* button = FindButtonToCharge(piece);
  if (!button) return;
  const bool isBlue = piece.PieceColor() == AppSettings::kPieceColorBlue;
  // The pool follows the piece's colour, not the turn. On a friend level, a booster of another
  // colour than blue therefore sends the remote kind of trail, even on the local player's turn.
  const TrailPool& pool = isBlue ? kLocalChargeTrails : kRemoteChargeTrails;
  SceneNodeFactory::Spawn(pool.name).Get<PointTrailBehaviour>()->ChargeBooster(piece, *button);
}

void PointTrailBehaviour::ChargeBooster(const PieceWhorl& piece, const BoosterButtonBehaviour& button) {
  Fly(piece, button.CubePosition(), [this] { FinishChargeBooster(); });
  ILevel::Current().PlaySound("sfx-booster-trail");
}

void PointTrailBehaviour::FinishChargeBooster() {
  // The side was stored by Fly at launch, so the charge goes to whoever had the turn then.
  Game::Instance().LevelPlay()->Raise(&ILevelPlayObserver::OnBoosterCharge, targetIsLocalPlayer);
}

void PointTrailBehaviour::DeliverPoint(const PieceWhorl& piece) {
  LevelPlay& level = *Game::Instance().LevelPlay();
  const Vec3 topOfScreen{0, Game::Instance().CameraUtil().CameraSize()};
  // Without a position for the player's name, the trail flies to the top of the screen. The
  // multiplier is copied at launch, so that the arrival doesn't have to ask the piece.
  Fly(piece, level.PlayerNamePosition(level.LocalPlayerIsActive()).value_or(topOfScreen),
      [this, &level, piecePointsValue = piece.Multiplier()] {
        level.AddPoints(targetIsLocalPlayer, piecePointsValue);
      });
}

// --- The flight -----------------------------------------------------------------------------------------------------

Bezier PointTrailBehaviour::LocalPath(Vec3 start, Vec3 end, BoardPosition cell) {
  const WhorlBoard& board = ILevel::Current().Board();
  const float d = (end - start).Length();
  // Cells in the right half bow to the left, the others to the right. Of nine columns, 5 to 8 are
  // the right half, as 5 * 2 >= 9, and the middle column 4 counts as left. With d = 63, the first
  // handle lies 7 to the left of the start, the second 3.5 to the left of the end and 9 below it.
  if (cell.column * 2 >= board.Columns()) {
    return {start, {start.x - d / 9, start.y}, {end.x - d / 18, end.y - d / 7}, end};
  }
  // Upper rows get the shorter handle. With d = 63, a lower cell has (7, 9) and an upper one about
  // (3.5, 3.9), added at the start and mirrored in height at the end.
  const Vec2 handle = cell.row * 2 > board.Rows() ? Vec2{d / 18, d / 16} : Vec2{d / 9, d / 7};
  return {start, start.Flat() + handle, {end.x + handle.x, end.y - handle.y}, end};
}

void PointTrailBehaviour::Fly(const PieceWhorl& piece, Vec3 destination, std::function<void()> onArrival) {
  constexpr float kFlightSeconds = 0.725f;
  ILevel& level = ILevel::Current();
  targetIsLocalPlayer = level.LocalPlayerIsActive();
  const Vec3 start = piece.SceneNode()->WorldPosition();
  const Bezier path =
      (targetIsLocalPlayer ? LocalPath : PieceSharedBehavior::FlightPath)(start, destination, piece.Position());
  if (showPathMarkers) MarkPath(path);
  Owner().SetParent(&level.ContainerWorld());
  Owner().SetWorldPosition(start);
  animator->PlayFromStart("Fly");
  // Each flight takes one lock, which DelayedRecycle gives back; a flight that never got there
  // would leave the level locked.
  level.AddLock();
  Tween::Along(Owner(), path, kFlightSeconds).By(Ease::InOutQuad).Then([this, onArrival = std::move(onArrival)] {
    animator->Play("Arrive");
    onArrival();  // first: who answers at the end of the frame may still take a lock before ours is freed
    StartSteplet(DelayedRecycle());
  });
}

Steplet PointTrailBehaviour::DelayedRecycle() {
  co_await EndOfFrame();
  ILevel::Current().RemoveLock();
  co_await Seconds(1);
  // The exchange empties the list, so that the node leaves no old markers for its next flight.
  for (const Ref<Node>& marker : std::exchange(pathMarkers, {})) marker->Destroy();
  SceneNodeFactory::Recycle(Owner(), Pool());
}

void PointTrailBehaviour::MarkPath(const Bezier& path) {
  const auto mark = [this](const char* name, Vec3 place, Colour colour) {
    Node& marker = Node::Make(name, &ILevel::Current().ContainerWorld());
    marker.SetWorldPosition(place);
    auto& renderer = marker.Add<SpriteRenderer>();
    renderer.sprite = PieceResources::GetSprite("white");
    renderer.size = {0.2f, 0.2f};
    renderer.colour = colour;
    renderer.sortingLayer = SortingLayer::UI2;
    pathMarkers.emplace_back(&marker);
  };
  mark("P1", path.start, {0, 1, 0});
  mark("P2", path.end, {0, 1, 0});
  mark("C1", path.startControl, {1, 0, 0});
  mark("C2", path.endControl, {1, 1, 0});
}

}  // namespace Corvana::Casual
