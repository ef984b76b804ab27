#include "config/RemoteConfigOffers.h"

#include <algorithm>

namespace Corvana::Casual {
using namespace Engine;

namespace {

ShopOfferPack PackForPlayer(const std::vector<ShopOfferPack>& packs, std::string_view productId, int gems, int minutes,
                            int boosters, const char* currencySource) {
  const ShopOfferPack* picked = PickForPlayer(packs);
  return picked ? *picked : ShopOfferPack{"", std::string(productId), gems, minutes, boosters, currencySource};
}

}  // namespace

RemoteConfigOfferGems::RemoteConfigOfferGems() { ReadRemoteConfig("offerGems", *this); }

void RemoteConfigOfferGems::Describe(Binder& b) {
  b.Field("small", &RemoteConfigOfferGems::small);
  b.Field("small2", &RemoteConfigOfferGems::small2);
  b.Field("medium", &RemoteConfigOfferGems::medium);
  b.Field("big", &RemoteConfigOfferGems::big);
  b.Field("large", &RemoteConfigOfferGems::large);
  b.Field("xlarge", &RemoteConfigOfferGems::xLarge);
}

void LoseStreakOffer::Describe(Binder& b) {
  b.Field("segmentId", &LoseStreakOffer::segmentID);
  b.Field("lossesInARow", &LoseStreakOffer::lossesInARow);
  b.Field("playerLevelHigherThen", &LoseStreakOffer::playerLevelHigherThen);
  b.Field("energy", &LoseStreakOffer::energy);
  b.Field("hc", &LoseStreakOffer::hc);
  b.Field("sc", &LoseStreakOffer::sc);
  b.Field("booster1", &LoseStreakOffer::booster1);
  b.Field("booster2", &LoseStreakOffer::booster2);
  b.Field("booster3", &LoseStreakOffer::booster3);
  b.Field("rocket", &LoseStreakOffer::rocket);
  b.Field("bomb", &LoseStreakOffer::bomb);
  b.Field("cloud", &LoseStreakOffer::cloud);
  b.Field("iapID", &LoseStreakOffer::iapID);
}

RemoteConfigLoseStreakOffer::RemoteConfigLoseStreakOffer() : PerSegment("losingStreakOfferSegmentized") {}

void OfferStarter::Describe(Binder& b) {
  b.Field("segmentId", &OfferStarter::segmentID);
  b.Field("hc", &OfferStarter::hc);
  b.Field("energyMinutes", &OfferStarter::energyMinutes);
  b.Field("expirationTimeMinutes", &OfferStarter::expirationTimeMinutes);
  b.Field("repeatPattern", &OfferStarter::repeatPattern);
  b.Field("showAtStartup", &OfferStarter::showAtStartup);
  b.Field("triggerTimeGate", &OfferStarter::triggerTimeGate);
  b.Field("triggerLevel", &OfferStarter::triggerLevel);
  b.Field("productId", &OfferStarter::productID);
}

RemoteConfigOfferStarter::RemoteConfigOfferStarter() : PerSegment("offerStarterSegmentized") {}

void SoftCurrencyOffer::Describe(Binder& b) {
  b.Field("SCamount", &SoftCurrencyOffer::scAmount);
  b.Field("isHC", &SoftCurrencyOffer::isHC);
  b.Field("iconName", &SoftCurrencyOffer::iconName);
  b.Field("cost", &SoftCurrencyOffer::cost);
  b.Field("iapID", &SoftCurrencyOffer::iapID);
  b.Field("tag", &SoftCurrencyOffer::tag);
}

void SoftCurrencyOffersConfig::Describe(Binder& b) {
  b.Field("segmentId", &SoftCurrencyOffersConfig::segmentID);
  b.Field("coinsInShop", &SoftCurrencyOffersConfig::softCurrencyInShop);
  b.Field("showRVInPopup", &SoftCurrencyOffersConfig::showRVInPopup);
  b.Field("showMostPopularOnlyInPopup", &SoftCurrencyOffersConfig::showMostPopularOnly);
  b.Field("mostPopularFallbackOffer", &SoftCurrencyOffersConfig::mostPopularFallbackOffer);
  b.Field("rvIntervalFreeSC", &SoftCurrencyOffersConfig::rvIntervalFreeSC);
  b.Field("rvDailyFreeSCAmount", &SoftCurrencyOffersConfig::rvDailyFreeSCAmount);
  b.Field("coinsInShopOffers", &SoftCurrencyOffersConfig::scOffersInShop);
}

RemoteConfigSoftCurrencyOffers::RemoteConfigSoftCurrencyOffers() : all("coinsOfferSegmentized") {}

const SoftCurrencyOffersConfig* RemoteConfigSoftCurrencyOffers::operator->() const {
  if (!chosen && SegmentsAreKnown()) chosen = all.Current();
  return chosen ? &*chosen : &all.Current();
}

int RemoteConfigSoftCurrencyOffers::ActiveCount() const {
  return static_cast<int>(std::ranges::count((*this)->scOffersInShop, true, &SoftCurrencyOffer::tag));
}

bool RemoteConfigSoftCurrencyOffers::IsMostPopularFallbackValid() const {
  const int number = (*this)->mostPopularFallbackOffer;
  return number >= 1 && number <= std::ssize((*this)->scOffersInShop);
}

int RemoteConfigSoftCurrencyOffers::GetMostPopularFallbackIndex() const {
  const int packs = static_cast<int>((*this)->scOffersInShop.size());
  return std::clamp((*this)->mostPopularFallbackOffer, 1, packs + 1) - 1;
}

void EnergyOfferHCSC::Describe(Binder& b) {
  b.Field("durationInMinutes", &EnergyOfferHCSC::durationInMinutes);
  b.Field("isHC", &EnergyOfferHCSC::isHC);
  b.Field("cost", &EnergyOfferHCSC::cost);
}

void EnergyOffersConfig::Describe(Binder& b) {
  b.Field("segmentId", &EnergyOffersConfig::segmentID);
  b.Field("useNewOffersSystem", &EnergyOffersConfig::useNewOffersSystem);
  b.Field("energyOffersHCSCInShop", &EnergyOffersConfig::energyOfferHCOrSCInShop);
  b.Field("energyOffersHCSCInOutOfLivesPopup", &EnergyOffersConfig::energyOffersHCSCInOutOfLivesPopup);
  b.Field("rvDurationInMinutesShopOffer", &EnergyOffersConfig::rvDurationInMinutesShopOffer);
  b.Field("rvDurationInMinutesOutOfLivesPopup", &EnergyOffersConfig::rvDurationInMinutesOutOfLivesPopup);
  b.Field("bigOfferTypeInOutOfLivesPopup", &EnergyOffersConfig::bigOfferTypeInOutOfLivesPopup);
}

RemoteConfigEnergyOffers::RemoteConfigEnergyOffers() : PerSegment("energyOffersSegmentized") {}

void ShopOfferPack::Describe(Binder& b) {
  b.Field("segmentId", &ShopOfferPack::segmentID);
  b.Field("productId", &ShopOfferPack::productId);
  b.Field("coins", &ShopOfferPack::coins);
  b.Field("infiniteEnergyMinutes", &ShopOfferPack::infiniteEnergyMinutes);
  b.Field("boosters", &ShopOfferPack::boosters);
  b.Field("currencySource", &ShopOfferPack::currencySource);
}

RemoteConfigShopOfferPack::RemoteConfigShopOfferPack() { ReadRemoteConfig("shopOfferPacksSegmentized", *this); }

void RemoteConfigShopOfferPack::Describe(Binder& b) {
  b.Field("packBronze", &RemoteConfigShopOfferPack::packBronze);
  b.Field("packSilver", &RemoteConfigShopOfferPack::packSilver);
  b.Field("packGold", &RemoteConfigShopOfferPack::packGold);
  b.Field("packPlatinum", &RemoteConfigShopOfferPack::packPlatinum);
  b.Field("packDiamond", &RemoteConfigShopOfferPack::packDiamond);
}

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
  b.Field("coins", &HCOffer::coins);
  b.Field("productId", &HCOffer::productId);
  b.Field("currencySource", &HCOffer::currencySource);
  b.Field("enabledOutsideShop", &HCOffer::enabledOutsideShop);
  b.Field("enabledInsideShop", &HCOffer::enabledInsideShop);
}

RemoteConfigHCOffers::RemoteConfigHCOffers() { ReadRemoteConfig("hcOffers", *this); }

void RemoteConfigHCOffers::Describe(Binder& b) {
  b.Field("hcOffer1", &RemoteConfigHCOffers::hcOffer1);
  b.Field("hcOffer2", &RemoteConfigHCOffers::hcOffer2);
  b.Field("hcOffer3", &RemoteConfigHCOffers::hcOffer3);
  b.Field("hcOffer4", &RemoteConfigHCOffers::hcOffer4);
  b.Field("hcOffer5", &RemoteConfigHCOffers::hcOffer5);
  b.Field("hcOffer6", &RemoteConfigHCOffers::hcOffer6);
}

}  // namespace Corvana::Casual
