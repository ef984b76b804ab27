// What is counted of a player to sort them into segments.
#pragma once

#include <string>
#include <vector>

#include "engine/base/Dates.h"
#include "engine/base/Decimal.h"
#include "engine/base/Describe.h"

namespace Corvana::Casual {

struct SegmentationPurchaseRecord {
  std::string productID;
  Engine::UtcTime purchaseUTCTime;
  Engine::Decimal purchasedPriceInUSD;  // an estimate
  std::string transactionID;

  static void Describe(Engine::Binder& b);
};

struct SegmentationCache {
  int activeDaysInARow = 0;   // by the trusted clock
  int profilesCompleted = 0;  // stories
  int adsWatchedCount = 0;
  int sessionsCount = 0;  // loads of the menu
  int levelsPassedCount = 0;
  int levelAttemptsCount = 0;
  int totalLevelLosses = 0;
  int winsInARow = 0;
  int lossesInARow = 0;
  Engine::UtcTime lastActiveDayUTC;
  std::string country = "Unknown";
  std::vector<SegmentationPurchaseRecord> allPurchases;  // oldest first

  void Init(int playerLevel);  // for a player who has played before anything was counted
  void CountSession(Engine::UtcTime now);
  void CountAttemptFinished(bool isWon);

  // --- In US dollars, and 0 without a purchase. The last 7 days are today and the seven before it.
  int IAPsCount() const { return static_cast<int>(allPurchases.size()); }
  Engine::Decimal LastPurchase() const;
  Engine::Decimal ENP() const;  // the expected next one: the last, or the mean of the last ten if that is more
  Engine::Decimal MaxPurchase7() const { return MaxSince(DaysAgo(7)); }
  Engine::Decimal MaxPurchase14() const { return MaxSince(DaysAgo(14)); }
  Engine::Decimal MaxPurchase() const { return MaxSince({}); }
  Engine::Decimal SumPurchase7() const { return SumSince(DaysAgo(7)); }
  Engine::Decimal SumPurchase14() const { return SumSince(DaysAgo(14)); }
  Engine::Decimal SumPurchase() const { return SumSince({}); }

  static void Describe(Engine::Binder& b);

 private:
  static Engine::UtcTime DaysAgo(int days);
  Engine::Decimal MaxSince(Engine::UtcTime start) const;
  Engine::Decimal SumSince(Engine::UtcTime start) const;
  std::string AllPurchasesString() const;  // the list is stored as JSON within a text
  void SetAllPurchasesString(const std::string& json);
};

}  // namespace Corvana::Casual
