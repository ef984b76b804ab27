// The app as a process on a device: its folder, its pace, and what it does when files or the graphics context are lost.
#include <SDL.h>
#include <gtest/gtest.h>
#include <sys/wait.h>
#include <unistd.h>

#include <filesystem>
#include <fstream>
#include <thread>

#include "app/App.h"
#include "engine/assets/BundleRequest.h"
#include "engine/assets/Pictures.h"
#include "engine/base/Files.h"
#include "engine/base/FolderLock.h"
#include "engine/base/Preferences.h"
#include "engine/input/Input.h"
#include "engine/scene/Time.h"
#include "foundation/Game.h"
#include "foundation/ModalMessageBehaviour.h"
#include "level/play/LevelPlay.h"
#include "platform/consent/Consent.h"
#include "tests/engine/TestErrors.h"

namespace Corvana::Casual {
namespace {

namespace fs = std::filesystem;

// Works in two ways: most tests step an App inside this process, while ExitCode starts the game's
// program as a process of its own. Both use paths relative to the working folder, which must hold
// "assets" and "heartline".
class AppTest : public testing::Test {
 protected:
  AppTest() { BundleRequest::SetWaiting(true); }
  ~AppTest() override {
    // The app has to end before its player folder is deleted. Left to the destruction of the
    // members, it would end only after this body.
    app.reset();
    fs::remove_all(folder);
  }

  void Start(const std::string& assets = "assets", int width = 360) {
    // The height follows from the width at 9 to 16: 360 gives 640, 90 gives 160 and 36 gives 64.
    app = std::make_unique<App>(AppOptions{
        .assetFolder = assets, .playerFolder = folder / "player", .width = width, .height = width * 16 / 9, .seed = 1});
    Preferences::SetInt(Consent::kPersonalizedAdsKey, 0);  // or the consent pop-up would cover everything
    Seconds(3);
  }
  void Seconds(int seconds) {
    // Fifty steps of 0.02 make one second of game time, however long the machine really takes for
    // them.
    for (int i = 0; i < seconds * 50; ++i) app->SkipFrame(0.02);
  }
  void BeginLevel() {
    // Needs the splash screen to be up, since the node is used without a check. The 8 seconds
    // afterwards leave time to load the level.
    Find("screenSplash")->Destroy();
    Game::Instance().LevelPlay()->Initialize(GameSparksChallenge::ForNextLevel());
    Seconds(8);
  }
  std::string LastPicture() {
    // Each call writes over the same file, so a test that compares two pictures keeps the returned
    // bytes of the first.
    app->SavePicture(folder / "picture.png");
    return *Files::Read(folder / "picture.png");
  }
  // By the device's clock, until the player quits. Returns the frames in a second.
  double RunForAWhile() {
    const auto start = std::chrono::steady_clock::now();
    const uint64_t firstFrame = Time::Frame();
    // Run blocks this thread until it meets the quit event, so another thread has to send it. The
    // jthread joins by itself when the function returns.
    const std::jthread player([] {
      std::this_thread::sleep_for(std::chrono::milliseconds(400));
      Push(SDL_QUIT);
    });
    app->Run();
    const std::chrono::duration<double> seconds = std::chrono::steady_clock::now() - start;
    return static_cast<double>(Time::Frame() - firstFrame) / seconds.count();
  }

  // Of the game's own program, which leaves what it says in the file "log".
  int ExitCode(const std::string& environment, const std::string& arguments, int mostSeconds) const {
    // A program that still runs after the given seconds is told to end, and its own status is
    // passed on instead of the 124 that timeout would give. A game that played on is therefore
    // known by a status other than 1.
    const std::string command = environment + " timeout --preserve-status " + std::to_string(mostSeconds) +
                                " ./heartline " + arguments + " 2>" + (folder / "log").string();
    const int status = std::system(command.c_str());
    return WEXITSTATUS(status);
  }

