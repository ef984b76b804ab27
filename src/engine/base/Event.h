// An event that others subscribe to. Handlers may subscribe and unsubscribe while it is raised: a raise calls those
// that were there when it began and are still there at their turn.
#pragma once

#include <algorithm>
#include <functional>
#include <memory>
#include <utility>
#include <vector>

namespace Corvana::Engine {

// Ends a subscription when it goes out of scope.
class Subscription {
 public:
  Subscription() = default;
  explicit Subscription(std::function<void()> end) : end(std::move(end)) {}
  Subscription(Subscription&& other) noexcept : end(std::exchange(other.end, nullptr)) {}
  Subscription& operator=(Subscription&& other) noexcept {
    if (this != &other) {
      End();
      end = std::exchange(other.end, nullptr);
    }
    return *this;
  }
  ~Subscription() { End(); }
  void End() {
    if (auto last = std::exchange(end, nullptr)) last();
  }

 private:
  std::function<void()> end;
};

template <class... Args>
class Event {
 public:
  using Handler = std::function<void(Args...)>;

  // One entry for each owner: adding again replaces the handler and keeps its place.
  void Add(const void* owner, Handler handler) {
    for (Entry& entry : *entries) {
      if (entry.owner == owner) {
        entry.handler = std::make_shared<Handler>(std::move(handler));
        return;
      }
    }
    entries->push_back({owner, std::make_shared<Handler>(std::move(handler))});
  }
  void Remove(const void* owner) {
    std::erase_if(*entries, [&](const Entry& entry) { return entry.owner == owner; });
  }
  [[nodiscard]] Subscription Subscribe(Handler handler) {
    auto key = std::make_shared<char>();
    Add(key.get(), std::move(handler));
    return Subscription([key, list = std::weak_ptr(entries)] {
      if (auto still = list.lock()) std::erase_if(*still, [&](const Entry& entry) { return entry.owner == key.get(); });
    });
  }
  void Raise(Args... args) const {
    const auto list = entries;  // the event itself may be destroyed by a handler
    const std::vector<Entry> atStart = *list;
    for (const Entry& entry : atStart) {
      const bool stillThere = std::any_of(list->begin(), list->end(), [&](const Entry& now) {
        return now.owner == entry.owner && now.handler == entry.handler;
      });
      if (stillThere) (*entry.handler)(args...);
    }
  }
  bool IsEmpty() const { return entries->empty(); }

 private:
  struct Entry {
    const void* owner;
    std::shared_ptr<Handler> handler;
  };
  std::shared_ptr<std::vector<Entry>> entries = std::make_shared<std::vector<Entry>>();
};

}  // namespace Corvana::Engine
