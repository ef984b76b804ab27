#include "level/screens/ScreenOutOfMovesBehaviour.h"

#include "engine/ui/Button.h"
#include "foundation/Game.h"
#include "level/play/LevelAnalytics.h"
#include "level/play/LevelMetrics.h"
#include "level/play/LevelPlay.h"
#include "level/screens/ScreenLevelFailedBehaviour.h"
#include "platform/ads/AdManager.h"
#include "platform/analytics/SingularHelper.h"
#include "wallet/Counters.h"
#include "wallet/Wallet.h"
#include "wallet/refill/ScreenBuyMoreCoinsBehaviour.h"

namespace Corvana::Casual {

COMPONENT(ScreenOutOfMovesBehaviour)

namespace {
constexpr double kCardLeavesSeconds = 0.33;
constexpr std::string_view kReviveVideo = "levelReviveSmall";
}  // namespace

void ScreenOutOfMovesBehaviour::Describe(Binder& b) {
  using T = ScreenOutOfMovesBehaviour;
  FIELDS(T, animator, objective, topBar, buttonRV, textMoves, textMovesRV, textPrice, buyMovesCost, extraMoves,
         levelReviveRVReward);
  OPERATIONS(T, OnClickButtonContinue, OnClickButtonRV, OnClickButtonGiveUp);
}

void ScreenOutOfMovesBehaviour::Show() {
  if (!popUp.Show([this] {
        if (!Button::MomentIsCalm()) return;
        if (TakesChoice()) Button::PlaySound("sfx-button-cancel");
        OnClickButtonGiveUp();
      })) {
    return;
  }
  const LevelPlay& level = *Game::Instance().LevelPlay();
  isAway = false;
  offer = MakeOffer();
  textMoves->text = "+" + std::to_string(offer.moves);
  textMovesRV->Say("extraMovesForVideo", std::to_string(offer.movesForVideo));
  textPrice->text = std::to_string(offer.price);
  buttonRV->SetActive(Game::Instance().AdManager()->IsOffered(CappedVideo::LevelRevive));
  objective->ShowRemaining(*level.LevelVersion());
  LevelMetrics::OutOfMoves(level.LevelPosition(), level.playerBoughtExtraMoves);
  popUp.Run(ShowTopBar());
}

ScreenOutOfMovesBehaviour::Offer ScreenOutOfMovesBehaviour::MakeOffer() const {
  const int paid = Game::Instance().LevelPlay()->PaidContinues();
  return {.price = buyMovesCost * (paid + 1), .moves = extraMoves, .movesForVideo = levelReviveRVReward};
}

Steplet ScreenOutOfMovesBehaviour::ShowTopBar() {
  co_await Seconds(popUp.style.appearDelay);
  topBar->Owner().SetActive(true);
  topBar->Show([this] {
    if (TakesChoice()) popUp.Run(BuyGems([this] { ShowBanner(); }));
  });
}

void ScreenOutOfMovesBehaviour::Hide() {
  topBar->Hide();
  popUp.Hide();
}

// --- For gems

void ScreenOutOfMovesBehaviour::OnClickButtonContinue() {
  if (!TakesChoice() || Purchase()) return;
  popUp.Run(BuyGems([this] {
    if (!Purchase()) ShowBanner();
  }));
}

bool ScreenOutOfMovesBehaviour::Purchase() {
  Game& game = Game::Instance();
  if (!game.Wallet()->Buy(Price::Gems(offer.price), {})) return false;
  Continue(Choice::Pay);
  SingularHelper::LogSpentCreditsEvent("hc", offer.price, game.Wallet()->Gems());
  LevelMetrics::MovesBought(offer.price, game.LevelPlay()->playerBoughtExtraMoves);
  return true;
}

Steplet ScreenOutOfMovesBehaviour::BuyGems(std::function<void()> afterwards) {
  isAway = true;
  animator->Play("HideBanner");
  co_await Seconds(kCardLeavesSeconds);
  ScreenBuyMoreCoinsBehaviour::Open("buy_gems_level", true, popUp.WhileVisible(std::move(afterwards)), false);
}

void ScreenOutOfMovesBehaviour::ShowBanner() {
  isAway = false;
  animator->Play("ShowBanner");
}

// --- For a video

void ScreenOutOfMovesBehaviour::OnClickButtonRV() {
  AdManager& ads = *Game::Instance().AdManager();
  if (!TakesChoice() || !ads.RewardedVideoIsAvailable()) return;
  ads.WatchVideo(this, {.kind = CappedVideo::LevelRevive,
                        .onRewarded = popUp.WhileVisible([this] { OnVideoRewarded(); }),
                        .onFailed = [] { FirebaseHelper::LogAdWatchEvent(kReviveVideo, false, "reward"); }});
}

void ScreenOutOfMovesBehaviour::OnVideoRewarded() {
  Continue(Choice::WatchVideo);
  FirebaseHelper::LogAdWatchEvent(TypeOfVideo(), true, "reward");
  SingularHelper::LogAdReward(kReviveVideo);
}

// --- Playing on, or not

void ScreenOutOfMovesBehaviour::Continue(Choice choice) {
  LevelPlay& level = *Game::Instance().LevelPlay();
  const bool isPaid = choice == Choice::Pay;
  ++level.playerBoughtExtraMoves;
  if (!isPaid) ++level.playerRvExtraMoves;
  if (isPaid) LogRevive(choice);  // before its moves count as left, unlike the video's
  Hide();
  level.SetMovesPerTurn(level.MovesPerTurn() + std::max(isPaid ? offer.moves : offer.movesForVideo, 1));
  level.StartTurn();
  if (!isPaid) LogRevive(choice);
  OnContinued(choice);
}

void ScreenOutOfMovesBehaviour::OnClickButtonGiveUp() {
  if (TakesChoice()) Quit();
}

void ScreenOutOfMovesBehaviour::Quit() {
  LogRevive(Choice::Quit);
  Hide();
  ending.Show([] {});
  StartSteplet(EndLevel());
}

Steplet ScreenOutOfMovesBehaviour::EndLevel() {
  co_await Seconds(kCardLeavesSeconds);
  ending.Leave();
  LevelPlay& level = *Game::Instance().LevelPlay();
  level.EndGame();
  level.screens.levelFailed->Show();
}

FirebaseHelper::Attempt ScreenOutOfMovesBehaviour::AttemptFor(Choice) const {
  FirebaseHelper::Attempt attempt = LevelAnalytics::RunningAttempt();
  attempt.preLevel = {};  // only the newer screen tells of specials
  return attempt;
}

void ScreenOutOfMovesBehaviour::LogRevive(Choice choice) const {
  const FirebaseHelper::Attempt attempt = AttemptFor(choice);
  if (choice == Choice::Quit) {
    FirebaseHelper::LogLevelReviveEvent("quit", attempt, "");
  } else if (choice == Choice::Pay) {
    FirebaseHelper::LogLevelReviveEvent("continue", attempt, "hc");
    FirebaseHelper::LogSpendVirtualCurrencyEvent(offer.price, "levelRevive", "hc", {.level = attempt.level});
  } else {
    FirebaseHelper::LogLevelReviveEvent("continue", attempt, "rv");
    FirebaseHelper::LogSpendVirtualCurrencyEvent(1, kReviveVideo, "ad", {.level = attempt.level});
  }
}

}  // namespace Corvana::Casual
