#include "engine/ui/Stack.h"

#include <algorithm>

#include "engine/scene/Node.h"

namespace Corvana::Engine {

COMPONENT(Row)
COMPONENT(Column)

void Stack::Describe(Binder& b) { FIELDS(Stack, spacing, padding, align); }

bool Stack::Holds(const Node& child) const {
  const Box* box = child.GetBox();
  if (!box || !child.IsActive()) return false;
  return isColumn ? box->anchorMin.y == box->anchorMax.y : box->anchorMin.x == box->anchorMax.x;
}

float Stack::LengthOf(const Node& child) const { return isColumn ? child.Size().y : child.Size().x; }

float Stack::Length() const {
  float length = 2 * padding;
  bool isFirst = true;
  for (const Node* child : Owner().Children()) {
    if (!Holds(*child)) continue;
    length += LengthOf(*child) + (isFirst ? 0 : spacing);
    isFirst = false;
  }
  return length;
}

Vec2 Stack::SizeWithin(float) const {
  float across = 0;
  for (const Node* child : Owner().Children()) {
    if (!Holds(*child)) continue;
    const Box& box = *child->GetBox();
    // A child that stretches across takes what room there is, and asks for none.
    if (isColumn && box.anchorMin.x == box.anchorMax.x) across = std::max(across, box.size.x);
    if (!isColumn && box.anchorMin.y == box.anchorMax.y) across = std::max(across, box.size.y);
  }
  return isColumn ? Vec2{across, Length()} : Vec2{Length(), across};
}

bool Stack::Arrange() {
  if (!Owner().GetBox()) return false;
  const Rect area = Owner().GetBox()->Area();
  const float room = (isColumn ? area.height : area.width) - Length();
  const float before = align == StackAlign::Start ? 0 : align == StackAlign::Centre ? room / 2 : room;
  float at = before + padding;
  bool changed = false;
  for (Node* child : Owner().Children()) {
    if (!Holds(*child)) continue;
    const Vec2 pivot = child->GetBox()->pivot;
    const float length = LengthOf(*child);
    Vec3 position = child->Position();
    if (isColumn) {
      position.y = area.y + area.height - at - length * (1 - pivot.y);
    } else {
      position.x = area.x + at + length * pivot.x;
    }
    if (position != child->Position()) {
      child->SetPosition(position);
      changed = true;
    }
    at += length + spacing;
  }
  return changed;
}

}  // namespace Corvana::Engine
