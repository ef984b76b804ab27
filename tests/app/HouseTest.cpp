// What must hold all over the house, whoever builds on it.
#include <SDL.h>
#include <gtest/gtest.h>

#include <filesystem>

#include "app/App.h"
#include "engine/assets/Bundle.h"
#include "engine/assets/BundleRequest.h"
#include "engine/base/Files.h"
#include "engine/scene/Template.h"
#include "foundation/AssetBundleManager.h"

namespace Corvana::Casual {
namespace {

namespace fs = std::filesystem;

TEST(HouseTest, EveryTemplateFindsWhatItNames) {
  BundleRequest::SetWaiting(true);
  const fs::path player = fs::temp_directory_path() / "heartline-templates";
  App app({.assetFolder = "assets", .playerFolder = player.string(), .width = 720, .height = 1280, .seed = 1});
  for (int i = 0; i < 100; ++i) app.SkipFrame(0.02);  // all bundles are there then
  int made = 0;
  for (const std::string& name : Files::List(Files::AssetPath("AssetBundles/Android"))) {
    const LoadedAssetBundle* bundle = AssetBundleManager::GetLoadedAssetBundle(name);
    if (!bundle) continue;
    for (const auto& each : bundle->LoadAllAssets<Template>()) {
      EXPECT_EQ(each->Problems(), std::vector<std::string>{}) << name << "/" << each->Name();
      ++made;
    }
  }
  EXPECT_GT(made, 0);
  fs::remove_all(player);
}

TEST(HouseTest, PicturesComeBackAfterThePhoneTookThemAway) {
  BundleRequest::SetWaiting(true);
  const fs::path player = fs::temp_directory_path() / "heartline-pictures";
  App app({.assetFolder = "assets", .playerFolder = player.string(), .width = 360, .height = 640, .seed = 1});
  const auto picture = [&](const char* name) {
    const std::string file = (player / name).string();
    app.RunFrame(0);  // time stands still
    app.SavePicture(file);
    return Files::Read(file);
  };
  for (int i = 0; i < 100; ++i) app.SkipFrame(0.02);
  picture("settles.png");
  const auto before = picture("before.png");
  SDL_Event lost{};
  lost.type = SDL_RENDER_DEVICE_RESET;
  SDL_PushEvent(&lost);
  EXPECT_EQ(picture("after.png"), before);
  fs::remove_all(player);
}

}  // namespace
}  // namespace Corvana::Casual
