// A monster of two by two cells that no hit can harm. The chocolates of the boxes fly into its mouth; with five it has
// had enough, and leaves.
#pragma once

#include "pieces/PieceComposedBlocker.h"

namespace Corvana::Casual {

class PieceChocolateEaterBlockerBehavior : public PieceComposedBlockerBehaviour {
 public:
  static constexpr std::string_view kTag = "chocolateEater-1";

  // --- A chocolate reserves its charge when it leaves the board, so that no more fly here than there is room for.
  bool CanAcceptCharge() const { return currentCharge + std::ssize(objectsToAcceptAsCharge) < kTargetCharge; }
  bool AddObjectToBeAccepted(const PieceWhorl& chocolate);  // false without room
  void RemoveObjectFromAccepted(const PieceWhorl& chocolate) { std::erase(objectsToAcceptAsCharge, &chocolate); }
  Vec3 Mouth() const { return mouth->WorldPosition(); }

  // --- When it arrives
  void IncreaseCharge();
  void PlayEatAnimation();
  bool CanCharge() const { return currentCharge < kTargetCharge; }
  int GetCurrentCharge() const { return currentCharge; }
  void ResetCharge();  // a full one is empty again

  void SetPiece(PieceWhorl& newPiece) override;
  void OnHit(const Hit&, float) override {}
  void OnAdjacentHit(const Hit&, float) override {}
  void Bounce() override;
  void Enabled();
  static void Describe(Binder& b);

 private:
  static constexpr int kTargetCharge = 5;

  void UpdateChargeSprite();
  Steplet DelayedCollectAlien();

  Ref<Node> mouth;
  Ref<Node> imagesToBlinkEyeWith;
  std::vector<Ref<Node>> chargeSpriteObjects;  // one for each charge, from none to full
  int currentCharge = 0;
  bool chargingCompleted = false;
  std::vector<const PieceWhorl*> objectsToAcceptAsCharge;
};

}  // namespace Corvana::Casual
