// Its node and everything below it are drawn together, with nothing between them: a piece made of many pictures.
#pragma once

#include "engine/draw/Renderer.h"

namespace Corvana::Engine {

class SortingGroup : public Surrounding {
 public:
  SortingLayer sortingLayer = SortingLayer::Default;
  int sortingOrder = 0;

  void Surround(Surroundings& below) const override { below.together = Sorting{sortingLayer, sortingOrder}; }
  static void Describe(Binder& b);
};

}  // namespace Corvana::Engine
