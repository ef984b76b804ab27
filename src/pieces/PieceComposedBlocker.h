// Blockers of two by two cells. On the board they are four pieces: the main piece at the top left, whose view draws the
// whole, and three parts that are never seen.
//
//   main  2      "largeSafe-1" "largeSafe-2"
//    3    4      "largeSafe-3" "largeSafe-4"
//
// A kind writes only its main piece, from PieceComposedBlocker, and a view from PieceComposedBlockerBehaviour, or, if
// hits wear it down, from their heirs in PieceHitCountingBlocker.h. The parts of all kinds are one class: they find
// their main piece when the board is set up, pass every hit on to it, hold their cells if it holds its own, fall with
// it, and leave the board with it.
#pragma once

#include "pieces/PieceBlocker.h"

namespace Corvana::Casual {

class PieceComposedBlocker : public PieceBlocker {
 public:
  PieceComposedBlocker(std::string tag, Node* sceneNode);  // holds its cell, unless the kind says otherwise
  void SetUp(const PieceTag& tag);

  void AddPart(PieceWhorl& part) { pieceComposition.push_back(&part); }
  void RemoveParts();  // off the board and back to their pool; their cells are free
  // Cubes have cleared beside one of the parts. One hit may come by several cells: HasProcessedHit tells.
  virtual void OnAdjacentHitOfPart(const Hit& hit, float delay) { OnAdjacentHit(hit, delay); }

  std::string FactoryTag() const override;  // throws GameError, as LoadFromFactoryTag does
};

class PieceComposedBlockerPart : public PieceBlocker {
 public:
  PieceComposedBlockerPart(std::string tag, Node* sceneNode) : PieceBlocker(std::move(tag), sceneNode) {}
  void SetUp(const PieceTag& tag);
  void AttachToMainPiece();  // once. One whose main piece isn't there is told in the log, and left standing.

  const std::vector<PieceWhorl*>& GetPieceComposition() const override;
  int Points() const override;
  void OnHit(const Hit& hit, float delay) override;
  void OnAdjacentHit(const Hit& hit, float delay) override;
  void OnMoveCompleted() override;
  std::string FactoryTag() const override;  // throws GameError, as LoadFromFactoryTag does

 private:
  PieceComposedBlocker* mainComposedPiece = nullptr;
  bool isAttachedToMainPiece = false;
};

class PieceComposedBlockerBehaviour : public PieceBlockerBehaviour {
 public:
  PieceComposedBlocker& Composed() const { return static_cast<PieceComposedBlocker&>(Blocker()); }
  void DissolvePiece();  // the burst of a cube, on the main piece

 protected:
  void LeaveBoard() override;  // with its parts
};

}  // namespace Corvana::Casual
