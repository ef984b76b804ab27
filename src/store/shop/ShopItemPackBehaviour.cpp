#include "store/shop/ShopItemPackBehaviour.h"

#include "foundation/Game.h"
#include "menus/Menu.h"
#include "platform/ads/AdManager.h"
#include "platform/analytics/SingularHelper.h"
#include "rewards/stock/SimpleBoosterCollection.h"
#include "wallet/EarnedEvents.h"
#include "wallet/RewardIcons.h"
#include "wallet/ScreenGiftOpenBehaviour.h"
#include "wallet/refill/PurchaseEvents.h"
#include "wallet/refill/StoreButtons.h"

namespace Corvana::Casual {

namespace {

constexpr const char* kShopPackKind = "pack";

struct PackPurchase {
  ShopOfferPack pack;
  std::string source;
  static void Describe(Binder& b);
};

void PackPurchase::Describe(Binder& b) { FIELDS(PackPurchase, pack, source); }

Crate CrateOfPack(const ShopOfferPack& pack) {
  Crate crate{.hardCurrency = pack.coins, .infiniteEnergyDuration = pack.infiniteEnergyMinutes};
  for (int id = 1; id <= SimpleBoosterCollection::kTypes; ++id) crate.AddBooster(id, pack.boosters);
  return crate;
}

void DeliverPack(const Purchase& purchase) {
  const auto [pack, source] = FromJson<PackPurchase>(purchase.contents);
  Game::Instance().Wallet()->Deliver(CrateOfPack(pack));
  SingularHelper::LogInAppPurchaseLastBoughtProduct();
  FirebaseHelper::LogIAPBoughtEvent(
      pack.currencySource, source,
      {.hc = pack.coins, .energy = kEnergyOfAnOffer, .boosters = SimpleBoosterCollection::kTypes * pack.boosters});
  FirebaseHelper::LogPlayerWalletEvent(pack.currencySource);
  LogEarned(CrateOfPack(pack), pack.currencySource);
}

Ref<ScreenGiftOpenBehaviour> GiftScreenOf(ShopOfferPackType kind) {
  const Menu& menu = *Game::Instance().Menu();
  return std::array{menu.screenGiftOpenBronzePack, menu.screenGiftOpenSilverPack, menu.screenGiftOpenGoldPack,
                    menu.screenGiftOpenPlatinumPack, menu.screenGiftOpenDiamondPack}[static_cast<size_t>(kind)];
}

}  // namespace

COMPONENT(ShopItemPackBehaviour)

void ShopItemPackBehaviour::Describe(Binder& b) {
  FIELDS(ShopItemPackBehaviour, textPrice, textEnergy, textAmount, textBoosters, noAdsLabel);
  OPERATIONS(ShopItemPackBehaviour, OnClickButton);
}

void ShopItemPackBehaviour::SetDelivery() { Game::Instance().IAPEngine()->SetDelivery(kShopPackKind, DeliverPack); }

void ShopItemPackBehaviour::SetOfferPack(const ShopOfferPack& newPack, ShopOfferPackType newKind,
                                         std::function<void()> onPurchase, std::string newLocationSource) {
  pack = newPack;
  kind = newKind;
  onPurchaseCallback = std::move(onPurchase);
  locationSource = std::move(newLocationSource);
  ShowStorePrice(*textPrice, pack.productId);
  for (const Ref<Label>& text : textBoosters) text->text = std::to_string(pack.boosters);
  textEnergy->text = RewardTypeBehavior::FormatRewardTimeNoZeroMinutes(pack.infiniteEnergyMinutes);
  textAmount->text = std::to_string(pack.coins);
}

void ShopItemPackBehaviour::Show() {
  Game::Instance().AdManager()->SetNoAdsLabelState(*noAdsLabel);
  Owner().SetActive(true);
}

void ShopItemPackBehaviour::OnClickButton() {
  const auto unpack = [crate = CrateOfPack(pack), kind = kind, callback = onPurchaseCallback,
                       isInSight = IsStillInSight(*this)] {
    isInSight() ? GiftScreenOf(kind)->ShowGift(crate) : Game::Instance().IAPEngine()->TellOfIt();
    if (callback) callback();
  };
  if (BuyInStore({pack.productId, kShopPackKind, ToJson(PackPurchase{pack, locationSource})}, unpack))
    Game::Instance().AudioEngine()->PlaySound("sfx-button");
}

}  // namespace Corvana::Casual
