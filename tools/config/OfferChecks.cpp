#include "tools/config/OfferChecks.h"

#include "config/RemoteConfigCharacters.h"
#include "config/RemoteConfigOffers.h"
#include "engine/base/Log.h"
#include "store/custom/CustomOfferSale.h"

namespace Corvana::Casual {

namespace {

void CheckCustomOffers() {
  std::vector<std::string> keys;
  ReadRemoteConfig("availableOffersList", keys);
  for (const std::string& key : keys) {
    CustomOfferConfig offer;
    if (!ReadRemoteConfig(key, offer)) Log::Error("the custom offer " + key + " is listed, and missing");
    for (const std::string& place : offer.itemsPosition) {
      if (CustomOfferPlacement placement; !ReadRemoteConfig(place, placement))
        Log::Error("the custom offer " + key + " names the missing placement " + place);
    }
    if (offer.rewards && offer.rewards->hearts > 0) Log::Error("the custom offer " + key + " can't pay hearts");
    if (CustomOfferSale::GetRewards(offer).size() + (offer.npcReward != -1) > CustomOfferSale::kRewardSlots)
      Log::Error("the custom offer " + key + " has more rewards than there are slots");
  }
}

void CheckStarterPack() {
  std::vector<OfferStarter> packs;
  ReadRemoteConfig("offerStarterSegmentized", packs);
  const RemoteConfigNpc paid(AppSettings::kOfferStarterNpcId);
  for (const OfferStarter& shown : packs) {
    if (!paid.isVip || paid.ActiveType() != ActiveTypes::iap || paid.bonusHC != shown.hc ||
        paid.bonusTime / 60 != shown.energyMinutes) {
      Log::Error("the starter pack of the segment " + shown.segmentID +
                 " shows what its character's record doesn't pay");
    }
  }
}

}  // namespace

void CheckOffers() {
  CheckCustomOffers();
  CheckStarterPack();
}

}  // namespace Corvana::Casual
