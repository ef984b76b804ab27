/*
 * Works out which part of a picture fills a box, how large it must be loaded and how strongly it
 * shows. Ask is meant for every frame: it compares the name with the last one and remembers
 * whether it was waiting, which decides between fading in and showing at once.
 */
#include "engine/ui/ShownPicture.h"

#include <algorithm>

#include "engine/assets/Coverage.h"
#include "engine/assets/Pictures.h"
#include "engine/scene/Time.h"

namespace Corvana::Engine {
namespace {

constexpr double kPictureFadeSeconds = 0.12;
constexpr float kLookAhead = 0.5f;  // of a screen: what is as near as this will scroll in soon

bool IsNearTheScreen(const View& view, const Placement& placement, Rect box) {
  const Vec3 centre = placement.Point(box.Centre());
  // Half the diagonal, so the test holds however the box is turned.
  const float radius = placement.Direction(box.Size() / 2).Length();
  const Rect seen = view.Edges(centre.z);
  return std::abs(centre.x - seen.Centre().x) < radius + seen.width * (0.5f + kLookAhead) &&
         std::abs(centre.y - seen.Centre().y) < radius + seen.height * (0.5f + kLookAhead);
}

// The largest part of a picture that has the box's proportion, as near to the focus as the edges allow.
Rect CoveringArea(Vec2 picture, Vec2 box, Vec2 focus) {
  const float scale = std::max(box.x / picture.x, box.y / picture.y);
  // A picture of 200 by 100 in a box of 100 by 100 has scale 1 and shows a share of 0.5 by 1. The
  // cap at 1 keeps rounding from turning the limits of the clamps below around.
  const Vec2 share{std::min(1.0f, box.x / (picture.x * scale)), std::min(1.0f, box.y / (picture.y * scale))};
  return {std::clamp(focus.x - share.x / 2, 0.0f, 1 - share.x),
          std::clamp(1 - focus.y - share.y / 2, 0.0f, 1 - share.y), share.x, share.y};
}

}  // namespace

Sprite ShownPicture::Covering(Sprite sprite, Vec2 box) {
  if (sprite.IsStretchable() || box.x <= 0 || box.y <= 0) return sprite;
  const Rect whole = sprite.area, part = CoveringArea(sprite.size, box, {0.5f, 0.5f});
  sprite.area = {whole.x + part.x * whole.width, whole.y + part.y * whole.height, part.width * whole.width,
                 part.height * whole.height};
  return sprite;
}

ShownPicture::Frame ShownPicture::Ask(const std::string& name, Vec2 focus, const Painter& painter,
                                      const Placement& placement, Rect box) {
  if (name != lastName) {
    *this = {};
    lastName = name;
  }
  Frame frame;
  if (name.empty() || box.width <= 0 || box.height <= 0) return frame;
  if (!IsNearTheScreen(painter.CurrentView(), placement, box)) return frame;
  frame.sprite.size = box.Size();
  frame.sprite.area = CoveringArea(Pictures::SizeOf(name).value_or(box.Size()), box.Size(), focus);
  const float pixelsPerUnit = painter.PixelsOf({0, 0, 1, 1}, placement.origin.z).height *
                              std::max(placement.right.Length(), placement.up.Length());
  // The width asked for is the whole picture's: if half of it fills 100 pixels, that is 200.
  frame.sprite.texture = Pictures::Request(name, box.width * pixelsPerUnit / frame.sprite.area.width);
  if (frame.sprite.texture) Pictures::CoverageOf(name, *frame.sprite.texture).Tell(frame.sprite);
  // Set anew in each frame after a waiting one, so it ends up as the moment of arrival. A picture
  // that was there at once has none, and is opaque from the start.
  if (std::exchange(isWaiting, !frame.sprite.texture)) arrival = Time::Real();
  if (isWaiting) return frame;
  frame.opacity = arrival ? static_cast<float>(std::min(1.0, (Time::Real() - *arrival) / kPictureFadeSeconds)) : 1;
  return frame;
}

}  // namespace Corvana::Engine
