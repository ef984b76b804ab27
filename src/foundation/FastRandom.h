// The game's dice. The same seed gives the same throws on every device, to the bit: both sides of a duel rely on it, so
// neither the arithmetic nor the number of steps that an operation takes may ever change.
#pragma once

#include <cstdint>
#include <utility>
#include <vector>

namespace Corvana::Casual {

class FastRandom {
 public:
  FastRandom();  // with a seed from the dice that all such generators share
  explicit FastRandom(int32_t seed) { Reinitialise(seed); }
  void Reinitialise(int32_t seed);

  int32_t NextInt();                                     // 0 to 2^31 - 1
  int32_t Next(int32_t upperBound);                      // below the bound; 0 for a bound of 0
  int32_t Next(int32_t lowerBound, int32_t upperBound);  // from the lower one to below the upper one
  double NextDouble();                                   // from 0 to below 1
  double NextDoubleNonZero();
  bool NextBool();

  template <class T>
  void Shuffle(std::vector<T>& list) {
    for (auto n = static_cast<int32_t>(list.size()); n > 1;) {
      const int32_t k = Next(n);
      --n;
      using std::swap;
      swap(list[k], list[n]);
    }
  }

  // What seeds the generators made without a seed. It begins with the device's tick count, until this is called.
  static void SeedAll(int32_t seed);

 private:
  uint32_t Step();

  uint32_t x, y, z, w;
  uint32_t bitBuffer, bitMask;  // a step's bits, served one by one by NextBool
};

}  // namespace Corvana::Casual
