#include "level/duel/ScreenLevelFinishBehaviour.h"

#include <algorithm>

#include "data/database/DataAdapter.h"
#include "engine/base/Text.h"
#include "engine/scene/Names.h"
#include "engine/text/Markup.h"
#include "foundation/Game.h"
#include "level/duel/Arena.h"
#include "level/duel/Duel.h"
#include "level/play/LevelPlay.h"
#include "rewards/stock/BoosterCollection.h"

namespace Corvana::Casual {

COMPONENT(ScreenLevelFinishBehaviour)

namespace {

constexpr int kCountingSteps = 10;
constexpr double kSecondsOfStep = 0.05;
constexpr std::string_view kCountingSound = "sfx-money-count-update-loop";

LevelPlay& Played() { return *Game::Instance().LevelPlay(); }

std::string Gain(int amount) { return "+" + FormatIndexed("{0:n0}", amount); }

}  // namespace

void ScreenLevelFinishBehaviour::Describe(Binder& b) {
  using T = ScreenLevelFinishBehaviour;
  FIELDS(T, animator, starsAnimator, playerRankAnimator, playerCoinsAnimator, textRemoteScore, textLocalScore,
         localTextName, localTextRank, localTextRankWin, localTextRankLose, localTextCoins, remoteTextName,
         remoteTextRank, localAvatar, remoteAvatar, localBoosterLost, localBoosterLostImage);
  OPERATIONS(T, OnClickButtonOK);
}

void ScreenLevelFinishBehaviour::Show(bool localPlayerIsWinner) {
  if (!popUp.Show([this] { OnClickButtonOK(); })) return;
  if (localPlayerIsWinner) {
    PlayerStoreWeb& store = Game::Instance().DataAdapter()->PlayerStore();
    store.SetWonMPLevelsSinceLastRating(store.WonMPLevelsSinceLastRating() + 1);
    store.SetAskForReviewIsPending(true);
  }
  ShowSides(localPlayerIsWinner);
  animator->Play(localPlayerIsWinner ? "AppearYouWon" : "AppearYouLost");
  popUp.Run(ShowStars(localPlayerIsWinner));
}

// The player's rank is still the one before the win; it counts up.
void ScreenLevelFinishBehaviour::ShowSides(bool localPlayerIsWinner) {
  const Arena& arena = Played().Duel()->TheArena();
  const LevelPlayPlayer &local = Played().LocalPlayer(), &remote = Played().RemotePlayer();
  textLocalScore->text = std::to_string(local.Score());
  textRemoteScore->text = std::to_string(remote.Score());
  localTextName->Say("YOU");
  remoteTextName->text = EscapeMarkup(remote.Player().DisplayName());
  localTextRank->text =
      std::to_string(std::max(local.Player().Rank() - (localPlayerIsWinner ? arena.WinRank() : 0), 0));
  remoteTextRank->text = std::to_string(remote.Player().Rank());
  localTextCoins->text = localTextRankWin->text = "+0";
  localTextRankLose->text = "-" + std::to_string(arena.LoseRank());
  localTextRankLose->Owner().Parent()->SetActive(arena.LoseRank() > 0);
  playerCoinsAnimator->Owner().SetActive(arena.PrizeMinusHouseFee() > 0);
  localAvatar->ShowLocalPlayer();
  remoteAvatar->Show(remote.Player().FacebookId());

  const auto& stake = Played().Duel()->StakeBooster();
  localBoosterLost->SetActive(stake.has_value());
  if (stake) {
    const BoosterCollection& boosters = *Game::Instance().BoosterCollection();
    localBoosterLostImage->SetSprite(boosters.GetBoosterType(stake->boosterID)->ButtonImage());
  }
}

Steplet ScreenLevelFinishBehaviour::ShowStars(bool localPlayerIsWinner) {
  const int stars = localPlayerIsWinner ? std::clamp(Played().StarsWon(), 1, 3) : 0;
  if (localPlayerIsWinner) {
    co_await Seconds(1);
  } else {
    co_await EndOfFrame();
  }
  starsAnimator->Play(stars == 1 ? "1Star" : std::to_string(stars) + "Stars");
  if (stars == 0) co_return;
  constexpr float kSecondsOfStar[] = {0.5f, 0.66f, 0.83f};
  for (int star = 0; star < stars; ++star) {
    if (IAudioEngine* audio = Game::Instance().AudioEngine())
      audio->PlaySoundAndForget("sfx-you-won-stars", 1, {}, kSecondsOfStar[star]);
  }
  popUp.Run(CountUp());
}

Steplet ScreenLevelFinishBehaviour::CountUp() {
  constexpr double kPause = 0.33;
  const Arena& arena = Played().Duel()->TheArena();
  const auto partOf = [](int whole, int step) {
    return step == kCountingSteps ? whole : step * (whole / kCountingSteps);
  };
  co_await Seconds(1.2 + 0.15 * Played().StarsWon());

  playerRankAnimator->Play("Appear");
  Played().PlaySound(kCountingSound);
  co_await Seconds(kPause);
  const int rankBefore = std::max(Played().LocalPlayer().Player().Rank() - arena.WinRank(), 0);
  for (int step = 0; step <= kCountingSteps; ++step) {
    const int gained = partOf(arena.WinRank(), step);
    localTextRank->text = std::to_string(rankBefore + gained);
    localTextRankWin->text = Gain(gained);
    playerRankAnimator->PlayFromStart("Bump");
    co_await Seconds(kSecondsOfStep);
  }
  if (arena.PrizeMinusHouseFee() == 0) co_return;
  co_await Seconds(kPause);

  playerCoinsAnimator->Play("Appear");
  Played().PlaySound(kCountingSound);
  co_await Seconds(kPause);
  for (int step = 0; step <= kCountingSteps; ++step) {
    localTextCoins->text = Gain(partOf(arena.PrizeMinusHouseFee(), step));
    playerCoinsAnimator->PlayFromStart("Bump");
    co_await Seconds(kSecondsOfStep);
  }
}

void ScreenLevelFinishBehaviour::OnClickButtonOK() {
  if (!popUp.Leave()) return;
  Played().PlaySound("sfx-button");
  Played().Loader().isReloading = false;
  Played().Loader().Unload();
}

}  // namespace Corvana::Casual
