// The rules that a level version must keep. The build holds our level texts against them, and the game every version
// that it loads for play: those may come from a service, or from a damaged disk.
#pragma once

#include <string>
#include <vector>

#include "data/levels/LevelVersion.h"

namespace Corvana::Casual::LevelCheck {

inline constexpr int kMaxRows = 9;
inline constexpr int kMaxColumns = 9;
inline constexpr int kMaxTargets = 2;  // the header has room for two
inline constexpr int kMaxRefillColour = 6;
inline constexpr int kMaxTargetColour = 5;
inline constexpr int kMaxWeight = 1000;
inline constexpr int kMaxTargetCount = 9999;
inline constexpr int kMaxSpawnCount = 999;
inline constexpr int kMaxScore = 100'000'000;
inline constexpr char kMultiPointCube[] = "multiPointCube";  // falls in during duels, and is no factory tag

struct Fault {
  std::string setting;  // as a level's text calls it: "moves", "board", "target" ...
  std::string what;
  int row = -1;  // of the board, for the fault of one piece
};

std::vector<Fault> WhyNotPlayable(const LevelVersion& version);  // with any, no board can be built and played
std::vector<Fault> WhyNotWinnable(const LevelVersion& version);  // what else is wrong with one that players are to win

void ThrowIfAny(const std::vector<Fault>& faults);  // a FormatError that names the first

}  // namespace Corvana::Casual::LevelCheck
