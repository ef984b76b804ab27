/*
 * Shows a list through a few copies of one cell, which pass from position to position as they
 * leave the view. All of it hangs on one number, the offset of the view along the cells: fingers,
 * scrolls and glides end in MoveTo, which binds the cells in sight and then raises the event.
 * LateUpdate drives Advance, where a finger goes before a running scroll, and that before snapping
 * and free gliding. Whatever shifts the offset under a finger must shift the drag's start and the
 * last offset too.
 */
#include "engine/ui/RecyclingList.h"

#include <algorithm>
#include <cmath>

#include "engine/scene/Names.h"
#include "engine/scene/Time.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Scrolling.h"

namespace Corvana::Engine {

COMPONENT(RecyclingList)

namespace {

constexpr float kBeyondAnyEnd = 1e9f;
constexpr float kSnapsBelowSpeed = 400;

void TellCell(Node& node, void (IScrollCell::*operation)(int), int index) {
  for (const auto& component : node.Components()) {
    if (auto* cell = dynamic_cast<IScrollCell*>(component.get())) (cell->*operation)(index);
  }
}

}  // namespace

void RecyclingList::Describe(Binder& b) {
  FIELDS(RecyclingList, cell, horizontal, cellsPerLine, spacing, padding, snapSpeed, draggable);
}

// --- Measures

int RecyclingList::CellsPerLine() const {
  if (cellsPerLine > 0) return cellsPerLine;
  // n cells need only n - 1 gaps, so one spacing is added to the view: 640 across with cells of
  // 200 and gaps of 10 gives 650 / 210, so 3. At least 1, as LineOf divides by it.
  return std::max(1, static_cast<int>((Across(Owner().Size()) + spacing) / (Across(cell->Size()) + spacing)));
}

int RecyclingList::LineOf(int index) const { return static_cast<int>(std::floor(double(index) / CellsPerLine())); }

float RecyclingList::OffsetThatCentres(int index) const {
  return padding + LineOf(index) * Pitch() + (Length(cell->Size()) - Length(Owner().Size())) / 2;
}

// A list that snaps goes on until its first and last cell are in the centre.
float RecyclingList::Lowest() const {
  return totalCount == kEndless ? -kBeyondAnyEnd : snapSpeed > 0 ? OffsetThatCentres(0) : 0;
}

float RecyclingList::Highest() const {
  if (totalCount == kEndless) return kBeyondAnyEnd;
  // No gap follows the last line: 10 lines of 100 with gaps of 10 and a padding of 5 are 10 + 1100
  // - 10 = 1100 long, so a view of 900 stops at 200.
  const float length = 2 * padding + (LineOf(totalCount - 1) + 1) * Pitch() - spacing;
  return std::max(Lowest(), snapSpeed > 0 ? OffsetThatCentres(totalCount - 1) : length - Length(Owner().Size()));
}

int RecyclingList::GetNearestCellIndex() const {
  // Counts in whole lines, so the answer is the first cell of a line: 2.4 pitches on with 3
  // abreast gives 6.
  const int index = static_cast<int>(std::lround((offset - OffsetThatCentres(0)) / Pitch())) * CellsPerLine();
  return totalCount == kEndless ? index : std::clamp(index, 0, std::max(totalCount - 1, 0));
}

Vec2 RecyclingList::GetVelocity() const { return horizontal ? Vec2{-speed, 0} : Vec2{0, speed}; }

Vec2 RecyclingList::GetNormalizedPosition() const {
  const float way = Highest() - Lowest(), ratio = way > 0 ? (offset - Lowest()) / way : 0;
  return horizontal ? Vec2{ratio, 1} : Vec2{0, 1 - ratio};
}

// --- The cells

Node* RecyclingList::CellAt(int index) const {
  const auto found = bound.find(index);
  return found == bound.end() ? nullptr : found->second.Get();
}

void RecyclingList::RefillCells(int startIndex, float contentOffset) {
  scroll.reset();
  speed = 0;
  isGliding = false;
  // With the map emptied, each cell in sight counts as new and is told its position again, which
  // is how changed data reaches it.
  for (const auto& [index, node] : std::exchange(bound, {})) Release(*node);
  const float before = offset;
  MoveTo(Scrolling::Clamped(LineOf(startIndex) * Pitch() - contentOffset, Lowest(), Highest()));
  offsetAtDragStart += offset - before;  // a finger that drags it goes on from there
  lastOffset = offset;
}

void RecyclingList::MoveTo(float newOffset) {
  length = Length(Owner().Size());
  // The cells are bound even if the offset stays, as the count or the view's size may have
  // changed. The event needs a real move, and comes after the binding.
  const bool moves = std::exchange(offset, newOffset) != newOffset;
  BindCellsInSight();
  if (moves) onValueChanged.Raise(GetNormalizedPosition());
}

void RecyclingList::BindCellsInSight() {
  const auto lineAt = [this](float place) { return static_cast<int>(std::floor((place - padding) / Pitch())); };
  const int first = lineAt(offset) * CellsPerLine(),
            end = (lineAt(offset + Length(Owner().Size())) + 1) * CellsPerLine();
  // Those that leave are freed first, so that TakeCell can hand them out again in this same pass
  // instead of copying.
  std::erase_if(bound, [&](const auto& entry) {
    const bool leaves = entry.first < first || entry.first >= end || !Has(entry.first);
    if (leaves) Release(*entry.second);
    return leaves;
  });
  for (int index = first; index < end; ++index) {
    if (!Has(index)) continue;
    const bool isNew = !bound.contains(index);
    Node& node = isNew ? *(bound[index] = &TakeCell()) : *bound[index];
    Place(node, index);
    if (isNew) TellCell(node, &IScrollCell::ScrollCellIndex, index);
  }
}

Node& RecyclingList::TakeCell() {
  if (idle.empty()) {
    Node& copy = cell->Copy();
    copy.SetName(cell->Name());
    copy.SetParent(&Owner(), Keep::LocalPlace);
    idle.emplace_back(&copy);
  }
  Node& node = *idle.back();
  idle.pop_back();
  node.SetActive(true);
  return node;
}

// The caller must drop the entry in `bound`, or the node would be both bound and idle.
void RecyclingList::Release(Node& node) {
  node.SetActive(false);
  idle.emplace_back(&node);
}

void RecyclingList::Place(Node& node, int index) const {
  const Rect view = GetViewRect();
  const Vec2 size = cell->Size();
  float along = padding + LineOf(index) * Pitch() + Length(size) / 2 - offset;
  if (horizontal && totalCount != kEndless && snapSpeed <= 0) {  // a short row lies in the middle
    const float length = 2 * padding + (LineOf(totalCount - 1) + 1) * Pitch() - spacing;
    along += std::max(0.0f, (view.width - length) / 2);
  }
  const int count = CellsPerLine();
  const float pitch = cellsPerLine > 0 ? Across(size) + spacing : Across(view.Size()) / static_cast<float>(count);
  // Counted from the middle: 3 abreast with a pitch of 110 stand at -110, 0 and 110. Position -1
  // gets column -1 + 3 = 2, the last of its line.
  const float abreast = pitch * (static_cast<float>(index - LineOf(index) * count) - static_cast<float>(count - 1) / 2);
  node.SetPosition(horizontal ? Vec2{view.x + along, view.y + view.height / 2 - abreast}
                              : Vec2{view.x + view.width / 2 + abreast, view.y + view.height - along});
}

// --- Scrolling by itself

void RecyclingList::ScrollToCell(int index, float scrollSpeed, std::function<void()> onFinished) {
  if (scrollSpeed <= 0) return Has(index) ? RefillCells(index) : void();
  // A position that the list doesn't have aims at the present offset, so the scroll still ends and
  // calls onFinished.
  const float target = Has(index) ? LineOf(index) * Pitch() : offset;
  scroll = {Scrolling::Clamped(target, Lowest(), Highest()), scrollSpeed, std::move(onFinished)};
}

void RecyclingList::ScrollToNearestCell(float scrollSpeed, int index) {
  SnapToCell(index == -1 ? GetNearestCellIndex() : index, scrollSpeed);
}

void RecyclingList::SnapToCell(int index, float scrollSpeed) {
  if (!Has(index)) return;
  const auto tell = [this, index] {
    if (Node* node = CellAt(index)) TellCell(*node, &IScrollCell::ScrollSnappedToThisObject, index);
  };
  scroll = {Scrolling::Clamped(OffsetThatCentres(index), Lowest(), Highest()), scrollSpeed, tell};
  if (scrollSpeed > 0) return;
  scroll->speed = kBeyondAnyEnd;
  Advance(1);
}

// A list whose middle counts keeps who is there when the window changes its size.
void RecyclingList::FollowSize() {
  // Half the change keeps the middle: from 900 to 700 the offset grows by 100, and 100 + 350 is
  // the old 450.
  const float shift = (length - Length(Owner().Size())) / 2;
  if (shift == 0 || (totalCount != kEndless && snapSpeed <= 0)) return;
  offsetAtDragStart += shift;
  lastOffset += shift;
  if (scroll) scroll->target += shift;
  MoveTo(offset + shift);
}

void RecyclingList::LateUpdate() {
  // Must come before Advance, whose MoveTo overwrites the remembered length.
  FollowSize();
  // Lists move also while the game's time stands still.
  const auto seconds = static_cast<float>(std::min(0.1, Time::Real() - std::exchange(lastTime, Time::Real())));
  if (seconds > 0) Advance(seconds);
}

void RecyclingList::Advance(float seconds) {
  if (finger) {
    // Nears the measured speed bit by bit, a sixth of the way in a step of 1/60 second, so a
    // finger that rests before it lifts leaves little speed.
    speed = Lerp(speed, (offset - std::exchange(lastOffset, offset)) / seconds, std::min(1.0f, seconds * 10));
  } else if (scroll) {
    const float way = scroll->target - offset;
    const bool arrives = std::abs(way) <= scroll->speed * seconds;
    speed = arrives ? 0 : std::copysign(scroll->speed, way);
    isGliding = false;
    const float to = arrives ? scroll->target : offset + speed * seconds;
    // The scroll is cleared before its callback runs, so one that the callback begins isn't wiped.
    const auto onFinished = arrives ? std::exchange(scroll, {})->onFinished : nullptr;
    MoveTo(to);
    if (onFinished) onFinished();
  } else if (isGliding && snapSpeed > 0 && std::abs(speed) < kSnapsBelowSpeed) {
    ScrollToNearestCell(snapSpeed);
  } else {
    float to = offset;
    // Runs at rest as well, so a new total count shows without a refill, and a list that became
    // too short springs back.
    Scrolling::Glide(Lowest(), Highest(), to, speed, seconds);
    MoveTo(to);
  }
}

// --- Fingers

void RecyclingList::SetDraggable(bool newDraggable) {
  draggable = newDraggable;
  if (!draggable && finger) OnEndDrag({.id = *finger, .position = {}, .moved = {}});
}

void RecyclingList::OnBeginDrag(const Pointer& pointer) {
  if (finger) return;
  finger = pointer.id;
  scroll.reset();
  dragStart = Along(Canvas::LocalPoint(Owner(), pointer.position));
  offsetAtDragStart = lastOffset = offset;
  onBeginDrag.Raise();
}

void RecyclingList::OnDrag(const Pointer& pointer) {
  if (finger != pointer.id) return;
  // The offset goes against the finger: pushed up by 50, a vertical list moves on by 50.
  const float to = offsetAtDragStart + dragStart - Along(Canvas::LocalPoint(Owner(), pointer.position));
  MoveTo(Scrolling::Soften(to, Lowest(), Highest(), Length(Owner().Size())));
}

void RecyclingList::OnEndDrag(const Pointer& pointer) {
  if (finger != pointer.id) return;
  finger.reset();
  isGliding = true;
  onEndDrag.Raise();
}

}  // namespace Corvana::Engine
