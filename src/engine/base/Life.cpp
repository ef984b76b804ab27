#include "engine/base/Life.h"

#include <deque>
#include <utility>
#include <vector>

#include "engine/base/Errors.h"

namespace Corvana::Engine {
namespace {

// Counters are never given back to the system: a Ref may look at one long after its object is gone.
struct Counters {
  std::deque<uint32_t> all;
  std::vector<uint32_t*> idle;

  uint32_t* Take() {
    if (idle.empty()) return &all.emplace_back(0);
    uint32_t* counter = idle.back();
    idle.pop_back();
    return counter;
  }
};

Counters& AllCounters() {
  static auto* counters = new Counters;  // outlives every static object that still holds a Ref at exit
  return *counters;
}

}  // namespace

const uint32_t* Trackable::TakeCounter() const { return counter = AllCounters().Take(); }

void Trackable::DropRefs() {
  if (!counter) return;
  ++*counter;
  AllCounters().idle.push_back(std::exchange(counter, nullptr));
}

void Trackable::Invalidate() {
  isAlive = false;
  DropRefs();
}

void Details::ThrowEmptyRef(const std::type_info& pointerType) {
  std::string name = TypeName(pointerType);
  name.pop_back();  // the star
  throw MissingError("a Ref<" + name + "> was used that is not set, or whose object was destroyed");
}

void Details::ThrowNotTrackable(const std::type_info& type) {
  throw ArgumentError("no Ref can point at a " + TypeName(type) + ": it isn't Trackable");
}

}  // namespace Corvana::Engine
