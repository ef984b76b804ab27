// Chance for eye and ear alone: particles, blinking, the pitch of a knock. What decides a game has a source of its own.
#pragma once

#include <cstdint>

namespace Corvana::Engine::Chance {

void Seed(uint32_t seed);  // the same seed, the same sparks
float Between(float low, float high);
int Below(int count);  // 0 to count - 1

}  // namespace Corvana::Engine::Chance