  static Node* Find(const char* name) { return StagioBase::FindSceneNode(nullptr, name, false); }
  // The second argument counts only for SDL_WINDOWEVENT; other types leave it at its zero default.
  static void Push(SDL_EventType type, SDL_WindowEventID ofWindow = SDL_WINDOWEVENT_NONE) {
    SDL_Event event{};
    event.type = type;
    event.window.event = static_cast<Uint8>(ofWindow);
    SDL_PushEvent(&event);
  }

  // The game's files, with a wrong byte in the middle of one bundle.
  std::string AssetsWithDamaged(const std::string& bundle) {
    for (const fs::directory_entry& entry : fs::recursive_directory_iterator("assets")) {
      const fs::path link = folder / entry.path();
      fs::create_directories(link.parent_path());
      // The link's target must be absolute: a relative one would be looked up from the folder in
      // which the link lies.
      if (!entry.is_directory()) fs::create_symlink(fs::absolute(entry.path()), link);
    }
    damaged = "assets/AssetBundles/Android/" + bundle;
    std::string bytes = *Files::Read(damaged);
    char& wrong = bytes[bytes.size() / 2];
    // Turning round all bits gives a different byte whatever was there, and the size of the bundle
    // stays the same.
    wrong = static_cast<char>(~wrong);
    Files::Write(folder / damaged, bytes);
    return folder / "assets";
  }
  // Puts a link to the sound bundle in place of the damaged copy, then presses the button of each
  // open message. The second between two presses lets a message go before the next is looked for.
  void MendAndTryAgain() {
    fs::remove(folder / damaged);  // and no other: pictures are read all the time
    fs::create_symlink(fs::absolute(damaged), folder / damaged);
    for (int i = 0; i < 2 && Find("modalMessage"); ++i) {  // each request that failed has its own
      Find("modalMessage")->Get<ModalMessageBehaviour>()->OnClickButton();
      Seconds(1);
    }
    Seconds(8);
  }

