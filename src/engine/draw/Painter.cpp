/*
 * Collects quads and triangles in drawing order, each with the view, clip, mask and texture that
 * hold when it is added, then lets a FramePlan turn them into calls for a GraphicsCard. Begin
 * resets the frame, the setters change `now`, and the next shape records it. Flush runs at End,
 * and earlier when the corners would pass the limit, so one frame may go out in several batches
 * whose costs add up. Without a graphics context all is still planned and counted, but not drawn.
 */
#include "engine/draw/Painter.h"

#include <algorithm>

#include "engine/assets/SpritePages.h"
#include "engine/base/Errors.h"
#include "engine/draw/GraphicsCard.h"
#include "engine/draw/Window.h"

namespace Corvana::Engine {
namespace {

constexpr size_t kMostCorners = 60000;  // 16-bit indices name a few more, for what the plan cuts out of quads

// `seen` is a part of the screen, whose sides go from 0 to 1.
bool LiesOutside(Rect seen, const View& view, const Placement& placement, Rect box) {
  // Inside out at first, so that the first corner sets both. The upright box around a turned quad
  // is larger than the quad, so one close to the screen's edge may count as seen though it isn't.
  Vec2 low{1e9f, 1e9f}, high{-1e9f, -1e9f};
  for (const Vec2 corner : {Vec2{0, 0}, {1, 0}, {0, 1}, {1, 1}}) {
    const Vec3 point = placement.Point({box.x + corner.x * box.width, box.y + corner.y * box.height});
    // A corner level with the eye or behind it has no usable place on the screen, so the quad
    // counts as seen.
    if (view.isPerspective && view.eye.Undo(point).z <= 0) return false;  // the graphics card knows better
    const Vec2 at = view.ToScreen(point);
    low = {std::min(low.x, at.x), std::min(low.y, at.y)};
    high = {std::max(high.x, at.x), std::max(high.y, at.y)};
  }
  return high.x < seen.x || high.y < seen.y || low.x > seen.x + seen.width || low.y > seen.y + seen.height;
}

// There are so few that looking through them costs less than another call.
template <class T>
size_t PlaceOf(std::vector<T>& values, const T& value) {
  // Equal values share one place, so a view that is set, changed and set again gets its old place
  // back, and settings can be compared by place.
  const auto found = std::ranges::find(values, value);
  if (found != values.end()) return static_cast<size_t>(found - values.begin());
  values.push_back(value);
  return values.size() - 1;
}

}  // namespace

// The card is made at the first flush that has something to draw, and anew once its context is
// lost.
struct Painter::Work {
  CollectedFrame frame;
  CollectedFrame::Setting now;  // for what comes next
  FramePlan plan;
  int calls = 0;
  float fills = 0;
  std::unique_ptr<GraphicsCard> card;

