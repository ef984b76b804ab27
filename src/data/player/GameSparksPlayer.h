// The profile of one player: the local one, an opponent, or a computer player. It holds names, balances, lives, the
// progress in levels and arenas, and what offers and the season pass count.
//
// Most values are plain properties: Stars() reads, SetStars(3) writes. The local player's changes last once Save was
// called. A new value is one PROPERTY below. If it is to last and to follow the player to other devices, it also gets
// its row in ProfileMetaData.cpp.
#pragma once

#include <cstdint>
#include <functional>
#include <string>
#include <string_view>
#include <vector>

#include "data/player/Lives.h"
#include "engine/base/Data.h"
#include "engine/base/Dates.h"
#include "engine/base/Observers.h"
#include "foundation/AppSettings.h"

namespace Corvana::Casual {

class Arena;

class IGameSparksPlayerObserver : public Engine::Observer {
 public:
  virtual void OnSoftCurrencyChanged(int /*softCurrency*/) {}
  virtual void OnCoinsChanged(int /*coins*/) {}
  virtual void OnRankChanged(int /*rank*/) {}  // also when the level changed
  virtual void OnNameChanged(const std::string& /*displayName*/) {}
  virtual void OnUnlockedArena(const Arena&) {}
  virtual void OnDemotedToArena(const Arena&) {}
};

class GameSparksPlayer {
 public:
  static constexpr int kStartCoins = AppSettings::kStartCoins;
  static constexpr int kStartSC = AppSettings::kStartSC;

  explicit GameSparksPlayer(std::string userId = "", std::string displayName = "", std::string sessionId = "",
                            std::string_view metaData = "", std::string facebookId = "");
  void Reset();  // takes progress, balances and counters away; names and ids stay
  int Update();  // once a frame: lives grow back. Answers how many periods have ended.

  // On the disk when it returns, or else as soon as the disk allows; never throws. What time alone changed, every
  // device works out for itself: that doesn't make this copy newer than one on which the player has played meanwhile.
  enum class Change { ByThePlayer, ByTime };
  void Save(Change change = Change::ByThePlayer);
  std::function<void(Change)> saveThrough;  // the session puts the storage cache here; without it, the preferences

  // Balances. They are read as 64 bits, so that what is added to them can't wrap, and stay between 0 and 2^31 - 1.
  // Mind the names: Coins, here and wherever a name says so, is the hard currency, which the player sees as GEMS. The
  // gold coins on the screen are SoftCurrency.
  int64_t Coins() const { return coins; }
  void SetCoins(int64_t value);
  int64_t SoftCurrency() const { return softCurrency; }
  void SetSoftCurrency(int64_t value);
  bool HasAppSettingsCurrencyValues() const { return coins == kStartCoins && softCurrency == kStartSC; }

  class Lives& Lives() {
    return lives;
  }
  const class Lives& Lives() const { return lives; }
  bool HasLives() const { return HasUnlimitedEnergy() || lives.CurrentLives() > 0; }
  bool HasUnlimitedEnergy() const { return Engine::DeviceClock::UtcNow() < unlimitedEnergyExpirationDateUtc; }
  void AddUnlimitedEnergyMinutes(int minutes);  // the lives are full again, too; the caller saves

  const std::string& DisplayName() const { return displayName; }
  void SetDisplayName(std::string value);
  int Rank() const { return rank; }
  void SetRank(int64_t value);         // not below 0; the peak rank follows upwards
  int Level() const { return level; }  // the highest single-player level completed
  void SetLevel(int value);
  double StandardDeviation() const { return 100; }  // of the rank, which nobody has measured

  bool HasBeatenAllLevels(int levelsOfArena) const { return arenaLevelIndex >= levelsOfArena; }
  bool HasUnlockedAllLevels(int levelsOfArena) const { return arenaLevelIndex >= levelsOfArena - 1; }
  bool PlayerEnteredNewSizzlePassAtLeastOnce() const { return seasonsParticipatedCount > 0; }
  int RVTotalCollectedDayCount(Engine::UtcTime now) const;  // rewarded videos watched today, by the trusted clock
  std::string SupportPlayerId() const;                      // what the player tells the support
  // Whether this still looks like a new player, who started with these balances.
  bool HasDefaultValues(int startingCoins, int startingSoftCurrency) const;

  void Attach(IGameSparksPlayerObserver& observer) { observers.Attach(observer); }
  void Detach(const IGameSparksPlayerObserver& observer) { observers.Detach(observer); }
  int ObserverCount() const { return observers.Count(); }
  void RaiseOnUnlockedArena(const Arena& arenaOfRank) const;
  void RaiseOnDemotedToArena(const Arena& arenaOfRank) const;

  // The profile as one JSON text, which travels to the server and to the local copies. Reading one changes only what it
  // names; a value of the wrong kind leaves its field alone, and what is no record changes nothing.
  std::string MetaData() const;
  void ReadMetaData(std::string_view json);
  bool ExistsOnLocalStorage() const;
  // With its update time. False when there is no copy; a broken one is kept aside, and the last good one read.
  bool ReadFromLocalStorage();
  void StoreOnLocalStorage() const;

#define PROPERTY(Type, Name, field)          \
 private:                                    \
  Type field{};                              \
                                             \
 public:                                     \
  const Type& Name() const { return field; } \
  void Set##Name(Type value) { field = std::move(value); }

