#include "album/puzzle/ModalBuyPuzzleCgPieceBehaviour.h"

#include "foundation/Game.h"
#include "menus/Menu.h"

namespace Corvana::Casual {

namespace {

constexpr float kApart = 18;

}  // namespace

COMPONENT(ModalBuyPuzzleCgPieceBehaviour)

void ModalBuyPuzzleCgPieceBehaviour::Describe(Binder& b) {
  using Modal = ModalBuyPuzzleCgPieceBehaviour;
  FIELDS(Modal, blurredImage, topPiece, bottomPiece, priceText);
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
  blurredImage->ShowPicture(Puzzles().GetPuzzleCg(part.cgId)->GetTextureBlurred());
  ShowPiece(*topPiece, {part.cgId, 1}, kApart);
  ShowPiece(*bottomPiece, {part.cgId, 2}, -kApart);
  priceText->text = std::to_string(Puzzles().PriceOf({part}));
}

// What is offered stands a little apart from what the player owns.
void ModalBuyPuzzleCgPieceBehaviour::ShowPiece(SimplePuzzlePieceBehavior& piece, PuzzlePart part, float apart) const {
  piece.Owner().SetPlace({0, part == offered ? apart : 0});
  part == offered || Puzzles().GetPart(part)->Unlocked ? piece.Show(part) : piece.Hide();
}

void ModalBuyPuzzleCgPieceBehaviour::OnClickButtonBuy() { Puzzles().BuyParts({offered}); }

void ModalBuyPuzzleCgPieceBehaviour::OnUnlockedPuzzlePart(PuzzlePart part) {
  if (part != offered || !popUp.IsVisible()) return;
  popUp.style.hideSound = "";
  popUp.Hide();
}

}  // namespace Corvana::Casual
