// A picture in the interface: it fills its node's box. A sprite with borders is stretched between them; no sprite makes
// a plain colour. Where the box has no size (0), it takes the picture's own; where it has only one side, the picture's
// proportion gives the other.
#pragma once

#include <memory>

#include "engine/draw/DrawSprite.h"
#include "engine/draw/Renderer.h"
#include "engine/scene/Sized.h"
#include "engine/ui/Pointers.h"

namespace Corvana::Engine {

class Image : public Renderer, public Touchable, public Sized {
 public:
  Colour colour;
  MaterialRef material;  // none is plain
  float fillAmount = 1;  // how much of it is there: gauges, timers
  FillWay fillWay = FillWay::Right;
  bool isTiled = false;
  SpriteRef lockedSprite;    // shown instead while its control can't be used; none greys the sprite itself
  bool takesPointer = true;  // fingers don't reach what lies behind it, even where it is transparent

  const SpriteRef& Sprite() const { return sprite; }
  void SetSprite(SpriteRef newSprite);
  void SetTexture(std::shared_ptr<Texture> texture);  // a whole one: photographs, which may change in place
  void SetNativeSize();
  void SetLocked(bool locked) { isLocked = locked; }

  void Created();
  void Draw(Painter& painter, float alpha) const override;
  bool TakesPointer(Vec2 point) const override;
  Vec2 SizeWithin(float width) const override;
  static void Describe(Binder& b);

 private:
  void FitOpenSides();
  SpriteRef sprite;
  bool isWidthOpen = false, isHeightOpen = false;  // no size was given there
  bool isLocked = false;
};

}  // namespace Corvana::Engine
