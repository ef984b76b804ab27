// The competition's pop-up. Without a challenge the player chooses a stake, and an opponent is found; while one runs,
// it shows how that stands, and leads into the next level.
#pragma once

#include "config/RemoteConfigCompetitions.h"
#include "engine/ui/Button.h"
#include "events/competitions/CompetitionStanding.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

class CompetitionAvailableContainer : public StagioBaseComponent {
 public:
  std::function<void()> onMatchmakingStart, onMatchmakingEnd;

  void Setup();
  void OnPlusButtonClick() { ChangeBet(1); }
  void OnMinusButtonClick() { ChangeBet(-1); }
  void OnConfirmBetClick();
  void OnOpponentFound() { ShowOpponentFace(*opponentImage); }  // called by the search's animation
  static void Describe(Binder& b);

 private:
  void ChangeBet(int steps);
  void ShowBet();
  bool CanAffordBet() const;
  Steplet StartSelectionAnimation();

  Ref<Label> opponentDescription, rewardAmount, betAmount;
  Ref<Node> coverPanel;
  Ref<Image> currencyRewardImage, currencyBetImage, opponentImage;
  Ref<Animator> matchmakingAnim;
  Ref<Button> plusButton, minusButton, confirmButton;
  std::optional<CompetitionSettings> settings;
  int currentBetSelected = 0;
};

class CompetitionInProgressContainer : public ModalCompetitionBase {
 public:
  std::function<void()> onCompetitionPlay;

  void Setup(bool isNew);
  void OnPlayButtonClick() { onCompetitionPlay(); }
  static void Describe(Binder& b);

 private:
  Ref<class CountDownBehaviour> countDown;
};

class ModalCompetitionBehaviour : public StagioBaseComponent {
 public:
  void Show();
  void Hide() { popUp.Hide(); }
  static void Describe(Binder& b);

 private:
  void Setup(bool isNew);
  void SetClosable(bool isClosable);
  void ShowResult();
  void OnCompetitionPlay();

  Ref<CompetitionAvailableContainer> availableContainer;
  Ref<CompetitionInProgressContainer> inProgressContainer;
  Ref<Node> closeButton;
  PopUp popUp{*this, {.afterwards = PopUp::Afterwards::Deactivate}};
};

}  // namespace Corvana::Casual
