/*
 * Checks the life of nodes and components: the order of their callbacks, copying, destroying in
 * awkward moments, parents, boxes and errors. Witness writes each callback into a shared diary
 * under the name of its node, and the tests compare the diary after running frames. Destroying has
 * two steps: references are empty at once, but Disabled and Destroyed are called at the end of the
 * frame.
 */
#include "engine/base/Log.h"
#include "engine/motion/Tween.h"
#include "engine/scene/Names.h"
#include "tests/engine/EngineTest.h"
#include "tests/engine/TestErrors.h"

namespace Corvana::Engine {
namespace {

// Shared by every Witness, so the fixture clears it before each test. Diary() hands out the lines
// and empties it, which is why some tests call it just to drop what the setup wrote.
std::vector<std::string> diary;

struct Speaker : Component {
  virtual ~Speaker() = default;
  virtual int Volume() const = 0;
};

class Witness : public Component {
 public:
  static void Describe(Binder& b) {
    // Named by hand because friend is a keyword in C++ and cannot be the name of a member, which
    // FIELDS would need.
    b.Field("friend", &Witness::companion);
    FIELDS(Witness, count);
  }
  void Created() { Say("created" + std::string(companion ? " with " + companion->Owner().Name() : "")); }
  void Enabled() { Say("enabled"); }
  void Started() { Say("started"); }
  void Update() { Say("update"); }
  void Disabled() { Say("disabled"); }
  void Destroyed() { Say(companion ? "destroyed with friend" : "destroyed"); }

  Ref<Witness> companion;
  int count = 0;

