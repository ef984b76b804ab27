#pragma once

#include <functional>
#include <string>

#include "album/puzzle/LargePuzzleImage2PiecesBehavior.h"
#include "characters/PlayerNpcMatch.h"
#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// One picture of the viewer: a story picture, a character's portrait, or a puzzle picture, which can be bought here as
// long as nothing of it is owned.
class ScreenLargeImageBehaviour : public StagioBaseComponent, public IPlayerPuzzleCgsObserver {
 public:
  enum class Source { Album, Chat, Reward };

  void ShowTexture(PlayerNpcMatch& newMatch, int cgIndex, Source newSource);  // 0 is her portrait
  void ShowPuzzleCg(int cgId);
  void Close();  // analytics hear how long it was there
  void Hide();
  void OnClickBuyAllPieces();

  void Created();
  static void Describe(Binder& b);

 private:
  void Open(int newPicture, Source newSource);
  void ShowBottomBar();
  void OnUnlockedPuzzlePart(PuzzlePart part) override;

  Ref<Animator> animator;
  Ref<Image> image, imageSquare, imageTall;  // the last for screens that are narrower than 9:16
  Ref<LargePuzzleImage2PiecesBehavior> imagePuzzle;
  Ref<Node> bottomDefault, bottomEventOver, wayToPieces;
  Ref<Label> textPriceAllPieces;

  Ref<PlayerNpcMatch> match;  // none for a puzzle picture
  int picture = 0;            // hers, or the puzzle's id
  Source source = Source::Album;
  double openedStartTime = 0;
  bool isOpen = false;
};

}  // namespace Corvana::Casual
