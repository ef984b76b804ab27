// What becomes of the player's progress on a disk that damages files or refuses them.
#include <random>

#include "data/player/GameSparksPlayer.h"
#include "data/player/PlayerStoreWeb.h"
#include "engine/base/Errors.h"
#include "engine/base/RetriedSave.h"
#include "tests/data/DataTest.h"
#include "tests/engine/TestErrors.h"

namespace Corvana::Casual {
namespace {

using namespace Engine;

class SavesTest : public DataTest {
 protected:
  // Saves two things of different kinds, the profile and an encrypted score, so that a test can
  // see whether either is lost. The score is set first, so the player's save comes after both.
  static void SaveLevel(int level) {
    GameSparksPlayer player;
    player.SetLevel(level);
    PlayerStoreWeb().SetPlayerLevelScore(level, 4321);
    player.Save();
  }
  // Reads with a new player after the restart, so the level can only come from disk and not from
  // an object that still remembers it.
  static int LevelAtNextStart() {
    StartAgain();
    GameSparksPlayer player;
    player.ReadFromLocalStorage();
    return player.Level();
  }
};

// Returns the text with one random kind of damage: cut short, a character lost, a stretch of
// zeros, a changed digit or a flipped bit. The text must not be empty, as its size is a divisor.
std::string Damaged(std::string text, std::mt19937& dice) {
  const size_t at = dice() % text.size();
  switch (dice() % 5) {
    case 0:
      return text.substr(0, at);
    case 1:
      return text.erase(at, 1);
    case 2:
      // Replaces up to 40 characters by exactly 40 zeros, so near the end the text also grows
      // longer.
      return text.replace(at, 40, 40, '\0');
    case 3:
      // Flipping the lowest bit turns one digit into its neighbour, 4 into 5 or 9 into 8. The text
      // still parses, so the damage can't be noticed as a syntax error.
      text[text.find_first_of("0123456789", at / 2)] ^= 1;  // still JSON
      return text;
    default:
      text[at] = static_cast<char>(text[at] ^ 1 << dice() % 8);
      return text;
  }
}

TEST_F(SavesTest, ADamagedFileLosesNothingAndIsKeptAside) {
  ExpectError("is kept aside");
  SaveLevel(12);
  std::mt19937 dice(testing::UnitTest::GetInstance()->random_seed());  // others with --gtest_shuffle --gtest_repeat
  for (int i = 0; i < 10; ++i) {
    // Only one file is damaged before each start, and that start has to put it in order again,
    // because the next round reads and damages it once more.
    for (const char* name : {"preferences.json", "preferences.json.backup", "secrets.json"}) {
      const std::string path = Files::PlayerPath(name);
      const std::string damaged = Damaged(*Files::Read(path), dice);
      Files::Write(path, damaged);
      ASSERT_EQ(LevelAtNextStart(), 12) << damaged;
      ASSERT_EQ(PlayerStoreWeb().GetPlayerLevelScore(12), 4321) << damaged;
      // Each file counts its own damaged copies. Round 0 makes number 1, and later rounds must not
      // replace earlier copies.
      ASSERT_EQ(Files::Read(path + ".damaged-" + std::to_string(i + 1)), damaged);
    }
  }
}

TEST_F(SavesTest, AnUnreadableFileIsNeverWrittenOver) {
  ExpectError("is kept aside");
  // Writing a file below this path makes preferences.json a folder, which exists but can't be read
  // as a file.
  Files::Write(Files::PlayerPath("preferences.json/a folder can't be read as a file"), "");
  SaveLevel(3);
  // The folder was moved aside whole, with its one entry still in it.
  EXPECT_EQ(Files::List(Files::PlayerPath("preferences.json.damaged-1")).size(), 1u);
  EXPECT_EQ(LevelAtNextStart(), 3);
}

TEST_F(SavesTest, AFileFromBeforeTheBackupsIsRead) {
  ExpectError("is kept aside");
  Files::Write(Files::PlayerPath("preferences.json"), R"({"playerMeta":"{\"level\":5}"})");
  EXPECT_EQ(LevelAtNextStart(), 5);
  // The first start read a file that had no backup. This one can only find level 5 if that start
  // made one.
  Files::Write(Files::PlayerPath("preferences.json"), "{");
  EXPECT_EQ(LevelAtNextStart(), 5);
}

TEST_F(SavesTest, ABrokenProfileGivesWayToTheLastGoodOne) {
  ExpectError("is kept aside");
  SaveLevel(12);
  // The preferences file itself stays valid and only the profile text inside it is cut off, so the
  // check of the file can't notice it. The profile needs a last good copy of its own.
  Preferences::SetText("playerMeta", R"({"level":13,"sta)");
  Preferences::Flush();
  EXPECT_EQ(LevelAtNextStart(), 12);
  EXPECT_EQ(Preferences::GetText("playerMetaDamaged"), R"({"level":13,"sta)");
}

TEST_F(SavesTest, ARefusedSaveStaysDueAndIsTriedAgain) {
  ExpectError("will be tried again");
  std::filesystem::remove(folder + "/player");
  // With a file where the folder should be, nothing can be written below it, so both the save and
  // the first retry fail.
  Files::Write(folder + "/player", "a file in the folder's place");
  SaveLevel(7);
  RetriedSave::RetryFailed(RetriedSave::kRetrySeconds);
  EXPECT_TRUE(RetriedSave::AnyIsFailing());

  Files::Remove(folder + "/player");
  // The disk works again, but 0.02 seconds are less than the waiting time, so nothing is tried
  // yet.
  RetriedSave::RetryFailed(0.02);
  EXPECT_TRUE(RetriedSave::AnyIsFailing()) << "not in every frame";
  RetriedSave::RetryFailed(RetriedSave::kRetrySeconds);
  EXPECT_FALSE(RetriedSave::AnyIsFailing());
  EXPECT_EQ(LevelAtNextStart(), 7);
  EXPECT_EQ(PlayerStoreWeb().GetPlayerLevelScore(7), 4321);
}

TEST_F(SavesTest, ARefusedBackupIsTriedAgain) {
  ExpectError("will be tried again");
  const std::string path = Files::PlayerPath("preferences.json");
  // The folder blocks only the new backup, so the main file is still written and the next start
  // finds level 7.
  Files::Write(path + ".backup.new/a folder in its place", "");
  SaveLevel(7);
  EXPECT_EQ(LevelAtNextStart(), 7);
  EXPECT_TRUE(RetriedSave::AnyIsFailing());
  std::filesystem::remove_all(path + ".backup.new");
  RetriedSave::RetryFailed(RetriedSave::kRetrySeconds);
  EXPECT_FALSE(RetriedSave::AnyIsFailing());
  // Without the main file the level has to come from the backup, which proves that the retry
  // really wrote it.
  Files::Remove(path);
  EXPECT_EQ(LevelAtNextStart(), 7);
}

TEST_F(SavesTest, AClockThatIsSetBackCostsNoWaitingAlsoAfterARestart) {
  GameSparksPlayer player;
  player.Lives().RemoveLives(2);
  now -= 1500;
  player.Update();
  // Three lives are left, and their period began 1500 seconds after the new now: 1500 + 1500
  // seconds are 50 minutes. After the jump of a year below, the period starts afresh with 25
  // minutes.
  EXPECT_EQ(player.Lives().RegenerateInTime(), "50:00");
  now -= 365 * 24 * 3600;
  player.Update();
  EXPECT_EQ(player.Lives().RegenerateInTime(), "25:00");

  // One full period after the restarted one gives 3 + 1 lives. The test never calls Save, so the
  // new start of the period must have been kept without it.
  now += 1500;
  StartAgain();
  GameSparksPlayer again;
  again.ReadFromLocalStorage();
  again.Update();
  EXPECT_EQ(again.Lives().CurrentLives(), 4);
}

TEST(JsonTest, NestingIsLimited) {
  const auto nested = [](size_t depth) { return std::string(depth, '[') + std::string(depth, ']'); };
  EXPECT_NO_THROW(Data::FromJson(nested(64)));
  // A reader that calls itself for each level could run out of stack at this depth, so it has to
  // refuse the text with an error that can be caught.
  EXPECT_THROW(Data::FromJson(nested(100'000)), FormatError);
}

}  // namespace
}  // namespace Corvana::Casual
