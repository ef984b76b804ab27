// The cells of the album's lists. They are made as they come into sight, ask the album for what they show, and follow
// it.
#pragma once

#include "album/puzzle/PlayerPuzzleCgs.h"
#include "album/puzzle/SimplePuzzlePieceBehavior.h"
#include "characters/PlayerNpcMatches.h"
#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "engine/ui/RecyclingList.h"
#include "foundation/Game.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// A character, in the pictures' tab with how many of hers are unlocked; or a place for one who isn't matched yet.
class AlbumOverviewItemBehaviour : public StagioBaseComponent, public IScrollCell, public IPlayerNpcMatchesObserver {
 public:
  void ScrollCellIndex(int index) override;
  void OnClickButton();

  void Created() { Game::Instance().PlayerNpcMatches()->Attach(*this); }
  static void Describe(Binder& b);

 private:
  void Configure(PlayerNpcMatch* newMatch);
  void OnMatchUpdated(PlayerNpcMatch* updated) override;

  Ref<Image> avatarImage;
  Ref<Label> textName, textCgs, textBadgeAmount;
  Ref<Node> vipOutline, buttonAvatar, lockedLook;
  Ref<Animator> badgeAnimator;
  Ref<PlayerNpcMatch> match;
};

// One of her pictures; the first is her portrait.
class AlbumDetailsItemBehaviour : public StagioBaseComponent, public IScrollCell {
 public:
  void ScrollCellIndex(int index) override;
  void OnClickButton();
  static void Describe(Binder& b);

 private:
  Ref<Image> cgThumbImage;
  Ref<Node> buttonTnumb;  // hidden for a picture that is still locked
  Ref<PlayerNpcMatch> match;
  int cgIndex = 0;
};

// A puzzle picture, with the parts that the player owns, and the quest event in which the next one can be won.
class AlbumDetailsItemPuzzle2PiecesBehaviour : public StagioBaseComponent,
                                               public IScrollCell,
                                               public IPlayerPuzzleCgsObserver {
 public:
  void ScrollCellIndex(int index) override;
  void OnClickButton();

  void Created() { Game::Instance().PlayerPuzzleCgs()->Attach(*this); }
  static void Describe(Binder& b);

 private:
  void Configure();
  void OnUnlockedPuzzlePart(PuzzlePart part) override;

  Ref<Image> blurredRawImage, questImage;
  Ref<SimplePuzzlePieceBehavior> topPiece, bottomPiece;
  Ref<Node> seam, newBanner;
  int cgId = 0;
};

}  // namespace Corvana::Casual
