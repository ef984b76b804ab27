// Callbacks that may come after their owner is gone: answers of a server or a store, handlers that a manager keeps. A
// lambda that captures `this` and is handed to anything that may outlive it is bound to its owner:
//
//   store.Buy(product, WhileAlive(this, [this](const Receipt& receipt) { ShowThanks(receipt); }));
//   cache.Read(key, WhileAlive(this, &CalendarManager::OnRead));
//
// Once the owner is destroyed the callback does nothing. Every component and every manager can be an owner. To drop
// callbacks earlier (the late answers of a run that timed out), bind them to a Lifetime:
//
//   Lifetime run;
//   run.Restart();
//   server.List(WhileAlive(run, [this](const Listing& listing) { ... }));
//
// A bound callback may be copied and kept by any thread; it is made and called on the main thread.
#pragma once

#include <type_traits>
#include <utility>

#include "engine/base/Life.h"

namespace Corvana::Engine {

// `callback` is a lambda, or a member function of the owner.
template <class Owner, class Callback>
auto WhileAlive(Owner* owner, Callback callback) {
  static_assert(std::derived_from<Owner, Trackable>, "give the owner a Lifetime member, and bind to that");
  return [ref = Ref<Owner>(owner), callback = std::move(callback)](auto&&... args) mutable {
    if (!ref) return;
    if constexpr (std::is_member_function_pointer_v<Callback>) {
      (ref.Get()->*callback)(std::forward<decltype(args)>(args)...);
    } else {
      callback(std::forward<decltype(args)>(args)...);
    }
  };
}

template <class Callback>
auto WhileAlive(const Lifetime& lifetime, Callback callback) {
  return WhileAlive(&lifetime, std::move(callback));
}

}  // namespace Corvana::Engine
