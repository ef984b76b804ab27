// What the shop and the pop-up offers sell, for each segment.
#pragma once

#include "config/PerSegment.h"
#include "foundation/AppSettings.h"

namespace Corvana::Casual {

// Which packs of gems are for sale.
struct RemoteConfigOfferGems {
  bool small = true;
  bool small2 = true;
  bool medium = true;
  bool big = true;
  bool large = true;
  bool xLarge = true;

  RemoteConfigOfferGems();
  static void Describe(Engine::Binder& b);
};

struct LoseStreakOffer {
  std::string segmentID;
  int lossesInARow = 6;
  int playerLevelHigherThen = 3;
  int energy = 3000;
  int hc = 100;
  int sc = 100;
  int booster1 = 100;
  int booster2 = 100;
  int booster3 = 100;
  int rocket = 0;
  int bomb = 0;
  int cloud = 0;
  std::string iapID;

  static void Describe(Engine::Binder& b);
};

struct RemoteConfigLoseStreakOffer : PerSegment<LoseStreakOffer> {
  RemoteConfigLoseStreakOffer();
};

struct OfferStarter {
  std::string segmentID;
  int hc = 1000;
  int energyMinutes = 60;
  int expirationTimeMinutes = 1440;
  std::vector<int> repeatPattern;
  bool showAtStartup = true;
  int triggerTimeGate = 1;
  int triggerLevel = 3;
  std::string productID{AppSettings::kProductIdOfferStarter};

  static void Describe(Engine::Binder& b);
};

struct RemoteConfigOfferStarter : PerSegment<OfferStarter> {
  RemoteConfigOfferStarter();
};

struct SoftCurrencyOffer {
  int scAmount = 0;
  bool isHC = false;  // else it is bought in the store
  std::string iconName;
  int cost = 0;
  std::string iapID;
  bool tag = false;  // highlighted

  static void Describe(Engine::Binder& b);
};

struct SoftCurrencyOffersConfig {
  std::string segmentID;
  bool coinsInShop = false;
  bool showRVInPopup = false;
  bool showMostPopularOnly = false;
  int mostPopularFallbackOffer = 0;  // counted from 1; 0 is none
  int rvIntervalFreeSC = 1800;       // seconds
  int rvDailyFreeSCAmount = 150;
  std::vector<SoftCurrencyOffer> scOffersInShop;

  static void Describe(Engine::Binder& b);
};

// Unlike the others it keeps its first pick, so that a screen's packs and tags agree.
class RemoteConfigSoftCurrencyOffers {
 public:
  RemoteConfigSoftCurrencyOffers();
  const SoftCurrencyOffersConfig* operator->() const;

  bool AllTagsAreOff() const { return ActiveCount() == 0; }
  bool ThereAreMoreTagsActive() const { return ActiveCount() > 1; }
  bool IsMostPopularFallbackValid() const;
  int GetMostPopularFallbackIndex() const;

 private:
  int ActiveCount() const;

  PerSegment<SoftCurrencyOffersConfig> all;
  mutable std::optional<SoftCurrencyOffersConfig> chosen;
};

struct EnergyOfferHCSC {
  int durationInMinutes = 0;
  bool isHC = false;  // else it costs coins
  int cost = 0;

  static void Describe(Engine::Binder& b);
};

struct EnergyOffersConfig {
  std::string segmentID;
  bool useNewOffersSystem = false;
  std::vector<EnergyOfferHCSC> energyOfferHCOrSCInShop;
  std::vector<EnergyOfferHCSC> energyOffersHCSCInOutOfLivesPopup;
  int rvDurationInMinutesShopOffer = 0;
  int rvDurationInMinutesOutOfLivesPopup = 0;
  std::string bigOfferTypeInOutOfLivesPopup;

  static void Describe(Engine::Binder& b);
};

struct RemoteConfigEnergyOffers : PerSegment<EnergyOffersConfig> {
  RemoteConfigEnergyOffers();
};

struct ShopOfferPack {
  std::string segmentID;
  std::string productId;
  int coins = 0;  // gems
  int infiniteEnergyMinutes = 0;
  int boosters = 0;  // of each of the three
  std::string currencySource;

  static void Describe(Engine::Binder& b);
};

// The shop's five packs. Each has a built-in one for players whose segments have none.
struct RemoteConfigShopOfferPack {
  std::vector<ShopOfferPack> packBronze;
  std::vector<ShopOfferPack> packSilver;
  std::vector<ShopOfferPack> packGold;
  std::vector<ShopOfferPack> packPlatinum;
  std::vector<ShopOfferPack> packDiamond;

  RemoteConfigShopOfferPack();
  ShopOfferPack PackBronze() const;
  ShopOfferPack PackSilver() const;
  ShopOfferPack PackGold() const;
  ShopOfferPack PackPlatinum() const;
  ShopOfferPack PackDiamond() const;
  static void Describe(Engine::Binder& b);
};

struct HCOffer {
  std::string segmentID;
  int coins = 0;  // gems
  std::string productId;
  std::string currencySource;
  bool enabledOutsideShop = false;
  bool enabledInsideShop = false;

  static void Describe(Engine::Binder& b);
};

// The six places for packs of gems. A place is empty for players whose segments have no record in it.
struct RemoteConfigHCOffers {
  std::vector<HCOffer> hcOffer1;
  std::vector<HCOffer> hcOffer2;
  std::vector<HCOffer> hcOffer3;
  std::vector<HCOffer> hcOffer4;
  std::vector<HCOffer> hcOffer5;
  std::vector<HCOffer> hcOffer6;

  RemoteConfigHCOffers();
  const HCOffer* HCOffer1() const { return PickForPlayer(hcOffer1); }
  const HCOffer* HCOffer2() const { return PickForPlayer(hcOffer2); }
  const HCOffer* HCOffer3() const { return PickForPlayer(hcOffer3); }
  const HCOffer* HCOffer4() const { return PickForPlayer(hcOffer4); }
  const HCOffer* HCOffer5() const { return PickForPlayer(hcOffer5); }
  const HCOffer* HCOffer6() const { return PickForPlayer(hcOffer6); }
  static void Describe(Engine::Binder& b);
};

}  // namespace Corvana::Casual