  size_t BeginShape(const std::shared_ptr<Texture>& texture);  // gives the place of its first corner
};

Painter::Painter() : work(std::make_unique<Work>()) {}
// Stands here because the unique_ptr can only delete Work where that type is complete.
Painter::~Painter() = default;

void Painter::Begin(int width, int height, Colour background) {
  work->frame.Clear(width, height);
  // View, clip and mask don't carry over from the last frame: callers set them again after Begin.
  work->now = {};
  work->calls = 0;
  work->fills = 0;
  if (Window::GraphicsContext()) GraphicsCard::ClearScreen(width, height, background);
}

// Only now, when all of them are known: several can be read at once. What is hidden is read with them, for it may show
// in the next frame.
void Painter::BringTextures() {
  std::vector<Texture*> textures;
  const auto add = [&](const std::shared_ptr<Texture>& texture) {
    if (texture && std::ranges::find(textures, texture.get()) == textures.end()) textures.push_back(texture.get());
  };
  // A mask's picture is needed as much as the shape's own. Each texture is listed once, however
  // many settings use it.
  for (const CollectedFrame::Setting& setting : work->frame.settings) {
    add(setting.texture);
    const auto& mask = work->frame.masks[setting.mask];
    if (mask && mask->sprite) add(mask->sprite->texture);
  }
  SpritePages::BringForDrawing(textures);
}

void Painter::End() {
  Flush();
  // The public counts change only here, so while a frame is being collected they still tell of the
  // one before.
  calls = work->calls;
  fills = work->fills;
}

void Painter::SetView(const View& view) { work->now.view = PlaceOf(work->frame.views, view); }
void Painter::SetClip(std::optional<Rect> pixels) { work->now.clip = PlaceOf(work->frame.clips, pixels); }
void Painter::SetMask(const std::optional<Mask>& mask) { work->now.mask = PlaceOf(work->frame.masks, mask); }
const View& Painter::CurrentView() const { return work->frame.views[work->now.view]; }

// Two opposite corners are enough only while the view keeps the rectangle upright. On a screen of
// 720 by 1280, corners at (0.25, 0.5) and (0.75, 1) give {180, 640, 360, 640}.
Rect Painter::PixelsOf(Rect world, float depth) const {
  const Vec2 screen = work->frame.Size();
  const Vec2 low = CurrentView().ToScreen({world.x, world.y, depth}) * screen;
  const Vec2 high = CurrentView().ToScreen({world.x + world.width, world.y + world.height, depth}) * screen;
  return {low.x, low.y, high.x - low.x, high.y - low.y};
}

// The clip turns from pixels into parts of the screen: {180, 0, 360, 1280} on 720 by 1280 becomes
// {0.25, 0, 0.5, 1}. Masks aren't looked at.
bool Painter::IsInSight(const Placement& placement, Rect box) const {
  const Vec2 screen = work->frame.Size();
  const Rect clip = work->frame.clips[work->now.clip].value_or(Rect{0, 0, screen.x, screen.y});
  return !LiesOutside({clip.x / screen.x, clip.y / screen.y, clip.width / screen.x, clip.height / screen.y},
                      CurrentView(), placement, box);
}

void Painter::Quad(const std::shared_ptr<Texture>& texture, const Placement& placement, Rect box, Rect area, Ink ink,
                   Rect opaque, std::span<const Rect> inked) {
  if (!ink.IsVisible()) return;
  CollectedFrame& frame = work->frame;
  // Only a change of texture is worth the test; a quad that goes on with the last one is added
  // wherever it lies.
  const bool isNext = texture && (frame.settings.empty() || frame.settings.back().texture != texture);
  if (isNext && !IsInSight(placement, box)) return;  // don't bring it for what nobody sees
  if (!texture) ink.effects[3] = 0;
  // This must come before BeginShape, or the flush would forget the shape just begun. With 59998
  // corners collected, four more are too many.
  if (frame.corners.size() + 4 > kMostCorners) Flush();
  const size_t first = work->BeginShape(texture);
  const Vec3 corner = placement.Point({box.x, box.y});
  const Vec3 right = placement.right * box.width, up = placement.up * box.height;
  const float left = area.x, top = area.y, far = area.x + area.width, bottom = area.y + area.height;
  // Lower left, lower right, upper left, upper right. Texture rows count downwards, so the lower
  // corners take the larger y.
  const Corner four[] = {{corner, {left, bottom}, ink},
                         {corner + right, {far, bottom}, ink},
                         {corner + up, {left, top}, ink},
                         {corner + right + up, {far, top}, ink}};
  frame.corners.insert(frame.corners.end(), std::begin(four), std::end(four));
  // Two triangles that share a diagonal and turn the same way: from corner 8 on they are 8, 9, 10
  // and 10, 9, 11.
  for (const size_t i : {0, 1, 2, 2, 1, 3}) frame.indices.push_back(static_cast<uint16_t>(first + i));
  CollectedFrame::Shape& shape = frame.shapes.back();
  shape.end = static_cast<uint32_t>(frame.indices.size());
  shape.isQuad = true;
  // From here on these are parts of the quad, not of the texture. Only the texture is judged; a
  // see-through tint doesn't count here.
  shape.opaque = !texture || texture->IsOpaque() ? Rect{0, 0, 1, 1} : ShareOf(opaque, area);
  shape.inkBegin = static_cast<uint32_t>(frame.ink.size());
  for (const Rect& part : inked) {
    const Rect share = ShareOf(part, area);
    // Boxes that miss this area come out empty and are left out.
    if (share.width > 0 && share.height > 0) frame.ink.push_back(share);
  }
  shape.inkEnd = static_cast<uint32_t>(frame.ink.size());
}

void Painter::Triangles(const std::shared_ptr<Texture>& texture, std::span<const Corner> newCorners,
                        std::span<const uint16_t> newIndices) {
  if (newIndices.empty()) return;
  CollectedFrame& frame = work->frame;
  // A flush can't make room for a shape that is too large by itself.
  if (newCorners.size() > kMostCorners) throw ArgumentError("a shape with more corners than a call can take");
  if (frame.corners.size() + newCorners.size() > kMostCorners) Flush();
  const size_t first = work->BeginShape(texture);
  frame.corners.insert(frame.corners.end(), newCorners.begin(), newCorners.end());
  if (!texture) {
    for (size_t i = first; i < frame.corners.size(); ++i) frame.corners[i].ink.effects[3] = 0;
  }
  // The caller's indices count from the shape's own first corner and must stay below the number of
  // its corners: 2 becomes 102 if the shape starts at 100.
  for (const uint16_t index : newIndices) frame.indices.push_back(static_cast<uint16_t>(first + index));
  frame.shapes.back().end = static_cast<uint32_t>(frame.indices.size());
}

// Shapes in a row with equal settings share one entry. The new shape is empty; the caller adds
// corners and indices and then moves its `end`.
size_t Painter::Work::BeginShape(const std::shared_ptr<Texture>& texture) {
  now.texture = texture;
  if (frame.settings.empty() || frame.settings.back() != now) frame.settings.push_back(now);
  const auto begin = static_cast<uint32_t>(frame.indices.size());
  frame.shapes.push_back({static_cast<uint32_t>(frame.settings.size() - 1), begin, begin});
  return frame.corners.size();
}

void Painter::Flush() {
  BringTextures();
  work->plan.Make(work->frame);
  work->calls += static_cast<int>(work->plan.Calls().size());
  work->fills += work->plan.Fills();
  // A plan can have a background and no calls, and that has to be drawn as well.
  if (Window::GraphicsContext() && (work->plan.Background() || !work->plan.Calls().empty())) {
    if (!work->card || work->card->IsLost()) work->card = std::make_unique<GraphicsCard>();
    work->card->Draw(work->frame, work->plan);
  }
  // `now` keeps its places for the shapes to come, so the views, clips and masks must outlast
  // this.
  work->frame.ForgetShapes();
}

}  // namespace Corvana::Engine
