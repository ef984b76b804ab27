#include "engine/ui/CanvasGroup.h"
#include "engine/ui/FitContent.h"
#include "engine/ui/Grid.h"
#include "engine/ui/SafeArea.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Stack.h"
#include "tests/engine/InterfaceTest.h"

namespace Corvana::Engine {
namespace {

using LayoutTest = InterfaceTest;

TEST_F(LayoutTest, CanvasesLieInTheBoardsWorld) {
  struct {
    Vec2 screen;
    float factor, halfHeight;
  } const cases[] = {{{1080, 2340}, 1.5f, 7.8f}, {{1536, 2048}, 1.6f, 6.4f}};
  for (const auto& [screen, factor, halfHeight] : cases) {
    Screen::SetSize(screen);
    camera->orthographicSize = halfHeight;
    canvases[0]->Get<Canvas>()->SetScaleFactor(factor);
    Node& coin = Picture("coin", *canvases[0], {120, -250});
    EXPECT_NEAR(canvases[0]->Size().y, halfHeight * 200, 0.01f);
    EXPECT_NEAR((coin.WorldPosition() - Vec3{1.2f, -2.5f}).Length(), 0, 1e-5f);
    EXPECT_NEAR((Canvas::PixelsOf(coin) - camera->ToScreen(coin.WorldPosition())).Length(), 0, 0.01f);
    EXPECT_NEAR(Canvas::LocalPoint(coin, Canvas::PixelsOf(coin) + Vec2{factor, 0}).x, 1, 1e-3f);

    // On the screen it stays when the camera looks away; in the world it goes.
    const Vec2 before = Canvas::PixelsOf(coin);
    camera->Owner().SetPosition({0, 15, -10});
    EXPECT_EQ(Canvas::PixelsOf(coin), before);
    canvases[0]->Get<Canvas>()->mode = CanvasMode::World;
    EXPECT_LT(Canvas::PixelsOf(coin).y, 0);
    canvases[0]->Get<Canvas>()->mode = CanvasMode::Screen;
    camera->Owner().SetPosition({0, 0, -10});
  }
}

TEST_F(LayoutTest, TheSafeAreaKeepsOutOfCutOuts) {
  Screen::SetSize({1080, 2340});
  canvases[0]->Get<Canvas>()->SetScaleFactor(1.5f);
  Node& safe = Node::Make("SafeArea", canvases[0].Get());
  safe.Add<SafeArea>();
  SafeArea::SetInsets({0, 0, 90, 30});
  Frames(1);
  EXPECT_EQ(safe.Size(), (Vec2{720, 1480}));
  EXPECT_EQ(safe.Position().y, -20);
  SafeArea::SetInsets({});
}

TEST_F(LayoutTest, RowsAndColumnsNestAndFit) {
  Node& column = Place("column", *canvases[0], {}, {300, 10});
  column.Add<Column>().spacing = 10;
  column.Add<FitContent>();
  Node& first = Place("first", column, {}, {50, 100});
  Node& row = Place("row", column, {}, {10, 60});
  row.Add<Row>().spacing = 20;
  row.Add<FitContent>().wide = true;
  Node& a = Place("a", row, {}, {40, 40});
  Node& b = Place("b", row, {}, {80, 30});
  Place("gone", row, {}, {80, 30}).SetActive(false);
  Node& background = Node::Make("background", &column);
  Box all;
  all.anchorMin = {0, 0}, all.anchorMax = {1, 1}, all.extra = {};
  background.SetBox(all);
  Frames(1);
  EXPECT_EQ(row.Size(), (Vec2{140, 40}));
  EXPECT_EQ(column.Size(), (Vec2{300, 150}));
  EXPECT_EQ(background.Size(), column.Size());
  EXPECT_EQ(first.Position().y, 25);
  EXPECT_EQ(row.Position().y, -55);
  EXPECT_EQ(a.Position().x, -50);
  EXPECT_EQ(b.Position().x, 30);
}

TEST_F(LayoutTest, AGridBreaksItsRows) {
  Node& grid = Place("grid", *canvases[0], {}, {330, 10});
  Grid& cells = grid.Add<Grid>();
  cells.cell = {100, 50};
  cells.spacing = {10, 10};
  grid.Add<FitContent>();
  for (int i = 0; i < 4; ++i) Place("cell", grid, {}, {5, 5});
  Layout::Now(grid);
  EXPECT_EQ(grid.Size(), (Vec2{330, 110}));
  EXPECT_EQ(grid.Children()[2]->Position().Flat(), (Vec2{110, 30}));
  EXPECT_EQ(grid.Children()[3]->Position().Flat(), (Vec2{-110, -30}));
  EXPECT_EQ(grid.Children()[3]->Size(), (Vec2{100, 50}));
  cells.centred = true;
  Layout::Now(grid);
  EXPECT_EQ(grid.Children()[0]->Position().Flat(), (Vec2{-110, 30}));
  EXPECT_EQ(grid.Children()[3]->Position().Flat(), (Vec2{0, -30}));
}

class ScrollTest : public InterfaceTest {
 protected:
  ScrollTest() {
    Node& view = Picture("view", *canvases[0], {}, {300, 400});
    scroll = &view.Add<ScrollView>();
    list = &Place("list", view, {}, {300, 10});
    list->Add<Column>();
    list->Add<FitContent>();
    scroll->content = list;
    for (int i = 0; i < 10; ++i) Place("row" + std::to_string(i), *list, {}, {300, 100});
    Frames(1);
  }
  // Where a row is in the view, counted from its upper edge.
  float Below(const std::string& row) {
    const Vec3 at = scroll->Owner().ToLocal(Scene::Find(row)->WorldPosition());
    return 200 - (at.y + 50);
  }
  void Drag(float by, int frames = 5) {
    Input::FeedDown(kMiddle);
    Frames(1);
    for (int i = 1; i <= frames; ++i) {
      Input::FeedMove(kMiddle + Vec2{0, by * static_cast<float>(i) / static_cast<float>(frames)});
      Frames(1);
    }
  }
  Ref<ScrollView> scroll;
  Ref<Node> list;
};

TEST_F(ScrollTest, BeginsAtItsFirstRowAndKnowsItsEnds) {
  EXPECT_EQ(scroll->Position().y, 1);
  EXPECT_NEAR(Below("row0"), 0, 0.01f);
  scroll->SetVerticalPosition(0);
  EXPECT_NEAR(Below("row9"), 300, 0.01f);
  scroll->ScrollTo(*Scene::Find("row3"));
  EXPECT_NEAR(Below("row3"), 0, 0.01f);
  Place("row10", *list, {}, {300, 100});
  scroll->SetVerticalPosition(0);
  EXPECT_NEAR(Below("row10"), 300, 0.01f);
}

TEST_F(ScrollTest, FollowsTheFingerHoweverQuickItIsThenGlidesToAStop) {
  for (const int frames : {5, 1}) {
    scroll->SetVerticalPosition(1);
    Drag(100, frames);
    EXPECT_NEAR(Below("row0"), -88, 0.01f) << frames;  // the first 12 might have been a tap
    Input::FeedUp(kMiddle + Vec2{0, 100});
    Frames(1);
    EXPECT_GT(scroll->Velocity().y, 100);
    Frames(500);
    EXPECT_LT(Below("row0"), -150);
    EXPECT_EQ(scroll->Velocity().y, 0);
  }
}

TEST_F(ScrollTest, GivesWayAtAnEndAndComesBack) {
  Drag(-200);
  EXPECT_GT(Below("row0"), 40);
  EXPECT_LT(Below("row0"), 150);
  Input::FeedUp(kMiddle - Vec2{0, 200});
  Frames(100);
  EXPECT_NEAR(Below("row0"), 0, 0.01f);
}

TEST_F(ScrollTest, RowsAddedAboveDontMoveWhatIsSeen) {
  scroll->ScrollTo(*Scene::Find("row4"));
  Frames(1);
  for (int i = 0; i < 3; ++i) Place("older", *list, {}, {300, 100}).ToBack();
  Frames(1);
  EXPECT_NEAR(Below("row4"), 0, 0.01f);
  Place("newer", *list, {}, {300, 100});
  Frames(1);
  EXPECT_NEAR(Below("row4"), 0, 0.01f);
}

TEST_F(ScrollTest, TheRowUnderTheFingerStaysWhileOthersComeAndGrow) {
  for (const float pivot : {0.0f, 0.5f, 1.0f}) {
    Box box = *list->GetBox();
    box.pivot.y = pivot;
    list->SetBox(box);
    Frames(1);
    scroll->ScrollTo(*Scene::Find("row4"));
    Drag(-20);
    const float before = Below("row6");  // that lies under the finger
    for (int i = 0; i < 3; ++i) Place("older", *list, {}, {300, 100}).ToBack();
    Scene::Find("row5")->SetSize({300, 150});
    Place("newer", *list, {}, {300, 100});
    Frames(1);
    EXPECT_NEAR(Below("row6"), before, 0.01f) << pivot;
    Input::FeedMove(kMiddle - Vec2{0, 30});
    Frames(1);
    EXPECT_NEAR(Below("row6"), before + 10, 0.01f) << pivot;
    Frames(3);
    Input::FeedUp(kMiddle - Vec2{0, 30});
    Frames(30);
    EXPECT_LT(std::abs(Below("row6") - before - 10), 40) << pivot;  // what came isn't taken for speed
    Scene::Find("row5")->SetSize({300, 100});
    Frames(1);
  }
}

TEST_F(ScrollTest, ARowThatShrinksMovesOnlyWhatLiesBelowIt) {
  Scene::Find("row0")->SetSize({300, 40});
  Frames(1);
  EXPECT_NEAR(Below("row1"), 40, 0.01f);
}

TEST_F(ScrollTest, FrozenItLeavesTheFingerToOthers) {
  scroll->isFrozen = true;
  Drag(100);
  EXPECT_NEAR(Below("row0"), 0, 0.01f);
}

}  // namespace
}  // namespace Corvana::Engine
