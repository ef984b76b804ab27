#pragma once

#include "config/RemoteConfigSpecials.h"
#include "level/boosters/buy/ScreenBuyPacksBehaviour.h"

namespace Corvana::Casual {

// Sells one kind of the specials that are armed before a level, in packs of 1, 3 and 18.
class ScreenBuySpecialsBehaviour : public ScreenBuyPacksBehaviour {
 public:
  static void Open(SpecialType specialType, std::function<void()> armSpecialIfPossible);  // called after a purchase

 private:
  Crate GoodsOf(StockPack pack) const override;
  void LogPurchase(StockPack pack) const override;

  SpecialType specialType = SpecialType::Rocket;
};

}  // namespace Corvana::Casual
