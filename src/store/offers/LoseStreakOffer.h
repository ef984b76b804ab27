// A helping hand for a player who keeps failing one level: lives, currencies, boosters and specials for one price.
#pragma once

#include <vector>

#include "config/RemoteConfigOffers.h"
#include "engine/text/Label.h"
#include "store/offers/OfferPopUp.h"

namespace Corvana::Casual {

class OfferLoseStreakBehavior : public StagioBaseComponent {
 public:
  static void SetDelivery();
  static bool IsLoseStreakOfferAvailable();  // after each so-manieth attempt at a level

  void Show(std::function<void()> onPurchase);
  void OnClickButtonBuy();
  static void Describe(Binder& b);

 private:
  Ref<Label> textPrice;
  std::vector<Ref<Node>> amounts;  // lives, gems, coins, the three boosters, rocket, bomb, cloud
  LoseStreakOffer offer;
  std::function<void()> onPurchaseCallback;
};

class ModalOfferLoseStreak : public OfferPopUp {
 public:
  // For the screen of a failed level. `onClosed` comes once in any case: at once if there is no offer.
  static void ShowIfAvailable(std::function<void()> onClosed);
  static void Describe(Binder& b);

 private:
  int CountToLog(int) const override;

  Ref<OfferLoseStreakBehavior> offerLoseStreak;
};

}  // namespace Corvana::Casual
