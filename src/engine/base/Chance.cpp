/*
 * Draws numbers from one shared 32-bit xorshift state, which Seed restarts.
 */
#include "engine/base/Chance.h"

namespace Corvana::Engine::Chance {
namespace {

uint32_t state = 1;

uint32_t Next() {
  state ^= state << 13;
  state ^= state >> 17;
  state ^= state << 5;
  return state;
}

}  // namespace

// A zero state would stay zero for ever, so the lowest bit is set.
void Seed(uint32_t seed) { state = seed * 2654435761u | 1u; }

float Between(float low, float high) { return low + (high - low) * (static_cast<float>(Next() >> 8) / 16777216.0f); }

// Scales the 32 bits down: 2^31 with a count of 6 gives 3.
int Below(int count) { return static_cast<int>((static_cast<uint64_t>(Next()) * static_cast<uint64_t>(count)) >> 32); }

}  // namespace Corvana::Engine::Chance
