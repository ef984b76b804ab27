/*
 * Gathers hits into one batch and passes it to ProcessHits at the end of the frame. RegisterHit
 * drops repeats by two memories. Hit ids last until the batch is taken, special ids until the next
 * move, booster or SetPiece clears them.
 */
#include "pieces/PieceHitCountingBlocker.h"

#include <algorithm>
#include <utility>

namespace Corvana::Casual {

namespace {

void ForgetSpecialsOf(const PieceWhorl& piece) {
  if (auto* view = static_cast<PieceHitCountingBlockerBehaviour*>(piece.SharedBehavior())) view->ForgetSpecials();
}

}  // namespace

void PieceHitCountingBlocker::OnMove(const Hit& hit) {
  PieceComposedBlocker::OnMove(hit);
  ForgetSpecialsOf(*this);
}

void PieceHitCountingBlocker::OnBooster(int) { ForgetSpecialsOf(*this); }

void PieceHitCountingBlockerBehaviour::SetPiece(PieceWhorl& newPiece) {
  hitIndex = 0;
  processingHits.clear();
  ForgetSpecials();
  PieceComposedBlockerBehaviour::SetPiece(newPiece);
}

void PieceHitCountingBlockerBehaviour::OnAdjacentHit(const Hit& hit, float) {
  if (YieldsTo(hit)) RegisterHit(hit);
}

void PieceHitCountingBlockerBehaviour::RegisterHit(const Hit& hit) {
  // The special is noted before the cover test, so one that meets a cover is spent for this move.
  if (const int special = hit.SpecialSourceID(); special > 0) {
    if (std::ranges::count(processingSpecialIds, special) > 0) return;
    processingSpecialIds.push_back(special);
  }
  if (!Composed().CanCollectComposedPiece() || std::ranges::count(processingHits, hit.Id(), &Hit::Id) > 0) return;
  processingHits.push_back(hit);
  if (processingHits.size() == 1) StartSteplet(DelayedProcessHits());
}

Steplet PieceHitCountingBlockerBehaviour::DelayedProcessHits() {
  co_await EndOfFrame();
  // The list is emptied before ProcessHits runs, so a hit registered meanwhile opens a new batch
  // instead of changing this one.
  ProcessHits(std::exchange(processingHits, {}));
}

Vec3 PieceHitCountingBlockerBehaviour::BurstPoint() const { return Owner().WorldPosition() + Vec3(0.425f, -0.425f); }

void PieceHitCountingBlockerBehaviour::Burst(std::string_view targetTag) {
  LeaveBoard();
  if (ILevelTarget* target = GetLevelTarget(targetTag, true)) target->Increase();
  FinishCollection();
}

}  // namespace Corvana::Casual
