// Blockers of two by two cells that count hits on the whole block: the large safe and plant, the five balloons and the
// target gallery. A hit counts once however many of the four cells it reaches, and a special once in each move. None
// counts while a cover lies on any of the cells. The hits of one frame are taken together, at its end.
//
// The computer player thinks that no hit does anything to them.
#pragma once

#include <vector>

#include "pieces/PieceComposedBlocker.h"

namespace Corvana::Casual {

class PieceHitCountingBlocker : public PieceComposedBlocker {
 public:
  using PieceComposedBlocker::PieceComposedBlocker;
  void OnMove(const Hit& hit) override;
  void OnBooster(int boosterId) override;
};

class PieceHitCountingBlockerBehaviour : public PieceComposedBlockerBehaviour {
 public:
  void SetPiece(PieceWhorl& newPiece) override;
  void OnHit(const Hit& hit, float) override { RegisterHit(hit); }
  void OnAdjacentHit(const Hit& hit, float) override;
  void ForgetSpecials() { processingSpecialIds.clear(); }

  virtual bool IsDamagedBy(const Hit& adjacentHit) const { return YieldsTo(adjacentHit); }

 protected:
  bool YieldsTo(const Hit& adjacentHit) const override { return adjacentHit.IsCube(); }
  virtual void ProcessHits(const std::vector<Hit>& hits) = 0;  // of one frame, in the order in which they came
  Vec3 BurstPoint() const;                                     // near the middle of the block
  void Burst(std::string_view targetTag);                      // it leaves the board, and is counted on the spot

  int hitIndex = 0;  // the hits that it has taken

 private:
  void RegisterHit(const Hit& hit);
  Steplet DelayedProcessHits();

  std::vector<Hit> processingHits;
  std::vector<int> processingSpecialIds;
};

}  // namespace Corvana::Casual
