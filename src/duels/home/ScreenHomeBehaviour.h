// The interface over the arenas: the play button with the player's next level, and the crate into which the stars of
// the last result fly. It fills a tab of the main interface that no button leads to.
#pragma once

#include <array>

#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "foundation/ITabScreen.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

class ScreenHomeBehaviour : public StagioBaseComponent, public ITabScreen {
 public:
  void ShowTab(bool instantly) override;
  void HideTab(bool instantly) override;
  void Show() { animator->SetTrigger("Appear"); }
  void ShowInstantly() { animator->SetTrigger("VisibleInstant"); }
  void Hide() { animator->SetTrigger("Disappear"); }
  void HideInstantly();

  void ShowPlayButton();  // these two are called by the screen's animation
  void HidePlayButton();
  void OnClickButtonPlay();

  void ShowNewScenery();           // of an arena that was just unlocked, in place of the one before
  void FinishUnlockArena();        // called by the screen that tells of it
  void StartDelayedRewardStars();  // those of the level that was just finished fly into the crate

  void Created();
  void Enabled();
  void Destroyed();
  static void Describe(Binder& b);

 private:
  static constexpr int kMostStars = 3;
  class ButtonPlayLevelBehaviour& PlayButton() const;
  void Draw();
  void TakePlaces(bool taken);
  static Node& MakeScenery(int arenaId);

  Steplet DisablePlayButtonLater();
  Steplet IncreaseLevel();
  Steplet RewardStars();
  Steplet DeliverStars(int count);
  void Fly(Node& star);

  Ref<Animator> animator, playButtonAnimator, starsAnimator;
  Ref<class ButtonStarCrateBehaviour> buttonStarCrate;
  Ref<Label> textPlayButton;
  Ref<Node> star1, star2, star3;
  Ref<Node> arenaSceneNode, previousArenaSceneNode;
  bool hasPlaces = false;
  PopUp lock{*this, PopUpStyle::Lock()};
};

}  // namespace Corvana::Casual
