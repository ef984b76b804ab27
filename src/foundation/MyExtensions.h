#pragma once

#include <vector>

#include "foundation/FastRandom.h"

namespace Corvana::Casual::MyExtensions {

// With a generator of its own, so that it draws nothing from a level's.
template <class T>
void Shuffle(std::vector<T>& list) {
  FastRandom().Shuffle(list);
}

}  // namespace Corvana::Casual::MyExtensions
