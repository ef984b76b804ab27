/*
 * Collect walks the tree and sorts the renderers it finds; Draw then goes through them from back
 * to front, FromFront the other way. A group stands among the items as one entry, with its members
 * in `grouped`. Items point to renderers without owning them, so these must still exist when the
 * list is used.
 */
#include "engine/draw/DrawList.h"

#include <algorithm>

#include "engine/draw/Camera.h"
#include "engine/scene/Guard.h"
#include "engine/scene/Scene.h"

namespace Corvana::Engine {

void DrawList::Collect(const Node& root, const Surroundings& first) {
  surroundings.assign(1, first);
  items.clear();
  grouped.clear();
  found = 0;
  sequence = 0;
  Walk(root, 0);
  std::sort(items.begin(), items.end());
}

// Each call takes the next sequence number, so calls must come in tree order for ties to be
// settled by it.
DrawOrder DrawList::OrderOf(Sorting sorting, const Node& node, const Surroundings& around) {
  const bool isOnCanvas = sorting.layer == SortingLayer::Default && around.layer != SortingLayer::Default;
  const SortingLayer layer = isOnCanvas ? around.layer : sorting.layer;
  const float depth = isOnCanvas ? 0 : node.World().origin.z;  // a canvas is flat: what comes later lies in front
  return DrawOrder(layer, sorting.order, depth, sequence++);
}

// `around` is a place in the list, not a reference, because the list may move as it grows.
void DrawList::Walk(const Node& node, uint32_t around) {
  const size_t first = items.size();
  std::optional<DrawOrder> group;
  for (const auto& component : node.Components()) {
    if (!component->Class().isSurrounding || !component->IsEnabled()) continue;
    // A copy, so that what this node changes reaches its own renderers and children but not its
    // siblings.
    Surroundings below = surroundings[around];
    static_cast<const Surrounding&>(*component).Surround(below);
    // Leaves out the whole branch. The node has added no items yet, so no group needs closing.
    if (below.alpha <= 0) return;
    // The group is placed by the surroundings outside it, and numbered before its members.
    if (below.together) group = OrderOf(*below.together, node, surroundings[around]);
    // Otherwise each node below would copy the wish and open a group of its own.
    below.together.reset();
    around = static_cast<uint32_t>(surroundings.size());
    surroundings.push_back(std::move(below));
  }
  for (const auto& component : node.Components()) {
    if (!component->Class().isRenderer || !component->IsEnabled()) continue;
    const auto& renderer = static_cast<const Renderer&>(*component);
    items.push_back({OrderOf(renderer.GetSorting(), node, surroundings[around]), &renderer, around, 0, 0});
    ++found;
  }
  for (const Node* child : node.Children()) {
    if (child->IsActiveInHierarchy()) Walk(*child, around);
  }
  if (group) CloseGroup(first, *group);
}

// What was found since `first` is sorted within itself and becomes one item.
void DrawList::CloseGroup(size_t first, DrawOrder order) {
  const auto begin = items.begin() + static_cast<std::ptrdiff_t>(first);
  std::sort(begin, items.end());
  const auto groupBegin = static_cast<uint32_t>(grouped.size());
  grouped.insert(grouped.end(), begin, items.end());
  items.resize(first);
  items.push_back({order, nullptr, 0, groupBegin, static_cast<uint32_t>(grouped.size())});
}

void DrawList::Draw(Painter& painter) const {
  const Surroundings* current = nullptr;
  DrawItems(painter, items, current);
}

// `current` is shared with the calls for nested groups, so view, clip and mask are set only when
// the surroundings change, even across a group's edge.
void DrawList::DrawItems(Painter& painter, std::span<const Item> some, const Surroundings*& current) const {
  for (const Item& item : some) {
    if (!item.renderer) {
      DrawItems(painter, MembersOf(item), current);
      continue;
    }
    const Surroundings& around = surroundings[item.surroundings];
    if (current != &around) {
      painter.SetView(around.view);
      painter.SetClip(around.clip ? std::optional(painter.PixelsOf(*around.clip)) : std::nullopt);
      painter.SetMask(around.mask);
      current = &around;
    }
    Guard(&item.renderer->Owner(), [&] { item.renderer->Draw(painter, around.alpha); });
  }
}

bool DrawList::FromFront(std::span<const Item> some, const Use& use) const {
  for (auto item = some.rbegin(); item != some.rend(); ++item) {
    // A true answer from within a group ends the search at every level.
    if (item->renderer ? use(*item->renderer, surroundings[item->surroundings]) : FromFront(MembersOf(*item), use)) {
      return true;
    }
  }
  return false;
}

void DrawScene(Painter& painter, DrawList& list) {
  const Camera* camera = Camera::Main();
  // The list then keeps what it last collected.
  if (!camera) return;
  Surroundings all;
  all.view = camera->Sight();
  // A camera that fills only part of the screen must not draw beyond it.
  if (camera->viewport != Rect{0, 0, 1, 1}) all.ClipTo(camera->Edges());
  list.Collect(Scene::Root(), all);
  list.Draw(painter);
}

}  // namespace Corvana::Engine
