#pragma once

#include <cstddef>
#include <vector>

namespace Corvana::Casual {

// Objects that are made once and used again and again. The first `listCount` of them are in use.
template <class T>
struct AllocatedList {
  explicit AllocatedList(size_t allocateCount) : list(allocateCount) {}

  std::vector<T> list;
  int listCount = 0;
};

}  // namespace Corvana::Casual
