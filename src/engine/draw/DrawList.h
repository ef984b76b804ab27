// One frame of the scene: walks the active tree, sorts what it finds, and draws it. Keep the list from frame to frame,
// so that it allocates nothing.
#pragma once

#include <cstdint>
#include <functional>
#include <span>
#include <vector>

#include "engine/draw/Painter.h"
#include "engine/draw/Renderer.h"

namespace Corvana::Engine {

class Node;

class DrawList {
 public:
  void Collect(const Node& root, const Surroundings& surroundings);
  void Draw(Painter& painter) const;
  size_t Count() const { return found; }  // of renderers
  // What was found, the foremost first, until `use` answers true.
  using Use = std::function<bool(const Renderer&, const Surroundings&)>;
  bool FromFront(const Use& use) const { return FromFront(items, use); }

 private:
  struct Item {
    DrawOrder order;
    const Renderer* renderer;  // none for a group, which lies in `grouped`
    uint32_t surroundings, groupBegin, groupEnd;
    bool operator<(const Item& other) const { return order < other.order; }
  };
  void Walk(const Node& node, uint32_t around);
  void CloseGroup(size_t first, DrawOrder order);
  DrawOrder OrderOf(Sorting sorting, const Node& node, const Surroundings& around);
  bool FromFront(std::span<const Item> some, const Use& use) const;
  std::span<const Item> MembersOf(const Item& group) const {
    return std::span(grouped).subspan(group.groupBegin, group.groupEnd - group.groupBegin);
  }
  void DrawItems(Painter& painter, std::span<const Item> some, const Surroundings*& current) const;

  std::vector<Surroundings> surroundings;
  std::vector<Item> items;    // of the level that is being walked
  std::vector<Item> grouped;  // those of closed groups, each group sorted
  size_t found = 0;
  uint32_t sequence = 0;
};

// The whole scene as the main camera sees it; nothing without one.
void DrawScene(Painter& painter, DrawList& list);

}  // namespace Corvana::Engine
