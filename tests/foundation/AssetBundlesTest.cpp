/*
 * Loads small bundles from a temporary folder through AssetBundleManager and FeatureBundle, and
 * checks what is loaded, shared, released and reported. The fixture writes the bundles and their
 * manifest before a test may damage one of them. Begin then chooses the variants and reads the
 * manifest, after which bundles can be asked for. Loading goes on beside the test, so results are
 * awaited with Await, which lets frames pass until a condition holds. As the text in a bundle is
 * the bundle's own name, a test can see which variant answered.
 */
#include <filesystem>

#include "engine/assets/BundleFile.h"
#include "engine/assets/BundleManifest.h"
#include "engine/base/Files.h"
#include "engine/draw/Screen.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/FeatureBundle.h"
#include "tests/engine/TestErrors.h"
#include "tests/foundation/FoundationTest.h"

namespace Corvana::Casual {

class AssetBundlesTest : public FoundationTest {
 protected:
  // The process id keeps test processes that run side by side out of each other's folders. Of the
  // bundles, only home needs others: global and the sprites, which are named by their sm variant
  // although another one may be loaded.
  AssetBundlesTest() : folder(std::filesystem::temp_directory_path() / ("bundles-" + std::to_string(getpid()))) {
    manifest.bundles = {{"home", {"global", "home-sprites.sm"}, "1"},
                        {"global", {}, "2"},
                        {"home-sprites.lg", {}, "3"},
                        {"home-sprites.md", {}, "4"},
                        {"home-sprites.sm", {}, "5"}};
    for (const auto& bundle : manifest.bundles) Write(bundle.name, "name", bundle.name);
    Write("Android", "AssetBundleManifest", WriteRecord(manifest).ToJson());
    AssetBundleManager::SetBaseDownloadingURL(folder.string() + "/");
    AssetBundleManager::SetOnFailed([this](const std::string& bundle, const std::string&) { failed += bundle + " "; });
  }
  ~AssetBundlesTest() override { std::filesystem::remove_all(folder); }

  // Replaces the whole bundle with one that holds a single asset. The asset's range starts at 0
  // and has the length of the compressed part, not of the text.
  void Write(const std::string& bundle, const std::string& asset, const std::string& text) {
    BundleIndex index;
    const std::string part = CompressPart(text, 1);
    index.assets.push_back({asset, "json", {0, static_cast<int64_t>(part.size())}});
    Files::Write((folder / bundle).string(), WriteBundle(index, {part}));
  }
  // Sleeps for a millisecond and passes a frame, at most 2000 times, so that a load that does not
  // end fails the test instead of hanging it. The condition is asked once more at the end and must
  // therefore bear being repeated.
  template <class Condition>
  static bool Await(Condition condition) {
    for (int i = 0; i < 2000 && !condition(); ++i) {
      std::this_thread::sleep_for(std::chrono::milliseconds(1));
      Frames(1);
    }
    return condition();
  }
  // The variants stand in order of preference, so md wins over sm where both exist. A failed
  // ASSERT here leaves only this method, not the test that called it.
  void Begin(std::vector<std::string> variants = {"md", "sm"}) {
    AssetBundleManager::SetVariants(std::move(variants));
    AssetBundleManager::Initialize("Android");
    ASSERT_TRUE(Await(AssetBundleManager::IsInitialized));
  }
  // The bundle must be loaded and hold the asset: LoadAsset throws for a bundle that is not loaded
  // and gives null for an unknown asset, and the result is used unchecked.
  static std::string TextOf(std::string_view bundle) {
    return AssetBundleManager::LoadAsset<TextAsset>(bundle, "name")->text;
  }

