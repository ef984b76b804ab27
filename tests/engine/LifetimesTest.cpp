#include <gtest/gtest.h>

#include <functional>
#include <optional>

#include "engine/base/Callback.h"
#include "engine/base/Event.h"
#include "engine/scene/Names.h"
#include "engine/scene/Template.h"
#include "tests/engine/EngineTest.h"
#include "tests/engine/TestErrors.h"

namespace Corvana::Engine {
namespace {

struct ShopRow {
  Ref<Node> price;
  static void Describe(Binder& b) { FIELDS(ShopRow, price); }
};

struct ShopWindow : Component {
  Ref<Node> title, badge;
  std::vector<ShopRow> rows;
  static void Describe(Binder& b) {
    FIELDS(ShopWindow, title);
    OPTIONAL_FIELDS(ShopWindow, badge);
    b.Field("row", &ShopWindow::rows);
  }
};
COMPONENT(ShopWindow)

struct Purse : Trackable {
  explicit Purse(int& coins) : coins(coins) {}
  void Pay(int amount) { coins += amount; }
  int& coins;
};

using LifetimesTest = EngineTest;

TEST_F(LifetimesTest, ATemplateThatForgetsAReferenceIsReported) {
  ExpectError("is no OptionalField");
  const auto problems = [](const std::string& component) {
    std::string all;
    const auto read = Template::Read("shop", "<node>" + component + "</node>");
    for (const std::string& problem : read->Problems()) all += problem;
    return all;
  };
  EXPECT_EQ(problems(R"(<ShopWindow title="."/>)"), "");
  const std::string unset = " is not set, and is no OptionalField";
  EXPECT_EQ(problems(R"(<ShopWindow/>)"), "shop/ShopWindow: title" + unset);
  EXPECT_EQ(problems(R"(<ShopWindow title="" badge="."/>)"), "shop/ShopWindow: title" + unset);
  EXPECT_EQ(problems(R"(<ShopWindow title="."><row price="."/><row/></ShopWindow>)"),
            "shop/ShopWindow: row/price" + unset);
}

TEST_F(LifetimesTest, UsingARefThatIsNoneThrows) {
  Ref<Node> node;
  EXPECT_THROW(node->Name(), MissingError);
  node = &Node::Make("gone");
  Node& destroyed = *node;
  destroyed.Destroy();
  EXPECT_THROW(*node, MissingError);
  EXPECT_FALSE(Ref<Node>(&destroyed));
}

TEST_F(LifetimesTest, ACallbackEndsWithItsOwner) {
  int coins = 0;
  Node& node = Node::Make("shop");
  std::optional<Purse> purse(std::in_place, coins);
  const Purse copy = *purse;
  Event<int> paid;
  paid.Add(&*purse, [&](int amount) { coins += amount; });
  const std::function<void(int)> callbacks[] = {
      WhileAlive(&node.Add<ShopWindow>(), [&](int amount) { coins += amount; }),
      WhileAlive(&*purse, &Purse::Pay),
      [&](int amount) { paid.Raise(amount); },
  };
  for (const auto& callback : callbacks) callback(1);
  node.Destroy();
  purse.emplace(copy);  // another one, in the same memory
  for (const auto& callback : callbacks) callback(10);
  EXPECT_EQ(coins, 3);
  EXPECT_TRUE(paid.IsEmpty());
}

TEST_F(LifetimesTest, ARestartedLifetimeDropsOnlyTheEarlierCallbacks) {
  std::string answers;
  Lifetime run;
  const std::function<void()> late = WhileAlive(run, [&] { answers += "late"; });
  run.Restart();
  const std::function<void()> current = WhileAlive(run, [&] { answers += "current"; });
  late();
  current();
  EXPECT_EQ(answers, "current");
}

namespace OtherFeature {
struct ShopWindow : Component {};
}  // namespace OtherFeature

TEST(LifetimesDeathTest, TwoComponentsOfOneNameStopTheProgram) {
  EXPECT_DEATH(ComponentClass::Of<OtherFeature::ShopWindow>(), "two component classes are named ShopWindow");
}

}  // namespace
}  // namespace Corvana::Engine
