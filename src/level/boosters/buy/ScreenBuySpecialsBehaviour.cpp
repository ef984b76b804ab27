#include "level/boosters/buy/ScreenBuySpecialsBehaviour.h"

#include "foundation/AssetBundleManager.h"
#include "platform/analytics/FirebaseHelper.h"

namespace Corvana::Casual {

COMPONENT(ScreenBuySpecialsBehaviour)

namespace {

struct SpecialOnSale {
  RewardType kind;
  std::string_view screen, nameInEvents;
  Prices RemoteConfigSpecialsPrices::*prices;
};

const SpecialOnSale& OnSale(SpecialType type) {
  static const SpecialOnSale kSpecials[] = {
      {RewardType::Rocket, "screenBuySpecials_Rocket", "preLevel_rockets", &RemoteConfigSpecialsPrices::rocket},
      {RewardType::Bomb, "screenBuySpecials_Bomb", "preLevel_bombs", &RemoteConfigSpecialsPrices::bomb},
      {RewardType::Cloud, "screenBuySpecials_Lightning", "preLevel_clouds", &RemoteConfigSpecialsPrices::cloud}};
  return kSpecials[static_cast<int>(type)];
}

}  // namespace

void ScreenBuySpecialsBehaviour::Open(SpecialType specialType, std::function<void()> armSpecialIfPossible) {
  const auto blueprint = AssetBundleManager::LoadAsset<Template>("global", OnSale(specialType).screen);
  auto* screen = PopUp::Make<ScreenBuySpecialsBehaviour>(blueprint, 1, true);
  if (!screen) return;
  screen->specialType = specialType;
  const Prices prices = RemoteConfigSpecialsPrices().*OnSale(specialType).prices;
  screen->item1->Configure({1, prices[0]});
  screen->item2->Configure({3, prices[1]});
  screen->item3->Configure({18, prices[2]});
  screen->popUp.style.isAnnounced = false;  // the screen below it is
  screen->Show("buy_gems_pre_level_boosters", std::move(armSpecialIfPossible));
}

Crate ScreenBuySpecialsBehaviour::GoodsOf(StockPack pack) const {
  return Crate::Of({OnSale(specialType).kind, pack.amount});
}

void ScreenBuySpecialsBehaviour::LogPurchase(StockPack pack) const {
  FirebaseHelper::LogPlayerWalletEvent(OnSale(specialType).nameInEvents);
  FirebaseHelper::LogSpendVirtualCurrencyEvent(pack.cost, OnSale(specialType).nameInEvents, "hc");
}

}  // namespace Corvana::Casual
