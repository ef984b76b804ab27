#include "pass/SizzlePassSeasonPlayer.h"

#include <algorithm>
#include <cmath>

#include "platform/analytics/FirebaseHelper.h"

namespace Corvana::Casual {

SizzlePassSeasonPlayer::SizzlePassSeasonPlayer(int seasonID, SizzlePassStore& store,
                                               const RemoteConfigSizzlePass& config)
    : store(store), config(config), record{.SeasonID = seasonID} {}

void SizzlePassSeasonPlayer::Load() {
  const int seasonID = SeasonID();
  record = store.LoadSeason(seasonID).value_or(Record());
  record.SeasonID = seasonID;
  if (record.LevelsCount == 0) record.LevelsCount = config.seasons.SeasonWithID(seasonID).levelsCount;
  isReady = true;
  FillSkippedLevels();
  ReceiveHearts(HeartsUnderWay());
  FollowReceipts();
}

// --- The record

bool SizzlePassSeasonPlayer::HasRewardsUnclaimed() const {
  return record.UnclaimedFreeGifts > 0 || (Owns(PassTrack::Sizzle) && record.UnclaimedSizzleGifts > 0) ||
         MainRewardIsClaimable();
}

bool SizzlePassSeasonPlayer::MainRewardIsClaimable() const {
  return Owns(PassTrack::Sizzle) && record.SeasonFinished && !record.MainRewardClaimed;
}

void SizzlePassSeasonPlayer::SetLastKnownSeasonDurationInDays(int days) {
  record.LastKnownSeasonDurationInDays = days;
  store.Save(record);
}

void SizzlePassSeasonPlayer::ForgetUnclaimedGifts() {
  record.UnclaimedFreeGifts = record.UnclaimedSizzleGifts = 0;
  store.Save(record);
}

int& SizzlePassSeasonPlayer::UnclaimedGifts(PassTrack track) {
  return track == PassTrack::Free ? record.UnclaimedFreeGifts : record.UnclaimedSizzleGifts;
}

// --- Levels

SizzlePassLevel& SizzlePassSeasonPlayer::Level(int level) {
  if (cachedLevels.contains(level)) return cachedLevels[level];
  const auto stored = store.LoadLevel(SeasonID(), level);
  SizzlePassLevel& loaded = cachedLevels[level] =
      stored.value_or(SizzlePassLevel{config.tiers.GetConfigForLevel(level)});
  loaded.Level = level;
  loaded.SeasonID = SeasonID();
  if (!stored) store.Save(loaded);
  return loaded;
}

bool SizzlePassSeasonPlayer::IsClaimable(int level, PassTrack track) {
  const SizzlePassLevel& one = Level(level);
  return one.IsCompleted() && Owns(track) && one.RewardOf(track) && !one.IsCollected(track);
}

// A full level is counted, and the next one begins.
void SizzlePassSeasonPlayer::UpdateCurrentLevelProgress() {
  const SizzlePassLevel& level = CurrentLevel();
  store.Save(level);
  if (record.SeasonFinished || !level.IsCompleted()) return;
  FirebaseHelper::LogPassLevelEvent(level.Level, level.RewardOf(PassTrack::Free), level.RewardOf(PassTrack::Sizzle));
  for (const PassTrack track : {PassTrack::Free, PassTrack::Sizzle}) {
    if (level.RewardOf(track) && !level.IsCollected(track)) ++UnclaimedGifts(track);
  }
  record.SeasonFinished = level.Level == LastLevel();
  if (!record.SeasonFinished) ++record.CurrentLevel;
  store.Save(record);
  observers.Raise(record.SeasonFinished ? &ISizzlePassSeasonPlayerObserver::OnSeasonLevelsFinished
                                        : &ISizzlePassSeasonPlayerObserver::OnMovedToNextSizzlePassLevel);
}

// --- The receipts

void SizzlePassSeasonPlayer::FollowReceipts() {
  record.BoughtSeasonalSizzlePass |= Receipts().isBought;
  record.MainRewardClaimed |= Receipts().mainRewardIsClaimed;
  RaiseMultiplier(Receipts().scMultiplier);
  FillSkippedLevels();
  for (const PassTrack track : {PassTrack::Free, PassTrack::Sizzle}) {
    for (const int level : Receipts().ClaimsOf(track)) MarkCollected(Level(level), track);
  }
  store.Save(record);
}

void SizzlePassSeasonPlayer::FillSkippedLevels() {
  while (!record.SeasonFinished && Receipts().skippedLevels.contains(record.CurrentLevel)) {
    SizzlePassLevel& level = Level(record.CurrentLevel);
    level.Progress = level.Config.size;
    UpdateCurrentLevelProgress();
  }
}

void SizzlePassSeasonPlayer::MarkCollected(SizzlePassLevel& level, PassTrack track) {
  if (std::exchange(track == PassTrack::Free ? level.FreeRewardCollected : level.SizzleRewardCollected, true)) return;
  store.Save(level);
  const SizzlePassReward* reward = level.RewardOf(track);
  if (reward && level.IsCompleted()) UnclaimedGifts(track) = std::max(UnclaimedGifts(track) - 1, 0);
  if (reward && reward->Type() == RewardType::WinMultiplier) RaiseMultiplier(reward->scMultiplier);
}

void SizzlePassSeasonPlayer::RaiseMultiplier(float multiplier) {
  if (multiplier <= record.ScMultiplier) return;
  record.ScMultiplier = static_cast<float>(std::nearbyint(double{multiplier} * 100) / 100);
}

int SizzlePassSeasonPlayer::HeartsUnderWay() { return std::max(Receipts().hearts - record.TotalHearts, 0); }

void SizzlePassSeasonPlayer::ReceiveHearts(int hearts) {
  for (int left = std::min(hearts, HeartsUnderWay()); left > 0; --left) {
    ++record.TotalHearts;
    store.Save(record);
    if (record.SeasonFinished) continue;
    ++Level(record.CurrentLevel).Progress;
    UpdateCurrentLevelProgress();
    FillSkippedLevels();
  }
}

}  // namespace Corvana::Casual
