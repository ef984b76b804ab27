/*
 * Feeds fingers into Input, lets frames pass and checks who is told about them. Ear components
 * write what reaches them into heard, which they all share and the fixture clears before each
 * test. To listen to a Button or Toggle alone, a test switches the Ear off, so that it hears no
 * pointers itself, and binds one of its operations by name; then only that call writes.
 */
#include <functional>

#include "engine/draw/SortingGroup.h"
#include "engine/ui/Button.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Crop.h"
#include "engine/ui/Toggle.h"
#include "tests/engine/InterfaceTest.h"

namespace Corvana::Engine {
namespace {

std::string heard;

class Ear : public Component, public PressHandler, public DragHandler {
 public:
  void OnPointerDown(const Pointer&) override { Say("down"); }
  void OnPointerUp(const Pointer&) override { Say("up"); }
  void OnPointerClick(const Pointer&) override { Say("click"); }
  void OnDrag(const Pointer&) override { Say("drag"); }
  void Say(const std::string& what) { heard += Owner().Name() + " " + what + ", "; }
  void OnClick() { Say("clicked"); }
  void OnChanged(bool on) { Say(on ? "on" : "off"); }
  void OnDestroy() { Owner().Destroy(); }
  static void Describe(Binder& b) { OPERATIONS(Ear, OnClick, OnChanged, OnDestroy); }
};

class PointersTest : public InterfaceTest {
 protected:
  PointersTest() { heard.clear(); }
  static std::string Under(Vec2 pixels = kMiddle) {
    std::string names;
    for (const Node* node : Pointers::AllUnder(pixels)) names += node->Name() + " ";
    return names;
  }
  Node& Ears(const std::string& name, int canvas = 0) {
    Node& node = Picture(name, *canvases[canvas]);
    node.Add<Ear>();
    return node;
  }
};

TEST_F(PointersTest, FindsWhatLiesThereInDrawingOrder) {
  Picture("front", *canvases[2]);
  Picture("back", *canvases[0]);
  Picture("middle", *canvases[1]);
  Picture("raised", *canvases[0]).Get<Image>()->sortingOrder = 1;
  Picture("last", *canvases[0]);
  Picture("aside", *canvases[2], {200, 0});
  Picture("open", *canvases[2]).Get<Image>()->takesPointer = false;
  // Canvas 2 lies before 1, and 1 before 0. Within canvas 0 the sorting order lifts "raised" above
  // the rest, and among equals the later sibling comes first.
  EXPECT_EQ(Under(), "front middle raised last back ");
  EXPECT_EQ(Under(kMiddle + Vec2{200, 0}), "aside ");
}

TEST_F(PointersTest, PassesThroughWhatIsHiddenClippedOrClosed) {
  Picture("ground", *canvases[0]);
  Node& screen = Place("screen", *canvases[1], {}, {400, 400});
  CanvasGroup& group = screen.Add<CanvasGroup>();
  Node& window = Place("window", screen, {0, 100}, {400, 100});
  // The window spans 50 to 150 above the middle, but this picture -100 to 300. It therefore covers
  // the middle until the Crop cuts it to the window.
  Picture("tall", window, {}, {100, 400});
  Picture("shrunk", *canvases[2]).SetScale(0);
  EXPECT_EQ(Under(), "tall ground ");
  window.Add<Crop>();
  EXPECT_EQ(Under(), "ground ");
  EXPECT_EQ(Under(kMiddle + Vec2{0, 100}), "tall ");
  group.takesInput = false;
  EXPECT_EQ(Under(kMiddle + Vec2{0, 100}), "");
  group.takesInput = true;
  group.alpha = 0;
  EXPECT_EQ(Under(kMiddle + Vec2{0, 100}), "");
}

TEST_F(PointersTest, TellsTheForemostOnly) {
  Ears("below");
  Ears("above", 1);
  Tap(kMiddle);
  EXPECT_EQ(heard, "above down, above up, above click, ");
}

TEST_F(PointersTest, NoClickForWhatWasLeftHiddenOrDestroyed) {
  Node& ear = Ears("ear");
  struct {
    const char* what;
    std::function<void()> meanwhile;
    Vec2 end;
  } const cases[] = {
      {"left", [] {}, {50, 50}},
      {"covered", [&] { Picture("cover", *canvases[1]).SetActive(true); }, kMiddle},
      {"hidden", [&] { ear.Add<CanvasGroup>().alpha = 0; }, kMiddle},
      {"destroyed", [&] { ear.Destroy(); }, kMiddle},
  };
  for (const auto& [what, meanwhile, end] : cases) {
    Input::FeedDown(kMiddle);
    Frames(1);
    meanwhile();
    Input::FeedUp(end);
    Frames(1);
    EXPECT_EQ(heard.find("click"), heard.npos) << what;
    // A cover left standing would take the presses of the next rounds.
    if (Node* cover = Scene::Find("cover")) cover->Destroy();
  }
}

TEST_F(PointersTest, AButtonClicksSinksAndSpringsBack) {
  Node& node = Ears("button");
  Node& face = Place("face", node, {}, {100, 100});
  Button& button = node.Add<Button>();
  node.Get<Ear>()->SetOn(false);
  button.face = &face;
  button.click = Call(*node.Get<Ear>(), "OnClick");
  std::string played;
  Button::SetSoundPlayer([&](const std::string& name) { played += name; });

  Input::FeedDown(kMiddle);
  Frames(10);
  EXPECT_LT(face.Scale().x, 0.95f);
  Input::FeedUp(kMiddle);
  Frames(20);
  EXPECT_EQ(face.Scale(), (Vec3{1, 1, 1}));
  EXPECT_EQ(heard, "button clicked, ");
  // Names are appended as they are played, so a sound played twice would show.
  EXPECT_EQ(played, "sfx-button");

  button.SetInteractable(false);
  Tap(kMiddle);
  EXPECT_EQ(heard, "button clicked, ");
  // The player refers to a local variable and has to go before that does.
  Button::SetSoundPlayer({});
}

// What lay under the finger a moment ago was something else.
TEST_F(PointersTest, AButtonThatSellsTakesAFingerOnlyAfterACalmHalfSecond) {
  Node& node = Ears("price");
  node.Get<Ear>()->SetOn(false);
  Button& button = node.Add<Button>();
  button.click = Call(*node.Get<Ear>(), "OnClick");
  button.sells = true;
  constexpr Vec2 kAside{0, 60};
  const std::pair<const char*, std::function<void()>> kDisturbances[] = {
      {"a window opens", [] { Button::ScreenHasChanged(); }},
      {"somebody taps elsewhere", [&] { Tap(kMiddle + kAside); }},
      {"it appears", [&] { node.SetActive(false), node.SetActive(true); }},
      {"it slides in", [&] { node.SetPlace(kAside), Frames(1), node.SetPlace({}); }},
      {"it grows", [&] { node.SetScale(0), Frames(1), node.SetScale(1); }},
  };
  // A frame takes 0.02 seconds. The tap after 20 frames comes too early and is a disturbance
  // itself, so the one 20 frames later is refused too, though about 0.8 seconds have passed since
  // the first. Only 30 calm frames, 0.6 seconds, let a tap through.
  for (const auto& [what, disturb] : kDisturbances) {
    heard.clear();
    disturb();
    Frames(20);
    Tap(kMiddle);
    EXPECT_EQ(heard, "") << what << ", 0.4 seconds ago";
    Frames(20);
    Tap(kMiddle);
    EXPECT_EQ(heard, "") << "as the tap after " << what;
    Frames(30);
    Tap(kMiddle);
    EXPECT_EQ(heard, "price clicked, ") << "half a second after it";
  }

  heard.clear();
  // A pulse of 7 percent must not start the wait anew, unlike the growth from 0 above.
  for (int frame = 0; frame < 30; ++frame, Frames(1)) node.SetScale(frame % 2 == 0 ? 1 : 1.07f);
  Tap(kMiddle);
  EXPECT_EQ(heard, "price clicked, ") << "a button may ask to be pressed";

  heard.clear();
  Frames(40);
  Input::FeedDown(kMiddle, 1);
  Input::FeedDown(kMiddle + kAside, 2);
  Frames(1);
  Input::FeedUp(kMiddle, 1);
  Input::FeedUp(kMiddle + kAside, 2);
  Frames(1);
  EXPECT_EQ(heard, "") << "two fingers together may lie on two prices";

  // This finger has been down for 40 frames, 0.8 seconds, when the tap comes, so it no longer
  // counts as a disturbance.
  Input::FeedDown(kMiddle + kAside, 2);
  Frames(40);
  Tap(kMiddle);
  EXPECT_EQ(heard, "price clicked, ") << "a thumb that holds the device may rest on it";
}

TEST_F(PointersTest, AButtonMayDestroyItself) {
  Node& node = Ears("button");
  node.Get<Ear>()->SetOn(false);
  // The node is destroyed while its button is still handling the click, so the button must not
  // rely on itself after the call.
  node.Add<Button>().click = Call(*node.Get<Ear>(), "OnDestroy");
  Tap(kMiddle);
  EXPECT_FALSE(Scene::Find("button"));
}

TEST_F(PointersTest, AToggleTellsEveryChange) {
  Node& node = Ears("music");
  node.Get<Ear>()->SetOn(false);
  Toggle& toggle = node.Add<Toggle>();
  toggle.changed = Call(*node.Get<Ear>(), "OnChanged");
  toggle.SetValue(true);
  toggle.SetValue(true);
  Tap(kMiddle);
  // The second SetValue changes nothing and is not told; the tap then turns the toggle off.
  EXPECT_EQ(heard, "music on, music off, ");
}

TEST_F(PointersTest, ADragTakesThePressAway) {
  Node& list = Ears("list");
  Node& row = Picture("row", list);
  row.Add<Button>().click = Call(*list.Get<Ear>(), "OnClick");
  Input::FeedDown(kMiddle);
  Frames(1);
  Input::FeedMove(kMiddle + Vec2{0, 5});  // a finger is never quite still
  Frames(1);
  EXPECT_EQ(heard, "");
  // Five pixels were too few for a drag, 30 are enough. The row has no handler for drags, so the
  // list above it gets this one, and the row's button, which held the press, gets no click.
  Input::FeedMove(kMiddle + Vec2{0, 30});
  Frames(1);
  Input::FeedUp(kMiddle + Vec2{0, 30});
  Frames(1);
  EXPECT_EQ(heard, "list drag, ");
}

TEST_F(PointersTest, AFlickDragsWhatItBeganOnHoweverQuickItIs) {
  Ears("item");
  Input::FeedDown(kMiddle);
  Input::FeedMove(kMiddle + Vec2{0, 200});  // it is beside the item before a frame has seen it
  // Both events reach the same frame, so the target must be looked up where the finger went down,
  // not where it is by then.
  Frames(1);
  Input::FeedMove(kMiddle + Vec2{0, 400});
  Frames(1);
  EXPECT_EQ(heard, "item down, item drag, ");
}

}  // namespace
}  // namespace Corvana::Engine
