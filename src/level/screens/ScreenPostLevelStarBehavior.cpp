#include "level/screens/ScreenPostLevelStarBehavior.h"

#include "engine/base/Preferences.h"
#include "engine/scene/Time.h"
#include "foundation/Game.h"
#include "level/play/LevelPlay.h"
#include "platform/ads/AdManager.h"
#include "platform/analytics/FirebaseHelper.h"
#include "platform/analytics/SingularHelper.h"
#include "wallet/Wallet.h"
#include "wallet/refill/ScreenBuyMoreCoinsBehaviour.h"

namespace Corvana::Casual {

COMPONENT(ScreenPostLevelStarBehavior)

namespace {

constexpr float kFillTop = 119.9f, kFillDistance = 234;

std::string IntervalKey(int starNumber) { return "intervalRV" + std::to_string(starNumber); }
int PurchasesSinceVideo(int starNumber) { return Preferences::GetInt(IntervalKey(starNumber)); }

}  // namespace

void ScreenPostLevelStarBehavior::Describe(Binder& b) {
  using T = ScreenPostLevelStarBehavior;
  FIELDS(T, starNumber, animator, button, fillTransform, hcContainer, rvContainer, textHCSceneNode, textRVSceneNode,
         textCoins);
  OPERATIONS(T, OnClickButton);
}

void ScreenPostLevelStarBehavior::AppearFull() { animator->Play("AppearFull"); }
void ScreenPostLevelStarBehavior::AppearEmpty() { animator->Play("AppearEmpty"); }
void ScreenPostLevelStarBehavior::FadeOutEmptyStar() { animator->Play("FadeOutEmptyStar"); }
void ScreenPostLevelStarBehavior::Hide() { animator->Play("Hidden"); }

// --- The offer and its countdown

// With an interval of 3: twice for gems, then once for a video. With none, always for gems.
bool ScreenPostLevelStarBehavior::MustShowRV(int starNumber, const RemoteConfigStarUnlock& terms) {
  const int interval = terms.GetIntervalRV(starNumber);
  return interval == 1 || (interval > 1 && interval == PurchasesSinceVideo(starNumber) + 1);
}

void ScreenPostLevelStarBehavior::AppearCountdown(Offer newOffer) {
  offer = std::move(newOffer);
  const bool isForVideo = MustShowRV(starNumber, offer->terms);
  rvContainer->SetActive(isForVideo);
  hcContainer->SetActive(!isForVideo);
  textRVSceneNode->text = "1";
  textHCSceneNode->text = std::to_string(offer->terms.GetCostHC(starNumber));
  SetCoins(offer->coins);
  button->SetInteractable(true);
  Button::PlaySound("sfx-buy-missing-star");
  animator->Play("AppearCountdown");
}

void ScreenPostLevelStarBehavior::SetCoins(int coins) {
  if (!offer) return;
  offer->coins = coins;
  textCoins->text = "+" + std::to_string(coins);
}

void ScreenPostLevelStarBehavior::StartCountdown() {
  Button::PlaySound("sfx-buy-missing-star-countdown-start");
  animator->Play("StartCountdown");
  countdownStartTimeStamp = countdownPauseTimeStamp = lastUpdate = Time::Fixed();
}

void ScreenPostLevelStarBehavior::ResumeCountdown() {
  if (!std::exchange(countdownIsPaused, false) || !countdownStartTimeStamp) return;
  *countdownStartTimeStamp += Time::Fixed() - countdownPauseTimeStamp;
}

// It stands still under a pop-up, from where nobody can press it.
void ScreenPostLevelStarBehavior::Update() {
  const double sinceLastUpdate = Time::Fixed() - std::exchange(lastUpdate, Time::Fixed());
  if (!CountdownIsRunning()) return;
  if (Game::Instance().ModalIsVisible()) *countdownStartTimeStamp += sinceLastUpdate;
  const double seconds = Time::Fixed() - *countdownStartTimeStamp;
  if (seconds < offer->terms.countdownTimeSeconds) {
    const auto completed = static_cast<float>(seconds / offer->terms.countdownTimeSeconds);
    fillTransform->SetPosition({fillTransform->Position().x, kFillTop - completed * kFillDistance, 0});
    return;
  }
  Button::PlaySound("sfx-buy-missing-star-disappears");
  FadeOutEmptyStar();
  EndOffer();
}

void ScreenPostLevelStarBehavior::EndOffer() {
  offer.reset();
  button->SetInteractable(false);
}

// --- Buying it

std::string ScreenPostLevelStarBehavior::ItemName() const { return "missingStar" + std::to_string(starNumber) + "nd"; }

void ScreenPostLevelStarBehavior::OnClickButton() {
  if (!offer) return;
  if (!std::exchange(countdownIsPaused, true)) countdownPauseTimeStamp = Time::Fixed();
  if (rvContainer->IsActive()) return WatchVideo();
  if (Purchase()) return;
  const auto tryAgain = WhileAlive(this, [this] {
    if (!Purchase()) ForgetPress();
  });
  ScreenBuyMoreCoinsBehaviour::Open("buy_gems_level", true, tryAgain, true);
}

void ScreenPostLevelStarBehavior::ForgetPress() {
  if (!countdownStartTimeStamp) countdownIsPaused = false;
}

bool ScreenPostLevelStarBehavior::Purchase() {
  if (!offer) return false;
  const int price = offer->terms.GetCostHC(starNumber), level = Game::Instance().LevelPlay()->LevelPosition();
  if (!Game::Instance().Wallet()->Buy(Price::Gems(price), {.softCurrency = offer->coins})) return false;
  FirebaseHelper::LogPlayerWalletEvent(ItemName() + "HC");
  FirebaseHelper::LogSpendVirtualCurrencyEvent(price, ItemName(), "hc", {.level = level});
  FirebaseHelper::LogEarnVirtualCurrencyEvent(1, ItemName(), "star");
  FirebaseHelper::LogEarnVirtualCurrencyEvent(offer->coins, ItemName(), "sc");
  FirebaseHelper::LogMissingStars(level, 1, false, price);
  HandOver(PurchasesSinceVideo(starNumber) + 1);
  return true;
}

void ScreenPostLevelStarBehavior::WatchVideo() {
  Game& game = Game::Instance();
  if (!game.AdManager()->RewardedVideoIsAvailable()) return ForgetPress();
  const auto onFailed = [this] {
    ResumeCountdown();
    FirebaseHelper::LogAdWatchEvent(ItemName(), false, "reward");
  };
  const bool isAskedFor = game.AdManager()->WatchVideo(
      this,
      {.onRewarded = [this] { OnVideoRewarded(); }, .onClosed = [this] { ResumeCountdown(); }, .onFailed = onFailed});
  if (!isAskedFor) return;
  FirebaseHelper::LogSpendVirtualCurrencyEvent(1, ItemName(), "ad", {.level = game.LevelPlay()->LevelPosition()});
}

void ScreenPostLevelStarBehavior::OnVideoRewarded() {
  if (!offer || !Game::Instance().Wallet()->Grant({.softCurrency = offer->coins})) return;
  SingularHelper::LogAdReward(ItemName());
  FirebaseHelper::LogPlayerWalletEvent(ItemName() + "Ad");
  FirebaseHelper::LogAdWatchEvent(ItemName(), true, "reward");
  FirebaseHelper::LogEarnVirtualCurrencyEvent(1, ItemName(), "star");
  FirebaseHelper::LogEarnVirtualCurrencyEvent(offer->coins, ItemName(), "sc");
  FirebaseHelper::LogMissingStars(Game::Instance().LevelPlay()->LevelPosition(), 1, true, 1);
  HandOver(0);
}

void ScreenPostLevelStarBehavior::HandOver(int purchasesSinceVideo) {
  Preferences::SetInt(IntervalKey(starNumber), purchasesSinceVideo);
  Preferences::Flush();
  Button::PlaySound("sfx-buy-missing-star-select");
  const auto onBought = std::move(offer->onBought);
  EndOffer();
  onBought();
}

}  // namespace Corvana::Casual
