#pragma once

#include <algorithm>
#include <initializer_list>
#include <vector>

#include "engine/base/Describe.h"

namespace Corvana::Casual {

// Prices by step. Operators may give fewer than there are steps: the last one then holds for the rest.
struct Prices {
  std::vector<int> entries;  // never empty

  Prices(std::initializer_list<int> entries) : entries(entries) {}
  int operator[](int step) const { return entries[std::clamp<size_t>(std::max(step, 0), 0, entries.size() - 1)]; }
};

}  // namespace Corvana::Casual

template <>
struct Corvana::Engine::ValueOf<Corvana::Casual::Prices> {
  static void Read(Casual::Prices& prices, const Data& data, const Names*) {
    auto entries = FromData<std::vector<int>>(data);
    if (entries.empty()) throw FormatError("no price");
    prices.entries = std::move(entries);
  }
  static Data Write(const Casual::Prices& prices) { return ToData(prices.entries); }
};
