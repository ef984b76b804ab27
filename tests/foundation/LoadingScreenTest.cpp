/*
 * Runs the loading screen and its tips through showing and hiding, including calls that come
 * twice, late or while a change is still under way. Showing and hiding take some frames and report
 * their end through a callback, whereas the modal count changes at once. The tests therefore check
 * both before and after letting frames pass.
 */
#include "engine/assets/Resources.h"
#include "engine/base/Files.h"
#include "engine/ui/Canvas.h"
#include "foundation/Loading.h"
#include "foundation/ScreenLoadingTipsBehaviour.h"
#include "tests/engine/TestErrors.h"
#include "tests/foundation/FoundationTest.h"

namespace Corvana::Casual {
namespace {

class LoadingScreenTest : public FoundationTest {
 protected:
  LoadingScreenTest() {
    Files::SetFolders("assets", "player");
    Resources::Open("sm");
    Node& canvas = Node::Make("Canvas2");
    canvas.Add<Canvas>().number = 2;
  }
  // The resources are shared by the whole process, so they are given back for the next test.
  ~LoadingScreenTest() override { Resources::Forget(); }
};

TEST_F(LoadingScreenTest, CoversUntilItIsGone) {
  Loading loading;
  bool covers = false;
  int gone = 0;
  loading.Show([&] { covers = true; });
  EXPECT_TRUE(Game::Instance().ModalIsVisible());
  EXPECT_FALSE(covers);
  Frames(20);
  EXPECT_TRUE(covers);
  loading.Hide([&] { ++gone; });
  // Comes while the screen is already going. Its callback is dropped, or gone would end at 10 or
  // 11.
  loading.Hide([&] { gone += 10; });
  EXPECT_FALSE(Game::Instance().ModalIsVisible());
  Frames(20);
  EXPECT_EQ(gone, 1) << "only the first one counts";
  EXPECT_EQ(Scene::Find("screenLoading"), nullptr);
  // With the screen gone there is no gauge to set, so the report is ignored and the percentage
  // reads 0.
  loading.SetPercentage(0.5f);  // a late report
  EXPECT_EQ(loading.GetPercentage(), 0);
}

TEST_F(LoadingScreenTest, ProgressBringsTheGaugeBack) {
  Loading loading;
  loading.ShowInstantly();
  loading.DisableGauge();
  // Clamped to 1, and it also undoes the DisableGauge before it.
  loading.SetPercentage(1.5f);
  Frames(1);
  EXPECT_EQ(loading.GetPercentage(), 1);
  EXPECT_NE(Scene::Find("gauge"), nullptr);
}

TEST_F(LoadingScreenTest, ShowsOneTipAtATime) {
  ExpectError("tips: its animator has no state");
  Node& screen = Node::Make("tips");
  auto& tips = screen.Add<ScreenLoadingTipsBehaviour>();
  tips.animator = &screen.Add<Animator>();
  for (int i = 0; i < 5; ++i) tips.tips.push_back(&Node::Make("tip", &screen));
  // Several rounds, because a tip left over from an earlier one would show up as a second active
  // tip.
  for (int i = 0; i < 10; ++i) {
    tips.Show();
    const auto shown = std::count_if(tips.tips.begin(), tips.tips.end(), [](auto& tip) { return tip->IsActive(); });
    EXPECT_EQ(shown, 1);
    tips.HideDirect();
  }
  // No frame passes between these calls, so a hide is still pending when the last Show comes. 30
  // frames, or 0.6 s, give it time to switch the screen off if it was not called off.
  tips.Hide();
  tips.Show();
  tips.Hide();
  tips.Show();
  Frames(30);
  EXPECT_TRUE(screen.IsActive()) << "shown again while it was leaving";
}

}  // namespace
}  // namespace Corvana::Casual
