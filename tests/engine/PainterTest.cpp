/*
 * Paints small scenes into a window and reads the pixels back, to hold Painter and the sprite
 * functions to places, colours and numbers of draw calls. The fixture begins a frame, a test
 * queues shapes, and the first At or See ends the frame and keeps its picture for later reads. A
 * test that paints and reads several frames therefore empties picture in between. Some scenes run
 * through many scales, angles or random values, because seams and rounding errors may show at a
 * few of them only.
 */
#include <gtest/gtest.h>

#include <algorithm>
#include <functional>
#include <random>
#include <string>
#include <utility>
#include <vector>

#include "engine/draw/DrawSprite.h"
#include "engine/draw/Painter.h"
#include "engine/draw/Window.h"
#include "engine/scene/Time.h"

namespace Corvana::Engine {
namespace {

struct Pixel {
  int r, g, b;
  bool operator==(const Pixel&) const = default;
};
std::ostream& operator<<(std::ostream& out, Pixel p) { return out << p.r << ' ' << p.g << ' ' << p.b; }

constexpr Colour kBlack{0, 0, 0, 1}, kWhite{1, 1, 1, 1}, kRed{1, 0, 0, 1};

std::shared_ptr<Texture> TextureOf(int width, int height, std::vector<Colour> pixels) {
  std::vector<uint8_t> bytes;
  for (const Colour& c : pixels) {
    // Colours are multiplied by their alpha before they are rounded: {0, 0.4, 0, 0.5} becomes 0,
    // 51, 0, 128. Channels must lie between 0 and 1, or the cast to a byte fails.
    for (const float channel : {c.r * c.a, c.g * c.a, c.b * c.a, c.a}) {
      bytes.push_back(static_cast<uint8_t>(channel * 255 + 0.5f));
    }
  }
  return Texture::Make(width, height, bytes);
}

// A sprite of a few pixels, each one interface unit large.
Sprite SpriteOf(int width, int height, std::vector<Colour> pixels) {
  Sprite sprite;
  sprite.texture = TextureOf(width, height, std::move(pixels));
  sprite.area = {0, 0, 1, 1};
  sprite.size = {static_cast<float>(width), static_cast<float>(height)};
  return sprite;
}

// A window of 40 x 80 pixels in which one unit is one pixel and (0, 0) lies in the lower left corner.
class PainterTest : public testing::Test {
 protected:
  PainterTest() {
    painter.Begin(40, 80, kBlack);
    View view;
    // With (20, 40) in the middle, half a height of 40 shows y from 0 to 80. The aspect of 0.5
    // makes half the width 20, so x runs from 0 to 40.
    view.eye.origin = {20, 40, -10};
    view.halfHeight = 40;
    view.aspect = 0.5f;
    painter.SetView(view);
  }
  void Fill(Rect box, Colour colour, const Material* material = nullptr) {
    painter.Quad(nullptr, {}, box, {}, Ink(colour, material));
  }
  Pixel At(int x, int y) {  // y upwards
    // An empty picture means that nothing was read yet. A test may queue shapes until its first
    // look; what it queues later stays unseen until picture is emptied.
    if (!picture.width) {
      painter.End();
      picture = window.Picture();
    }
    const uint8_t* pixel = picture.At(x, 79 - y);
    return {pixel[0], pixel[1], pixel[2]};
  }

  // The nearest plain colour: edges are smooth.
  std::string See(int x, int y) {
    const Pixel p = At(x, y);
    constexpr const char* kNames[] = {"black", "red", "green", "yellow", "blue", "purple", "cyan", "white"};
    // Each bright channel adds its bit to the index: (230, 0, 0) gives 1, red, and white gives 1 +
    // 2 + 4 = 7.
    return kNames[(p.r > 127) + (p.g > 127) * 2 + (p.b > 127) * 4];
  }

