// What every kind of blocker must stand, in the real game. A kind joins with one row of the table at the end.
// TRIAL_LENGTH=5 in the environment makes the trials five times as long.
#include <cstdlib>
#include <sstream>

#include "opponents/MoveGeneratorAI.h"
#include "pieces/PieceBlocker.h"
#include "tests/board/TestLevel.h"
#include "tests/engine/EngineTest.h"
#include "tests/level/TestGame.h"

namespace Corvana::Casual {
namespace {

// Runs the same trials on every kind of blocker, each given as a row of the table: a name, a
// target and the pieces. LevelOf turns a row into a level's text, the fixture plays it and notes
// each end in a string, and the trials drive it by computer player, random taps, boosters, pauses,
// strikes or simulated moves. What they check is common to all kinds: the level can be won, the
// board has no problems, and nothing is carried over. Seeds are fixed, so a failure can be played
// again from the seed, booster or round in its message.
struct KindTrial {
  std::string name;
  std::string target;  // as a level's text says it: "teddy", "generator 5"
  std::string pieces;  // rows of factory tags, the top one first, "." for a cube; they stand in the middle of the board
};

// Without the variable the length is 1. A text that is no number gives 0, and loops that run a
// multiple of it are then skipped.
int TrialLength() {
  const char* length = std::getenv("TRIAL_LENGTH");
  return length ? std::atoi(length) : 1;
}

// With three rows of cubes below the pieces and two above, and at least seven columns.
std::string LevelOf(const KindTrial& trial, const std::string& stars) {
  // Starts with the two empty rows on top; an empty row comes out as dots all along.
  std::vector<std::vector<std::string>> rows(2);
  std::istringstream lines(Lines(trial.pieces));
  for (std::string line; std::getline(lines, line);) {
    std::istringstream words(line);
    rows.emplace_back(std::istream_iterator<std::string>(words), std::istream_iterator<std::string>());
  }
  // The last row of pieces sets the width, so all rows of a trial are written equally wide. Three
  // pieces give 7 columns and start at (7 - 3) / 2 = 2; eight give 8 columns and start at 0. It
  // has to be read before the resize, which puts an empty row at the back.
  const size_t width = rows.back().size(), columns = std::max<size_t>(width, 7), left = (columns - width) / 2;
  rows.resize(rows.size() + 3);
  std::string text = "moves 998\nrefill 1 2 3\nstars " + stars + "\ntarget " + trial.target + "\nboard\n";
  for (const auto& row : rows) {
    for (size_t column = 0; column < columns; ++column) {
      // The test against left comes first because the numbers are unsigned: column - left would
      // wrap round to a huge value.
      text += "  " + (column >= left && column - left < row.size() ? row[column - left] : ".");
    }
    text += "\n";
  }
  return text;
}

// Observes the level it plays. It attaches once, in the constructor, and stays attached through
// however many levels a trial plays.
class KindTrialsTest : public testing::TestWithParam<KindTrial>, public ILevelPlayObserver {
 protected:
  // Scores for the stars that no trial comes near, so the level goes on however many targets are
  // met.
  static constexpr const char* kNeverWon = "90000000 90000001 90000002";
  KindTrialsTest() { game.Level().Attach(*this); }

  void Play(const std::string& stars, int seed) {
    FastRandom::SeedAll(seed);  // the computer player and some kinds have dice of their own
    game.Play(LevelOf(GetParam(), stars), seed);
  }

  // Called before Play, so that the level starts with the computer player in place.
  void LetTheComputerPlay() {
    game.Level().makeMoveGenerator = [](const GameSparksPlayer& player) {
      return std::make_unique<MoveGeneratorAI>(player);
    };
  }

  void StrikeEveryCell() {
    const WhorlBoard& board = game.Level().Board();
    for (int row = 0; row < board.Rows(); ++row) {
      for (int column = 0; column < board.Columns(); ++column) {
        // Looked up afresh for each cell, as an earlier strike may have emptied it. A block of two
        // by two is struck once for each cell that holds a part.
        if (board.GetPiece({row, column})) RunningLevel::Strike({row, column});
      }
    }
  }

  // A short bonus: it is played, but not for 900 moves.
  void OnBeforeTurnEnded() override {
    LevelPlay& level = game.Level();
    // With the goal reached after 40 moves the limit drops from 998 to 43.
    if (level.LevelGoalIsReached()) level.SetMovesPerTurn(level.TurnMoveCount() + 3);
  }
  // Adds instead of replacing: a level that ended twice would read "won won " and fail the
  // comparison.
  void OnGameFinished(bool isWon) override { ends += isWon ? "won " : "lost "; }

