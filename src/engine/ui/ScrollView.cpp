/*
 * Moves a content node so that its lower left corner stays within a range for each axis, or
 * springs back to it. Fingers and code both go through MoveCorner, which drops the locked axes and
 * raises the event; LateUpdate measures the speed during a drag and glides after it. Arrange works
 * against changes of layout: Remember notes one visible child and its place, and KeepInSight later
 * shifts the content by as much as that child has moved. So Remember has to follow each
 * correction.
 */
#include "engine/ui/ScrollView.h"

#include <algorithm>

#include "engine/scene/Names.h"
#include "engine/scene/Time.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Scrolling.h"

namespace Corvana::Engine {

COMPONENT(ScrollView)

using namespace Scrolling;

namespace {

// Its upper left corner, since what is seen may change its own size.
Vec3 PlaceInList(const Node& child) {
  const Rect area = child.GetBox()->Area();
  return child.Position() + Vec3(area.x, area.y + area.height);
}

}  // namespace

void ScrollView::Describe(Binder& b) { FIELDS(ScrollView, content, vertical, horizontal, isFrozen); }

// Must hold before the ranges or ContentArea are asked for, as they use both boxes unchecked.
bool ScrollView::IsReady() const { return content && content->GetBox() && Owner().GetBox(); }

Rect ScrollView::ContentArea() const {
  const Rect area = content->GetBox()->Area();
  return {content->Position().x + area.x, content->Position().y + area.y, area.width, area.height};
}

// A content that is smaller than the view stays in its upper left corner.
ScrollView::Range ScrollView::RangeAcross() const {
  const Rect view = Owner().GetBox()->Area();
  return {std::min(view.x, view.x + view.width - content->Size().x), view.x};
}

ScrollView::Range ScrollView::RangeUp() const {
  const Rect view = Owner().GetBox()->Area();
  // Where the corner lies when the content's top meets the view's: a view from 0 to 900 with a
  // content of 2000 gives -1100 to 0. A content of 500 gives 400 for both ends.
  const float atTop = view.y + view.height - content->Size().y;
  return {atTop, std::max(atTop, view.y)};
}

Vec2 ScrollView::Position() const {
  if (!IsReady()) return {0, 1};
  const Range across = RangeAcross(), up = RangeUp();
  const Rect area = ContentArea();
  return {across.high > across.low ? (across.high - area.x) / (across.high - across.low) : 0,
          up.high > up.low ? (up.high - area.y) / (up.high - up.low) : 1};
}

void ScrollView::SetPosition(Vec2 position) {
  if (!IsReady()) return;
  Layout::Now(*content);
  const Range across = RangeAcross(), up = RangeUp();
  PlaceCorner({Lerp(across.high, across.low, position.x), Lerp(up.high, up.low, position.y)});
}

void ScrollView::ScrollTo(const Node& node) {
  if (!IsReady() || !node.GetBox()) return;
  Layout::Now(*content);
  const Range across = RangeAcross(), up = RangeUp();
  const Rect view = Owner().GetBox()->Area(), area = node.GetBox()->Area();
  const Vec2 corner = Owner().ToLocal(node.ToWorld({area.x, area.y + area.height})).Flat();
  // Moves the content by what the node's upper left corner lacks to the view's; near an end the
  // clamping below stops it short.
  const Vec2 to = Vec2{ContentArea().x, ContentArea().y} + Vec2{view.x, view.y + view.height} - corner;
  PlaceCorner({Clamped(to.x, across.low, across.high), Clamped(to.y, up.low, up.high)});
}

void ScrollView::PlaceCorner(Vec2 corner) {
  const Rect before = ContentArea();
  velocity = {};
  // Keeps the first Arrange from putting the content back to its upper left start.
  isPlaced = true;
  MoveCorner(corner);
  const Rect area = ContentArea();
  // Adds what the content really moved, not what was asked, since MoveCorner ignores a locked
  // axis.
  cornerStart += {area.x - before.x, area.y - before.y};
  lastCorner = {area.x, area.y};
  Remember();
}

void ScrollView::MoveCorner(Vec2 corner) {
  const Rect area = ContentArea();
  Vec2 by = corner - Vec2{area.x, area.y};
  if (!horizontal) by.x = 0;
  if (!vertical) by.y = 0;
  if (by != Vec2{}) content->SetPosition(content->Position() + by);
  // Compared even if the content stayed, because a new size changes the position too. It is stored
  // before the event, so a listener that sets the same position again doesn't raise it endlessly.
  if (const Vec2 position = Position(); position != toldPosition) {
    toldPosition = position;
    moved.Raise(position);
  }
}

void ScrollView::OnTouched(const Pointer&) { velocity = {}; }

void ScrollView::OnBeginDrag(const Pointer& pointer) {
  if (isDragged || !IsReady()) return;
  isDragged = true;
  finger = pointer.id;
  dragStart = fingerAt = Canvas::LocalPoint(Owner(), pointer.position);
  cornerStart = lastCorner = {ContentArea().x, ContentArea().y};
}

void ScrollView::OnDrag(const Pointer& pointer) {
  if (!isDragged || pointer.id != finger || !IsReady()) return;
  fingerAt = Canvas::LocalPoint(Owner(), pointer.position);
  // Reckoned from the start of the drag, not from the last step, or the softening beyond an end
  // would be applied to its own result.
  const Vec2 to = cornerStart + fingerAt - dragStart;
  const Range across = RangeAcross(), up = RangeUp();
  MoveCorner(
      {Soften(to.x, across.low, across.high, Owner().Size().x), Soften(to.y, up.low, up.high, Owner().Size().y)});
  dragged.Raise();
}

void ScrollView::OnEndDrag(const Pointer& pointer) {
  if (pointer.id == finger) isDragged = false;
}

void ScrollView::LateUpdate() {
  // Lists move also while the game's time stands still.
  const auto seconds = static_cast<float>(std::min(0.1, Time::Real() - lastTime));
  lastTime = Time::Real();
  if (!IsReady() || !isPlaced || seconds <= 0) return;
  Vec2 corner{ContentArea().x, ContentArea().y};
  if (isDragged) {
    // Only measures, since OnDrag has already moved the content. The speed fades towards 0 while
    // the finger rests.
    velocity = Lerp(velocity, (corner - lastCorner) / seconds, std::min(1.0f, seconds * 10));
    lastCorner = corner;
    return;
  }
  const Range across = RangeAcross(), up = RangeUp();
  if (horizontal) Glide(across.low, across.high, corner.x, velocity.x, seconds);
  if (vertical) Glide(up.low, up.high, corner.y, velocity.y, seconds);
  MoveCorner(corner);
}

bool ScrollView::Arrange() {
  if (!IsReady()) return false;
  if (!isPlaced) {
    isPlaced = true;
    MoveCorner({RangeAcross().high, RangeUp().low});
  } else if (contentBox != content->GetBox()->Area()) {
    // KeepInSight compares places of children, so they have to be laid out first.
    Layout::Now(*content);  // its new size has moved the children that hang from its middle
    KeepInSight();
  }
  Remember();
  return false;
}

void ScrollView::KeepInSight() {
  const bool isThere = seen && seen->Parent() == content.Get() && seen->IsActive();
  // If the child now lies 80 lower in the content, this is 80 upwards, and the content rises by as
  // much. Without such a child nothing is shifted.
  const Vec3 by = isThere ? seenAt - PlaceInList(*seen) : Vec3{};
  const Vec2 shift{horizontal ? by.x : 0, vertical ? by.y : 0};
  if (shift != Vec2{}) content->SetPosition(content->Position() + shift);
  const Rect box = content->GetBox()->Area();  // whose corner moves with its size, too
  const Vec2 corner = shift + Vec2{box.x - contentBox.x, box.y - contentBox.y};
  // Both follow the corner, so that neither the drag nor the measured speed takes the new layout
  // for a movement.
  cornerStart += corner;
  lastCorner += corner;
}

void ScrollView::Remember() {
  contentBox = content->GetBox()->Area();
  seen = nullptr;
  const Rect view = Owner().GetBox()->Area();
  const Vec3 at = content->Position();
  for (Node* child : content->Children()) {
    if (!child->IsActive() || !child->GetBox()) continue;
    const Rect box = child->GetBox()->Area();
    const Rect area{at.x + child->Position().x + box.x, at.y + child->Position().y + box.y, box.width, box.height};
    const bool isSeen = area.x < view.x + view.width && area.x + area.width > view.x && area.y < view.y + view.height &&
                        area.y + area.height > view.y;
    // The first child in sight is kept as a fallback; after it only one under the finger can take
    // its place. Without a drag the first one ends the search.
    if (!isSeen || (seen && !area.Contains(fingerAt))) continue;
    seen = child;
    seenAt = PlaceInList(*child);
    if (!isDragged || area.Contains(fingerAt)) return;
  }
}

}  // namespace Corvana::Engine
