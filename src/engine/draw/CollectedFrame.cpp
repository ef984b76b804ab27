/*
 * Empties a frame for reuse, keeping the first view, clip and mask, to which a default Setting
 * points.
 */
#include "engine/draw/CollectedFrame.h"

namespace Corvana::Engine {

void CollectedFrame::Clear(int newWidth, int newHeight) {
  width = newWidth;
  height = newHeight;
  ForgetShapes();
  views.resize(1);
  clips.resize(1);
  masks.resize(1);
}

void CollectedFrame::ForgetShapes() {
  corners.clear();
  indices.clear();
  shapes.clear();
  ink.clear();
  settings.clear();
}

}  // namespace Corvana::Engine
