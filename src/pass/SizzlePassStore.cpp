/*
 * Loads and saves the records of the season pass. Save only puts a record into a waiting map, and
 * Flush later hands both maps to the realtime database. A load looks into the waiting map first,
 * then into the database and at last into the storage cache, so a caller sees its own change
 * before it is written.
 */
#include "pass/SizzlePassStore.h"

#include <algorithm>

#include "foundation/Game.h"
#include "foundation/adapters/IFirebaseDatabase.h"
#include "online/RealtimeRecord.h"
#include "online/cache/NKCache.h"

namespace Corvana::Casual {

namespace {

struct OldSizzlePassPlayerStorageRecord {
  bool BoughtSizzlePass = false;

  static void Describe(Binder& b) { FIELDS(OldSizzlePassPlayerStorageRecord, BoughtSizzlePass); }
};

IFirebaseDatabase& RealtimeDatabase() { return *Game::Instance().FirebaseEngine()->Database(); }

std::string CollectionOfSeason(int seasonID) { return "seasonalSizzlepass" + std::to_string(seasonID); }

// The storage cache is asked only when `json` is empty; with no record there either, the result is
// none. Of several records found, the last one counts.
template <class Record>
std::optional<Record> ReadPassRecord(IFirebaseDatabase::Json json, const std::string& collection,
                                     const std::string& key, std::string_view requiredMember = "") {
  if (!json) {
    const auto former =
        Game::Instance().NakamaCache()->StorageRead({{.bucket = "cc", .collection = collection, .record = key}}, true);
    if (former.empty()) return std::nullopt;
    json = former.back().recordValue;
  }
  return ReadRealtimeRecord<Record>(collection + "." + key, *json, requiredMember);
}

}  // namespace

// --- The records

void SizzlePassSeasonPlayerStorageRecord::Describe(Binder& b) {
  FIELDS(SizzlePassSeasonPlayerStorageRecord, BoughtSeasonalSizzlePass, CurrentLevel, UnclaimedFreeGifts,
         UnclaimedSizzleGifts, ScMultiplier, TotalHearts, SeasonID, MainRewardClaimed, LevelsCount, SeasonFinished,
         LastKnownSeasonDurationInDays);
}

void SizzlePassLevel::Describe(Binder& b) {
  FIELDS(SizzlePassLevel, Config, Level, SeasonID, Progress, FreeRewardCollected, SizzleRewardCollected);
}

// A level of size 0 counts as completed at progress 0, so the division never meets a zero size.
// Progress 5 of 20 gives 0.25, and 25 of 20 gives 1, not more.
float SizzlePassLevel::PercentageCompleted() const {
  return IsCompleted() ? 1 : static_cast<float>(Progress) / static_cast<float>(Config.size);
}

// The pointer leads into this level's own Config, so it must not outlive the level.
const SizzlePassReward* SizzlePassLevel::RewardOf(PassTrack track) const {
  const auto& reward = track == PassTrack::Free ? Config.free : Config.sizzle;
  return reward ? &*reward : nullptr;
}

void SeasonReceipts::Describe(Binder& b) {
  FIELDS(SeasonReceipts, hearts, scMultiplier, isBought, mainRewardIsClaimed, skippedLevels, freeClaims, sizzleClaims);
}

void SizzlePassReceipts::Describe(Binder& b) {
  FIELDS(SizzlePassReceipts, seasons, waitingPasses, oldBuyerGiftIsClaimed);
}

// --- The store

std::optional<SizzlePassSeasonPlayerStorageRecord> SizzlePassStore::LoadSeason(int seasonID) const {
  if (waitingSeasons.contains(seasonID)) return waitingSeasons.at(seasonID);
  return ReadPassRecord<SizzlePassSeasonPlayerStorageRecord>(RealtimeDatabase().LoadSizzlePassPlayerInfo(seasonID),
                                                             CollectionOfSeason(seasonID), "player");
}

std::optional<SizzlePassLevel> SizzlePassStore::LoadLevel(int seasonID, int level) const {
  if (waitingLevels.contains({seasonID, level})) return waitingLevels.at({seasonID, level});
  return ReadPassRecord<SizzlePassLevel>(RealtimeDatabase().LoadSizzlePassLevelInfo(seasonID, level),
                                         CollectionOfSeason(seasonID), "level" + std::to_string(level), "Config");
}

bool SizzlePassStore::DidPlayerPurchasedPreviousNonSeasonalSizzlePass() {
  // No json is passed, so this looks in the storage cache alone.
  const auto former = ReadPassRecord<OldSizzlePassPlayerStorageRecord>(std::nullopt, "sizzlepass", "player");
  return former && former->BoughtSizzlePass;
}

// A second save of the same season before a Flush replaces the first, so only the latest state is
// written.
void SizzlePassStore::Save(const SizzlePassSeasonPlayerStorageRecord& season) {
  waitingSeasons[season.SeasonID] = season;
}

void SizzlePassStore::Save(const SizzlePassLevel& level) { waitingLevels[{level.SeasonID, level.Level}] = level; }

void SizzlePassStore::Flush() {
  // While a save is failing the records stay in the maps, where loads still find them, and a later
  // Flush tries again.
  if ((waitingSeasons.empty() && waitingLevels.empty()) || RetriedSave::AnyIsFailing()) return;
  // The map is emptied before the loop starts, so a Save made during the writes would wait for the
  // next Flush and not disturb the iteration.
  for (const auto& [id, season] : std::exchange(waitingSeasons, {}))
    RealtimeDatabase().SaveSizzlePassPlayerInfo(ToJson(season), id);
  for (const auto& [key, level] : std::exchange(waitingLevels, {})) {
    RealtimeDatabase().SaveSizzlePassLevelInfo(ToJson(level), level.SeasonID, level.Level);
  }
}

}  // namespace Corvana::Casual
