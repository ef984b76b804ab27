#include "config/SegmentationManager.h"
#include "data/database/SchemaUpgradeClient.h"
#include "engine/base/Preferences.h"
#include "platform/analytics/FirebaseHelper.h"
#include "platform/analytics/FirebaseOfferPopupHelper.h"
#include "platform/store/IAPEngine.h"
#include "tests/online/DevicesTest.h"

namespace Corvana::Casual {
namespace {

struct Diary {
  int day = 0;
  static void Describe(Binder& b) { FIELDS(Diary, day); }
};

class CacheTest : public DevicesTest {
 protected:
  CacheTest() { SwitchOn("phone"); }
  ~CacheTest() override { SwitchOff(); }
  void LoadRecords() override { diary.emplace("diary", "player").Load(); }
  void ForgetRecords() override { diary.reset(); }

  void Progress(int to) {
    Player().SetLevel(to);
    Player().Save();
    (*diary)->day = to;
    diary->Save();
  }
  // The phone is on and has reached 1, while the server holds the tablet's 9.
  void FallBehindTheTablet() {
    Progress(1);
    Sync();
    now += 60;
    SwitchOn("tablet");
    Player().SetCoins(900);
    Progress(9);
    Sync();
    Trouble({Fault::Kind::Down});
    SwitchOn("phone");
    now += 60;
    services.SetFault({});
  }
  std::pair<int, int> Reached() { return {Player().Level(), (*diary)->day}; }
  static std::pair<int, int> Both(int value) { return {value, value}; }

