// To see a blocker at each step of its damage, put it on the board several times and strike each one more often:
//
//   strike 0.1 0.2 0.2           # these cells, one after the other, as a special would; it costs no move
//   picture walls.png
#include "tests/level/TestGame.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

void StrikeCells(Run& run, const Line& line) {
  for (size_t i = 1; i < line.words.size(); ++i) {
    RunningLevel::Strike(BoardPosition::FromKey(line.words[i]));
    run.Frames(2);  // some kinds take one hit in a frame
  }
}

const bool kStrikeIsRegistered = Register("strike", StrikeCells);

}  // namespace
}  // namespace Corvana::Casual::Scenario
