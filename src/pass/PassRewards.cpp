#include "pass/PassRewards.h"

#include <algorithm>

#include "foundation/Game.h"
#include "platform/analytics/FirebaseHelper.h"

namespace Corvana::Casual::PassRewards {

namespace {

const char* SourceOf(PassTrack track) { return track == PassTrack::Free ? "passFree" : "passSizzle"; }

void LogCurrency(int amount, const char* source, const char* currency) {
  if (amount <= 0) return;
  FirebaseHelper::LogEarnVirtualCurrencyEvent(amount, source, currency);
  FirebaseHelper::LogPlayerWalletEvent(source);
}

}  // namespace

Crate GiftOf(const SizzlePassReward& reward) {
  Crate gift = Crate::Of(reward);
  std::erase_if(gift.others, [](const RewardAmount& one) { return IsTime(one.first); });
  return gift;
}

Crate CrateOf(const SizzlePassReward& reward) {
  using enum RewardType;
  const RewardType kind = reward.Type();
  const bool isWhole = kind == Present || kind == PuzzleCg || kind == AnimCg;
  return isWhole ? GiftOf(reward) : Crate::Of({kind, reward.AmountOf(kind)});
}

void LogEarned(const SizzlePassReward& reward, PassTrack track) {
  const Crate paid = CrateOf(reward);
  LogCurrency(paid.hardCurrency, SourceOf(track), "hc");
  LogCurrency(paid.softCurrency, SourceOf(track), "sc");
  LogCurrency(paid.infiniteEnergyDuration, "passEnergy", "energy");
}

void LogMultiplier(float seasonsMultiplier, PassTrack track) {
  Game::Instance().FirebaseEngine()->LogEvent("sc_mutliplier",
                                              {{"value", seasonsMultiplier}, {"source", SourceOf(track)}});
}

Unclaimed UnclaimedIn(SizzlePassSeasonPlayer& season, const SizzlePassReward& mainReward) {
  Unclaimed unclaimed;
  for (int level = 0; level <= season.LastLevel(); ++level) {
    for (const PassTrack track : {PassTrack::Sizzle, PassTrack::Free}) {
      if (season.IsClaimable(level, track))
        unclaimed.gifts.push_back({*season.LevelAt(level).RewardOf(track), track, level});
    }
  }
  if (season.MainRewardIsClaimable()) unclaimed.gifts.push_back({mainReward, PassTrack::Sizzle, std::nullopt});
  return unclaimed;
}

Crate Unclaimed::AsOneCrate() const {
  Crate all;
  for (const Gift& gift : gifts) all.Add(CrateOf(gift.reward));
  return all;
}

int Unclaimed::CountOf(PassTrack track) const {
  return static_cast<int>(
      std::ranges::count_if(gifts, [&](const Gift& gift) { return gift.level && gift.track == track; }));
}

void Unclaimed::NoteIn(SeasonReceipts& receipts) const {
  for (const Gift& gift : gifts) {
    if (gift.level) receipts.ClaimsOf(gift.track).insert(*gift.level);
    if (!gift.level) receipts.mainRewardIsClaimed = true;
  }
}

}  // namespace Corvana::Casual::PassRewards
