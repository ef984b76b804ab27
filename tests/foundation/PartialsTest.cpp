// The shared partials that all screens are made of: each can be used, and a page of them stays beside the test as a
// picture, to be looked at.
#include "engine/assets/Resources.h"
#include "engine/base/Files.h"
#include "engine/base/Palette.h"
#include "engine/draw/DrawList.h"
#include "engine/draw/Window.h"
#include "engine/motion/Animator.h"
#include "engine/scene/Template.h"
#include "engine/ui/Button.h"
#include "tests/engine/InterfaceTest.h"

namespace Corvana::Engine {
namespace {

// Gives the click and changed attributes of the page operations to be bound to by name. They do
// nothing, as the tests look only at the controls.
class Listener : public Component {
 public:
  void OnClick() {}
  void OnToggle(bool) {}
  static void Describe(Binder& b) { OPERATIONS(Listener, OnClick, OnToggle); }
};
COMPONENT(Listener)

constexpr std::string_view kPage = R"xml(
  <node anchor="all">
    <Listener/>
    <image anchor="all" colour="dusk-deep"/>
    <node anchor="top" at="0 -60" size="680 80">
      <Row spacing="24"/>
      <pill icon="currency-coin" text="1,250"/>
      <pill icon="currency-life" text="5"/>
      <icon-button sprite="button-settings" click="OnClick"/>
    </node>
    <card title="Level 24" button="Play" click="OnClick" close="OnClick" at="0 40" size="620 860">
      <label text="A text in plum, wrapped at the width of its box" size="440 90"/>
      <gauge value="0.6" size="440 84"/>
      <node size="500 100">
        <Row spacing="20"/>
        <toggle value="true" changed="OnToggle"/>
        <toggle changed="OnToggle"/>
        <toggle value="true" interactable="false"/>
      </node>
      <node size="560 120">
        <Row spacing="8"/>
        <button text="Claim" click="OnClick" size="180 104" fontSize="40"/>
        <button text="Pressed" look="pink" size="180 104" fontSize="40" name="pressed"/>
        <button text="Locked" interactable="false" size="180 104" fontSize="40"/>
      </node>
      <node size="560 110">
        <Row spacing="12"/>
        <price-button text="250" click="OnClick" size="260 104"/>
        <price-button text="1,900" interactable="false" size="260 104"/>
      </node>
    </card>
    <node anchor="bottom" at="0 90" size="680 140">
      <Row spacing="20"/>
      <panel size="140 140"><image sprite="currency-gem" size="0 90"/></panel>
      <panel sprite="slot-gold" size="140 140"><image sprite="currency-star" size="0 90"/></panel>
      <panel sprite="slot-locked" size="140 140"><image sprite="sign-lock" size="0 70" colour="locked"/></panel>
    </node>
  </node>
)xml";

// Each test runs once for every screen size. The size sets the window, the camera and the canvas,
// so that layout, pointer positions and the saved picture agree.
class PartialsTest : public InterfaceTest, public testing::WithParamInterface<Vec2> {
 protected:
  PartialsTest() : window("test", static_cast<int>(GetParam().x), static_cast<int>(GetParam().y)) {
    Files::SetFolders("assets", "player");
    Resources::Open("lg");
    // The sprites of the partials come from a bundle of their own, opened here in the same lg size
    // as the resources.
    Library::Open(Bundle::Read(Files::AssetPath("AssetBundles/Android/global-sprites.lg")));
    Screen::SetSize(GetParam());
    // Tall screens fit a width of 720, wider ones a height of 1280. 1080 by 2340 has a ratio of
    // 2.17 and gets 1080 / 720 = 1.5; 1536 by 2048 has 1.33 and gets 2048 / 1280 = 1.6.
    const float factor = GetParam().y / GetParam().x > 1.7f ? GetParam().x / 720 : GetParam().y / 1280;
    // Half the height of the layout at 100 pixels a unit: 2340 / 1.5 / 200 is 7.8. Without the
    // factor the camera would not match the canvas.
    camera->orthographicSize = GetParam().y / factor / 200;
    canvases[0]->Get<Canvas>()->SetScaleFactor(factor);
  }
  ~PartialsTest() override { Resources::Forget(); }

  void Show(const std::string& name) {
    for (int i = 0; i < 2; ++i) {  // texts are sharp once they are at rest
      painter.Begin(window.Width(), window.Height(), PaletteColour("dusk"));
      DrawScene(painter, list);
      painter.End();
    }
    // The width in the name keeps the sizes apart, as in controls-720.png and controls-1080.png.
    window.SavePicture(name + std::to_string(window.Width()) + ".png");
  }

  Window window;
  Painter painter;
  DrawList list;
};

TEST_P(PartialsTest, MakeAPage) {
  const auto page = Template::Read("page", kPage);
  // A name in the XML that the template cannot use is listed as a problem, so this check comes
  // before the page is made.
  EXPECT_TRUE(page->Problems().empty());
  Node& node = page->Make();
  // The page keeps its local place under the canvas, so its anchors and offsets are measured from
  // there.
  node.SetParent(canvases[0].Get(), Keep::LocalPlace);
  // Pressed and not released, so that the picture shows the button held down. The 10 frames let
  // its look settle.
  node.FindBelow("pressed")->Get<Button>()->OnPointerDown({});
  Frames(10);
  Show("controls-");
}

TEST_P(PartialsTest, AScreenIsHiddenUntilItAppears) {
  const auto screen = Template::Read("screenTest", R"xml(
    <screen shade="#2a1250b0" motion="pop-up">
      <card title="Friends" button="Continue">
        <list anchor="all">
          <panel size="500 120"/> <panel size="500 120"/> <panel size="500 120"/> <panel size="500 120"/>
          <panel size="500 120"/> <panel size="500 120"/> <panel size="500 120"/> <panel size="500 120"/>
        </list>
      </card>
    </screen>)xml");
  EXPECT_TRUE(screen->Problems().empty());
  Node& node = screen->Make();
  node.SetParent(canvases[0].Get(), Keep::LocalPlace);
  const Vec2 middle = GetParam() * 0.5f;
  Frames(1);
  // The screen is already in the scene but must not take the pointer before its animator plays
  // Appear.
  EXPECT_FALSE(Pointers::Under(middle));
  node.Get<Animator>()->Play("Appear");
  // 50 frames are 1 s, time for the pop-up motion to end before anything is touched.
  Frames(50);
  ASSERT_TRUE(Pointers::Under(middle));
  // This corner lies outside the card, so the shade behind it must catch the pointer and keep it
  // from what is below the screen.
  EXPECT_EQ(Pointers::Under({5, 5})->Name(), "shade");

  const float before = node.FindBelow("content")->Position().y;
  Input::FeedDown(middle);
  Frames(1);
  // Moves by 30 pixels a frame, from 30 to 180, so that the list sees a drag and not a single
  // leap.
  for (float way = 30; way < 200; way += 30) {
    Input::FeedMove(middle + Vec2{0, way});
    Frames(1);
  }
  // Asks for much less than the 180 pixels of the drag, which leaves room for the scale of the
  // canvas and for a distance the list may need before it follows.
  EXPECT_GT(node.FindBelow("content")->Position().y, before + 50);
  Show("screen-");
}

// One screen for each case of the factor: 720 by 1280 gives exactly 1, the tall one 1.5 from its
// width, and the broad one 1.6 from its height.
INSTANTIATE_TEST_SUITE_P(Screens, PartialsTest, testing::Values(Vec2{720, 1280}, Vec2{1080, 2340}, Vec2{1536, 2048}));

}  // namespace
}  // namespace Corvana::Engine
