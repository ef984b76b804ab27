#pragma once

#include <functional>

#include "album/puzzle/PlayerPuzzleCgs.h"
#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// Half of a large puzzle picture: there, or hidden behind the ways to get it.
class LargePuzzleImagePartBehavior : public StagioBaseComponent {
 public:
  void Show(const PuzzleCg& picture, std::function<void()> newReshow);
  void Reveal();
  void Hide() { Owner().SetActive(false); }
  void OnClickButtonBuyPiece();
  void OnClickButtonQuestEvent();
  static void Describe(Binder& b);

  int part = 1;

 private:
  Ref<Image> rawImage, questImage;
  Ref<Animator> animator;
  Ref<Node> buttonBuyPiece, buttonQuestEvent;
  Ref<Label> textPrice;
  PuzzlePart shown;
  std::function<void()> reshow;
};

// A puzzle picture in the viewer: blurred, with the halves that the player owns; or whole.
class LargePuzzleImage2PiecesBehavior : public StagioBaseComponent, public IPlayerPuzzleCgsObserver {
 public:
  void Show(int cgId);
  void Reset();

  void Created();
  static void Describe(Binder& b);

 private:
  void OnUnlockedPuzzlePart(PuzzlePart part) override;
  Steplet Complete();

  Ref<Image> blurredRawImage, fullRawImage;
  Ref<Animator> fullAnimator;
  std::vector<Ref<LargePuzzleImagePartBehavior>> parts;
  int shownId = 0;
};

}  // namespace Corvana::Casual
