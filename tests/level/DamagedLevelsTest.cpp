// Whatever a service or a disk has made of a level, the player gets a board that can be played, or a message.
#include <gtest/gtest.h>

#include <random>

#include "data/database/DataAdapter.h"
#include "engine/base/Files.h"
#include "foundation/Game.h"
#include "foundation/ModalMessageBehaviour.h"
#include "tests/engine/TestErrors.h"
#include "tests/level/TestGame.h"

namespace Corvana::Casual {
namespace {

// Damages stored levels, or the database itself, at random and checks that the player still
// reaches a playable board or a message that leads on. A test changes the database through Game's
// DataAdapter, then PlayNext starts the player's next level and PlayOrBeTold waits for the outcome
// and tries some taps. Where a message comes up, its button must lead to a level that can be
// played. Damaged and the taps draw from the same dice, so one seed fixes the whole sequence.
// EndGame closes a round before the next one changes the database again.
class DamagedLevelsTest : public testing::Test {
 protected:
  static SqliteDatabase& Database() { return *Game::Instance().DataAdapter()->GetDatabase(); }
  static Node* Message() { return StagioBase::FindSceneNode(nullptr, "modalMessage", false); }

  // The player's next level, and a few taps in it. False if there is a message instead.
  bool PlayNext() {
    // Many levels are begun and left here, so the lives are refilled lest their lack keep the next
    // one from starting.
    Game::Instance().LocalPlayer()->Lives().Reset();
    game.Level().Initialize(GameSparksChallenge::ForNextLevel());
    return PlayOrBeTold();
  }
  bool PlayOrBeTold() {
    for (int i = 0; i < 1000 && !Message() && !game.Level().TakesTaps(); ++i) game.Frames(1);
    if (Message()) return false;
    EXPECT_TRUE(game.Level().TakesTaps()) << "neither a level nor a message";
    // The taps fall on random cells, holes and blockers included. After each one the board must
    // come to rest within 3000 frames, unless the level has ended.
    for (int i = 0; i < 4 && game.Level().TakesTaps(); ++i) {
      game.Tap({Roll(game.Level().Board().Rows()), Roll(game.Level().Board().Columns())});
      for (int j = 0; j < 3000 && game.Level().IsPlaying() && !RunningLevel::IsSettled(); ++j) game.Frames(1);
      EXPECT_TRUE(!game.Level().IsPlaying() || RunningLevel::IsSettled()) << game.Board();
    }
    return true;
  }

