/*
 * Checks what the player's profile, lives, small stored values and settings hold after changes,
 * reads and restarts. The tests of saving change values, let StartAgain stand for a new start of
 * the game and read them back from disk; one of them uses a real child process that is killed in
 * the middle of its work. Time comes from the fixture's now, which a test can move forward to let
 * a period run out. The last test compares the cipher with a known result.
 */
#include <signal.h>
#include <sys/wait.h>
#include <unistd.h>

#include "data/database/SqliteDatabase.h"
#include "data/levels/LevelAttemptCounter.h"
#include "data/player/GameSparksPlayer.h"
#include "data/player/PlayerSettingStoreWeb.h"
#include "data/player/PlayerStoreWeb.h"
#include "engine/base/AES.h"
#include "engine/base/Errors.h"
#include "tests/data/DataTest.h"

namespace Corvana::Casual {
namespace {

using namespace Engine;

class PlayerTest : public DataTest {};

// Writes all notifications into one string, in the order they arrive. Attached to both the player
// and the lives, it also shows the order between the two.
struct PlayerListener : IGameSparksPlayerObserver, ILivesObserver {
  std::string heard;
  void OnSoftCurrencyChanged(int value) override { heard += "sc " + std::to_string(value) + "; "; }
  void OnCoinsChanged(int value) override { heard += "coins " + std::to_string(value) + "; "; }
  void OnRankChanged(int value) override { heard += "rank " + std::to_string(value) + "; "; }
  void OnLifeAdded(int value) override { heard += "lives " + std::to_string(value) + "; "; }
  void OnInfiniteEnergyTimeAdded() override { heard += "energy; "; }
};

TEST_F(PlayerTest, TheProfileSurvivesAKillAfterEachSave) {
  GameSparksPlayer player;
  player.SetLevel(12);
  player.SetStars(31);
  // Odd and above 2^24, so a detour through a float would turn it into 20,000,000.
  player.SetCoins(20'000'001);
  player.SetRank(40);
  // The quotes have to be escaped in the saved JSON and come back unchanged.
  player.SetFacebookId("a \"quoted\" id");
  player.SetHasChangedName(true);
  player.SetCreationDate(UtcTime::FromUnix(now));
  // 2^60 + 1 has no exact double, so the value survives only if it is written and read as a whole
  // number.
  player.SetStarterPackMadeAvailableCount((int64_t{1} << 60) + 1);
  player.Lives().RemoveLives(2);
  player.Save();
  player.SetCoins(5);  // not saved

  StartAgain();
  GameSparksPlayer again;
  ASSERT_TRUE(again.ReadFromLocalStorage());
  // The first player still holds the 5 coins that were never saved. Setting them back to the saved
  // number lets the two texts be compared whole, which covers each field in them.
  EXPECT_EQ(again.MetaData(), [&] {
    player.SetCoins(20'000'001);
    return player.MetaData();
  }());
  EXPECT_EQ(again.Lives().CurrentLives(), 3);
  EXPECT_EQ(again.FacebookId(), "a \"quoted\" id");
}

TEST_F(PlayerTest, AKillAtAnyMomentOfAStartLeavesTheOldStateOrTheNew) {
  // SQLite takes an empty file for an empty database, so the table can be created in it.
  Files::Write(Files::AssetPath("data.db"), "");
  {
    SqliteDatabase shipped(Files::AssetPath("data.db"));
    // Two million bytes make copying the database slow enough for a kill to fall into it, and
    // their length shows later whether the copy is whole.
    shipped.ExecuteNonQuery("CREATE TABLE bulk AS SELECT zeroblob(2000000) AS bytes");
  }
  int lastStars = 0;
  for (int run = 0; run < 40 || (lastStars == 0 && run < 400); ++run) {  // on a slow machine, until one has saved
    // Without the player's own file the next start has to fetch the shipped database again, so
    // every eighth run can be killed while that happens.
    if (run % 8 == 0) Files::Remove(Files::PlayerPath("data.db"));
    const pid_t game = fork();
    if (game == 0) {
      StartAgain();
      SqliteDatabase levels("data.db");
      GameSparksPlayer player;
      player.ReadFromLocalStorage();
      // The child never leaves this loop, so it can't go on into the rest of the test. Each save
      // adds one star, which makes the stars a count of completed saves.
      while (true) {
        player.SetStars(player.Stars() + 1);
        player.Save();
      }
    }
    // The delay grows from 0.5 ms in run 0 to 27.8 ms in run 39, so the kills fall on different
    // moments of the start and of the saves.
    usleep(static_cast<useconds_t>(500 + run * 700));
    // SIGKILL can't be caught: no handler, destructor or flush gets to tidy up the files.
    kill(game, SIGKILL);
    // Waits until the child is really gone, as it must not write any more while its files are read
    // below.
    waitpid(game, nullptr, 0);

    StartAgain();
    GameSparksPlayer player;
    player.ReadFromLocalStorage();
    // Equal is allowed, because a child may die before its first save. Fewer stars would mean that
    // a finished save was lost.
    EXPECT_GE(player.Stars(), lastStars);
    lastStars = player.Stars();
    EXPECT_EQ(SqliteDatabase("data.db").ExecuteQuery("SELECT length(bytes) AS size FROM bulk").rows.at(0)["size"].Int(),
              2000000);
  }
  EXPECT_GT(lastStars, 0);
}

TEST_F(PlayerTest, ANewProfilesTextHoldsTheStartingValues) {
  const std::string text = GameSparksPlayer().MetaData();
  EXPECT_TRUE(text.starts_with(R"({"sessionsCountLastTimeStarterPackExpired":0,)")) << text;
  // The same coins are written under two names. A changed name is stored as text with a capital
  // letter, while hideAds is a JSON boolean.
  for (const char* part :
       {R"("lives":5,"livesTimeStamp":0,"stars":0,"coins":250,"sc":250,)", R"("changedName":"False")",
        R"("hideAds":false)", R"("lastLoginDay":0,"updatedAt":"0001-01-01T00:00:00"})"}) {
    EXPECT_NE(text.find(part), std::string::npos) << part;
  }
}

TEST_F(PlayerTest, AResetLeavesOnlyWhoThePlayerIs) {
  GameSparksPlayer player("id", "Sam", "", R"({"remoteUserId":"old","facebookId":"f","level":9,"coins":7,"lives":2,
      "rank":40,"rankPeek":50,"hideAds":true,"starterPackStartDateUTC":99,"lastUsedBoosterId":3,"seasonsParticipatedCount":2})");
  player.Reset();
  // A fresh player who was given only these two values serves as the yardstick: the Facebook id
  // and the last booster outlive a reset, while level, coins, lives, ranks and the rest return to
  // their starting values.
  GameSparksPlayer expected("id", "Sam", "", R"({"facebookId":"f","lastUsedBoosterId":3})");
  EXPECT_EQ(player.MetaData(), expected.MetaData());
  EXPECT_EQ(player.DisplayName(), "Sam");
}

TEST_F(PlayerTest, ReadingATextChangesAndTellsOnlyWhatItNames) {
  struct Case {
    const char* text;
    const char* heard;
  };
  // A text that isn't a JSON object, or a value of the wrong type, changes nothing and tells
  // nobody. A negative rank is told twice, first as 0 and then as itself, and the listener has no
  // call for the level.
  for (const Case& each : {Case{"", ""},
                           {"{}", ""},
                           {"no JSON", ""},
                           {"[1]", ""},
                           {R"({"coins":7})", "coins 7; "},
                           {R"({"rank":-3,"level":9})", "rank 0; rank -3; "},
                           {R"({"coins":"many"})", ""},
                           {R"({"lives":2})", "lives 2; "}}) {
    GameSparksPlayer player;
    PlayerListener listener;
    player.Attach(listener);
    player.Lives().Attach(listener);
    player.ReadMetaData(each.text);
    EXPECT_EQ(listener.heard, each.heard) << each.text;
  }
  // The stars have the wrong type, which must not keep the matches after them from being read.
  // Lives below the maximum without a time stamp start their period now, and "true" is accepted
  // although the game itself writes a capital letter.
  GameSparksPlayer player("", "", "", R"({"lives":2,"changedName":"true","stars":true,"matchCount":4})");
  EXPECT_EQ(player.Lives().RegenerateFromTimeStamp(), now);
  EXPECT_TRUE(player.HasChangedName());
  EXPECT_EQ(player.MatchCount(), 4);
}

TEST_F(PlayerTest, BalancesStayInTheirBounds) {
  GameSparksPlayer player;
  // A new player has 250 coins, so this asks for -150 and ends at 0.
  player.SetCoins(player.Coins() - 400);
  EXPECT_EQ(player.Coins(), 0);
  player.SetCoins(2'147'483'000);
  player.SetCoins(player.Coins() + 2'147'483'000);
  // The balance stops at the largest 32-bit int instead of turning negative.
  EXPECT_EQ(player.Coins(), 2'147'483'647);
  player.SetRank(40);
  player.SetRank(20);
  // The peak keeps the highest rank reached when the rank itself falls.
  EXPECT_EQ(player.RankPeek(), 40);
}

TEST_F(PlayerTest, LivesGrowBackByWholePeriods) {
  struct Case {
    int lives;
    int64_t secondsAgo;
    int livesAfter;
    int64_t nextSecondsAgo;  // of the period that runs then; -1 for none
  };
  // A life takes 1500 seconds and 5 is the most. After 1600 seconds one life is added and 100
  // seconds count towards the next; 36000 seconds would give 24 lives, but they stop at 5 and no
  // period runs. A time stamp in the far future is replaced by now.
  const Case cases[] = {{3, 1600, 4, 100},
                        {2, 36000, 5, -1},
                        {4, 1499, 4, 1499},
                        {4, 1500, 5, -1},
                        {3, -36000, 3, 0}};  // the clock was set back
  for (const Case& each : cases) {
    Lives lives;
    lives.Reload(each.lives, now - each.secondsAgo);
    lives.Update();
    // The second update must add nothing, as the first has already moved the time stamp on by the
    // periods it paid out.
    lives.Update();
    EXPECT_EQ(lives.CurrentLives(), each.livesAfter);
    // With full lives no period runs, and the time stamp is 0.
    EXPECT_EQ(lives.RegenerateFromTimeStamp(), each.nextSecondsAgo < 0 ? 0 : now - each.nextSecondsAgo);
  }
}

TEST_F(PlayerTest, UnlimitedEnergyAddsUpAndRefillsTheLives) {
  GameSparksPlayer player;
  player.Lives().RemoveLives(5);
  EXPECT_FALSE(player.HasLives());
  player.AddUnlimitedEnergyMinutes(10);
  player.AddUnlimitedEnergyMinutes(30);
  // The second purchase is added to the time still left, 10 + 30 minutes, rather than counted from
  // now.
  EXPECT_EQ(player.UnlimitedEnergyExpirationDateUtc(), UtcTime::FromUnix(now + 40 * 60));
  EXPECT_EQ(player.Lives().CurrentLives(), 5);
  player.Lives().RemoveLives(5);
  // No life is left here, but running energy stands in for lives. At the very second it expires,
  // two lines on, it no longer does.
  EXPECT_TRUE(player.HasLives());
  now += 40 * 60;
  EXPECT_FALSE(player.HasLives());
}

TEST_F(PlayerTest, TheSupportIdTakesTheFirstPartOfAnId) {
  GameSparksPlayer player("ab12-cd-9");
  // The part before the first hyphen is taken in capitals. A user name goes before it and is shown
  // as it is, and an id without a hyphen gives an empty text.
  EXPECT_EQ(player.SupportPlayerId(), "AB12");
  player.SetRemoteUserId("ff-1");
  EXPECT_EQ(player.SupportPlayerId(), "FF");
  player.SetUserName("Jo");
  EXPECT_EQ(player.SupportPlayerId(), "Jo");
  EXPECT_EQ(GameSparksPlayer("plain").SupportPlayerId(), "");
}

TEST_F(PlayerTest, SmallValuesAreKeptUnreadable) {
  PlayerStoreWeb store;
  store.SetPlayerLevelScore(7, 4321);
  store.SetCompletedTutorial(3);
  store.SetWonSPLevelsSinceLastRating(2);
  LevelAttemptCounter::AddAttempt(12);
  LevelAttemptCounter::AddAttempt(12);
  // The values have to be on disk before StartAgain, after which the same store object must find
  // them there.
  Preferences::Flush();
  StartAgain();
  EXPECT_EQ(store.GetPlayerLevelScore(7), 4321);
  EXPECT_EQ(store.GetPlayerLevelScore(8), 0);
  EXPECT_TRUE(store.CompletedTutorial(3));
  EXPECT_FALSE(store.CompletedTutorial(4));
  EXPECT_EQ(store.WonSPLevelsSinceLastRating(), 2);
  EXPECT_EQ(LevelAttemptCounter::GetAttempts(12), 2);
  // The score of level 7 is kept under "l7", and its digits must not be readable there.
  EXPECT_EQ(Preferences::GetText("l7").find("4321"), std::string::npos);

  const std::string secrets = Files::PlayerPath("secrets.json");
  using std::filesystem::perms;
  EXPECT_EQ(std::filesystem::status(secrets).permissions(), perms::owner_read | perms::owner_write);
  // The stored score depends on this file. Its backup has to go too, or the next start could
  // restore it; without both, the score reads as 0 instead of failing.
  Files::Remove(secrets);  // another installation's score
  Files::Remove(secrets + ".backup");
  StartAgain();
  EXPECT_EQ(store.GetPlayerLevelScore(7), 0);
}

TEST_F(PlayerTest, EachSmallValueHasItsKeyAndItsForm) {
  PlayerStoreWeb store;
  EXPECT_FALSE(store.IsInitialized() || store.GetCompletedFirstMultiplayerMove());
  store.Initialize();
  store.SaveLives(3);
  store.SaveBackendHighestLevelSync(17);
  // More than 32 bits can hold, so the time stamp must be kept as a 64-bit number.
  store.SaveBackendSyncTimeStamp(5'000'000'000);
  store.AddPendingCoinChanges(30);
  store.AddPendingCoinChanges(-50);
  store.SetUserName("Jo");
  store.SetPassword("secret");
  store.SetLinkEngineUserID("link");
  store.SetRemoteNotificationUserID("push");
  store.SetAskedForRating(1);
  store.SetWonMPLevelsSinceLastRating(2);
  store.SetIssuedChallengeCount(4);
  store.SetCompletedFirstMultiplayerMove();
  // The pending coins are added up, 30 - 50 = -20, and may be negative. The coins and the
  // regeneration time were not set by the calls above and still have an entry of "0".
  const std::map<std::string, std::string> encrypted = {{"init", "true"},
                                                        {"playerLives", "3"},
                                                        {"playerCoins", "0"},
                                                        {"playerCoinsP", "-20"},
                                                        {"regenerateTimeStamp", "0"},
                                                        {"backendHighestLevelSync", "17"},
                                                        {"backendLastSync", "5000000000"},
                                                        {"userName", "Jo"},
                                                        {"password", "secret"},
                                                        {"linkEngineUserID", "link"},
                                                        {"remoteNotificationUserID", "push"},
                                                        {"askedForRating", "1"},
                                                        {"wonMPLevelSinceLastRating", "2"}};
  for (const auto& [key, value] : encrypted) {
    EXPECT_EQ(store.GetValueString(key), value) << key;
    EXPECT_NE(Preferences::GetText(key), value) << key;
  }
  // These two are kept in plain form, so they are read from the preferences directly.
  EXPECT_EQ(Preferences::GetInt("issuedChallengeCount"), 4);
  EXPECT_EQ(Preferences::GetText("completedFirstMultiplayerMove"), "True");
  EXPECT_EQ(store.GetBackendSyncTimeStamp(), 5'000'000'000);

  store.RemoveLoginDetails();
  store.ResetPendingCoinChanges();
  // A text that only begins with a number counts as no number at all, so the lives read as 0 and
  // not as 3.
  store.SaveValueString("playerLives", "3 or so");
  EXPECT_EQ(store.GetUserName() + store.GetPassword(), "");
  EXPECT_EQ(store.GetPendingCoinChanges() + store.GetNumberOfLives() + store.GetHighestCompletedLevel(), 0);
}

TEST_F(PlayerTest, SettingsCountOnlyTogether) {
  PlayerSettingStoreWeb store;
  // With only one of the settings stored, the stored 0 is ignored and music stays on by default.
  Preferences::SetInt("PlayerSettings-MusicOn", 0);
  EXPECT_TRUE(store.Load().musicOn);
  store.Save({true, false, true});
  StartAgain();
  EXPECT_FALSE(store.Load().sfxOn);
  store.RemoveSettings();
  EXPECT_TRUE(store.Load().sfxOn);
}

TEST_F(PlayerTest, TheCipherIsTheStandardOne) {
  // The expected text was made with the openssl command.
  const std::string text = "Heartline \xe2\x99\xa5";
  // The text has 13 bytes, as the heart takes three in UTF-8. Padding fills them up to one AES
  // block of 16, which makes 24 characters of Base64.
  const std::string cipher = AES::Encrypt(text, "password", "saltsalt", "0123456789abcdef");
  EXPECT_EQ(cipher, "8PYAIA4CgEfNnPGCEh4QTA==");
  EXPECT_EQ(AES::Decrypt(cipher, "password", "saltsalt", "0123456789abcdef"), text);
  std::string carried = AES::Encrypt(text, "password");
  // A plus sign turns into a space when a form-encoded address is decoded, so Decrypt has to read
  // spaces as plus signs.
  std::replace(carried.begin(), carried.end(), '+', ' ');
  EXPECT_EQ(AES::Decrypt(carried, "password"), text);
  EXPECT_THROW(AES::Decrypt("no Base64!", "password"), FormatError);
  EXPECT_EQ(AES::Encrypt("", "password") + AES::Decrypt("", "password"), "");
}

}  // namespace
}  // namespace Corvana::Casual
