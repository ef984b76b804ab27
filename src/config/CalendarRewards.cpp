#include "config/CalendarRewards.h"

namespace Corvana::Casual {
using namespace Engine;

CalendarRewards CalendarRewards::OfOneKind(RewardAmount reward) {
  CalendarRewards made;
  const auto [kind, amount] = reward;
  if (kind == RewardType::Npc) made.npc = amount;
  if (kind == RewardType::Random) made.random = amount;
  static_cast<RewardAmounts&>(made) = RewardAmounts::Of({reward});
  return made;
}

RewardType CalendarRewards::Type() const {
  const auto defined = GetDefinedRewards();
  return defined.size() > 1 ? RewardType::Present : defined.front().first;
}

std::vector<RewardAmount> CalendarRewards::GetDefinedRewards() const {
  auto defined = RewardAmounts::GetDefinedRewards();
  if (random > 0) defined.emplace_back(RewardType::Random, random);
  if (npc >= 0) defined.emplace_back(RewardType::Npc, npc);
  if (defined.empty()) defined.emplace_back(RewardType::Coins, kCoinsOfNothing);
  return defined;
}

void CalendarRewards::ApplyMultiplier(float multiplier) {
  if (!CanBeMultiplied()) return;
  const auto [type, amount] = GetDefinedRewards().front();
  *this = OfOneKind({type, static_cast<int>(static_cast<float>(amount) * multiplier)});
}

void CalendarRewards::Describe(Binder& b) {
  SizzleTreasureReward::Describe(b);
  FIELDS(CalendarRewards, random, npc);
}

}  // namespace Corvana::Casual
