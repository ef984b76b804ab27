/*
 * Fills the parent's box except for the insets, which are shared by all instances, and sets the
 * box only when it would differ.
 */
#include "engine/ui/SafeArea.h"

#include "engine/scene/Node.h"
#include "engine/ui/Canvas.h"

namespace Corvana::Engine {

COMPONENT(SafeArea)

namespace {

SafeArea::Insets insets;

}  // namespace

void SafeArea::SetInsets(Insets pixels) { insets = pixels; }

bool SafeArea::Arrange() {
  const Canvas* canvas = Owner().GetAbove<Canvas>();
  const float unit = canvas ? canvas->ScaleFactor() : 1;
  Box box;
  box.anchorMin = {0, 0};
  box.anchorMax = {1, 1};
  box.extra = Vec2{-insets.left - insets.right, -insets.top - insets.bottom} / unit;
  // Half the difference moves the middle: 100 pixels on the left at scale 2 give extra -50 and
  // place 25, so the right edge stays.
  box.place = Vec2{insets.left - insets.right, insets.bottom - insets.top} / (2 * unit);
  const Box* old = Owner().GetBox();
  if (old && old->anchorMin == box.anchorMin && old->extra == box.extra && old->place == box.place) return false;
  Owner().SetBox(box);
  return true;
}

}  // namespace Corvana::Engine
