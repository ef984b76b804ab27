// A picture in the interface: it fills its node's box. A sprite with borders is stretched between them; no sprite makes
// a plain colour. Where the box has no size (0), it takes the picture's own; where it has only one side, the picture's
// proportion gives the other.
//
// It can show a loose picture file instead (assets/Pictures.h): <picture picture="npc3-cg1" size="384 512"/>, or
// image->ShowPicture("npc3-cg1"). The picture covers the box, and what is too much is cut off. The sprite is its
// placeholder: it shows while the picture is on its way, and for good if it is missing.
#pragma once

#include <memory>

#include "engine/draw/DrawSprite.h"
#include "engine/draw/Renderer.h"
#include "engine/scene/Sized.h"
#include "engine/ui/Pointers.h"
#include "engine/ui/ShownPicture.h"

namespace Corvana::Engine {

class Image : public Renderer, public Touchable, public Sized {
 public:
  Colour colour;
  MaterialRef material;  // none is plain
  float fillAmount = 1;  // how much of it is there: gauges, timers
  FillWay fillWay = FillWay::Right;
  bool isTiled = false;
  SpriteRef lockedSprite;         // shown instead while its control can't be used; none greys the sprite itself
  bool takesPointer = true;       // fingers don't reach what lies behind it, even where it is transparent
  Vec2 pictureFocus{0.5f, 0.5f};  // what of a picture is kept in the middle, from its lower left corner

  const SpriteRef& Sprite() const { return sprite; }
  void SetSprite(SpriteRef newSprite);
  void SetTexture(std::shared_ptr<Texture> texture);  // a whole one: photographs, which may change in place
  std::string PictureName() const { return picture.value_or(""); }
  void ShowPicture(std::string name) { picture = std::move(name); }  // an empty name leaves the placeholder
  void SetNativeSize();
  void SetLocked(bool locked) { isLocked = locked; }

  void Created();
  void Draw(Painter& painter, float alpha) const override;
  bool TakesPointer(Vec2 point) const override;
  Vec2 SizeWithin(float width) const override;
  static void Describe(Binder& b);

 private:
  void FitOpenSides();
  void DrawPicture(Painter& painter, float alpha) const;
  void DrawBox(Painter& painter, const Engine::Sprite& shown, float alpha, bool mayGrey) const;
  SpriteRef sprite;
  std::optional<std::string> picture;  // none: the sprite is all that it shows
  mutable ShownPicture shownPicture;
  bool isWidthOpen = false, isHeightOpen = false;  // no size was given there
  bool isLocked = false;
};

}  // namespace Corvana::Engine