  Window window{"test", 40, 80};
  Painter painter;
  Bitmap picture;
};

TEST_F(PainterTest, PutsPicturesTheRightWayUp) {
  const Sprite sprite = SpriteOf(2, 2, {kRed, {0, 1, 0, 1}, {0, 0, 1, 1}, kWhite});  // the upper row first
  DrawSprite(painter, sprite, {}, {10, 20, 20, 20}, kWhite);
  EXPECT_EQ(See(12, 38), "red");
  EXPECT_EQ(See(28, 38), "green");
  EXPECT_EQ(See(12, 22), "blue");
  EXPECT_EQ(See(28, 22), "white");
  EXPECT_EQ(See(5, 30), "black");
}

TEST_F(PainterTest, MixesPlainAndAdditiveColoursInOneCall) {
  Material light;
  light.isAdditive = true;
  const View view = painter.CurrentView();
  // The ground is red, 0.4 * 255 = 102, because over black both ways of mixing would look alike.
  painter.Begin(40, 80, {0.4f, 0, 0, 1});
  painter.SetView(view);
  Fill({0, 0, 20, 80}, {0, 0.4f, 0, 0.5f});
  Fill({20, 0, 20, 80}, {0, 0.4f, 0, 0.5f}, &light);
  // At an alpha of 0.5 the plain colour halves the ground to 51 and adds 0.4 * 0.5 * 255 = 51 of
  // green. The additive one adds the same green and leaves the 102.
  EXPECT_EQ(At(10, 10), (Pixel{51, 51, 0}));
  EXPECT_EQ(At(30, 10), (Pixel{102, 51, 0}));
  EXPECT_EQ(painter.Calls(), 1);
}

TEST_F(PainterTest, MaterialsChangeColours) {
  Material grey, pale, dark, blue;
  grey.effectAmount = 1;
  pale.saturation = 0.5f;
  dark.value = 0.6f;
  blue.colour = {0, 0, 1, 1};
  const Material* materials[] = {&grey, &pale, &dark, &blue};
  for (int i = 0; i < 4; ++i) Fill({i * 10.0f, 0, 10, 80}, i == 3 ? kWhite : kRed, materials[i]);
  const auto near = [](Pixel a, Pixel b) {
    return std::abs(a.r - b.r) <= 2 && std::abs(a.g - b.g) <= 2 && std::abs(a.b - b.b) <= 2;
  };
  // Grey keeps the brightness of red, about 0.3 * 255 = 76. Half the saturation lies midway
  // between that and red: (255 + 76) / 2 = 166 and 76 / 2 = 38. A value of 0.6 gives 153.
  EXPECT_TRUE(near(At(5, 5), {76, 76, 76})) << At(5, 5);
  EXPECT_TRUE(near(At(15, 5), {166, 38, 38})) << At(15, 5);
  EXPECT_TRUE(near(At(25, 5), {153, 0, 0})) << At(25, 5);
  EXPECT_TRUE(near(At(35, 5), {0, 0, 255})) << At(35, 5);
}

TEST_F(PainterTest, ClipsAndGoesOnWithoutThem) {
  // The clip spans 10 to 20 and 10 to 30 without the upper bounds: (19, 29) is its last pixel, and
  // y = 30 is already outside.
  painter.SetClip(painter.PixelsOf({10, 10, 10, 20}));
  Fill({0, 0, 40, 80}, kRed);
  painter.SetClip(std::nullopt);
  Fill({30, 0, 10, 80}, kRed);
  EXPECT_EQ(See(10, 10), "red");
  EXPECT_EQ(See(19, 29), "red");
  EXPECT_EQ(See(9, 15), "black");
  EXPECT_EQ(See(15, 30), "black");
  EXPECT_EQ(See(35, 70), "red");
}

TEST_F(PainterTest, MasksByAnotherPicturesAlpha) {
  const auto half = std::make_shared<Sprite>(SpriteOf(2, 1, {{1, 1, 1, 0}, {0, 0, 0, 1}}));
  Placement turned = Placement::Of({20, 40}, Quaternion::Degrees(90.0f), {1, 1, 1});  // its right half looks up now
  // After the turn the opaque half covers y from 40 to 50. Its own colour is black, yet red shows
  // there, as the mask gives its alpha and not its colour.
  painter.SetMask(Mask{half, turned, {-10, -10, 20, 20}});
  Fill({0, 0, 40, 80}, kRed);
  EXPECT_EQ(See(20, 48), "red");
  EXPECT_EQ(See(20, 32), "black");
  EXPECT_EQ(See(20, 52), "black");  // nothing shows outside of the mask
}

TEST_F(PainterTest, AMasksEdgeIsOneLineHoweverWhatItMasksIsCut) {
  const auto mask = std::make_shared<Sprite>(SpriteOf(1, 1, {kWhite}));
  const Sprite light = SpriteOf(1, 1, {kRed});
  const View view = painter.CurrentView();
  for (int i = 0; i < 200; ++i) {
    const float scale = 0.3f + static_cast<float>(i) * 0.0137f;  // of the units: the edges stay on pixels' centres
    const auto box = [&](float x, float y, float width, float height) {
      // Dividing here and multiplying in the placement keeps the mask at 2.5 to 37.5 and 10.5 to
      // 60.5 in every round, apart from rounding. The centres of pixel rows 10 and 60 lie on these
      // edges, where the smallest difference between two cut pieces would show.
      return Rect{x / scale, y / scale, width / scale, height / scale};
    };
    const Placement place{{scale, 0, 0}, {0, scale, 0}, {0, 0, 1}, {}};
    painter.Begin(40, 80, kBlack);
    painter.SetView(view);
    painter.SetMask(Mask{mask, place, box(2.5f, 10.5f, 35, 50)});
    DrawSprite(painter, light, Placement::Of({20, 40}, Quaternion::Degrees(i * 7.0f), {1, 1, 1}), {-70, -70, 140, 140},
               {1, 1, 1, 0.9f});
    painter.SetMask(std::nullopt);
    Fill({8, 0, 9, 40}, kWhite);  // what lies below is cut around them
    Fill({22, 30, 9, 50}, kWhite);
    // Without this, See would go on reading the picture of the round before.
    picture = {};
    int gaps = 0;
    for (int x = 4; x < 36; ++x) {
      // Whether the row on the edge is lit is left open, but it must be the same all along as at x
      // = 4. Columns under the white boxes are skipped.
      gaps += (x < 8 || x >= 17) && See(x, 10) != See(4, 10);
      gaps += (x < 22 || x >= 31) && See(x, 60) != See(4, 60);
    }
    EXPECT_EQ(gaps, 0) << "scale " << scale;
  }
}

TEST_F(PainterTest, RepeatsAndMovesATexture) {
  Sprite strip = SpriteOf(2, 1, {kRed, {0, 0, 1, 1}});
  strip.texture->SetRepeating(true);
  Material material;
  material.textureScale = {2, 1};
  material.textureOffset = {-2.5f, 0};  // half a picture, whatever whole turns it made before
  DrawSprite(painter, strip, {}, {0, 0, 40, 80}, kWhite, &material);
  // Pixel 5 reads the texture at 5.5 / 40 * 2 - 2.5 = -2.225, which repeats as 0.775, in the blue
  // half. Ten units further it is 0.275, which is red.
  EXPECT_EQ(See(5, 5), "blue");
  EXPECT_EQ(See(15, 5), "red");
  EXPECT_EQ(See(25, 5), "blue");
}

TEST_F(PainterTest, StretchesOnlyTheMiddle) {
  Sprite frame = SpriteOf(4, 4, std::vector<Colour>(16, kRed));
  std::vector<uint8_t> blue;
  for (int i = 0; i < 4; ++i) blue.insert(blue.end(), {0, 0, 255, 255});
  frame.texture->Update(1, 1, 2, 2, blue);
  frame.borders = {1, 1, 1, 1};
  // Borders of one pixel become 4 units wide at this scale, and blue takes all between them.
  // Stretched as a whole, each pixel would measure 10 x 20, and both (8, 40) and (31, 70) would be
  // red.
  DrawStretched(painter, frame, {}, {0, 0, 40, 80}, 4, kWhite);
  EXPECT_EQ(See(1, 40), "red");
  EXPECT_EQ(See(8, 40), "blue");
  EXPECT_EQ(See(31, 70), "blue");
  EXPECT_EQ(See(38, 40), "red");
  EXPECT_EQ(See(20, 78), "red");
}

TEST_F(PainterTest, ATurnedFrameHasNoHoles) {
  Sprite frame = SpriteOf(8, 8, std::vector<Colour>(64, kRed));
  frame.borders = {2, 2, 2, 2};
  frame.ink = {{0, 0, 1, 1}};
  const View view = painter.CurrentView();
  int holes = 0;
  for (int i = 0; i < 150; ++i) {
    painter.Begin(40, 80, kBlack);
    painter.SetView(view);
    const Placement turned = Placement::Of({20, 40}, Quaternion::Degrees(i * 0.62f), {1, 1, 1});
    // Borders of 2 * 28 = 56 units leave 8 in the middle, so the seams between the parts run
    // through the window. The sides are 60 from the centre and the window's corners less than 45,
    // so the frame covers the window at every angle.
    DrawStretched(painter, frame, turned, {-60, -60, 120, 120}, 28, kWhite);
    Fill({8, 0, 9, 40}, kWhite);  // what lies below is cut around them
    Fill({22, 30, 9, 50}, kWhite);
    picture = {};
    // This one read ends the frame and fetches the picture. Red and white both have 255 in the
    // first channel, so a lower value is the black ground showing through.
    At(0, 0);
    for (size_t k = 0; k < picture.pixels.size(); k += 4) holes += picture.pixels[k] < 250;
  }
  EXPECT_EQ(holes, 0);
}

TEST_F(PainterTest, ATurnedFrameHidesThePhotographThatEndsWithIt) {
  std::vector<Colour> pixels(64 * 64, {0, 0, 0, 0});
  for (int i = 0; i < 64 * 64; ++i) {
    // The opaque border is 15 pixels wide. The ink strips below take 16, a quarter of 64, so its
    // smoothed inner edge lies within them.
    if (std::min({i % 64, i / 64, 63 - i % 64, 63 - i / 64}) < 15) pixels[i] = kRed;
  }
  Sprite frame = SpriteOf(64, 64, pixels);
  frame.ink = {{0, 0, 1, 0.25f}, {0, 0.75f, 1, 0.25f}, {0, 0.25f, 0.25f, 0.5f}, {0.75f, 0.25f, 0.25f, 0.5f}};
  const Sprite photograph = SpriteOf(1, 1, {{0, 1, 0, 1}});
  Sprite button = SpriteOf(1, 1, {kRed});  // hides a part of both
  button.opaque = {0, 0, 1, 1};
  const View view = painter.CurrentView();
  int holes = 0;
  for (int i = 0; i < 300; ++i) {
    painter.Begin(40, 80, kBlack);
    painter.SetView(view);
    const Placement turned = Placement::Of({20, 40}, Quaternion::Degrees(1 + i * 0.11f), {1, 1, 1});
    // The photograph goes first and ends on the same lines as the frame above it, so green along
    // them means that the two were cut or smoothed differently. The cast gives both pointers one
    // type, as the list requires.
    for (const Sprite* each : {&photograph, static_cast<const Sprite*>(&frame)}) {
      DrawSprite(painter, *each, turned, {-17, -30, 34, 60}, kWhite);
    }
    DrawSprite(painter, button, {}, {0, 0, 40, 30}, kWhite);
    picture = {};
    for (int y = 0; y < 80; ++y) {
      for (int x = 0; x < 40; ++x) {
        // The pixel's centre is turned back into the frame's own coordinates. The border is about
        // 8 units wide at the sides (15 / 64 * 34) and 14 above and below, so beyond 14 and 25 no
        // green belongs.
        const Vec3 at = turned.Undo({static_cast<float>(x) + 0.5f, static_cast<float>(y) + 0.5f});
        const bool isOnFrame = std::abs(at.x) > 14 || std::abs(at.y) > 25;
        holes += isOnFrame && See(x, y) == "green";
      }
    }
  }
  EXPECT_EQ(holes, 0);
}

TEST_F(PainterTest, TilesAndCutsTheLastOnes) {
  const Sprite tile = SpriteOf(2, 1, {kRed, {0, 0, 1, 1}});
  // A tile is 20 x 10 units here, half red and half blue. The second one is cut at 30, after its
  // red half.
  DrawTiled(painter, tile, {}, {0, 0, 30, 80}, 10, kWhite);
  EXPECT_EQ(See(2, 5), "red");
  EXPECT_EQ(See(17, 5), "blue");
  EXPECT_EQ(See(22, 75), "red");
  EXPECT_EQ(See(31, 5), "black");
}

TEST_F(PainterTest, FillsByAmount) {
  struct {
    // The straight ways name where the filling moves to, so half of Right fills the left side. The
    // turning ones start at the top.
    FillWay way;
    float amount;
    std::vector<bool> quarters;  // upper right, lower right, lower left, upper left
  } const cases[] = {{FillWay::Right, 0.5f, {false, false, true, true}},
                     {FillWay::Left, 0.5f, {true, true, false, false}},
                     {FillWay::Up, 0.5f, {false, true, true, false}},
                     {FillWay::Down, 0.5f, {true, false, false, true}},
                     {FillWay::Clockwise, 0.25f, {true, false, false, false}},
                     {FillWay::Clockwise, 0.75f, {true, true, true, false}},
                     {FillWay::Counterclockwise, 0.25f, {false, false, false, true}},
                     {FillWay::Clockwise, 1, {true, true, true, true}},
                     {FillWay::Clockwise, 0, {false, false, false, false}}};
  const Sprite dot = SpriteOf(1, 1, {kRed});
  float y = 0;
  for (const auto& one : cases) {
    // All dots are drawn before the first is read, since reading ends the frame.
    DrawFilled(painter, dot, {}, {0, y, 8, 8}, one.way, one.amount, kWhite);
    y += 8;
  }
  int low = 0;
  for (const auto& one : cases) {
    const std::string found[] = {See(6, low + 5), See(6, low + 2), See(1, low + 2), See(1, low + 5)};
    for (int i = 0; i < 4; ++i) {
      EXPECT_EQ(found[i] == "red", one.quarters[i]) << EnumName(one.way) << ' ' << one.amount << ' ' << i;
    }
    low += 8;
  }
}

TEST_F(PainterTest, ShapesOfAKindShareACallUnlessSomethingLiesBetweenThem) {
  const Sprite one = SpriteOf(1, 1, {kRed}), other = SpriteOf(1, 1, {kWhite});
  for (float y = 0; y < 80; y += 10) {  // a list: beside each picture another one and a plain box
    DrawSprite(painter, one, {}, {0, y, 5, 5}, kWhite);
    // The clip changes in every row, but no shapes overlap, so the eight rows still come down to
    // one call for each of three kinds.
    painter.SetClip(Rect{8, y, 30, 5});
    DrawSprite(painter, other, {}, {10, y, 5, 5}, kWhite);
    Fill({20, y, 5, 5}, kWhite);
    painter.SetClip(std::nullopt);
  }
  painter.End();
  EXPECT_EQ(painter.Calls(), 3);
  // The count goes on from 3. Each of these squares overlaps the one before, and joining the first
  // with the third would hide the red at (15, 15) or the white at (25, 25), so three more calls
  // are needed.
  DrawSprite(painter, other, {}, {0, 0, 20, 20}, kWhite);
  DrawSprite(painter, one, {}, {10, 10, 20, 20}, kWhite);
  DrawSprite(painter, other, {}, {20, 20, 20, 20}, kWhite);
  EXPECT_EQ(See(5, 5), "white");
  EXPECT_EQ(See(15, 15), "red");
  EXPECT_EQ(See(25, 25), "white");
  EXPECT_EQ(painter.Calls(), 6);
}

TEST_F(PainterTest, TilesInARowShareTheirCallsThoughTheyMeetWithinAPixel) {
  const Sprite tile = SpriteOf(1, 1, {kRed}), icon = SpriteOf(1, 1, {kWhite});
  // The edges lie at 0.5, 8, 15.5 and so on, so every other pair of tiles meets inside a pixel
  // row. If that counted as an overlap, a tile could not be drawn before the icon of the row below
  // it.
  for (float y = 0.5f; y < 75; y += 7.5f) {
    DrawSprite(painter, tile, {}, {0, y, 20, 7.5f}, {1, 1, 1, 0.9f});
    DrawSprite(painter, icon, {}, {5, y, 5, 7.5f}, kWhite);
  }
  EXPECT_EQ(See(2, 10), "red");
  EXPECT_EQ(See(7, 10), "white");
  EXPECT_EQ(painter.Calls(), 2);
}

TEST_F(PainterTest, ACallWaitsForALaterOneOfItsKind) {
  const Sprite card = SpriteOf(1, 1, {kRed}), icon = SpriteOf(1, 1, {kWhite});
  // Nothing covers this icon, so it can wait until the card is down and go with the second one,
  // which must lie above the card. In the order given there would be 3 calls.
  DrawSprite(painter, icon, {}, {0, 0, 10, 10}, kWhite);
  DrawSprite(painter, card, {}, {20, 0, 20, 20}, kWhite);
  DrawSprite(painter, icon, {}, {25, 5, 10, 10}, kWhite);
  EXPECT_EQ(See(5, 5), "white");
  EXPECT_EQ(See(22, 2), "red");
  EXPECT_EQ(See(30, 10), "white");
  EXPECT_EQ(painter.Calls(), 2);
}

TEST_F(PainterTest, DrawsMoreThanOneBufferTakes) {
  const Sprite one = SpriteOf(1, 1, {kRed}), other = SpriteOf(1, 1, {kWhite});
  for (int i = 0; i < 20000; ++i) DrawSprite(painter, one, {}, {0, 0, 1, 1}, kWhite);
  DrawSprite(painter, other, {}, {30, 0, 5, 5}, kWhite);
  EXPECT_EQ(See(0, 0), "red");
  EXPECT_EQ(See(32, 2), "white");
}

// Each scene is painted twice: as a whole, and shape by shape, when nothing can be left out or put together.
TEST(FramePlan, LeavesOutOnlyWhatNobodySees) {
  constexpr int kWidth = 200, kHeight = 400;
  const Window window("test", kWidth, kHeight);
  Painter painter;
  // The fixed seed lets a failing scene be repeated. One more or less call of below changes
  // everything drawn after it.
  std::mt19937 dice(7);
  const auto below = [&](float most) { return std::uniform_real_distribution<float>(0, most)(dice); };
  const auto isOnceIn = [&](float times) { return below(times) < 1; };

  std::vector<Colour> pixels(64 * 64, {0.2f, 0.6f, 0.3f, 0.5f});
  for (int y = 8; y < 56; ++y) {
    for (int x = 16; x < 60; ++x) pixels[y * 64 + x] = {x / 64.0f, y / 64.0f, 0.5f, 1};
  }
  const auto card = std::make_shared<Sprite>(SpriteOf(64, 64, pixels));
  // The opaque part is declared one pixel smaller on each side, x from 17 to 58 instead of 16 to
  // 59. Smoothing mixes the outermost pixels with the half transparent rim, and what shines
  // through there must still be painted.
  card->opaque = {17 / 64.0f, 9 / 64.0f, 42 / 64.0f, 46 / 64.0f};
  const auto isInked = [](int x, int y) { return x % 7 > 0 && y % 7 > 0 && (x + y) % 4 == 0; };  // nothing at the edge
  std::vector<Colour> diagonals(64 * 64, {0, 0, 0, 0});  // in boxes of 8 pixels, between gaps
  for (int i = 0; i < 64 * 64; ++i) {
    if (isInked(i % 64 / 8, i / 64 / 8)) diagonals[i] = {0.3f, 0.1f, 0.5f, 0.6f};
  }
  const auto rays = std::make_shared<Sprite>(SpriteOf(64, 64, diagonals));
  for (int i = 0; i < 64; ++i) {
    if (!isInked(i % 8, i / 8)) continue;
    // The box at (24, 8) gets ink from 23 to 33 and from 7 to 17, in shares of 64.
    const int x = i % 8 * 8, y = i / 8 * 8, left = std::max(0, x - 1), top = std::max(0, y - 1);  // it is smoothed
    rays->ink.push_back(
        {left / 64.0f, top / 64.0f, (std::min(64, x + 9) - left) / 64.0f, (std::min(64, y + 9) - top) / 64.0f});
  }
  Material grey, light;
  grey.saturation = 0.3f;
  light.isAdditive = true;
  View flat, deep;
  flat.aspect = deep.aspect = 0.5f;
  flat.halfHeight = 40;
  flat.eye.origin = {20, 40, -10};
  deep.isPerspective = true;
  deep.halfHeight = 0.5f;
  deep.eye = Placement::Of({20, 40, -80}, Quaternion::Degrees(Vec3{10, 20, 0}), {1, 1, 1});

  float fills = 0, fillsApart = 0;
  int calls = 0, callsApart = 0;
  for (int scene = 0; scene < 40; ++scene) {
    // All random values are drawn before a shape is stored and are copied into it, so both
    // paintings get the same scene. The sprites are shared instead, which lets the ink of rays
    // change between the two.
    std::vector<std::function<void()>> shapes;
    for (int i = 0; i < 12; ++i) {
      const float turned = isOnceIn(5) ? below(360) : 0, mirrored = isOnceIn(5) ? -1 : 1;
      const Placement place =
          Placement::Of({below(40), below(80)}, Quaternion::Degrees(turned), {mirrored * (0.5f + below(1)), 1, 1});
      const Rect box{-below(25), -below(40), 10 + below(30), 10 + below(60)};
      const Colour colour{below(1), below(1), below(1), isOnceIn(2) ? 1 : below(1)};
      const auto clip = isOnceIn(4) ? std::optional(Rect{below(100), below(200), 75, 133.3f}) : std::nullopt;
      const auto mask = isOnceIn(4) ? std::optional(Mask{card, place, box}) : std::nullopt;
      const Material* look = isOnceIn(6) ? &grey : isOnceIn(6) ? &light : nullptr;
      const View view = isOnceIn(6) ? deep : flat;
      const bool isPicture = isOnceIn(2);
      const auto picture = turned != 0 && isOnceIn(2) ? rays : card;  // upright, its boxes may not overlap
      shapes.push_back([=, &painter] {
        painter.SetView(view);
        painter.SetClip(clip);
        painter.SetMask(mask);
        if (isPicture) return DrawSprite(painter, *picture, place, box, colour, look);
        painter.Quad(nullptr, place, box, {}, Ink(colour, look));
      });
    }
    const auto endFrame = [&](float& allFills, int& allCalls) {
      painter.End();
      allFills += painter.Fills();
      allCalls += painter.Calls();
    };
    painter.Begin(kWidth, kHeight, kBlack);
    // Without its ink, rays is painted whole, gaps included, as the measure for the second
    // painting, before which it gets the ink back.
    const std::vector<Rect> ink = std::exchange(rays->ink, {});
    for (const auto& shape : shapes) {
      shape();
      // Ending after each shape leaves nothing to join or hide, while the picture keeps growing,
      // since Begin came before the loop.
      endFrame(fillsApart, callsApart);
    }
    const Bitmap apart = window.Picture();
    rays->ink = ink;
    painter.Begin(kWidth, kHeight, kBlack);
    for (const auto& shape : shapes) shape();
    endFrame(fills, calls);
    const Bitmap together = window.Picture();
    int others = 0;
    for (size_t i = 0; i < apart.pixels.size(); i += 4) {
      const auto differs = [&](size_t k) { return std::abs(apart.pixels[i + k] - together.pixels[i + k]) > 2; };
      others += differs(0) || differs(1) || differs(2);
    }
    EXPECT_LE(others, 2) << "scene " << scene;  // of 80,000 pixels: on a slanting edge that was cut
  }
  // Equal pictures alone would also satisfy a painter that leaves nothing out.
  EXPECT_LT(fills, 0.8f * fillsApart);
  EXPECT_LT(calls, callsApart);

  painter.Begin(kWidth, kHeight, kBlack);
  painter.SetView(flat);
  // Its sides lie 50 units from the centre, outside the window at any angle, so painted whole it
  // would fill the entire screen.
  DrawSprite(painter, *rays, Placement::Of({20, 40}, Quaternion::Degrees(20), {1, 1, 1}), {-50, -50, 100, 100}, kWhite);
  painter.End();
  EXPECT_LT(painter.Fills(), 0.6f);  // three quarters of it are gaps
  painter.Begin(kWidth, kHeight, kBlack);
  painter.SetView(flat);
  painter.Quad(nullptr, {}, {0, 0, 40, 80}, {}, Ink(kRed));
  painter.End();
  EXPECT_EQ(painter.Fills(), 0);  // the screen is cleared with it
}

TEST_F(PainterTest, APictureReadOnDemandGivesItsPixelsBackAndReadsThemAgain) {
  constexpr int kSide = 2048;  // 16 MB
  std::vector<std::shared_ptr<Texture>> textures;
  for (int i = 0; i < 5; ++i) {
    textures.push_back(Texture::OnDemand(kSide, kSide, [] { return std::string(size_t{4} * kSide * kSide, '\xff'); }));
  }
  const auto draw = [&](size_t first, size_t count) {
    Time::Advance(0.02);
    for (size_t i = first; i < first + count; ++i) painter.Quad(textures[i], {}, {0, 0, 5, 5}, {0, 0, 1, 1}, kWhite);
    painter.End();
  };
  const auto isThere = [&](size_t i) { return textures[i]->Handle() != 0; };
  // Each frame shows one texture, and together they would take 80 MB. The one unseen for longest
  // has lost its handle by the end and must be read again when it is next drawn.
  for (size_t i = 0; i < textures.size(); ++i) draw(i, 1);
  EXPECT_FALSE(isThere(0));
  EXPECT_TRUE(isThere(3) && isThere(4));
  draw(0, 1);
  EXPECT_TRUE(isThere(0));
  draw(0, 5);
  for (size_t i = 0; i < textures.size(); ++i) EXPECT_TRUE(isThere(i)) << "nothing that is on the screen goes";
  EXPECT_EQ(See(2, 2), "white");
}

TEST_F(PainterTest, WhatLiesOutsideTheScreenIsNotReadAtAll) {
  const auto unread = Texture::OnDemand(1, 1, [] { return std::string(4, '\xff'); });
  // This box lies beyond the window's 40 units, the next one inside the window but beyond the
  // clip. The third reaches one unit into the clip, which is enough.
  painter.Quad(unread, {}, {50, 0, 5, 5}, {0, 0, 1, 1}, kWhite);
  painter.SetClip(Rect{0, 0, 10, 10});
  painter.Quad(unread, {}, {20, 0, 5, 5}, {0, 0, 1, 1}, kWhite);
  painter.BringTextures();
  EXPECT_FALSE(unread->Handle());
  painter.Quad(unread, {}, {9, 0, 5, 5}, {0, 0, 1, 1}, kWhite);
  painter.BringTextures();
  EXPECT_TRUE(unread->Handle());
}

TEST(Window, TakesAnotherSizeInFullScreenToo) {
  const Window window("test", 60, 20);
  Window::SetFullScreen(true);
  Window::Resize(90, 160);
  EXPECT_TRUE(Window::IsFullScreen());
  EXPECT_EQ(window.Width(), 90);
  EXPECT_EQ(window.Height(), 160);
}

TEST(Window, MayBeOpenedAgain) {
  auto first = std::make_unique<Window>("test", 40, 80);
  EXPECT_THROW(Window("second", 10, 10), GameError);
  const auto old = Texture::Make(1, 1);
  Painter painter;
  painter.Begin(40, 80, kRed);
  painter.Quad(old, {}, {}, {}, {});
  painter.End();
  // Textures lose their handles with the window, but the Texture and the Painter live on and have
  // to work with the next one.
  first.reset();
  EXPECT_EQ(old->Handle(), 0u);

  const Window second("test", 60, 20);
  EXPECT_EQ(old->Handle(), 0u);
  painter.Begin(60, 20, kBlack);
  painter.Quad(nullptr, {}, {-100, -100, 200, 200}, {}, Ink(kRed));
  painter.End();
  const Bitmap picture = second.Picture();
  ASSERT_EQ(picture.width, 60);
  EXPECT_EQ(picture.At(59, 19)[0], 255);
  old->Update(0, 0, 1, 1, std::vector<uint8_t>(4, 255));  // filled again, it shows again
  EXPECT_NE(old->Handle(), 0u);
}

TEST(Texture, TakesPicturesFromFiles) {
  Bitmap drawn{2, 1, {128, 0, 0, 128, 0, 255, 0, 255}};
  const std::string file = WritePng(drawn);
  EXPECT_EQ(ReadImage(file).pixels, drawn.pixels);
  const auto texture = Texture::FromImage(file);  // there is no window
  EXPECT_EQ(texture->Width(), 2);
  EXPECT_EQ(texture->Handle(), 0u);
  EXPECT_THROW(Texture::FromImage("nonsense"), FormatError);
  EXPECT_THROW(Texture::Make(3, 1)->SetRepeating(true), ArgumentError);
  // Two columns from x = 1 would end at 3, in a texture 2 wide.
  EXPECT_THROW(texture->Update(1, 0, 2, 1, drawn.pixels), ArgumentError);
}

}  // namespace
}  // namespace Corvana::Engine
