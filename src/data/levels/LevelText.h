// A level as people write it. One line for each setting; what belongs to a line stands below it, further in:
//
//   # Two towers of one colour each, and a gap between them.
//   moves 22                    # 999 makes a duel, which needs no stars
//   refill 1 2 3:2              # colours, with weights where they differ
//   stars 2000 3500 5000        # the first is also the least score that wins
//   target 2 20                 # so many cubes of a colour
//   target teddy                # every one on the board; two targets at the most
//   spawn iceCube 3             # so many fall in during play; in a duel it is a chance in percent
//   generator 10                # every tenth refill is a star blocker
//   hard                        # shown as a hard level
//   friend                      # played with a friend's booster
//   board                       # as on the screen: a factory tag for each piece, "." for one by chance
//     1 . teddy 2
//     1 . .     2
//   squares                     # the same for the cells below: "." for a plain one; left out when all are
//     . h . .
//     . . . .
//   tutorial
//     drop 1 1 3                # these fall in first, the last one before the others
//     step S 0.0 1.0            # a code and the cells it marks, as row.column from the bottom left
//
// A target of a kind takes a number only for what is to come besides: "target ice 3" with "spawn iceCube 3".
// A scenario's level may add "position 7" (it decides what specials there are; 0 for all) and "seed 12345".
#pragma once

#include <cstdint>
#include <map>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "data/levels/LevelVersion.h"

namespace Corvana::Casual {

struct LevelFault {
  int line = 0;
  std::string what;
};

struct LevelText {
  std::string idea;  // the first comment
  LevelVersion version;
  std::optional<uint32_t> seed;
  std::vector<LevelFault> faults;                 // with any, the level is not to be played
  std::map<std::string, int, std::less<>> lines;  // where each setting stands
};

LevelText ReadLevelText(std::string_view text, int firstLine = 1);

// What else is wrong with a level that players are to win.
std::vector<LevelFault> CheckLevel(const LevelText& level);

}  // namespace Corvana::Casual