  std::optional<StoredRecord<Diary>> diary;
};

TEST_F(CacheTest, AnAccountBegunOfflineReplacesAnUntouchedOneWhateverTheStartingValues) {
  Trouble({Fault::Kind::Down});
  SwitchOn("tablet", false);
  EXPECT_NEAR(Sync(), 125, 5) << "until the second try is refused, too";
  EXPECT_EQ(Player().DisplayName(), "local");
  now -= 3600;  // earlier than the server's account
  Progress(4);
  services.SetFault({});
  config->values["userStartingValues"] = R"([{"segmentId": "all", "startingHC": 7}])";
  Sync();
  EXPECT_EQ(Reached(), Both(4));
  Progress(5);
  Sync();
  EXPECT_TRUE(Player().DisplayName().starts_with("Guest"));
  EXPECT_EQ(NKCacheStore().Database().ExecuteQuery("SELECT id FROM user").rows.size(), 1u);
  EXPECT_FALSE(Game::Instance().NakamaEngine()->IsConnected()) << "the sync opened the connection for itself";
  SwitchOn("phone");
  EXPECT_EQ(Reached(), Both(5));
}

TEST_F(CacheTest, NeitherAClockSetBackNorAWriteInTheSecondOfAPushIsLost) {
  Progress(1);
  Sync();
  Progress(2);
  Sync();
  SwitchOn("tablet");
  EXPECT_EQ(Reached(), Both(2));
  now -= 365 * 86'400;
  Progress(3);
  Sync();
  SwitchOn("phone");
  EXPECT_EQ(Reached(), Both(3));
}

TEST_F(CacheTest, ASaveAfterARestartInTheSameSecondIsDatedLater) {
  NKStorageRecord record{.bucket = "cc", .collection = "notes", .record = "player", .recordValue = "{}"};
  NKCacheStore().SaveStorageRecord(record, true);
  const UtcTime before = record.updatedAt;  // it may have been pushed since
  NKCacheStore().SaveStorageRecord(record, true);
  EXPECT_GT(record.updatedAt, before);
}

TEST_F(CacheTest, WhatAnotherDeviceDidReachesMemoryAfterTheLevelAndIsNotSavedOver) {
  FallBehindTheTablet();
  Player().Save(GameSparksPlayer::Change::ByTime);  // a life has grown back
  Cache().SetLevelIsRunning(true);
  Sync();
  EXPECT_EQ(Reached(), Both(1));
  Progress(2);
  Cache().SetLevelIsRunning(false);
  EXPECT_EQ(Reached(), Both(9));
  Sync();
  SwitchOn("laptop");
  EXPECT_EQ(Reached(), Both(9));
}

TEST_F(CacheTest, APurchaseWaitsForWhatAnotherDeviceDidAndIsAddedToIt) {
  FallBehindTheTablet();
  Cache().SetLevelIsRunning(true);
  Sync();
  Files::Write(Files::PlayerPath("store.json"), ToJson(std::vector<Purchase>{{"product", "gems", "", "paid-1"}}));
  IAPEngine store;
  store.SetDelivery("gems", [](const Purchase&) {
    Player().SetCoins(Player().Coins() + 50);
    Player().Save();
  });
  static_cast<IGameObserver&>(store).OnAppStarted();
  store.Update();
  Cache().SetLevelIsRunning(false);
  store.Update();
  EXPECT_EQ(Player().Coins(), 950);
}

TEST_F(CacheTest, WhatAnotherDeviceDidAlsoArrivesWhenOneLevelLeadsStraightIntoTheNext) {
  FallBehindTheTablet();
  Cache().SetLevelIsRunning(true);
  Sync();
  Cache().SetLevelIsRunning(true);
  EXPECT_EQ(Reached(), Both(9));
}

TEST_F(CacheTest, WhoSavesWhileAnAdoptionIsBeingToldDoesNotBringTheOldValuesBack) {
  struct Saver : IGameSparksPlayerObserver {
    void OnRankChanged(int) override { save(); }
    std::function<void()> save;
  } saver;
  FallBehindTheTablet();
  Cache().SetLevelIsRunning(true);
  Sync();
  saver.save = [&, isFirst = true]() mutable {
    if (!std::exchange(isFirst, false)) return;
    Player().Save();
    diary->Save();
  };
  Player().Attach(saver);
  Cache().SetLevelIsRunning(false);
  EXPECT_EQ(Reached(), Both(9));
  EXPECT_EQ(Cache().SelfFetch()->Coins(), 900);
}

TEST_F(CacheTest, ARecordFirstReadAfterItsAdoptionKeepsWhatIsSavedDuringTheLevel) {
  FallBehindTheTablet();
  Cache().SetLevelIsRunning(true);
  Sync();
  diary.emplace("diary", "player").Load();
  ++(*diary)->day;
  diary->Save();
  Cache().SetLevelIsRunning(false);
  EXPECT_EQ((*diary)->day, 10);
}

TEST_F(CacheTest, AnAdoptedAccountIsNotSavedOverWhenTheDiskCannotBeRead) {
  FallBehindTheTablet();
  Cache().SetLevelIsRunning(true);
  Sync();
  AllowErrors("SelfFetch failed");
  AllowErrors("will be tried again");
  Sql("ALTER TABLE user RENAME TO away");
  Player().Save();
  Cache().SetLevelIsRunning(false);
  Sql("ALTER TABLE away RENAME TO user");
  Play(RetriedSave::kRetrySeconds + 0.1);
  Sync();
  EXPECT_EQ(Reached(), Both(9));
}

TEST_F(CacheTest, AFirstLevelPlayedOfflineOnANewDeviceDoesNotReplaceTheAccount) {
  Progress(50);
  Sync();
  now += 60;
  Trouble({Fault::Kind::Down});
  SwitchOn("tablet");
  Player().SetLevel(1);
  Player().Save();
  services.SetFault({});
  Cache().SetLevelIsRunning(true);
  Sync();
  SwitchOn("tablet");  // killed in the level
  EXPECT_EQ(Player().Level(), 50);
}

TEST_F(CacheTest, ASecondCopyThatIsTakenOverDaysLaterIsNoNewerForThat) {
  Progress(1);
  Sync();
  Player().SetCoins(1);
  Player().StoreOnLocalStorage();  // the store missed this change of the same second
  Preferences::Flush();
  now += 60;
  SwitchOn("tablet");
  Progress(9);
  Sync();
  now += 86'400;
  SwitchOn("phone");
  EXPECT_EQ(Reached(), Both(9));
}

TEST_F(CacheTest, AChosenNameOutlivesTheLossOfTheDatabase) {
  Trouble({Fault::Kind::Down});
  SwitchOn("tablet");  // it is chosen before there is an account
  Player().SetDisplayName("Íñigo 💕");
  Player().SetHasChangedName(true);
  Progress(1);
  services.SetFault({});
  Sync();
  EXPECT_EQ(Player().DisplayName(), "Íñigo 💕");
  SwitchOff();
  Files::Remove(Files::PlayerPath("nkcache.db"));
  SwitchOn("tablet");
  EXPECT_EQ(Player().DisplayName(), "Íñigo 💕");
}

TEST_F(CacheTest, TheIdOfThePictureFromTheSocialNetworkOutlivesASyncButNoLogout) {
  Player().SetFacebookId("1003");
  Progress(1);
  Sync();
  SwitchOn("phone");
  Progress(2);
  for (const char* device : {"phone", "tablet"}) {
    SwitchOn(device);
    EXPECT_EQ(Player().FacebookId(), "1003") << device;
  }
  Player().SetFacebookId("");
  Progress(3);
  Sync();
  for (const char* device : {"phone", "tablet"}) {
    SwitchOn(device);
    EXPECT_EQ(Player().FacebookId(), "") << device;
    Progress(4);
    Sync();
  }
}

TEST_F(CacheTest, APauseInTheMiddleOfASyncIsFollowedByAnother) {
  FallBehindTheTablet();
  Cache().sync.PeriodicSync();
  while (!Cache().sync.IsPerformingSync()) Frames(1);
  Scene::SetPaused(true);
  Play(1);
  Scene::SetPaused(false);
  Play(1);
  EXPECT_EQ(Reached(), Both(9));
}

TEST_F(CacheTest, TheFirstSyncConnectsAtOnceAndComparesNothingBeforeTheConfigurationIsHere) {
  FallBehindTheTablet();
  Cache().sync.BeginFirstSync();
  Play(5);
  EXPECT_TRUE(Cache().sync.IsPerformingSync());
  EXPECT_LT(Player().Level(), 9);
  Cache().sync.ContinueFirstSync();
  Play(1);
  EXPECT_EQ(Reached(), Both(9));
}

TEST_F(CacheTest, APushThatOnlyChangedTheNameDoesNotBringOldProgressBack) {
  Progress(1);
  Sync();
  Player().SetDisplayName("Sam");
  Progress(2);
  services.Advance(3600);
  Trouble({.kind = Fault::Kind::Failing, .only = "update_user_metadata"});
  Sync();
  services.SetFault({});
  SwitchOn("phone");
  EXPECT_EQ(Player().Level(), 2);
  SwitchOn("tablet");
  EXPECT_EQ(Reached(), Both(2));
}

TEST_F(CacheTest, ThroughFiftyTroubledSyncsNothingOlderWins) {
  const Fault::Kind kinds[] = {Fault::Kind::Down, Fault::Kind::Silent, Fault::Kind::Slow, Fault::Kind::Failing,
                               Fault::Kind::Twice};
  for (int round = 1; round <= 50; ++round) {
    now += round % 3;
    Progress(round);
    Trouble({.kind = kinds[round % 5], .seconds = 2.0 + round % 7, .after = round / 5});
    Sync();
    if (round % 4 == 0) SwitchOn("phone");
    ASSERT_EQ(Reached(), Both(round));
    ASSERT_EQ(Game::Instance().NakamaManager()->ConnectionConsumers(), 0);
  }
  services.SetFault({});
  Play(12);
  Sync();
  SwitchOn("tablet");
  EXPECT_EQ(Reached(), Both(50));
}

TEST_F(CacheTest, TwoHundredRecordsTravelInUnderASecondOfFramesEachWay) {
  NKCache::Records records;
  for (int i = 0; i < 200; ++i) records.push_back({"cc", "chat's", std::to_string(i), "", R"({"n":1})"});
  Cache().StorageWrite(records, nullptr, nullptr);
  EXPECT_LT(Sync(), 60);
  SwitchOn("tablet", false);
  EXPECT_LT(Sync(), 60);
  records.push_back({"cc", "never", "written"});
  EXPECT_EQ(Cache().StorageRead(records, true).size(), 200u);
}

TEST_F(CacheTest, ARecordThatCannotBeReadIsNotWrittenOver) {
  Progress(6);
  Sql("ALTER TABLE storage RENAME TO away");
  ExpectError("StorageRead failed");
  ExpectError("will be tried again");
  diary.emplace("diary", "player").Load();
  Sql("ALTER TABLE away RENAME TO storage");
  EXPECT_FALSE(diary->IsLoaded());
  diary->Save();
  ExpectError("could not be read");
  EXPECT_THROW(Cache().StorageWrite({{"cc", "diary", "player", "", "{}"}}, nullptr, nullptr), GameError);
  Sync();
  EXPECT_EQ(Reached(), Both(6));
}

TEST_F(CacheTest, ARefusedSaveIsTriedAgainAndTheProfileOutlivesAKillMeanwhile) {
  Progress(1);
  Sql("ALTER TABLE storage RENAME TO away");
  ExpectError("failed error");
  ExpectError("will be tried again");
  Progress(2);
  Sql("ALTER TABLE away RENAME TO storage");
  Play(RetriedSave::kRetrySeconds + 0.1);
  Sql("CREATE TRIGGER full BEFORE INSERT ON user BEGIN SELECT RAISE(FAIL, 'full'); END");
  Player().SetLevel(3);
  Player().Save();
  Sql("DROP TRIGGER full");
  SwitchOn("phone");
  EXPECT_EQ(Reached(), std::pair(3, 2));
}

// The preferences hold the second copy. A kill, or a full disk, comes between the two.
TEST_F(CacheTest, ASecondCopyOfTheSameSecondTakesNothingBack) {
  now += 60;
  Progress(1);
  const std::string path = Files::PlayerPath("preferences.json"), older = Files::Read(path).value();
  Progress(2);
  SwitchOff();
  Files::Write(path, older);
  Trouble({Fault::Kind::Down});
  SwitchOn("phone");
  EXPECT_EQ(Reached(), Both(2));
}

TEST_F(CacheTest, WhatWaitsForTheDiskIsNotReplacedByWhatAnotherDeviceDidBefore) {
  FallBehindTheTablet();
  ExpectError("will be tried again");
  Sql("CREATE TRIGGER full BEFORE INSERT ON storage BEGIN SELECT RAISE(FAIL, 'full'); END");
  Cache().SaveTogether([this] { Progress(20); });
  Sync();
  Sql("DROP TRIGGER full");
  Play(RetriedSave::kRetrySeconds + 0.1);
  Sync();
  EXPECT_EQ(Reached(), Both(20));
  SwitchOn("tablet");
  EXPECT_EQ(Reached(), Both(20));
}

TEST_F(CacheTest, WhatIsDamagedIsKeptAside) {
  Cache().StorageWrite({{"cc", "diary", "player", "", R"({"day":"Monday"})"}}, nullptr, nullptr);
  ExpectError("is kept aside");
  bool wasNew = false;
  diary.emplace("diary", "player").Load([&](bool isNew) { wasNew = isNew; });
  EXPECT_TRUE(wasNew);
  EXPECT_EQ(Files::List(Files::PlayerPath("damaged")).size(), 1u);

  Progress(8);
  Sync();
  for (const char* file : {"nkcache.db", "secrets.json"}) {
    SwitchOff();
    Files::Remove(Files::PlayerPath(std::string(file) + ".backup"));
    Files::Remove(Files::PlayerPath("nkcache.db.damaged"));
    Files::Write(Files::PlayerPath(file), file[0] == 's' ? "{}" : std::string(5000, 'x'));
    SwitchOn("phone");
    EXPECT_EQ(Reached(), Both(8)) << file;
    EXPECT_TRUE(Files::Exists(Files::PlayerPath("nkcache.db.damaged"))) << file;
  }
}

TEST_F(CacheTest, ASchemaScriptThatFailsKeepsItsVersionAndIsRunAgain) {
  Files::Write(Files::AssetPath("S/SchemaUpgrade1.sql"), "  # a comment\n\nCREATE TABLE IF NOT EXISTS a (x)\r\n");
  Files::Write(Files::AssetPath("S/SchemaUpgrade2.sql"), "CREATE TABLE IF NOT EXISTS b (x)\nINSERT INTO c VALUES (1)");
  Files::Write(Files::AssetPath("S/SchemaUpgrade4.sql"), "nonsense");
  NKCacheStore store;
  SchemaUpgradeClient client(store.Database(), "S");
  ExpectError("while upgrading schema");
  EXPECT_FALSE(client.UpgradeSchema());
  EXPECT_EQ(client.GetSchemaVersion(), 1);
  store.Database().ExecuteNonQuery("CREATE TABLE c AS SELECT * FROM b");
  EXPECT_TRUE(client.UpgradeSchema());
  EXPECT_EQ(client.GetSchemaVersion(), 2);
  NKCacheStore().Database();
  EXPECT_FALSE(Files::Exists(Files::PlayerPath("nkcache.db.damaged"))) << "a new table is no damage";
}

TEST_F(CacheTest, OffersSeenBeforeTheStoredCountsAreReadAreAddedToThem) {
  const auto lastCounts = [&] {
    const FirebaseParameters& parameters = config->events.back().second;
    return std::pair(std::get<int64_t>(parameters.at(1).value), std::get<int64_t>(parameters.at(2).value));
  };
  for (int64_t run = 1; run <= 2; ++run) {
    SwitchOn("phone", false);
    Game::Instance().FirebaseOfferPopupHelper.Install(
        {.make = [] { return std::make_shared<FirebaseOfferPopupHelper>(); },
         .start = &FirebaseOfferPopupHelper::Load});
    FirebaseHelper::LogOfferPopupEvent("shop", "");
    Sync();
    FirebaseHelper::LogOfferPopupCloseEvent("shop", "", 2);
    EXPECT_EQ(lastCounts(), std::pair(run, 2 * run));
    FirebaseHelper::LogOfferPopupCloseEvent("a lose streak offer", "", 2);  // it tells its sum
    EXPECT_EQ(lastCounts(), (std::pair<int64_t, int64_t>(0, 2)));
  }
}

TEST_F(CacheTest, SegmentsFollowTheCountersAtEachLoadOfTheMenu) {
  struct Offer {
    std::string segmentID;
  };
  const std::vector<Offer> offers{{"all"}, {"payers"}};
  const auto switchOn = [&](const char* device) {
    SwitchOn(device, false);
    config->values["segmentation"] = R"([{"SegmentID": "all", "Criterias": []}, {"SegmentID": "payers",
        "SegmentPriority": 5, "Criterias": [{"Name": "SumPurchase", "Operator": "Equal", "Value": 9.998}]}])";
    Game::Instance().SegmentationManager.Install(std::make_shared<SegmentationManager>());
    return Game::Instance().SegmentationManager();
  };
  Progress(12);
  SegmentationManager* manager = switchOn("phone");
  manager->Start();
  manager->OnLevelAttemptStarted();  // too early to count, and no failure
  EXPECT_THROW(manager->GetSegmentizedOffer(offers), GameError);
  Sync();
  manager->OnLevelAttemptFinished(true);
  for (const char* transaction : {"t1", "t1", ""})
    manager->OnPurchaseCompleted("gems", transaction, Decimal(100), Decimal(500));
  EXPECT_EQ(manager->GetSegmentizedOffer(offers)->segmentID, "all");
  manager->Start();
  EXPECT_EQ(manager->GetSegmentizedOffer(offers)->segmentID, "payers");
  std::string sticky = "all";
  EXPECT_EQ(manager->GetSegmentizedOffer(offers, sticky)->segmentID, "all");
  Sync();

  manager = switchOn("tablet");
  Sync();
  EXPECT_EQ(manager->GetSegmentizedOffer(offers)->segmentID, "payers");
  manager->Start();  // that has begun the session already
  const SegmentationCache& counters = manager->Counters();
  EXPECT_EQ(std::tuple(counters.levelsPassedCount, counters.levelAttemptsCount, counters.sessionsCount),
            std::tuple(13, 12, 3));
}

}  // namespace
}  // namespace Corvana::Casual
