#pragma once

#include <functional>
#include <vector>

#include "wallet/Counters.h"

namespace Corvana::Casual {

// The player wants to play and has no life: all of them for gems, one for a video, or offers of unlimited lives; and
// the time until the next one grows back.
class ScreenOutOfLivesBehaviour : public StagioBaseComponent {
 public:
  // Every button that starts a level asks first. A new player's first level needs no life.
  static bool MayPlay();
  static void Open(
      std::function<void()> whenClosed);  // a moment later; called once, whether there are lives now or not

  void ShowDelayed(std::function<void()> newCallback);
  void Show(std::function<void()> newCallback);
  bool IsVisible() const { return popUp.IsVisible(); }

  void OnClickButtonContinue();  // buys them
  void OnClickButtonRV();
  void OnClickButtonCoins();
  void OnClickButtonClose();
  void Update();
  static void Describe(Binder& b);

 private:
  Steplet ShowLater(std::function<void()> newCallback);
  void ShowOffers();
  void StartCountdown();
  void BuyLives();
  void OnVideoRewarded();
  void SetBuyingGems(bool isBuying);
  Steplet BuyGems(bool thenBuyLives);
  void ShowModalAgain();
  void Hide();

  Ref<Animator> modal;
  Ref<Label> livesCountText, priceText;
  Ref<CountDownBehaviour> countDown;
  Ref<Node> countDownLine, buyLivesButton, videoButton;
  std::vector<Ref<class EnergyOfferHC_SCBehaviour>> energyOffers;
  Ref<class OfferEnergyRVBehaviour> energyVideoOffer;
  Ref<TopBarBehaviour> topBar;
  int buyLivesCost = 250, energyRVReward = 1;

  std::function<void()> callback;
  bool isBuyingGems = false;
  PopUp opening{*this, PopUpStyle::Lock()};  // for the moment before it shows
  PopUp popUp{*this, {.hideSeconds = 0.33}};
};

}  // namespace Corvana::Casual
