#include "album/puzzle/ModalBuyPuzzleCgPieceBehaviour.h"

#include "foundation/Game.h"
#include "menus/Menu.h"

namespace Corvana::Casual {

namespace {

constexpr float kApart = 30, kTilt = 3;

}  // namespace

COMPONENT(ModalBuyPuzzleCgPieceBehaviour)

void ModalBuyPuzzleCgPieceBehaviour::Describe(Binder& b) {
  using Modal = ModalBuyPuzzleCgPieceBehaviour;
  FIELDS(Modal, topPiece, bottomPiece, priceText);
  OPERATIONS(Modal, OnClickButtonBuy, OnClickButtonClose);
}

PlayerPuzzleCgs& ModalBuyPuzzleCgPieceBehaviour::Puzzles() { return *Game::Instance().PlayerPuzzleCgs(); }

void ModalBuyPuzzleCgPieceBehaviour::Open(PuzzlePart part) {
  const PuzzleCgPart* offer = Puzzles().GetPart(part);
  if (!offer || !offer->IsPurchasable()) return;
  Menu& menu = *Game::Instance().Menu();
  auto* modal = menu.MakeIfAbsent(menu.modalBuyPuzzleCgPieceBehaviour, {"global", "modalBuyMissingCGPiece", 1});
  if (modal) modal->Show(part);
}

void ModalBuyPuzzleCgPieceBehaviour::Show(PuzzlePart part) {
  if (!popUp.Show([this] { OnClickButtonClose(); })) return;
  popUp.style.hideSound = "sfx-button-cancel";
  offered = part;
  ShowPiece(*topPiece, {part.cgId, 1}, kApart / 2);
  ShowPiece(*bottomPiece, {part.cgId, 2}, -kApart / 2);
  priceText->text = std::to_string(Puzzles().PriceOf({part}));
}

// What is offered lies apart from the other half, and not quite straight.
void ModalBuyPuzzleCgPieceBehaviour::ShowPiece(SimplePuzzlePieceBehavior& piece, PuzzlePart part, float up) const {
  const bool isOffered = part == offered;
  Node& half = *piece.Owner().Parent();
  half.SetPlace({0, up});
  half.SetRotation(Quaternion::Degrees(isOffered ? kTilt : 0));
  isOffered || Puzzles().GetPart(part)->Unlocked ? piece.Show(part) : piece.ShowBlurred(part);
}

void ModalBuyPuzzleCgPieceBehaviour::OnClickButtonBuy() { Puzzles().BuyParts({offered}); }

void ModalBuyPuzzleCgPieceBehaviour::OnUnlockedPuzzlePart(PuzzlePart part) {
  if (part != offered || !popUp.IsVisible()) return;
  popUp.style.hideSound = "";
  popUp.Hide();
}

}  // namespace Corvana::Casual
