#include "foundation/animation/AnimateTiledTextureBehavior.h"

#include "engine/draw/SpriteRenderer.h"

namespace Corvana::Casual {

COMPONENT(AnimateTiledTextureBehavior)

void AnimateTiledTextureBehavior::Describe(Binder& b) {
  FIELDS(AnimateTiledTextureBehavior, columns, rows, framesPerSecond);
}

void AnimateTiledTextureBehavior::Enabled() {
  if (columns > 0 && rows > 0 && framesPerSecond > 0) StartSteplet(ShowTiles());
}

Steplet AnimateTiledTextureBehavior::ShowTiles() {
  const auto* renderer = Owner().Get<SpriteRenderer>();
  const MaterialRef material = renderer ? renderer->material : nullptr;
  if (!material) co_return;
  material->textureScale = {1.0f / columns, 1.0f / rows};
  while (true) {
    index = (index + 1) % (rows * columns);
    material->textureOffset = {static_cast<float>(index % columns) / columns,
                               static_cast<float>(index / columns) / rows};
    co_await Seconds(1 / framesPerSecond);
  }
}

}  // namespace Corvana::Casual
