// The packs of gems and of coins, as the shop and the pop-ups show them.
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "config/RemoteConfigEvent.h"
#include "config/RemoteConfigOffers.h"
#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"
#include "online/CountDownBehaviour.h"

namespace Corvana::Casual {

void SetCurrencyPackDeliveries();

// One pack of gems.
class ShopItemCoinsBehaviour : public StagioBaseComponent {
 public:
  void SetCoinOffer(const HCOffer& newOffer, std::function<void()> onPurchase, std::string newSource,
                    const HcDiscount* discount);
  void OnClickButton();
  static void Describe(Binder& b);

 private:
  Ref<Label> title, price, oldAmount, percentage;
  Ref<Node> discountLook;
  HCOffer offer;  // with the discount applied
  std::function<void()> onPurchaseCallback;
  std::string source;
};

// The six of them. During a holiday event the third and the sixth hold more, under the event's name and countdown.
class BuyCoinsButtonsBehaviour : public StagioBaseComponent {
 public:
  // The source "shop" shows the packs that are for the shop, any other those for outside it.
  void Show(std::function<void()> onPurchaseCallback, const std::string& source,
            const RemoteConfigEvent* coinEvent = nullptr, std::function<void()> onCoinEventExpired = nullptr);
  static void Describe(Binder& b);

 private:
  std::vector<Ref<ShopItemCoinsBehaviour>> shopItemCoins;
  Ref<Label> eventTitle, discountPercentage;  // these three only in the event's template
  Ref<CountDownBehaviour> eventCountdown;
};

// Shows the normal block or the event's, whichever is due, and changes over when the event ends.
void ShowGemPacks(BuyCoinsButtonsBehaviour& normal, BuyCoinsButtonsBehaviour& ofEvent, const std::string& source,
                  std::function<void()> onPurchase);

// One pack of coins, for gems or for money.
class SoftCurrencyOfferBehaviour : public StagioBaseComponent {
 public:
  void Show(const SoftCurrencyOffer& newOffer, std::string newSource, std::function<void()> callWhenPurchaseSucceed);
  void Hide() { Owner().SetActive(false); }
  void OnClickButton();
  static void Describe(Binder& b);

 private:
  static bool CarriesBestValueTag(const SoftCurrencyOffer& pack);
  void BuyForGems(const SoftCurrencyOffer& pack);

  Ref<Label> textAmount, textHCPrice, textStorePrice;
  Ref<Image> icon;
  Ref<Node> hcVisual, storeVisual, bestValueTag;
  SoftCurrencyOffer offer;
  std::string source;
  std::function<void()> onPurchased;
};

}  // namespace Corvana::Casual
