#include "engine/base/DateTime.h"
#include "level/duel/Arena.h"
#include "level/play/LevelPlay.h"
#include "quests/daily/QuestManager.h"
#include "tests/foundation/FoundationTest.h"
#include "tests/level/TestGame.h"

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
  quests.nextQuestBackup->questGuid = Guid::New();  // the server has told another one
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

// Ends of levels, told to the monitors alone.
class DailyMonitorsTest : public DailyQuestsTest {
 protected:
  DailyMonitorsTest() {
    Game& game = Game::Instance();
    local->SetUserId("local");
    remote->SetUserId("remote");
    game.LocalPlayer.Install(local);
    game.LevelPlay.Install(std::make_shared<LevelPlay>());
    game.QuestManager.Install(std::make_shared<QuestManager>());
    game.ArenaCollection.Install(std::make_shared<ArenaCollection>());
  }

  struct End {
    int score = 0;
    std::optional<int> remoteScore = {};  // of a duel
    bool isComplete = true;
  };
  int ProgressAfter(const char* monitorType, int target, int progress, const End& end) {
    QuestBackup definition;
    definition.arenaId = 1;
    definition.monitorType = monitorType;
    definition.target = target;
    BackupPlayerQuest quest(definition);
    quest.SetProgress(progress);
    const auto monitor = MakeDailyQuestMonitor(quest);
    auto& level = dynamic_cast<ILevelPlayObserver&>(*monitor);
    const auto challenge = std::make_shared<GameSparksChallenge>();
    challenge->challenger = local;
    if (end.remoteScore) challenge->challenged = {remote};
    Game::Instance().LevelPlay()->ReInitialize(challenge);
    level.OnGameStarted();
    EXPECT_EQ(quest.progressBeforeLastMatch, progress);
    Game::Instance().LevelPlay()->LocalPlayer().SetScore(end.score);
    if (end.remoteScore) level.OnPointsAdded(false, *end.remoteScore);
    level.OnGameFinished(end.isComplete);
    return quest.Progress();
  }

  std::shared_ptr<GameSparksPlayer> local = std::make_shared<GameSparksPlayer>();
  std::shared_ptr<GameSparksPlayer> remote = std::make_shared<GameSparksPlayer>();
};

TEST_F(DailyMonitorsTest, EndsOfLevelsCount) {
  const struct {
    const char* monitorType;
    int target, before;
    End end;
    int after;
  } cases[] = {
      {"MatchPlay", 3, 1, {}, 2},
      {"MatchPlay", 3, 1, {.isComplete = false}, 1},
      {"MatchPlay", 3, 3, {}, 3},
      {"MatchScore", 900, 0, {.score = 900}, 900},
      {"MatchScore", 900, 0, {.score = 899}, 0},
      {"WinMatch", 3, 1, {.score = 20, .remoteScore = 10}, 2},
      {"WinMatch", 3, 1, {.score = 10, .remoteScore = 10}, 1},
      {"WinMatch", 3, 1, {.score = 20}, 1},
      {"Streak", 5, 2, {.score = 20, .remoteScore = 10}, 3},
      {"Streak", 5, 2, {.score = 10, .remoteScore = 10}, 0},
      {"Streak", 5, 2, {.score = 10, .remoteScore = 20, .isComplete = false}, 2},
      {"Streak", 5, 2, {.score = 20}, 2},  // no duel: the row of duels goes on
      {"WinScoreDiff", 20, 0, {.score = 45, .remoteScore = 20}, 20},
      {"WinScoreDiff", 20, 0, {.score = 39, .remoteScore = 20}, 0},
      {"WinScoreDiff", 20, 0, {.score = 45}, 0},
  };
  for (const auto& [monitorType, target, before, end, after] : cases) {
    EXPECT_EQ(ProgressAfter(monitorType, target, before, end), after)
        << monitorType << " " << end.score << ":" << end.remoteScore.value_or(-1);
  }
}

TEST_F(DailyMonitorsTest, RanksCount) {
  const Arena& arena = Game::Instance().ArenaCollection()->GetArenaById(1);
  const int bonus = arena.WinRank() + arena.LoseRank();
  const End won{.score = 2, .remoteScore = 1};
  local->SetRank(40);
  EXPECT_EQ(ProgressAfter("AchieveRank", 40, 0, {}), 40);
  EXPECT_EQ(ProgressAfter("AchieveRank", 41, 0, {}), 0);
  remote->SetRank(50);
  EXPECT_EQ(ProgressAfter("WinRankDiff", 10 + bonus, 0, won), 10 + bonus);
  EXPECT_EQ(ProgressAfter("WinRankDiff", 11 + bonus, 0, won), 0);
  EXPECT_EQ(ProgressAfter("WinRankDiff", 1, 0, {.score = 1, .remoteScore = 1}), 0);
  remote->SetRank(40);
  EXPECT_EQ(ProgressAfter("WinRankDiff", 1, 0, won), 0) << "nobody stronger";
}

// Three cubes, three cubes, and four with one tap; then the level is given up.
TEST(DailyDeedsTest, AMovesPiecesCountTogetherWhereTheyMust) {
  TestGame game;
  Game::Instance().QuestManager.Install(std::make_shared<QuestManager>());
  const auto quest = [](const char* monitorType, const char* meta, int target) {
    QuestBackup definition;
    definition.monitorType = monitorType;
    definition.meta = meta;
    definition.target = target;
    auto made = std::make_unique<BackupPlayerQuest>(definition);
    made->monitor = MakeDailyQuestMonitor(*made);
    return made;
  };
  const auto all = quest("PieceCollect", "cubePiece", 99), four = quest("PieceCollectOneTap", "cubePiece", 4),
             five = quest("PieceCollectOneTap", "cubePiece", 5);
  game.Play(R"(
moves 9
refill 4 5
stars 100000 200000 300000
board
  3 3 3 3 4 5
  1 1 1 2 2 2
)");
  for (const BoardPosition cell : {BoardPosition{0, 0}, {0, 3}, {0, 0}}) {
    EXPECT_EQ(four->Progress(), 0);
    game.Tap(cell);
    game.Settle();
  }
  game.Level().EndGame();
  EXPECT_EQ(all->Progress(), 10);
  EXPECT_EQ(four->Progress(), 4);
  EXPECT_EQ(five->Progress(), 0);
}

}  // namespace
}  // namespace Corvana::Casual
