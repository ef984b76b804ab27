/*
 * Drives a scrolling list with fed touches and with calls, and checks which cells exist and where
 * they come to rest. Make builds the list from a template inside a canvas, sets its count and
 * fills it, and the tests then flick, scroll or resize it and let frames pass. Positions are
 * measured from the centre of the window, with y growing upwards, so three cells of 200 rest at
 * 200, 0 and -200.
 */
#include "engine/scene/Template.h"
#include "engine/ui/RecyclingList.h"
#include "tests/engine/InterfaceTest.h"

namespace Corvana::Engine {
namespace {

struct NumberedCell : Component, IScrollCell {
  int index = 0;
  std::optional<int> snappedAs;
  // A cell may be used again for another index, so the old snap is forgotten here; otherwise it
  // could pass for a snap of the new index.
  void ScrollCellIndex(int newIndex) override { index = newIndex, snappedAs = {}; }
  void ScrollSnappedToThisObject(int at) override { snappedAs = at; }
};
COMPONENT(NumberedCell)

class RecyclingListTest : public InterfaceTest {
 protected:
  // Three cells of 200 fill it.
  RecyclingList& Make(int count, const std::string& fields) {
    made = Template::Read("list",
                          R"(<node size="600 600"><Image/><RecyclingList cell="cell" )" + fields +
                              R"(/><node name="cell" size="200 200" active="false"><NumberedCell/></node></node>)");
    Node& node = made->Make();
    node.SetParent(canvases[0].Get(), Keep::LocalPlace);
    RecyclingList& list = *node.Get<RecyclingList>();
    list.SetTotalCount(count);
    list.RefillCells();
    Frames(2);
    return list;
  }
  static void Flick(Vec2 by) {
    Input::FeedDown(kMiddle);
    // The frame runs after each of the six moves, so the list sees a steady drag and not one jump.
    for (int step = 0; step <= 5; ++step, Frames(1)) Input::FeedMove(kMiddle + by * (static_cast<float>(step) / 5));
    Input::FeedUp(kMiddle + by);
    Frames(400);
  }

  std::shared_ptr<const Template> made;
};

TEST_F(RecyclingListTest, AnEndlessOneGoesBothWaysWithAFewCellsAndSnapsToTheCentre) {
  RecyclingList& list = Make(RecyclingList::kEndless, R"(horizontal="true" snapSpeed="900")");
  for (const float way : {290.0f, 290.0f, -290.0f, -290.0f, -290.0f, -290.0f}) {
    const int before = list.GetNearestCellIndex();
    Flick({way, 0});
    const int centre = list.GetNearestCellIndex();
    // Dragging to the right brings lower indexes: from 0 to -1 with a way of 290 gives 290, and
    // both signs turn round for the other way.
    EXPECT_GT((before - centre) * way, 0);
    EXPECT_NEAR(list.CellAt(centre)->Position().x, 0, 0.01);
    EXPECT_EQ(list.CellAt(centre)->Get<NumberedCell>()->snappedAs, centre);
    EXPECT_EQ(list.CellAt(centre - 1)->Get<NumberedCell>()->index, centre - 1);
  }
  EXPECT_LE(list.LiveCellCount(), 5);
}

TEST_F(RecyclingListTest, WhoIsInTheMiddleStaysThereWhenTheWindowChangesItsSize) {
  for (const int count : {RecyclingList::kEndless, 30}) {
    RecyclingList& list = Make(count, R"(horizontal="true" snapSpeed="900")");
    list.SnapToCell(7, 0);
    list.Owner().SetSize({1000, 600});
    Frames(2);
    EXPECT_NEAR(list.CellAt(7)->Position().x, 0, 0.01);
    list.SnapToCell(9, 900);
    Frames(3);
    list.Owner().SetSize({700, 600});
    Frames(60);
    EXPECT_NEAR(list.CellAt(9)->Position().x, 0, 0.01);
  }
}

TEST_F(RecyclingListTest, ABoundedOneStopsAtItsEnds) {
  RecyclingList& list = Make(500, R"(cellsPerLine="0")");  // as many as find room: three
  Flick({0, -280});
  // The drag pulled past the start, and the list came back: the first cell is at the top left
  // again.
  EXPECT_EQ(list.CellAt(0)->Position().Flat(), Vec2(-200, 200));
  list.ScrollToCell(499, 0);
  Flick({0, 280});
  EXPECT_NEAR(list.CellAt(499)->Position().y, -200, 0.2);
  EXPECT_FALSE(list.CellAt(500));
  EXPECT_NEAR(list.GetNormalizedPosition().y, 0, 0.001);
  EXPECT_LE(list.LiveCellCount(), 12);
}

TEST_F(RecyclingListTest, FilledAnewUnderAFingerItGoesOnFromThere) {
  RecyclingList& list = Make(50, "");
  Input::FeedDown(kMiddle);
  Frames(1);
  for (const float by : {40.0f, 150.0f}) Input::FeedMove(kMiddle + Vec2{0, by}), Frames(1);
  list.RefillCells(10);
  Input::FeedMove(kMiddle + Vec2{0, 160});
  Frames(1);
  // The refill puts cell 10 at the top, at 200. The finger then goes from 150 to 160, and only
  // these 10 are added, not the whole 160 since it went down.
  EXPECT_NEAR(list.CellAt(10)->Position().y, 210, 0.01);
  Input::FeedUp(kMiddle + Vec2{0, 160});
}

TEST_F(RecyclingListTest, OnlyTheLatestScrollWithASpeedCallsBack) {
  RecyclingList& list = Make(20, "");
  std::string arrivals;
  const auto scroll = [&](int index, float speed) {
    // The index is copied because the callback can run after this lambda has returned; arrivals
    // outlives the frames that are run.
    list.ScrollToCell(index, speed, [&arrivals, index] { arrivals += std::to_string(index) + " "; });
  };
  for (const int index : {0, -1, 20}) scroll(index, 1000), Frames(2);  // nothing has to move
  scroll(15, 1000);
  Frames(5);
  scroll(4, 1000);
  Frames(200);
  EXPECT_NEAR(list.CellAt(4)->Position().y, 200, 0.01);
  scroll(9, 0);
  EXPECT_NEAR(list.CellAt(9)->Position().y, 200, 0.01);
  Frames(200);
  // 15 is missing because the scroll to 4 replaced it, and 9 because it had no speed.
  EXPECT_EQ(arrivals, "0 -1 20 4 ");
}

}  // namespace
}  // namespace Corvana::Engine
