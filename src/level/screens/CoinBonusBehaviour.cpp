#include "level/screens/CoinBonusBehaviour.h"

#include <charconv>
#include <cmath>

#include "data/player/GameSparksPlayer.h"
#include "foundation/Game.h"
#include "platform/ads/AdManager.h"
#include "platform/analytics/FirebaseHelper.h"
#include "platform/analytics/SingularHelper.h"
#include "wallet/Wallet.h"
#include "wallet/refill/ScreenBuyMoreCoinsBehaviour.h"

namespace Corvana::Casual {

COMPONENT(CoinBonusBehaviour)

void CoinBonusBehaviour::Describe(Binder& b) {
  using T = CoinBonusBehaviour;
  FIELDS(T, bonusButtonsAnimator, bonusButtonRv, bonusButtonRVMultiplierText, bonusButtonGems, bonusButtonGemsText,
         bonusButtonGemsMultiplierText, bonusReward, rewardAmount, bonusGradient, bonusFlyingAnim,
         animationMultiplierTexts);
  OPERATIONS(T, OnBonusRVButtonClick, OnBuyBonusButtonClick, OnNoBonusButtonClick);
}

std::string CoinBonusBehaviour::MultiplierText(float multiplier) {
  char digits[32];
  return {digits, std::to_chars(std::begin(digits), std::end(digits), multiplier).ptr};
}

bool CoinBonusBehaviour::IsOffered() const {
  return CostsGems() || (config.DoubleSCActive() && Game::Instance().AdManager()->IsOffered(CappedVideo::DoubledCoins));
}

void CoinBonusBehaviour::ShowBonusOptions(const LevelReward& levelReward,
                                          std::function<void(const LevelReward&)> onChosen) {
  reward = levelReward;
  onChosenCallback = std::move(onChosen);
  const std::string multiplier = MultiplierText(std::nearbyint(config.doubleSCMultiplier * 10) / 10);
  bonusButtonRVMultiplierText->text = bonusButtonGemsMultiplierText->text = multiplier + "X";
  for (const Ref<Label>& text : animationMultiplierTexts) text->text = "X" + multiplier;
  bonusButtonGemsText->text = std::to_string(config.cost);
  bonusButtonRv->SetActive(!CostsGems());
  bonusButtonGems->SetActive(CostsGems());
  rewardAmount->text = std::to_string(reward.BaseCoins());
  bonusReward->Play("Appear");
  StartSteplet(ShowButtons());
}

// A press that comes to nothing doesn't stop this: without the last button there might be no way on.
Steplet CoinBonusBehaviour::ShowButtons() {
  co_await Seconds(1);
  if (onChosenCallback) bonusButtonsAnimator->Play(CostsGems() ? "ShowHC" : "ShowAds");
  co_await Seconds(1);
  if (onChosenCallback) bonusButtonsAnimator->Play("ShowNoAds");
}

void CoinBonusBehaviour::OnBonusRVButtonClick() {
  if (!onChosenCallback) return;
  Game::Instance().AdManager()->WatchVideo(this,
                                           {.kind = CappedVideo::DoubledCoins, .onRewarded = [this] { Purchase(0); }});
}

void CoinBonusBehaviour::OnBuyBonusButtonClick() {
  if (!onChosenCallback || Purchase(config.cost)) return;
  ScreenBuyMoreCoinsBehaviour::Open("buy_gems_album", true, WhileAlive(this, [this] { Purchase(config.cost); }), true);
}

void CoinBonusBehaviour::OnNoBonusButtonClick() {
  if (onChosenCallback) Close();
}

bool CoinBonusBehaviour::Purchase(int gems) {
  constexpr std::string_view kItem = "Double_sc";
  Game& game = Game::Instance();
  LevelReward multiplied = reward;
  multiplied.bonusMultiplier = config.doubleSCMultiplier;
  const Crate more{.softCurrency = multiplied.Coins() - reward.Coins()};
  if (!onChosenCallback || !game.Wallet()->Buy(Price::Gems(gems), more)) return false;
  reward = multiplied;

  FirebaseHelper::LogSpendVirtualCurrencyEvent(CostsGems() ? gems : 1, kItem, CostsGems() ? "hc" : "ad",
                                               {.level = game.LocalPlayer()->Level()});
  FirebaseHelper::LogEarnVirtualCurrencyEvent(more.softCurrency, kItem, "sc");
  FirebaseHelper::LogPlayerWalletEvent(kItem);
  SingularHelper::LogAdReward(kItem);

  bonusGradient->SetActive(true);
  bonusFlyingAnim->speed = 0.7f;
  bonusFlyingAnim->Play("Show");
  Close();
  return true;
}

void CoinBonusBehaviour::Close() {
  bonusButtonsAnimator->Play("Hide");
  bonusReward->Play("Disappear");
  std::exchange(onChosenCallback, nullptr)(reward);
}

}  // namespace Corvana::Casual
