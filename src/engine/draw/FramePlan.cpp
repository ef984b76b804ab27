/*
 * Turns the shapes of a collected frame into few draw calls, in two walks. The first goes from the
 * foremost shape, the last in the list, backwards: `open` holds the cells that nothing opaque
 * fills yet, and what still shows is kept as pieces. The second goes from the rearmost piece
 * forwards and gives each a call, as early as what lies beneath it allows. Then the indices are
 * written in drawing order. Cut quads add corners, indices and clips to the frame itself, so it
 * must be drawn as Make leaves it.
 */
#include "engine/draw/FramePlan.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "engine/draw/Polygon.h"

namespace Corvana::Engine {
namespace {

constexpr float kNearly = 0.01f;       // of a pixel: as good as none
constexpr float kFarAway = 1e6f;       // in pixels
constexpr size_t kMostNames = 65536;   // corners that 16-bit indices can name
constexpr size_t kMostParts = 16;      // of one quad
constexpr size_t kMostInkParts = 256;  // of one with gaps
constexpr size_t kMostCovered = 32;
constexpr float kWorthACall = 0.02f;   // of the screen: an opaque part that is so large is drawn by itself
constexpr float kWorthParts = 0.01f;   // of the screen: a smaller quad stays in one piece
constexpr float kWorthCutting = 0.9f;  // of what would be drawn anyway: parts that are smaller together

int RoundedUp(float value) {  // of one that is above -1
  const int whole = static_cast<int>(value);
  return whole + (static_cast<float>(whole) < value);
}

size_t MostPartsOf(std::span<const Rect> ink) { return ink.empty() ? kMostParts : kMostInkParts; }

}  // namespace

void FramePlan::Make(CollectedFrame& newFrame) {
  Begin(newFrame);
  for (size_t i = frame->shapes.size(); i-- > 0;) LookAt(frame->shapes[i]);
  for (size_t i = pieces.size(); i-- > 0;) Join(i);
  PostponeCalls();
  CollectIndices();
}

void FramePlan::Begin(CollectedFrame& newFrame) {
  frame = &newFrame;
  columns = Side(frame->width, Cells::kColumns);
  rows = Side(frame->height, Cells::kRows);
  matrices.clear();
  // LimitsOf turns the masks' corners into pixels with these matrices, so they come before the
  // limits.
  for (const View& view : frame->views) matrices.push_back(view.Matrix());
  limits.clear();
  for (const auto& setting : frame->settings) limits.push_back(LimitsOf(setting));
  open.Set({0, 0, Cells::kColumns, Cells::kRows});
  covered.clear();
  pieces.clear();
  calls.clear();
  lastJoined = 0;
  background.reset();
  // Calls are counted from 1 here, so 0 says that nothing was drawn in a cell yet.
  for (auto& row : lastCalls) row.fill(0);
  lastInRow.fill(0);
  fills = 0;
}

// --- From the front backwards: what can be seen

void FramePlan::LookAt(const CollectedFrame::Shape& shape) {
  const Outline outline = OutlineOf(shape, frame->settings[shape.setting].view);
  const Box seen = outline.box.Within(limits[shape.setting].seen);
  if (open.BoundsOfSet(CellsAround(seen)).IsEmpty()) return;
  shape.isQuad ? LookAtQuad(shape, outline) : LookAtTriangles(shape, outline);
}

void FramePlan::LookAtQuad(const CollectedFrame::Shape& shape, const Outline& outline) {
  const Piece quad = PieceOf(shape);
  const Box seen = outline.box.Within(limits[shape.setting].seen);
  // KeepOpenParts may run twice for one quad, and a quad cut by a box has at most 8 corners.
  // Without ink that asks for room for 2 * 8 * 17 = 272 corners. Where they might go beyond what
  // 16-bit indices can name, the quad stays whole.
  const size_t mostCornersOfParts = 2 * 8 * (MostPartsOf(outline.ink) + 1);
  const bool hasRoomForParts = frame->corners.size() + mostCornersOfParts <= kMostNames;
  // KeepPart places new corners by their share of the sides on the screen, which is only right
  // without perspective.
  if (frame->views[quad.brush.view].isPerspective || !hasRoomForParts) return Keep(quad, seen, AreaOf(outline, seen));
  const Ink& ink = frame->corners[quad.first].ink;
  // Only an upright quad can cover cells, as `covered` and `open` know nothing but upright boxes.
  // The first corner's ink stands for all four.
  if (!outline.isUpright || !ink.LetsNothingThrough() || shape.opaque.width <= 0) {
    return KeepOpenParts(quad, outline, seen);
  }
  const Vec2 size = outline.at[3] - outline.at[0];
  // `opaque` is in shares of the quad: from 0.25 to 0.75 of one that lies from 100 to 300 gives
  // 150 to 250. A mirrored quad gives 250 to 150, so the ends are sorted below.
  const Vec2 from = outline.at[0] + Vec2{shape.opaque.x, shape.opaque.y} * size, to = from + shape.opaque.Size() * size;
  const Box opaque{std::min(from.x, to.x), std::min(from.y, to.y), std::max(from.x, to.x), std::max(from.y, to.y)};
  const Box solid = opaque.Within(limits[shape.setting].unmasked);
  // Nothing behind it can show and the clear colour does its work, so no piece is kept and no cell
  // stays open for the shapes that are still to come.
  if (quad.brush.shader == Shader::Colour && solid.Holds(Screen())) {
    const auto part = [&](size_t i) { return static_cast<float>(ink.tint[i]) / 255; };
    background = {part(0), part(1), part(2), 1};
    open = {};
  } else if (solid.Area() > kWorthACall * Screen().Area()) {
    // Within `solid` the mask lets everything through, so this part needs neither mask nor
    // blending.
    Piece plain = quad;
    plain.brush.blends = false;
    plain.brush.mask = 0;
    if (plain.brush.shader == Shader::MaskedPicture) plain.brush.shader = Shader::Picture;
    // It is kept before Cover closes its own cells. The second call then finds only cells that
    // `solid` doesn't fill. Where those overlap it, the opaque part is drawn later and replaces
    // what they left there.
    KeepOpenParts(plain, outline, solid);
    Cover(solid);
    KeepOpenParts(quad, outline, seen);  // what is left of it
  } else {
    KeepOpenParts(quad, outline, seen);
    Cover(solid);
  }
}

// The tiles of a board hide what lies below it also where a cell of the screen is half on one of them, half on the
// next.
void FramePlan::Cover(Box solid) {
  if (solid.IsEmpty()) return;
  // With cells of 20 pixels, tiles from 0 to 50 and from 50 to 100 each leave the cell from 40 to
  // 60 open; joined they fill it. A join removes an entry, so starting over comes to an end.
  for (size_t i = covered.size(); i-- > 0;) {
    if (!solid.MakesABoxWith(covered[i])) continue;
    solid = solid.Around(covered[i]);
    covered.erase(covered.begin() + static_cast<long>(i));
    i = covered.size();  // the larger one may fit others
  }
  if (covered.size() == kMostCovered) covered.erase(covered.begin());
  covered.push_back(solid);
  open.Clear(CellsInside(solid));
}

// Triangles are neither cut nor do they cover anything; their areas only count for Fills.
void FramePlan::LookAtTriangles(const CollectedFrame::Shape& shape, const Outline& outline) {
  const Box seen = outline.box.Within(limits[shape.setting].seen);
  float area = 0;
  for (size_t i = shape.begin; i < shape.end && !outline.isBehindTheEye; i += 3) {
    Outline triangle;
    for (size_t k = 0; k < 3; ++k) {
      Add(frame->corners[frame->indices[i + k]].position, frame->settings[shape.setting].view, triangle, k);
    }
    triangle.at[3] = triangle.at[2];
    area += AreaOf(triangle, seen);
  }
  Keep(PieceOf(shape), seen, area);
}

FramePlan::Piece FramePlan::PieceOf(const CollectedFrame::Shape& shape) const {
  const CollectedFrame::Setting& setting = frame->settings[shape.setting];
  const auto& mask = frame->masks[setting.mask];
  const bool isMasked = mask && mask->HasPicture();
  const bool isTextured = frame->corners[frame->indices[shape.begin]].ink.IsTextured();
  // Colour knows no mask and MaskedPicture needs a picture, so a masked shape without a texture
  // goes to Everything, whatever its ink.
  bool isPlain = isTextured || !isMasked;
  for (size_t i = shape.begin; i < (shape.isQuad ? shape.begin + 1 : shape.end); ++i) {
    isPlain = isPlain && frame->corners[frame->indices[i]].ink.IsPlain();
  }
  Brush brush;
  brush.shader = !isPlain     ? Shader::Everything
                 : isMasked   ? Shader::MaskedPicture
                 : isTextured ? Shader::Picture
                              : Shader::Colour;
  brush.texture = setting.texture.get();
  brush.view = static_cast<uint32_t>(setting.view);
  brush.clip = static_cast<uint32_t>(setting.clip);
  brush.mask = isMasked ? static_cast<uint32_t>(setting.mask) : 0;
  if (shape.isQuad) return {brush, true, frame->indices[shape.begin], 4};
  return {brush, false, shape.begin, shape.end - shape.begin};
}

void FramePlan::KeepOpenParts(const Piece& quad, const Outline& outline, Box part) {
  const float worthParts = kWorthParts * Screen().Area();
  const bool hasGaps = !outline.ink.empty() && part.Area() > worthParts;
  Cells inked;
  if (hasGaps) {
    inked = CellsAroundInk(outline, part);
    inked.KeepOnly(open);
  }
  const Cells& cells = hasGaps ? inked : open;
  const CellBox bounds = cells.BoundsOfSet(CellsAround(part));
  const Box shown = part.Within(PixelsOf(bounds));
  if (shown.IsEmpty()) return;
  if (shown.Area() > worthParts) {
    const std::vector<CellBox> boxes = cells.BoxesOfSet(bounds, MostPartsOf(outline.ink));
    float area = 0;
    for (const CellBox& box : boxes) area += part.Within(PixelsOf(box)).Area();
    // Cutting must spare more than a tenth: of 400000 pixels shown, parts of 300000 together are
    // worth it, parts of 380000 are not, and the quad is drawn as one.
    if (area > 0 && area < kWorthCutting * shown.Area()) {
      for (const CellBox& box : boxes) KeepPart(quad, outline, part.Within(PixelsOf(box)));
      return;
    }
  }
  KeepPart(quad, outline, shown);
}

// It gets corners of its own if it is less than what the screen shows of the quad.
void FramePlan::KeepPart(Piece quad, const Outline& outline, Box part) {
  if (part.IsEmpty()) return;
  // Brushes are compared with their clips, so without it quads with different clips can share a
  // call.
  const uint32_t clip = std::exchange(quad.brush.clip, 0);  // it ends where the clip does
  if (part.Holds(outline.box.Within(Screen()))) return Keep(quad, part, AreaOf(outline, part));
  if (!outline.isUpright && outline.ink.empty()) {
    // With corners of its own its slanting edges would differ by a hair from those of the frame that ends with it.
    quad.brush.clip = clip;
    if (outline.box.Within(Screen()).Area() > kWorthParts * Screen().Area()) {
      const float left = std::floor(part.left), low = std::floor(part.low);
      // The whole quad is drawn, but under a clip at whole pixels: a part from 10.3 to 40 gets one
      // from 10 to 40. Parts are cut at the edges of cells, which are whole numbers, so rounding
      // outwards doesn't make neighbours overlap.
      frame->clips.push_back(Rect{left, low, std::ceil(part.right) - left, std::ceil(part.high) - low});
      quad.brush.clip = static_cast<uint32_t>(frame->clips.size() - 1);
    }
    return Keep(quad, part, AreaOf(outline, part));
  }
  const Polygon shape = PartOf(outline, part);
  if (shape.count < 3 || shape.Area() == 0) return;
  // Copies, as the corners added below may move the vector's memory.
  const std::array<Corner, 4> from = {frame->corners[quad.first], frame->corners[quad.first + 1],
                                      frame->corners[quad.first + 2], frame->corners[quad.first + 3]};
  const Vec2 right = outline.at[1] - outline.at[0], up = outline.at[2] - outline.at[0];
  // The cross product of the sides, by which `x` and `y` are found. With sides (200, 0) and (0,
  // 100) it is 20000, and a point (50, 25) away from the first corner gives 5000 / 20000 = 0.25
  // for both. For a mirrored quad it is negative, but so are the numerators.
  const float size = right.x * up.y - right.y * up.x;
  const size_t first = frame->corners.size();
  quad.isQuad = false;
  quad.first = static_cast<uint32_t>(frame->indices.size());
  for (size_t i = 0; i < shape.count; ++i) {
    const Vec2 at = shape.corners[i] - outline.at[0];
    const float x = (at.x * up.y - at.y * up.x) / size, y = (right.x * at.y - right.y * at.x) / size;
    Corner corner = from[0];
    corner.position =
        from[0].position + (from[1].position - from[0].position) * x + (from[2].position - from[0].position) * y;
    corner.texture = {Lerp(from[0].texture.x, from[3].texture.x, x), Lerp(from[0].texture.y, from[3].texture.y, y)};
    frame->corners.push_back(corner);
    if (i < 2) continue;
    // A fan around the first corner: five corners give three triangles. The numbers fit 16 bits
    // because LookAtQuad asked for room first.
    for (const size_t corner : {size_t{0}, i - 1, i}) frame->indices.push_back(static_cast<uint16_t>(first + corner));
  }
  quad.count = static_cast<uint32_t>(frame->indices.size()) - quad.first;
  Keep(quad, part, shape.Area());
}

// The box must lie on the screen, as CellsAround can't take negative pixels. Overlapping pieces
// add up in `fills`.
void FramePlan::Keep(Piece piece, Box box, float area) {
  piece.box = box;
  piece.cells = CellsAround(box);
  fills += area / Screen().Area();
  pieces.push_back(piece);
}

// --- From the back forwards: in which call

void FramePlan::Join(size_t place) {
  Piece& piece = pieces[place];
  // This shader doesn't read the texture, so shapes that differ only in it may share a call.
  if (piece.brush.shader == Shader::Colour) piece.brush.texture = nullptr;
  const size_t call = CallFor(place);
  if (call > calls.size()) calls.push_back({piece.brush});
  lastJoined = call;
  piece.call = static_cast<uint32_t>(call - 1);
  calls[piece.call].end += piece.isQuad ? 6 : piece.count;  // a number, until CollectIndices finds its place
  for (int y = piece.cells.low; y < piece.cells.high; ++y) {
    auto& row = lastCalls[y];
    for (int x = piece.cells.left; x < piece.cells.right; ++x) row[x] = std::max(row[x], static_cast<uint16_t>(call));
    lastInRow[y] = std::max(lastInRow[y], static_cast<uint16_t>(call));
  }
}

// The earliest one: what comes later may then join it, too. Letters mostly go where the one before them went.
size_t FramePlan::CallFor(size_t place) const {
  const Piece& piece = pieces[place];
  const auto fits = [&](size_t call) { return calls[call - 1].brush == piece.brush; };
  // The latest call that touched one of its cells is the earliest it may go to. The same call is
  // fine, since a call's own pieces are drawn from the back forwards.
  size_t last = 1;
  for (int y = piece.cells.low; y < piece.cells.high; ++y) {
    if (lastInRow[y] <= last) continue;
    const auto& row = lastCalls[y];
    for (int x = piece.cells.left; x < piece.cells.right; ++x) last = std::max<size_t>(last, row[x]);
  }
  if (lastJoined >= last && fits(lastJoined)) return lastJoined;
  const auto earliest = [&](size_t from) {
    while (from <= calls.size() && !fits(from)) ++from;
    return from;
  };
  const size_t call = earliest(last);
  if (call <= calls.size()) return call;
  // Neighbours share cells without touching each other, such as the parts of a frame or tiles in a row.
  if (earliest(1) >= last) return call;
  // Cells are coarse, so now the boxes of the pieces behind it count, which stand after it in the
  // list and have their calls already. This is slower, and so only done if a fitting call before
  // `last` could be won.
  last = 1;
  for (size_t i = place + 1; i < pieces.size(); ++i) {
    if (pieces[i].call >= last && pieces[i].box.Touches(piece.box)) last = pieces[i].call + 1;
  }
  return earliest(last);
}

// A call that found no earlier one of its kind may fit a later one, if nothing in between touches it.
void FramePlan::PostponeCalls() {
  std::vector<Box> around(calls.size());
  for (const Piece& piece : pieces) {
    Box& box = around[piece.call];
    box = box.IsEmpty() ? piece.box : box.Around(piece.box);
  }
  std::vector<uint32_t> now(calls.size());  // where each call's pieces are drawn
  for (uint32_t i = 0; i < now.size(); ++i) now[i] = i;
  // Take brushes P, Q, P, where the third call couldn't join the first because it touches
  // something in Q. If Q touches nothing of the first, the first moves on to the third and two
  // calls are left. Going from the last call down, `later` is one that hasn't moved itself, so
  // `now` needs no second look-up.
  for (size_t call = calls.size(); call-- > 0;) {
    size_t later = call + 1;
    while (later < calls.size() && (calls[later].end == 0 || calls[later].brush != calls[call].brush)) ++later;
    if (later >= calls.size()) continue;
    const bool isFree = std::ranges::none_of(pieces, [&](const Piece& piece) {
      return now[piece.call] > call && now[piece.call] < later && piece.box.Touches(around[call]);
    });
    if (!isFree) continue;
    now[call] = static_cast<uint32_t>(later);
    calls[later].end += std::exchange(calls[call].end, 0);
  }
  for (Piece& piece : pieces) piece.call = now[piece.call];
}

void FramePlan::CollectIndices() {
  uint32_t count = 0;
  for (Call& call : calls) {
    const uint32_t own = call.end;
    // Counts of 6, 12 and 6 become places from 0, 6 and 18. `end` starts at `begin` and moves on
    // with each index written, until it is the real end.
    call.begin = call.end = count;
    count += own;
  }
  indices.resize(count);
  // From the back forwards, so that within a call, too, the front is drawn over the rest.
  for (size_t i = pieces.size(); i-- > 0;) {
    const Piece& piece = pieces[i];
    uint32_t& at = calls[piece.call].end;
    if (piece.isQuad) {
      for (const uint32_t corner : {0, 1, 2, 2, 1, 3}) indices[at++] = static_cast<uint16_t>(piece.first + corner);
    } else {
      for (uint32_t k = 0; k < piece.count; ++k) indices[at++] = frame->indices[piece.first + k];
    }
  }
  std::erase_if(calls, [](const Call& call) { return call.begin == call.end; });
}

// --- Where things lie

FramePlan::Box FramePlan::Box::Within(Box other) const {
  return {std::max(left, other.left), std::max(low, other.low), std::min(right, other.right),
          std::min(high, other.high)};
}

Polygon FramePlan::PartOf(const Outline& quad, Box within) {
  if (quad.isUpright) {
    const Box part = quad.box.Within(within);
    if (part.IsEmpty()) return {};
    return {{part.left, part.low}, {part.right, part.low}, {part.right, part.high}, {part.left, part.high}};
  }
  const Polygon whole{quad.at[0], quad.at[1], quad.at[3], quad.at[2]};
  return within.Holds(quad.box) ? whole : whole.Within(within.AsRect());
}

float FramePlan::AreaOf(const Outline& quad, Box within) {
  return quad.isBehindTheEye ? within.Area() : PartOf(quad, within).Area();
}

bool FramePlan::Box::Holds(Box other) const {
  return left < other.left + kNearly && low < other.low + kNearly && right > other.right - kNearly &&
         high > other.high - kNearly;
}

bool FramePlan::Box::Touches(Box other) const {
  return left < other.right - kNearly && low < other.high - kNearly && right > other.left + kNearly &&
         high > other.low + kNearly;
}

// Two sides must agree within kNearly. Along the other way no gap is forgiven, since Around would
// count it as covered.
bool FramePlan::Box::MakesABoxWith(Box other) const {
  const auto isSame = [](float a, float b) { return std::abs(a - b) < kNearly; };
  const bool isBeside = isSame(low, other.low) && isSame(high, other.high);
  const bool isAbove = isSame(left, other.left) && isSame(right, other.right);
  return (isBeside && left <= other.right && right >= other.left) ||
         (isAbove && low <= other.high && high >= other.low);
}

FramePlan::Box FramePlan::Box::Around(Box other) const {
  return {std::min(left, other.left), std::min(low, other.low), std::max(right, other.right),
          std::max(high, other.high)};
}

FramePlan::Limits FramePlan::LimitsOf(const CollectedFrame::Setting& setting) const {
  Box seen = Screen();
  if (const auto& clip = frame->clips[setting.clip]) {  // as the graphics card takes it
    // SetClip of the graphics card rounds in the same way. It must stay so, or shapes would be
    // dropped or cut where the clip still shows them.
    seen = seen.Within({std::round(clip->x), std::round(clip->y), std::round(clip->x + clip->width),
                        std::round(clip->y + clip->height)});
  }
  const auto& mask = frame->masks[setting.mask];
  if (!mask || !mask->HasPicture()) return {seen, seen};
  Outline outline;
  const auto add = [&](Rect part) {
    outline = {};
    for (size_t i = 0; i < 4; ++i) {
      const Vec2 share = part.Size() * Vec2{i & 1 ? 1.0f : 0.0f, i & 2 ? 1.0f : 0.0f} + Vec2{part.x, part.y};
      const Vec2 corner = Vec2{mask->box.x, mask->box.y} + share * mask->box.Size();
      Add(mask->placement.Point(corner), setting.view, outline, i);
    }
  };
  add({0, 0, 1, 1});
  const Box& box = outline.box;
  // Rounded outwards, so that no pixel on the mask's edge is lost. This must be done before the
  // next `add` overwrites `outline`.
  Limits limit{seen.Within({std::floor(box.left), std::floor(box.low), std::ceil(box.right), std::ceil(box.high)}), {}};
  add(ShareOf(mask->sprite->opaque, mask->sprite->area));
  // Under a turned mask `unmasked` stays empty, so nothing there counts as covering what is
  // behind.
  if (IsUpright(outline, setting.view)) limit.unmasked = limit.seen.Within(outline.box);
  return limit;
}

// Takes one corner to pixels and widens the outline's box by it. Place 0 starts the box anew, so
// it must come first.
void FramePlan::Add(Vec3 corner, size_t view, Outline& outline, size_t place) const {
  const std::array<float, 16>& m = matrices[view];
  Vec2 at{m[0] * corner.x + m[4] * corner.y + m[8] * corner.z + m[12],
          m[1] * corner.x + m[5] * corner.y + m[9] * corner.z + m[13]};
  if (frame->views[view].isPerspective) {
    const float distance = m[3] * corner.x + m[7] * corner.y + m[11] * corner.z + m[15];
    if (distance <= 0) {  // only the graphics card knows where it lies
      outline.box = {-kFarAway, -kFarAway, kFarAway, kFarAway};
      outline.isBehindTheEye = true;
      return;
    }
    at = at / distance;
  }
  at = (at + Vec2{1, 1}) / 2 * Vec2{static_cast<float>(frame->width), static_cast<float>(frame->height)};
  outline.at[place] = at;
  Box& box = outline.box;
  if (place == 0 && !outline.isBehindTheEye) box = {at.x, at.y, at.x, at.y};
  box = {std::min(box.left, at.x), std::min(box.low, at.y), std::max(box.right, at.x), std::max(box.high, at.y)};
}

FramePlan::Outline FramePlan::OutlineOf(const CollectedFrame::Shape& shape, size_t view) const {
  Outline outline;
  if (!shape.isQuad) {
    for (size_t i = shape.begin; i < shape.end; ++i) {
      Add(frame->corners[frame->indices[i]].position, view, outline, i == shape.begin ? 0 : 1);
    }
    return outline;
  }
  const Corner* corners = &frame->corners[frame->indices[shape.begin]];
  for (size_t i = 0; i < 4; ++i) Add(corners[i].position, view, outline, i);
  outline.isUpright = IsUpright(outline, view);
  outline.ink = std::span(frame->ink).subspan(shape.inkBegin, shape.inkEnd - shape.inkBegin);
  return outline;
}

// Mirrored or upside down counts as upright; turned by a quarter doesn't, as the side from 0 to 1
// must be level.
bool FramePlan::IsUpright(const Outline& quad, size_t view) const {
  const auto isStraight = [](float a, float b) { return std::abs(a - b) < kNearly; };
  const auto& at = quad.at;
  return !frame->views[view].isPerspective && isStraight(at[0].y, at[1].y) && isStraight(at[2].y, at[3].y) &&
         isStraight(at[0].x, at[2].x) && isStraight(at[1].x, at[3].x);
}

// The ends are one past the last cell: with cells of 20 pixels, a right edge at 100 gives 99 / 20
// + 1 = 5 and one at 100.5 gives 100 / 20 + 1 = 6. The box must not reach below 0, since CellAt
// counts without a sign.
CellBox FramePlan::CellsAround(Box box) const {
  if (box.IsEmpty()) return {};
  return {columns.CellAt(static_cast<int>(box.left)), rows.CellAt(static_cast<int>(box.low)),
          columns.CellAt(RoundedUp(box.right) - 1) + 1, rows.CellAt(RoundedUp(box.high) - 1) + 1};
}

// Of what lies within `part` of the screen, in each row of cells as far as one of the boxes of ink reaches there.
Cells FramePlan::CellsAroundInk(const Outline& quad, Box part) const {
  Cells cells;
  const Vec2 right = quad.at[1] - quad.at[0], up = quad.at[2] - quad.at[0];
  for (const Rect& ink : quad.ink) {
    const Vec2 corner = quad.at[0] + right * ink.x + up * ink.y;
    const Vec2 along = right * ink.width, across = up * ink.height;
    const Vec2 corners[] = {corner, corner + along, corner + along + across, corner + across};
    Box around{corner.x, corner.y, corner.x, corner.y};
    for (const Vec2 at : corners) around = around.Around({at.x, at.y, at.x, at.y});
    const CellBox box = CellsAround(around.Within(part));
    if (box.Count() <= 2 || quad.isUpright) {
      cells.Set(box);
      continue;
    }
    std::array<Box, Cells::kRows> reached;
    for (int row = box.low; row < box.high; ++row) {
      const auto low = static_cast<float>(row * rows.cell);
      // Begins inside out, so that the first edge sets both ends and a row that no edge reaches
      // stays empty.
      reached[row] = {kFarAway, low, -kFarAway, low + static_cast<float>(rows.cell)};
    }
    for (size_t i = 0; i < 4; ++i) {
      const Vec2 a = corners[i], b = corners[(i + 1) % 4], from = a.y < b.y ? a : b, to = a.y < b.y ? b : a;
      const float slope = to.y > from.y ? (to.x - from.x) / (to.y - from.y) : 0;
      for (int row = box.low; row < box.high; ++row) {
        Box& here = reached[row];
        if (from.y > here.high || to.y < here.low) continue;
        // Where the edge enters and leaves this row: one from (0, 0) to (100, 50) crosses the row
        // from 20 to 40 between x = 40 and x = 80.
        const float low = from.y > here.low ? from.x : from.x + (here.low - from.y) * slope;
        const float high = to.y < here.high ? to.x : from.x + (here.high - from.y) * slope;
        here.left = std::min({here.left, low, high});
        here.right = std::max({here.right, low, high});
      }
    }
    for (int row = box.low; row < box.high; ++row) cells.Set(CellsAround(reached[row].Within(part)));
  }
  return cells;
}

// A pixel is drawn if its centre lies in the box. The screen's last cells may reach beyond its edges.
CellBox FramePlan::CellsInside(Box box) const {
  if (box.IsEmpty()) return {};
  const auto first = [](float edge, const Side& side) {
    // The first pixel whose centre is inside, then the first cell that begins there or later: with
    // cells of 20, an edge at 20 gives pixel 20 and cell 1, one at 20.6 gives pixel 21 and cell 2.
    return side.CellAt(RoundedUp(edge - 0.5f + kNearly) + side.cell - 1);
  };
  const auto end = [](float edge, const Side& side) {
    const int pixel = static_cast<int>(edge + 0.5f - kNearly);
    // At the screen's edge a cell that reaches beyond it counts as full: 1090 pixels in cells of
    // 20 give 1109 / 20 = 55, where 1090 / 20 = 54 would leave the last one open.
    return side.CellAt(pixel >= side.pixels ? side.pixels + side.cell - 1 : pixel);
  };
  return {first(box.left, columns), first(box.low, rows), end(box.right, columns), end(box.high, rows)};
}

FramePlan::Box FramePlan::PixelsOf(CellBox cells) const {
  return {static_cast<float>(cells.left * columns.cell), static_cast<float>(cells.low * rows.cell),
          static_cast<float>(cells.right * columns.cell), static_cast<float>(cells.high * rows.cell)};
}

}  // namespace Corvana::Engine
