#include "quests/QuestRewards.h"

#include <map>

#include "data/player/GameSparksPlayer.h"
#include "foundation/Game.h"
#include "pass/SizzlePassManager.h"
#include "platform/analytics/FirebaseHelper.h"
#include "wallet/EarnedEvents.h"
#include "wallet/RewardFlights.h"

namespace Corvana::Casual {

namespace {

// A reward of several kinds, or with a picture, is paid as it stands.
Crate CrateOf(const QuestClaim& claim) {
  const RewardType kind = claim.Reward().Type();
  if (kind == RewardType::WinMultiplier) return {};
  return CountedReward::Find(kind) ? Crate::Of({kind, claim.Amount()}) : Crate::Of(claim.Reward(), claim.eventId);
}

void LogQuestClaim(const QuestClaim& claim) {
  const RewardType kind = claim.Reward().Type();
  const auto logWallet = [&] { FirebaseHelper::LogPlayerWalletEvent(claim.source, {.eventSource = claim.eventId}); };
  const CountedReward* counted = CountedReward::Find(kind);
  if (!counted) {
    LogEarned(CrateOf(claim), claim.source, {.eventSource = claim.eventId});
    return logWallet();
  }
  const int amount = InMinutes({kind, claim.Amount()});
  const bool countsMinutes = counted->unit == CountedReward::Unit::Minutes;
  FirebaseHelper::LogRewardClaimedEvent(counted->name, countsMinutes ? 0 : amount, claim.eventId, claim.completedCount,
                                        claim.isAutoClaim, claim.eventIsExpired, claim.quest.RequirementAction(),
                                        countsMinutes ? amount : 0);
  FirebaseHelper::LogEventProgressEvent(claim.firstUnlock.ToUtc(), counted->name, IsTime(kind) ? amount : 0,
                                        IsTime(kind) ? 0 : amount, claim.eventId, 0);
  if (counted->isCurrency) {
    FirebaseHelper::LogEarnVirtualCurrencyEvent(amount, claim.source, counted->name,
                                                {.eventSource = claim.eventId, .doubleRewardAd = claim.factor > 1});
  }
  if (kind == RewardType::Energy) return FirebaseHelper::LogPlayerWalletEvent("passEnergy");
  logWallet();
}

}  // namespace

int QuestClaim::Amount() const {
  return static_cast<int>(static_cast<float>(Reward().AmountOf(Reward().Type())) * factor);
}

bool QuestClaim::Pay(const Wallet::Mark& mark) const {
  const auto payAndMark = [&] {
    if (Reward().Type() == RewardType::WinMultiplier) ThePass().GrantMultiplier(Reward().scMultiplier * factor);
    mark();
  };
  if (!Game::Instance().Wallet()->Grant(CrateOf(*this), payAndMark)) return false;
  LogQuestClaim(*this);
  return true;
}

void QuestClaim::Fly(Vec3 from, std::function<void()> onLanded) const {
  const RewardType kind = Reward().Type();
  if (CountedReward::Find(kind) || kind == RewardType::WinMultiplier)
    return RewardFlights::Fly({kind, Amount()}, {.from = from, .showAmount = false, .onCompleted = onLanded});
  RewardFlights::Fly(CrateOf(*this), from);
  if (onLanded) onLanded();
}

}  // namespace Corvana::Casual
