// Where the season pass is kept. Its seasons and levels lie in the realtime database, which can't be written together
// with the wallet. So whatever is paid for or paid out is first noted in the receipts, a record of the storage cache
// that the wallet's mark saves. A season follows its receipts: at once, and again whenever it is loaded.
#pragma once

#include <map>
#include <optional>
#include <set>
#include <string>

#include "config/SizzlePassReward.h"
#include "online/cache/StoredRecord.h"

namespace Corvana::Casual {

enum class PassTrack { Free, Sizzle };  // the second is the one that is bought

struct SizzlePassSeasonPlayerStorageRecord {
  bool BoughtSeasonalSizzlePass = false;
  int CurrentLevel = 0;  // from 0; the one that hearts fill
  int UnclaimedFreeGifts = 0;
  int UnclaimedSizzleGifts = 0;  // also without that track
  float ScMultiplier = 0;        // the highest claimed
  int TotalHearts = 0;
  int SeasonID = 0;
  bool MainRewardClaimed = false;
  int LevelsCount = 0;
  bool SeasonFinished = false;  // the last level is full
  int LastKnownSeasonDurationInDays = 0;

  static void Describe(Engine::Binder& b);
};

struct SizzlePassLevel {
  SizzlePassConfig Config;  // as it was when the record was made
  int Level = 0;
  int SeasonID = 0;
  int Progress = 0;  // hearts
  bool FreeRewardCollected = false, SizzleRewardCollected = false;

  bool IsCompleted() const { return Progress >= Config.size; }
  float PercentageCompleted() const;
  const SizzlePassReward* RewardOf(PassTrack track) const;  // or none
  bool IsCollected(PassTrack track) const {
    return track == PassTrack::Free ? FreeRewardCollected : SizzleRewardCollected;
  }
  static void Describe(Engine::Binder& b);
};

// Nothing is ever taken out of them, so following them twice does no harm.
struct SeasonReceipts {
  int hearts = 0;          // the season's total, with those that are still under way
  float scMultiplier = 0;  // the highest that other features have given
  bool isBought = false, mainRewardIsClaimed = false;
  std::set<int> skippedLevels, freeClaims, sizzleClaims;

  std::set<int>& ClaimsOf(PassTrack track) { return track == PassTrack::Free ? freeClaims : sizzleClaims; }
  static void Describe(Engine::Binder& b);
};

struct SizzlePassReceipts {
  std::map<int, SeasonReceipts> seasons;
  int waitingPasses = 0;  // bought, for the next season that can take one
  bool oldBuyerGiftIsClaimed = false;

  static void Describe(Engine::Binder& b);
};

class SizzlePassStore {
 public:
  StoredRecord<SizzlePassReceipts> receipts{"sizzlepass", "receipts"};

  // --- From the realtime database, else from where earlier versions of the game kept it. None if it was never saved,
  // or can't be understood: the text is then kept aside in the player's folder "damaged".
  std::optional<SizzlePassSeasonPlayerStorageRecord> LoadSeason(int seasonID) const;
  std::optional<SizzlePassLevel> LoadLevel(int seasonID, int level) const;
  static bool DidPlayerPurchasedPreviousNonSeasonalSizzlePass();

  // --- Saves wait for Flush, and while the disk refuses: they must not get ahead of the receipts.
  void Save(const SizzlePassSeasonPlayerStorageRecord& season);
  void Save(const SizzlePassLevel& level);
  void Flush();

 private:
  std::map<int, SizzlePassSeasonPlayerStorageRecord> waitingSeasons;
  std::map<std::pair<int, int>, SizzlePassLevel> waitingLevels;
};

}  // namespace Corvana::Casual
