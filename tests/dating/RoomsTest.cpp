// The rules of the rooms, on a real storage cache.
#include "characters/NpcCollection.h"
#include "characters/messages/PlayerNpcMessages.h"
#include "config/SegmentationManager.h"
#include "dating/Installation.h"
#include "dating/rooms/RoomLayout.h"
#include "dating/rooms/RoomTask.h"
#include "dating/rooms/RoomsSystemManager.h"
#include "engine/Frame.h"
#include "online/Installation.h"
#include "online/cache/NKCache.h"
#include "tests/config/TestConfig.h"
#include "tests/data/DataTest.h"
#include "tests/engine/TestErrors.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual {
namespace {

// Two tasks in each stage. Each is a threshold, which holds for everybody who is listed.
std::string RoomsConfig(std::array<int, 4> thresholds, const std::string& ids = "5,3,6",
                        const std::string& until = "2030-01-01T00:00:00Z") {
  const auto task = [](int threshold) {
    std::string perNpc;
    for (const char* id : {"3", "5"}) {
      perNpc += std::string(perNpc.empty() ? "" : ",") + R"({"npcID":)" + id + R"(,"nonConsecutiveMsgsThreshold":)" +
                std::to_string(threshold) + "}";
    }
    return R"({"costInSC":100,"rewardHeartsCount":3,"perNPCConfig":[)" + perNpc + "]}";
  };
  return R"([{"segmentId":"all","hcRewardOnRenovationComplete":30,"hcRewardOnDecorationComplete":50,"enableRoomsForNPCs":[)" +
         ids + R"(],"disableForUserCreatedAfter":")" + until + R"(","renovationTasks":[)" + task(thresholds[0]) + "," +
         task(thresholds[1]) + R"(],"decorationTasks":[)" + task(thresholds[2]) + "," + task(thresholds[3]) + "]}]";
}

class RoomsTest : public DataTest {
 protected:
  RoomsTest() {
    Files::SetFolders(PACKED_ASSETS, folder + "/phone");
    Start(RoomsConfig({2, 3, 4, 5}));
  }
  ~RoomsTest() override { End(); }

  void End() {
    Frame::Clear();
    Game::Reset();
    StartAgain();
  }
  // A new process of the same player.
  void Start(const std::string& json) {
    End();
    TestConfig::Install().values = {{"roomsSystemTasksConfigSegmentized", json},
                                    {"segmentation", R"([{"SegmentID":"all","Criterias":[]}])"}};
    Game& game = Game::Instance();
    game.LocalizationEngine.Install(std::make_shared<ILocalizationEngine>());
    auto player = std::make_shared<GameSparksPlayer>();
    player->SetLevel(level);
    player->SetCreationDate(DateTime::Parse("2026-01-01T00:00:00Z").ToUtc());
    game.LocalPlayer.Install(player);
    game.SegmentationManager.Install(std::make_shared<SegmentationManager>());
    InstallOnline(game);
    game.Wallet.Install(std::make_shared<Wallet>());
    InstallDating(game);
    Node::Make("NakamaManager").Add<NakamaManagerBehaviour>();
    game.NakamaCache()->sync.PeriodicSync();
    for (int frame = 0; frame < 1000 && !game.NakamaCache()->IsReady(); ++frame) {
      Frame::Run(0.02);
      game.NakamaCache()->Update();
    }
    Rooms().OnTaskUnlocked.Add(Game::Instance().NpcCollection(),
                               [this](int, int task) { events += "task" + std::to_string(task) + " "; });
    Rooms().OnProgressToUnlockNextTaskChanged.Add(Game::Instance().NpcCollection(), [this](int, float ratio) {
      events += std::to_string(static_cast<int>(ratio * 100)) + "% ";
    });
  }

  static RoomsSystemManager& Rooms() { return *Game::Instance().RoomsSystemManager(); }
  static void Store(const std::string& json) {
    NKStorageRecord record{.bucket = "cc", .collection = "roomsSystem", .record = "playerData"};
    record.recordValue = json;
    Game::Instance().NakamaCache()->StorageWrite({record}, nullptr, nullptr);
  }
  // So many runs of hers, with a line of the player's between them.
  static void StoreChat(int runs) {
    PlayerNpcMessages history(*Game::Instance().NpcCollection()->GetNpc(5));
    for (int run = 1; run <= runs; ++run) {
      for (const char* speaker : {"n", "n", "p"}) {
        const int number = static_cast<int>(history.Messages().size()) + 1;
        history.AddMessage(std::make_shared<NpcMessage>(FormatIndexed("5_g1_{0}_{1}", number, speaker)));
      }
    }
    history.Save();
  }
  static std::string Progress() {  // last unlocked task, runs since then, tasks that wait
    const RoomsSystemNpcPlayerData& data = Rooms().GetNpcPlayerData(5);
    return FormatIndexed("{0} {1} {2}", data.LastTaskIndexUnlocked(), data.CurrentProgressToNextTaskUnlocked(),
                         data.PendingTasksToBeCompleted());
  }

