/*
 * Checks how text with marks is measured, wrapped, shrunk, hit and drawn. The fixture names the
 * asset folders before a test makes a layout, and its Of builds layouts from a text, a style and a
 * box. Expected values often come from laying out simpler texts, so that they needn't repeat the
 * measures of the typeface. The tests near the end open a window, draw the quads of a layout
 * through a Painter and look at the pixels.
 */
#include <gtest/gtest.h>

#include <algorithm>
#include <map>

#include "engine/Frame.h"
#include "engine/assets/Library.h"
#include "engine/base/Files.h"
#include "engine/base/Palette.h"
#include "engine/draw/Painter.h"
#include "engine/draw/Window.h"
#include "engine/text/TextLayout.h"
#include "tests/engine/TestErrors.h"

namespace Corvana::Engine {
namespace {

// Gives the layouts sprites made in the test instead of ones from files.
struct Sprites : AssetSource {
  std::map<std::string, std::shared_ptr<const Sprite>, std::less<>> all;
  std::shared_ptr<const void> Load(const std::type_info& kind, std::string_view name) override {
    const auto found = all.find(name);
    return kind == typeid(Sprite) && found != all.end() ? found->second : nullptr;
  }
};

class TextLayoutTest : public testing::Test {
 protected:
  TextLayoutTest() { Files::SetFolders("assets", "player"); }
  // The Library is shared by the whole program, so what one test opened must not be left to the
  // next.
  ~TextLayoutTest() override { Library::Clear(); }

