// Lists of observers. The game has three kinds, and its timing rests on their differences; choose with care:
//
//   Observers          attaching and detaching take effect at once, even during a notification
//   QueuedObservers    attaching and detaching take effect when the next notification begins
//   CopiedObservers    as Observers, but a notification reaches all that were attached when it began
//
//   observers.Raise(&IGameObserver::OnFocusChange, hasFocus);
//
// All keep the order of attachment and hold an observer once. Lists own nobody. An observer that is a component or a
// node is passed over once destroyed; any other must detach before it goes. An exception ends the notification.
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
    Trackable* trackable = dynamic_cast<Trackable*>(&observer);
    body = trackable;
    isTrackable = trackable;  // even one that detaches while it is destroyed
  }
  bool IsThere() const { return !isTrackable || body; }
  bool Is(const Observer& other) const { return observer == &other && IsThere(); }
  template <class Operation, class... Args>
  void Notify(const Operation& operation, const Args&... args) const {
    if (IsThere()) std::invoke(operation, *observer, args...);
  }
  Observer* Get() const { return observer; }

 private:
  Observer* observer;
  Ref<Trackable> body;
  bool isTrackable;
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
      if (entry.IsThere() && this->Has(*entry.Get())) entry.Notify(operation, args...);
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
    for (const auto& entry : copy) entry.Notify(operation, args...);
  }
  template <class Operation, class... Args>
  void RaiseNewestFirst(Operation operation, const Args&... args) const {
    const auto copy = this->entries;
    for (auto entry = copy.rbegin(); entry != copy.rend(); ++entry) entry->Notify(operation, args...);
  }
};

template <class Observer>
class QueuedObservers : public Details::ObserverList<Observer> {
 public:
  void Attach(Observer& observer) { toAttach.emplace_back(observer); }
  void Detach(Observer& observer) { toDetach.emplace_back(observer); }

  // Applies the queued changes first, unless it is called from within another notification. Attachments come before
  // detachments, so an observer that asked for both ends up detached.
  template <class Operation, class... Args>
  void Raise(Operation operation, const Args&... args) {
    if (depth == 0) Settle();
    const Inside inside(depth);
    for (size_t i = 0; i < this->entries.size(); ++i) this->entries[i].Notify(operation, args...);
  }
  // Removes an observer that is about to be freed, at once. Never call it during a notification.
  void Forget(const Observer& observer) {
    const auto isIt = [&](const auto& entry) { return entry.Get() == &observer; };
    for (auto* list : {&this->entries, &toAttach, &toDetach}) std::erase_if(*list, isIt);
  }
  // Removes all observers and queued changes at once. A running notification reaches nobody else.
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
