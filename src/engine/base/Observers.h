// Lists of observers. The game has three kinds, and its timing rests on their differences; choose with care:
//
//   Observers          who attaches or detaches does so at once, even while the list is told something
//   QueuedObservers    who attaches or detaches does so when the list is told the next thing
//   CopiedObservers    the same as Observers, but all who were there when the telling began hear of it to the end
//
//   observers.Raise(&IGameObserver::OnFocusChange, hasFocus);
//
// All keep the order of attachment and hold an observer once. Lists own nobody. An observer that is a component or a
// node is passed over once destroyed; any other must detach before it goes. What an observer throws ends the telling.
#pragma once

#include <algorithm>
#include <functional>
#include <vector>

#include "engine/base/Life.h"

namespace Corvana::Engine {

namespace Details {

template <class Observer>
class ObserverEntry {
 public:
  explicit ObserverEntry(Observer& observer) : observer(&observer) {
    Mortal* mortal = dynamic_cast<Mortal*>(&observer);
    body = mortal;
    isMortal = mortal;  // even one that detaches while it is destroyed
  }
  bool IsThere() const { return !isMortal || body; }
  bool Is(const Observer& other) const { return observer == &other && IsThere(); }
  template <class Operation, class... Args>
  void Tell(const Operation& operation, const Args&... args) const {
    if (IsThere()) std::invoke(operation, *observer, args...);
  }
  Observer* Get() const { return observer; }

 private:
  Observer* observer;
  Ref<Mortal> body;
  bool isMortal;
};

template <class Observer>
class ObserverList {
 public:
  bool Has(const Observer& observer) const { return Find(observer) != entries.end(); }
  bool IsEmpty() const { return entries.empty(); }

 protected:
  using Entry = ObserverEntry<Observer>;

  auto Find(const Observer& observer) const {
    return std::find_if(entries.begin(), entries.end(), [&](const Entry& entry) { return entry.Is(observer); });
  }
  void AttachNow(Observer& observer) {
    if (Has(observer)) return;
    std::erase_if(entries, [](const Entry& entry) { return !entry.IsThere(); });
    entries.emplace_back(observer);
  }
  void DetachNow(const Observer& observer) {
    if (const auto found = Find(observer); found != entries.end()) entries.erase(found);
  }
  std::vector<Entry> entries;
};

}  // namespace Details

template <class Observer>
class Observers : public Details::ObserverList<Observer> {
 public:
  void Attach(Observer& observer) { this->AttachNow(observer); }
  void Detach(const Observer& observer) { this->DetachNow(observer); }

  template <class Operation, class... Args>
  void Raise(Operation operation, const Args&... args) const {
    const auto atStart = this->entries;
    for (const auto& entry : atStart) {
      if (entry.IsThere() && this->Has(*entry.Get())) entry.Tell(operation, args...);
    }
  }
};

template <class Observer>
class CopiedObservers : public Details::ObserverList<Observer> {
 public:
  void Attach(Observer& observer) { this->AttachNow(observer); }
  void Detach(const Observer& observer) { this->DetachNow(observer); }

  template <class Operation, class... Args>
  void Raise(Operation operation, const Args&... args) const {
    const auto copy = this->entries;
    for (const auto& entry : copy) entry.Tell(operation, args...);
  }
  template <class Operation, class... Args>
  void RaiseNewestFirst(Operation operation, const Args&... args) const {
    const auto copy = this->entries;
    for (auto entry = copy.rbegin(); entry != copy.rend(); ++entry) entry->Tell(operation, args...);
  }
};

template <class Observer>
class QueuedObservers : public Details::ObserverList<Observer> {
 public:
  void Attach(Observer& observer) { toAttach.emplace_back(observer); }
  void Detach(Observer& observer) { toDetach.emplace_back(observer); }

  // First lets in who waits, then lets go who wants to: who asked for both is out. A telling within a telling leaves
  // the queues to the next one after both.
  template <class Operation, class... Args>
  void Raise(Operation operation, const Args&... args) {
    if (depth == 0) Settle();
    const Inside inside(depth);
    for (size_t i = 0; i < this->entries.size(); ++i) this->entries[i].Tell(operation, args...);
  }
  // The observer goes at once. For one that is about to be freed; never while the list is told something.
  void Forget(const Observer& observer) {
    const auto isIt = [&](const auto& entry) { return entry.Get() == &observer; };
    for (auto* list : {&this->entries, &toAttach, &toDetach}) std::erase_if(*list, isIt);
  }
  // All go at once, and who waits doesn't come. While the list is told something, the rest hear no more of it.
  void ForgetAll() {
    for (auto* list : {&this->entries, &toAttach, &toDetach}) list->clear();
  }

 private:
  struct Inside {
    explicit Inside(int& depth) : depth(depth) { ++depth; }
    ~Inside() { --depth; }
    int& depth;
  };
  void Settle() {
    for (const auto& entry : toAttach) {
      if (entry.IsThere()) this->AttachNow(*entry.Get());
    }
    for (const auto& entry : toDetach) {
      if (entry.IsThere()) this->DetachNow(*entry.Get());
    }
    toAttach.clear();
    toDetach.clear();
  }
  std::vector<Details::ObserverEntry<Observer>> toAttach, toDetach;
  int depth = 0;
};

}  // namespace Corvana::Engine
