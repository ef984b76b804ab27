#pragma once

#include <memory>

#include "level/boosters/buy/ScreenBuyPacksBehaviour.h"

namespace Corvana::Casual {

// Sells one kind of booster during a level, which stands still meanwhile. Remote configuration chooses between a screen
// for each booster with the packs that it lists, and the older one screen for all, with all four packs.
class ScreenBuyBoostersBehaviour : public ScreenBuyPacksBehaviour {
 public:
  static void Open(int boosterId, std::function<void()> executeBoosterIfPossible);  // called after a purchase
  static void Describe(Binder& b);

 private:
  BuyPackItemBehaviour* ConfigurePack(int amount);  // none for an amount that isn't sold
  void ConfigureOlderScreen();
  Crate GoodsOf(StockPack pack) const override;
  void LogPurchase(StockPack pack) const override;
  void OnGone() override { pause = nullptr; }

  Ref<Label> textName, textDescription;  // only on the older screen
  int boosterId = 1;
  std::shared_ptr<const struct LevelPause> pause;
};

}  // namespace Corvana::Casual
