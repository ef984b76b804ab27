// The grants of the customer support: one record for each player, which the game reads, pays and deletes.
#pragma once

#include <string>
#include <vector>

#include "services/Backend.h"

namespace Corvana::Services {

void WriteSupportRecord(Backend& backend, const std::string& player, const std::string& json);  // one at a time
void DeleteSupportRecord(Backend& backend, const std::string& player);

// "list", "write PLAYER FILE" or "delete PLAYER". Answers what is to be told.
std::string RunSupportCommand(Backend& backend, const std::vector<std::string>& words);

}  // namespace Corvana::Services
