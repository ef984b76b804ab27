#pragma once

#include "album/puzzle/PlayerPuzzleCgs.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// A small half of a puzzle picture, whether it is owned or not. Its template's mask cuts it out.
class SimplePuzzlePieceBehavior : public StagioBaseComponent {
 public:
  void Show(PuzzlePart part);
  void ShowBlurred(PuzzlePart part);
  void Hide() { Owner().SetActive(false); }
  void MakeTransparent();
  static void Describe(Binder& b);

 private:
  Ref<Image> rawImage;
  Ref<CanvasGroup> canvasGroup;  // it may have none
};

}  // namespace Corvana::Casual
