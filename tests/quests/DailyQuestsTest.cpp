#include "engine/base/DateTime.h"
#include "quests/daily/BackupPlayerQuests.h"
#include "tests/foundation/FoundationTest.h"

namespace Corvana::Casual {
namespace {

class DailyQuestsTest : public FoundationTest {
 protected:
  DailyQuestsTest() { SetTime("09:00"); }
  ~DailyQuestsTest() override { DeviceClock::Set(nullptr); }
  static int64_t Today(const std::string& time) { return DateTime::Parse("2026-12-10T" + time + "Z").ToUtc().Unix(); }
  static void SetTime(const std::string& time) {
    DeviceClock::Set([now = UtcTime::FromUnix(Today(time))] { return now; });
  }
  static std::string Quest(char last, int target) {
    return std::string(R"({"guid":"0d5a5ef2-7c0b-4a52-9f39-5d9a1c1e010)") + last + R"(","type":"Play","target":)" +
           std::to_string(target) + R"(,"orderId":)" + last + "}";
  }
};

TEST_F(DailyQuestsTest, GiftsComeFourHoursApart) {
  BackupPlayerQuests quests;
  EXPECT_EQ(quests.CollectableGift(), 0);
  quests.giftCollectTimeStamps[0] = Today("09:00");
  const std::pair<const char*, int> cases[] = {{"09:01", -1}, {"12:59", -1}, {"13:00", 1}, {"23:59", 1}};
  for (const auto& [time, gift] : cases) {
    SetTime(time);
    EXPECT_EQ(quests.CollectableGift(), gift) << time;
  }
  quests.giftCollectTimeStamps = {Today("09:00"), Today("13:00"), Today("17:00")};
  EXPECT_EQ(quests.CollectableCount(), 0);
}

TEST_F(DailyQuestsTest, TheServersAnswerIsReadAndOnlyTheIdsGoBack) {
  BackupPlayerQuests quests;
  quests.FromJSON(Data::FromJson(R"({"result":{"maxQuestOrderId":3,"dailyGift":[5,0,0],"nextQuest":)" + Quest('4', 2) +
                                 R"(,"quests":[{"progress":3,"collectedTimeStamp":0,"questId":)" + Quest('1', 3) +
                                 R"(},{"progress":1,"questId":)" + Quest('2', 9) + "}]}}"));
  EXPECT_EQ(quests.CollectableCount(), 2) << "a quest and the first gift";
  EXPECT_FALSE(quests.ReplacePlayerQuest(BackupPlayerQuest())) << "not one of them";
  const BackupPlayerQuest* next = quests.ReplacePlayerQuest(*quests.currentPlayerQuests[1]);
  ASSERT_TRUE(next);
  EXPECT_EQ(next->questBackup->target, 2);
  EXPECT_FALSE(quests.ReplacePlayerQuest(*next)) << "once a day";
  EXPECT_EQ(quests.ToJSON().ToJson(),
            R"({"localUTCDiffSeconds":"0","replacedQuestTimeStamp":)" + std::to_string(Today("09:00")) +
                R"(,"maxQuestOrderId":4,"nextQuest":"","dailyGift":[5,0,0],"quests":[)"
                R"({"questId":"0d5a5ef2-7c0b-4a52-9f39-5d9a1c1e0101","progress":3,"collectedTimeStamp":0},)"
                R"({"questId":"0d5a5ef2-7c0b-4a52-9f39-5d9a1c1e0104","progress":0,"collectedTimeStamp":0},)"
                R"({"questId":"","progress":0,"collectedTimeStamp":0}]})");
  EXPECT_THROW(quests.FromJSON(Data::FromJson(R"({"quests":[{"progress":"many"}]})")), FormatError);
  EXPECT_EQ(quests.maxQuestOrderId, 4);
}

}  // namespace
}  // namespace Corvana::Casual
