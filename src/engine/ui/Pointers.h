// Tells controls what fingers do to them. A finger belongs to the foremost thing under it that takes fingers; the
// nearest component there, or above it in the tree, that handles the matter is notified.
#pragma once

#include <vector>

#include "engine/base/Maths.h"

namespace Corvana::Engine {

class Node;

struct Pointer {
  int id = 0;
  Vec2 position;  // pixels from the screen's lower left corner
  Vec2 moved;     // since the last frame
};

// What can lie under a finger: a picture, a text with links. Asked in the node's own space.
class Touchable {
 public:
  virtual ~Touchable() = default;
  virtual bool TakesPointer(Vec2 point) const = 0;
};

// Down is always followed by up, and that by a click if the finger is still over the same control. The click is dropped
// when the finger began to drag something else meanwhile, or the control was hidden.
class PressHandler {
 public:
  virtual ~PressHandler() = default;
  virtual void OnPointerDown(const Pointer&) {}
  virtual void OnPointerUp(const Pointer&) {}
  virtual void OnPointerClick(const Pointer&) {}
};

class DragHandler {
 public:
  virtual ~DragHandler() = default;
  virtual bool IsDraggable() const { return true; }  // else the finger may drag what is above it in the tree
  virtual void OnTouched(const Pointer&) {}          // the finger is there, and may begin to drag
  virtual void OnBeginDrag(const Pointer&) {}        // it has moved farther than a tap does: from there
  virtual void OnDrag(const Pointer&) {}             // in every frame in which it moves
  virtual void OnEndDrag(const Pointer&) {}
};

namespace Pointers {

Node* Under(Vec2 pixels);                  // the foremost thing there that takes fingers; none if there is none
std::vector<Node*> AllUnder(Vec2 pixels);  // also what lies behind it, the foremost first

// For the frame loop.
void Advance();
void Clear();

}  // namespace Pointers
}  // namespace Corvana::Engine
