// A box that is as large as what it shows: the text, row or grid on its own node; without one, its first child that
// knows its size, with the margins that this child leaves (a bubble around its text).
#pragma once

#include "engine/ui/Layout.h"

namespace Corvana::Engine {

class FitContent : public Layout {
 public:
  bool wide = false, tall = true;  // which way it fits
  float widest = 0;                // it grows no wider, texts begin another line; 0: any width
  Vec2 least;                      // it shrinks no further

  bool Arrange() override;
  static void Describe(Binder& b);

 private:
  Vec2 Wanted(float width) const;
};

}  // namespace Corvana::Engine
