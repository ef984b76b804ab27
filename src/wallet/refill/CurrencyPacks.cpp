#include "wallet/refill/CurrencyPacks.h"

#include "foundation/Game.h"
#include "platform/analytics/SingularHelper.h"
#include "wallet/RewardIcons.h"
#include "wallet/Wallet.h"
#include "wallet/refill/PurchaseEvents.h"
#include "wallet/refill/ScreenBuyMoreCoinsBehaviour.h"
#include "wallet/refill/StoreButtons.h"

namespace Corvana::Casual {

namespace {

constexpr const char *kGemPackKind = "gems", *kCoinPackKind = "coins";

// What the player was promised.
struct CurrencyPack {
  int amount = 0;
  std::string name;    // for analytics
  std::string source;  // where it was bought
  static void Describe(Binder& b);
};

void CurrencyPack::Describe(Binder& b) { FIELDS(CurrencyPack, amount, name, source); }

void DeliverCurrencyPack(const Purchase& purchase) {
  const auto pack = FromJson<CurrencyPack>(purchase.contents);
  const bool isGems = purchase.kind == kGemPackKind;
  Game::Instance().Wallet()->Deliver(isGems ? Crate{.hardCurrency = pack.amount} : Crate{.softCurrency = pack.amount});
  SingularHelper::LogInAppPurchaseLastBoughtProduct();
  FirebaseHelper::BoughtDetails details = PurchaseContext();
  if (!isGems && details.level == 0) details = {};
  details.hc = pack.amount;
  FirebaseHelper::LogIAPBoughtEvent(pack.name, pack.source, details);
  FirebaseHelper::LogPlayerWalletEvent(pack.name);
  FirebaseHelper::LogEarnVirtualCurrencyEvent(pack.amount, pack.name, isGems ? "hc" : "sc", {.level = details.level});
}

void BuyCurrencyPack(const std::string& productId, const char* kind, const CurrencyPack& pack,
                     std::function<void()> onCompleted) {
  if (BuyInStore({productId, kind, ToJson(pack)}, std::move(onCompleted)))
    Game::Instance().AudioEngine()->PlaySound("sfx-button-purchase");
}

}  // namespace

void SetCurrencyPackDeliveries() {
  for (const char* kind : {kGemPackKind, kCoinPackKind})
    Game::Instance().IAPEngine()->SetDelivery(kind, DeliverCurrencyPack);
}

// --- Gems

COMPONENT(ShopItemCoinsBehaviour)

void ShopItemCoinsBehaviour::Describe(Binder& b) {
  FIELDS(ShopItemCoinsBehaviour, title, price, oldAmount, percentage, discountLook);
  OPERATIONS(ShopItemCoinsBehaviour, OnClickButton);
}

void ShopItemCoinsBehaviour::SetCoinOffer(const HCOffer& newOffer, std::function<void()> onPurchase,
                                          std::string newSource, const HcDiscount* discount) {
  offer = newOffer;
  onPurchaseCallback = std::move(onPurchase);
  source = std::move(newSource);
  discountLook->SetActive(discount);
  if (discount) {
    oldAmount->text = std::to_string(std::exchange(offer.coins, discount->newAmount));
    percentage->text = FormatIndexed("+{0}%", discount->percentage);
  }
  title->text = std::to_string(offer.coins);
  ShowStorePrice(*price, offer.productId);
}

void ShopItemCoinsBehaviour::OnClickButton() {
  BuyCurrencyPack(offer.productId, kGemPackKind, {offer.coins, offer.currencySource, source}, onPurchaseCallback);
}

COMPONENT(BuyCoinsButtonsBehaviour)

void BuyCoinsButtonsBehaviour::Describe(Binder& b) {
  FIELDS(BuyCoinsButtonsBehaviour, shopItemCoins);
  OPTIONAL_FIELDS(BuyCoinsButtonsBehaviour, eventTitle, discountPercentage, eventCountdown);
}

void BuyCoinsButtonsBehaviour::Show(std::function<void()> onPurchaseCallback, const std::string& source,
                                    const RemoteConfigEvent* coinEvent, std::function<void()> onCoinEventExpired) {
  const HcDiscount* medium = coinEvent ? coinEvent->DiscountMediumHc() : nullptr;
  const HcDiscount* xlarge = coinEvent ? coinEvent->DiscountXlargeHc() : nullptr;
  if (coinEvent) {
    eventTitle->text = coinEvent->NameLocalized();
    discountPercentage->text = medium ? FormatIndexed("+{0}%", medium->percentage) : "";
    eventCountdown->Configure(coinEvent->end, std::move(onCoinEventExpired), true);
  }
  const RemoteConfigHCOffers config;
  const std::pair<const HCOffer*, const HcDiscount*> slots[] = {
      {config.HCOffer1(), nullptr}, {config.HCOffer2(), nullptr}, {config.HCOffer3(), medium},
      {config.HCOffer4(), nullptr}, {config.HCOffer5(), nullptr}, {config.HCOffer6(), xlarge}};
  for (size_t i = 0; i < shopItemCoins.size() && i < std::size(slots); ++i) {
    const auto [offer, discount] = slots[i];
    const bool isShown = offer && (source == "shop" ? offer->enabledInsideShop : offer->enabledOutsideShop);
    shopItemCoins[i]->Owner().SetActive(isShown);
    if (isShown) shopItemCoins[i]->SetCoinOffer(*offer, onPurchaseCallback, source, discount);
  }
}

void ShowGemPacks(BuyCoinsButtonsBehaviour& normal, BuyCoinsButtonsBehaviour& ofEvent, const std::string& source,
                  std::function<void()> onPurchase) {
  const auto showNormal = [=, &normal, &ofEvent] {
    ofEvent.Owner().SetActive(false);
    normal.Owner().SetActive(true);
    normal.Show(onPurchase, source);
  };
  const RemoteConfigEvent* event = Game::Instance().event.get();
  if (!event || !event->MultipliesHearts()) return showNormal();
  normal.Owner().SetActive(false);
  ofEvent.Owner().SetActive(true);
  ofEvent.Show(onPurchase, "shop", event, showNormal);
}

// --- Coins

COMPONENT(SoftCurrencyOfferBehaviour)

void SoftCurrencyOfferBehaviour::Describe(Binder& b) {
  FIELDS(SoftCurrencyOfferBehaviour, textAmount, textHCPrice, textStorePrice, icon, hcVisual, storeVisual,
         bestValueTag);
  OPERATIONS(SoftCurrencyOfferBehaviour, OnClickButton);
}

void SoftCurrencyOfferBehaviour::Show(const SoftCurrencyOffer& newOffer, std::string newSource,
                                      std::function<void()> callWhenPurchaseSucceed) {
  offer = newOffer;
  source = std::move(newSource);
  onPurchased = std::move(callWhenPurchaseSucceed);
  Owner().SetActive(true);
  textAmount->text = std::to_string(offer.scAmount);
  if (const SpriteRef sprite = IconDatabase::Load("coinPackIcons").GetRewardSprite(offer.iconName))
    icon->SetSprite(sprite);
  bestValueTag->SetActive(CarriesBestValueTag(offer));
  hcVisual->SetActive(offer.isHC);
  storeVisual->SetActive(!offer.isHC);
  textHCPrice->text = std::to_string(offer.cost);
  ShowStorePrice(*textStorePrice, offer.iapID);
}

bool SoftCurrencyOfferBehaviour::CarriesBestValueTag(const SoftCurrencyOffer& pack) {
  const RemoteConfigSoftCurrencyOffers config;
  const bool tagsDecide = !config.AllTagsAreOff() && !config.ThereAreMoreTagsActive();
  if (tagsDecide || !config.IsMostPopularFallbackValid()) return pack.tag;
  return pack.iapID == config->scOffersInShop[static_cast<size_t>(config.GetMostPopularFallbackIndex())].iapID;
}

void SoftCurrencyOfferBehaviour::OnClickButton() {
  if (!offer.isHC)
    return BuyCurrencyPack(offer.iapID, kCoinPackKind, {offer.scAmount, offer.iapID, source}, onPurchased);
  ScreenBuyMoreCoinsBehaviour::WhenAffordable(offer.cost, "buy_gems_album",
                                              WhileAlive(this, [this, pack = offer] { BuyForGems(pack); }));
}

void SoftCurrencyOfferBehaviour::BuyForGems(const SoftCurrencyOffer& pack) {
  if (!Game::Instance().Wallet()->Buy(Price::Gems(pack.cost), {.softCurrency = pack.scAmount})) return;
  FirebaseHelper::LogSpendVirtualCurrencyEvent(pack.cost, pack.iapID, "hc");
  FirebaseHelper::LogEarnVirtualCurrencyEvent(pack.scAmount, pack.iapID, "sc");
  FirebaseHelper::LogPlayerWalletEvent(pack.iapID);
  if (onPurchased) onPurchased();
}

}  // namespace Corvana::Casual
