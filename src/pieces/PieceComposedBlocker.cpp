/*
 * Makes several pieces on the board act as one blocker. When its move is completed, a part looks
 * up the main piece at the position PositionComposedMain gives and enters itself in that piece's
 * list; from then on it passes hits, wiggles and shakes on to it. The list starts with the main
 * piece itself, and others rely on finding it in front. When the main piece leaves the board, it
 * takes the listed parts with it.
 */
#include "pieces/PieceComposedBlocker.h"

#include <algorithm>
#include <utility>

#include "board/WhorlBoard.h"
#include "engine/base/Errors.h"
#include "engine/base/Log.h"
#include "pieces/PieceEffectBehavior.h"

namespace Corvana::Casual {

namespace {

struct KindOfParts {
  std::string_view tag, mainTag;
  int points;
  std::string_view nameInErrors;
};
constexpr KindOfParts kKindsOfParts[] = {
    {"chocolateEater-part", "chocolateEater-1", 400, "ChocolateEaterPart"},
    {"fiveBalloons-part", "fiveBalloonsBlocker", 0, "PieceFiveBalloonsBlockerPart"},
    {"largePlant-part", "largePlantBlocker", 0, "LargePlantBlockerPart"},
    {"largeSafe-part", "largeSafeBlocker", 0, "largeSafeBlockerPart"},
    {"largeTeddy-part", "largeTeddy-1", 400, "LargeTeddyBlockerPart"},
    {"targetGallery-part", "targetGalleryBlocker", 0, "TargetGalleryBlockerPart"},
};

const KindOfParts& KindOfPart(const PieceWhorl& part) {
  // The result of the search is used unchecked, so a part must bear a tag that has a row in the
  // table. The kinds of parts are registered from the same table.
  return *std::ranges::find(kKindsOfParts, part.Tag(), &KindOfParts::tag);
}

// "LoadFromFactoryTag not implemented in ..." and "FactoryTag not implemented in ...": the two fail alike.
[[noreturn]] void FailToWriteState(const PieceWhorl& piece) {
  std::string error = PieceKind::Find(piece.Tag())->restoreError;
  if (error.starts_with("LoadFrom")) error.erase(0, error.find("FactoryTag"));
  throw GameError(error);
}

// Whoever taps a part means the whole.
class PieceComposedBlockerPartBehavior : public PieceSharedBehavior {
 public:
  void Wiggle() override { OnMainView(&PieceSharedBehavior::Wiggle); }
  void Shake() override { OnMainView(&PieceSharedBehavior::Shake); }

 private:
  void OnMainView(void (PieceSharedBehavior::*pose)()) const {
    const std::vector<PieceWhorl*>& composition = GetPiece()->GetPieceComposition();
    // For an attached part the front is the main piece, because SetUp puts it there and AddPart
    // only appends.
    if (!composition.empty()) (composition.front()->SharedBehavior()->*pose)();
  }
};
COMPONENT(PieceComposedBlockerPartBehavior)

const bool kPartsAreAdded = [] {
  // Runs while the constant is initialised, so a new kind of part is registered by adding its row
  // to the table.
  for (const KindOfParts& parts : kKindsOfParts) {
    PieceKind::Add<PieceComposedBlockerPart>(
        {.tag = std::string(parts.tag),
         .sceneNode = "composedBlockerPart",
         .restoreError = "LoadFromFactoryTag not implemented for " + std::string(parts.nameInErrors),
         .poolSize = 3});
  }
  return true;
}();

}  // namespace

// --- The main piece --------------------------------------------------------------------------------------------------

PieceComposedBlocker::PieceComposedBlocker(std::string tag, Node* sceneNode) : PieceBlocker(std::move(tag), sceneNode) {
  SetType("blocker");
  holdsItsCell = true;
  SetPositionComposed({0, 0});
}

void PieceComposedBlocker::SetUp(const PieceTag& tag) {
  PieceBlocker::SetUp(tag);
  // Starts the list afresh, so that parts from an earlier use of this piece are forgotten.
  pieceComposition = {this};
}

void PieceComposedBlocker::RemoveParts() {
  // The list is cut down to the main piece before the loop starts, so whoever asks for the
  // composition meanwhile finds no part that is being destroyed. A second call has nothing left to
  // do.
  for (PieceWhorl* part : std::exchange(pieceComposition, {this})) {
    if (part == this) continue;
    static_cast<PieceBlocker*>(part)->HoldCell(false);
    part->SharedBehavior()->DestroyPiece();
  }
}

std::string PieceComposedBlocker::FactoryTag() const { FailToWriteState(*this); }

void PieceComposedBlockerBehaviour::DissolvePiece() {
  PieceEffectBehavior::Explode("cubePieceExplodeFX", Owner().WorldPosition(), 5);
}

void PieceComposedBlockerBehaviour::LeaveBoard() {
  Composed().RemoveParts();
  PieceBlockerBehaviour::LeaveBoard();
}

// --- Its parts -------------------------------------------------------------------------------------------------------

void PieceComposedBlockerPart::SetUp(const PieceTag& tag) {
  PieceBlocker::SetUp(tag);
  SetType("blocker");
  // Offsets from the main piece as row and column, with rows counted upwards: part 2 gets {0, 1},
  // part 3 gets {-1, 0} and part 4 gets {-1, 1}.
  SetPositionComposed({tag.part > 2 ? -1 : 0, tag.part == 3 ? 0 : 1});
  mainComposedPiece = nullptr;
  isAttachedToMainPiece = false;
}

void PieceComposedBlockerPart::AttachToMainPiece() {
  // The flag is set even if the search below fails, so a part without a main piece is logged once
  // and not at every move.
  if (std::exchange(isAttachedToMainPiece, true)) return;
  PieceWhorl* found = ILevel::Current().Board().GetPiece(PositionComposedMain());
  // The tag is compared before the cast, which checks nothing itself: another piece may stand on
  // that cell.
  if (found && found->Tag() == KindOfPart(*this).mainTag) {
    mainComposedPiece = static_cast<PieceComposedBlocker*>(found);
    mainComposedPiece->AddPart(*this);
  } else {
    Log::Error("the " + Tag() + " on " + Position().Key() + " has no main piece");
  }
  holdsItsCell = !mainComposedPiece || mainComposedPiece->HoldsItsCell();
}

const std::vector<PieceWhorl*>& PieceComposedBlockerPart::GetPieceComposition() const {
  return mainComposedPiece ? mainComposedPiece->GetPieceComposition() : pieceComposition;
}

int PieceComposedBlockerPart::Points() const { return KindOfPart(*this).points; }

void PieceComposedBlockerPart::OnHit(const Hit& hit, float delay) {
  if (mainComposedPiece) mainComposedPiece->OnHit(hit, delay);
}

void PieceComposedBlockerPart::OnAdjacentHit(const Hit& hit, float delay) {
  // Goes by way of OnAdjacentHitOfPart, so that a kind can treat a hit beside a part differently
  // from one beside the main piece.
  if (mainComposedPiece) mainComposedPiece->OnAdjacentHitOfPart(hit, delay);
}

void PieceComposedBlockerPart::OnMoveCompleted() {
  AttachToMainPiece();
  PieceBlocker::OnMoveCompleted();
}

std::string PieceComposedBlockerPart::FactoryTag() const { FailToWriteState(*this); }

}  // namespace Corvana::Casual
