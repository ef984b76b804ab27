#pragma once

namespace Corvana::Casual {

// Logs an error for each offer of the configuration that would show one thing and pay another.
void CheckOffers();

}  // namespace Corvana::Casual
