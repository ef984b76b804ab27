// The end of the interstitials, with gems and a booster.
#pragma once

#include <string_view>
#include <vector>

#include "config/RemoteConfigAds.h"
#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "store/offers/OfferPopUp.h"

namespace Corvana::Casual {

class OfferNoAdsBehavior : public StagioBaseComponent {
 public:
  static void SetDelivery();

  void Show(std::function<void()> onPurchase, std::string newSource);  // the callback follows the gift screen
  void OnClickButtonBuy();
  static void Describe(Binder& b);

 private:
  Ref<Image> background;
  Ref<Label> textHC, textPrice;
  std::vector<Ref<Node>> boosters;  // by their type, from 1
  NoAds offer;
  std::string source;
  std::function<void()> onPurchaseCallback;
};

// It is made when it is due, and destroyed when it has closed.
class ModalOfferNoAdsBehavior : public OfferPopUp {
 public:
  static constexpr std::string_view KeyInterstitialsSinceModal = "interstitialsSinceModal";

  static bool IsWorthOffering();  // the player gets interstitials
  static bool WasEverConsidered();
  static bool ShowIfNeeded();  // after an interstitial: the first time, and then in the configured rhythm

  static void Describe(Binder& b);

 private:
  Ref<OfferNoAdsBehavior> offerNoAdsBehavior;
};

}  // namespace Corvana::Casual
