// The reward for a won level: the stars land one after the other, and their coins fly to the counter. Then the player
// goes on to the next level, or home. A tap hurries it all.
//
//   level.screens.postLevel->Show();     // once, when the win is recorded
//
// It leaves the level by itself. All that it shows was paid and saved with the win: a player who leaves early, or whose
// phone does, misses only the show.
#pragma once

#include <memory>

#include "engine/motion/Animator.h"
#include "foundation/PopUp.h"
#include "level/header/HeaderPersonBehaviour.h"
#include "level/play/LevelReward.h"
#include "level/screens/RewardCounterBehaviour.h"
#include "level/screens/ScreenPostLevelStarBehavior.h"

namespace Corvana::Casual {

class GameSparksChallenge;

class ScreenPostLevelBehaviour : public StagioBaseComponent {
 public:
  void Show();
  void OnClickButtonPlayNext();
  void OnClickButtonHome();
  void OnClickScreen() { isHurried = true; }

  static void Describe(Binder& b);

 private:
  void ShowTitle(int levelPosition, bool isHardLevel);
  void ShowBalances();
  Steplet FinishSequence();
  Steplet ShowInterstitial();
  Steplet Rest(float seconds);  // or as good as none, if the player is in a hurry
  Steplet ClaimGems();
  ScreenPostLevelStarBehavior& Star(int starNumber) const;  // 1 to 3, here and below
  void ShowStar(int starNumber);
  void LandStar(int starNumber);
  void CollectStar(int starNumber);
  void ShowFooter();
  void OnBackButton();
  bool MayLeave() const;
  void LeaveMatch(std::shared_ptr<GameSparksChallenge> nextChallenge);  // none: home

  Ref<Animator> starsAnimator, bonusReward, hardLevelAnimator, footerAnimator;
  Ref<Label> title, hardTitle, rewardAmount, textHardLevelGemsReward;
  Ref<Node> hardLevelLook, buttonPlay, confetti, hearts, pleaseWait;
  Ref<RewardCounterBehaviour> indicatorSoftCurrency, indicatorGems;
  Ref<ScreenPostLevelStarBehavior> star1, star2, star3;
  Ref<FlyingRewardBehaviour> flyingSoftCurrency1, flyingSoftCurrency2, flyingSoftCurrency3, flyingGems;
  Ref<HeaderPersonBehaviour> person;
  float beforeStarsDelay = 0.55f, betweenStarsDelay = 0.5f, beforeFooterDelay = 0.45f;

  LevelReward reward;
  int softCurrencyLanded = 0;  // with the stars so far
  std::shared_ptr<GameSparksChallenge> next;
  bool isHurried = false;
  bool footerIsShown = false;
  PopUp popUp{*this, {.showSound = ""}};
};

}  // namespace Corvana::Casual
