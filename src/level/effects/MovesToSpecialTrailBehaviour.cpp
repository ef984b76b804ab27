/*
 * Sends a trail from the header's moves counter to a random cube for each successful call of
 * Spawn. The caller's list of positions links the calls: Spawn skips cubes at positions in it and
 * appends its own choice, so a whole sequence has to pass the same list. CacheRequiredResources
 * makes the pool that Spawn draws from, and the node goes back there after its landing.
 */
#include "level/effects/MovesToSpecialTrailBehaviour.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "board/PieceSharedBehavior.h"
#include "engine/assets/Library.h"
#include "engine/motion/Tween.h"
#include "engine/scene/Names.h"
#include "foundation/Game.h"
#include "foundation/SceneNodeFactory.h"
#include "hits/ICube.h"
#include "level/header/IngameHeaderBehaviour.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

COMPONENT(MovesToSpecialTrailBehaviour)

namespace {
constexpr std::string_view kPool = "movesToSpecialTrail";
}

void MovesToSpecialTrailBehaviour::Describe(Binder& b) { FIELDS(MovesToSpecialTrailBehaviour, star); }

void MovesToSpecialTrailBehaviour::CacheRequiredResources() {
  SceneNodeFactory::CreatePool(Library::Find<Template>(kPool), kPool, 10);
}

void MovesToSpecialTrailBehaviour::Spawn(std::vector<BoardPosition>& targetedPositions) {
  WhorlBoard& board = ILevel::Current().Board();
  std::vector<PieceWhorl*> cubes = board.GetPiecesOfTag("cubePiece");
  std::erase_if(cubes, [&](const PieceWhorl* cube) {
    return std::find(targetedPositions.begin(), targetedPositions.end(), cube->Position()) != targetedPositions.end();
  });
  // The draw and the index below need at least one candidate.
  if (cubes.empty()) return;
  PieceWhorl& cube = *cubes[static_cast<size_t>(board.Random().Next(static_cast<int32_t>(cubes.size())))];
  targetedPositions.push_back(cube.Position());
  SceneNodeFactory::Spawn(kPool).Get<MovesToSpecialTrailBehaviour>()->FlyTo(cube);
}

void MovesToSpecialTrailBehaviour::FlyTo(PieceWhorl& cube) {
  LevelPlay& level = *Game::Instance().LevelPlay();
  Owner().SetParent(&level.ContainerWorld());
  Owner().SetWorldPosition(level.HeaderSinglePlayer()->MovesPosition());
  level.PlaySound("sfx-ingame-moves-to-pieces");
  // CompleteMove leaves the star switched off, so a node reused from the pool has to switch it on
  // again.
  star->SetActive(true);
  const Vec3 target = cube.SceneNode()->WorldPosition();
  const Vec3 way = target - Owner().WorldPosition();
  // The angle comes from atan2 in radians and is turned into degrees: a way of (1, 1) gives 45,
  // one of (0, -3) gives -90.
  Owner().SetRotation(Quaternion::Degrees(std::atan2(way.y, way.x) * 180 / std::numbers::pi_v<float>));
  Tween::Move(Owner(), target, 0.25f).By(Ease::InCubic).Then([this, &cube] { CompleteMove(cube); });
}

void MovesToSpecialTrailBehaviour::CompleteMove(PieceWhorl& cube) {
  star->SetActive(false);
  // Compares addresses, not colours or kinds: if another piece has taken the cell during the
  // flight, it isn't converted.
  const bool isStillThere = ILevel::Current().Board().GetPiece(cube.Position()) == &cube;
  if (isStillThere) dynamic_cast<ICube&>(*cube.SharedBehavior()).ConvertToSpecial(CubeSymbol::Blast);
  StartSteplet(DelayedRecycle());
}

Steplet MovesToSpecialTrailBehaviour::DelayedRecycle() {
  co_await Seconds(1);
  SceneNodeFactory::Recycle(Owner(), kPool);
}

}  // namespace Corvana::Casual
