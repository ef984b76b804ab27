#include "engine/motion/Tween.h"
#include "foundation/SceneNodeFactory.h"
#include "tests/foundation/FoundationTest.h"

namespace Corvana::Casual {

class PoolsTest : public FoundationTest {
 protected:
  PoolsTest() { SceneNodeFactory::CreatePool(Template::Read("heart", "<node/>"), "heart", 4); }
};

TEST_F(PoolsTest, APoolIsToppedUpAndGrowsWithWhatIsTakenBack) {
  SceneNodeFactory::CreatePool(nullptr, "heart", 2);
  EXPECT_EQ(SceneNodeFactory::PoolSize("heart"), 4);
  SceneNodeFactory::CreatePool(nullptr, "heart", 6);
  EXPECT_EQ(SceneNodeFactory::PoolSize("heart"), 6);

  std::vector<Ref<Node>> hearts;
  for (int i = 0; i < 7; ++i) hearts.emplace_back(&SceneNodeFactory::Spawn("heart"));
  EXPECT_EQ(SceneNodeFactory::PoolSize("heart"), 0);
  for (const auto& heart : hearts) SceneNodeFactory::Recycle(*heart, "heart");
  EXPECT_EQ(SceneNodeFactory::PoolSize("heart"), 7);
  EXPECT_EQ(&SceneNodeFactory::Spawn("heart"), hearts[0]);  // first in, first out

  EXPECT_EQ(SceneNodeFactory::PoolSize("star"), 0);
  EXPECT_THROW(SceneNodeFactory::Spawn("star"), MissingError);
}

TEST_F(PoolsTest, AnIdleNodeIsParkedOnceAndADestroyedOneIsPassedOver) {
  Node& heart = SceneNodeFactory::Spawn("heart");
  SceneNodeFactory::Recycle(heart, "heart");
  SceneNodeFactory::Recycle(heart, "heart");
  EXPECT_EQ(SceneNodeFactory::PoolSize("heart"), 4);
  heart.Destroy();
  for (int i = 0; i < 6; ++i) EXPECT_NE(&SceneNodeFactory::Spawn("heart"), &heart);
}

TEST_F(PoolsTest, AWokenNodeStandsStillAtTheOrigin) {
  Node& heart = SceneNodeFactory::Spawn("heart");
  heart.SetParent(&Node::Make("board"));
  heart.SetScale(3);
  Tween::Move(heart, {5, 5, 0}, 1);
  Frames(2);
  SceneNodeFactory::Recycle(heart, "heart");
  for (int i = 0; i < 3; ++i) SceneNodeFactory::Spawn("heart");
  ASSERT_EQ(&SceneNodeFactory::Spawn("heart"), &heart);
  Frames(2);
  EXPECT_TRUE(heart.IsActiveInHierarchy());
  EXPECT_EQ(heart.WorldPosition(), Vec3());
  EXPECT_EQ(heart.Scale(), Vec3(1, 1, 1));
}

TEST_F(PoolsTest, TheFirstResourceOfANameStays) {
  const auto first = std::make_shared<Material>();
  ResourceCache::AddResource("gold", first, "materials");
  ResourceCache::AddResource("gold", std::make_shared<Material>(), "late");
  EXPECT_EQ(ResourceCache::GetMaterial("gold"), first);
  EXPECT_TRUE(ResourceCache::GroupExists("materials"));
  EXPECT_FALSE(ResourceCache::GroupExists("late"));
  EXPECT_THROW(ResourceCache::GetSprite("gold"), MissingError);
  EXPECT_EQ(ResourceCache::GetSprite("silver"), nullptr);
}

}  // namespace Corvana::Casual
