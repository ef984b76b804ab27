#include "engine/draw/Screen.h"
#include "engine/input/Input.h"
#include "engine/ui/Canvas.h"
#include "foundation/CameraBehaviour.h"
#include "foundation/CameraUtil.h"
#include "foundation/CanvasUtil.h"
#include "foundation/PlayerInput.h"
#include "tests/foundation/FoundationTest.h"

namespace Corvana::Casual {

class ScreenTest : public FoundationTest {
 protected:
  ScreenTest() {
    Node& camera = Node::Make("Main Camera");
    camera.SetPosition({0, 0, -10});
    camera.Add<Camera>();
    camera.Add<CameraBehaviour>();
    Node& canvas = Node::Make("Canvas0");
    canvas.Add<Canvas>();
    Node::Make("SafeArea", &canvas).SetBox({});
  }
};

TEST_F(ScreenTest, ThePlayAreaFitsEveryScreen) {
  struct Case {
    Vec2 screen;
    float halfHeight, scaleFactor;
  };
  for (const Case& c : {Case{{1080, 1920}, 6.4f, 1.5f}, Case{{1536, 2048}, 6.4f, 1.6f}, Case{{1080, 2340}, 7.8f, 1.5f},
                        Case{{1920, 1080}, 6.4f, 0.84375f}}) {
    Screen::SetSize(c.screen);
    CameraUtil camera(7.2f, 12.8f, true, CanvasUtil::RefreshCanvas());
    camera.ConfigureCamera();
    EXPECT_NEAR(camera.CameraSize(), c.halfHeight, 1e-4) << c.screen.x;
    EXPECT_NEAR(Canvas::Find(0)->ScaleFactor(), c.scaleFactor, 1e-4) << c.screen.x;
    EXPECT_NEAR(camera.ScreenBounderyUpperLeft().y, c.halfHeight, 1e-3);
    EXPECT_NEAR(camera.ScreenBounderyLowerRight().x, c.halfHeight * c.screen.x / c.screen.y, 1e-3);
  }
}

TEST_F(ScreenTest, ATurnedPhoneShowsTheWidthOfThePlayAreaOrZoomsIn) {
  CameraUtil camera(7.2f, 12.8f, false, CanvasUtil::RefreshCanvas());
  camera.ConfigureCamera(Camera::Main(), ScreenOrientation::LandscapeLeft, false, 0.5f, 1080, 2160);
  EXPECT_FLOAT_EQ(Camera::Main()->orthographicSize, 3.6f);
  EXPECT_FLOAT_EQ(Canvas::Find(0)->ScaleFactor(), 0.75f);
  camera.ConfigureCamera(Camera::Main(), ScreenOrientation::LandscapeLeft, true, 1, 1080, 2160);
  EXPECT_FLOAT_EQ(Camera::Main()->orthographicSize, 1.8f);
}

TEST_F(ScreenTest, ThePerspectiveCameraSeesAsMuchOfTheGround) {
  Node& second = Node::Make("Perspective Camera");
  second.SetPosition({0, 0, -20});
  second.Add<Camera>().isPerspective = true;
  Screen::SetSize({1080, 2340});
  CameraUtil camera(7.2f, 12.8f, true, CanvasUtil::RefreshCanvas());
  camera.ConfigureCamera();
  EXPECT_NEAR(second.Get<Camera>()->Edges().height, 15.6, 1e-2);
}

TEST_F(ScreenTest, AShakenCameraComesToRestAndCanBeShakenAgain) {
  auto& camera = *Camera::Main()->Owner().Get<CameraBehaviour>();
  for (int shake = 0; shake < 2; ++shake) {
    camera.ShakeCamera(3, 0.2f, 0.35f);
    Frames(3);
    EXPECT_NE(camera.Owner().Rotation(), Quaternion());
    Frames(30);
    EXPECT_NEAR(camera.Owner().Rotation().InDegrees().x, 0, 1e-4);
  }
}

TEST_F(ScreenTest, AScreenIsPutOnItsCanvasUnderItsOwnName) {
  const auto shop = Template::Read("screenShop", "<node name='screenShop' at='5 0'/>");
  Node& screen = CanvasUtil::InstantiateSceneNode(shop, 0, true);
  EXPECT_EQ(screen.Name(), "screenShop");
  EXPECT_EQ(screen.Parent()->Name(), "SafeArea");
  EXPECT_EQ(screen.Position(), Vec3(5, 0));
  const int nodes = Scene::NodeCount();
  EXPECT_THROW(CanvasUtil::InstantiateSceneNode(shop, 2), MissingError);
  EXPECT_EQ(Scene::NodeCount(), nodes);
}

TEST_F(ScreenTest, TheFirstFingerIsFollowed) {
  EXPECT_EQ(PlayerInput::Phase(), TouchPhase::Canceled);
  Input::FeedDown({10, 20});
  Frames(1);
  EXPECT_EQ(PlayerInput::TouchCount(), 1);
  EXPECT_EQ(PlayerInput::Phase(), TouchPhase::Began);
  EXPECT_EQ(PlayerInput::Position(), Vec2(10, 20));
  Input::FeedUp({10, 20});
  Frames(1);
  EXPECT_EQ(PlayerInput::Phase(), TouchPhase::Ended);
  Frames(1);
  EXPECT_EQ(PlayerInput::TouchCount(), 0);
}

}  // namespace Corvana::Casual
