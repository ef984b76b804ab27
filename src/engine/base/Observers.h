// Lists of observers. The game has three kinds, and its timing rests on their differences; choose with care:
//
//   Observers          attaching and detaching take effect at once, even during a notification
//   QueuedObservers    attaching and detaching take effect when the next notification begins
//   CopiedObservers    as Observers, but a notification reaches all that were attached when it began
//
//   class IGameObserver : public Observer { ... };
//   observers.Raise(&IGameObserver::OnFocusChange, hasFocus);
//
// All keep the order of attachment and hold an observer once. Lists own nobody, and nobody has to detach before it
// goes: an observer is passed over once it is destroyed. An exception ends the notification.
#pragma once

#include <algorithm>
#include <functional>
#include <vector>

#include "engine/base/Life.h"

namespace Corvana::Engine {

// The base of every observer interface.
class Observer {
 public:
  virtual ~Observer() = default;
  const Lifetime& ObserverLifetime() const { return observerLifetime; }

 private:
  Lifetime observerLifetime;
};

namespace Details {

template <class Interface>
class ObserverEntry {
 public:
  explicit ObserverEntry(Interface& observer) : observer(&observer) {
    static_assert(std::derived_from<Interface, Observer>, "an observer interface derives from Observer");
    // A component counts as destroyed before its memory is freed, and so before its Observer part is.
    const auto* whole = dynamic_cast<const Trackable*>(&observer);
    life = whole ? whole : &observer.ObserverLifetime();
  }
  bool IsThere() const { return life.Get(); }
  bool Is(const Interface& other) const { return observer == &other && IsThere(); }
  template <class Operation, class... Args>
  void Notify(const Operation& operation, const Args&... args) const {
    if (IsThere()) std::invoke(operation, *observer, args...);
  }
  Interface* Get() const { return observer; }

 private:
  Interface* observer;
  Ref<const Trackable> life;
};

template <class Interface>
class ObserverList {
 public:
  bool Has(const Interface& observer) const { return Find(observer) != entries.end(); }
  bool IsEmpty() const { return Count() == 0; }
  int Count() const {
    return static_cast<int>(std::count_if(entries.begin(), entries.end(), std::mem_fn(&Entry::IsThere)));
  }

 protected:
  using Entry = ObserverEntry<Interface>;

  auto Find(const Interface& observer) const {
    return std::find_if(entries.begin(), entries.end(), [&](const Entry& entry) { return entry.Is(observer); });
  }
  void AttachNow(Interface& observer) {
    if (Has(observer)) return;
    std::erase_if(entries, [](const Entry& entry) { return !entry.IsThere(); });
    entries.emplace_back(observer);
  }
  void DetachNow(const Interface& observer) {
    if (const auto found = Find(observer); found != entries.end()) entries.erase(found);
  }
  std::vector<Entry> entries;
};

}  // namespace Details

template <class Interface>
class Observers : public Details::ObserverList<Interface> {
 public:
  void Attach(Interface& observer) { this->AttachNow(observer); }
  void Detach(const Interface& observer) { this->DetachNow(observer); }

  template <class Operation, class... Args>
  void Raise(Operation operation, const Args&... args) const {
    const auto atStart = this->entries;
    for (const auto& entry : atStart) {
      if (entry.IsThere() && this->Has(*entry.Get())) entry.Notify(operation, args...);
    }
  }
};

template <class Interface>
class CopiedObservers : public Details::ObserverList<Interface> {
 public:
  void Attach(Interface& observer) { this->AttachNow(observer); }
  void Detach(const Interface& observer) { this->DetachNow(observer); }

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

template <class Interface>
class QueuedObservers : public Details::ObserverList<Interface> {
 public:
  void Attach(Interface& observer) { toAttach.emplace_back(observer); }
  void Detach(Interface& observer) { toDetach.emplace_back(observer); }

  // Applies the queued changes first, unless it is called from within another notification. Attachments come before
  // detachments, so an observer that asked for both ends up detached.
  template <class Operation, class... Args>
  void Raise(Operation operation, const Args&... args) {
    if (depth == 0) Settle();
    const Inside inside(depth);
    for (size_t i = 0; i < this->entries.size(); ++i) this->entries[i].Notify(operation, args...);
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
  std::vector<Details::ObserverEntry<Interface>> toAttach, toDetach;
  int depth = 0;
};

}  // namespace Corvana::Engine
