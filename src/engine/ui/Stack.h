// Children in a line, each behind the one before it.
#pragma once

#include "engine/base/Enum.h"
#include "engine/scene/Sized.h"
#include "engine/ui/Layout.h"

namespace Corvana::Engine {

enum class StackAlign { Start, Centre, End };  // where the line lies in a larger box
ENUM_TEXTS(StackAlign, {StackAlign::Start, "start"}, {StackAlign::Centre, "centre"}, {StackAlign::End, "end"})

class Stack : public Layout, public Sized {
 public:
  float spacing = 0;
  float padding = 0;  // before the first and behind the last
  StackAlign align = StackAlign::Centre;

  bool Arrange() override;
  Vec2 SizeWithin(float width) const override;
  static void Describe(Binder& b);

 protected:
  explicit Stack(bool isColumn) : isColumn(isColumn) {}

 private:
  bool Holds(const Node& child) const;
  float LengthOf(const Node& child) const;
  float Length() const;
  const bool isColumn;
};

class Row : public Stack {  // from left to right
 public:
  Row() : Stack(false) {}
};

class Column : public Stack {  // from the top downwards
 public:
  Column() : Stack(true) {}
};

}  // namespace Corvana::Engine
