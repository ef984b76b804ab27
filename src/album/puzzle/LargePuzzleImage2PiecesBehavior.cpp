#include "album/puzzle/LargePuzzleImage2PiecesBehavior.h"

#include "foundation/Game.h"

namespace Corvana::Casual {

namespace {

PlayerPuzzleCgs& PuzzlesOfParts() { return *Game::Instance().PlayerPuzzleCgs(); }

}  // namespace

// --- A half

COMPONENT(LargePuzzleImagePartBehavior)

void LargePuzzleImagePartBehavior::Describe(Binder& b) {
  using Half = LargePuzzleImagePartBehavior;
  b.Field("part", &Half::part);
  b.Field("rawImage", &Half::rawImage);
  b.Field("animator", &Half::animator);
  b.Field("buttonBuyPiece", &Half::buttonBuyPiece);
  b.Field("textPrice", &Half::textPrice);
  b.Operation("OnClickButtonBuyPiece", &Half::OnClickButtonBuyPiece);
}

void LargePuzzleImagePartBehavior::Show(const PuzzleCg& picture) {
  shown = {picture.Id, part};
  Owner().SetActive(true);
  rawImage->ShowPicture(picture.GetTextureFull());
  const PuzzleCgPart& half = *PuzzlesOfParts().GetPart(shown);
  animator->Play(half.Unlocked ? "Visible" : "Hidden");
  // When both may be bought, the viewer offers the whole picture.
  buttonBuyPiece->SetActive(half.IsPurchasable() && !picture.AllPiecesPurchasable());
  textPrice->text = std::to_string(PuzzlesOfParts().PriceOf({shown}));
}

void LargePuzzleImagePartBehavior::Reveal() {
  buttonBuyPiece->SetActive(false);
  animator->PlayFromStart("TransitionToVisible");
  Game::Instance().AudioEngine()->PlaySoundAndForget("sfx-puzzle-piece");
}

void LargePuzzleImagePartBehavior::OnClickButtonBuyPiece() { PuzzlesOfParts().BuyParts({shown}); }

// --- The whole

COMPONENT(LargePuzzleImage2PiecesBehavior)

void LargePuzzleImage2PiecesBehavior::Describe(Binder& b) {
  using Whole = LargePuzzleImage2PiecesBehavior;
  b.Field("blurredRawImage", &Whole::blurredRawImage);
  b.Field("fullRawImage", &Whole::fullRawImage);
  b.Field("fullAnimator", &Whole::fullAnimator);
  b.Field("parts", &Whole::parts);
}

void LargePuzzleImage2PiecesBehavior::Created() { PuzzlesOfParts().Attach(*this); }

void LargePuzzleImage2PiecesBehavior::Show(int cgId) {
  const PuzzleCg* picture = PuzzlesOfParts().GetPuzzleCg(cgId);
  if (!picture) return;
  shownId = cgId;
  blurredRawImage->ShowPicture(picture->GetTextureBlurred());
  fullRawImage->ShowPicture(picture->GetTextureFull());
  fullRawImage->Owner().SetActive(!picture->HasLockedPart());
  for (const auto& part : parts) picture->HasLockedPart() ? part->Show(*picture) : part->Hide();
}

void LargePuzzleImage2PiecesBehavior::Reset() {
  shownId = 0;
  blurredRawImage->ShowPicture("");
  fullRawImage->ShowPicture("");
}

void LargePuzzleImage2PiecesBehavior::OnUnlockedPuzzlePart(PuzzlePart part) {
  if (part.cgId != shownId || !Owner().IsActiveInHierarchy()) return;
  parts.at(part.part - 1)->Reveal();
  if (!PuzzlesOfParts().GetPuzzleCg(shownId)->HasLockedPart()) StartSteplet(Complete());
}

Steplet LargePuzzleImage2PiecesBehavior::Complete() {
  co_await Seconds(0.2);
  fullRawImage->Owner().SetActive(true);
  fullAnimator->PlayFromStart("Complete");
  for (const auto& part : parts) part->Hide();
}

}  // namespace Corvana::Casual
