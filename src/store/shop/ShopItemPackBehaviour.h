#pragma once

#include <functional>
#include <string>
#include <vector>

#include "config/RemoteConfigOffers.h"
#include "engine/text/Label.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

enum class ShopOfferPackType { Bronze, Silver, Gold, Platinum, Diamond };

// Gems, unlimited lives and the three boosters in one chest, which its gift screen unpacks.
class ShopItemPackBehaviour : public StagioBaseComponent {
 public:
  static void SetDelivery();

  void SetOfferPack(const ShopOfferPack& newPack, ShopOfferPackType newKind, std::function<void()> onPurchase,
                    std::string newLocationSource);
  void Show();
  void Hide() { Owner().SetActive(false); }
  void OnClickButton();
  static void Describe(Binder& b);

 private:
  Ref<Label> textPrice, textEnergy, textAmount;
  std::vector<Ref<Label>> textBoosters;
  Ref<Node> noAdsLabel;

  ShopOfferPack pack;
  ShopOfferPackType kind = ShopOfferPackType::Bronze;
  std::function<void()> onPurchaseCallback;
  std::string locationSource;
};

}  // namespace Corvana::Casual
