// The base of every component that can be seen, and of those that change how everything below them is seen.
#pragma once

#include <optional>

#include "engine/base/Maths.h"
#include "engine/draw/DrawOrder.h"
#include "engine/draw/Painter.h"
#include "engine/draw/View.h"
#include "engine/scene/Component.h"

namespace Corvana::Engine {

// Where a thing lies among the others. Code may keep it, change it, and put it back.
struct Sorting {
  SortingLayer layer = SortingLayer::Default;  // below a canvas, Default means the canvas's own layer
  int order = 0;                               // within the layer, higher is in front
  bool operator==(const Sorting&) const = default;
};

class Renderer : public Component {
 public:
  SortingLayer sortingLayer = SortingLayer::Default;
  int sortingOrder = 0;

  Sorting GetSorting() const { return {sortingLayer, sortingOrder}; }
  void SetSorting(Sorting sorting);

  // `alpha` is what the node's surroundings leave of it.
  virtual void Draw(Painter& painter, float alpha) const = 0;

  static void Describe(Binder& b);
};

// What holds for a node and everything below it.
struct Surroundings {
  float alpha = 1;
  bool takesPointer = true;                    // else fingers reach what lies behind
  SortingLayer layer = SortingLayer::Default;  // a canvas sets its own
  View view;
  std::optional<Rect> clip;         // upright, in the world
  std::optional<Mask> mask;         // of several, the innermost holds
  std::optional<Sorting> together;  // the whole subtree lies at this one place, and is sorted within itself

  void ClipTo(Rect world);  // within the clip that holds already
};

// A canvas, a canvas group, a scroll view, a soft mask, a sorting group.
class Surrounding : public Component {
 public:
  virtual void Surround(Surroundings& below) const = 0;
};

}  // namespace Corvana::Engine
