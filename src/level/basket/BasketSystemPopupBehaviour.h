#pragma once

#include <vector>

#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "foundation/PopUp.h"
#include "level/basket/BasketSystemManager.h"
#include "online/CountDownBehaviour.h"

namespace Corvana::Casual {

// One of the day's rewards. Its animator's "Shine" says that it can be claimed, "Claim" that it was.
class BasketSystemRewardItemHandler : public StagioBaseComponent {
 public:
  void Draw(int newRewardId);
  void TryClaimReward();
  static void Describe(Binder& b);

 private:
  Ref<Label> label, amount;
  Ref<Animator> animator;
  int rewardId = 0;
};

// The basket's day: how far the player is, and what that pays.
class BasketSystemPopupBehaviour : public StagioBaseComponent {
 public:
  void Show();
  void Hide() { popUp.Hide(); }
  void OnClaimButtonPressed();

  void Created();
  static void Describe(Binder& b);

 private:
  void Draw();
  static float Progress(const PlayerBasketSystemData& data);

  Ref<CountDownBehaviour> countdown;
  Ref<Image> progressBar;
  Ref<Label> textLabel;
  std::vector<Ref<BasketSystemRewardItemHandler>> rewards;
  Ref<Button> claimButton;
  PopUp popUp{*this, {.afterwards = PopUp::Afterwards::Deactivate}};
};

}  // namespace Corvana::Casual
