// The moves have run out before the goal. The player may continue, with some moves for gems or fewer for a video, or
// give up, which leads to the level-failed screen. This is the older of two screens, and what they have in common.
#pragma once

#include <functional>
#include <string_view>

#include "engine/motion/Animator.h"
#include "foundation/PopUp.h"
#include "level/banners/ObjectiveBehaviour.h"
#include "platform/analytics/FirebaseHelper.h"

namespace Corvana::Casual {

class TopBarBehaviour;

class ScreenOutOfMovesBehaviour : public StagioBaseComponent {
 public:
  virtual void Show();

  void OnClickButtonContinue();
  void OnClickButtonRV();
  virtual void OnClickButtonGiveUp();
  static void Describe(Binder& b);

 protected:
  struct Offer {
    int price = 0, moves = 0, movesForVideo = 0;
  };
  enum class Choice { Pay, WatchVideo, Quit };

  virtual Offer MakeOffer() const;
  virtual FirebaseHelper::Attempt AttemptFor(Choice choice) const;
  virtual void OnContinued(Choice /*choice*/) {}  // the level runs again
  virtual std::string_view TypeOfVideo() const { return "levelReviveSmall"; }
  bool TakesChoice() const { return popUp.IsVisible() && !isAway; }
  void Quit();

  Offer offer;

 private:
  Steplet ShowTopBar();
  bool Purchase();
  Steplet BuyGems(std::function<void()> afterwards);
  void ShowBanner();
  void OnVideoRewarded();
  void Continue(Choice choice);
  void LogRevive(Choice choice) const;
  void Hide();
  Steplet EndLevel();

  Ref<Animator> animator;
  Ref<ObjectiveBehaviour> objective;
  Ref<TopBarBehaviour> topBar;
  Ref<Node> buttonRV;
  Ref<Label> textMoves, textMovesRV, textPrice;
  int buyMovesCost = 100, extraMoves = 5, levelReviveRVReward = 2;

  bool isAway = false;  // the card has made room for the screen that sells gems
  PopUp popUp{*this, {.appearDelay = 0.3, .showSound = "", .hideSound = ""}};
  PopUp ending{*this, PopUpStyle::Lock()};  // from giving up until the level has ended
};

}  // namespace Corvana::Casual