  void SettleForGood() {  // some kinds act a moment after the board has settled
    // Settling once isn't enough: what wakes up in the 60 frames sets the board moving again, and
    // so the next round waits for that too.
    for (int i = 0; i < 3; ++i) {
      game.Frames(60);
      game.Settle();
    }
  }

  // Puts into one text all that a simulated move could disturb: the board, its problems, held
  // squares, and each piece with its multiplier, layers and colour.
  std::string StateOfBoard() {
    std::string state = game.Board() + game.Problems();
    const WhorlBoard& board = game.Level().Board();
    for (int row = 0; row < board.Rows(); ++row) {
      for (int column = 0; column < board.Columns(); ++column) {
        state += board.GetSquare({row, column})->CanMovePiece() ? " " : " held:";
        const PieceWhorl* piece = board.GetPiece({row, column});
        if (!piece) continue;
        // The ID tells a piece from another of the same tag that has taken its place.
        state += piece->Tag() + std::to_string(piece->ID()) + "x" + std::to_string(piece->Multiplier());
        if (const auto* blocker = dynamic_cast<const PieceBlocker*>(piece)) {
          state += "/" + std::to_string(blocker->Layers()) + "/" + std::to_string(blocker->Color());
        }
      }
    }
    // Draws from a temporary, so the level's own dice stay where they are. If a simulation had
    // rolled them, the next number would differ.
    return state + std::to_string(FastRandom(game.Level().Random()).NextInt());
  }

