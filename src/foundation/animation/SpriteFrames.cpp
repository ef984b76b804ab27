/*
 * Turns a fractional frame number into a picture at each update and leaves it to the subclasses to
 * put it on a sprite renderer or an interface image.
 */
#include "foundation/animation/SpriteFrames.h"

#include "engine/draw/SpriteRenderer.h"
#include "engine/ui/Image.h"

namespace Corvana::Casual {

COMPONENT(LegacyAnimateSpriteRenderer)
COMPONENT(LegacyAnimateUIImage)

void SpriteFrames::Describe(Binder& b) { FIELDS(SpriteFrames, frame, frames); }

void SpriteFrames::Update() {
  const auto count = static_cast<float>(frames.size());
  if (frame < 0 || frames.empty()) {
    frame = 0;
  } else if (frame >= count) {
    frame = count;  // past the last picture, which stays
  } else {
    // The cast drops the fraction: with 4 pictures, 2.9 shows number 2 and 3.99 shows number 3,
    // the last.
    Show(frames[static_cast<size_t>(frame)]);
  }
}

void LegacyAnimateSpriteRenderer::Show(const SpriteRef& sprite) {
  if (auto* renderer = Owner().Get<SpriteRenderer>()) renderer->sprite = sprite;
}

void LegacyAnimateUIImage::Show(const SpriteRef& sprite) {
  auto* image = Owner().Get<Image>();
  if (image && image->Sprite() != sprite) image->SetSprite(sprite);
}

}  // namespace Corvana::Casual
