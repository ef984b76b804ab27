#pragma once

#include "album/puzzle/SimplePuzzlePieceBehavior.h"
#include "engine/text/Label.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

// Offers one part of a puzzle picture: a quest event's prize that the player hasn't won.
class ModalBuyPuzzleCgPieceBehaviour : public StagioBaseComponent, public IPlayerPuzzleCgsObserver {
 public:
  static void Open(PuzzlePart part);  // not unless it is for sale
  void OnClickButtonBuy();
  void OnClickButtonClose() { popUp.Hide(); }

  void Created() { Puzzles().Attach(*this); }
  static void Describe(Binder& b);

 private:
  static PlayerPuzzleCgs& Puzzles();
  void Show(PuzzlePart part);
  void ShowPiece(SimplePuzzlePieceBehavior& piece, PuzzlePart part, float up) const;
  void OnUnlockedPuzzlePart(PuzzlePart part) override;

  Ref<SimplePuzzlePieceBehavior> topPiece, bottomPiece;
  Ref<Label> priceText;
  PuzzlePart offered;
  PopUp popUp{*this, {.hideSound = "sfx-button-cancel"}};
};

}  // namespace Corvana::Casual