 private:
  void Say(const std::string& what) { diary.push_back(Owner().Name() + " " + what); }
};
COMPONENT(Witness)

class SceneTest : public EngineTest {
 protected:
  SceneTest() { diary.clear(); }
  static std::vector<std::string> Diary() { return std::exchange(diary, {}); }
};

TEST_F(SceneTest, ComponentsLiveInOrder) {
  using Lines = std::vector<std::string>;
  Node& top = Node::Make("top");
  top.SetActive(false);
  Node& below = Node::Make("below", &top);
  top.Add<Witness>();
  below.Add<Witness>();
  EXPECT_EQ(Diary(), Lines{}) << "an inactive node is not created yet";

  top.SetActive(true);
  // The whole tree is created before any of it is enabled, so an Enabled can count on its
  // neighbours' Created.
  EXPECT_EQ(Diary(), (Lines{"top created", "below created", "top enabled", "below enabled"}));
  Frames(1);
  // Started waits for the next frame and comes before the first Update of either node. It is not
  // repeated when the node is switched off and on again.
  EXPECT_EQ(Diary(), (Lines{"top started", "below started", "top update", "below update"}));

  top.SetActive(false);
  top.SetActive(true);
  EXPECT_EQ(Diary(), (Lines{"top disabled", "below disabled", "top enabled", "below enabled"}));

  Ref<Node> kept = &below;
  top.Destroy();
  EXPECT_FALSE(kept) << "references are empty at once";
  EXPECT_EQ(Scene::Find("below"), nullptr);
  EXPECT_EQ(Diary(), Lines{}) << "Destroyed is called at the end of the frame";
  Frames(1);
  EXPECT_EQ(Diary(), (Lines{"top disabled", "top destroyed", "below disabled", "below destroyed"}));
}

TEST_F(SceneTest, CopyPointsIntoItself) {
  Node& outside = Node::Make("outside");
  Witness& stranger = outside.Add<Witness>();
  Node& original = Node::Make("original");
  original.Add<Witness>();
  Node& child = Node::Make("child", &original);
  child.SetPosition({1, 2, 3});
  original.Get<Witness>()->companion = &child.Add<Witness>();
  original.Get<Witness>()->count = 7;
  child.Get<Witness>()->companion = &stranger;
  Diary();

  Node& copy = original.Copy();
  EXPECT_EQ(copy.Name(), "original(Clone)");
  // The name of the friend in this line shows that the reference was already set, and that it
  // points to the copied tree, when Created ran.
  EXPECT_EQ(Diary().front(), "original(Clone) created with child") << "fields are set before anything is created";
  Node* copiedChild = copy.FindBelow("child");
  EXPECT_EQ(copy.Get<Witness>()->companion, copiedChild->Get<Witness>());
  EXPECT_EQ(copy.Get<Witness>()->count, 7);
  EXPECT_EQ(copiedChild->Get<Witness>()->companion, &stranger) << "what points outside stays";
  EXPECT_EQ(copiedChild->Position(), (Vec3{1, 2, 3}));
}

TEST_F(SceneTest, DestroyedInTheMiddleOfAFrame) {
  struct Killer : Component {
    void Update() {
      // The reference is empty from the first frame on, so the second frame does not destroy
      // again.
      if (victim) victim->Destroy();
    }
    Ref<Node> victim;
  };
  Node& killer = Node::Make("killer");
  Node& victim = Node::Make("victim");
  killer.Add<Killer>().victim = &victim;
  victim.Add<Witness>();
  Diary();
  Frames(2);
  // There is no "victim update": both are started first, then the killer's Update comes before the
  // victim's and takes away its turn.
  EXPECT_EQ(Diary(), (std::vector<std::string>{"victim started", "victim disabled", "victim destroyed"}));
}

TEST_F(SceneTest, NobodyStaysEnabledWhoseNeighbourLeavesWhileTheyAreDisabled) {
  struct Leaver : Component {
    // This changes the room's children while they are being disabled, and the sleeper behind it
    // must not be passed over.
    void Disabled() { Owner().SetParent(nullptr); }
  };
  Node& room = Node::Make("room");
  Node::Make("leaver", &room).Add<Leaver>();
  Node& sleeper = Node::Make("sleeper", &room);
  sleeper.Add<Witness>();
  Diary();
  room.SetActive(false);
  EXPECT_FALSE(sleeper.IsActiveInHierarchy());
  EXPECT_EQ(Diary(), std::vector<std::string>{"sleeper disabled"});
}

TEST_F(SceneTest, WhoJoinsTheDeadGoesWithThem) {
  Node& house = Node::Make("house");
  house.Destroy();
  house.SetParent(&Node::Make("street"));
  house.ToFront();
  Node& guest = Node::Make("guest", &house);
  Tween::Move(guest, {1, 1}, 1);
  const Ref<Node> kept = &guest;
  Frames(2);
  EXPECT_FALSE(kept);
  EXPECT_EQ(Tween::Count(), 0);
}

TEST_F(SceneTest, ReparentingKeepsTheWorldPlaceOrTheLocalOne) {
  Node& table = Node::Make("table");
  table.SetPosition({10, 0, 0});
  table.SetRotation(Quaternion::Degrees(90));
  table.SetScale({2, 2, 1});
  Node& cup = Node::Make("cup");
  cup.SetPosition({10, 4, 0});
  cup.SetParent(&table);
  // Seen from the table the cup is at (0, 4). Turned back by 90 degrees this is (4, 0), and
  // divided by the scale of 2 it is (2, 0).
  EXPECT_NEAR(cup.Position().x, 2, 1e-4);
  EXPECT_NEAR(cup.Position().y, 0, 1e-4);
  EXPECT_NEAR(cup.Scale().x, 0.5, 1e-4);
  EXPECT_NEAR(cup.WorldPosition().y, 4, 1e-4);
  EXPECT_NEAR(cup.WorldRotation().InDegrees().z, 0, 1e-3);
  table.SetPosition({0, 0, 0});
  EXPECT_NEAR(cup.WorldPosition().x, 0, 1e-4) << "children follow at once";
  cup.SetParent(nullptr, Keep::LocalPlace);
  EXPECT_NEAR(cup.WorldPosition().x, 2, 1e-4);
}

TEST_F(SceneTest, BoxesHangOnTheirAnchors) {
  Node& screen = Node::Make("screen");
  screen.SetSize({720, 1280});
  Node& bar = Node::Make("bar", &screen);
  bar.SetBox({.anchorMin = {0, 1}, .anchorMax = {1, 1}, .pivot = {0.5f, 1}, .place = {0, -20}, .extra = {-40, 100}});
  Node& button = Node::Make("button", &bar);
  button.SetBox({.anchorMin = {1, 0.5f}, .anchorMax = {1, 0.5f}, .place = {-50, 0}, .extra = {80, 80}});
  // The width is the anchored 720 less 40; the height has both anchors at 1, so only the extra 100
  // counts.
  EXPECT_EQ(bar.Size(), (Vec2{680, 100}));
  // The bar's top is at 640 - 20 = 620 and its middle at 570. Its right edge is at 340, and the
  // button hangs 50 to the left of it.
  EXPECT_EQ(button.WorldPosition(), (Vec3{290, 570}));
  screen.SetSize({960, 1280});
  EXPECT_EQ(button.WorldPosition(), (Vec3{410, 570}));
  button.SetPosition({0, 0});
  // The bar is now 920 wide, and its pivot is the middle of its top. The button's anchor lies at
  // (460, -50) from there, so a button at (0, 0) has the place (-460, 50).
  EXPECT_EQ(button.GetBox()->place, (Vec2{-460, 50})) << "moved by code, it hangs on from there";
}

TEST_F(SceneTest, AThrowingCallbackStopsNobodyElse) {
  ExpectError("out of sugar");
  struct Faulty : Component {
    void Update() { throw GameError("out of sugar"); }
  };
  std::string logged;
  Log::SetListener([&](Log::Level, std::string_view line) { logged = line; });
  Node::Make("baker").Add<Faulty>();
  Node::Make("guest").Add<Witness>();
  Diary();
  Frames(1);
  // The listener holds a reference to the local string, so it must go before the test returns.
  Log::SetListener(nullptr);
  EXPECT_EQ(logged, "baker: out of sugar");
  EXPECT_EQ(Diary().back(), "guest update");
}

}  // namespace
}  // namespace Corvana::Engine
