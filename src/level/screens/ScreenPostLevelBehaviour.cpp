#include "level/screens/ScreenPostLevelBehaviour.h"

#include <algorithm>

#include "config/RemoteConfigRewards.h"
#include "config/SegmentationManager.h"
#include "data/levels/LevelAttemptCounter.h"
#include "engine/scene/Names.h"
#include "engine/scene/Time.h"
#include "foundation/Game.h"
#include "level/play/LevelPlay.h"
#include "platform/ads/AdManager.h"
#include "platform/analytics/FirebaseHelper.h"
#include "platform/analytics/SingularHelper.h"
#include "wallet/ScreenOutOfLivesBehaviour.h"

namespace Corvana::Casual {

COMPONENT(ScreenPostLevelBehaviour)

namespace {

constexpr int kStars = 3;

void PlaySound(std::string_view sound, float delay = 0) {
  if (IAudioEngine* audio = Game::Instance().AudioEngine()) audio->PlaySoundAndForget(sound, 1, {}, delay);
}

void LogWin(int position, const LevelReward& reward) {
  Game& game = Game::Instance();
  if (IFirebaseEngine* analytics = game.FirebaseEngine()) {
    analytics->SetUserProperty("finished_levels", std::to_string(game.LocalPlayer()->Level()));
  }
  SingularHelper::LogLevelCompleted(std::to_string(position));
  FirebaseHelper::LogPlayerWalletEvent("levelAfter");
  if (reward.gems == 0) return;
  FirebaseHelper::LogPlayerWalletEvent("hardLevelBonus");
  FirebaseHelper::LogEarnVirtualCurrencyEvent(reward.gems, "hardLevelBonus", "hc", {.level = position});
}

}  // namespace

void ScreenPostLevelBehaviour::Describe(Binder& b) {
  using T = ScreenPostLevelBehaviour;
  b.Field("starsAnimator", &T::starsAnimator);
  b.Field("bonusReward", &T::bonusReward);
  b.Field("indicatorSoftCurrency", &T::indicatorSoftCurrency);
  b.Field("indicatorGems", &T::indicatorGems);
  b.Field("hardLevelAnimator", &T::hardLevelAnimator);
  b.Field("footerAnimator", &T::footerAnimator);
  b.Field("title", &T::title);
  b.Field("hardTitle", &T::hardTitle);
  b.Field("rewardAmount", &T::rewardAmount);
  b.Field("textHardLevelGemsReward", &T::textHardLevelGemsReward);
  b.Field("hardLevelLook", &T::hardLevelLook);
  b.Field("buttonPlay", &T::buttonPlay);
  b.Field("confetti", &T::confetti);
  b.Field("pleaseWait", &T::pleaseWait);
  b.Field("hearts", &T::hearts);
  b.Field("star1", &T::star1);
  b.Field("star2", &T::star2);
  b.Field("star3", &T::star3);
  b.Field("flyingSoftCurrency1", &T::flyingSoftCurrency1);
  b.Field("flyingSoftCurrency2", &T::flyingSoftCurrency2);
  b.Field("flyingSoftCurrency3", &T::flyingSoftCurrency3);
  b.Field("flyingGems", &T::flyingGems);
  b.Field("person", &T::person);
  b.Field("beforeStarsDelay", &T::beforeStarsDelay);
  b.Field("betweenStarsDelay", &T::betweenStarsDelay);
  b.Field("beforeFooterDelay", &T::beforeFooterDelay);
  b.Operation("OnClickButtonPlayNext", &T::OnClickButtonPlayNext);
  b.Operation("OnClickButtonHome", &T::OnClickButtonHome);
  b.Operation("OnClickScreen", &T::OnClickScreen);
}

void ScreenPostLevelBehaviour::Show() {
  if (Owner().IsActive()) return;
  const LevelPlay& level = *Game::Instance().LevelPlay();
  reward = level.Reward();
  next = GameSparksChallenge::ForNextLevel();

  Game::Instance().SegmentationManager()->OnLevelAttemptFinished(true);
  popUp.Show([this] { OnBackButton(); });
  ShowTitle(level.LevelPosition(), level.LevelVersion()->IsHardLevel());
  ShowBalances();
  StartSteplet(FinishSequence());
}

void ScreenPostLevelBehaviour::ShowTitle(int levelPosition, bool isHardLevel) {
  ILocalizationEngine& texts = *Game::Instance().LocalizationEngine();
  Label& shown = isHardLevel ? *hardTitle : *title;
  shown.text = texts.Get(isHardLevel ? "hardLevel" : "level") + " " + std::to_string(levelPosition);
  hardLevelLook->SetActive(isHardLevel);
  indicatorGems->Owner().SetActive(isHardLevel);
}

// As they were before the win: what it brought is still to fly there.
void ScreenPostLevelBehaviour::ShowBalances() {
  const GameSparksPlayer& player = *Game::Instance().LocalPlayer();
  indicatorSoftCurrency->Show(player.SoftCurrency() - reward.SoftCurrency());
  indicatorGems->Show(player.Coins() - reward.gems);
}

// --- The show -------------------------------------------------------------------------------------------------------

Steplet ScreenPostLevelBehaviour::FinishSequence() {
  co_await Rest(beforeStarsDelay);
  co_await ShowInterstitial();
  if (reward.gems > 0) co_await ClaimGems();
  for (int star = 1; star <= kStars; ++star) {
    ShowStar(star);
    co_await Rest(ScreenPostLevelStarBehavior::kLandsAfter);
    if (star <= reward.stars) LandStar(star);
    co_await Rest(star <= reward.stars ? betweenStarsDelay - ScreenPostLevelStarBehavior::kLandsAfter : 0.1f);
  }
  co_await Rest(0.35f);
  for (int star = 1; star <= kStars; ++star) {
    CollectStar(star);
    co_await Rest(0.22f);
  }
  co_await Rest(beforeFooterDelay);
  ShowFooter();
}

// A player who is offered a video for more coins isn't shown an interstitial as well.
Steplet ScreenPostLevelBehaviour::ShowInterstitial() {
  AdManager& ads = *Game::Instance().AdManager();
  const RemoteConfigDoubleSoftCurrency bonus;
  if (bonus.DoubleSCActive() && bonus.ignoreInterstitials) co_return ads.LoadInterstitial();
  co_await ads.ShowInterstitialIfDue({.levelAttemptSucceeded = true, .pleaseWait = pleaseWait, .waitSeconds = 0.75});
}

Steplet ScreenPostLevelBehaviour::Rest(float seconds) {
  constexpr double kHurriedSeconds = 0.07;
  const double start = Time::Now();
  co_await Until([this, start, seconds] {
    const double rested = Time::Now() - start;
    return rested >= seconds || (isHurried && rested >= kHurriedSeconds);
  });
}

Steplet ScreenPostLevelBehaviour::ClaimGems() {
  textHardLevelGemsReward->text = "+" + std::to_string(reward.gems);
  hardLevelAnimator->Play("Appear");
  co_await Rest(0.9f);
  hardLevelAnimator->Play("Emit");
  indicatorGems->Receive(*flyingGems, hardLevelAnimator->Owner().WorldPosition(), reward.gems);
  co_await Rest(0.9f);
  hardLevelAnimator->Play("Disappear");
  co_await Rest(0.2f);
}

ScreenPostLevelStarBehavior& ScreenPostLevelBehaviour::Star(int starNumber) const {
  return *std::array{star1, star2, star3}[static_cast<size_t>(starNumber - 1)];
}

void ScreenPostLevelBehaviour::ShowStar(int starNumber) {
  ScreenPostLevelStarBehavior& star = Star(starNumber);
  star.Owner().ToFront();  // it falls past the others
  person->LookAt(star.Owner().WorldPosition());
  if (starNumber > reward.stars) return star.AppearEmpty();
  star.AppearFull();
  PlaySound("sfx-win-heart-" + std::to_string(starNumber), isHurried ? 0 : ScreenPostLevelStarBehavior::kLandsAfter);
}

void ScreenPostLevelBehaviour::LandStar(int starNumber) {
  softCurrencyLanded += reward.SoftCurrencyOfStar(starNumber);
  rewardAmount->text = std::to_string(softCurrencyLanded);
  bonusReward->PlayFromStart("Bump");
  starsAnimator->PlayFromStart("Shake" + std::to_string(starNumber));
  person->Feel(starNumber == 1 ? "surprised" : "laughing", starNumber == kStars ? 2.2f : 0.9f);
  if (starNumber < kStars) return;
  confetti->SetActive(true);
  hearts->SetActive(true);
}

void ScreenPostLevelBehaviour::CollectStar(int starNumber) {
  if (starNumber > reward.stars) {
    PlaySound("sfx-win-heart-disappears");
    return Star(starNumber).FadeOutEmptyStar();
  }
  const size_t star = static_cast<size_t>(starNumber - 1);
  FlyingRewardBehaviour& flight = *std::array{flyingSoftCurrency1, flyingSoftCurrency2, flyingSoftCurrency3}[star];
  indicatorSoftCurrency->Receive(flight, rewardAmount->Owner().WorldPosition(), reward.SoftCurrencyOfStar(starNumber));
}

void ScreenPostLevelBehaviour::ShowFooter() {
  PlaySound("sfx-ingame-level-won-giggle");
  const bool hasNext = next && next->levelPosition != Game::Instance().LevelPlay()->LevelPosition();
  buttonPlay->SetActive(hasNext);
  footerAnimator->Play("Appear");
  footerIsShown = true;
}

// --- Leaving --------------------------------------------------------------------------------------------------------

void ScreenPostLevelBehaviour::OnBackButton() {
  if (footerIsShown) {
    OnClickButtonHome();
  } else {
    isHurried = true;
  }
}

void ScreenPostLevelBehaviour::OnClickButtonPlayNext() {
  if (!MayLeave()) return;
  if (!ScreenOutOfLivesBehaviour::MayPlay()) return ScreenOutOfLivesBehaviour::Open(nullptr);
  LeaveMatch(next);
}

void ScreenPostLevelBehaviour::OnClickButtonHome() {
  if (MayLeave()) LeaveMatch(nullptr);
}

// Once: the buttons stay in sight while the loading screen covers them.
bool ScreenPostLevelBehaviour::MayLeave() const { return footerIsShown && popUp.IsVisible(); }

void ScreenPostLevelBehaviour::LeaveMatch(std::shared_ptr<GameSparksChallenge> nextChallenge) {
  popUp.Leave();
  Game& game = Game::Instance();
  LogWin(game.LevelPlay()->LevelPosition(), reward);
  LevelAttemptCounter::Clear(game.LevelPlay()->LevelPosition());
  game.LocalPlayer()->SetLevelAttempt(0);
  game.LocalPlayer()->Save();

  LevelLoader& loader = game.LevelPlay()->Loader();
  loader.isReloading = nextChallenge != nullptr;
  loader.isReloadingChallenge = std::move(nextChallenge);
  loader.Unload();
}

}  // namespace Corvana::Casual