  // The process number keeps test programs that run at the same time out of each other's folders.
  const fs::path folder = fs::temp_directory_path() / ("heartline-app-" + std::to_string(getpid()));
  // Relative, so that the same path names the sound file in the working folder and the damaged one
  // below "folder".
  std::string damaged;
  std::unique_ptr<App> app;
};

TEST_F(AppTest, ASecondCopyOnTheSameFolderSaysSoAndEnds) {
  // The test itself plays the first copy by holding the lock on the folder that the game derives
  // from XDG_DATA_HOME.
  const FolderLock first(folder / "Brightmoor/Heartline");
  EXPECT_EQ(ExitCode("XDG_DATA_HOME=" + folder.string(), "", 60), 1);
  EXPECT_NE(Files::Read(folder / "log")->find("Another copy of the game"), std::string::npos);
  // The copy that was turned away must not have left files in a folder that belongs to the other.
  EXPECT_EQ(Files::List(folder / "Brightmoor/Heartline"), std::vector<std::string>());

  // These play until they are told to quit.
  EXPECT_NE(ExitCode("XDG_DATA_HOME=" + folder.string(), "--data " + (folder / "second").string(), 2), 1);
  // Nothing can be created below /dev/null, which is no folder; the game has to play on without
  // its usual place for data.
  EXPECT_NE(ExitCode("XDG_DATA_HOME=/dev/null/nowhere", "", 2), 1) << *Files::Read(folder / "log");
}

TEST_F(AppTest, BrokenSettingsAreToldWithTheirFile) {
  // The value after the colon is left out, so this is no valid JSON. The log has to name the file,
  // not only the error.
  Files::Write(folder / "mine.json", "{\"backEndURL\": }");
  EXPECT_EQ(ExitCode("XDG_DATA_HOME=" + folder.string(), "--settings " + (folder / "mine.json").string(), 60), 1);
  EXPECT_NE(Files::Read(folder / "log")->find("mine.json: "), std::string::npos);
}

TEST_F(AppTest, ItPlaysSixtyFramesASecondAtMost) {
  Start("assets", 36);  // which any machine could draw much faster
  EXPECT_LE(RunForAWhile(), 60);
}

TEST_F(AppTest, NothingIsDrawnWhileItIsMinimised) {
  Start();
  app->RunFrame(0);
  const std::string before = LastPicture();
  Push(SDL_WINDOWEVENT, SDL_WINDOWEVENT_MINIMIZED);
  // Changes what a drawn frame would show. Otherwise the equal pictures below would prove nothing.
  Find("screenSplash")->Destroy();
  Seconds(1);
  EXPECT_LE(RunForAWhile(), 10);
  // Compared inside EXPECT_TRUE, since EXPECT_EQ would print two whole picture files on failure.
  EXPECT_TRUE(LastPicture() == before);
  Push(SDL_WINDOWEVENT, SDL_WINDOWEVENT_RESTORED);
  Seconds(1);
  EXPECT_FALSE(Input::IsPaused());
}

TEST_F(AppTest, FramesThatNoDisplayShowsDoNotPileUp) {
#ifdef __SANITIZE_ADDRESS__
  GTEST_SKIP() << "the sanitizer holds freed memory back";
#endif
  // The first two numbers in statm are the total and the resident size in pages. With pages of
  // 4096 bytes, 25600 resident ones give 100.
  const auto residentMegabytes = [] {
    long size = 0, resident = 0;
    std::ifstream("/proc/self/statm") >> size >> resident;
    return resident * getpagesize() >> 20;
  };
  Start("assets", 90);
  for (int i = 0; i < 300; ++i) app->RunFrame(0);  // by then all pictures have come from the disk
  const long before = residentMegabytes();
  for (int i = 0; i < 300; ++i) app->RunFrame(0);
  // One frame of 90 by 160 pixels at four bytes each takes 57600 bytes. If 300 of them were kept,
  // that would be over 16 megabytes, just above this limit.
  EXPECT_LT(residentMegabytes() - before, 15);
}

TEST_F(AppTest, ALevelLooksTheSameAfterTheGraphicsContextWasLost) {
  Pictures::SetSynchronous(true);  // else the person in the header comes back a few frames later
  Start();
  BeginLevel();
  app->RunFrame(0);  // time stands still
  app->RunFrame(0);
  const std::string before = LastPicture();
  // Only puts the event into the queue; the next frame comes upon it and has to draw everything
  // again.
  Push(SDL_RENDER_DEVICE_RESET);
  app->RunFrame(0);
  EXPECT_TRUE(LastPicture() == before);
  // The switch is shared by the whole process, so it is set back for the tests that follow.
  Pictures::SetSynchronous(false);
}

class DamagedStartTest : public AppTest, public testing::WithParamInterface<const char*> {};

TEST_P(DamagedStartTest, TheSplashScreenWaitsForItsBundles) {
  // Announced before the start, because the error is already logged while the app starts.
  ExpectError(std::string(GetParam()) + " could not be read");
  Start(AssetsWithDamaged(GetParam()));
  EXPECT_FALSE(Find("screenSplash"));
  ASSERT_TRUE(Find("modalMessage"));
  MendAndTryAgain();
  EXPECT_TRUE(Find("screenSplash"));
}
INSTANTIATE_TEST_SUITE_P(Bundles, DamagedStartTest, testing::Values("global-sprites.sm", "global"));

TEST_F(AppTest, ALevelWaitsForItsSprites) {
  ExpectError("ingame-sprites.sm could not be read");
  Start(AssetsWithDamaged("ingame-sprites.sm"));
  // The splash screen does without this bundle, so the start succeeds and the damage shows only
  // when the level asks for its sprites.
  BeginLevel();
  EXPECT_FALSE(Find("IngameHeader"));
  ASSERT_TRUE(Find("modalMessage"));
  EXPECT_EQ(Find("modalMessage")->Parent()->Children().back()->Name(), "modalMessage") << "before the loading screen";
  MendAndTryAgain();
  EXPECT_TRUE(Game::Instance().LevelPlay()->TakesTaps());
}

}  // namespace
}  // namespace Corvana::Casual
