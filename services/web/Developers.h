// Who may log in to the game's developer tools. There is nobody until somebody is added, and of a password only a
// salted hash is kept.
#pragma once

#include <istream>
#include <string>
#include <vector>

#include "services/Backend.h"

namespace Corvana::Services {

void AddDeveloper(Backend& backend, const std::string& email, const std::string& name, const std::string& password);
// The level that they work on, by its file's name: the tools play it. Their game learns of it from the table sync.
void SetLevelOfDeveloper(Backend& backend, const std::string& email, const std::string& level);

// "add EMAIL NAME", with the password as the input's first line; "plays EMAIL LEVEL"; "delete EMAIL".
std::string RunDeveloperCommand(Backend& backend, const std::vector<std::string>& words, std::istream& input);

}  // namespace Corvana::Services
