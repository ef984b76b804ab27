/*
 * Draws a sprite, a loose picture or a plain colour into its node's box. Created notes which sides
 * of the box were left without a size, and each later change of sprite fits those sides again.
 * Draw chooses what to show: a picture goes through DrawPicture, which may lay it over the sprite,
 * and everything ends in DrawBox, where tint, greying, filling, tiling and stretching are settled.
 */
#include "engine/ui/Image.h"

#include "engine/scene/Names.h"
#include "engine/ui/Locked.h"

namespace Corvana::Engine {

COMPONENT(Image)

namespace {

const Sprite kPlain{};  // without a texture it is all colour

}  // namespace

void Image::Describe(Binder& b) {
  Renderer::Describe(b);
  FIELDS(Image, sprite, picture, pictureFocus, colour, material, fillAmount, fillWay, isTiled, lockedSprite,
         takesPointer);
}

void Image::Created() {
  // A node without a box gets one of size 0 at its place, which leaves both sides open for the
  // sprite's size.
  if (!Owner().GetBox()) {
    Box box;
    box.place = Owner().Position().Flat();
    box.extra = {};
    Owner().SetBox(box);
  }
  const Box& box = *Owner().GetBox();
  // Noted once, before the first fitting: afterwards the side has a size and would no longer look
  // open. A side that stretches with its parent is never open.
  isWidthOpen = box.anchorMin.x == box.anchorMax.x && box.extra.x == 0;
  isHeightOpen = box.anchorMin.y == box.anchorMax.y && box.extra.y == 0;
  FitOpenSides();
}

void Image::FitOpenSides() {
  if (!sprite || sprite->size.x <= 0 || sprite->size.y <= 0 || (!isWidthOpen && !isHeightOpen)) return;
  Vec2 size = sprite->size;
  // A sprite of 200 by 100 in a box 300 wide with open height becomes 300 by 150.
  if (!isWidthOpen) size = {Owner().Size().x, sprite->size.y * Owner().Size().x / sprite->size.x};
  if (!isHeightOpen) size = {sprite->size.x * Owner().Size().y / sprite->size.y, Owner().Size().y};
  Owner().SetSize(size);
}

void Image::SetSprite(SpriteRef newSprite) {
  sprite = std::move(newSprite);
  FitOpenSides();
}

void Image::SetTexture(std::shared_ptr<Texture> texture) {
  if (!texture) return SetSprite(nullptr);
  auto whole = std::make_shared<Engine::Sprite>();
  whole->area = {0, 0, 1, 1};
  whole->size = {static_cast<float>(texture->Width()), static_cast<float>(texture->Height())};
  // The texture is moved away only after its width and height were read.
  whole->texture = std::move(texture);
  SetSprite(std::move(whole));
}

void Image::SetNativeSize() {
  if (sprite) Owner().SetSize(sprite->size);
}

void Image::Draw(Painter& painter, float alpha) const {
  if (!Owner().GetBox() || colour.a * alpha <= 0 || fillAmount <= 0) return;
  if (picture) return DrawPicture(painter, alpha);
  const bool isReplaced = isLocked && lockedSprite;
  // The locked sprite already shows the locked state, so it isn't greyed on top of that.
  DrawBox(painter, isReplaced ? *lockedSprite : sprite ? *sprite : kPlain, alpha, !isReplaced);
}

void Image::DrawPicture(Painter& painter, float alpha) const {
  const Rect box = Owner().GetBox()->Area();
  const auto frame = shownPicture.Ask(*picture, pictureFocus, painter, Owner().World(), box);
  // While the picture isn't fully opaque, the placeholder stays at full strength beneath it, so
  // that what lies behind the image doesn't shine through.
  if (frame.opacity < 1 && sprite) DrawBox(painter, ShownPicture::Covering(*sprite, box.Size()), alpha, true);
  if (frame.opacity > 0) DrawBox(painter, frame.sprite, alpha * frame.opacity, true);
}

void Image::DrawBox(Painter& painter, const Engine::Sprite& shown, float alpha, bool mayGrey) const {
  const Colour tint = colour.WithAlpha(colour.a * alpha);
  // A material of its own is kept even while locked.
  const Material* look = isLocked && mayGrey && !material ? LockedMaterial().get() : material.get();
  Rect box = Owner().GetBox()->Area();
  // A partly filled sprite with borders is drawn as a shorter box instead of being cut off. This
  // and the comparisons below rely on the order of FillWay: sideways up to Left, upright from Up
  // to Down.
  const bool grows = shown.IsStretchable() && fillAmount < 1 && fillWay <= FillWay::Down;
  if (fillAmount < 1 && !grows) {
    return DrawFilled(painter, shown, Owner().World(), box, fillWay, fillAmount, tint, look);
  }
  if (isTiled) return DrawTiled(painter, shown, Owner().World(), box, 1, tint, look);
  if (!shown.IsStretchable()) return DrawSprite(painter, shown, Owner().World(), box, tint, look);
  if (grows) {  // a bar keeps its round ends, whatever its length
    const Vec2 whole = box.Size();
    if (fillWay <= FillWay::Left) box.width *= fillAmount;
    if (fillWay >= FillWay::Up) box.height *= fillAmount;
    // The box shrinks towards its lower left corner, so the other two ways must move it: 200 wide
    // at 0.25 leaves 50, and Left starts it 150 further right.
    if (fillWay == FillWay::Left) box.x += whole.x - box.width;
    if (fillWay == FillWay::Down) box.y += whole.y - box.height;
  }
  DrawStretched(painter, shown, Owner().World(), box, 1, tint, look);
}

bool Image::TakesPointer(Vec2 point) const {
  return takesPointer && Owner().GetBox() && Owner().GetBox()->Area().Contains(point);
}

Vec2 Image::SizeWithin(float) const { return sprite ? sprite->size : Owner().Size(); }

}  // namespace Corvana::Engine
