// No two levels that players come to in the main list or in the basket may have the same board: the same outline, with
// things on the same cells. Other things in the same places make no new level, nor does a mirror.
#pragma once

#include <bitset>
#include <string>
#include <string_view>
#include <vector>

#include "data/levels/LevelCheck.h"

namespace Corvana::Casual {

class Repeats {
 public:
  // The name of the earlier level whose board this one repeats, if any.
  std::string Add(const std::string& name, const LevelVersion& level);

 private:
  using Cells = std::bitset<LevelCheck::kMaxRows * LevelCheck::kMaxColumns>;
  struct Board {
    std::string name;
    int rows = 0, columns = 0;
    Cells holes{}, things{};
  };
  static Board Read(const std::string& name, const LevelVersion& level, bool isMirrored);
  static bool AreAlike(const Board& one, const Board& other);

  std::vector<Board> boards;
};

}  // namespace Corvana::Casual
