// Each booster against each kind of blocker: how many uses it takes, that each one counts once, and that the board goes
// on. Not here are those that leave by themselves: teddies, hearts, bunnies.
#include <functional>

#include "data/levels/FactoryTags.h"
#include "hits/Strikes.h"
#include "level/boosters/charge/ChargeBoosters.h"
#include "pieces/SquareCovers.h"
#include "tests/board/TestLevel.h"
#include "tests/engine/EngineTest.h"
#include "tests/level/TestGame.h"

namespace Corvana::Casual {
namespace {

struct TriedKind {
  std::string piece;   // of two by two cells: the beginning of "largeSafe-1" and so on
  int strikes;         // until it is gone; 0 for what no strike takes away
  std::string target;  // none for what brings new ones
  std::string cover = ".";
};

const TriedKind kTriedKinds[] = {
    {"alienEggBlocker3", 2, "alienEgg"},
    {"applePieBlocker", 3, "applePieBlocker"},
    {"chain-safe", 1, ""},
    {"choco-3", 3, "chocolate"},
    {"crateBlocker", 1, ""},
    {"grow", 1, ""},
    {"iceCube-2-empty", 2, "ice"},
    {"lightBulb-0", 2, "lightBulb"},
    {"oyster-2", 2, "oyster"},
    {"plantBlocker2", 2, "plant"},
    {"safe", 1, "safe"},
    {"singleBalloon-0", 1, "singleBalloon"},
    {"starBlocker", 2, "star"},
    {"ufoBlocker2", 2, "largeUfo"},

    {"batteryBunnyMechanic_Left", 0, ""},
    {"chameleonBlocker", 0, ""},
    {"chocolateBox", 0, ""},
    {"generator", 0, ""},

    {"1", 2, "bubble", "bubble2"},
    {"1", 1, "cloud", "cloud"},
    {"1", 1, "gift", "gift"},
    {"1", 1, "thunderCloud", "thunderCloud"},

    {"fiveBalloons", 5, "fiveBalloons"},
    {"largePlant", 5, "largePlant"},
    {"largeSafe", 3, "largeSafe"},
    {"targetGallery", 5, "targetGallery"},
};

class BoosterTrialsTest : public testing::Test {
 protected:
  // A level with a copy of the kind on each of these cells; a large one stands on it and on those above and to the
  // right.
  void Play(const TriedKind& kind, const std::vector<BoardPosition>& cells) {
    const bool isLarge = !FactoryTags::FindPiece(kind.piece);
    std::array<std::array<std::string, kSize>, kSize> pieces, covers;
    for (auto& row : pieces) row.fill(".");
    for (auto& row : covers) row.fill(".");
    for (const auto [row, column] : cells) {
      covers[row][column] = kind.cover;
      pieces[row][column] = isLarge ? kind.piece + "-3" : kind.piece;
      if (!isLarge) continue;
      pieces[row][column + 1] = kind.piece + "-4";
      pieces[row + 1][column] = kind.piece + "-1";
      pieces[row + 1][column + 1] = kind.piece + "-2";
    }
    std::string text = "moves 998\nrefill 1 2 3\nstars 900000 900001 900002\n";
    if (!kind.target.empty()) text += "target " + kind.target + "\n";
    for (const auto& [name, rows] : {std::pair("board", pieces), std::pair("squares", covers)}) {
      text += std::string(name) + "\n";
      for (int row = kSize - 1; row >= 0; --row) {
        for (const std::string& word : rows[row]) text += "  " + word;
        text += "\n";
      }
    }
    FastRandom::SeedAll(1);  // some kinds have dice of their own
    game.Play(text);
  }

  // Pieces fall, and covers don't. None once it is gone.
  std::optional<BoardPosition> PlaceOf(const PieceWhorl* piece, BoardPosition coveredCell) {
    const WhorlBoard& board = game.Level().Board();
    if (const auto* cover = dynamic_cast<const SquareCover*>(board.GetSquare(coveredCell)))
      return cover->IsCovered() ? std::optional(coveredCell) : std::nullopt;
    for (int row = 0; row < kSize; ++row) {
      for (int column = 0; column < kSize; ++column) {
        if (board.GetPiece({row, column}) == piece) return BoardPosition{row, column};
      }
    }
    return std::nullopt;
  }

  int ToCollect() {
    const std::vector<Target>& targets = game.Level().LevelVersion()->LevelTarget()->Targets();
    return targets.empty() ? 0 : targets[0].remaining;
  }

  void Rest() {
    for (int i = 0; i < 2; ++i) {
      game.Frames(50);
      game.Settle();
    }
  }

  static constexpr int kSize = 9;
  TestGame game;
};

TEST_F(BoosterTrialsTest, EachKindTakesItsStrikes) {
  std::unique_ptr<BoosterSmallHammer> hammer;
  const auto aimed = [&](int booster) {
    return [&, booster](BoardPosition cell) {
      game.Aim(booster);
      game.Tap(cell);
    };
  };
  const struct {
    std::string name;
    BoardPosition cell;  // of its own copy, which those before it don't reach
    int strikes;         // with each use
    std::function<void(BoardPosition)> use;
  } kBoosters[] = {
      {"hammer", {0, 4}, 0, [&](BoardPosition cell) { hammer->Execute(cell); }},
      {"bow", {0, 0}, 1, aimed(1)},
      {"potion", {0, 7}, 1, aimed(2)},
      {"dropped bomb",
       {5, 7},
       1,
       [&](BoardPosition cell) {
         CubeOf(*game.Level().Board().GetPiece(cell.Left()))->ConvertToSpecial(CubeSymbol::Bomb);
         game.Tap(cell.Left());
       }},
      {"cars", {4, 2}, 2, aimed(3)},
  };
  std::vector<BoardPosition> cells;
  for (const auto& booster : kBoosters) cells.push_back(booster.cell);

  for (const TriedKind& kind : kTriedKinds) {
    Play(kind, cells);
    hammer = std::make_unique<BoosterSmallHammer>();
    std::vector<const PieceWhorl*> copies;
    for (const BoardPosition cell : cells) copies.push_back(game.Level().Board().GetPiece(cell));
    for (size_t i = 0; i < copies.size(); ++i) {
      const auto& booster = kBoosters[i];
      SCOPED_TRACE(booster.name + " at " + kind.piece + " " + kind.cover);
      const bool isSpared = kind.strikes == 0 || booster.strikes == 0;
      const int uses = isSpared ? 1 : (kind.strikes + booster.strikes - 1) / booster.strikes;
      const int toCollect = ToCollect();
      for (int use = 1; use <= uses; ++use) {
        const std::optional<BoardPosition> place = PlaceOf(copies[i], booster.cell);
        ASSERT_TRUE(place) << "gone before use " << use << "\n" << game.Board();
        booster.use(*place);
        Rest();
        ASSERT_EQ(game.Problems(), "") << game.Board();
        ASSERT_TRUE(game.Level().TakesTaps());
      }
      EXPECT_EQ(PlaceOf(copies[i], booster.cell).has_value(), isSpared) << game.Board();
      EXPECT_EQ(ToCollect(), isSpared || kind.target.empty() ? toCollect : toCollect - 1);
    }
  }
}

}  // namespace
}  // namespace Corvana::Casual
