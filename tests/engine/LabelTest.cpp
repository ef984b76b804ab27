#include "engine/base/Files.h"
#include "engine/base/Palette.h"
#include "engine/draw/Camera.h"
#include "engine/draw/DrawList.h"
#include "engine/draw/Screen.h"
#include "engine/draw/Window.h"
#include "engine/text/Label.h"
#include "tests/engine/EngineTest.h"

namespace Corvana::Engine {
namespace {

// A screen on which one interface unit is one pixel.
class LabelTest : public EngineTest {
 protected:
  LabelTest() {
    Files::SetFolders("assets", "player");
    Screen::SetSize({400, 200});
    Node& camera = Node::Make("camera");
    camera.Add<Camera>().orthographicSize = 1;
    camera.SetPosition({0, 0, -10});
  }
  const Bitmap& Draw() {
    painter.Begin(window.Width(), window.Height(), {0, 0, 0, 1});
    DrawScene(painter, list);
    painter.End();
    return picture = window.Picture();
  }
  // The part of the picture that isn't black, y upwards from the lower left corner.
  Rect Seen() {
    int left = picture.width, right = 0, top = picture.height, bottom = 0;
    for (int y = 0; y < picture.height; ++y) {
      for (int x = 0; x < picture.width; ++x) {
        if (picture.At(x, y)[0] < 100) continue;
        left = std::min(left, x), right = std::max(right, x + 1);
        top = std::min(top, y), bottom = std::max(bottom, y + 1);
      }
    }
    return {static_cast<float>(left), static_cast<float>(picture.height - bottom), static_cast<float>(right - left),
            static_cast<float>(bottom - top)};
  }

  Window window{"test", 400, 200};
  Painter painter;
  DrawList list;
  Bitmap picture;
};

TEST_F(LabelTest, StandsInItsBoxOrInTheWorld) {
  Node& canvas = Node::Make("canvas");
  canvas.SetScale(0.01f);
  Node& node = Node::Make("label", &canvas);
  Box box;
  box.extra = {300, 100};
  node.SetBox(box);
  Label& label = node.Add<Label>();
  label.text = "HHH";
  label.across = TextAcross::Left;
  Draw();
  const Rect inBox = Seen();
  EXPECT_NEAR(inBox.x, 53, 2);
  EXPECT_NEAR(inBox.Centre().y, 100, 2);
  EXPECT_NEAR(inBox.height, 22.4f, 2);

  node.Destroy();
  Node& star = Node::Make("points");
  Label& points = star.Add<Label>();
  points.text = "HHH";
  Draw();
  EXPECT_NEAR(Seen().Centre().x, 200, 1);
  EXPECT_NEAR(Seen().Centre().y, 100, 2);
  EXPECT_NEAR(Seen().width, inBox.width, 1);
}

TEST_F(LabelTest, IsSharpOnceItRests) {
  Node& node = Node::Make("label");
  Label& label = node.Add<Label>();
  label.text = "H";
  label.size = 33;
  node.SetPosition({0.0037f, 0.0041f, 0});
  node.SetScale(3);
  const auto blurred = [&] {
    int count = 0;
    const Bitmap& drawn = Draw();
    for (int i = 0; i < drawn.width * drawn.height; ++i) {
      const uint8_t light = drawn.pixels[static_cast<size_t>(i) * 4];
      count += light > 10 && light < 245;
    }
    return count;
  };
  const int moving = blurred();
  EXPECT_LT(blurred(), moving * 2 / 3);
}

TEST_F(LabelTest, FindsTheLinkUnderAPointOfTheWorld) {
  Node& node = Node::Make("label");
  Label& label = node.Add<Label>();
  label.text = "<link=left>MMMM</link> <link=right>MMMM</link>";
  EXPECT_EQ(label.LinkAt({-0.5f, 0.02f}), "left");
  EXPECT_EQ(label.LinkAt({0.5f, 0.02f}), "right");
  EXPECT_EQ(label.LinkAt({0.5f, 0.5f}), "");
}

}  // namespace
}  // namespace Corvana::Engine
