#include <gtest/gtest.h>

#include "config/SegmentationManager.h"
#include "config/Segments.h"
#include "tests/config/TestConfig.h"
#include "tests/data/DataTest.h"
#include "tests/engine/TestErrors.h"

namespace Corvana::Casual {
namespace {

class SegmentsTest : public DataTest {
 protected:
  ~SegmentsTest() override { Game::Reset(); }
  void Bought(const char* dollars, int daysAgo) {
    player.allPurchases.push_back(
        {"gems", UtcTime::FromUnix(now) + std::chrono::days(-daysAgo), Decimal::Parse(dollars), ""});
  }

  TestConfig& config = TestConfig::Install();
  SegmentationCache player;
};

TEST_F(SegmentsTest, CriteriaCompareExactly) {
  player.country = "MX";
  player.winsInARow = 3;
  Bought("9.99", 15);
  Bought("0.2", 8);
  Bought("0.1", 7);
  const std::tuple<const char*, const char*, const char*, bool> cases[] = {
      {"SumPurchase14", "Equal", "0.3", true},
      {"SumPurchase7", "Equal", "0.1", true},
      {"MaxPurchase", "GreaterThanOrEqual", "9.99", true},
      {"MaxPurchase", "GreaterThan", "9.99", false},
      {"MaxPurchase14", "LessThanOrEqual", "0.2", true},
      {"ENP", "Equal", "3.43", true},
      {"WinsInARow", "In", "[1, 3]", true},
      {"WinsInARow", "NotIn", "[1, 3]", false},
      {"WinsInARow", "Unknown", "3", false},
      {"Unknown", "Equal", "7", true},
      {"Country", "Equal", R"("mx")", false},
      {"Country", "In", R"(["AR", "MX"])", true},
      {"Country", "LessThan", "1", true},
      {"Country", "Unknown", "1", true}};
  for (const auto& [name, comparison, value, holds] : cases) {
    const std::string json =
        std::string(R"({"Name":")") + name + R"(","Operator":")" + comparison + R"(","Value":)" + value + "}";
    EXPECT_EQ(FromJson<Criteria>(json).Holds(player), holds) << json;
  }
}

TEST_F(SegmentsTest, TheBestComesFirstAndABadOneIsLeftOut) {
  ExpectError("is left out");
  config.values["segmentation"] = R"([
    {"SegmentID": "all", "SegmentPriority": 1, "Criterias": []},
    {"SegmentID": "no criteria", "SegmentPriority": 9},
    {"SegmentID": "no name", "Criterias": [{"Name": "Shoes", "Operator": "Equal", "Value": 1}]},
    {"SegmentID": "no list", "Criterias": [{"Name": "WinsInARow", "Operator": "NotIn", "Value": 1}]},
    {"SegmentID": "payers", "SegmentPriority": 9, "Criterias": [{"Name": "IAPsCount", "Operator": "GreaterThan", "Value": 0}]},
    {"SegmentID": "too", "SegmentPriority": 1, "Criterias": []},
    {"SegmentID": "new", "SegmentPriority": 5, "Criterias": [{"Name": "LevelsPassedCount", "Operator": "LessThan", "Value": 20}]}])";
  EXPECT_EQ(SegmentationRemoteConfig().SegmentsOf(player), (std::vector<std::string>{"new", "all", "too"}));

  int lines = 0;
  Log::SetListener([&](Log::Level, std::string_view) { ++lines; });
  SegmentationRemoteConfig();
  Log::SetListener(nullptr);
  EXPECT_EQ(lines, 0) << "they are read again at each return home";
}

TEST_F(SegmentsTest, DaysInARowGoByTheDate) {
  const UtcTime lateEvening = UtcTime::FromUnix(now).Date() + std::chrono::hours(23);
  for (const auto& [hours, days] : {std::pair{0, 1}, {2, 2}, {20, 2}, {50, 1}}) {
    player.CountSession(lateEvening + std::chrono::hours(hours));
    EXPECT_EQ(player.activeDaysInARow, days) << hours;
  }
}

TEST_F(SegmentsTest, AWinEndsARowOfLossesAndALossOneOfWins) {
  for (const bool isWon : {true, true, false, false, true}) player.CountAttemptFinished(isWon);
  EXPECT_EQ(std::pair(player.winsInARow, player.lossesInARow), std::pair(1, 0));
  player.CountAttemptFinished(false);
  EXPECT_EQ(std::pair(player.winsInARow, player.lossesInARow), std::pair(0, 1));
}

TEST_F(SegmentsTest, PurchasesAreStoredAsATextWithinTheRecord) {
  Bought("4.99", 0);
  const Data stored = ToData(player);
  EXPECT_NE(stored.Find("AllPurchasesString")->Text().find(R"("PurchasedPriceInUSD":4.99,)"), std::string::npos);
  EXPECT_EQ(FromData<SegmentationCache>(stored).LastPurchase(), Decimal::Parse("4.99"));
}

TEST_F(SegmentsTest, ATransactionCountsOnceAndOneOfUnknownWorthAsTenDollars) {
  SegmentationManager counted;
  for (const char* transaction : {"", "a", "a"}) counted.OnPurchaseCompleted("gems", transaction, 2, 0);
  ASSERT_EQ(counted.Counters().allPurchases.size(), 1u);
  EXPECT_EQ(counted.Counters().LastPurchase(), 10);
  counted.OnPurchaseCompleted("gems", "b", 20, 100);
  EXPECT_EQ(counted.Counters().LastPurchase(), Decimal::Parse("9.998"));
}

}  // namespace
}  // namespace Corvana::Casual
