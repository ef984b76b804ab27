#include "level/screens/ScreenOutOfMovesNewBehaviour.h"

#include "config/RemoteConfigRewards.h"
#include "engine/base/Log.h"
#include "foundation/Game.h"
#include "level/loading/BuildBoard.h"
#include "level/play/LevelAnalytics.h"
#include "level/play/LevelPlay.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual {

COMPONENT(ScreenOutOfMovesNewBehaviour)

namespace {

constexpr std::string_view kLosingProgressOffer = "Play_on_popup";

bool TurnIsOver(const LevelPlay& level) {
  return level.Phase() == LevelPhase::Stopped || level.Phase() == LevelPhase::WinBonus;
}

// Then no cube belongs to a hit, a booster or a shuffle.
bool BoardIsAtRest(LevelPlay& level) {
  return level.IsPlaying() && !level.BoardProcessor().IsProcessing() && !level.Board().IsLocked();
}

void DropSpecial(LevelPlay& level, CubeSymbol symbol) {
  const PieceWhorl* special = SetSpecialToRandomPosition(level, symbol);
  if (!special) {
    return Log::Error("Can't find a valid position to place the special the user received after reviving the level.");
  }
  Animator* animator = special->SceneNode()->Get<Animator>();
  if (animator && animator->HasState("spawnSpecialAnim")) animator->PlayFromStart("spawnSpecialAnim");
  level.BoardProcessor().SetCubeSymbols();
  level.MoveFinder().SearchAgain();
  level.PlaySound("sfx-cubes-convert-to-specials");
}

}  // namespace

void ScreenOutOfMovesNewBehaviour::Describe(Binder& b) {
  using T = ScreenOutOfMovesNewBehaviour;
  ScreenOutOfMovesBehaviour::Describe(b);
  FIELDS(T, rocketIcon, bombIcon, cloudIcon, defaultHeader, headerBackground, targetArea, buttonQuit, title,
         losingProgress);
  OPERATIONS(T, OnClickQuitButton);
}

void ScreenOutOfMovesNewBehaviour::Show() {
  const int paid = Game::Instance().LevelPlay()->PaidContinues();
  rocketIcon->SetActive(true);
  bombIcon->SetActive(paid >= 1);
  cloudIcon->SetActive(paid >= 2);
  SetLosingProgressState(false);
  ScreenOutOfMovesBehaviour::Show();
}

ScreenOutOfMovesBehaviour::Offer ScreenOutOfMovesNewBehaviour::MakeOffer() const {
  const RemoteConfigLevelRevive revive;
  const int paid = Game::Instance().LevelPlay()->PaidContinues();
  return {.price = revive.bigCost[paid], .moves = revive.bigMoves, .movesForVideo = revive.smallMoves};
}

// --- A continue

void ScreenOutOfMovesNewBehaviour::OnContinued(Choice choice) {
  if (choice == Choice::WatchVideo) return LogLosingProgress("ad");
  Game& game = Game::Instance();
  FirebaseHelper::LogPlayerWalletEvent("levelRevive");
  LogLosingProgress("paid_hc");
  if (isLosingProgressState) {
    FirebaseHelper::LogSpendVirtualCurrencyEvent(offer.price, kLosingProgressOffer, "hc",
                                                 {.level = game.LocalPlayer()->Level() + 1});
  }
  StartSteplet(DropSpecials(game.LevelPlay()->PaidContinues()));
}

// The player may move meanwhile. The lock keeps the turn from ending before what was paid for has come.
Steplet ScreenOutOfMovesNewBehaviour::DropSpecials(int count) {
  LevelPlay& level = *Game::Instance().LevelPlay();
  level.AddLock();
  co_await Seconds(0.33);
  for (const CubeSymbol symbol : std::array{CubeSymbol::Blast, CubeSymbol::Bomb, CubeSymbol::Lightning}) {
    if (count-- == 0) break;
    if (!BoardIsAtRest(level)) co_await Until([&level] { return BoardIsAtRest(level) || TurnIsOver(level); });
    if (TurnIsOver(level)) co_return;  // and its locks with it
    DropSpecial(level, symbol);
    co_await Seconds(0.2);
  }
  if (!TurnIsOver(level)) level.RemoveLock();
}

FirebaseHelper::Attempt ScreenOutOfMovesNewBehaviour::AttemptFor(Choice choice) const {
  FirebaseHelper::Attempt attempt = LevelAnalytics::RunningAttempt();
  const int dropped = choice == Choice::Pay ? Game::Instance().LevelPlay()->PaidContinues() : 0;
  attempt.withExtraMoves = {.rockets = dropped >= 1, .bombs = dropped >= 2, .clouds = dropped >= 3};
  return attempt;
}

std::string_view ScreenOutOfMovesNewBehaviour::TypeOfVideo() const {
  return isLosingProgressState ? kLosingProgressOffer : ScreenOutOfMovesBehaviour::TypeOfVideo();
}

// --- Giving up

void ScreenOutOfMovesNewBehaviour::OnClickButtonGiveUp() {
  if (!TakesChoice()) return;
  const bool mustAsk = !isLosingProgressState && LosingProgressBehaviour::IsAtStake();
  mustAsk ? SetLosingProgressState(true) : Quit();
}

void ScreenOutOfMovesNewBehaviour::OnClickQuitButton() {
  if (!TakesChoice()) return;
  LogLosingProgress("Quit");
  Quit();
}

void ScreenOutOfMovesNewBehaviour::SetLosingProgressState(bool isLosing) {
  isLosingProgressState = isLosing;
  title->Say(isLosing ? "dontGiveUp" : "youLost");
  defaultHeader->SetActive(!isLosing);
  targetArea->SetActive(!isLosing);
  headerBackground->SetActive(isLosing);
  buttonQuit->SetActive(isLosing);
  isLosing ? losingProgress->Show() : losingProgress->Owner().SetActive(false);
}

void ScreenOutOfMovesNewBehaviour::LogLosingProgress(std::string_view action) const {
  if (!isLosingProgressState) return;
  Game& game = Game::Instance();
  FirebaseHelper::LogLosingProgressionAction(action, game.LocalPlayer()->Level() + 1, game.Wallet()->Gems(),
                                             game.Wallet()->Coins());
}

}  // namespace Corvana::Casual