  // One time in six this cuts up to 30 characters out, otherwise it swaps a digit or a piece name,
  // or replaces the whole value. A way that finds nothing to swap falls through to the next that
  // fits. With the text [["1",2]] and at = 0, word is 1, so the name starts at 3 and is 4 - 1 - 2
  // = 1 long, and "cloud" gives [["cloud",2]].
  SqlValue Damaged(const SqlValue& value) {
    const SqlValue whole[] = {{},      0,          -1,        1,      2,         8,
                              10,      999,        1'000'000, "[]",   "{}",      "[[]]",
                              "words", Blob{1, 2}, 1e300,     "null", INT64_MAX, std::string(100'000, '[')};
    const char* numbers[] = {"0", "1", "2", "5", "6", "7", "9", "-1", "1000000", "1e99", "\"\""};
    const char* tags[] = {"hole",      "teddy", "iceCube",     "unknown", "largeSafe-2", "pieceEmpty",
                          "generator", "cloud", "specialBomb", "choco-3", "6",           "chain-bear"};
    std::string text = value.Text();
    // The added 1 keeps Roll from dividing by zero when the text is empty. The end of the text is
    // a valid place too, where erase removes nothing.
    const auto at = static_cast<size_t>(Roll(static_cast<int>(text.size()) + 1));
    const size_t digit = text.find_first_of("0123456789", at), word = text.find("[\"", at);
    const int way = Roll(6);
    if (way == 0) return text.erase(at, static_cast<size_t>(1 + Roll(30)));
    if (way <= 2 && digit != text.npos) return text.replace(digit, 1, numbers[Roll(std::ssize(numbers))]);
    if (way <= 4 && word != text.npos) {
      return text.replace(word + 2, text.find('"', word + 2) - word - 2, tags[Roll(std::ssize(tags))]);
    }
    return whole[Roll(std::ssize(whole))];
  }
  int Roll(int64_t sides) { return static_cast<int>(dice() % static_cast<uint64_t>(sides)); }

  TestGame game;
  // GoogleTest picks a new seed for each repetition when it shuffles, so the same seed brings a
  // failure back.
  std::mt19937 dice{static_cast<uint32_t>(testing::UnitTest::GetInstance()->random_seed())};
};

// For thousands: --gtest_shuffle --gtest_repeat=100
TEST_F(DamagedLevelsTest, EachEndsInPlayOrInAMessageWithAWayOn) {
  ExpectError("is skipped");
  ExpectError("no playable level");
  const char* columns[] = {
      "rows",     "columns",    "moveLimit",           "targetScore1",        "pieces",
      "pieces",   "pieceTypes", "spawnPieces",         "clearTargets",        "targetPieces",
      "tutorial", "userGUID",   "boardDefinitionJSON", "boardDefinitionJSON", "generatorSpawnPercentage"};
  for (int i = 0; i < 30 && !HasFailure(); ++i) {
    const int position = 1 + Roll(35);
    // The next level is the one after the level set here, so this makes it the one at position.
    Game::Instance().LocalPlayer()->SetLevel(position - 1);
    const SqlValue guid = GameSparksChallenge::ForNextLevel()->levelVersionGUID;
    const std::string column = columns[Roll(std::ssize(columns))];
    const SqlValue whole =
        Database().ExecuteQuery("SELECT * FROM tblLevelVersion WHERE levelVersionGUID = ?", {guid}).rows.at(0)[column];
    const SqlValue damaged = Damaged(whole);
    const std::string update = "UPDATE tblLevelVersion SET " + SqlName(column) + " = ? WHERE levelVersionGUID = ?";
    SCOPED_TRACE(column + " of level " + std::to_string(position));
    Database().ExecuteNonQuery(update, {damaged, guid});
    if (!PlayNext()) {
      // The button must lead past the damaged level to the one after it, which is whole because
      // each round restores what it changed.
      Message()->Get<ModalMessageBehaviour>()->OnClickButton();
      game.Frames(1);
      EXPECT_TRUE(PlayOrBeTold());
      EXPECT_EQ(game.Level().LevelPosition(), position + 1);
    }
    Database().ExecuteNonQuery(update, {whole, guid});
    game.Level().EndGame();
  }
}

TEST_F(DamagedLevelsTest, AnUnknownPieceIsSkippedAndItsLevelIsPlayed) {
  const auto challenge = RunningLevel::Store("moves 9\nrefill 4\nstars 1 2 3\nboard\n  1 1 crateBlocker\n");
  // The level is stored with a piece that the game knows and renamed afterwards, so the unknown
  // name is met only on loading. Two of the three pieces remain.
  Database().ExecuteNonQuery(
      "UPDATE tblLevelVersion SET pieces = replace(pieces, 'crateBlocker', 'fromANewerVersion') "
      "WHERE levelVersionGUID = ?",
      {challenge->levelVersionGUID});
  game.Level().Initialize(challenge);
  ASSERT_TRUE(PlayOrBeTold());
  EXPECT_EQ(game.Level().LevelVersion()->Pieces().size(), 2u);
}

TEST_F(DamagedLevelsTest, DamagedBytesOfTheDatabaseEndInPlay) {
  AllowErrors("");
  for (int i = 0; i < 5 && !HasFailure(); ++i) {
    // The database is let go before its file is overwritten, so that the next use opens the new
    // bytes.
    Game::Instance().DataAdapter()->ReleaseDatabase();
    Game::Instance().GetCurrentLevelList.Install(nullptr);
    std::string bytes = *Files::Read(Files::AssetPath("data.db"));
    // Changes between 1 and 128 bytes, in powers of two. Each round starts from the asset's bytes,
    // so the damage does not add up.
    for (int left = 1 << Roll(8); left > 0; --left)
      bytes[static_cast<size_t>(Roll(std::ssize(bytes)))] = static_cast<char>(Roll(256));
    Files::Write(Files::PlayerPath("data.db"), bytes);
    Game::Instance().LocalPlayer()->SetLevel(Roll(20));
    if (!PlayNext()) {
      Message()->Get<ModalMessageBehaviour>()->OnClickButton();
      game.Frames(1);
      EXPECT_TRUE(PlayOrBeTold());
    }
    game.Level().EndGame();
  }
}

TEST_F(DamagedLevelsTest, ADatabaseWithoutAPlayableLevelIsReplaced) {
  ExpectError("The level database is damaged");
  for (const char* damage :
       {"DROP TABLE tblLevelListSelection", "DELETE FROM tblUser", "DELETE FROM tblLevelVersion"}) {
    // The next statement can run only because the database has been replaced: after the first one
    // a table is gone altogether.
    Database().ExecuteNonQuery(damage);
    EXPECT_TRUE(PlayNext()) << damage;
    game.Level().EndGame();
  }
}

}  // namespace
}  // namespace Corvana::Casual
