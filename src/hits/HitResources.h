// The templates of the specials and of the hits' effects, from the bundle "ingame".
#pragma once

namespace Corvana::Casual {

// Before a level begins. What is there already stays.
void CacheHitResources();

}  // namespace Corvana::Casual
