/*
 * Puts children into rows of equal cells and tells other layouts how much room that takes.
 * SizeWithin and Arrange share Holds and ColumnsIn, so the size announced for a width matches the
 * rows made in it. Children are placed in their order in the tree, without gaps for those left
 * out.
 */
#include "engine/ui/Grid.h"

#include <algorithm>

#include "engine/scene/Node.h"

namespace Corvana::Engine {

COMPONENT(Grid)

void Grid::Describe(Binder& b) { FIELDS(Grid, cell, spacing, padding, columns, centred); }

bool Grid::Holds(const Node& child) {
  const Box* box = child.GetBox();
  // Unequal anchors mean that the child stretches with its parent; such a background takes no
  // cell.
  return box && child.IsActive() && box->anchorMin == box->anchorMax;
}

int Grid::Count() const {
  const auto& children = Owner().Children();
  return static_cast<int>(
      std::count_if(children.begin(), children.end(), [](const Node* child) { return Holds(*child); }));
}

int Grid::ColumnsIn(float width) const {
  if (columns > 0) return columns;
  const float step = std::max(1.0f, cell.x + spacing.x);
  // The last column needs no spacing after it, hence the added one: cells of 100 with spacing 10
  // fit a width of 320 three times, 330 / 110. The 0.01 makes up for rounding, and the limit keeps
  // an unlimited width within an int.
  return std::max(1, static_cast<int>(std::min(1e6f, (width + spacing.x + 0.01f) / step)));
}

Vec2 Grid::SizeWithin(float width) const {
  const int count = Count();
  const int across = std::min(count, ColumnsIn(width));
  const int rows = across ? (count + across - 1) / across : 0;
  return {std::max(0.0f, static_cast<float>(across) * (cell.x + spacing.x) - spacing.x),
          std::max(0.0f, static_cast<float>(rows) * (cell.y + spacing.y) - spacing.y) + 2 * padding};
}

bool Grid::Arrange() {
  if (!Owner().GetBox()) return false;
  const Rect area = Owner().GetBox()->Area();
  // Seven children in three columns give lastRow 6, so only child 6 is moved in, by (3 - 1) * 110
  // / 2 = 110 for cells of 100 and spacing 10. With six, lastRow is 6 too, and no index reaches
  // it.
  const int across = ColumnsIn(area.width), count = Count(), lastRow = count - count % across;
  const float width = static_cast<float>(across) * (cell.x + spacing.x) - spacing.x;
  const float spare = centred ? static_cast<float>(across - count % across) * (cell.x + spacing.x) / 2 : 0;
  const Vec2 corner{area.Centre().x - width / 2, area.y + area.height - padding};
  bool changed = false;
  int index = 0;
  for (Node* child : Owner().Children()) {
    if (!Holds(*child)) continue;
    const Vec2 pivot = child->GetBox()->pivot;
    const Vec2 step = (cell + spacing) * Vec2{static_cast<float>(index % across), static_cast<float>(index / across)};
    const float inset = index >= lastRow ? spare : 0;
    // Rows go down while y points up, and a position is where the child's pivot stands in its
    // cell.
    const Vec3 position{corner.x + inset + step.x + cell.x * pivot.x, corner.y - step.y - cell.y * (1 - pivot.y),
                        child->Position().z};
    if (child->Size() != cell) {
      child->SetSize(cell);
      changed = true;
    }
    if (position != child->Position()) {
      child->SetPosition(position);
      changed = true;
    }
    ++index;
  }
  return changed;
}

}  // namespace Corvana::Engine
