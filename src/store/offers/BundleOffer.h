// The bundle event (BundleEvent.h) in the shop and as a pop-up. The match screen presents what was bought.
#pragma once

#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "store/offers/OfferPopUp.h"

namespace Corvana::Casual {

class OfferChristmasBehavior : public StagioBaseComponent {
 public:
  static void SetDelivery();

  void Show(std::function<void()> onPurchase, std::function<void()> onOfferExpired, std::string newPurchaseSource);
  void OnClickButtonBuy();
  static void Describe(Binder& b);

 private:
  Ref<class CountDownBehaviour> eventCountdown;
  Ref<Image> imageNpc1, imageNpc2;
  Ref<Label> textNameNpc1, textNameNpc2, textRewardEnergy, textRewardHc, textPriceIap;
  Ref<Label> textHint;  // the shop has none
  Ref<Node> noAds;
  std::string purchaseSource;
  std::function<void()> onPurchaseCallback;
};

class ModalChristmasOfferBehaviour : public OfferPopUp {
 public:
  static bool IsDue();  // the event is active, and the player is past the start

  void Show();
  static void Describe(Binder& b);

 private:
  Ref<OfferChristmasBehavior> offerChristmasBehavior;
};

}  // namespace Corvana::Casual
