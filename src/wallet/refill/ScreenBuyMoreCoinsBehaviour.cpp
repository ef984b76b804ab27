#include "wallet/refill/ScreenBuyMoreCoinsBehaviour.h"

#include "foundation/Game.h"
#include "menus/Menu.h"
#include "platform/ads/AdManager.h"
#include "platform/analytics/FirebaseHelper.h"
#include "wallet/Wallet.h"
#include "wallet/refill/CurrencyPacks.h"
#include "wallet/refill/VideoOffers.h"

namespace Corvana::Casual {

namespace {
struct PaymentsAtOnce {
  int count = 0;
};
}  // namespace

COMPONENT(ScreenBuyMoreCoinsBehaviour)

void ScreenBuyMoreCoinsBehaviour::Describe(Binder& b) {
  FIELDS(ScreenBuyMoreCoinsBehaviour, notEnoughGemsText, normalText, background, noAdsLabel, unreachable, video,
         buyCoinsButtons, buyCoinsButtonsOfEvent);
  OPERATIONS(ScreenBuyMoreCoinsBehaviour, OnClickButtonBack);
}

void ScreenBuyMoreCoinsBehaviour::WhenAffordable(int gems, const std::string& source, std::function<void()> pay,
                                                 std::function<void()> onGaveUp) {
  const auto canAfford = [gems] { return Game::Instance().Wallet()->CanAfford(Price::Gems(gems)); };
  int& payments = Game::Instance().Owned<PaymentsAtOnce>().count;
  if (canAfford()) {
    ++payments;
    return pay();
  }
  const auto afterwards = [=, &payments, before = payments] {
    if (const auto& next = canAfford() && payments == before ? pay : onGaveUp) next();
  };
  Open(source, true, afterwards, true);
}

void ScreenBuyMoreCoinsBehaviour::Open(const std::string& source, bool showNotEnoughCoinsText,
                                       std::function<void()> callback, bool showBackground) {
  const auto screen = Game::Instance().Menu()->screenBuyMoreCoinsBehaviour;
  if (screen) return screen->Show(source, showNotEnoughCoinsText, std::move(callback), showBackground);
  if (callback) callback();
}

void ScreenBuyMoreCoinsBehaviour::Show(const std::string& newSource, bool showNotEnoughCoinsText,
                                       std::function<void()> newCallback, bool showBackground) {
  if (!popUp.Show([this] { OnClickButtonBack(); })) return;
  source = newSource;
  callback = std::move(newCallback);
  FirebaseHelper::LogOfferPopupEvent(source, "");
  background->SetActive(showBackground);
  ShowGemPacks(*buyCoinsButtons, *buyCoinsButtonsOfEvent, "popup", popUp.WhileVisible([this] { Hide(1); }));
  const bool hasPacks = Owner().GetBelow<ShopItemCoinsBehaviour>(true);  // they come with the configuration
  notEnoughGemsText->SetActive(showNotEnoughCoinsText);
  normalText->SetActive(!showNotEnoughCoinsText && hasPacks);
  unreachable->SetActive(!hasPacks);
  if (hasPacks) {
    video->Show(popUp.WhileVisible([this] { Hide(0); }));
    return Game::Instance().AdManager()->SetNoAdsLabelState(*noAdsLabel);
  }
  for (Node* node : {&video->Owner(), &*noAdsLabel, &buyCoinsButtons->Owner(), &buyCoinsButtonsOfEvent->Owner()})
    node->SetActive(false);
}

void ScreenBuyMoreCoinsBehaviour::OnClickButtonBack() {
  if (popUp.IsVisible()) Game::Instance().AudioEngine()->PlaySound("sfx-button-cancel");
  Hide(0);
}

void ScreenBuyMoreCoinsBehaviour::Hide(int amountBought) {
  if (!popUp.IsVisible()) return;
  FirebaseHelper::LogOfferPopupCloseEvent(source, "", amountBought);
  popUp.Hide(std::exchange(callback, nullptr));
}

}  // namespace Corvana::Casual