  // The default box is wide enough to keep the short texts of these tests on one line unless they
  // hold a break.
  static TextLayout Of(std::string_view text, TextStyle style = {}, Vec2 box = {1000, 100}) {
    TextLayout layout;
    layout.SetText(text);
    layout.SetStyle(style);
    layout.SetBox(box);
    return layout;
  }
  static float Width(std::string_view text) { return Of(text).Size().x; }
};

TEST_F(TextLayoutTest, MarksChangeWhatTheyEnclose) {
  TextStyle bold, large;
  bold.weight = FontWeight::Bold;
  large.size = 64;
  EXPECT_FLOAT_EQ(Width("<b>Anna</b>"), Of("Anna", bold).Size().x);
  EXPECT_FLOAT_EQ(Width("<size=64>Anna</size>"), Of("Anna", large).Size().x);
  // The end of the inner size brings back 64 for "c", not the default size, which only "d" has.
  EXPECT_FLOAT_EQ(Width("<size=64>a<size=20>b</size>c</size>d"),
                  Width("<size=64>a</size>") + Width("<size=20>b</size>") + Width("<size=64>c</size>") + Width("d"));
  // A mark may end before one that began later.
  EXPECT_FLOAT_EQ(Width("<b>a<size=64>b</b>c</size>"),
                  Width("<b>a</b>") + Width("<size=64><b>b</b></size>") + Width("<size=64>c</size>"));

  TextLayout colours = Of("a<color=#00A833>b</color><color #FE2B6E>c</color><color=plum>d</color>e");
  // The outer letters lie in no mark and keep the style's own colour, which equals a default
  // Colour. The three between try a value after "=", a value after a space and a name from the
  // palette.
  const Colour expected[] = {{}, *ParseColour("#00A833"), *ParseColour("#FE2B6E"), PaletteColour("plum"), {}};
  ASSERT_EQ(colours.Quads().size(), 5u);
  for (size_t i = 0; i < 5; ++i) EXPECT_EQ(colours.Quads()[i].colour, expected[i]) << i;

  TextLayout raised = Of("x<voffset=0.5em>x</voffset>");
  // The default size is 32, so half an em is 16. The difference is positive because y grows
  // upwards.
  EXPECT_FLOAT_EQ(raised.Quads()[1].place.y - raised.Quads()[0].place.y, 16);
}

TEST_F(TextLayoutTest, WhatIsNoMarkStandsAsWritten) {
  // The numbers count quads, and a space has none: "3 < 4" gives 3. A mark with a value that can't
  // be read is shown letter by letter, while an end mark that closes nothing vanishes, so "</b>a"
  // gives 1.
  const std::pair<const char*, size_t> texts[] = {
      {"3 < 4", 3}, {"<3", 2}, {"<wow>", 5}, {"<size=big>", 10}, {"<color=nice>", 12}, {"a<", 2}, {"</b>a", 1},
  };
  for (const auto& [text, letters] : texts) EXPECT_EQ(Of(text).Quads().size(), letters) << text;
}

TEST_F(TextLayoutTest, LettersAreSpacedInPairsAndFoundInEveryFile) {
  // The pair is set closer than its two letters would stand alone.
  EXPECT_LT(Width("AV"), Width("A") + Width("V"));
  // This Thai letter stands for one that no font file holds, so its width is that of the box shown
  // instead. A letter with another width was therefore found in one of the files.
  const float box = Width("ก");
  EXPECT_GT(box, 0);
  for (const char* letter : {"Ł", "Ж", "Σ", "山", "김", "∞"}) {
    EXPECT_NE(Width(letter), box) << letter;
    EXPECT_FLOAT_EQ(Width(letter + std::string("ก")), Width(letter) + box) << letter;
  }
}

TEST_F(TextLayoutTest, HebrewAndArabicNamesAreReadFromTheRight) {
  const std::string name = "נועה כהן 7";
  std::vector<PlacedGlyph> glyphs;
  Font::Of(FontWeight::Bold).Place(name, glyphs);
  ASSERT_EQ(glyphs.size(), 10u);
  // Glyphs are listed from left to right, and `at` is the byte where the letter begins in the
  // text. The eight places of the Hebrew words are reversed, so the last letter comes first and
  // the first one is glyph 7. The digit stays at the right end as glyph 9.
  EXPECT_EQ(glyphs[0].at, name.find("ן"));
  EXPECT_EQ(glyphs[7].at, 0u);
  EXPECT_EQ(glyphs[9].at, name.find('7'));
  EXPECT_NE(Width("ععع"), 3 * Width("ع"));  // its letters are joined
}

TEST_F(TextLayoutTest, BreaksLinesToAWidth) {
  const float line = Of("x").Size().y;
  const float word = Width("wordy");
  // The width is exactly that of one "wordy". Spaces at a break take neither width nor a line, a
  // closing line break opens an empty line, and a word that is too long is split. In "wordy-wordy"
  // the hyphen no longer fits beside its word, which makes three lines.
  const std::pair<const char*, int> texts[] = {
      {"wordy wordy", 2},
      {"wordy    wordy", 2},
      {"wordy\nwordy", 2},
      {"wordy<br><br>wordy", 3},
      {"wordy\n", 2},
      {"wordywordywordy", 3},
      {"", 0},
      {"wordy-wordy", 3},
  };
  for (const auto& [text, lines] : texts) {
    const Vec2 size = Of(text).SizeWithin(word);
    EXPECT_FLOAT_EQ(size.y, line * static_cast<float>(lines)) << text;
    EXPECT_LE(size.x, word + 0.01f) << text;
  }
  // A box set to the measured width is the tightest case: a rounding error in the sum of the
  // widths would push the last word to a second line.
  TextLayout text = Of("a text that just fits its own width");
  EXPECT_FLOAT_EQ(text.SizeWithin(text.Size().x).y, line);

  // Else a box that is fitted to a price with a space in it holds only its first word.
  TextStyle unwrapped;
  unwrapped.wraps = false;
  EXPECT_FLOAT_EQ(Of("wordy wordy", unwrapped).SizeWithin(word).x, Width("wordy wordy"));
}

TEST_F(TextLayoutTest, CentredLinesAreAboutAsLong) {
  // The box below holds three of the four letters. Filling each line gives 3 and 1, as on the
  // left, while centred text is evened out to 2 and 2.
  const std::pair<TextAcross, int> sides[] = {{TextAcross::Centre, 2}, {TextAcross::Left, 3}};
  for (const auto& [across, wordsOnTheFirstLine] : sides) {
    TextStyle style;
    style.across = across;
    TextLayout text = Of("x x x x", style, {Width("x x x") + 1, 200});
    ASSERT_EQ(text.Quads().size(), 4u);
    const float top = text.Quads()[0].place.y;
    // All letters are the same, so those on the first line share exactly the same y.
    EXPECT_EQ(std::ranges::count_if(text.Quads(), [&](const TextQuad& quad) { return quad.place.y == top; }),
              wordsOnTheFirstLine);
  }
}

TEST_F(TextLayoutTest, ShrinksToItsBoxButNoFurtherThanAllowed) {
  TextStyle style;
  style.size = 60;
  style.smallestSize = 20;
  // A text that fits keeps its size.
  EXPECT_FLOAT_EQ(Of("Hi", style, {300, 80}).ShownSize(), 60);
  TextLayout shrunk = Of("Congratulations to you", style, {300, 80});
  EXPECT_LT(shrunk.ShownSize(), 60);
  EXPECT_GT(shrunk.ShownSize(), 20);
  for (const TextQuad& quad : shrunk.Quads()) {
    // Quads may stick out of the box by up to 2 units on either side.
    EXPECT_GE(quad.place.x, -2);
    EXPECT_LE(quad.place.x + quad.place.width, 302);
  }
  // Even at 20 the text is too large for this box, but the smallest size holds.
  EXPECT_FLOAT_EQ(Of("Congratulations to you", style, {30, 10}).ShownSize(), 20);
}

TEST_F(TextLayoutTest, LinksAreHitOnEachOfTheirLines) {
  TextStyle style;
  style.across = TextAcross::Left;
  style.down = TextDown::Top;
  TextLayout text = Of("Read <link=\"terms\">the terms\nof use</link> now", style, {600, 200});
  // The text has two lines, so half its height is one. Taking "t" away from "Read t" leaves the
  // place where the link begins, with the space before it counted in.
  const float line = text.Size().y / 2, before = Width("Read t") - Width("t");
  // The box is 200 high with y growing upwards, so the first line's middle is half a line below
  // 200 and the second's one and a half. Two units to either side of the link's start tell a miss
  // from a hit.
  EXPECT_EQ(text.LinkAt({before - 2, 200 - line / 2}), "");
  EXPECT_EQ(text.LinkAt({before + 2, 200 - line / 2}), "terms");
  EXPECT_EQ(text.LinkAt({2, 200 - line * 1.5f}), "terms");
  EXPECT_EQ(text.LinkAt({Width("of use n"), 200 - line * 1.5f}), "");
}

TEST_F(TextLayoutTest, SpritesAndEmojiStandInTheLine) {
  const auto sprites = std::make_shared<Sprites>();
  // `<sprite=0>` is looked up as "text-0", and an emoji under the hexadecimal number of its first
  // code point. All three sprites have the same shape, so one width serves for all the
  // comparisons.
  for (const char* name : {"text-0", "coin", "emoji-1f469"}) {
    Sprite sprite;
    sprite.size = {20, 10};
    sprite.texture = Texture::Make(2, 1);
    sprites->all[name] = std::make_shared<Sprite>(sprite);
  }
  Library::Open(sprites);
  const float wide = Width("<sprite=0>");
  EXPECT_GT(wide, 32);
  EXPECT_FLOAT_EQ(Width("a<sprite=coin>b"), Width("a") + wide + Width("b"));
  // A sprite that isn't there takes no room, but it is logged, which would fail the test without
  // this line.
  ExpectError("no asset none");
  EXPECT_EQ(Width("<sprite=none>"), 0);
  EXPECT_GT(Width("💕"), 32);                        // without a sprite, from the typeface for emoji
  EXPECT_FLOAT_EQ(Width("👩🏽‍🚀"), wide);  // one picture, whatever it is joined from
  // The variation selector that follows the heart adds no width.
  EXPECT_FLOAT_EQ(Width("a❤️b"), Width("a") + Width("❤") + Width("b"));
}

TEST_F(TextLayoutTest, HugeLettersAreStretchedNotDrawn) {
  TextLayout text = Of("<size=9000>H</size>");
  ASSERT_EQ(text.Quads().size(), 1u);
  const TextQuad& letter = text.Quads()[0];
  // A capital is about 0.7 of the size high, and 0.7 * 9000 is 6300.
  EXPECT_NEAR(letter.place.height, 6300, 200);
  // The area is a share of the texture, so times the texture's height it gives the rows of pixels
  // behind the letter: at most 1024, however large it is shown.
  EXPECT_LE(letter.area.height * static_cast<float>(letter.texture->Height()), 1024);
  // Such a size isn't accepted, so the mark's 11 characters are shown as text.
  EXPECT_EQ(Of("<size=1e30>").Quads().size(), 11u);
}

TEST_F(TextLayoutTest, IsDrawnAnewForANewWindow) {
  TextLayout text = Of("Hello");
  // The layout is older than both windows and outlives the first. Each time, its texture must have
  // a handle in the window then open.
  for (int context = 0; context < 2; ++context) {
    const Window window("test", 40, 40);
    EXPECT_NE(text.Quads()[0].texture->Handle(), 0u);
  }
}

// So many letters that the textures are full time and again: what stays on the screen isn't touched, and what comes
// back to it shows the right letters.
TEST_F(TextLayoutTest, KeepsItsLettersWhileOthersComeAndGo) {
  const Window window("test", 200, 60);
  Painter painter;
  View view;
  // Looking at the middle with half the height as the view makes one unit one pixel, with 0, 0 in
  // a corner, so the boxes of 200 by 60 below fill the picture.
  view.eye.origin = {100, 30, -10};
  view.halfHeight = 30;
  view.aspect = 200.0f / 60;
  const auto draw = [&](TextLayout& text) {
    painter.Begin(200, 60, {0, 0, 0, 1});
    painter.SetView(view);
    for (const TextQuad& quad : text.Quads()) painter.Quad(quad.texture, {}, quad.place, quad.area, Ink(quad.colour));
    painter.End();
    return window.Picture().pixels;
  };
  TextLayout stays = Of("stays", {}, {200, 60}), returns = Of("returns", {}, {200, 60});
  const auto stayed = draw(stays), returned = draw(returns);
  // Three letters in 200 sizes are 600 different pictures. "stays" is drawn in every round,
  // whereas "returns" isn't drawn again until the end, when its letters may have had to give way.
  for (int size = 200; size < 400; ++size) {
    Frame::Run(0.02);
    TextLayout others = Of("<size=" + std::to_string(size) + ">WM@</size>");
    EXPECT_EQ(others.Quads().size(), 3u);
    // Compared inside ASSERT_TRUE, so that a failure doesn't print thousands of pixel values.
    ASSERT_TRUE(draw(stays) == stayed) << size;
  }
  EXPECT_TRUE(draw(returns) == returned);
}

// A page of all that text can do, on three screens. The pictures stay beside the test, to be looked at.
class TextPageTest : public TextLayoutTest, public testing::WithParamInterface<float> {
 protected:
  static constexpr Vec2 kPage{720, 900};

