// What must hold all over the house, whoever builds on it.
#include <SDL.h>
#include <gtest/gtest.h>

#include <filesystem>

#include "app/App.h"
#include "engine/Frame.h"
#include "engine/assets/Bundle.h"
#include "engine/assets/BundleManifest.h"
#include "engine/assets/BundleRequest.h"
#include "engine/assets/Pictures.h"
#include "engine/assets/Resources.h"
#include "engine/base/Files.h"
#include "engine/motion/Animator.h"
#include "engine/scene/Template.h"
#include "engine/text/Language.h"
#include "foundation/AssetBundleManager.h"
#include "tests/engine/TestErrors.h"

namespace Corvana::Casual {
namespace {

namespace fs = std::filesystem;

// Each bundle has only the resources and what it says it needs, as when it is the first that a player comes to.
TEST(HouseTest, EveryTemplateFindsWhatItNames) {
  const Window window("templates", 64, 64);
  Files::SetFolders("assets", fs::temp_directory_path().string());
  const auto read = [](const std::string& name) {
    return Bundle::Read(Files::AssetPath("AssetBundles/Android/" + name));
  };
  const auto begin = [] {
    Frame::Clear();
    Resources::Open("sm");
    Language::SetCurrent(Resources::Load<Language>("English"));
  };
  int made = 0;
  const auto check = [&](Bundle& bundle, const std::string& name) {
    made += static_cast<int>(bundle.LoadAll<Template>().size());
    bundle.LoadAll<Clip>();
    bundle.LoadAll<AnimatorSet>();
    EXPECT_EQ(LoggedErrors::TakeUnexpected(), "") << "in the bundle " << name;
  };
  begin();
  check(*Resources::Find("resources"), "resources");
  const auto manifest = read("Android")->Load<BundleManifest>("AssetBundleManifest");
  for (const BundleManifest::Entry& entry : manifest->bundles) {
    if (entry.name.find("-sprites.") != std::string::npos) continue;
    begin();
    for (const std::string& needed : entry.dependencies) Library::Open(read(needed));
    const auto bundle = read(entry.name);
    Library::Open(bundle);
    check(*bundle, entry.name);
  }
  EXPECT_GT(made, 0);
  Frame::Clear();
  Resources::Forget();
}

TEST(HouseTest, PicturesComeBackAfterThePhoneTookThemAway) {
  BundleRequest::SetWaiting(true);
  Pictures::SetSynchronous(true);  // the home side has some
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
  EXPECT_TRUE(picture("after.png") == before) << "the two pictures lie in " << player;
  if (!HasFailure()) fs::remove_all(player);
}

}  // namespace
}  // namespace Corvana::Casual