  // Who it is.
  PROPERTY(std::string, UserName, userName)
  PROPERTY(std::string, UserId, userId)              // those of computer players begin with "AI"
  PROPERTY(std::string, RemoteUserId, remoteUserId)  // of an earlier account
  PROPERTY(std::string, FacebookId, facebookId)
  PROPERTY(std::string, SessionId, sessionId)
  PROPERTY(bool, HasChangedName, hasChangedName)
  PROPERTY(bool, IsOnline, isOnline)  // a human opponent connected through the game server
  PROPERTY(float, Speed, speed)       // traits of a computer player
  PROPERTY(float, ForeSight, foreSight)
  PROPERTY(bool, PlaysAnything, playsAnything)  // whatever its foresight
  PROPERTY(int, AICycleIndex, aiCycleIndex)
  PROPERTY(Engine::UtcTime, CreationDate, creationDate)
  PROPERTY(Engine::UtcTime, UpdatedAt, updatedAt)

  // Levels and arenas. What was just reached waits for the home screens to show it, and is 0 afterwards.
  PROPERTY(int, Stars, stars)
  PROPERTY(int, LevelAttempt, levelAttempt)  // attempts at the next level so far
  PROPERTY(int, MatchCount, matchCount)
  PROPERTY(int, RankPeek, rankPeek)
  PROPERTY(int, ArenaLevelIndex, arenaLevelIndex)
  PROPERTY(int, JustPlayedArenaId, justPlayedArenaId)
  PROPERTY(int, JustUnlockedArenaId, justUnlockedArenaId)
  PROPERTY(int, JustUnlockedLevelIndex, justUnlockedLevelIndex)
  PROPERTY(int, JustDemotedToArenaId, justDemotedToArenaId)
  PROPERTY(int, JustCompletedLevel, justCompletedLevel)
  PROPERTY(int, MaxUnlockedBoosterId, maxUnlockedBoosterId)
  PROPERTY(int, LastUsedBoosterId, lastUsedBoosterId)
  PROPERTY(bool, FinishedSpecialTutorial, finishedSpecialTutorial)
  PROPERTY(bool, HasUnlockedPremiumGirlsTab, hasUnlockedPremiumGirlsTab)

  // Offers and advertising.
  PROPERTY(bool, HideAds, hideAds)
  PROPERTY(int, LoseOffersBought, loseOffersBought)
  PROPERTY(int64_t, SessionsCountLastTimeStarterPackExpired, sessionsCountLastTimeStarterPackExpired)
  PROPERTY(int64_t, StarterPackMadeAvailableCount, starterPackMadeAvailableCount)
  PROPERTY(Engine::UtcTime, StarterPackStartDateUTC, starterPackStartDateUTC)
  PROPERTY(Engine::UtcTime, UnlimitedEnergyExpirationDateUtc, unlimitedEnergyExpirationDateUtc)

  // Rewarded videos: the day of the last one, and how many that day.
  PROPERTY(Engine::UtcTime, RVFreeHCCollectedDate, rvFreeHCCollectedDate)
  PROPERTY(Engine::UtcTime, RVEnergyCollectedDate, rvEnergyCollectedDate)
  PROPERTY(int, RVEnergyCollectedDayCount, rvEnergyCollectedDayCount)
  PROPERTY(Engine::UtcTime, RVFreeSCCollectedDate, rvFreeSCCollectedDate)
  PROPERTY(int, RVSoftCurrencyCollectedDayCount, rvSoftCurrencyCollectedDayCount)
  PROPERTY(Engine::UtcTime, RVDoubleSCCollectedDate, rvDoubleSCCollectedDate)
  PROPERTY(int, RVDoubleSCCollectedDayCount, rvDoubleSCCollectedDayCount)
  PROPERTY(Engine::UtcTime, RVLevelReviveCollectedDate, rvLevelReviveCollectedDate)
  PROPERTY(int, RVLevelReviveCollectedDayCount, rvLevelReviveCollectedDayCount)
  PROPERTY(Engine::UtcTime, RvGirlDate, rvGirlDate)
  PROPERTY(int, RvGirlDayCount, rvGirlDayCount)

  // The season pass.
  PROPERTY(int, SeasonIDBeingTrackedForSeasonEnded, seasonIDBeingTrackedForSeasonEnded)
  PROPERTY(int, SeasonsParticipatedCount, seasonsParticipatedCount)
  PROPERTY(int, SeasonalSizzlePassPurchasedCount, seasonalSizzlePassPurchasedCount)
  PROPERTY(int, LastSeasonIDSizzlePassPurchased, lastSeasonIDSizzlePassPurchased)
  PROPERTY(int, SeasonalSizzlePassPurchasedInARowCount, seasonalSizzlePassPurchasedInARowCount)
  PROPERTY(int, DaysParticipatedInCurrentSeason, daysParticipatedInCurrentSeason)
  PROPERTY(Engine::UtcTime, LastTimeParticipatedInCurrentSeasonUTC, lastTimeParticipatedInCurrentSeasonUTC)
  PROPERTY(Engine::UtcTime, LastLoginDay, lastLoginDay)

  // For the sync between devices (online/cache/).
  PROPERTY(Engine::Data, Shares, shares)       // of each device in the balances
  PROPERTY(Engine::UtcTime, WipedAt, wipedAt)  // when all that the player had was ended last
#undef PROPERTY

 private:
  struct MetaKey;
  static const std::vector<MetaKey>& MetaKeys();
  void RaiseOnRankChanged() const;
  void RaiseOnCoinsChanged() const;
  void RaiseOnSoftCurrencyChanged() const;

  std::string displayName;
  int coins = kStartCoins;
  int softCurrency = kStartSC;
  int rank = 0;
  int level = 0;
  class Lives lives;
  Engine::CopiedObservers<IGameSparksPlayerObserver> observers;
};

}  // namespace Corvana::Casual
