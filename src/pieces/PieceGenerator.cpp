// A loudspeaker that holds its cell for the whole level. Each strike, and each group that clears beside it, makes it
// send a note, its offshoot, to the target. The turn can't end while one flies.
#include <algorithm>
#include <cmath>

#include "board/PieceCollectManager.h"
#include "board/PieceResources.h"
#include "engine/scene/Time.h"
#include "pieces/PieceBlocker.h"

namespace Corvana::Casual {

// --- The offshoot ----------------------------------------------------------------------------------------------------

class GeneratorOffshootBehavior : public StagioBaseComponent {
 public:
  void MoveToHeaderTarget(Vec3 from, ILevelTarget& target, BoardPosition cell);
  void Update();
  static void Describe(Binder& b) { FIELDS(GeneratorOffshootBehavior, baseSceneNode); }

 private:
  Steplet DelayedRecycle();

  Ref<Node> baseSceneNode;
  std::optional<Vec3> leansTowards;  // the target, until it sets off for it
};
COMPONENT(GeneratorOffshootBehavior)

void GeneratorOffshootBehavior::MoveToHeaderTarget(Vec3 from, ILevelTarget& target, BoardPosition cell) {
  constexpr float kStartAfter = 0.42f;
  ILevel& level = ILevel::Current();
  const float seconds = level.PieceCollectManager().GetDelay(&target);
  // Pairs with RemoveLock at the landing. Any new way out of the flight has to release it too, or
  // the turn stays locked.
  level.AddLock();

  Node& node = Owner();
  node.SetParent(&level.ContainerWorld());
  node.SetWorldPosition(from);
  const Vec3 end = target.SceneNode()->WorldPosition().Flat();
  const Vec3 start = PieceSharedBehavior::WindUp(node, end, 1);
  leansTowards = end;

  Bezier path = PieceSharedBehavior::FlightPath(start, end, cell);
  path.startControl.x = start.x;  // unlike a piece, it sets off straight up
  // Shrinking and flight share their delay and duration, so the note reaches a scale of 0.65 just
  // as it lands, 0.42 seconds plus the time from PieceCollectManager after the start.
  Tween::Scale(node, 0.65f, seconds).By(Ease::InCubic).After(kStartAfter);
  Tween::Along(node, path, seconds)
      .By(Ease::InQuart)
      .After(kStartAfter)
      .Begin([this] { leansTowards.reset(); })
      .Then([this, &target] {
        // The target counts the note before the lock goes, so the turn can't end with the note
        // missing. The target is held by reference and must outlive the flight.
        StartSteplet(DelayedRecycle());
        target.Increase();
        ILevel::Current().RemoveLock();
      });
}

// Until the flight begins, each frame blends a share of the way to the target into the up vector;
// the share is Delta times 3, held at 1 after a slow frame. With up (0, 1), way (4, 3) and a share
// of 0.05 the result is (0.2, 1.1), which gives about -10.3 degrees, a lean to the right. The way
// isn't normalised, so a far target pulls harder.
void GeneratorOffshootBehavior::Update() {
  if (!leansTowards) return;
  const Vec3 ownUp = Owner().WorldRotation() * Vec3(0, 1);
  const Vec3 way = *leansTowards - Owner().WorldPosition();
  const Vec3 up = ownUp + (way - ownUp) * std::clamp(Time::Delta() * 3, 0.0f, 1.0f);
  baseSceneNode->SetWorldRotation(Quaternion::Degrees(std::atan2(-up.x, up.y) / kDegrees));
}

// Waits for the end of the frame, because the landing callback of the note's own tween is still
// running when this is started.
Steplet GeneratorOffshootBehavior::DelayedRecycle() {
  co_await EndOfFrame();
  Owner().Destroy();
}

// --- The generator ---------------------------------------------------------------------------------------------------

class PieceGenerator : public PieceBlocker {
 public:
  explicit PieceGenerator(Node* sceneNode) : PieceBlocker("generator", sceneNode) {
    SetType("blocker");
    holdsItsCell = true;
  }
};

class PieceGeneratorBehaviour : public PieceBlockerBehaviour {
 private:
  void MoveToNextState() override;
  Steplet PlayActivateAnimation();
};
COMPONENT(PieceGeneratorBehaviour)

void PieceGeneratorBehaviour::MoveToNextState() {
  ILevel& level = ILevel::Current();
  // During the sequence after a completed level a hit has no effect here, not even the sound.
  if (level.IsRunningPostLevelCompleteSequence()) return;
  StartSteplet(PlayActivateAnimation());
  // Without a target it still plays its animation and sound, but sends no note.
  if (ILevelTarget* target = GetLevelTarget("generator", false)) {
    auto& offshoot = *PieceResources::Spawn("generatorOffshoot").Get<GeneratorOffshootBehavior>();
    offshoot.MoveToHeaderTarget(Owner().WorldPosition(), *target, Blocker().Position());
  }
  level.PlaySound("sfx-ingame-mech-speaker");
}

Steplet PieceGeneratorBehaviour::PlayActivateAnimation() {
  co_await Seconds(0.05);
  PlayState("Activate");
}

const PieceKind& kGenerator = PieceKind::Add<PieceGenerator>({.tag = "generator",
                                                              .sceneNode = "generator",
                                                              .restoreError = "Not implemented.",
                                                              .poolSize = 10,
                                                              .effects = {"generatorOffshoot"},
                                                              .effectPoolSize = 50});

}  // namespace Corvana::Casual
