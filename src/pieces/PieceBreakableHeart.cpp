// A heart that breaks in two when it is hit. Each half flies onto a cube, and is collected there by a second hit.
#include "board/BoardProcessor.h"
#include "board/PieceCollectManager.h"
#include "pieces/PieceActingBlocker.h"
#include "pieces/PieceEffectBehavior.h"

namespace Corvana::Casual {

// Tag and scene node of the half's kind, and what the whole heart passes to Throw: all three have
// to agree.
constexpr const char* kHalfHeartTag = "breakableHeart_halfHeart";
constexpr const char* kHeartBurst = "breakableHeart_halfHeart_ExplosionFX";

class PieceBreakableHeart : public PieceActingBlocker {
 public:
  using PieceActingBlocker::PieceActingBlocker;
  int Points() const override { return 400; }
};

// Points() is inherited, so each half that is collected scores its own 400: 800 for both, before
// any multiplier.
class PieceBreakableHeartHalfHeart : public PieceBreakableHeart {
 public:
  PieceBreakableHeartHalfHeart(std::string tag, Node* sceneNode) : PieceBreakableHeart(std::move(tag), sceneNode) {
    mustListenToLevelPlay = false;
  }
};

// --- A half ----------------------------------------------------------------------------------------------------------

class PieceBreakableHeartHalfHeartBehaviour : public PieceThrownBehaviour {
 public:
  enum class LeftOrRight { LeftPiece, RightPiece };

  void SetLeftOrRightImage(LeftOrRight side);
  // This shows the left side whichever half it is, so the side has to be set again after any Draw.
  void Draw() override { SetLeftOrRightImage(LeftOrRight::LeftPiece); }
  static void Describe(Binder& b);

 private:
  void React(const Hit&) override { Collect(); }
  void Collect();

  Ref<Node> leftImage, rightImage;
};

COMPONENT(PieceBreakableHeartHalfHeartBehaviour)

void PieceBreakableHeartHalfHeartBehaviour::Describe(Binder& b) {
  PieceThrownBehaviour::Describe(b);
  FIELDS(PieceBreakableHeartHalfHeartBehaviour, leftImage, rightImage);
}

void PieceBreakableHeartHalfHeartBehaviour::SetLeftOrRightImage(LeftOrRight side) {
  leftImage->SetActive(side == LeftOrRight::LeftPiece);
  rightImage->SetActive(side == LeftOrRight::RightPiece);
}

void PieceBreakableHeartHalfHeartBehaviour::Collect() {
  // The flag is set and tested in one step, so a second hit on a half that is already collected
  // neither scores nor leaves the board again.
  if (std::exchange(Blocker().isWaitingToBeRecycled, true)) return;
  ILevel& level = ILevel::Current();
  LeaveBoard();
  Score();
  level.PlaySound("sfx-breakableHeart-Collect");
  level.PieceCollectManager().Reset();
  // The target is looked up by the whole heart's tag, since the halves are what counts towards it.
  ILevelTarget* target = GetLevelTarget("breakableHeart", false);
  if (CanFlyTo(target)) return MovePieceToHeader(target, 0);
  PieceEffectBehavior::Explode(kHeartBurst, Owner().WorldPosition());
  Vanish();
}

// --- The whole heart -------------------------------------------------------------------------------------------------

class PieceBreakableHeartBehaviour : public PieceThrowerBehaviour {
 public:
  void OnBeforeTurnEnded() override;

 private:
  void React(const Hit& hit) override { TryToGenerateHalfHeart(&hit); }
  void TryToGenerateHalfHeart(const Hit* hit);
  void DeliverHalfHearts(PieceWhorl& leftCube, PieceWhorl& rightCube);
  void DestroyAfterHalfPartDelivery();
  Steplet ExecuteWhenPossibleOnTurnEnd();

  int numberOfCreatedElements = 0;  // halves that have yet to land
  StepletHandle deferredBreak;
};

COMPONENT(PieceBreakableHeartBehaviour)

void PieceBreakableHeartBehaviour::OnBeforeTurnEnded() {
  // The flag stays set while the steplet waits for the board, so without the check of the handle a
  // repeated event would start a second one.
  if (isWaitingToGenerate && !deferredBreak.IsRunning()) deferredBreak = StartSteplet(ExecuteWhenPossibleOnTurnEnd());
}

// Whoever heard of the settled board first may have set it moving again.
Steplet PieceBreakableHeartBehaviour::ExecuteWhenPossibleOnTurnEnd() {
  while (ILevel::Current().BoardProcessor().IsProcessing()) co_await EndOfFrame();
  // Cleared before the attempt, because the attempt sets it again if a window is open or the heart
  // is locked; clearing it afterwards would lose the break that is still owed.
  isWaitingToGenerate = false;
  TryToGenerateHalfHeart(nullptr);
}

// `hit` is null when a put-off break is made good at the end of a turn, as the hit itself isn't
// kept.
void PieceBreakableHeartBehaviour::TryToGenerateHalfHeart(const Hit* hit) {
  if (Blocker().isWaitingToBeRecycled) return;  // it breaks once
  if (ILevel::Current().ModalIsVisible() || Blocker().IsLocked()) {
    isWaitingToGenerate = true;
    return;
  }
  // Both cubes are reserved before anything is seen to change. If only one is found it is released
  // again, and the heart stays whole and unmarked, so that a later hit can try anew.
  PieceWhorl* leftCube = ReserveTargetCube(hit, {2, 0});
  PieceWhorl* rightCube = ReserveTargetCube(hit, {1, -1});
  if (leftCube && rightCube) return DeliverHalfHearts(*leftCube, *rightCube);
  if (leftCube) Release(*leftCube);
  if (rightCube) Release(*rightCube);
}

void PieceBreakableHeartBehaviour::DeliverHalfHearts(PieceWhorl& leftCube, PieceWhorl& rightCube) {
  using Half = PieceBreakableHeartHalfHeartBehaviour;
  Blocker().isWaitingToBeRecycled = true;
  // Only the body goes: the heart itself must outlive the flights, because both landing callbacks
  // hold `this`.
  HideBody();
  ILevel::Current().PlaySound("sfx-breakableHeart-Break");
  PieceEffectBehavior::Explode(kHeartBurst, Owner().WorldPosition());
  // Set before the first throw, so that a landing finds the full count whenever it comes: the
  // first takes it from 2 to 1, the second to 0, and only then is the heart destroyed.
  numberOfCreatedElements = 2;
  const auto landed = [this] { DestroyAfterHalfPartDelivery(); };
  // The cast is unchecked: the template behind kHalfHeartTag has to carry the half's behaviour.
  static_cast<Half&>(Throw(kHalfHeartTag, leftCube, landed)).SetLeftOrRightImage(Half::LeftOrRight::LeftPiece);
  static_cast<Half&>(Throw(kHalfHeartTag, rightCube, landed)).SetLeftOrRightImage(Half::LeftOrRight::RightPiece);
}

void PieceBreakableHeartBehaviour::DestroyAfterHalfPartDelivery() {
  if (--numberOfCreatedElements == 0) DestroyPiece();
}

const PieceKind& kBreakableHeart = PieceKind::Add<PieceBreakableHeart>(
    {.tag = "breakableHeart", .sceneNode = "breakableHeart", .effects = {kHeartBurst}});
// A heart throws two halves, so ten are enough for five hearts at a time.
const PieceKind& kHalfHeart =
    PieceKind::Add<PieceBreakableHeartHalfHeart>({.tag = kHalfHeartTag, .sceneNode = kHalfHeartTag, .poolSize = 10});

}  // namespace Corvana::Casual
