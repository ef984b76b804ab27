// From the sources of a small game's content to what the game gets out of its bundles.
#include <cairo.h>
#include <gtest/gtest.h>

#include <chrono>
#include <filesystem>
#include <fstream>
#include <thread>

#include "Atlas.h"
#include "Content.h"
#include "Packer.h"
#include "Picture.h"
#include "engine/assets/Bundle.h"
#include "engine/assets/BundleManifest.h"
#include "engine/assets/BundleRequest.h"
#include "engine/assets/Resources.h"
#include "engine/base/Errors.h"
#include "engine/base/Files.h"
#include "engine/text/Language.h"

namespace Corvana::Pack {
namespace fs = std::filesystem;
using namespace Engine;

// Packs a copy of tests/pack/features, which a test may change.
class PackTest : public testing::Test {
 protected:
  // The process id keeps test runs that go on at the same time out of each other's folders. What
  // an earlier process with the same id left behind is removed first. SetFolders makes the game's
  // own loading code read what is packed here.
  PackTest() : folder(fs::temp_directory_path() / ("pack-" + std::to_string(getpid()))) {
    fs::remove_all(folder);
    fs::create_directories(folder);
    fs::copy(PACK_FEATURES, folder / "src", fs::copy_options::recursive);
    Files::SetFolders((folder / "assets").string(), (folder / "player").string());
  }
  ~PackTest() override {
    // Drops what was loaded from this folder before the files go, so the next test doesn't get it.
    Resources::Forget();
    fs::remove_all(folder);
  }

  // The cache stays in the folder between two calls in the same test, so the second one can reuse
  // what the first one drew.
  PackResult Pack() const { return PackAll({folder / "src", folder / "assets", folder / "cache"}); }
  // Compares with an empty list rather than asking for empty(), so a failure prints the errors.
  // The ASSERT leaves only this function, and the test itself goes on.
  void PackWell() const {
    const PackResult result = Pack();
    ASSERT_EQ(result.errors, std::vector<std::string>());
  }
  // The path is relative to the sources. Missing folders are made, and a file that exists is
  // replaced.
  void Write(const std::string& file, const std::string& text) const {
    fs::create_directories((folder / "src" / file).parent_path());
    std::ofstream(folder / "src" / file) << text;
  }
  static std::string BundlePath(const std::string& name) { return Files::AssetPath("AssetBundles/Android/" + name); }

