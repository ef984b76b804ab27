/*
 * Spawns a burst at a world position, picks its shard sprites by colour and lets it run its
 * course. Explode finds the component on the spawned node and starts Play on it. Play fires the
 * callback and then recycles the node under the effect name that it was spawned by.
 */
#include "pieces/PieceEffectBehavior.h"

#include <algorithm>

#include "board/ILevel.h"
#include "board/PieceResources.h"
#include "engine/motion/ParticleSystem.h"
#include "foundation/SceneNodeFactory.h"
#include "pieces/PieceSpriteBehavior.h"

namespace Corvana::Casual {

COMPONENT(PieceEffectBehavior)

void PieceEffectBehavior::Describe(Binder& b) { FIELDS(PieceEffectBehavior, seconds, debris, neutral); }

void PieceEffectBehavior::Explode(std::string_view effect, Vec3 worldPosition, int color,
                                  std::function<void()> callback) {
  if (effect.empty()) return;
  Node& node = PieceResources::Spawn(effect);
  node.SetParent(&ILevel::Current().ContainerWorld());
  node.SetWorldPosition(worldPosition);
  if (auto* burst = node.Get<PieceEffectBehavior>()) {
    burst->TakeColor(color);
    burst->StartSteplet(burst->Play(std::string(effect), std::move(callback)));
  }
}

void PieceEffectBehavior::TakeColor(int color) {
  // Without patterns the particle sprites of the template stay as they are.
  if (debris.empty()) return;
  std::vector<SpriteRef> sprites;
  for (const std::string& pattern : debris) {
    const std::string name = PieceSpriteBehavior::NameOf(pattern, color, neutral);
    if (SpriteRef sprite = PieceResources::GetSprite(name)) sprites.push_back(std::move(sprite));
  }
  if (auto* particles = Owner().GetBelow<ParticleSystem>()) particles->sprites = std::move(sprites);
}

Steplet PieceEffectBehavior::Play(std::string effect, std::function<void()> callback) {
  constexpr float kCallbackAfter = 0.25f;
  co_await Seconds(std::min(kCallbackAfter, seconds));
  if (callback) callback();
  // The two waits add up to seconds: 1 gives 0.25 and 0.75, while 0.1 gives 0.1 and 0.
  co_await Seconds(std::max(seconds - kCallbackAfter, 0.0f));
  SceneNodeFactory::Recycle(Owner(), effect);
}

}  // namespace Corvana::Casual
