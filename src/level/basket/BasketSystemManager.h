// The daily basket. Who has won all regular levels gets a few extra ones each day, and gems for winning them. A day
// lasts 24 hours by the device's clock, from the moment in which its first level was drawn.
//
// The player's record lies in the realtime database, which can't be written together with the wallet. So what is
// claimed is first noted in the receipts, a record that the wallet saves, and the day follows them whenever it is read.
#pragma once

#include <optional>
#include <set>
#include <string>
#include <vector>

#include "config/RemoteConfigBasketSystem.h"
#include "engine/base/DateTime.h"
#include "engine/base/Event.h"
#include "foundation/StagioBase.h"
#include "online/cache/StoredRecord.h"

namespace Corvana::Casual {

struct PlayerBasketSystemData {
  struct RewardRecordData {
    bool isClaimed = false;
    int level = 5;
    int currencyCount = 10;
    static void Describe(Binder& b);
  };

  bool isBasketSystemActive = false;  // it serves the play button
  int basketVersion = 0;
  int maxLevelsPerDay = 3;       // -1 for no limit
  int currentDayLevelIndex = 0;  // levels won in this day; -1 when new regular levels have ended it
  std::optional<std::string> currentLevelGuid;
  DateTime lastSavedTime;  // when the day began
  std::vector<std::string> levelsDifficultyList;
  std::vector<std::string> hardLevelGuid, mediumLevelGuid, easyLevelGuid;  // not drawn yet
  std::vector<RewardRecordData> rewardDatas;

  static void Describe(Binder& b);
};

struct BasketReceipts {
  DateTime day;  // its beginning
  std::set<int> claims;

  static void Describe(Binder& b);
};

class BasketSystemManager : public StagioBase {
 public:
  void Load();
  DateTime Today() const;  // its beginning; once the day is over, that of the next one
  void EndDayIfOver();

  const PlayerBasketSystemData& PlayerBasketData() const { return data; }
  bool IsActive() const { return data.isBasketSystemActive; }
  bool IsUnlimitedLevels() const { return data.maxLevelsPerDay == -1; }
  bool IsLimit() const { return !IsUnlimitedLevels() && data.currentDayLevelIndex >= data.maxLevelsPerDay; }
  bool HasLevel() const { return IsLimit() || data.currentLevelGuid; }  // else the configuration names none that exists
  int GetCurrentBasketLevelRank() const { return data.currentDayLevelIndex; }
  DateTime EndOfDay() const { return data.lastSavedTime.AddDays(1); }
  int RewardsAvailableCount() const;

  // --- Levels
  bool ActivateBasketSystem();  // a new day begins; false without any level to draw
  void DeactivateBasketSystem();
  std::string GetCurrentBasketLevelGuid();  // it is activated if need be; empty where it can't be
  void TryMoveToNextLevel();                // after each win
  void ResetDayProgress();

  // --- Rewards. Answers the gems, which are paid and saved; 0 for what can't be claimed.
  int ClaimReward(int rewardId);

  Event<> OnRead, OnRewardClaimed, OnProgressResets;
  Event<int> OnLevelUpdated;  // with the levels won

 private:
  void Read();
  void FollowReceipts();
  void Save();
  void InitDataFromConfig();
  void InitRewards();
  void UpdateListsFromConfig();
  void DrawLevel();
  std::optional<std::string> GetLevelFromList(const std::string& difficulty);
  PlayerBasketSystemData::RewardRecordData& RewardOf(int rewardId);
  bool CanClaim(const PlayerBasketSystemData::RewardRecordData& reward) const;

  const RemoteConfigBasketSystem config;
  PlayerBasketSystemData data;
  StoredRecord<BasketReceipts> receipts{"player", "basketReceipts"};
  bool databaseIsReady = false, hasReadDatabase = false;
};

}  // namespace Corvana::Casual
