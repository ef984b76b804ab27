// What the player must be able to tell apart on the board, in pictures of the running game.
#include <gtest/gtest.h>

#include <algorithm>
#include <array>
#include <cmath>

#include "board/PieceSharedBehavior.h"
#include "engine/base/Text.h"
#include "engine/draw/DrawList.h"
#include "engine/draw/Window.h"
#include "tests/level/TestGame.h"

namespace Corvana::Casual {
namespace {

using Colours = std::array<float, 3>;

// How much of the red, green and blue light each of the three becomes. One person in twelve lacks one of them.
struct Eyes {
  // Goes only into the failure message, so a reader learns which eyes could not tell two cubes
  // apart.
  const char* lack;
  // One row per seen channel, holding the weights of the incoming red, green and blue. In the
  // coloured sets each row adds up to about 1, so that white stays white: for "red" the first row
  // gives 0.152 + 1.053 - 0.205 = 1.
  std::array<Colours, 3> mix;
};
// The first entry changes nothing and is picked by index for normal sight, so it has to stay
// first. The last has three equal rows, which leaves only brightness to tell things apart.
constexpr Eyes kAllEyes[] = {
    {"nothing", {{{1, 0, 0}, {0, 1, 0}, {0, 0, 1}}}},
    {"red", {{{0.152f, 1.053f, -0.205f}, {0.115f, 0.786f, 0.099f}, {-0.004f, -0.048f, 1.052f}}}},
    {"green", {{{0.367f, 0.861f, -0.228f}, {0.280f, 0.673f, 0.047f}, {-0.012f, 0.043f, 0.969f}}}},
    {"blue", {{{1.256f, -0.077f, -0.179f}, {-0.078f, 0.931f, 0.148f}, {0.005f, 0.691f, 0.304f}}}},
    {"all colours", {{{0.213f, 0.715f, 0.072f}, {0.213f, 0.715f, 0.072f}, {0.213f, 0.715f, 0.072f}}}}};

// A test sets up a board with Play, may change single pieces through ViewAt, and then calls
// TakePicture. LookOf reads from that stored picture and not from the running game, so changes
// made later stay unseen until another picture is taken.
class LooksTest : public testing::Test {
 protected:
  using Look = std::vector<Colours>;  // of a cell, in light

  void Play(std::string_view board) { game.Play("moves 9\nrefill 1 2\nstars 1 2 3\nboard\n" + std::string(board)); }
  PieceSharedBehavior& ViewAt(BoardPosition cell) { return *game.Level().Board().GetPiece(cell)->SharedBehavior(); }

  void TakePicture() {
    painter.Begin(window.Width(), window.Height(), {});
    DrawScene(painter, list);
    painter.End();
    picture = window.Picture();
  }

  // Reads 64 by 64 pixels around the middle of the cell, in the same order for every cell, so that
  // index i means the same spot in two looks. The picture counts its rows from the opposite edge
  // to PixelsOf, hence the subtraction from its height.
  Look LookOf(BoardPosition cell) const {
    constexpr int kHalf = 32;  // without the gaps between cells
    constexpr float kGamma = 2.2f;
    const Vec2 middle = RunningLevel::PixelsOf(cell);
    Look look;
    for (int y = -kHalf; y < kHalf; ++y) {
      for (int x = -kHalf; x < kHalf; ++x) {
        const uint8_t* pixel =
            picture.At(static_cast<int>(middle.x) + x, picture.height - static_cast<int>(middle.y) + y);
        Colours light;
        // Channel values are stored with gamma, while the mixing of colours holds only for light.
        // A stored 128 becomes about 0.22 and not 0.5.
        for (size_t i = 0; i < 3; ++i) light[i] = std::pow(static_cast<float>(pixel[i]) / 255, kGamma);
        look.push_back(light);
      }
    }
    return look;
  }

