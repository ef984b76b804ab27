#include "config/CalendarRewards.h"

namespace Corvana::Casual {
using namespace Engine;

CalendarRewards CalendarRewards::OfOneKind(Defined reward) {
  CalendarRewards made;
  const auto [type, amount] = reward;
  if (type == RewardType::Npc) {
    made.npc = amount;
  } else if (type == RewardType::Random) {
    made.random = amount;
  } else if (const auto kind = ParseEnum<TreasureRewardType>(EnumName(type))) {
    static_cast<SizzleTreasureReward&>(made) = SizzleTreasureReward::OfOneKind({*kind, amount});
  }
  return made;
}

CalendarRewardType CalendarRewards::Type() const {
  const auto defined = GetDefinedRewards();
  return defined.size() > 1 ? RewardType::Present : defined.front().first;
}

std::vector<CalendarRewards::Defined> CalendarRewards::GetDefinedRewards() const {
  std::vector<Defined> defined;
  for (const auto& [type, amount] : SizzleTreasureReward::GetDefinedRewards())
    defined.emplace_back(*ParseEnum<RewardType>(EnumName(type)), amount);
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
