// A window on a larger content that fingers push about. It goes on by itself when it is let go, and gives way softly at
// the ends. What is seen stays where it is when its content changes: the child under the finger that drags it, else the
// first in sight. Put a Crop on the same node.
#pragma once

#include "engine/base/Event.h"
#include "engine/ui/Layout.h"
#include "engine/ui/Pointers.h"

namespace Corvana::Engine {

class ScrollView : public Layout, public DragHandler {
 public:
  Ref<Node> content;  // a child; code may show another one
  bool vertical = true, horizontal = false;
  bool isFrozen = false;  // fingers don't move it; code does

  Event<Vec2> moved;  // with the new position, whoever moved it
  Event<> dragged;    // with every step of a finger

  // From (0, 0), the lower left end, to (1, 1): a list that shows its first row is at 1. Beyond while it is pulled over
  // an end.
  Vec2 Position() const;
  void SetPosition(Vec2 position);  // counts what was added in this frame, too
  void SetVerticalPosition(float position) { SetPosition({Position().x, position}); }
  Vec2 Velocity() const { return velocity; }  // of the content, in interface units a second
  void SetVelocity(Vec2 newVelocity) { velocity = newVelocity; }
  void ScrollTo(const Node& node);  // a node of the content comes to the upper left corner, as far as the ends allow

  bool Arrange() override;
  void LateUpdate();
  bool IsDragged() const { return isDragged; }  // a finger holds it, also at rest
  bool IsDraggable() const override { return !isFrozen; }
  void OnTouched(const Pointer& pointer) override;
  void OnBeginDrag(const Pointer& pointer) override;
  void OnDrag(const Pointer& pointer) override;
  void OnEndDrag(const Pointer& pointer) override;
  static void Describe(Binder& b);

 private:
  struct Range {
    float low, high;
  };
  bool IsReady() const;
  Rect ContentArea() const;   // in the view's space
  Range RangeAcross() const;  // where the content's lower left corner may be
  Range RangeUp() const;
  void MoveCorner(Vec2 corner);
  void PlaceCorner(Vec2 corner);  // by code: a finger that drags it goes on from there
  void KeepInSight();
  void Remember();

  Vec2 velocity;
  double lastTime = 0;
  bool isPlaced = false;

  int finger = 0;
  bool isDragged = false;
  Vec2 fingerAt, dragStart, cornerStart, lastCorner;

  Vec2 toldPosition{-1, -1};
  Rect contentBox;  // in the content's own space
  Ref<Node> seen;   // the child that stays where it is, and where it was in the content
  Vec3 seenAt;
};

}  // namespace Corvana::Engine
