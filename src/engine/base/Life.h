// References that read as none once their object is destroyed. Fields never hold a raw pointer to a node or component:
// they hold a Ref. Using one that is none throws MissingError. Refs are made and used on the main thread.
#pragma once

#include <concepts>
#include <cstdint>
#include <typeinfo>

namespace Corvana::Engine {

// The base of everything that a Ref can point at. A copy is another object: no Ref to the original points at it.
class Trackable {
 public:
  bool IsAlive() const { return isAlive; }

 protected:
  Trackable() = default;
  Trackable(const Trackable&) noexcept {}
  Trackable& operator=(const Trackable&) noexcept { return *this; }
  virtual ~Trackable() { DropRefs(); }
  void DropRefs();    // every Ref to this object that exists now reads as none
  void Invalidate();  // and so does every later one; the object's memory stays for a while

 private:
  template <class T>
  friend class Ref;
  const uint32_t* Counter() const { return counter ? counter : TakeCounter(); }
  const uint32_t* TakeCounter() const;

  // It outlives the object: it moves on when the object is destroyed, and serves another one after that. It is taken
  // for the first Ref, so that an object without any may be made and destroyed on every thread.
  mutable uint32_t* counter = nullptr;
  bool isAlive = true;
};

// A stretch of time that callbacks and observers can be bound to (Callback.h): one showing, one run, one connection.
class Lifetime final : public Trackable {
 public:
  void Restart() { DropRefs(); }  // what was bound so far is dropped
};

namespace Details {
[[noreturn]] void ThrowEmptyRef(const std::type_info& pointerType);
[[noreturn]] void ThrowNotTrackable(const std::type_info& type);
}  // namespace Details

template <class T>
class Ref {
 public:
  Ref() = default;
  Ref(std::nullptr_t) {}
  Ref(T* object) : object(object) {
    if (!object) return;
    const Trackable* trackable;
    if constexpr (std::derived_from<T, Trackable>) {
      trackable = object;
    } else {
      trackable = dynamic_cast<const Trackable*>(object);  // an interface that some component carries
      if (!trackable) Details::ThrowNotTrackable(typeid(*object));
    }
    if (!trackable->IsAlive()) return;
    counter = trackable->Counter();
    generation = *counter;
  }
  template <class U>
  requires std::convertible_to<U*, T*> Ref(const Ref<U>& other) : Ref(other.Get()) {}

  T* Get() const { return counter && *counter == generation ? object : nullptr; }
  T* operator->() const {
    if (!Get()) Details::ThrowEmptyRef(typeid(T*));
    return object;
  }
  T& operator*() const { return *operator->(); }
  explicit operator bool() const { return Get() != nullptr; }
  bool operator==(const Ref& other) const { return Get() == other.Get(); }
  bool operator==(const T* other) const { return Get() == other; }

 private:
  T* object = nullptr;
  const uint32_t* counter = nullptr;
  uint32_t generation = 0;
};

}  // namespace Corvana::Engine
