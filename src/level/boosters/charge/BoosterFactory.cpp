/*
 * Makes a fresh booster on each call, so both sides of a duel get their own object even for the
 * same id.
 */
#include "level/boosters/charge/BoosterFactory.h"

#include "level/boosters/charge/ChargeBoosters.h"

namespace Corvana::Casual {

std::shared_ptr<IBooster> BoosterFactory::GetBooster(int boosterTypeId) {
  if (boosterTypeId == 1) return std::make_shared<BoosterLaserZapper>();
  if (boosterTypeId == 2) return std::make_shared<BoosterRowBlasterHero>();
  if (boosterTypeId == 3) return std::make_shared<BoosterMeteors>();
  return nullptr;
}

}  // namespace Corvana::Casual
