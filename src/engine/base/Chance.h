// Chance for the eye alone: particles, blinking, a wobble here and there. What decides a game has a source of its own.
#pragma once

#include <cstdint>

namespace Corvana::Engine::Chance {

void Seed(uint32_t seed);  // the same seed, the same sparks
float Between(float low, float high);
int Below(int count);  // 0 to count - 1

}  // namespace Corvana::Engine::Chance
