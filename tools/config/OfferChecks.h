#pragma once

#include <string>

namespace Corvana::Casual {

// Logs an error for each offer of the configuration that would show one thing and pay another.
void CheckOffers();

// Logs an error for each character whom no player can meet, or who is for sale where nobody can buy her.
void CheckPeople(const std::string& levelDatabase);

}  // namespace Corvana::Casual