  int level = 2;
  std::string events;
};

TEST_F(RoomsTest, OnlySomeHaveARoomAndOnlySomePlayersSeeIt) {
  EXPECT_TRUE(Rooms().IsEnabled(5));
  EXPECT_FALSE(Rooms().IsEnabled(3)) << "she has none in this build";
  EXPECT_FALSE(Rooms().IsEnabled(1)) << "she isn't switched on";
  ExpectError("no room: she is missing in task");
  EXPECT_FALSE(Rooms().IsEnabled(6)) << "the tasks don't know her";

  const std::pair<const char*, bool> configurations[] = {
      {"2026-01-01T00:00:00Z", false}, {"2026-01-01T00:00:01Z", true}, {"0001-01-01T00:00:00", false}};
  for (const auto& [until, isOn] : configurations) {
    Start(RoomsConfig({2, 3, 4, 5}, "5", until));
    EXPECT_EQ(Rooms().IsEnabled(5), isOn) << until;
  }
  Start("");
  EXPECT_FALSE(Rooms().IsEnabled(5));
  level = 1;
  Start(RoomsConfig({2, 3, 4, 5}));
  EXPECT_FALSE(Rooms().IsEnabled(5));
}

TEST_F(RoomsTest, WhatIsDroppedWhereTheHandPointsFindsItsPlace) {
  for (const int npc : RoomsSystemManager::NpcRoomsIncludedInBuild()) {
    const RoomLayout* room = RoomLayout::Find(npc);
    ASSERT_TRUE(room);
    for (const RoomPiece& piece : room->pieces) {
      EXPECT_TRUE(!piece.IsSolid() || piece.Covers(piece.Middle())) << piece.picture;
    }
  }
}

// Beside an armchair at the room's edge there would stand half a second one.
TEST_F(RoomsTest, WideScreensShowMoreWallAndFloorAndNoFurnitureTwice) {
  for (const int npc : RoomsSystemManager::NpcRoomsIncludedInBuild()) {
    for (const RoomPieceState state : {RoomPieceState::Before, RoomPieceState::After}) {
      float reached = 0;  // from the top
      for (const RoomPiece& piece : RoomLayout::Find(npc)->pieces) {
        if (!piece.goesOn || !piece.IsSolid()) continue;
        EXPECT_TRUE(piece.state != RoomPieceState::Decoration && piece.task < 2) << piece.picture;
        const bool isWhole = piece.left <= 0 && piece.left + piece.width >= RoomLayout::kSize.x;
        if (piece.state == state && isWhole && piece.top <= reached)
          reached = std::max(reached, piece.top + piece.height);
      }
      EXPECT_EQ(reached, RoomLayout::kSize.y) << npc;
    }
  }
}

TEST_F(RoomsTest, MessagesUnlockTasksOneByOne) {
  EXPECT_EQ(Progress(), "-1 0 0");
  for (int run = 0; run < 5; ++run) Rooms().OnNonConsecutiveMessagesIncremented(5);
  EXPECT_EQ(events, "50% 100% task0 33% 66% 100% task1 ");
  EXPECT_EQ(Progress(), "1 0 2");
  Start(RoomsConfig({2, 3, 4, 5}));
  EXPECT_EQ(Progress(), "1 0 2") << "saved";

  // A task that needs nothing comes with the one before it.
  Start(RoomsConfig({2, 3, 1, 0}));
  events.clear();
  Rooms().OnNonConsecutiveMessagesIncremented(5);
  EXPECT_EQ(events, "100% task2 task3 ");
  EXPECT_TRUE(Rooms().HasUnlockedAllTasks(5));
}

TEST_F(RoomsTest, ANewRecordCountsWhatWasSaidBefore) {
  StoreChat(5);
  EXPECT_EQ(Progress(), "1 0 2");
  Start(RoomsConfig({2, 3, 4, 5}));
  StoreChat(1);
  EXPECT_EQ(Progress(), "1 1 2");
}

TEST_F(RoomsTest, OldRecordsAreCompletedAndCaughtUp) {
  Store(R"({"_playerDataPerNPC":[{"_npcID":5,"_lastTaskIndexUnlocked":1,"_lastTaskIndexCompleted":1,
            "_currentProgressToNextTaskUnlocked":3}]})");
  Start(RoomsConfig({2, 3, 2, 5}));
  EXPECT_EQ(Progress(), "2 1 1") << "the third task became cheaper, and the rest of the progress counts on";
  EXPECT_EQ(Rooms().GetNpcPlayerData(5).TasksCompleted(), (std::vector<bool>{true, true, false, false}));

  ExpectError("is damaged and is kept aside");
  Store("[");
  Start(RoomsConfig({2, 3, 4, 5}));
  EXPECT_EQ(Progress(), "-1 0 0");
}

TEST_F(RoomsTest, TasksAreCountedForTheQuests) {
  const auto remaining = [] {
    return FormatIndexed("{0} {1} {2}", Rooms().GetNewRoomsAmount(), Rooms().GetRemainingRenovationTasksCount(),
                         Rooms().GetRemainingDecorationTasksCount());
  };
  ExpectError("no room: she is missing in task");
  for (int run = 0; run < 14; ++run) Rooms().OnNonConsecutiveMessagesIncremented(5);
  EXPECT_EQ(remaining(), "1 2 2");
  EXPECT_FALSE(Rooms().MayPerform(5, 2)) << "no decoration before all renovations";
  const std::tuple<int, int, const char*> order[] = {
      {1, 0, "0 1 2"}, {0, 30, "0 0 2"}, {2, 0, "0 0 1"}, {3, 50, "0 0 0"}};
  for (const auto& [task, gems, afterwards] : order) {
    ASSERT_TRUE(Rooms().MayPerform(5, task));
    EXPECT_EQ(PerformRoomTask(*Game::Instance().NpcCollection()->GetNpc(5), task)->gems, gems);
    EXPECT_FALSE(Rooms().MayPerform(5, task));
    EXPECT_EQ(remaining(), afterwards);
  }
  EXPECT_TRUE(Rooms().HasCompletedAllDecorations(5));
}

}  // namespace
}  // namespace Corvana::Casual
