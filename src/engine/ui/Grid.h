// Children in rows of equal cells, from the upper left corner on. Each takes the size of its cell.
#pragma once

#include "engine/scene/Sized.h"
#include "engine/ui/Layout.h"

namespace Corvana::Engine {

class Grid : public Layout, public Sized {
 public:
  Vec2 cell{100, 100};
  Vec2 spacing;
  float padding = 0;     // above the first row and below the last
  int columns = 0;       // 0: as many as the box is wide
  bool centred = false;  // a row that isn't full stands in the middle

  bool Arrange() override;
  Vec2 SizeWithin(float width) const override;
  static void Describe(Binder& b);

 private:
  static bool Holds(const Node& child);
  int Count() const;
  int ColumnsIn(float width) const;
};

}  // namespace Corvana::Engine
