/*
 * Checks what DrawScene draws, in which order and where. Most tests use renderers that write their
 * names into one shared string, so an order can be compared as text and needs no window. The last
 * one draws real sprites and lines into a window and reads the colours back, using the camera to
 * find the pixel for a place in the world.
 */
#include <string>

#include "engine/draw/Camera.h"
#include "engine/draw/DrawList.h"
#include "engine/draw/Line.h"
#include "engine/draw/Screen.h"
#include "engine/draw/SortingGroup.h"
#include "engine/draw/SpriteRenderer.h"
#include "engine/draw/Window.h"
#include "tests/engine/EngineTest.h"
#include "tests/engine/TestErrors.h"

namespace Corvana::Engine {
namespace {

// Outside the class because Draw is const; Drawn empties it before each picture.
std::string drawn;

// Writes its node's name when it is drawn.
class SpeakingRenderer : public Renderer {
 public:
  void Draw(Painter&, float alpha) const override {
    drawn += Owner().Name() + (alpha < 1 ? "~ " : " ");
    // Thrown after the name is written, to show that one failing renderer doesn't keep the later
    // ones from being drawn.
    if (Owner().Name() == "broken") throw GameError("as planned");
  }
};

// Hands its alpha and layer down to the nodes below. Alpha is multiplied, so veils within veils
// add up, while a Default canvas leaves the layer as it was.
class Veil : public Surrounding {
 public:
  float alpha = 1;
  SortingLayer canvas = SortingLayer::Default;
  void Surround(Surroundings& below) const override {
    below.alpha *= alpha;
    if (canvas != SortingLayer::Default) below.layer = canvas;
  }
};

class DrawSceneTest : public EngineTest {
 protected:
  DrawSceneTest() {
    Node::Make("camera").Add<Camera>();
    Scene::Find("camera")->SetPosition({0, 0, -10});
  }
  static SpeakingRenderer& Speak(const std::string& name, Node* parent = nullptr, Sorting sorting = {}) {
    SpeakingRenderer& speaker = Node::Make(name, parent).Add<SpeakingRenderer>();
    speaker.SetSorting(sorting);
    return speaker;
  }
  std::string Drawn() {
    drawn.clear();
    painter.Begin(720, 1280, {});
    DrawScene(painter, list);
    painter.End();
    return drawn;
  }
  Painter painter;
  DrawList list;
};

TEST_F(DrawSceneTest, SortsByLayerOrderDepthAndTree) {
  ExpectError("as planned");
  Speak("flying", nullptr, {SortingLayer::UI2});
  Node& canvas = Node::Make("canvas");
  canvas.Add<Veil>().canvas = SortingLayer::Canvas0;
  Speak("image", &canvas);
  Speak("title", &canvas).Owner().SetPosition({0, 0, 5});  // depth counts for nothing on a canvas
  // Its own layer wins over that of the canvas, which is given just to renderers left at Default.
  Speak("confetti", &canvas, {SortingLayer::UI3});
  Speak("piece");
  Speak("tile").Owner().SetPosition({0, 0, 1});
  Speak("badge", nullptr, {SortingLayer::Default, 1});
  Speak("broken");
  Speak("last");
  // The tile is farther away and comes first; piece, broken and last share order and depth, so the
  // tree decides. The badge follows because its order is 1.
  EXPECT_EQ(Drawn(), "tile piece broken last badge image title flying confetti ");
}

TEST_F(DrawSceneTest, DrawsGroupsTogether) {
  Speak("below");
  Node& group = Node::Make("group");
  group.Add<SortingGroup>().sortingOrder = 1;
  Speak("front", &group, {SortingLayer::UI3});
  Node& inner = Node::Make("inner", &group);
  inner.Add<SortingGroup>();
  Speak("ear", &inner, {SortingLayer::Default, 9});
  Speak("head", &inner);
  Speak("body", &group, {SortingLayer::Default, 2});
  Speak("above", nullptr, {SortingLayer::Default, 2});
  Speak("between", nullptr, {SortingLayer::Default, 1});
  // Layers and orders inside a group count only there: front has UI3 and still comes before above.
  // The inner group goes as one with order 0, so the ear with its 9 precedes the body with its 2.
  // Group and between are both 1, and the tree decides.
  EXPECT_EQ(Drawn(), "below head ear body front between above ");
}

TEST_F(DrawSceneTest, LeavesOutWhatNobodySees) {
  Speak("off").SetOn(false);
  Speak("inactive").Owner().SetActive(false);
  Node& hidden = Node::Make("hidden");
  Veil& veil = hidden.Add<Veil>();
  Speak("child", &hidden);
  veil.alpha = 0;
  EXPECT_EQ(Drawn(), "");
  // What can't be seen must not even reach the list, and not merely be drawn with alpha 0.
  EXPECT_EQ(list.Count(), 0u);
  veil.alpha = 0.5f;
  EXPECT_EQ(Drawn(), "child~ ");
}

TEST_F(DrawSceneTest, CamerasTellWhereThingsAre) {
  Camera& flat = *Camera::Main();
  Camera& deep = Node::Make("Perspective Camera").Add<Camera>();
  deep.isPerspective = true;
  deep.Owner().SetPosition({0, 0, -10});
  // Half the height at distance 10 is 10 * 0.64 = 6.4, so both cameras see 12.8 units there and
  // can share the checks below.
  deep.fieldOfView = 2 * std::atan(0.64f) / kDegrees;  // as high as the other one at depth 0
  EXPECT_EQ(Camera::Main(), &flat);
  for (const Camera* camera : {&flat, &deep}) {
    const Rect edges = camera->Edges();
    EXPECT_NEAR(edges.x, -3.6f, 1e-4f);
    EXPECT_NEAR(edges.height, 12.8f, 1e-4f);
    // The lower right corner: screen places count from the bottom left, at 100 pixels for a unit.
    const Vec2 corner = camera->ToScreen({3.6f, -6.4f, 0});
    EXPECT_NEAR(corner.x, 720, 0.01f);
    EXPECT_NEAR(corner.y, 0, 0.01f);
    for (const float depth : {0.0f, 3.0f}) {
      const Vec3 world = camera->ToWorld({100, 900}, depth);
      EXPECT_NEAR(camera->ToScreen(world).x, 100, 0.01f);
      EXPECT_NEAR(camera->ToScreen(world).y, 900, 0.01f);
      EXPECT_NEAR(world.z, depth, 1e-4f);
    }
  }
  EXPECT_NEAR(deep.Edges(10).width, 14.4f, 1e-4f);  // twice as far, twice as much
  flat.SetOn(false);
  // The second camera doesn't step in, although it is still on.
  EXPECT_EQ(Camera::Main(), nullptr);
}

TEST_F(DrawSceneTest, ShowsSpritesAndLinesWhereTheyStand) {
  const Window window("test", 72, 128);
  Screen::SetSize({72, 128});
  auto sprite = std::make_shared<Sprite>();  // red on the left, blue on the right
  std::vector<uint8_t> pixels;
  for (int i = 0; i < 8; ++i) pixels.insert(pixels.end(), {uint8_t(i < 4 ? 255 : 0), 0, uint8_t(i < 4 ? 0 : 255), 255});
  sprite->texture = Texture::Make(8, 1, pixels);
  sprite->area = {0, 0, 1, 1};
  // At 100 to a unit this is 2 by 1, and with the pivot on its left edge the sprite reaches from x
  // = 1 to 3.
  sprite->size = {200, 100};
  sprite->pivot = {0, 0.5f};
  SpriteRenderer& renderer = Node::Make("sprite").Add<SpriteRenderer>();
  renderer.sprite = sprite;
  renderer.Owner().SetPosition({1, 2, 0});
  SpriteRenderer& mirrored = Node::Make("mirrored").Add<SpriteRenderer>();
  mirrored.sprite = sprite;
  mirrored.flipX = true;  // about its pivot
  // Three wide and mirrored, it reaches from 0 to -3, with red now next to the pivot on the right.
  mirrored.size = {3, 0};
  Line& ray = Node::Make("ray").Add<Line>();
  ray.from = {0, -6};
  ray.to = {0, -2};
  ray.width = 1;
  ray.colour = {0, 1, 0, 1};

  // The expected colours are the same both times, because ToScreen takes the viewport into
  // account.
  for (const bool viaPort : {false, true}) {  // in the whole window, then in its upper half
    if (viaPort) Camera::Main()->viewport = {0, 0.5f, 1, 0.5f};
    painter.Begin(72, 128, {0, 0, 0, 1});
    DrawScene(painter, list);
    painter.End();
    const Bitmap picture = window.Picture();
    const auto channel = [&](Vec3 world) {
      const Vec2 at = Camera::Main()->ToScreen(world);
      // The picture's rows count from the top and screen places from the bottom, so y is turned
      // over: 0 becomes row 127.
      const uint8_t* pixel = picture.At(static_cast<int>(at.x), 127 - static_cast<int>(at.y));
      return pixel[0] > 127 ? 'r' : pixel[1] > 127 ? 'g' : pixel[2] > 127 ? 'b' : '-';
    };
    EXPECT_EQ(channel({1.3f, 2}), 'r');
    EXPECT_EQ(channel({2.7f, 2}), 'b');
    EXPECT_EQ(channel({0.8f, 2}), '-');
    EXPECT_EQ(channel({-0.4f, 0}), 'r');
    EXPECT_EQ(channel({-2.7f, 0}), 'b');
    // The line is 1 wide, so it covers x from -0.5 to 0.5: 0.3 is on it and 0.8 beside it.
    EXPECT_EQ(channel({0.3f, -5}), 'g');
    EXPECT_EQ(channel({0.8f, -5}), '-');
  }
  // The size is shared by all that uses Screen, so it is put back for whatever runs next.
  Screen::SetSize({720, 1280});
}

}  // namespace
}  // namespace Corvana::Engine
