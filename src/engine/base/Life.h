// References that read as none once their object is destroyed. Fields never hold a raw pointer to a node or component:
// they hold a Ref.
#pragma once

#include <concepts>
#include <cstdint>

namespace Corvana::Engine {

// The base of everything that a Ref can point at.
class Trackable {
 public:
  Trackable(const Trackable&) = delete;
  Trackable& operator=(const Trackable&) = delete;
  bool IsAlive() const { return *life == generation; }

 protected:
  Trackable();
  virtual ~Trackable();
  void Invalidate();  // every Ref to this object reads as none from now on; the object's memory stays for a while

 private:
  template <class T>
  friend class Ref;
  // A counter that outlives the object: it moves on when the object dies, and serves the next object after that.
  uint32_t* life;
  uint32_t generation;
};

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
    }
    life = trackable->life;
    generation = trackable->generation;
  }
  template <class U>
  requires std::convertible_to<U*, T*> Ref(const Ref<U>& other) : Ref(other.Get()) {}

  T* Get() const { return life && *life == generation ? object : nullptr; }
  T* operator->() const { return Get(); }
  T& operator*() const { return *Get(); }
  explicit operator bool() const { return Get() != nullptr; }
  bool operator==(const Ref& other) const { return Get() == other.Get(); }
  bool operator==(const T* other) const { return Get() == other; }

 private:
  T* object = nullptr;
  const uint32_t* life = nullptr;
  uint32_t generation = 0;
};

}  // namespace Corvana::Engine
