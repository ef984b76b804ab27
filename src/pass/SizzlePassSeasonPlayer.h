// What the player has in one season: its record and its levels. It pays nothing; that is the manager's.
#pragma once

#include <map>

#include "config/RemoteConfigSizzlePass.h"
#include "engine/base/Observers.h"
#include "foundation/StagioBase.h"
#include "pass/SizzlePassStore.h"

namespace Corvana::Casual {

class ISizzlePassSeasonPlayerObserver : public virtual Engine::Observer {
 public:
  virtual void OnIsReady() {}
  virtual void OnMovedToNextSizzlePassLevel() {}
  virtual void OnUpdated() {}                       // a reward was claimed, or the pass bought
  virtual void OnHeartsReceived(int /*hearts*/) {}  // when they are granted, with the same save
  virtual void OnSeasonLevelsFinished() {}
};

class SizzlePassSeasonPlayer : public StagioBase {
 public:
  using Record = SizzlePassSeasonPlayerStorageRecord;

  SizzlePassSeasonPlayer(int seasonID, SizzlePassStore& store, const RemoteConfigSizzlePass& config);
  void Load();  // when the store can be read. Hearts that were under way arrive.
  bool IsReady() const { return isReady; }

  // --- The record; all 0 until it is ready, but for the id
  const Record* operator->() const { return &record; }
  int SeasonID() const { return record.SeasonID; }
  int LastLevel() const { return record.LevelsCount - 1; }
  bool Owns(PassTrack track) const { return track == PassTrack::Free || record.BoughtSeasonalSizzlePass; }
  bool HasRewardsUnclaimed() const;
  bool MainRewardIsClaimable() const;
  void SetLastKnownSeasonDurationInDays(int days);
  void ForgetUnclaimedGifts();  // the season is over, and what could be paid is

  // --- Levels. One that was never saved is made from today's tier.
  const SizzlePassLevel& LevelAt(int level) { return Level(level); }
  const SizzlePassLevel& CurrentLevel() { return Level(record.CurrentLevel); }
  bool IsClaimable(int level, PassTrack track);

  // --- Changes begin in the receipts (SizzlePassStore.h)
  SeasonReceipts& Receipts() { return store.receipts->seasons[SeasonID()]; }
  void FollowReceipts();  // all but the hearts
  int HeartsUnderWay();
  void ReceiveHearts(int hearts);  // as far as they are under way

  void Attach(ISizzlePassSeasonPlayerObserver& observer) { observers.Attach(observer); }
  void Detach(const ISizzlePassSeasonPlayerObserver& observer) { observers.Detach(observer); }
  void RaiseOnReady() { observers.Raise(&ISizzlePassSeasonPlayerObserver::OnIsReady); }
  void RaiseOnUpdated() { observers.Raise(&ISizzlePassSeasonPlayerObserver::OnUpdated); }
  void RaiseOnHeartsReceived(int hearts) {
    observers.Raise(&ISizzlePassSeasonPlayerObserver::OnHeartsReceived, hearts);
  }

 private:
  SizzlePassLevel& Level(int level);
  void FillSkippedLevels();
  void UpdateCurrentLevelProgress();
  void MarkCollected(SizzlePassLevel& level, PassTrack track);
  void RaiseMultiplier(float multiplier);
  int& UnclaimedGifts(PassTrack track);

  SizzlePassStore& store;
  const RemoteConfigSizzlePass& config;
  Record record;
  std::map<int, SizzlePassLevel> cachedLevels;
  CopiedObservers<ISizzlePassSeasonPlayerObserver> observers;
  bool isReady = false;
};

}  // namespace Corvana::Casual
