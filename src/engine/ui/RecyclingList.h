// A list of any length, also without end in both directions, of which only the cells in sight exist. They are copies of
// one inactive child, all of its size, and are told which position they stand for:
//
//   <recycling-list name="levels" size="640 900"><pass-row name="cell" active="false"/></recycling-list>
//
//   list->SetTotalCount(30);
//   list->RefillCells(current);
//
// Positions count from the top, or from the left. A cell is "in place" where the list begins, as far as the ends allow.
#pragma once

#include <functional>
#include <map>
#include <optional>
#include <vector>

#include "engine/base/Event.h"
#include "engine/scene/Node.h"
#include "engine/ui/Pointers.h"

namespace Corvana::Engine {

// Carried by the components of a cell.
class IScrollCell {
 public:
  virtual ~IScrollCell() = default;
  virtual void ScrollCellIndex(int index) = 0;  // in an endless list any number, also below 0
  virtual void ScrollSnappedToThisObject(int /*index*/) {}
};

class RecyclingList : public Component, public DragHandler {
 public:
  static constexpr int kEndless = -1;

  // --- The cells
  int TotalCount() const { return totalCount; }
  void SetTotalCount(int count) { totalCount = count; }
  void RefillCells(int startIndex = 0, float contentOffset = 0);  // binds all anew; the offset moves them onwards
  int GetNearestCellIndex() const;                                // to the centre of the view
  Node* CellAt(int index) const;                                  // none while it is out of sight
  int LiveCellCount() const { return static_cast<int>(bound.size() + idle.size()); }

  // --- Speeds are interface units a second. A new scroll, or a finger, ends the one that runs, without its callback.
  // With a positive speed `onFinished` comes also when nothing has to move, or the list has no such cell. With any
  // other the cell is in place at once, and nothing is called.
  void ScrollToCell(int index, float speed, std::function<void()> onFinished = nullptr);
  void ScrollToNearestCell(float speed, int index = -1);  // -1 is the nearest one
  void SnapToCell(int index, float speed);                // any position: it comes to the centre, and is told

  // --- Where it is
  Rect GetViewRect() const { return Owner().GetBox()->Area(); }
  Vec2 GetVelocity() const;            // of the cells
  Vec2 GetNormalizedPosition() const;  // as a ScrollView's; an endless list has none that changes
  void SetDraggable(bool newDraggable);
  bool IsDragging() const { return finger.has_value(); }

  Event<Vec2> onValueChanged;  // with the normalised position, whenever the cells move
  Event<> onBeginDrag, onEndDrag;

  void LateUpdate();
  void Disabled() { finger.reset(); }
  bool IsDraggable() const override { return draggable; }
  void OnTouched(const Pointer&) override { speed = 0; }
  void OnBeginDrag(const Pointer& pointer) override;
  void OnDrag(const Pointer& pointer) override;
  void OnEndDrag(const Pointer& pointer) override;
  static void Describe(Binder& b);

 private:
  struct Scroll {
    float target, speed;
    std::function<void()> onFinished;
  };

  float Along(Vec2 vector) const { return horizontal ? vector.x : -vector.y; }
  float Length(Vec2 size) const { return horizontal ? size.x : size.y; }
  float Pitch() const { return Length(cell->Size()) + spacing; }
  float Lowest() const;
  float Highest() const;
  bool Has(int index) const { return totalCount == kEndless || (index >= 0 && index < totalCount); }
  float Across(Vec2 size) const { return horizontal ? size.y : size.x; }
  int CellsPerLine() const;
  int LineOf(int index) const;
  float OffsetThatCentres(int index) const;
  void FollowSize();
  void Advance(float seconds);
  void MoveTo(float newOffset);
  void BindCellsInSight();
  Node& TakeCell();
  void Place(Node& node, int index) const;
  void Release(Node& node);

  Ref<Node> cell;
  bool horizontal = false;
  int cellsPerLine = 1;  // abreast, across the direction of the list; 0 for as many as find room, evenly spread
  float spacing = 0, padding = 0;
  float snapSpeed = 0;  // above 0: when it slows down, the nearest cell comes to the centre
  bool draggable = true;

  int totalCount = 0;
  std::map<int, Ref<Node>> bound;
  std::vector<Ref<Node>> idle;
  float offset = 0, speed = 0;  // how far the view has moved along the cells
  float length = 0;             // of the view when it did
  std::optional<Scroll> scroll;
  bool isGliding = false;
  double lastTime = 0;

  std::optional<int> finger;
  float dragStart = 0, offsetAtDragStart = 0, lastOffset = 0;
};

using IScroll = RecyclingList;

}  // namespace Corvana::Engine
