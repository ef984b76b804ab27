#pragma once

#include <map>
#include <set>
#include <string>

#include "config/SizzlePassReward.h"

namespace Corvana::Casual {

// Adds each half of a puzzle picture that some prize in the configuration's texts pays.
void AddPuzzlePrizes(const std::map<std::string, std::string>& values, std::set<PuzzlePart>& prizes);

// Logs an error for each half of a picture that the build has drawn and no player can win or buy.
void CheckPuzzles(const std::set<PuzzlePart>& prizes);

}  // namespace Corvana::Casual
