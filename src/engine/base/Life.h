// References that read as none once their object is destroyed. Fields never hold a raw pointer to a node or component:
// they hold a Ref.
#pragma once

#include <concepts>
#include <cstdint>

namespace Corvana::Engine {

// The base of everything that a Ref can point at.
class Mortal {
 public:
  Mortal(const Mortal&) = delete;
  Mortal& operator=(const Mortal&) = delete;
  bool IsAlive() const { return *life == born; }

 protected:
  Mortal();
  virtual ~Mortal();
  void Die();  // every Ref to this object reads as none from now on; the object's memory stays for a while

 private:
  template <class T>
  friend class Ref;
  // A counter that outlives the object: it moves on when the object dies, and serves the next object after that.
  uint32_t* life;
  uint32_t born;
};

template <class T>
class Ref {
 public:
  Ref() = default;
  Ref(std::nullptr_t) {}
  Ref(T* object) : object(object) {
    if (!object) return;
    const Mortal* mortal;
    if constexpr (std::derived_from<T, Mortal>) {
      mortal = object;
    } else {
      mortal = dynamic_cast<const Mortal*>(object);  // an interface that some component carries
    }
    life = mortal->life;
    born = mortal->born;
  }
  template <class U>
  requires std::convertible_to<U*, T*> Ref(const Ref<U>& other) : Ref(other.Get()) {}

  T* Get() const { return life && *life == born ? object : nullptr; }
  T* operator->() const { return Get(); }
  T& operator*() const { return *Get(); }
  explicit operator bool() const { return Get() != nullptr; }
  bool operator==(const Ref& other) const { return Get() == other.Get(); }
  bool operator==(const T* other) const { return Get() == other; }

 private:
  T* object = nullptr;
  const uint32_t* life = nullptr;
  uint32_t born = 0;
};

}  // namespace Corvana::Engine