  fs::path folder;
};

// Cairo gives the stride in bytes, and it may be more than four times the width. So the row is
// found in bytes first, and only then is x counted in pixels of 32 bits.
uint32_t PixelAt(const Picture& picture, int x, int y) {  // alpha, red, green, blue
  return reinterpret_cast<const uint32_t*>(cairo_image_surface_get_data(picture.get()) +
                                           y * cairo_image_surface_get_stride(picture.get()))[x];
}

TEST_F(PackTest, DrawsShapesWithTheirParameters) {
  // Works on the sources alone; nothing has to be packed to draw a sprite.
  const Content content = FindContent(folder / "src");
  const auto draw = [&](const char* name) {
    return Render(content.drawings.Draw(*content.drawings.FindSprite(name)), 1);
  };
  const Picture red = draw("cube-1-front"), blue = draw("cube-2-front");
  EXPECT_EQ(PixelAt(red, 40, 74), 0xff9d1238);  // the deep tone of its family
  EXPECT_EQ(PixelAt(blue, 40, 74), 0xff11509e);
  EXPECT_EQ(PixelAt(red, 40, 40), 0xffffffff);   // the heart, whose gradient has the same id as the cube's
  EXPECT_NE(PixelAt(blue, 50, 50), 0xffffffff);  // a smaller one
  // The corner lies outside the rounded shape and is fully transparent.
  EXPECT_EQ(PixelAt(red, 0, 0), 0u);
}

TEST_F(PackTest, OneLineMakesASpriteForEachGroupAndValue) {
  // Two groups and two symbols make four sprites. Each group brings its own parameters, and {each}
  // and {symbol} are filled in both in the name and in the shape.
  Write("other/content/global/a.sprites",
        "each mara: colour=red size=9\neach theo: colour=blue\n{each}-{symbol}: symbol-{symbol} symbol=heart|heart2 "
        "size=30\n");
  // The line asks for the shape symbol-heart2, so there has to be one. The shape for heart comes
  // with the copied features.
  Write("other/content/global/shapes/symbol-heart2.svg", "<svg width='9' height='9'/>");
  const Drawings drawings = FindContent(folder / "src").drawings;
  for (const char* name : {"mara-heart", "mara-heart2", "theo-heart", "theo-heart2"}) {
    ASSERT_TRUE(drawings.FindSprite(name)) << name;
  }
  const SpriteSource& sprite = *drawings.FindSprite("mara-heart2");
  EXPECT_EQ(sprite.shape, "symbol-heart2");
  EXPECT_EQ(sprite.parameters.at("colour"), "red");
  EXPECT_EQ(sprite.parameters.at("size"), "30");  // the sprite's own line goes first
}

TEST_F(PackTest, TellsTheFileAndLineOfAMistake) {
  const std::string svg = "<svg xmlns='http://www.w3.org/2000/svg' width='9' height='9'>\n";
  const struct {
    std::string file, text, told;
  } mistakes[] = {
      {"a.svg", svg + "<path fill='{rde}'/></svg>", "a.svg:2: {rde} is neither"},
      {"a.svg", svg + "\n<path fill='url(#no)'/></svg>", "a.svg:3: there is no id \"no\""},
      {"a.svg", svg + "<shape name='no'/></svg>", "a.svg:2: there is no shape"},
      {"a.svg", svg + "<path></svg>", "a.svg:2: "},
      {"shapes/loop.svg", svg + "<shape name='loop'/></svg>", ""},  // wrong only when it is drawn
      {"a.sprites", "#\na: no\n", "a.sprites:2: there is no shape"},
      {"a.sprites", "a: cube-front colour=red\n", "a.sprites:1: sprite a: "},
      {"a.sprites", "a: loop\n", "shape loop contains itself"},
      {"a.sprites", "a-{mood}: symbol-heart\n", "a.sprites:1: there is no parameter for {mood}"},
      {"a.sprites", "a: symbol-heart colour\n", "a.sprites:1: expected name=value"},
      {"a.sprites", "button: symbol-heart colour=red\n", "sprite button is already made in "},
      {"a.json", "{\n\"a\": }", "a.json:2: "},
      {"a.xml", "<a>\n</b>", "a.xml:2: "},
      {"a.xml", "<a>\n<title text='@plya'/></a>", "a.xml:2: there is no text plya"},
      {"a.texts", "play\n  en Play\n", "a.texts:1: play has no text in Spanish"},
      {"a.texts", "left\n  en {0} left\n  es Quedan\n", "a.texts:1: left has other places to fill in Spanish"},
      {"a.texts", "a\n  en A\n  es A\na\n  en B\n  es B\n", "a.texts:4: a already has its texts in "},
      {"a.texts", "a\n  en A\n  es A\n  fr A\n", "a.texts:4: fr is no language"},
  };
  for (const auto& mistake : mistakes) {
    const std::string file = "other/content/global/" + mistake.file;
    Write(file, mistake.text);
    const PackResult result = Pack();
    if (mistake.told.empty()) {
      EXPECT_TRUE(result.errors.empty()) << result.errors[0];
      // Leaves the file where it is, unlike the other cases: the later sprite "a: loop" needs this
      // shape to fail. So the order of the two rows matters.
      continue;
    }
    // One mistake must give one error, without others that merely follow from it.
    ASSERT_EQ(result.errors.size(), 1u) << mistake.told;
    EXPECT_NE(result.errors[0].find(mistake.told), std::string::npos) << result.errors[0];
    // The next case would report this mistake as well if the file stayed.
    fs::remove(folder / "src" / file);
  }
}

TEST_F(PackTest, SpritesAreTheSameInEverySize) {
  PackWell();
  for (const auto& [size, scale] : {std::pair("lg", 1.5f), std::pair("md", 1.0f), std::pair("sm", 0.75f)}) {
    const auto button = Bundle::Read(BundlePath(std::string("global-sprites.") + size))->Load<Sprite>("button");
    ASSERT_TRUE(button);
    // Size, pivot and borders are the same in all variants; only the number of pixels behind them
    // differs.
    EXPECT_EQ(button->size, Vec2(120, 88));
    EXPECT_EQ(button->pivot, Vec2(0.5f, 0));
    EXPECT_EQ(button->borders.left, 30);
    EXPECT_EQ(button->borders.bottom, 24);
    // The area is a fraction of the page, so times the width of the texture it gives pixels: 180,
    // 120 and 90 for the three scales.
    EXPECT_FLOAT_EQ(button->area.width * button->texture->Width(), 120 * scale);
  }
  const auto sprites = Bundle::Read(BundlePath("ingame-sprites.sm"))->LoadAll<Sprite>();
  ASSERT_EQ(sprites.size(), 2u);
  // The sprites come in the order of their names, so the second one can be told by its place.
  EXPECT_EQ(sprites[1]->name, "cube-2-front");
}

TEST_F(PackTest, GivesAssetsByKindAndName) {
  PackWell();
  const auto global = Bundle::Read(BundlePath("global"));
  EXPECT_EQ(global->Load<TextAsset>("tips")->text, "one\ntwo\n");
  // A PNG file starts with the byte 0x89 and then these three letters, so the bytes are those of
  // the file as it was. The same name also gives the decoded texture below.
  EXPECT_EQ(global->Load<BytesAsset>("npc1-thumbnail")->bytes.substr(1, 3), "PNG");
  EXPECT_EQ(global->Load<Texture>("npc1-thumbnail")->Width(), 120);
  // The name exists but is of another kind, which gives nothing rather than an error.
  EXPECT_FALSE(global->Load<Texture>("tips"));
  EXPECT_FALSE(global->Load<TextAsset>("no"));
  EXPECT_EQ(global->LoadAll<TextAsset>().size(), 1u);

  EXPECT_EQ(Resources::Load<TextAsset>("Screens/screenLoading")->text, "<screen/>\n");
  EXPECT_EQ(Resources::Folder("sprites-lg/resources").at(0)->name, "loading-logo");
  EXPECT_TRUE(Resources::Folder("sprites-xl/resources").empty());
}

TEST_F(PackTest, TextsOfAllBundlesAreThereFromTheStart) {
  // The file has a backslash and an n, which become a line break in the finished text. The other
  // file has its languages in reverse order, which mustn't matter either.
  Write("other/content/global/shop/shop.texts", "# The shop\nbuy\n  en  Buy it\\nnow\n  es  Cómpralo\\nya\n");
  Write("other/content/ingame/won.texts", "won\n  es  ¡Has ganado!\n  en  You won!\n");
  Write("other/content/global/a.xml", "<node><Label text='@buy'/></node>");
  PackWell();
  // No bundle is opened here, though the texts come from global and from ingame: they are gathered
  // into one language file among the resources.
  const auto english = Resources::Load<Language>("English"), spanish = Resources::Load<Language>("Spanish");
  EXPECT_EQ(english->Find("buy"), "Buy it\nnow");
  EXPECT_EQ(english->Find("won"), "You won!");
  EXPECT_EQ(spanish->Find("won"), "¡Has ganado!");
}

TEST_F(PackTest, TheManifestTellsAllDependencies) {
  PackWell();
  const auto manifest = Bundle::Read(BundlePath("Android"))->Load<BundleManifest>("AssetBundleManifest");
  ASSERT_TRUE(manifest);
  // The list covers indirect dependencies as well, and the sprites of a bundle stand before the
  // bundle itself, so it can be loaded from front to back.
  EXPECT_EQ(manifest->Find("boosters/meteors")->dependencies,
            (std::vector<std::string>{"global-sprites.sm", "global", "ingame-sprites.sm", "ingame"}));
  EXPECT_EQ(manifest->BundlesWithVariants(),
            (std::vector<std::string>{"global-sprites.lg", "global-sprites.md", "global-sprites.sm",
                                      "ingame-sprites.lg", "ingame-sprites.md", "ingame-sprites.sm"}));
  EXPECT_FALSE(manifest->Find("resources"));  // they are built in

  // Copied as texts, to be compared after the second packing has replaced the manifest.
  const std::string before = manifest->Find("global")->hash, other = manifest->Find("ingame")->hash;
  Write("menus/content/global/tips.txt", "three");
  PackWell();
  // Read again from the file, as the manifest loaded before still has the old hashes.
  const auto after = Bundle::Read(BundlePath("Android"))->Load<BundleManifest>("AssetBundleManifest");
  EXPECT_NE(after->Find("global")->hash, before);
  // A change in one bundle must leave the hash of the other alone, or both would count as new.
  EXPECT_EQ(after->Find("ingame")->hash, other);
}

TEST_F(PackTest, OnlyWhatChangedIsDrawnAgain) {
  PackWell();
  // Nothing changed since the last packing, so all of it comes from the cache.
  EXPECT_EQ(Pack().made, 0);
  Write("board/content/ingame/cubes/cubes.sprites",
        "cube-1-front: cube-front colour=green symbol=heart\ncube-2-front: cube-front colour=blue symbol=heart "
        "size=20\n");
  // Only the colour of the first cube is new. Three results in each of three sizes make 9.
  EXPECT_EQ(Pack().made, 9);  // in each size one sprite, what it covers, and its page

  fs::remove_all(folder / "src/board/content/ingame/cubes");
  fs::remove(folder / "src/board/content/ingame/bundle.txt");
  // The boosters depend on ingame, so they go along with it, or packing would miss that bundle.
  fs::remove_all(folder / "src/menus/content/boosters");
  PackWell();
  // A bundle without sources has to vanish from the output, too, and not linger from the packing
  // before.
  EXPECT_FALSE(fs::exists(BundlePath("ingame")));
}

TEST_F(PackTest, ARequestReadsABundleOverSomeFrames) {
  PackWell();
  const auto wait = [](BundleRequest& request) {
    // Poll is false until the request has ended, well or badly. After 5000 tries the wait gives
    // up, so a stuck request fails the checks and doesn't hang the test.
    for (int i = 0; i < 5000 && !request.Poll(); ++i) std::this_thread::sleep_for(std::chrono::milliseconds(1));
  };
  BundleRequest good(BundlePath("global-sprites.lg"));
  wait(good);
  EXPECT_EQ(good.Error(), "");
  EXPECT_EQ(good.Progress(), 1);
  ASSERT_TRUE(good.Result());
  EXPECT_TRUE(good.Result()->Load<Sprite>("button"));

  BundleRequest missing(BundlePath("no"));
  wait(missing);
  EXPECT_NE(missing.Error().find("there is no bundle"), std::string::npos);
  EXPECT_FALSE(missing.Result());

  BundleRequest aborted(BundlePath("global-sprites.lg"));
  aborted.Abort();
  // An aborted request has ended at once, and nobody has to wait for it.
  EXPECT_TRUE(aborted.Poll());
  EXPECT_FALSE(aborted.Result());
}

// Wherever a byte is wrong or the rest is missing, the request ends with an error.
TEST_F(PackTest, ADamagedBundleIsAnError) {
  PackWell();
  const std::string path = BundlePath("global-sprites.sm");
  const std::string whole = *Files::Read(path);
  // First the files that end too early: empty, ten bytes, and half.
  std::vector<std::string> damaged = {"", whole.substr(0, 10), whole.substr(0, whole.size() / 2)};
  // Then about forty copies with one wrong byte each, spread evenly over the file, so that its
  // beginning, its middle and its end are all hit.
  for (size_t at = 0; at < whole.size(); at += whole.size() / 40) {
    damaged.push_back(whole);
    // Inverting all eight bits makes sure that the byte differs, whatever it was.
    damaged.back()[at] = static_cast<char>(~whole[at]);
  }
  for (const std::string& bytes : damaged) {
    Files::Write(path, bytes);
    BundleRequest request(path);
    while (!request.Poll()) std::this_thread::yield();
    EXPECT_FALSE(request.Result());
    // The message has to name the bundle, wherever the damage was noticed.
    EXPECT_NE(request.Error().find("global-sprites.sm"), std::string::npos) << request.Error();
  }
}

// Takes the arranging function as a parameter, so that both ways of arranging keep the same rules.
// The pages are meant to be 512 wide, with a margin of 1 around each sprite.
void ExpectThatSpritesNeverTouch(const std::function<std::vector<PageSize>(std::vector<Place>&, int, int)>& arrange) {
  std::vector<Place> places;
  // Mixes sizes from 10 to 99 in width and from 10 to 79 in height, the same in each run. The
  // second place, for example, is 47 by 63.
  for (int i = 0; i < 300; ++i) places.push_back({10 + i * 37 % 90, 10 + i * 53 % 70});
  places.push_back({700, 20});  // wider than a page
  const std::vector<PageSize> pages = arrange(places, 512, 1);
  for (size_t i = 0; i < places.size(); ++i) {
    const Place& a = places[i];
    // One pixel has to stay free at each edge: x starts at 1 or more, and the right end stays
    // below the width of the page.
    EXPECT_TRUE(a.x >= 1 && a.y >= 1 && a.x + a.width < pages[a.page].width && a.y + a.height < pages[a.page].height);
    for (size_t j = 0; j < i; ++j) {
      const Place& b = places[j];
      // Each of two neighbours has its own margin of 1, so there are at least 2 pixels between
      // them on one side. Sprites on different pages can't touch.
      EXPECT_TRUE(a.page != b.page || a.x + a.width + 2 <= b.x || b.x + b.width + 2 <= a.x ||
                  a.y + a.height + 2 <= b.y || b.y + b.height + 2 <= a.y);
    }
  }
}

TEST(Arrange, SpritesNeverTouch) {
  ExpectThatSpritesNeverTouch(Arrange);
  ExpectThatSpritesNeverTouch(ArrangeInOrder);
}

TEST(Arrange, NeighboursStayTogetherAndPagesAreFull) {
  std::vector<Place> places(300, {60, 60});
  const size_t pages = ArrangeInOrder(places, 512, 1).size();
  // With its margins each takes 62 pixels, so 8 fit a row of 512 and 8 rows a page. 300 / 64 is
  // 4.7, which needs 5 pages.
  EXPECT_EQ(pages, 5u);  // 64 fit a page
  // The page never goes down along the list, so sprites that stand next to each other in it share
  // a page or lie on successive ones.
  EXPECT_TRUE(std::ranges::is_sorted(places, {}, &Place::page));
}

}  // namespace Corvana::Pack
