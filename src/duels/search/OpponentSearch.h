#pragma once

#include <memory>

#include "level/duel/IChallengeNegotiator.h"

namespace Corvana::Casual {

// What seeks an opponent for the search screen.
std::unique_ptr<IChallengeNegotiator> MakeOpponentSearch(const DuelWish& wish);

}  // namespace Corvana::Casual
