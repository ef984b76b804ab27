#include <gtest/gtest.h>

#include <filesystem>

#include "app/App.h"
#include "dating/ScreenSplashBehaviour.h"
#include "engine/assets/BundleRequest.h"
#include "engine/input/Input.h"
#include "engine/scene/Scene.h"
#include "foundation/Game.h"

namespace Corvana::Casual {
namespace {

struct SlowConsent : IGoogleMobileAdsEngine {
  bool isUpdated = false;
  bool IsConsentUpdated() override { return isUpdated; }
};

struct Guest : IGameObserver {
  int starts = 0;
  void OnAppStarted() override { ++starts; }
};

// The game writes into it until it has ended.
struct PlayerFolder {
  std::filesystem::path path = std::filesystem::temp_directory_path() / "heartline-splash";
  ~PlayerFolder() { std::filesystem::remove_all(path); }
};

class SplashTest : public testing::Test {
 protected:
  SplashTest()
      : app((BundleRequest::SetWaiting(true), AppOptions{.assetFolder = "assets",
                                                         .playerFolder = player.path.string(),
                                                         .width = 720,
                                                         .height = 1280,
                                                         .seed = 1})) {
    Game::Instance().GoogleMobileAdsEngine.Install(consent);
    Game::Instance().Attach(guest);
    Frames(100);
    splash = Scene::Find("screenSplash")->Get<ScreenSplashBehaviour>();
  }
  ~SplashTest() override { Game::Instance().Detach(guest); }
  void Frames(int count) {
    for (int i = 0; i < count; ++i) app.SkipFrame(0.02);
  }

  PlayerFolder player;
  App app;
  std::shared_ptr<SlowConsent> consent = std::make_shared<SlowConsent>();
  Guest guest;
  Ref<ScreenSplashBehaviour> splash;
};

TEST_F(SplashTest, PlayWaitsForTheConsentAndCountsOnce) {
  splash->OnClickPlay();
  Frames(1);
  EXPECT_EQ(guest.starts, 0) << "the consent isn't settled";
  consent->isUpdated = true;
  Input::FeedBack();  // acts as Play
  Frames(1);
  splash->OnClickPlay();
  EXPECT_EQ(guest.starts, 1);
  Frames(30);
  EXPECT_FALSE(splash);
}

TEST_F(SplashTest, ASilentConsentServiceKeepsNobodyOut) {
  Frames(550);
  splash->OnClickPlay();
  EXPECT_EQ(guest.starts, 1);
}

}  // namespace
}  // namespace Corvana::Casual
