#include "store/offers/LoseStreakOffer.h"

#include <algorithm>

#include "data/player/GameSparksPlayer.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "platform/analytics/FirebaseHelper.h"
#include "platform/analytics/SingularHelper.h"
#include "wallet/EarnedEvents.h"
#include "wallet/Wallet.h"
#include "wallet/refill/StoreButtons.h"

namespace Corvana::Casual {

namespace {

constexpr const char* kLoseStreakKind = "loseStreak";

int LivesOf(const LoseStreakOffer& offer) { return std::clamp(offer.energy, 0, Lives::kMaxLives); }

void DeliverLoseStreakOffer(const Purchase& purchase) {
  const auto offer = FromJson<LoseStreakOffer>(purchase.contents);
  Game& game = Game::Instance();
  const Crate goods{
      .hardCurrency = offer.hc,
      .softCurrency = offer.sc,
      .items = {{1, offer.booster1}, {2, offer.booster2}, {3, offer.booster3}},
      .others = {{RewardType::Rocket, offer.rocket}, {RewardType::Bomb, offer.bomb}, {RewardType::Cloud, offer.cloud}}};
  game.Wallet()->Deliver(goods, [&] {
    GameSparksPlayer& player = *game.LocalPlayer();
    player.SetLoseOffersBought(player.LoseOffersBought() + 1);
    player.Lives().AddLives(LivesOf(offer));
  });
  SingularHelper::LogInAppPurchaseLastBoughtProduct();
  FirebaseHelper::LogIAPBoughtEvent(purchase.productId, "");
  FirebaseHelper::LogPlayerWalletEvent(purchase.productId);
  LogEarned(goods, purchase.productId);
  if (const int lives = LivesOf(offer); lives > 0)
    FirebaseHelper::LogEarnVirtualCurrencyEvent(lives, purchase.productId, "energy");
}

}  // namespace

COMPONENT(OfferLoseStreakBehavior)

void OfferLoseStreakBehavior::Describe(Binder& b) {
  FIELDS(OfferLoseStreakBehavior, textPrice, amounts);
  OPERATIONS(OfferLoseStreakBehavior, OnClickButtonBuy);
}

void OfferLoseStreakBehavior::SetDelivery() {
  Game::Instance().IAPEngine()->SetDelivery(kLoseStreakKind, DeliverLoseStreakOffer);
}

bool OfferLoseStreakBehavior::IsLoseStreakOfferAvailable() {
  const RemoteConfigLoseStreakOffer config;
  const GameSparksPlayer& player = *Game::Instance().LocalPlayer();
  return config->lossesInARow > 0 && player.Level() >= config->playerLevelHigherThen && player.LevelAttempt() > 0 &&
         player.LevelAttempt() % config->lossesInARow == 0;
}

void OfferLoseStreakBehavior::Show(std::function<void()> onPurchase) {
  onPurchaseCallback = std::move(onPurchase);
  offer = RemoteConfigLoseStreakOffer().Current();
  const int numbers[] = {LivesOf(offer), offer.hc,     offer.sc,   offer.booster1, offer.booster2,
                         offer.booster3, offer.rocket, offer.bomb, offer.cloud};
  for (size_t i = 0; i < std::size(numbers); ++i) {
    amounts.at(i)->SetActive(numbers[i] != 0);
    amounts[i]->GetBelow<Label>()->text = std::to_string(numbers[i]);
  }
  Game& game = Game::Instance();
  const std::string price = game.IAPEngine()->Product(offer.iapID).price;
  if (!price.empty()) textPrice->text = game.LocalizationEngine()->Get("offerLoseStreak_buy_for_label") + price;
}

void OfferLoseStreakBehavior::OnClickButtonBuy() {
  BuyInStore({offer.iapID, kLoseStreakKind, ToJson(offer)}, onPurchaseCallback);
}

// --- The pop-up

COMPONENT(ModalOfferLoseStreak)

void ModalOfferLoseStreak::Describe(Binder& b) {
  OfferPopUp::Describe(b);
  b.Field("offer", &ModalOfferLoseStreak::offerLoseStreak);
}

void ModalOfferLoseStreak::ShowIfAvailable(std::function<void()> onClosed) {
  Game& game = Game::Instance();
  const Ref<ModalOfferLoseStreak> modal = game.Menu()->modalOfferLoseStreackBehaviour;
  const bool isOpened =
      modal && OffersOpenByThemselves() && OfferLoseStreakBehavior::IsLoseStreakOfferAvailable() &&
      modal->Open(
          {.source = "lose streak offer", .lastLevelFinished = game.LocalPlayer()->Level(), .onClosed = onClosed});
  isOpened ? modal->offerLoseStreak->Show(modal->HideWith(1)) : onClosed();
}

// For this offer, analytics takes the total.
int ModalOfferLoseStreak::CountToLog(int) const { return Game::Instance().LocalPlayer()->LoseOffersBought(); }

}  // namespace Corvana::Casual
