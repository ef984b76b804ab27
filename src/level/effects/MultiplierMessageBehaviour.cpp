/*
 * Shows a hit's multiplier through the base class's ShowText, on nodes from one of two pools, by
 * size.
 */
#include "level/effects/MultiplierMessageBehaviour.h"

#include "board/PieceResources.h"

namespace Corvana::Casual {

COMPONENT(MultiplierMessageBehaviour)

namespace {
constexpr std::string_view kMultiplierPool = "multiplierMessage", kSmallMultiplierPool = "multiplierMessageSmall";
}

void MultiplierMessageBehaviour::CacheRequiredResources() {
  for (const std::string_view pool : {kMultiplierPool, kSmallMultiplierPool}) PieceResources::FillPool(pool, 5);
}

void MultiplierMessageBehaviour::ShowHide(const Hit& hit, bool isSmall) {
  // With a multiplier of 3, a count of one shows "3", another count "X3". ShowText recycles the
  // node into the pool named here, so isSmall must fit the pool it came from.
  ShowText((hit.Count() == 1 ? "" : "X") + std::to_string(hit.Multiplier()), hit,
           isSmall ? kSmallMultiplierPool : kMultiplierPool);
}

}  // namespace Corvana::Casual
