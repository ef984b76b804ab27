// The reward for a won level, as one long show: an interstitial if one is due, the gems of a hard level, the stars one
// after the other, the season pass's multiplier, the offer of a coin bonus, the coins' flight to their counter, the
// offer of a missing star, and the footer, which leads to the next level or home.
//
//   level.screens.postLevel->Show();     // once, when the win is recorded
//
// All that flies was paid and saved before, with the win or with its purchase: a player who leaves early, or whose
// phone does, misses only the show.
#pragma once

#include <memory>

#include "engine/ui/CanvasGroup.h"
#include "foundation/FlyingRewardBehaviour.h"
#include "foundation/PopUp.h"
#include "level/header/HeaderPersonBehaviour.h"
#include "level/screens/CoinBonusBehaviour.h"
#include "level/screens/ICompetitionSection.h"
#include "level/screens/ScreenPostLevelStarBehavior.h"
#include "wallet/Counters.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual {

class ButtonPlayLevelBehaviour;
class GameSparksChallenge;

class ScreenPostLevelBehaviour : public StagioBaseComponent {
 public:
  void Show();
  void DelayedShow();  // after showDelay
  void OnClickButtonPlayNext();
  void OnClickButtonHome();

  static void Describe(Binder& b);

 private:
  Steplet ShowLater();
  Steplet DelayedFinishSequence();
  void ShowCounters();
  Steplet ShowInterstitial();
  Steplet ClaimGems();
  Steplet ShowStars();
  void ShowStar(int starNumber);  // 1 to 3, here and below
  Steplet LandStar(int starNumber);
  Steplet ShowPassMultiplier();
  Steplet HideMultiplier();
  void OnBonusChosen(const LevelReward& withBonus);

  Steplet CollectStars();
  void ConvertStar(int starNumber);
  void OnStarBought(int starNumber);
  void FlyCoinsOfStar(int starNumber);
  Steplet AfterCollecting();
  void ShowUnlockedGirl();
  Steplet DelayedShowFooter();
  Steplet AskPlayer();
  Steplet ShowCompetition();

  void OnBackButtonPressed();
  bool MayLeave() const;
  void ExitScreen(std::shared_ptr<GameSparksChallenge> nextChallenge);  // none: home

  ScreenPostLevelStarBehavior& Star(int starNumber) const { return *stars.at(static_cast<size_t>(starNumber - 1)); }
  bool IsForSale(int starNumber) const { return starUnlock.enabled && starNumber == reward.stars + 1; }

  Ref<class ScreenGirlJustUnlockedBehaviour> screenGirlJustUnlockedBehaviour;
  Ref<class NpcUnlockedNotificationBehaviour> npcUnlockedNotification;
  Ref<ICompetitionSection> competitionSection;
  Ref<CanvasGroup> topBar;
  Ref<Label> title, hardTitle, textHardLevelGemsReward, textMultiplier;
  Ref<Node> hardLevelLook, buttonPlay, confetti, hearts, pleaseWait, coinsTarget, gemsTarget;
  Ref<Animator> starsAnimator, hardLevelAnimator, multiplierAnimator, footerAnimator;
  Ref<Animator> indicatorCoinsAnimator, indicatorGemsAnimator;
  Ref<BalanceCounter> buttonAddSoftCurrencyBehaviour, buttonAddCoinsBehaviour;  // the coins and the gems
  std::vector<Ref<ScreenPostLevelStarBehavior>> stars;
  std::vector<Ref<FlyingRewardBehaviour>> flyingCoins;  // one for each star
  Ref<FlyingRewardBehaviour> flyingGems;
  Ref<CoinBonusBehaviour> coinBonus;
  Ref<ButtonPlayLevelBehaviour> buttonPlayLevelBehaviour;
  Ref<HeaderPersonBehaviour> person;
  float showDelay = 0, beforeStarsDelay = 2.5f, betweenStarsDelay = 0.35f, beforeFooterDelay = 0.2f;
  float LoadingAnimationBeforeAdDuration = 0.75f;

  RemoteConfigStarUnlock starUnlock;
  LevelReward reward;
  std::shared_ptr<Incoming> incomingCoins, incomingGems;  // paid, and not yet on the counters
  bool wasShown = false, starIsBought = false, hasAdsBeingDisplayed = false, footerIsShown = false;
  PopUp popUp{*this, {.isModal = false, .showSound = ""}};
};

}  // namespace Corvana::Casual
