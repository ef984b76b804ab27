// What a custom offer or a step of the treasure chain holds.
#pragma once

#include "engine/base/Describe.h"
#include "rewards/RewardType.h"

namespace Corvana::Casual {

struct SizzleTreasureReward : RewardAmounts {
  RewardType Type() const;       // the first kind that it holds; Booster3 when it holds no other
  std::string ToString() const;  // for the log

  static void Describe(Engine::Binder& b);
};

}  // namespace Corvana::Casual
