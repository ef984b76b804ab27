// What must hold all over the house, whoever builds on it.
#include <SDL.h>
#include <gtest/gtest.h>

#include <algorithm>
#include <filesystem>
#include <functional>
#include <memory>

#include "app/App.h"
#include "engine/Frame.h"
#include "engine/assets/Bundle.h"
#include "engine/assets/BundleManifest.h"
#include "engine/assets/BundleRequest.h"
#include "engine/assets/Pictures.h"
#include "engine/assets/Resources.h"
#include "engine/base/Files.h"
#include "engine/draw/Bitmap.h"
#include "engine/motion/Animator.h"
#include "engine/scene/Template.h"
#include "engine/text/Label.h"
#include "engine/text/Language.h"
#include "engine/ui/FitContent.h"
#include "foundation/AssetBundleManager.h"
#include "tests/engine/TestErrors.h"

namespace Corvana::Casual {
namespace {

namespace fs = std::filesystem;

// Calls back with each bundle as when it is the first that a player comes to: with only the resources and what it says
// it needs.
void ForEachBundle(const char* language, const std::function<void(Bundle&, const std::string& name)>& check) {
  const Window window("templates", 64, 64);
  Files::SetFolders("assets", fs::temp_directory_path().string());
  const auto read = [](const std::string& name) {
    return Bundle::Read(Files::AssetPath("AssetBundles/Android/" + name));
  };
  const auto begin = [&] {
    Frame::Clear();
    Resources::Open("sm");
    Language::SetCurrent(Resources::Load<Language>(language));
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
  Frame::Clear();
  Resources::Forget();
}

TEST(HouseTest, EveryTemplateFindsWhatItNames) {
  size_t made = 0;
  ForEachBundle("English", [&](Bundle& bundle, const std::string& name) {
    made += bundle.LoadAll<Template>().size();
    bundle.LoadAll<Clip>();
    bundle.LoadAll<AnimatorSet>();
    EXPECT_EQ(LoggedErrors::TakeUnexpected(), "") << "in the bundle " << name;
  });
  EXPECT_GT(made, 0u);
}

// A text may shrink to its box, but not below what can be read. Boxes that stretch with the screen, and texts that come
// later, are left to the eye.
bool HasRoom(const Label& label) {
  constexpr float kReadable = 24;
  const Box* box = label.Owner().GetBox();
  if (label.text.empty() || !box || box->anchorMin != box->anchorMax || label.Owner().Get<FitContent>()) return true;
  const float size =
      label.smallestSize > 0 ? std::min(label.size, std::max(label.smallestSize, kReadable)) : label.size;
  TextLayout layout;
  layout.SetText(label.text);
  TextStyle style;
  style.weight = label.weight;
  style.size = size;
  style.lineSpacing = label.lineSpacing;
  style.wraps = label.wraps;
  layout.SetStyle(style);
  const Vec2 room = box->extra + Vec2{1, size / 4};  // a line is higher than its letters
  const Vec2 needed = layout.SizeWithin(room.x);
  return needed.x <= room.x && needed.y <= room.y;
}

TEST(HouseTest, EveryTextHasRoomInEachLanguage) {
  for (const char* language : {"English", "Spanish"}) {
    ForEachBundle(language, [&](Bundle& bundle, const std::string&) {
      for (const auto& made : bundle.LoadAll<Template>()) {
        made->Original().Each<Label>([&](const Label& label) {
          EXPECT_TRUE(HasRoom(label)) << made->Name() << ", " << label.Owner().Name() << ": " << label.text;
        });
      }
    });
  }
}

// A letter may come to lie elsewhere in its texture, and its edge be rounded otherwise.
bool LookAlike(const Bitmap& one, const Bitmap& other) {
  const auto isNear = [](uint8_t a, uint8_t b) { return std::abs(a - b) <= 2; };
  return std::ranges::equal(one.pixels, other.pixels, isNear);
}

TEST(HouseTest, PicturesComeBackAfterThePhoneTookThemAway) {
  BundleRequest::SetWaiting(true);
  Pictures::SetSynchronous(true);  // the home side has some
  const fs::path player = fs::temp_directory_path() / "heartline-pictures";
  auto app = std::make_unique<App>(
      AppOptions{.assetFolder = "assets", .playerFolder = player.string(), .width = 360, .height = 640, .seed = 1});
  const auto picture = [&](const char* name) {
    const std::string file = (player / name).string();
    app->RunFrame(0);  // time stands still
    app->SavePicture(file);
    return ReadImage(Files::Read(file).value());
  };
  for (int i = 0; i < 100; ++i) app->SkipFrame(0.02);
  picture("settles.png");
  const Bitmap before = picture("before.png");
  SDL_Event lost{};
  lost.type = SDL_RENDER_DEVICE_RESET;
  SDL_PushEvent(&lost);
  EXPECT_TRUE(LookAlike(picture("after.png"), before)) << "the two pictures lie in " << player;
  app.reset();
  if (!HasFailure()) fs::remove_all(player);
}

}  // namespace
}  // namespace Corvana::Casual
