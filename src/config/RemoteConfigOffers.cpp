/*
 * Loads what the shop and the pop-up offers sell and picks the record that suits the player.
 * Offers with one list of segment records leave the reading and the choice to PerSegment, while
 * the packs of gems read several lists from one key and pick from each when asked. The coin offers
 * add a pick that is kept, and their helpers for tags and the fallback pack all go through it.
 */
#include "config/RemoteConfigOffers.h"

#include <algorithm>

namespace Corvana::Casual {

namespace {

// The pick is made anew on each call, so it follows the player's segments. When there is none, the
// arguments make up a pack with an empty segment. It is returned by value because that built-in
// pack is a temporary, to which a reference would dangle.
ShopOfferPack PackForPlayer(const std::vector<ShopOfferPack>& packs, std::string_view productId, int gems, int minutes,
                            int boosters, const char* currencySource) {
  const ShopOfferPack* picked = PickForPlayer(packs);
  return picked ? *picked : ShopOfferPack{"", std::string(productId), gems, minutes, boosters, currencySource};
}

}  // namespace

RemoteConfigOfferGems::RemoteConfigOfferGems() { ReadRemoteConfig("offerGems", *this); }

void RemoteConfigOfferGems::Describe(Binder& b) {
  FIELDS(RemoteConfigOfferGems, small, small2, medium, big, large);
  // The key is spelled otherwise than the member, so it is bound by hand and not through FIELDS.
  // The same goes for the other single Field calls here.
  b.Field("xlarge", &RemoteConfigOfferGems::xLarge);
}

void LoseStreakOffer::Describe(Binder& b) {
  b.Field("segmentId", &LoseStreakOffer::segmentID);
  FIELDS(LoseStreakOffer, lossesInARow, playerLevelHigherThen, energy, hc, sc, booster1, booster2, booster3, rocket,
         bomb, cloud, iapID);
}

RemoteConfigLoseStreakOffer::RemoteConfigLoseStreakOffer() : PerSegment("losingStreakOfferSegmentized") {}

void OfferStarter::Describe(Binder& b) {
  b.Field("segmentId", &OfferStarter::segmentID);
  FIELDS(OfferStarter, hc, energyMinutes, expirationTimeMinutes, repeatPattern, showAtStartup, triggerTimeGate,
         triggerLevel);
  b.Field("productId", &OfferStarter::productID);
}

RemoteConfigOfferStarter::RemoteConfigOfferStarter() : PerSegment("offerStarterSegmentized") {}

void SoftCurrencyOffer::Describe(Binder& b) {
  b.Field("SCamount", &SoftCurrencyOffer::scAmount);
  FIELDS(SoftCurrencyOffer, isHC, iconName, cost, iapID, tag);
}

void SoftCurrencyOffersConfig::Describe(Binder& b) {
  b.Field("segmentId", &SoftCurrencyOffersConfig::segmentID);
  FIELDS(SoftCurrencyOffersConfig, coinsInShop, showRVInPopup);
  b.Field("showMostPopularOnlyInPopup", &SoftCurrencyOffersConfig::showMostPopularOnly);
  FIELDS(SoftCurrencyOffersConfig, mostPopularFallbackOffer, rvIntervalFreeSC, rvDailyFreeSCAmount);
  // Mind the two similar keys: "coinsInShop" is a switch, and "coinsInShopOffers" holds the list
  // of packs.
  b.Field("coinsInShopOffers", &SoftCurrencyOffersConfig::scOffersInShop);
}

RemoteConfigSoftCurrencyOffers::RemoteConfigSoftCurrencyOffers() : all("coinsOfferSegmentized") {}

// Until the segments are known, each call answers with the current record and keeps nothing, so
// the answer may still change. The first call after that copies the record into `chosen`, and
// later calls return that copy even if the player's segments change. `chosen` is mutable because
// this is a const method.
const SoftCurrencyOffersConfig* RemoteConfigSoftCurrencyOffers::operator->() const {
  if (!chosen && SegmentsAreKnown()) chosen = all.Current();
  return chosen ? &*chosen : &all.Current();
}

// Counts the highlighted packs. With exactly one, both AllTagsAreOff() and
// ThereAreMoreTagsActive() are false.
int RemoteConfigSoftCurrencyOffers::ActiveCount() const {
  return static_cast<int>(std::ranges::count((*this)->scOffersInShop, true, &SoftCurrencyOffer::tag));
}

// The number counts from 1, so with three packs 1 to 3 are valid, while 0, which means none, and 4
// are not. Without packs no number is valid.
bool RemoteConfigSoftCurrencyOffers::IsMostPopularFallbackValid() const {
  const int number = (*this)->mostPopularFallbackOffer;
  return number >= 1 && number <= std::ssize((*this)->scOffersInShop);
}

// Turns the number into an index from 0, so 2 gives 1. The upper bound of packs + 1 keeps the
// range in order even without packs, since std::clamp is undefined when its low bound is above its
// high one. Ask IsMostPopularFallbackValid() before using the result to pick a pack.
int RemoteConfigSoftCurrencyOffers::GetMostPopularFallbackIndex() const {
  const int packs = static_cast<int>((*this)->scOffersInShop.size());
  return std::clamp((*this)->mostPopularFallbackOffer, 1, packs + 1) - 1;
}

void EnergyOfferHCSC::Describe(Binder& b) { FIELDS(EnergyOfferHCSC, durationInMinutes, isHC, cost); }

void EnergyOffersConfig::Describe(Binder& b) {
  b.Field("segmentId", &EnergyOffersConfig::segmentID);
  FIELDS(EnergyOffersConfig, useNewOffersSystem);
  b.Field("energyOffersHCSCInShop", &EnergyOffersConfig::energyOfferHCOrSCInShop);
  FIELDS(EnergyOffersConfig, energyOffersHCSCInOutOfLivesPopup, rvDurationInMinutesShopOffer,
         rvDurationInMinutesOutOfLivesPopup, bigOfferTypeInOutOfLivesPopup);
}

RemoteConfigEnergyOffers::RemoteConfigEnergyOffers() : PerSegment("energyOffersSegmentized") {}

void ShopOfferPack::Describe(Binder& b) {
  b.Field("segmentId", &ShopOfferPack::segmentID);
  FIELDS(ShopOfferPack, productId, coins, infiniteEnergyMinutes, boosters, currencySource);
}

RemoteConfigShopOfferPack::RemoteConfigShopOfferPack() { ReadRemoteConfig("shopOfferPacksSegmentized", *this); }

void RemoteConfigShopOfferPack::Describe(Binder& b) {
  FIELDS(RemoteConfigShopOfferPack, packBronze, packSilver, packGold, packPlatinum, packDiamond);
}

// The numbers are those of the built-in pack: 500 gems, 15 minutes of infinite energy and one of
// each booster. A record picked for the player replaces it whole, its product and currency source
// included.
ShopOfferPack RemoteConfigShopOfferPack::PackBronze() const {
  return PackForPlayer(packBronze, AppSettings::kProductIdPackBronze, 500, 15, 1, "packBronze");
}

ShopOfferPack RemoteConfigShopOfferPack::PackSilver() const {
  return PackForPlayer(packSilver, AppSettings::kProductIdPackSilver, 1500, 30, 2, "packSilver");
}

ShopOfferPack RemoteConfigShopOfferPack::PackGold() const {
  return PackForPlayer(packGold, AppSettings::kProductIdPackGold, 8000, 120, 4, "packGold");
}

ShopOfferPack RemoteConfigShopOfferPack::PackPlatinum() const {
  return PackForPlayer(packPlatinum, AppSettings::kProductIdPackPlatinum, 22000, 240, 8, "packPlatinum");
}

ShopOfferPack RemoteConfigShopOfferPack::PackDiamond() const {
  return PackForPlayer(packDiamond, AppSettings::kProductIdPackDiamond, 45000, 480, 16, "packDiamond");
}

void HCOffer::Describe(Binder& b) {
  b.Field("segmentId", &HCOffer::segmentID);
  FIELDS(HCOffer, coins, productId, currencySource, enabledOutsideShop, enabledInsideShop);
}

RemoteConfigHCOffers::RemoteConfigHCOffers() { ReadRemoteConfig("hcOffers", *this); }

void RemoteConfigHCOffers::Describe(Binder& b) {
  FIELDS(RemoteConfigHCOffers, hcOffer1, hcOffer2, hcOffer3, hcOffer4, hcOffer5, hcOffer6);
}

}  // namespace Corvana::Casual
