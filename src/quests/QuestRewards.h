// How the reward of one quest is paid and shown. Quest events and flash events pay theirs alike.
#pragma once

#include <functional>
#include <string>

#include "config/RemoteConfigQuestEvents.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual {

struct QuestClaim {
  Quest quest;
  float factor = 1;  // 2 for a doubled reward; amounts are cut to whole numbers

  // For analytics
  std::string source = "liveOpsReward";
  std::string eventId;
  DateTime firstUnlock;    // of the event
  int completedCount = 0;  // quests of the event, with this one
  bool isAutoClaim = false, eventIsExpired = false;

  SizzlePassReward Reward() const { return quest.reward.value_or(SizzlePassReward(RewardAmounts())); }
  int Amount() const;  // of the reward's kind; energy in seconds

  bool Pay(const Wallet::Mark& mark) const;  // false, and nothing has happened, if it can't be paid
  void Fly(Vec3 from, std::function<void()> onLanded = nullptr) const;  // only shows it
};

}  // namespace Corvana::Casual
