// An event that others add handlers to. A handler goes with its owner: a component, a manager or a Lifetime.
//
//   list->moved.Add(this, [this](Vec2 position) { ... });
//
// Handlers may be added and removed while it is raised: a raise calls those that were there when it began and are still
// there at their turn.
#pragma once

#include <algorithm>
#include <functional>
#include <memory>
#include <utility>
#include <vector>

#include "engine/base/Life.h"

namespace Corvana::Engine {

template <class... Args>
class Event {
 public:
  using Handler = std::function<void(Args...)>;

  // One entry for each owner: adding again replaces the handler and keeps its place.
  void Add(const Trackable* owner, Handler handler) {
    std::erase_if(*entries, [](const Entry& entry) { return !entry.owner; });
    for (Entry& entry : *entries) {
      if (entry.owner == owner) {
        entry.handler = std::make_shared<Handler>(std::move(handler));
        return;
      }
    }
    entries->push_back({owner, std::make_shared<Handler>(std::move(handler))});
  }
  void Remove(const Trackable* owner) {
    std::erase_if(*entries, [&](const Entry& entry) { return entry.owner == owner; });
  }
  void Raise(Args... args) const {
    const auto list = entries;  // the event itself may be destroyed by a handler
    const std::vector<Entry> atStart = *list;
    for (const Entry& entry : atStart) {
      const auto isSame = [&](const Entry& now) { return now.handler == entry.handler; };
      if (entry.owner && std::any_of(list->begin(), list->end(), isSame)) (*entry.handler)(args...);
    }
  }
  bool IsEmpty() const {
    return std::none_of(entries->begin(), entries->end(), [](const Entry& entry) { return entry.owner.Get(); });
  }

 private:
  struct Entry {
    Ref<const Trackable> owner;
    std::shared_ptr<Handler> handler;
  };
  std::shared_ptr<std::vector<Entry>> entries = std::make_shared<std::vector<Entry>>();
};

}  // namespace Corvana::Engine
