#include "wallet/refill/EnergyOfferHC_SCBehaviour.h"

#include "foundation/Game.h"
#include "platform/analytics/FirebaseHelper.h"
#include "wallet/RewardIcons.h"
#include "wallet/Wallet.h"
#include "wallet/refill/PopupHowToWinCoinsBehaviour.h"
#include "wallet/refill/ScreenBuyMoreCoinsBehaviour.h"

namespace Corvana::Casual {

namespace {

Price PriceOf(const EnergyOfferHCSC& offer) { return offer.isHC ? Price::Gems(offer.cost) : Price::Coins(offer.cost); }

}  // namespace

COMPONENT(EnergyOfferHC_SCBehaviour)

void EnergyOfferHC_SCBehaviour::Describe(Binder& b) {
  FIELDS(EnergyOfferHC_SCBehaviour, textInfiniteEnergyDuration, textHCAmount, textSCAmount, hcVisual, scVisual,
         purchaseButton, locksWhenShortOfCoins);
  OPERATIONS(EnergyOfferHC_SCBehaviour, OnClickButton);
}

void EnergyOfferHC_SCBehaviour::Show(const EnergyOfferHCSC& newConfig, std::function<void()> callWhenPurchaseSucceed) {
  config = newConfig;
  onPurchased = std::move(callWhenPurchaseSucceed);
  Owner().SetActive(true);
  textInfiniteEnergyDuration->text = RewardTypeBehavior::FormatRewardTimeNoZeroMinutes(config.durationInMinutes);
  textHCAmount->text = textSCAmount->text = std::to_string(config.cost);
  hcVisual->SetActive(config.isHC);
  scVisual->SetActive(!config.isHC);
  Update();
}

void EnergyOfferHC_SCBehaviour::Update() {
  const bool isLocked = locksWhenShortOfCoins && !config.isHC && !Game::Instance().Wallet()->CanAfford(PriceOf(config));
  if (purchaseButton->IsInteractable() == isLocked) purchaseButton->SetInteractable(!isLocked);
}

void EnergyOfferHC_SCBehaviour::OnClickButton() {
  if (config.isHC) {
    return ScreenBuyMoreCoinsBehaviour::WhenAffordable(config.cost, "buy_gems_album",
                                                       WhileAlive(this, [this, offer = config] { Pay(offer); }));
  }
  Game::Instance().Wallet()->CanAfford(PriceOf(config)) ? Pay(config) : PopupHowToWinCoinsBehaviour::Open();
}

void EnergyOfferHC_SCBehaviour::Pay(const EnergyOfferHCSC& offer) {
  if (!Game::Instance().Wallet()->Buy(PriceOf(offer), {.infiniteEnergyDuration = offer.durationInMinutes})) return;
  FirebaseHelper::LogSpendVirtualCurrencyEvent(offer.cost, "infiniteEnergy", offer.isHC ? "hc" : "sc");
  FirebaseHelper::LogEarnVirtualCurrencyEvent(offer.durationInMinutes, "infiniteEnergy", "energy");
  FirebaseHelper::LogPlayerWalletEvent("infiniteEnergy");
  if (const auto callback = onPurchased) callback();
}

}  // namespace Corvana::Casual
