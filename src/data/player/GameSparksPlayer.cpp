#include "data/player/GameSparksPlayer.h"

#include <algorithm>
#include <limits>
#include <utility>

#include "engine/base/Preferences.h"

namespace Corvana::Casual {
using namespace Engine;

namespace {

int Balance(int64_t value) { return static_cast<int>(std::clamp<int64_t>(value, 0, std::numeric_limits<int>::max())); }

std::string BeforeFirstDash(const std::string& id) {  // in capitals; empty without one
  const size_t dash = id.find('-');
  std::string part = dash == id.npos ? "" : id.substr(0, dash);
  for (char& c : part) c = c >= 'a' && c <= 'z' ? static_cast<char>(c - 32) : c;
  return part;
}

}  // namespace

GameSparksPlayer::GameSparksPlayer(std::string userId, std::string displayName, std::string sessionId,
                                   std::string_view metaData, std::string facebookId)
    : displayName(std::move(displayName)) {
  this->userId = std::move(userId);
  this->sessionId = std::move(sessionId);
  lastUsedBoosterId = 1;
  ReadMetaData(metaData);
  if (!facebookId.empty()) this->facebookId = std::move(facebookId);
}

void GameSparksPlayer::Save(Change change) {
  const bool isOpponent = isOnline || userId.starts_with("AI");
  if (isOpponent) return;  // what is stored is the player's own profile
  if (saveThrough) return saveThrough(change);
  if (change == Change::ByThePlayer) updatedAt = DeviceClock::UtcNow();
  StoreOnLocalStorage();
  Preferences::Flush();
}

int GameSparksPlayer::Update() {
  const int64_t stamp = lives.RegenerateFromTimeStamp();
  const int periods = lives.Update();
  if (periods > 0 || lives.RegenerateFromTimeStamp() != stamp) Save(Change::ByTime);
  return periods;
}

void GameSparksPlayer::SetCoins(int64_t value) {
  coins = Balance(value);
  RaiseOnCoinsChanged();
}

void GameSparksPlayer::SetSoftCurrency(int64_t value) {
  softCurrency = Balance(value);
  RaiseOnSoftCurrencyChanged();
}

void GameSparksPlayer::SetRank(int64_t value) {
  rank = Balance(value);
  rankPeek = std::max(rankPeek, rank);
  RaiseOnRankChanged();
}

void GameSparksPlayer::SetLevel(int value) {
  level = value;
  RaiseOnRankChanged();
}

void GameSparksPlayer::SetDisplayName(std::string value) {
  displayName = std::move(value);
  observers.Raise(&IGameSparksPlayerObserver::OnNameChanged, displayName);
}

void GameSparksPlayer::AddUnlimitedEnergyMinutes(int minutes) {
  lives.Reset();
  const UtcTime from = HasUnlimitedEnergy() ? unlimitedEnergyExpirationDateUtc : DeviceClock::UtcNow();
  unlimitedEnergyExpirationDateUtc = from + std::chrono::minutes(minutes);
  lives.RaiseOnInfiniteEnergyTimeAdded();
}

int GameSparksPlayer::RVTotalCollectedDayCount(UtcTime now) const {
  const std::pair<UtcTime, int> videos[] = {{rvEnergyCollectedDate, rvEnergyCollectedDayCount},
                                            {rvLevelReviveCollectedDate, rvLevelReviveCollectedDayCount},
                                            {rvDoubleSCCollectedDate, rvDoubleSCCollectedDayCount},
                                            {rvFreeSCCollectedDate, rvSoftCurrencyCollectedDayCount},
                                            {rvGirlDate, rvGirlDayCount}};
  int total = 0;
  for (const auto& [date, count] : videos) total += date.Date() == now.Date() ? count : 0;
  return total;
}

std::string GameSparksPlayer::SupportPlayerId() const {
  if (!userName.empty()) return userName;
  const std::string earlier = BeforeFirstDash(remoteUserId);
  return earlier.empty() ? BeforeFirstDash(userId) : earlier;
}

bool GameSparksPlayer::HasDefaultValues(int startingCoins, int startingSoftCurrency) const {
  const bool hasPlayed = matchCount || level || levelAttempt || finishedSpecialTutorial || maxUnlockedBoosterId;
  const bool hasUsedOffers = starterPackMadeAvailableCount || sessionsCountLastTimeStarterPackExpired || hideAds ||
                             hasUnlockedPremiumGirlsTab || unlimitedEnergyExpirationDateUtc != UtcTime();
  const bool hasPlayedSeasons = seasonIDBeingTrackedForSeasonEnded || seasonsParticipatedCount ||
                                seasonalSizzlePassPurchasedCount || lastSeasonIDSizzlePassPurchased ||
                                seasonalSizzlePassPurchasedInARowCount || daysParticipatedInCurrentSeason;
  return !hasPlayed && !hasUsedOffers && !hasPlayedSeasons && coins == startingCoins &&
         softCurrency == startingSoftCurrency;
}

void GameSparksPlayer::RaiseOnRankChanged() const { observers.Raise(&IGameSparksPlayerObserver::OnRankChanged, rank); }
void GameSparksPlayer::RaiseOnCoinsChanged() const {
  observers.Raise(&IGameSparksPlayerObserver::OnCoinsChanged, coins);
}
void GameSparksPlayer::RaiseOnSoftCurrencyChanged() const {
  observers.Raise(&IGameSparksPlayerObserver::OnSoftCurrencyChanged, softCurrency);
}
void GameSparksPlayer::RaiseOnUnlockedArena(const Arena& arenaOfRank) const {
  observers.Raise(&IGameSparksPlayerObserver::OnUnlockedArena, arenaOfRank);
}
void GameSparksPlayer::RaiseOnDemotedToArena(const Arena& arenaOfRank) const {
  observers.Raise(&IGameSparksPlayerObserver::OnDemotedToArena, arenaOfRank);
}

}  // namespace Corvana::Casual
