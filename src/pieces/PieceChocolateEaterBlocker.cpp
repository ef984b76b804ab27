/*
 * Counts the chocolates a composed blocker has swallowed and sends it to its level target once it
 * is full. A chocolate first reserves room through AddObjectToBeAccepted; when it lands, its
 * reservation goes, IncreaseCharge counts it and PlayEatAnimation follows, in that order. SetPiece
 * clears count and reservations, so a reused view starts empty.
 */
#include "pieces/PieceChocolateEaterBlocker.h"


namespace Corvana::Casual {

class PieceChocolateEaterBlocker : public PieceComposedBlocker {
 public:
  using PieceComposedBlocker::PieceComposedBlocker;
  int Points() const override { return 1000; }
};

COMPONENT(PieceChocolateEaterBlockerBehavior)

void PieceChocolateEaterBlockerBehavior::Describe(Binder& b) {
  PieceComposedBlockerBehaviour::Describe(b);
  FIELDS(PieceChocolateEaterBlockerBehavior, mouth, imagesToBlinkEyeWith, chargeSpriteObjects);
}

void PieceChocolateEaterBlockerBehavior::SetPiece(PieceWhorl& newPiece) {
  PieceComposedBlockerBehaviour::SetPiece(newPiece);
  currentCharge = 0;
  chargingCompleted = false;
  objectsToAcceptAsCharge.clear();
  UpdateChargeSprite();
}

// --- Being fed -------------------------------------------------------------------------------------------------------

bool PieceChocolateEaterBlockerBehavior::AddObjectToBeAccepted(const PieceWhorl& chocolate) {
  // Chocolates in flight take up room too: with 3 eaten and 2 on their way, 3 + 2 is not below 5,
  // and the next is refused.
  if (!CanAcceptCharge()) return false;
  objectsToAcceptAsCharge.push_back(&chocolate);
  return true;
}

void PieceChocolateEaterBlockerBehavior::IncreaseCharge() {
  if (CanCharge()) ++currentCharge;
  UpdateChargeSprite();
  // The step from 4 to 5 gets past this line, as the exchange yields the old false. A further call
  // finds true and returns, so the level isn't locked twice.
  if (CanCharge() || std::exchange(chargingCompleted, true)) return;
  LockLevelUntilCollected();
  StartSteplet(DelayedCollectAlien());
}

void PieceChocolateEaterBlockerBehavior::ResetCharge() {
  if (!CanCharge()) currentCharge = 0;
  UpdateChargeSprite();
}

void PieceChocolateEaterBlockerBehavior::UpdateChargeSprite() {
  for (int charge = 0; const Ref<Node>& node : chargeSpriteObjects) node->SetActive(charge++ == currentCharge);
}

void PieceChocolateEaterBlockerBehavior::PlayEatAnimation() {
  PlayState("chocolateEaterEatAnim");
  // chargingCompleted is set by IncreaseCharge, which must therefore run first if the fifth
  // chocolate is to sound like a bite.
  ILevel::Current().PlaySound(chargingCompleted ? "sfx-chocolateEater-Bite" : "sfx-chocolateEater-SwallowDisappear");
}

Steplet PieceChocolateEaterBlockerBehavior::DelayedCollectAlien() {
  // The caller plays the eating animation right after IncreaseCharge; waiting out the frame lets
  // that begin before the eater leaves.
  co_await EndOfFrame();
  co_await DelayedFlyToTarget(0.8, "chocolateEater");
}

// --- Its looks -------------------------------------------------------------------------------------------------------

void PieceChocolateEaterBlockerBehavior::Bounce() {
  ILevel::Current().PlaySound("sfx-ingame-mech-teddy-large-falls");
  PieceComposedBlockerBehaviour::Bounce();
}

void PieceChocolateEaterBlockerBehavior::Enabled() { StartSteplet(EyeblinkingSteplet(imagesToBlinkEyeWith, true)); }

const PieceKind& kChocolateEater = PieceKind::Add<PieceChocolateEaterBlocker>(
    {.tag = "chocolateEater-1",
     .sceneNode = "chocolateEaterBlocker",
     .restoreError = "LoadFromFactoryTag not implemented in ChocolateEaterBlocker",
     .poolSize = 2});

}  // namespace Corvana::Casual
