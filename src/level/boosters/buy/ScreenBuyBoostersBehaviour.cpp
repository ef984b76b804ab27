#include "level/boosters/buy/ScreenBuyBoostersBehaviour.h"

#include <algorithm>

#include "config/RemoteConfigSpecials.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/Game.h"
#include "level/play/LevelPlay.h"
#include "platform/analytics/FirebaseHelper.h"
#include "platform/analytics/SingularHelper.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual {

COMPONENT(ScreenBuyBoostersBehaviour)

namespace {

constexpr std::array kBoosterPackAmounts{1, 3, 9, 18};

struct BoosterOnSale {
  std::string_view textKey, nameInEvents;
  std::array<int, kBoosterPackAmounts.size()> prices;
};
constexpr std::array<BoosterOnSale, 3> kBoostersOnSale{{{"boosterSmallHammer", "boosterSingle", {49, 99, 199, 349}},
                                                        {"boosterMediumHammer", "boosterArea", {99, 199, 399, 599}},
                                                        {"boosterLargeHammer", "boosterLine", {199, 399, 599, 999}}}};

}  // namespace

void ScreenBuyBoostersBehaviour::Describe(Binder& b) {
  ScreenBuyPacksBehaviour::Describe(b);
  OPTIONAL_FIELDS(ScreenBuyBoostersBehaviour, textName, textDescription);
}

void ScreenBuyBoostersBehaviour::Open(int boosterId, std::function<void()> executeBoosterIfPossible) {
  const RemoteConfigOfferBoosters offer;
  const bool isOlder = offer.version == 1;
  const std::string name = isOlder ? "screenBuyboosters" : "screenBuyBoosters_New_Booster" + std::to_string(boosterId);
  auto* screen =
      PopUp::Make<ScreenBuyBoostersBehaviour>(AssetBundleManager::LoadAsset<Template>("global", name), 0, true);
  if (!screen) return;
  LevelPlay& level = *Game::Instance().LevelPlay();
  screen->Owner().SetParent(&level.Loader().ContainerUI0(), Keep::LocalPlace);  // so that it ends with the level
  screen->boosterId = boosterId;
  screen->pause = level.Pause();  // else the level could be won or lost behind it
  if (isOlder) {
    screen->ConfigureOlderScreen();
  } else {
    for (const int amount : offer.amounts) screen->ConfigurePack(amount);
  }
  screen->Show("buy_gems_level", std::move(executeBoosterIfPossible));
}

BuyPackItemBehaviour* ScreenBuyBoostersBehaviour::ConfigurePack(int amount) {
  const size_t slot = std::ranges::find(kBoosterPackAmounts, amount) - kBoosterPackAmounts.begin();
  if (slot == kBoosterPackAmounts.size()) return nullptr;
  BuyPackItemBehaviour& item = *std::array{item1, item2, item3, item4}[slot];
  item.Configure({amount, kBoostersOnSale.at(boosterId - 1).prices[slot]});
  return &item;
}

void ScreenBuyBoostersBehaviour::ConfigureOlderScreen() {
  const std::string textKey(kBoostersOnSale.at(boosterId - 1).textKey);
  textName->Say(textKey + "Name");
  textDescription->Say(textKey + "Description");
  for (const int amount : kBoosterPackAmounts) ConfigurePack(amount)->ShowHammer(boosterId);
}

Crate ScreenBuyBoostersBehaviour::GoodsOf(StockPack pack) const { return {.items = {{boosterId, pack.amount}}}; }

void ScreenBuyBoostersBehaviour::LogPurchase(StockPack pack) const {
  SingularHelper::LogSpentCreditsEvent("hc", pack.cost, Game::Instance().Wallet()->Gems());
  FirebaseHelper::LogSpendVirtualCurrencyEvent(pack.cost, kBoostersOnSale.at(boosterId - 1).nameInEvents, "hc",
                                               {.level = ILevel::Current().LevelPosition()});
}

}  // namespace Corvana::Casual
