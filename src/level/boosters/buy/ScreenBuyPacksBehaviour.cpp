#include "level/boosters/buy/ScreenBuyPacksBehaviour.h"

#include "engine/ui/Stack.h"
#include "foundation/Game.h"
#include "wallet/Counters.h"
#include "wallet/Wallet.h"
#include "wallet/refill/ScreenBuyMoreCoinsBehaviour.h"

namespace Corvana::Casual {

COMPONENT(BuyPackItemBehaviour)

// --- A pack ---------------------------------------------------------------------------------------------------------

void BuyPackItemBehaviour::Describe(Binder& b) {
  FIELDS(BuyPackItemBehaviour, textAmount, textPrice, outline, hammerSmall, hammerMedium, hammerLarge);
  OPERATIONS(BuyPackItemBehaviour, OnClickButton);
}

void BuyPackItemBehaviour::Configure(StockPack newPack) {
  constexpr int kLargestPack = 18;
  pack = newPack;
  textAmount->text = std::to_string(pack.amount);
  textPrice->text = std::to_string(pack.cost);
  outline->SetActive(pack.amount == kLargestPack);
  Owner().SetActive(true);
}

void BuyPackItemBehaviour::ShowHammer(int boosterId) {
  outline->SetActive(false);
  hammerSmall->SetActive(boosterId == 1);
  hammerMedium->SetActive(boosterId == 2);
  hammerLarge->SetActive(boosterId == 3);
}

void BuyPackItemBehaviour::OnClickButton() { Owner().GetAbove<ScreenBuyPacksBehaviour>()->OnClickPack(pack); }

// --- Opening and closing --------------------------------------------------------------------------------------------

void ScreenBuyPacksBehaviour::Describe(Binder& b) {
  FIELDS(ScreenBuyPacksBehaviour, animator, panel, offer, topbar, item1, item2, item3, item4);
  OPERATIONS(ScreenBuyPacksBehaviour, OnClickButtonClose);
}

void ScreenBuyPacksBehaviour::Show(std::string newGemsSource, std::function<void()> newAfterPurchase) {
  gemsSource = std::move(newGemsSource);
  afterPurchase = std::move(newAfterPurchase);
  const float missing = offer->Get<Column>()->SizeWithin(offer->Size().x).y - offer->Size().y;
  panel->SetSize(panel->Size() + Vec2{0, missing});
  popUp.Show([this] { OnClickButtonClose(); });
  popUp.Run(DelayedShow());
}

Steplet ScreenBuyPacksBehaviour::DelayedShow() {
  co_await Seconds(popUp.style.appearDelay);
  topbar->Owner().SetActive(true);
  topbar->Show(WhileAlive(this, [this] { OnClickButtonCoins(); }));
}

void ScreenBuyPacksBehaviour::OnClickButtonClose() {
  if (isBuyingGems || !popUp.IsVisible()) return;
  Game::Instance().AudioEngine()->PlaySoundAndForget("sfx-button-cancel");
  Hide(nullptr);
}

void ScreenBuyPacksBehaviour::Hide(std::function<void()> afterwards) {
  topbar->Hide();
  popUp.Hide([this, afterwards = std::move(afterwards)] {
    OnGone();
    if (afterwards) afterwards();
  });
}

// --- Buying ---------------------------------------------------------------------------------------------------------

void ScreenBuyPacksBehaviour::OnClickPack(StockPack pack) {
  if (isBuyingGems || !popUp.IsVisible()) return;
  if (Game::Instance().Wallet()->CanAfford(Price::Gems(pack.cost))) return TryContinuePurchase(pack);
  popUp.Run(DelayedBuyMoreCoins([this, pack] { TryContinuePurchase(pack); }));
}

void ScreenBuyPacksBehaviour::OnClickButtonCoins() {
  if (!isBuyingGems) popUp.Run(DelayedBuyMoreCoins([this] { ShowBanner(); }));
}

void ScreenBuyPacksBehaviour::TryContinuePurchase(StockPack pack) {
  if (!Game::Instance().Wallet()->Buy(Price::Gems(pack.cost), GoodsOf(pack))) return ShowBanner();
  LogPurchase(pack);
  Hide(afterPurchase);
}

Steplet ScreenBuyPacksBehaviour::DelayedBuyMoreCoins(std::function<void()> afterwards) {
  isBuyingGems = true;
  animator->Play("HideBanner");
  co_await Seconds(0.33);
  ScreenBuyMoreCoinsBehaviour::Open(gemsSource, true, popUp.WhileVisible(std::move(afterwards)), false);
}

void ScreenBuyPacksBehaviour::ShowBanner() {
  if (std::exchange(isBuyingGems, false)) animator->Play("ShowBanner");
}

}  // namespace Corvana::Casual
