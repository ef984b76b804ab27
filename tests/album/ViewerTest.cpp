/*
 * Sends finger events straight to the album's picture viewer inside a running game and checks
 * which of its three items comes to rest at x = 0. A drag moves the finger a little and then lets
 * one frame pass, so its speed depends on how many frames it is given. IsInTheMiddle lets 60
 * frames go by before it looks: it asks where a slide ends, not where it is now.
 */
#include <gtest/gtest.h>

#include "album/viewer/ScreenLargeImageBehaviourCarousel.h"
#include "engine/scene/Node.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "online/SecureTime.h"
#include "tests/level/TestGame.h"

namespace Corvana::Casual {
namespace {

// Of the three items the one called "middle" begins in the middle, "right" shows the next picture.
class ViewerTest : public testing::Test {
 protected:
  ViewerTest() {
    SecureTime::SetIsSecure(true);
    Game::Instance().PlayerPuzzleCgs()->AddMissingPictures();
    viewer.ShowPuzzleCg(1);
  }
  void Begin(int finger) { viewer.OnBeginDrag({finger, {600, 640}, {}}); }
  void Drag(int finger, float to, int frames) {
    for (int frame = 1; frame <= frames; ++frame) {
      // The finger always starts at 600. To 450 it covers 25 units a frame in 6 frames, but only
      // 1.5 a frame in 100.
      viewer.OnDrag({finger, {600 + (to - 600) * static_cast<float>(frame) / static_cast<float>(frames), 640}, {}});
      running.Frames(1);
    }
  }
  void End(int finger) { viewer.OnEndDrag({finger, {}, {}}); }
  float Place(const char* item) { return viewer.Owner().FindBelow(item)->Position().x; }
  bool IsInTheMiddle(const char* item) {
    running.Frames(60);
    return std::abs(Place(item)) < 1;
  }

  TestGame running;
  ScreenLargeImageBehaviourCarousel& viewer = *Game::Instance().Menu()->screenLargeImageBehaviourCarousel;
};

TEST_F(ViewerTest, ASlowDragGoesBackAndAFlickGoesOn) {
  Begin(1);
  Drag(1, 450, 100);
  // The finger rests before it lifts. The same 150 units without a rest, in 6 frames, turn the
  // page below.
  running.Frames(20);
  End(1);
  EXPECT_TRUE(IsInTheMiddle("middle"));
  Begin(1);
  Drag(1, 450, 6);
  End(1);
  EXPECT_TRUE(IsInTheMiddle("right"));
}

TEST_F(ViewerTest, ALongDragPassesPictureAfterPicture) {
  Begin(1);
  Drag(1, -700, 100);
  running.Frames(20);
  End(1);
  // The three items take turns: 1300 units go past "right", and the picture after it is shown by
  // "left".
  EXPECT_TRUE(IsInTheMiddle("left"));
}

TEST_F(ViewerTest, ASecondFingerAndALeftWindowDoNoHarm) {
  Begin(1);
  Drag(1, 500, 20);
  const float held = Place("middle");
  Begin(2);
  Drag(2, 100, 5);
  End(2);
  EXPECT_EQ(Place("middle"), held);
  viewer.Focused(false);  // the finger's end never comes
  EXPECT_TRUE(IsInTheMiddle("middle"));
  // No Begin came since the focus was lost, so these moves belong to no drag and must not shift
  // anything.
  Drag(1, 100, 5);
  EXPECT_TRUE(IsInTheMiddle("middle"));
}

}  // namespace
}  // namespace Corvana::Casual
