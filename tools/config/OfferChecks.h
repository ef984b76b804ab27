#pragma once

namespace Corvana::Casual {

// Logs an error for each offer of the configuration that would show one thing and pay another.
void CheckOffers();

// Logs an error for each character who is for sale where no player can buy her.
void CheckPeopleForSale();

}  // namespace Corvana::Casual
