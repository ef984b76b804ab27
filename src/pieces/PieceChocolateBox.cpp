// A box that nothing removes. For each hit it throws a chocolate onto a cube; a chocolate that is hit in turn flies to
// the nearest eater with room, or else bursts and is counted.
#include "board/WhorlBoard.h"
#include "pieces/PieceActingBlocker.h"
#include "pieces/PieceChocolateEaterBlocker.h"

namespace Corvana::Casual {

class PieceChocolateBox : public PieceActingBlocker {
 public:
  PieceChocolateBox(std::string tag, Node* sceneNode) : PieceActingBlocker(std::move(tag), sceneNode) {
    holdsItsCell = true;
  }
};

class PieceChocolateBoxChocolate : public PieceActingBlocker {
 public:
  PieceChocolateBoxChocolate(std::string tag, Node* sceneNode) : PieceActingBlocker(std::move(tag), sceneNode) {
    mustListenToLevelPlay = false;
  }
};

// --- The box ---------------------------------------------------------------------------------------------------------

class PieceChocolateBoxBehaviour : public PieceThrowerBehaviour {
 public:
  void OnBeforeTurnEnded() override {
    if (std::exchange(isWaitingToGenerate, false)) TryToGenerateChocolate(nullptr);
  }

 private:
  void React(const Hit& hit) override { TryToGenerateChocolate(&hit); }
  void TryToGenerateChocolate(const Hit* hit);
  Steplet OpenAndCloseLid();
};

COMPONENT(PieceChocolateBoxBehaviour)

void PieceChocolateBoxBehaviour::TryToGenerateChocolate(const Hit* hit) {
  if (ILevel::Current().ModalIsVisible()) {
    isWaitingToGenerate = true;
  } else if (PieceWhorl* cube = ReserveTargetCube(hit, {0, -1})) {
    Throw("chocolateBox_chocolate", *cube);
    StartSteplet(OpenAndCloseLid());
  }
}

Steplet PieceChocolateBoxBehaviour::OpenAndCloseLid() {
  ILevel::Current().PlaySound("sfx-chocolate-open-box");
  PlayState("OpenLid");
  co_await Seconds(kSecondsBeforeThrow);
  PlayState("CloseLid");
}

// --- A chocolate -----------------------------------------------------------------------------------------------------

class PieceChocolateBoxChocolateBehaviour : public PieceThrownBehaviour {
 private:
  using Eater = PieceChocolateEaterBlockerBehavior;

  void React(const Hit&) override { MoveToMonsterOrCollect(); }
  void MoveToMonsterOrCollect();
  Eater* FindNearestHungryEater() const;
  void DeliverChocolateToMonster(Eater& eater);
  Steplet HoldUpEndOfTurn();
  void Collect(bool usingTarget);
};

COMPONENT(PieceChocolateBoxChocolateBehaviour)

void PieceChocolateBoxChocolateBehaviour::MoveToMonsterOrCollect() {
  if (std::exchange(Blocker().isWaitingToBeRecycled, true)) return;
  LeaveBoard();
  Eater* eater = FindNearestHungryEater();
  if (eater && eater->AddObjectToBeAccepted(Blocker())) {
    DeliverChocolateToMonster(*eater);
  } else {
    Collect(true);
  }
}

// Of two at the same distance the lower one, then the one on the left.
PieceChocolateEaterBlockerBehavior* PieceChocolateBoxChocolateBehaviour::FindNearestHungryEater() const {
  Eater* nearest = nullptr;
  int leastSquaredDistance = 0;
  for (const PieceWhorl* piece : ILevel::Current().Board().GetPiecesOfTag(Eater::kTag)) {
    auto* eater = static_cast<Eater*>(piece->SharedBehavior());
    const BoardPosition way = piece->Position() - Blocker().Position();
    const int squaredDistance = way.row * way.row + way.column * way.column;
    if (!eater->CanAcceptCharge() || (nearest && squaredDistance >= leastSquaredDistance)) continue;
    nearest = eater;
    leastSquaredDistance = squaredDistance;
  }
  return nearest;
}

// It holds no lock: play goes on meanwhile. The eater stays, since it can't be full before this one has arrived.
void PieceChocolateBoxChocolateBehaviour::DeliverChocolateToMonster(Eater& eater) {
  constexpr float kExtraWait = 0.35f;
  FlyTo(eater.Mouth(), Blocker().Position(), kExtraWait, [this, &eater] {
    eater.RemoveObjectFromAccepted(Blocker());
    eater.IncreaseCharge();
    eater.PlayEatAnimation();
    Collect(false);
  });
  StartSteplet(HoldUpEndOfTurn());
}

// Only when no move is left does the level wait for it: it may be the one that wins.
Steplet PieceChocolateBoxChocolateBehaviour::HoldUpEndOfTurn() {
  co_await Until([] { return !ILevel::Current().PlayerHasMovesRemainingInTurn(); });
  LockLevelUntilCollected();
}

void PieceChocolateBoxChocolateBehaviour::Collect(bool usingTarget) {
  Score();
  if (usingTarget) {
    ShowLayerBreaking();
    if (ILevelTarget* target = GetLevelTarget("chocolateGenerator", true)) target->Increase();
  }
  Vanish();
}

const PieceKind& kChocolateBox =
    PieceKind::Add<PieceChocolateBox>({.tag = "chocolateBox", .sceneNode = "chocolateBox", .poolSize = 2});
const PieceKind& kBoxChocolate = PieceKind::Add<PieceChocolateBoxChocolate>(
    {.tag = "chocolateBox_chocolate", .sceneNode = "chocolateBox_chocolate", .poolSize = 10});

}  // namespace Corvana::Casual
