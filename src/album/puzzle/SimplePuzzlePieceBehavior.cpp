#include "album/puzzle/SimplePuzzlePieceBehavior.h"

namespace Corvana::Casual {

COMPONENT(SimplePuzzlePieceBehavior)

void SimplePuzzlePieceBehavior::Describe(Binder& b) {
  FIELDS(SimplePuzzlePieceBehavior, rawImage);
  OPTIONAL_FIELDS(SimplePuzzlePieceBehavior, canvasGroup);
}

void SimplePuzzlePieceBehavior::Show(PuzzlePart part) {
  Owner().SetActive(true);
  if (canvasGroup) canvasGroup->alpha = 1;
  rawImage->ShowPicture(PuzzleCg{part.cgId, {}}.GetTextureThumbnail());
}

void SimplePuzzlePieceBehavior::ShowBlurred(PuzzlePart part) {
  Show(part);
  rawImage->ShowPicture(PuzzleCg{part.cgId, {}}.GetTextureBlurred());
}

void SimplePuzzlePieceBehavior::MakeTransparent() {
  if (canvasGroup) canvasGroup->alpha = 0;
}

}  // namespace Corvana::Casual
