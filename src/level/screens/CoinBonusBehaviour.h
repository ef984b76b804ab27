// The post-level screen's offer to multiply the level's coins: for a video, or else for gems. Remote configuration says
// whether there is one, and which. The player chooses once; what the bonus adds is paid and saved with the choice.
#pragma once

#include <functional>

#include "config/RemoteConfigRewards.h"
#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "foundation/StagioBaseComponent.h"
#include "level/play/LevelReward.h"

namespace Corvana::Casual {

class CoinBonusBehaviour : public StagioBaseComponent {
 public:
  bool IsOffered() const;
  bool CostsGems() const { return config.DoubleSCActive() && !config.rvActiveDoubleSC; }
  bool ReplacesInterstitial() const { return config.DoubleSCActive() && config.ignoreInterstitials; }

  // The callback gets the reward as it is after the choice.
  void ShowBonusOptions(const LevelReward& levelReward, std::function<void(const LevelReward&)> onChosen);
  void OnBonusRVButtonClick();
  void OnBuyBonusButtonClick();
  void OnNoBonusButtonClick();

  static std::string MultiplierText(float multiplier);  // "2.5", "3"
  static void Describe(Binder& b);

 private:
  Steplet ShowButtons();
  bool Purchase(int gems);  // 0 after a video. False for a player who can't afford it, or has chosen already.
  void Close();

  Ref<Animator> bonusButtonsAnimator, bonusReward, bonusFlyingAnim;
  Ref<Node> bonusButtonRv, bonusButtonGems, bonusGradient;
  Ref<Label> rewardAmount, bonusButtonGemsText, bonusButtonRVMultiplierText, bonusButtonGemsMultiplierText;
  std::vector<Ref<Label>> animationMultiplierTexts;

  RemoteConfigDoubleSoftCurrency config;
  LevelReward reward;
  std::function<void(const LevelReward&)> onChosenCallback;  // until the player has chosen
};

}  // namespace Corvana::Casual