  void Strip(Rect box, const char* colour) { painter.Quad(nullptr, {}, box, {}, Ink(PaletteColour(colour))); }
  // The layout works from its own corner, and `corner` moves its quads to the box on the page. The
  // sharpness is the factor by which the window is larger than the page.
  void Show(Rect box, std::string_view text, const TextStyle& style) {
    TextLayout layout = Of(text, style, box.Size());
    layout.SetSharpness(GetParam());
    Placement corner;
    corner.origin = {box.x, box.y};
    for (const TextQuad& quad : layout.Quads()) {
      painter.Quad(quad.texture, corner, quad.place, quad.area, Ink(quad.colour));
    }
  }

  // Declared before the painter, so that it is opened first and closed last.
  Window window{"test", static_cast<int>(kPage.x* GetParam()), static_cast<int>(kPage.y* GetParam())};
  Painter painter;
};

TEST_P(TextPageTest, ShowsAllStyles) {
  View view;
  // The view covers the page exactly, so places are given in units from its lower left corner on
  // each of the screens.
  view.eye.origin = {kPage.x / 2, kPage.y / 2, -10};
  view.halfHeight = kPage.y / 2;
  view.aspect = kPage.x / kPage.y;
  painter.Begin(window.Width(), window.Height(), PaletteColour("cream"));
  painter.SetView(view);

  TextStyle title;
  title.weight = FontWeight::Bold;
  title.size = 64;
  title.look.rim = 6;
  title.look.rimColour = PaletteColour("red-deep");
  title.look.shadow = {0, -4};
  title.look.shadowSoftness = 4;
  title.look.shadowColour = PaletteColour("night").WithAlpha(0.35f);
  Strip({40, 750, 640, 120}, "red-light");
  Show({40, 750, 640, 120}, "Level 24", title);
  TextStyle play = title;
  play.look.rimColour = PaletteColour("green-deep");
  Strip({40, 620, 300, 110}, "green");
  Show({40, 620, 300, 110}, "Play", play);
  TextStyle moves = title;
  moves.size = 98;
  Strip({380, 620, 300, 110}, "red");
  Show({380, 620, 300, 110}, "24", moves);

  TextStyle number = title;
  number.size = 52;
  number.colour = PaletteColour("plum");
  number.look.rim = 4;
  number.look.rimColour = PaletteColour("white");
  Strip({40, 540, 640, 70}, "yellow-light");
  Show({40, 540, 640, 70}, "18   12,350   +1 000", number);

  TextStyle plain;
  plain.size = 28;
  plain.colour = PaletteColour("plum");
  // Brings together letters with accents, marks, a "<" that is none, an unknown mark and another
  // script.
  Show({40, 400, 640, 130},
       "Kate met Tom at the café near AVENUE To. <b>“Wählt Öl!”</b> says Łukasz, <color #00A833>+15%</color> and "
       "<size=40>big</size> or <voffset=0.3em>raised</voffset>, 3 < 4 <unknown> Ж.",
       plain);
  plain.size = 24;
  TextStyle corner = plain;
  corner.across = TextAcross::Left;
  corner.down = TextDown::Top;
  Show({40, 270, 300, 120}, "Left and top, wrapped to three hundred units.\nAnother line.", corner);
  corner.across = TextAcross::Right;
  corner.down = TextDown::Bottom;
  corner.lineSpacing = 1.3f;
  Show({380, 270, 300, 120}, "Right and bottom, more air between the lines.", corner);
  TextStyle tight = plain;
  tight.size = 60;
  tight.smallestSize = 20;
  Strip({40, 190, 640, 60}, "cream-deep");
  Show({40, 190, 300, 60}, "Shrinks to its box", tight);
  Show({380, 190, 300, 60}, "Shrinks to its box, even when it has more than a few words", tight);
  // The sizes are 24, 20 and 16, at heights 150, 116 and 82.
  for (int i = 0; i < 3; ++i) {
    TextStyle small = plain;
    small.size = 24.0f - 4.0f * static_cast<float>(i);
    Show({40, 150 - 34.0f * static_cast<float>(i), 640, 34},
         "The quick brown fox jumps over illicit minimum 1234567890", small);
  }
  TextStyle sweet = title;
  sweet.size = 40;
  sweet.look.rim = 4;
  sweet.look.rimColour = PaletteColour("purple");
  Strip({0, 0, 720, 64}, "night");
  Show({0, 0, 720, 64}, "Sweet Victory & Qualità ß8@", sweet);
  painter.End();

  const Bitmap picture = window.Picture();
  // The width tells the three screens apart: 540, 720 and 1080.
  window.SavePicture(Files::PlayerPath("text-" + std::to_string(picture.width) + ".png"));
  // The stem of the "L" is white, and dark red lies around it.
  const auto row = static_cast<int>(90 * GetParam());
  std::string seen;
  for (int x = static_cast<int>(200 * GetParam()); x < static_cast<int>(262 * GetParam()); ++x) {
    const uint8_t* pixel = picture.At(x, row);
    // Little red means the dark rim, and much blue the white letter. Everything between, such as
    // blended edges, is passed over, and a run of one colour is noted once, so a stem with its rim
    // reads "rwr" at any sharpness.
    const char colour = pixel[0] < 170 ? 'r' : pixel[2] > 230 ? 'w' : '-';
    if (colour != '-' && (seen.empty() || seen.back() != colour)) seen += colour;
  }
  EXPECT_EQ(seen, "rwr");
}

INSTANTIATE_TEST_SUITE_P(Screens, TextPageTest, testing::Values(0.75f, 1.0f, 1.5f));

}  // namespace
}  // namespace Corvana::Engine
