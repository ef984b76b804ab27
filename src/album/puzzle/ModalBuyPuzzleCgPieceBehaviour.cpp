#include "album/puzzle/ModalBuyPuzzleCgPieceBehaviour.h"

#include "foundation/Game.h"
#include "menus/Menu.h"

namespace Corvana::Casual {

COMPONENT(ModalBuyPuzzleCgPieceBehaviour)

void ModalBuyPuzzleCgPieceBehaviour::Describe(Binder& b) {
  using Modal = ModalBuyPuzzleCgPieceBehaviour;
  b.Field("blurredImage", &Modal::blurredImage);
  b.Field("topPiece", &Modal::topPiece);
  b.Field("bottomPiece", &Modal::bottomPiece);
  b.Field("priceText", &Modal::priceText);
  b.Operation("OnClickButtonBuy", &Modal::OnClickButtonBuy);
  b.Operation("OnClickButtonClose", &Modal::OnClickButtonClose);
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
  part.part == 1 ? topPiece->Show(part) : topPiece->Hide();
  part.part == 2 ? bottomPiece->Show(part) : bottomPiece->Hide();
  priceText->text = std::to_string(Puzzles().PriceOf({part}));
}

void ModalBuyPuzzleCgPieceBehaviour::OnClickButtonBuy() { Puzzles().BuyParts({offered}); }

void ModalBuyPuzzleCgPieceBehaviour::OnUnlockedPuzzlePart(PuzzlePart part) {
  if (part != offered || !popUp.IsVisible()) return;
  popUp.style.hideSound = "";
  popUp.Hide();
}

}  // namespace Corvana::Casual
