// The starter pack (StarterPack.h) in the shop and as a pop-up.
#pragma once

#include "engine/text/Label.h"
#include "store/offers/OfferPopUp.h"

namespace Corvana::Casual {

// It shows and pays the amounts of the offer's record, whatever its character brings when she is sold alone.
class OfferStarterPackBehavior : public StagioBaseComponent {
 public:
  static void SetDelivery();

  void Show(std::function<void()> onPurchase, std::function<void()> onOfferExpired);
  void OnClickButtonBuy();
  void Disabled();
  static void Describe(Binder& b);

 private:
  Ref<Label> textName, textEnergy, textHC, textPrice;
  Ref<class CountDownBehaviour> countdown;
  Ref<Node> noAdsLabel;
  std::function<void()> onPurchaseCallback;
};

class ModalOfferStarterPackBehavior : public OfferPopUp {
 public:
  // Begins the first offering if it is due, and then opens the pop-up, so many seconds later.
  static void ShowIfFirstActivated(int triggeredByTimeGate, double seconds = 0);

  void Show();
  static void Describe(Binder& b);

 private:
  Ref<OfferStarterPackBehavior> offerStarterPackBehavior;
};

}  // namespace Corvana::Casual
