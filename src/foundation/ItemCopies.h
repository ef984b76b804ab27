#pragma once

#include <vector>

#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// Leaves exactly `count` of the items active. Those that are missing are copied from the first, and stand beside it.
template <class Item>
void ActivateItems(std::vector<Ref<Item>>& items, size_t count) {
  const Node& first = items.front()->Owner();
  while (items.size() < count) {
    Node& copy = first.Copy();
    copy.SetName(first.Name());
    copy.SetParent(first.Parent(), Keep::LocalPlace);
    items.push_back(copy.Get<Item>());
  }
  for (size_t i = 0; i < items.size(); ++i) items[i]->Owner().SetActive(i < count);
}

}  // namespace Corvana::Casual
