// A little UFO in a jail of one or two bars, its layers, that falls with the others. Only strikes break bars. Free at
// last, it grows and flies off: in a duel past the name of the player who waits, else off the top of the screen.
#include "board/PieceResources.h"
#include "foundation/SceneNodeFactory.h"
#include "pieces/PieceBlocker.h"
#include "pieces/PieceEffectBehavior.h"

namespace Corvana::Casual {

class JailedUfoLargeBehavior : public StagioBaseComponent {
 public:
  static constexpr const char* kTemplate = "blockerJailedUfoLarge";
  void Escape(Vec3 fromPosition);

 private:
  Steplet FlyOff();
  Vec3 Destination() const;
};
COMPONENT(JailedUfoLargeBehavior)

void JailedUfoLargeBehavior::Escape(Vec3 fromPosition) {
  Owner().SetParent(&ILevel::Current().ContainerWorld());
  Owner().SetWorldPosition(fromPosition);
  Owner().GetBelow<Animator>()->PlayFromStart("Appear");
  StartSteplet(FlyOff());
}

Steplet JailedUfoLargeBehavior::FlyOff() {
  co_await Seconds(0.45);
  Tween::Move(Owner(), Destination(), 0.5f).By(Ease::InCubic).Then([this] {
    SceneNodeFactory::Recycle(Owner(), kTemplate);
  });
}

Vec3 JailedUfoLargeBehavior::Destination() const {
  const ILevel& level = ILevel::Current();
  const bool isLocalTurn = level.LocalPlayerIsActive();
  if (const std::optional<Vec3> name = level.PlayerNamePosition(!isLocalTurn))
    return *name + Vec3(isLocalTurn ? -7 : 7, -1);
  constexpr float kAboveEveryScreen = 11;
  return {Owner().WorldPosition().x, kAboveEveryScreen};
}

class PieceUfoBlockerBehaviour : public PieceBlockerBehaviour {
 public:
  void OnAdjacentHit(const Hit&, float) override {}
  std::optional<HiddenHitResult> OnHiddenHit(const Hit&) override;
  void OnRollbackHiddenHit(const Hit&) override { Blocker().SetLayers(Blocker().Layers() + 1); }

 private:
  void ShowLayerLost() override;
  void Break() override { StartSteplet(Escape()); }
  Steplet Escape();
};
COMPONENT(PieceUfoBlockerBehaviour)

std::optional<HiddenHitResult> PieceUfoBlockerBehaviour::OnHiddenHit(const Hit&) {
  Blocker().SetLayers(Blocker().Layers() - 1);
  return Blocker().Layers() == 0 ? HiddenHitResult{.removeFromBoard = true, .points = points} : HiddenHitResult();
}

void PieceUfoBlockerBehaviour::ShowLayerLost() {
  Draw();
  PlayState("blockerJailedUfoHitAnim");
}

// One that is struck in the air escapes when it has landed.
Steplet PieceUfoBlockerBehaviour::Escape() {
  Blocker().SetLayers(0);
  LockLevelUntilCollected();
  if (Blocker().IsLocked()) co_await Until([this] { return !Blocker().IsLocked(); });
  co_await CollectAtEndOfFrame();

  const Vec3 place = Owner().WorldPosition();
  PieceResources::Spawn(JailedUfoLargeBehavior::kTemplate).Get<JailedUfoLargeBehavior>()->Escape(place);
  ILevel::Current().PlaySound("sfx-ufoblocker");
  PieceEffectBehavior::Explode("blockerJailedUfoExplosionEffects", place);
  if (ILevelTarget* target = GetLevelTarget("largeUfo", true)) target->Increase();
  FinishCollection();
}

const PieceKind& kUfo =
    PieceKind::Add<PieceBlocker>({.tag = "ufoBlocker",
                                  .sceneNode = "blockerJailedUfo",
                                  .shortName = "ub",
                                  .mostLayers = 2,
                                  .effects = {"blockerJailedUfoExplosionEffects", JailedUfoLargeBehavior::kTemplate}});

}  // namespace Corvana::Casual