  std::string ends;
  // Declared after ends and so destroyed before it: a report made while the game is torn down
  // still finds the string.
  TestGame game;
};

// From the second time on, its pieces come from the pools.
TEST_P(KindTrialsTest, TheComputerWinsThreeTimes) {
  LetTheComputerPlay();
  for (int seed = 1; seed <= 3 * TrialLength(); ++seed) {
    ends.clear();
    Play("1 2 3", seed);
    const Target& target = game.Level().LevelVersion()->LevelTarget()->Targets().at(0);
    // With nothing to collect the win would prove nothing, so a target that the board doesn't have
    // stops the trial here.
    ASSERT_GT(target.remaining, 0);
    for (int frame = 0; frame < 100000 && ends.empty(); ++frame) game.Frames(1);
    // Time for anything late to happen, such as a second end, before the checks.
    game.Frames(100);
    ASSERT_EQ(ends, "won ") << "seed " << seed << ", " << target.remaining << " to go\n"
                            << game.Board() << game.Problems();
    EXPECT_FALSE(game.Level().IsLocked() || game.Level().Board().IsLocked());
    if (FactoryTags::CountsEach(target.tag) == 0) continue;
    std::istringstream pieces(game.Board());
    for (std::string tag; pieces >> tag;)
      EXPECT_FALSE(FactoryTags::CountsFor(target.tag, tag)) << tag << " is left over";
  }
}

TEST_P(KindTrialsTest, RandomTapsLeaveASoundBoard) {
  // Two rounds at the usual length: the odd seed taps at a steady pace, the even one waits 0 to 39
  // frames.
  for (int seed = 1; seed <= 1 + TrialLength(); ++seed) {
    Play(kNeverWon, seed);
    const WhorlBoard& board = game.Level().Board();
    // Dice apart from the level's, so the taps stay the same whatever the level draws.
    FastRandom random(seed);
    for (int tap = 0; tap < 100 * TrialLength(); ++tap) {
      game.Tap({random.Next(board.Rows()), random.Next(board.Columns())});
      game.Frames(seed % 2 == 1 ? 15 : random.Next(40));  // three a second, or now fast and now slow
    }
    SettleForGood();
    ASSERT_EQ(game.Problems(), "") << "seed " << seed << "\n" << game.Board();
    EXPECT_TRUE(game.Level().TakesTaps() || ends == "lost ") << "seed " << seed;  // lost: no shuffle helped
    ends.clear();
  }
}

// At each cell of the blockers' rows in turn; every other time while a move is still being played.
TEST_P(KindTrialsTest, BoostersLeaveASoundBoard) {
  for (int booster = 1; booster <= 3; ++booster) {
    Play(kNeverWon, booster);
    const WhorlBoard& board = game.Level().Board();
    FastRandom random(booster);
    for (int use = 0; use < 6 * TrialLength() && ends.empty(); ++use) {
      if (use % 2 == 1) game.Tap({random.Next(board.Rows()), random.Next(board.Columns())});
      game.Aim(booster);
      // Two rows of cubes lie on top, so Rows() - 3 is the upper row of the pieces. With 7
      // columns, uses 0 to 5 aim at columns 2, 2, 3, 3, 4, 4: each cell once at rest and once
      // during a move. Uses 6 to 11 go one row lower, which takes a longer trial.
      const BoardPosition target{board.Rows() - 3 - use / 6 % 2, (board.Columns() / 2 - 1 + use / 2) % board.Columns()};
      // Taps again until the booster has finished, since a tap may come too early to be taken. The
      // bound keeps a stuck booster from hanging the trial.
      for (int frames = 0; frames < 3000 && game.Level().boosters.boosterStateMachine.GetCurrentState(); frames += 2) {
        game.Tap(target);
      }
      SettleForGood();
      ASSERT_EQ(game.Problems(), "") << "booster " << booster << ", use " << use << "\n" << game.Board();
      // Shows that the booster was really spent; without it, a use that did nothing would pass as
      // a sound board.
      ASSERT_EQ(game.Level().boosterUses[booster - 1], use + 1);
    }
    ends.clear();
  }
}

// A flight that can't start in a pause would leave a target that nothing can complete any more.
TEST_P(KindTrialsTest, PausesCostNoTarget) {
  LetTheComputerPlay();
  Play("1 2 3", 1);
  FastRandom random(1);
  for (int pauses = 0; pauses < 20000 && ends.empty(); ++pauses) {
    // Up to 79 frames more than the first, cut short as soon as the board is processing, so that
    // pauses fall densely into the moves.
    int frames = random.Next(80);  // but only one while the board moves
    do game.Frames(1);
    while (frames-- > 0 && !game.Level().BoardProcessor().IsProcessing());
    // The pause lasts as long as this object, to the end of the loop's body.
    const auto pause = game.Level().Pause();
    game.Frames(20);
  }
  EXPECT_EQ(ends, "won ") << game.Board();
}

TEST_P(KindTrialsTest, ALevelThatIsLeftInMidFlightLeavesNothingToTheNext) {
  Play(kNeverWon, 1);
  SettleForGood();
  // A copy, because the next Play starts another level with targets of its own.
  const std::vector<Target> fresh = game.Level().LevelVersion()->LevelTarget()->Targets();
  for (int round = 1; round <= 2 * TrialLength(); ++round) {
    // The volleys vary from 1 to 5: rounds 1 to 5 fire 3, 5, 2, 4 and 1.
    for (int volley = 0; volley < round * 2 % 5 + 1; ++volley) {
      game.Frames(30);
      StrikeEveryCell();
    }
    // Leaves the level at another moment each time: after 11 frames, then 22, and so on, starting
    // over below 70.
    game.Frames(round * 11 % 70);
    Play(kNeverWon, 1);
    SettleForGood();
    ASSERT_EQ(game.Problems(), "") << "round " << round << "\n" << game.Board();
    // The same seed gives the same level, so any difference comes from flights or hits of the
    // level before.
    EXPECT_EQ(game.Level().LevelVersion()->LevelTarget()->Targets().at(0).remaining, fresh.at(0).remaining);
    EXPECT_EQ(game.Level().LocalPlayer().Score(), 0);
  }
}

TEST_P(KindTrialsTest, SimulatedMovesLeaveTheBoardAsItWas) {
  Play(kNeverWon, 1);
  HiddenBoardProcessor hidden;
  FastRandom random(1);
  // Picks one of the moves possible on the board as it stands now, simulated or real; empty if
  // there is none.
  const auto anyMove = [&]() -> std::optional<MoveMessage> {
    std::vector<MoveMessage> moves = game.Level().MoveFinder().GetAvailableMoves();
    if (moves.empty()) return std::nullopt;
    MoveMessage& move = moves[random.Next(static_cast<int>(moves.size()))];
    // The real tap further down reads this position, so it must be a cell of the group.
    move.hit.SetTapPosition(move.hit.Pieces().back().position);
    return move;
  };
  for (int round = 0; round < 5 * TrialLength(); ++round) {
    const std::string before = StateOfBoard();
    for (int i = 0; i < 70; ++i) {
      int depth = 0;
      // Goes up to three moves deep, each found on the board the last one left. depth counts the
      // moves really made, so the rollbacks match them even when no further move is found.
      for (std::optional<MoveMessage> move; depth < 3 && (move = anyMove()); ++depth) {
        hidden.GetMoveImpact(*move);
        hidden.RemoveMatchUpdateBoard(*move);
      }
      while (depth-- > 0) hidden.RollbackMatch();
    }
    ASSERT_EQ(StateOfBoard(), before);
    // A real move, so that the next round simulates on a different board.
    if (const std::optional<MoveMessage> move = anyMove()) game.Tap(move->hit.TapPosition());
    SettleForGood();
  }
}

// Commas part the rows, also where a string goes on in the next line. The target follows the word
// "target" in the level's text, which is how the last row of the table can add a second target
// line. Names become part of the tests' names, so they must be unique and hold no spaces or
// dashes.
const KindTrial kKindTrials[] = {
    // --- One cell
    {"Balloon", "singleBalloon", "singleBalloon-0 singleBalloon-1 singleBalloon-2"},
    {"Bulb", "lightBulb", "lightBulb-0 . lightBulb-3"},
    {"Chains", "chocolate", "chain-wall-3 chain-bomb chain-oyster-2 chain-lightning-red chain-wall-3-green"},
    {"Chameleon", "chameleon", "chameleonBlocker . chameleonBlocker"},
    {"Egg", "alienEgg", "alienEggBlocker3 alienEggBlocker2 alienEggBlocker1, . alienEggBlocker3 ."},
    {"Ice", "ice", "iceCube-2-bomb iceCube-1-empty iceCube-2-lightning-1"},
    {"Ivy", "grow", "grow grow"},
    {"Oyster", "oyster", "oyster-2 oyster-1 oyster-2-1"},
    {"Pie", "applePieBlocker", "applePieBlocker . applePieBlocker"},
    {"Plant", "plant", "plantBlocker2 . plantBlocker1"},
    {"Safe", "safe", "safe . chain-safe"},
    {"Star", "star", "starBlocker starBlocker, starBlocker ."},
    {"Teddy", "teddy", "teddy . teddy, teddy . ."},
    {"Ufo", "largeUfo", "ufoBlocker2 . ufoBlocker1"},
    {"Wall", "chocolate", "choco-3 crateBlocker choco-2-1"},

    // --- Two by two cells
    {"FiveBalloons", "fiveBalloons", "fiveBalloons-1 fiveBalloons-2, fiveBalloons-3 fiveBalloons-4"},
    {"Gallery", "targetGallery", "targetGallery-1 targetGallery-2, targetGallery-3 targetGallery-4"},
    {"LargePlant", "largePlant", "largePlant-1 largePlant-2, largePlant-3 largePlant-4"},
    {"LargeSafe", "largeSafe", "largeSafe-1 largeSafe-2, largeSafe-3 largeSafe-4"},
    {"LargeTeddy", "largeTeddy",
     "largeTeddy-1 largeTeddy-2 ., largeTeddy-3 largeTeddy-4 .,"
     ". largeTeddy-1 largeTeddy-2, . largeTeddy-3 largeTeddy-4"},

    // --- Those that act
    {"BatteryBunny", "batteryBunny", "batteryBunnyMechanic_Left . . . . . batteryBunnyMechanic_Right"},
    {"Box", "chocolateGenerator 6", "chocolateBox . chain-chocolateBox"},
    {"Bunny", "bunny", "bunnyMechanic_Right bunnyMechanic_Right . bunnyMechanic_Left chain-bunnyMechanic_Left"},
    {"Eater", "chocolateEater",
     "chocolateBox . chocolateEater-1 chocolateEater-2 . chocolateBox, . . chocolateEater-3 chocolateEater-4 . ."},
    {"Generator", "generator 8", "generator . chain-speaker"},
    {"Heart", "breakableHeart", "breakableHeart breakableHeart . breakableHeart"},

    // --- All that move or change the board, together
    {"Crowd", "bunny\ntarget batteryBunny",
     "largeTeddy-1 largeTeddy-2 . chocolateBox chocolateBox breakableHeart largeTeddy-1 largeTeddy-2,"
     "largeTeddy-3 largeTeddy-4 bunnyMechanic_Left chocolateEater-1 chocolateEater-2 . largeTeddy-3 largeTeddy-4,"
     ". . batteryBunnyMechanic_Left chocolateEater-3 chocolateEater-4 bunnyMechanic_Right . .,"
     ". . breakableHeart grow . bunnyMechanic_Right . ."},
};
INSTANTIATE_TEST_SUITE_P(, KindTrialsTest, testing::ValuesIn(kKindTrials),
                         [](const auto& info) { return info.param.name; });

}  // namespace
}  // namespace Corvana::Casual
