// What the screens share that sell boosters and specials in packs, for gems. A tap on a pack buys it and closes the
// screen. A player who can't afford it is taken to the gems, and gets the pack on coming back with enough.
#pragma once

#include <functional>
#include <string>

#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "foundation/PopUp.h"
#include "wallet/Crate.h"

namespace Corvana::Casual {

struct StockPack {
  int amount = 0;
  int cost = 0;  // in gems
};

class BuyPackItemBehaviour : public StagioBaseComponent {
 public:
  void Configure(StockPack newPack);  // and shows it
  void ShowHammer(int boosterId);     // on the older screen: the picture of this booster, and no outline
  void OnClickButton();
  static void Describe(Binder& b);

 private:
  Ref<Label> textAmount, textPrice;
  Ref<Node> outline;  // of the largest pack
  Ref<Node> hammerSmall, hammerMedium, hammerLarge;
  StockPack pack;
};

class ScreenBuyPacksBehaviour : public StagioBaseComponent {
 public:
  void OnClickPack(StockPack pack);
  void OnClickButtonCoins();
  void OnClickButtonClose();
  static void Describe(Binder& b);

 protected:
  // Shows the items that are configured by now. `afterPurchase` is called when the screen has gone.
  void Show(std::string newGemsSource, std::function<void()> newAfterPurchase);
  virtual Crate GoodsOf(StockPack pack) const = 0;
  virtual void LogPurchase(StockPack pack) const = 0;
  virtual void OnGone() {}

  Ref<BuyPackItemBehaviour> item1, item2, item3, item4;
  PopUp popUp{*this, {.appearDelay = 0.3, .animator = "content", .afterwards = PopUp::Afterwards::Destroy}};

 private:
  Steplet DelayedShow();
  void TryContinuePurchase(StockPack pack);
  Steplet DelayedBuyMoreCoins(std::function<void()> afterwards);
  void ShowBanner();
  void Hide(std::function<void()> afterwards);

  Ref<Animator> animator;
  Ref<Node> panel, offer;  // the card, which is as much higher than the column of packs as the template has it
  Ref<class TopBarBehaviour> topbar;

  std::string gemsSource;
  std::function<void()> afterPurchase;
  bool isBuyingGems = false;  // the card has stepped aside for that, and nothing on this screen answers
};

}  // namespace Corvana::Casual
