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
  const PassRewardType type = claim.Reward().Type();
  if (type == PassRewardType::WinMultiplier) return {};
  return QuestRewardName::Of(type) ? Crate::Of(type, claim.Amount()) : Crate::Of(claim.Reward(), claim.eventId);
}

void LogQuestClaim(const QuestClaim& claim) {
  const PassRewardType type = claim.Reward().Type();
  const auto logWallet = [&] { FirebaseHelper::LogPlayerWalletEvent(claim.source, {.eventSource = claim.eventId}); };
  const auto reward = QuestRewardName::Of(type);
  if (!reward) {
    LogEarned(CrateOf(claim), claim.source, {.eventSource = claim.eventId});
    return logWallet();
  }
  const auto& [name, isTimed, isCurrency] = *reward;
  const int amount = type == PassRewardType::Energy ? claim.Amount() / 60 : claim.Amount();
  const bool countsMinutes = isTimed && !isCurrency;
  FirebaseHelper::LogRewardClaimedEvent(name, countsMinutes ? 0 : amount, claim.eventId, claim.completedCount,
                                        claim.isAutoClaim, claim.eventIsExpired, claim.quest.RequirementAction(),
                                        countsMinutes ? amount : 0);
  FirebaseHelper::LogEventProgressEvent(claim.firstUnlock.ToUtc(), name, isTimed ? amount : 0, isTimed ? 0 : amount,
                                        claim.eventId, 0);
  if (isCurrency) {
    FirebaseHelper::LogEarnVirtualCurrencyEvent(amount, claim.source, name,
                                                {.eventSource = claim.eventId, .doubleRewardAd = claim.factor > 1});
  }
  if (type == PassRewardType::Energy) return FirebaseHelper::LogPlayerWalletEvent("passEnergy");
  logWallet();
}

}  // namespace

std::optional<QuestRewardName> QuestRewardName::Of(PassRewardType type) {
  using enum PassRewardType;
  static const std::map<PassRewardType, QuestRewardName> kNames = {{Energy, {"energy", true, true}},
                                                                   {Gems, {"hc", false, true}},
                                                                   {Coins, {"sc", false, true}},
                                                                   {Booster1, {"booster1"}},
                                                                   {Booster2, {"booster2"}},
                                                                   {Booster3, {"booster3"}},
                                                                   {Rocket, {"rocket"}},
                                                                   {RocketMinutes, {"rocket", true}},
                                                                   {Bomb, {"bomb"}},
                                                                   {BombMinutes, {"bomb", true}},
                                                                   {Cloud, {"lightning"}},
                                                                   {CloudMinutes, {"lightning", true}}};
  const auto found = kNames.find(type);
  return found == kNames.end() ? std::nullopt : std::optional(found->second);
}

int QuestClaim::Amount() const {
  return static_cast<int>(static_cast<float>(Reward().AmountOf(Reward().Type())) * factor);
}

bool QuestClaim::Pay(const Wallet::Mark& mark) const {
  const auto payAndMark = [&] {
    if (Reward().Type() == PassRewardType::WinMultiplier) ThePass().GrantMultiplier(Reward().scMultiplier * factor);
    mark();
  };
  if (!Game::Instance().Wallet()->Grant(CrateOf(*this), payAndMark)) return false;
  LogQuestClaim(*this);
  return true;
}

void QuestClaim::Fly(Vec3 from, std::function<void()> onLanded) const {
  using enum PassRewardType;
  const RewardFlights::Route route{.from = from, .showAmount = false, .onCompleted = onLanded};
  switch (const PassRewardType type = Reward().Type()) {
    case Gems:
      return RewardFlights::Fly(Currency::Gems, Amount(), route);
    case Coins:
      return RewardFlights::Fly(Currency::Coins, Amount(), route);
    case Energy:
      return RewardFlights::Fly(Currency::EnergyMinutes, Amount() / 60, route);
    case Present:
    case PuzzleCg:
    case AnimCg:
      RewardFlights::Fly(CrateOf(*this), from);
      return onLanded ? onLanded() : void();
    default:
      return RewardFlights::Fly(type, route);
  }
}

}  // namespace Corvana::Casual
