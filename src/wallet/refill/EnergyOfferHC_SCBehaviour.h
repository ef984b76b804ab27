#pragma once

#include <functional>

#include "config/RemoteConfigOffers.h"
#include "engine/text/Label.h"
#include "engine/ui/Button.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// Unlimited lives for some minutes, for gems or for coins.
class EnergyOfferHC_SCBehaviour : public StagioBaseComponent {
 public:
  void Show(const EnergyOfferHCSC& newConfig, std::function<void()> callWhenPurchaseSucceed);
  void Hide() { Owner().SetActive(false); }
  void OnClickButton();

  void Update();
  static void Describe(Binder& b);

 private:
  void Pay(const EnergyOfferHCSC& offer);

  Ref<Label> textInfiniteEnergyDuration, textHCAmount, textSCAmount;
  Ref<Node> hcVisual, scVisual;
  Ref<Button> purchaseButton;
  bool locksWhenShortOfCoins = false;  // else a tap tells how to get them

  EnergyOfferHCSC config;
  std::function<void()> onPurchased;
};

}  // namespace Corvana::Casual
