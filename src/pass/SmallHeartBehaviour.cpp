/*
 * Flies small hearts from a pool to a target on a canvas. Fly spawns a heart, queues a recoil and
 * then a swing as tweens, and the end of the swing recycles the heart and tells the caller.
 */
#include "pass/SmallHeartBehaviour.h"

#include "engine/motion/Tween.h"
#include "engine/ui/Canvas.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/SceneNodeFactory.h"

namespace Corvana::Casual {
namespace {

constexpr const char* kSmallHeart = "smallHeart";
constexpr float kRecoilDistance = 1.45f, kRecoilSeconds = 0.22f, kSwingDelay = 0.27f, kSwingSeconds = 0.6f;

}  // namespace

COMPONENT(SmallHeartBehaviour)

void SmallHeartBehaviour::Describe(Binder& b) { FIELDS(SmallHeartBehaviour, animator); }

void SmallHeartBehaviour::CacheRequiredResources() {
  if (ResourceCache::GetResource<TemplateRef>(kSmallHeart)) return;
  SceneNodeFactory::CreatePool(AssetBundleManager::LoadAsset<Template>("global", kSmallHeart), kSmallHeart, 3);
}

SmallHeartBehaviour& SmallHeartBehaviour::Spawn() {
  CacheRequiredResources();
  return *SceneNodeFactory::Spawn(kSmallHeart).Get<SmallHeartBehaviour>();
}

void SmallHeartBehaviour::Recycle() {
  animator->Play("Hidden");
  SceneNodeFactory::Recycle(Owner(), kSmallHeart);
}

void SmallHeartBehaviour::Fly(Vec3 from, const Node& target, std::function<void()> onArrived,
                              Vec3 startPositionOffSet) {
  SmallHeartBehaviour& heart = Spawn();
  Node& node = heart.Owner();
  node.SetParent(&Ref(target.GetAbove<Canvas>())->Owner(), Keep::LocalPlace);
  // The world position is set after the change of parent, which keeps only the local place.
  node.SetWorldPosition(from);
  node.SetScale(0.8f);
  heart.Show();

  const Vec3 to = target.WorldPosition(), start = from + startPositionOffSet, away = start - to;
  // The turning point lies 1.45 beyond the start, straight away from the target. When both
  // coincide there is no direction, and the check avoids a division by zero.
  const Vec3 turn(away.Length() > 0 ? (start + away * (kRecoilDistance / away.Length())).Flat() : start.Flat());
  Tween::Move(node, turn, kRecoilSeconds).By(Ease::InOutQuad);
  Tween::Scale(node, 0.7f, kRecoilSeconds).By(Ease::InQuad);

  const float distance = (to - turn).Length();
  const Bezier swing{turn, {turn.x + distance / 10, turn.y}, {to.x + distance / 19, to.y - distance / 8}, to};
  Tween::Scale(node, 0.65f, kSwingSeconds).By(Ease::InCubic).After(kSwingDelay);
  // The heart goes back to the pool before the callback runs, so the callback may already spawn it
  // again.
  Tween::Along(node, swing, kSwingSeconds).By(Ease::InQuad).After(kSwingDelay).Then([&heart, onArrived] {
    heart.Recycle();
    if (onArrived) onArrived();
  });
}

}  // namespace Corvana::Casual
