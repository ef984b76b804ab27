#include "engine/base/Life.h"

#include <deque>
#include <vector>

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

Trackable::Trackable() : life(AllCounters().Take()), generation(*life) {}

Trackable::~Trackable() {
  Invalidate();
  AllCounters().idle.push_back(life);
}

void Trackable::Invalidate() {
  if (IsAlive()) ++*life;
}

}  // namespace Corvana::Engine
