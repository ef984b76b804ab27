/*
 * Keeps the player's counters and purchases, and works out figures from them. Sessions and
 * finished attempts update the counters as they happen, while the purchase figures are computed
 * anew from the list at each call. That list is taken to be in order of purchase, the newest at
 * the back.
 */
#include "config/SegmentationCache.h"

#include <algorithm>

#include "online/SecureTime.h"

namespace Corvana::Casual {

using namespace Engine;

void SegmentationPurchaseRecord::Describe(Binder& b) {
  b.Field("ProductID", &SegmentationPurchaseRecord::productID);
  b.Field("PurchaseUTCTime", &SegmentationPurchaseRecord::purchaseUTCTime);
  b.Field("PurchasedPriceInUSD", &SegmentationPurchaseRecord::purchasedPriceInUSD);
  b.Field("TransactionID", &SegmentationPurchaseRecord::transactionID);
}

void SegmentationCache::Describe(Binder& b) {
  b.Field("ActiveDaysInARow", &SegmentationCache::activeDaysInARow);
  b.Field("ProfilesCompleted", &SegmentationCache::profilesCompleted);
  b.Field("AdsWatchedCount", &SegmentationCache::adsWatchedCount);
  b.Field("SessionsCount", &SegmentationCache::sessionsCount);
  b.Field("LevelsPassedCount", &SegmentationCache::levelsPassedCount);
  b.Field("LevelAttemptsCount", &SegmentationCache::levelAttemptsCount);
  b.Field("TotalLevelLosses", &SegmentationCache::totalLevelLosses);
  b.Field("WinsInARow", &SegmentationCache::winsInARow);
  b.Field("LossesInARow", &SegmentationCache::lossesInARow);
  b.Field("LastActiveDayUTC", &SegmentationCache::lastActiveDayUTC);
  b.Field("Country", &SegmentationCache::country);
  // The purchases are stored as one string that itself holds JSON, so they go through a getter and
  // a setter. Setting it replaces the whole list.
  b.Property("AllPurchasesString", &SegmentationCache::AllPurchasesString, &SegmentationCache::SetAllPurchasesString);
}

std::string SegmentationCache::AllPurchasesString() const { return ToJson(allPurchases); }

void SegmentationCache::SetAllPurchasesString(const std::string& json) {
  allPurchases = FromJson<std::vector<SegmentationPurchaseRecord>>(json);
}

// A player who is at level 12 starts with 12 attempts and 12 passes, as if none had been lost.
void SegmentationCache::Init(int playerLevel) { levelsPassedCount = levelAttemptsCount = playerLevel; }

void SegmentationCache::CountSession(UtcTime now) {
  const UtcTime lastDay = lastActiveDayUTC.Date();
  // After a session on Monday, one on Tuesday adds a day, one on Thursday starts again at 1, and
  // another on Monday changes nothing. A clock that went back to an earlier day also gives 1.
  if (now.Date() != lastDay) activeDaysInARow = now.Date() == lastDay + std::chrono::days(1) ? activeDaysInARow + 1 : 1;
  // Only now, as the comparison above needs the day of the previous session.
  lastActiveDayUTC = now;
  ++sessionsCount;
}

void SegmentationCache::CountAttemptFinished(bool isWon) {
  // A win ends the run of losses and a loss the run of wins, so one of the two runs is 0
  // afterwards.
  ++(isWon ? levelsPassedCount : totalLevelLosses);
  winsInARow = isWon ? winsInARow + 1 : 0;
  lossesInARow = isWon ? 0 : lossesInARow + 1;
}

Decimal SegmentationCache::LastPurchase() const {
  return allPurchases.empty() ? 0 : allPurchases.back().purchasedPriceInUSD;
}

Decimal SegmentationCache::ENP() const {
  const int recent = std::min(IAPsCount(), 10);
  // Without purchases there is nothing to divide by.
  if (recent == 0) return 0;
  Decimal sum;
  for (auto one = allPurchases.end() - recent; one != allPurchases.end(); ++one) sum += one->purchasedPriceInUSD;
  // Averages the last ten purchases at most, but never goes below the newest: 2, 2 and 8 give 8,
  // while 8, 2 and 2 give 4.
  return std::max(LastPurchase(), sum / recent);
}

// Counts from midnight UTC, so 0 days ago is the start of today and not this moment.
UtcTime SegmentationCache::DaysAgo(int days) { return SecureTime::UtcNow().Date() + std::chrono::days(-days); }

Decimal SegmentationCache::MaxSince(UtcTime start) const {
  Decimal largest;
  for (const auto& purchase : allPurchases) {
    // A purchase at the very start counts, here and in the sum below.
    if (purchase.purchaseUTCTime >= start) largest = std::max(largest, purchase.purchasedPriceInUSD);
  }
  return largest;
}

Decimal SegmentationCache::SumSince(UtcTime start) const {
  Decimal sum;
  for (const auto& purchase : allPurchases) {
    if (purchase.purchaseUTCTime >= start) sum += purchase.purchasedPriceInUSD;
  }
  return sum;
}

}  // namespace Corvana::Casual
