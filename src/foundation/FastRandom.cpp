/*
 * A xorshift generator with four words of state, of which the seed sets only the first. Step makes
 * 32 new bits, and the other methods cut them into integers, fractions or single bits. A generator
 * made without a seed draws one from a shared generator and so advances that.
 */
#include "foundation/FastRandom.h"

#include <chrono>

#include "engine/base/Errors.h"

namespace Corvana::Casual {

namespace {

constexpr double kRealUnitInt = 1.0 / 2147483648.0;
constexpr double kRealUnitUint = 1.0 / 4294967296.0;

FastRandom& SeedGenerator() {
  using namespace std::chrono;
  static FastRandom generator(
      static_cast<int32_t>(duration_cast<milliseconds>(steady_clock::now().time_since_epoch()).count()));
  return generator;
}

}  // namespace

FastRandom::FastRandom() { Reinitialise(SeedGenerator().NextInt()); }

void FastRandom::SeedAll(int32_t seed) { SeedGenerator().Reinitialise(seed); }

void FastRandom::Reinitialise(int32_t seed) {
  x = static_cast<uint32_t>(seed) * 3575866506u;
  // These three are never zero, which matters: a xorshift whose whole state is zero yields nothing
  // but zeros.
  y = 842502087u;
  z = 3579807591u;
  w = 273326509u;
  bitBuffer = 0;
  bitMask = 1;
}

uint32_t FastRandom::Step() {
  const uint32_t t = x ^ (x << 11);
  x = y;
  y = z;
  z = w;
  return w = w ^ (w >> 19) ^ t ^ (t >> 8);
}

int32_t FastRandom::NextInt() { return static_cast<int32_t>(Step() & 0x7FFFFFFF); }

int32_t FastRandom::Next(int32_t upperBound) {
  if (upperBound < 0) {
    throw Engine::ArgumentError("upperBound must be >=0, not " + std::to_string(upperBound));
  }
  return static_cast<int32_t>(NextInt() * kRealUnitInt * upperBound);
}

int32_t FastRandom::Next(int32_t lowerBound, int32_t upperBound) {
  if (upperBound < lowerBound) {
    throw Engine::ArgumentError("upperBound must be >=lowerBound, not " + std::to_string(upperBound));
  }
  // Counted in 64 bits, since -2000000000 to 2000000000 spans 4000000000. Such a range takes all
  // 32 bits of a step, because 31 bits have too few values to reach each number.
  const int64_t range = int64_t{upperBound} - lowerBound;
  if (range <= INT32_MAX) return lowerBound + static_cast<int32_t>(NextInt() * kRealUnitInt * range);
  return static_cast<int32_t>(lowerBound + static_cast<int64_t>(Step() * kRealUnitUint * range));
}

double FastRandom::NextDouble() { return NextInt() * kRealUnitInt; }

// The lowest bit is forced on, so the least result is 1 / 2^31.
double FastRandom::NextDoubleNonZero() { return ((Step() & 0x7FFFFFFE) | 1) * kRealUnitInt; }

bool FastRandom::NextBool() {
  if (bitMask == 0) {
    bitBuffer = Step();
    bitMask = 0x80000000;
  } else {
    // The mask also runs empty here, which answers true once between two steps. Duels are played with it.
    bitMask >>= 1;
  }
  return (bitBuffer & bitMask) == 0;
}

}  // namespace Corvana::Casual
