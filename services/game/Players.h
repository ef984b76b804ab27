// What whoever runs the game looks up and does for a single player.
#pragma once

#include <string>
#include <vector>

#include "services/Backend.h"

namespace Corvana::Services {

// A player is named by their id, by the shorter one that the game's settings show, or by their device's id.
std::optional<DataRow> FindPlayer(Backend& backend, const std::string& player);

// Nothing of them is left, neither at the game server nor in the realtime database.
void ErasePlayer(Backend& backend, const std::string& player);

// "show PLAYER" or "erase PLAYER". Answers what is to be told.
std::string RunPlayerCommand(Backend& backend, const std::vector<std::string>& words);

}  // namespace Corvana::Services