  // The share of the cell in which these eyes see a clear difference.
  static float Difference(const Look& one, const Look& other, const Eyes& eyes) {
    constexpr float kClear = 0.2f, kGamma = 2.2f;
    // Weights can be negative: pure blue light gives -0.205 in the first row of "red". Without the
    // clamp, the fractional power of a negative number would be NaN, and a comparison with NaN
    // would never count as a difference.
    const auto seen = [&](const Colours& light, const Colours& mix) {
      return std::pow(std::clamp(light[0] * mix[0] + light[1] * mix[1] + light[2] * mix[2], 0.0f, 1.0f), 1 / kGamma);
    };
    int different = 0;
    for (size_t i = 0; i < one.size(); ++i) {
      // A pixel counts once, however many of its channels differ, so the share can't exceed 1.
      different += std::ranges::any_of(
          eyes.mix, [&](const Colours& mix) { return std::abs(seen(one[i], mix) - seen(other[i], mix)) > kClear; });
    }
    return static_cast<float>(different) / static_cast<float>(one.size());
  }

  Window window{"looks", 720, 1280};
  TestGame game;
  Painter painter;
  DrawList list;
  Bitmap picture;
};

TEST_F(LooksTest, CubesOfTwoColoursDifferInShapeWhateverTheyPromise) {
  constexpr CubeSymbol kSymbols[] = {CubeSymbol::Default, CubeSymbol::Blast, CubeSymbol::Bomb, CubeSymbol::Lightning};
  Play("  1 2 3 4 5 6\n  1 2 3 4 5 6\n  1 2 3 4 5 6\n  1 2 3 4 5 6");
  // The row picks the symbol, so a row shows one promise in all six colours and only colours are
  // compared within it.
  for (int row = 0; row < 4; ++row) {
    for (int column = 0; column < 6; ++column) ViewAt({row, column}).SetSymbol(kSymbols[row]);
  }
  TakePicture();
  // Gathers every failing pair instead of stopping at the first, so that one run shows the whole
  // extent of a problem.
  std::string alike;
  for (const Eyes& eyes : kAllEyes) {
    for (int row = 0; row < 4; ++row) {
      for (int one = 0; one < 6; ++one) {
        for (int other = one + 1; other < 6; ++other) {
          // Of 4096 pixels, at least 123 must differ clearly.
          if (Difference(LookOf({row, one}), LookOf({row, other}), eyes) > 0.03f) continue;
          alike += FormatIndexed("colours {0} and {1} with promise {2} for who lacks {3}\n", one + 1, other + 1, row,
                                 eyes.lack);
        }
      }
    }
  }
  EXPECT_EQ(alike, "");
}

TEST_F(LooksTest, WhatIceAndChainsHoldIsSeen) {
  // Rows count from the bottom: the last line of this text is row 0, with two layers of ice, and
  // the first is row 3, with the free pieces.
  Play(R"(
  specialBomb    specialBlastVertical     specialBlastHorizontal     specialLightning1     teddy      lightBulb-0
  chain-bomb     chain-blast-vertical     chain-blast-horizontal     chain-lightning-red   chain-bear chain-lightBulb-0
  iceCube-1-bomb iceCube-1-blast-vertical iceCube-1-blast-horizontal iceCube-1-lightning-1 iceCube-1-empty 2
  iceCube-2-bomb iceCube-2-blast-vertical iceCube-2-blast-horizontal iceCube-2-lightning-1 iceCube-2-empty 3)");
  TakePicture();
  const Eyes& eyes = kAllEyes[0];
  // The least difference among all pairs of a row. It starts at 1, the largest possible share.
  const auto leastDifference = [&](int row, int columns) {
    float least = 1;
    for (int one = 0; one < columns; ++one) {
      for (int other = one + 1; other < columns; ++other)
        least = std::min(least, Difference(LookOf({row, one}), LookOf({row, other}), eyes));
    }
    return least;
  };
  EXPECT_GT(leastDifference(2, 6), 0.38f) << "in chains";
  // Only five columns here, as the sixth holds a plain cube in both rows of ice.
  EXPECT_GT(leastDifference(1, 5), 0.2f) << "in ice";
  EXPECT_GT(leastDifference(0, 5), 0.2f) << "in two layers of ice";
  for (int column = 0; column < 6; ++column) {
    // Each column has the same piece in chains in row 2 and free in row 3, so what differs is the
    // chain. It must change enough to be noticed and leave enough of the piece to be recognised.
    const float byChains = Difference(LookOf({2, column}), LookOf({3, column}), eyes);
    EXPECT_GT(byChains, 0.1f) << column << " looks free";
    EXPECT_LT(byChains, 0.6f) << column << " is hidden";
  }
}

}  // namespace
}  // namespace Corvana::Casual
