#include "level/play/LevelAnalytics.h"

#include "data/levels/LevelAttemptCounter.h"
#include "engine/base/Preferences.h"
#include "foundation/Game.h"
#include "level/play/LevelPlay.h"
#include "platform/analytics/SingularHelper.h"

namespace Corvana::Casual::LevelAnalytics {

namespace {

constexpr const char *kCoinsToTell = "coinsOfStarsToTell", *kCoinsHaveMultiplier = "coinsOfStarsHaveMultiplier",
                     *kGemsToTell = "gemsOfHardLevelToTell";

void LogTutorialFinished(const LevelPlay& level) {
  const int position = level.LevelPosition();
  const bool isFirstTime =
      position == 3 || ((position == 1 || position == 2) && !level.CompletedTutorial(position + 1));
  if (!isFirstTime) return;
  if (IFirebaseEngine* analytics = Game::Instance().FirebaseEngine()) {
    analytics->LogEvent("tutorial_level" + std::to_string(position) + "Finished");
  }
  if (position == 3) SingularHelper::LogTutorialComplete();
}

void LogHardLevelBonus(int position) {
  if (!Preferences::HasKey(kGemsToTell)) return;
  FirebaseHelper::LogPlayerWalletEvent("hardLevelBonus");
  FirebaseHelper::LogEarnVirtualCurrencyEvent(Preferences::GetInt(kGemsToTell), "hardLevelBonus", "hc",
                                              {.level = position});
  Preferences::Delete(kGemsToTell);
  Preferences::Flush();
}

void LogRewards(const LevelPlay& level) {
  FirebaseHelper::LogPlayerWalletEvent("levelAfter", {.logMultiplier = level.Reward().passMultiplier > 0});
  LogHardLevelBonus(level.LevelPosition());
}

}  // namespace

FirebaseHelper::Attempt RunningAttempt() {
  constexpr size_t kTargetsInHeader = 2;
  const LevelPlay& level = *Game::Instance().LevelPlay();
  const LevelVersion& version = *level.LevelVersion();
  FirebaseHelper::Attempt attempt{
      .level = level.LevelPosition(),
      .totalMoves = version.MoveLimit(),
      .movesLeft = level.MovesRemainingInTurn(),
      .score = level.LocalPlayer().Score(),
      .stars = level.CurrentStarsUnlocked(),
      .seconds = level.GetSecondsSinceStartGame(),
      .levelType = EnumName(version.LevelType()),
      .boosterUses = level.boosterUses,
      .continues = level.playerBoughtExtraMoves,
      .created = {level.Created().rockets, level.Created().bombs, level.Created().clouds},
      .preLevel = {level.placedSpecials.rocket, level.placedSpecials.bomb, level.placedSpecials.cloud}};
  const std::vector<Target>& targets = version.LevelTarget()->Targets();
  for (size_t i = 0; i < std::min(targets.size(), kTargetsInHeader); ++i) {
    attempt.target += targets[i].total;
    attempt.progress += targets[i].Collected();
  }
  return attempt;
}

void LogStart(int position) {
  LevelAttemptCounter::AddAttempt(position);
  FirebaseHelper::LogLevelStartEvent(position);
}

void LogLife(int position) {
  const GameSparksPlayer& player = *Game::Instance().LocalPlayer();
  FirebaseHelper::LogSpendVirtualCurrencyEvent(1, player.HasUnlimitedEnergy() ? "unlimitedEnergy" : "levelStart",
                                               "energy", {.level = position});
  SingularHelper::LogSpentCreditsEvent("energy", 1, player.Lives().CurrentLives());
}

void LogFinish(std::string_view action) {
  Game& game = Game::Instance();
  const LevelPlay& level = *game.LevelPlay();
  GameSparksPlayer& player = *game.LocalPlayer();
  if (!Preferences::HasKey("levelCompleted")) Preferences::SetInt("levelCompleted", 1);
  LogTutorialFinished(level);

  FirebaseHelper::Attempt attempt = RunningAttempt();
  const int paid = level.PaidContinues();  // each has brought one special more than the last
  attempt.withExtraMoves = {.rockets = paid, .bombs = paid - 1, .clouds = paid - 2};
  attempt.movesLeft = level.MovesRemainingInTurnBeforePostLevelCompleteSequence();
  FirebaseHelper::LogLevelFinishEvent(action, attempt);

  if (IFirebaseEngine* analytics = game.FirebaseEngine()) {
    analytics->SetUserProperty("finished_levels", std::to_string(player.Level()));
  }
  player.SetLevelAttempt(0);
  player.Save();
  SingularHelper::LogLevelCompleted(std::to_string(attempt.level));
  if (const auto match = Ask(game.Owned<AnalyticsFacts>().currentMatch)) FirebaseHelper::LogGirlProgression(*match);
  LogRewards(level);
  LevelAttemptCounter::Clear(attempt.level);
}

void NoteRewards(const LevelReward& reward, bool isHardLevel) {
  Preferences::SetInt(kCoinsToTell, reward.BaseCoins());
  Preferences::SetInt(kCoinsHaveMultiplier, reward.passMultiplier > 0);
  if (isHardLevel) Preferences::SetInt(kGemsToTell, reward.gems);
  Preferences::Flush();
}

// The pass's multiplier stands beside the stars' own value.
void LogStars() {
  if (!Preferences::HasKey(kCoinsToTell)) return;
  FirebaseHelper::LogEarnVirtualCurrencyEvent(Preferences::GetInt(kCoinsToTell), "stars", "sc",
                                              {.logMultiplier = Preferences::GetInt(kCoinsHaveMultiplier) != 0});
  Preferences::Delete(kCoinsToTell);
  Preferences::Delete(kCoinsHaveMultiplier);
  Preferences::Flush();
}

void LogRewardsOfKilledGame() {
  LogStars();
  LogHardLevelBonus(Game::Instance().LocalPlayer()->Level());
}

}  // namespace Corvana::Casual::LevelAnalytics
