// How a duel has ended, "screenYouWonAndLost": the two sides against each other, the stars, and then what a win has
// brought. It is the player's already; the counters only show it.
#pragma once

#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "foundation/PopUp.h"
#include "online/social/ProfilePictureBehaviour.h"

namespace Corvana::Casual {

class ScreenLevelFinishBehaviour : public StagioBaseComponent {
 public:
  void Show(bool localPlayerIsWinner);
  void OnClickButtonOK();  // home
  static void Describe(Binder& b);

 private:
  void ShowSides(bool localPlayerIsWinner);
  Steplet ShowStars(bool localPlayerIsWinner);
  Steplet CountUp();

  Ref<Animator> animator, starsAnimator, playerRankAnimator, playerCoinsAnimator;
  Ref<Label> textLocalScore, textRemoteScore, localTextName, localTextRank, localTextRankWin, localTextRankLose;
  Ref<Label> localTextCoins, remoteTextName, remoteTextRank;
  Ref<ProfilePictureBehaviour> localAvatar, remoteAvatar;
  Ref<Node> localBoosterLost;
  Ref<Image> localBoosterLostImage;
  PopUp popUp{*this, {.appear = "", .showSound = ""}};
};

}  // namespace Corvana::Casual