  std::filesystem::path folder;
  BundleManifest manifest;
  std::string failed;
};

TEST_F(AssetBundlesTest, ABundleComesWithWhatItNeedsInTheSizeOfTheScreen) {
  Begin();
  EXPECT_EQ(AssetBundleManager::AssetBundleDownloadProgress("home"), 1);
  AssetBundleManager::LoadAssetBundleAsync("home");
  AssetBundleManager::LoadAssetBundleAsync("home");
  // Home, global and the md sprites: the second request joins the first and adds no download.
  EXPECT_EQ(AssetBundleManager::CurrentAssetBundleDownloads(), 3);
  EXPECT_THROW(AssetBundleManager::LoadAsset<TextAsset>("home", "name"), MissingError);

  ASSERT_TRUE(Await([] { return AssetBundleManager::GetLoadedAssetBundle("home") != nullptr; }));
  EXPECT_EQ(TextOf("home"), "home");
  // Asked for by the sm name, the sprites answer with the md variant that was loaded in its place.
  EXPECT_EQ(TextOf("home-sprites.sm"), "home-sprites.md");
  EXPECT_EQ(AssetBundleManager::LoadAsset<TextAsset>("home", "nothing"), nullptr);

  AssetBundleManager::LoadAssetBundleAsync("home");
  // Three requests from outside still count as one reference, so a single unload lets go of home
  // and of global, which was loaded for its sake.
  EXPECT_EQ(AssetBundleManager::GetLoadedAssetBundle("home")->referencedCount, 1);
  AssetBundleManager::UnloadAssetBundle("home");
  EXPECT_EQ(AssetBundleManager::GetLoadedAssetBundle("home"), nullptr);
  EXPECT_EQ(AssetBundleManager::GetLoadedAssetBundle("global"), nullptr);
}

TEST_F(AssetBundlesTest, AFeaturesSpritesComeWithItsFirstHolderAndGoWithItsLast) {
  Begin();
  for (int round = 0; round < 2; ++round) {
    // The optionals let the test choose the moment at which each holder is destroyed. The second
    // round shows that the sprites can be loaded again after they were released.
    std::optional<FeatureBundle> first(std::in_place, "home"), second(std::in_place, "home");
    ASSERT_TRUE(Await([&] { return first->IsLoaded(); }));
    first.reset();
    EXPECT_EQ(second->Load<TextAsset>("name")->text, "home");
    EXPECT_EQ(TextOf("home-sprites.sm"), "home-sprites.md");
    second.reset();
    EXPECT_EQ(AssetBundleManager::GetLoadedAssetBundle("home-sprites.sm"), nullptr);
    // Unlike the sprites, global outlives the last holder; TextOf would throw if it were gone.
    EXPECT_EQ(TextOf("global"), "global");
  }
}

TEST_F(AssetBundlesTest, AFeatureThatIsLeftBeforeItsSpritesCameDoesNotKeepThem) {
  Begin();
  // Holder and claim are gone before a frame has passed, while the downloads are still under way.
  // They run to their end, and what they bring must then be dropped.
  std::optional<FeatureBundle>(std::in_place, "home").reset();
  ASSERT_TRUE(Await([] { return AssetBundleManager::CurrentAssetBundleDownloads() == 0; }));
  EXPECT_EQ(AssetBundleManager::GetLoadedAssetBundle("home"), nullptr);
  EXPECT_EQ(AssetBundleManager::GetLoadedAssetBundle("home-sprites.sm"), nullptr);
  const FeatureBundle again("home");
  ASSERT_TRUE(Await([&] { return again.IsLoaded(); }));
  EXPECT_EQ(TextOf("home-sprites.sm"), "home-sprites.md");
}

TEST_F(AssetBundlesTest, AFailedBundleIsToldAndCanBeAskedForAgain) {
  ExpectError("global could not be read");
  Files::Write((folder / "global").string(), "damaged");
  Begin();
  AssetBundleManager::LoadAssetBundleAsync("home");
  ASSERT_TRUE(Await([&] { return !failed.empty(); }));
  // Told once, and for global alone: home itself could be read.
  EXPECT_EQ(failed, "global ");
  std::string error;
  // Home is handed out although global failed, and the error is how the caller learns of it.
  ASSERT_TRUE(Await([&] { return AssetBundleManager::GetLoadedAssetBundle("home", &error) != nullptr; }));
  EXPECT_NE(error, "");

  Write("global", "name", "mended");
  // Home is already there, but asking for it again also asks for the failed global again. Until
  // that has come, home counts as not loaded.
  AssetBundleManager::LoadAssetBundleAsync("home");
  error.clear();
  EXPECT_EQ(AssetBundleManager::GetLoadedAssetBundle("home", &error), nullptr);  // on its way again
  ASSERT_TRUE(Await([&] { return AssetBundleManager::GetLoadedAssetBundle("home", &error) != nullptr; }));
  EXPECT_EQ(error, "");
  EXPECT_EQ(TextOf("global"), "mended");
}

TEST_F(AssetBundlesTest, AnAssetCanBeAwaited) {
  ExpectError("home-sprites.lg could not be read");
  Files::Write((folder / "home-sprites.lg").string(), "damaged");
  Begin({"lg", "md", "sm"});
  const auto name = AssetBundleManager::LoadAssetAsync<TextAsset>("global", "name");
  const auto all = AssetBundleManager::LoadAllAssetsAsync<TextAsset>("global");
  // The lg variant is preferred and damaged, so this request fails. It must still become done,
  // with a null asset, or its caller would wait for ever.
  const auto never = AssetBundleManager::LoadAssetAsync<TextAsset>("home-sprites.sm", "name");
  EXPECT_FALSE(name.IsDone());
  EXPECT_EQ(name.GetAsset(), nullptr);
  ASSERT_TRUE(Await([&] { return name.IsDone() && never.IsDone(); }));
  EXPECT_EQ(name.GetAsset()->text, "global");
  // Not part of the condition above: it waits for the same bundle as name and is expected to be
  // done with it.
  EXPECT_EQ(all.GetAllAssets().size(), 1u);
  EXPECT_EQ(never.GetAsset(), nullptr) << "a failure ends the waiting, too";
}

TEST_F(AssetBundlesTest, TheScreenChoosesTheSizes) {
  struct Case {
    float height;
    const char *size, *sprites;
  };
  for (const Case& c : {Case{1920, "lg", "lg"}, Case{1000, "md", "md"}, Case{900, "sm", "sm"}}) {
    Screen::SetSize({600, c.height});
    // A new game for each size, so that sprites loaded in the round before cannot answer. It has
    // to be told the folder again, and the size must be configured before Initialize because it
    // chooses the variants in place of Begin.
    Game::Reset();
    AssetBundleManager::SetBaseDownloadingURL(folder.string() + "/");
    Game::Instance().AssetSelecter().ConfigureAssetSize();
    EXPECT_EQ(Game::Instance().AssetSelecter().ActiveAssetSize().name, c.size);
    AssetBundleManager::Initialize("Android");
    ASSERT_TRUE(Await(AssetBundleManager::IsInitialized));
    AssetBundleManager::LoadAssetBundleAsync("home-sprites.sm");
    ASSERT_TRUE(Await([] { return AssetBundleManager::GetLoadedAssetBundle("home-sprites.sm") != nullptr; }));
    EXPECT_EQ(TextOf("home-sprites.sm"), std::string("home-sprites.") + c.sprites);
  }
}

}  // namespace Corvana::Casual
