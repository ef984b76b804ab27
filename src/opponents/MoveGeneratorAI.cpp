#include "opponents/MoveGeneratorAI.h"

#include <algorithm>

#include "engine/scene/Time.h"
#include "foundation/AppSettings.h"
#include "level/duel/Duel.h"
#include "level/states/StatePlayMove.h"
#include "opponents/AIOpponentSelecter.h"
#include "opponents/Playing.h"

namespace Corvana::Casual {

MoveGeneratorAI::MoveGeneratorAI(const GameSparksPlayer& player)
    : MoveGeneratorAI(player, AppSettings::Installed().opponentsByStrength && !player.PlaysAnything()
                                  ? MoveChoice::LookAhead
                                  : MoveChoice::Random) {}

MoveGeneratorAI::MoveGeneratorAI(const GameSparksPlayer& player, MoveChoice choice)
    : userId(player.UserId()), choice(choice), speed(player.Speed()), strategy(player.ForeSight()) {}

MoveGeneratorAI::~MoveGeneratorAI() { CleanUp(); }

void MoveGeneratorAI::Initialize() {
  if (listensTo) return;
  listensTo = &Playing();
  listensTo->Attach(*this);
  listensTo->MoveFinder().Attach(*this);
}

// Also while the game closes, when nobody can ask it for the level any more.
void MoveGeneratorAI::CleanUp() {
  LevelPlay* level = std::exchange(listensTo, nullptr);
  if (!level) return;
  level->Detach(*this);
  level->MoveFinder().Detach(*this);
}

// --- When it moves --------------------------------------------------------------------------------------------------

void MoveGeneratorAI::OnTurnStarted(bool) {
  turnStartTimeStamp = Time::Fixed();
  strategy.StartTurn();
}

void MoveGeneratorAI::OnTurnEnded(bool) {
  findMove = moveFinderHasFoundMoves = false;
  Forget();
}

void MoveGeneratorAI::MoveWasMade() {
  moveIsPerformed = true;
  moveFinderHasFoundMoves = false;
  Forget();
}

void MoveGeneratorAI::OnSearchCompleted(const std::vector<MoveMessage>&) {
  moveFinderHasFoundMoves = true;
  Forget();
}

double MoveGeneratorAI::TurnStartedLocalTimeStamp() const {
  constexpr double kSecondsToLook = 2.5, kSecondsInTutorial = 1.5;
  if (turnStartTimeStamp <= 0) return 0;
  return turnStartTimeStamp + (Playing().IsTutorial() ? kSecondsInTutorial : kSecondsToLook);
}

void MoveGeneratorAI::FindMove() {
  moveIsPerformed = true;  // or it has come to nothing: its piece was gone, or a pause came between
  if (Playing().MoveFinder().NoPossibleMovesOnBoard()) return;  // the shuffle asks again
  Playing().DisableUserInput();
  findMove = true;
  Forget();
}

bool MoveGeneratorAI::MayMove() const {
  const bool boardIsReady = !Playing().BoardProcessor().IsProcessing() && !Playing().IsLocked() &&
                            !TheBoard().IsLocked() && moveFinderHasFoundMoves &&
                            Playing().MoveFinder().SearchCompleted();
  return findMove && moveIsPerformed && boardIsReady && !Playing().LevelGoalIsReached() &&
         Time::FixedIsPast(TurnStartedLocalTimeStamp());
}

void MoveGeneratorAI::Update() {
  if (!MayMove()) return;
  if (!move) ChooseMove(Playing().MoveFinder().FoundMoves());
  if (!move || Time::Fixed() < moveFoundTimeStamp + moveDelay) return;
  auto play = std::make_shared<StatePlayMove>(*std::move(move));
  findMove = moveIsPerformed = false;
  Forget();
  Game::Instance().StateMachine().ChangeState(std::move(play));
}

// --- What it plays --------------------------------------------------------------------------------------------------

void MoveGeneratorAI::Forget() {
  move.reset();
  isSearching = false;
  moveFoundTimeStamp = moveDelay = 0;
}

// A search that would hold a frame up goes on in the next one.
void MoveGeneratorAI::ChooseMove(const std::vector<MoveMessage>& moves) {
  if (moves.empty()) return;
  if (choice == MoveChoice::Random) {
    move = strategy.SelectRandomMatchFromList(moves);
    return;
  }
  if (!isSearching) {
    moveSearchStartTimeStamp = Time::Fixed();
    LookAtTheDuel();
    strategy.BuildAvailableMoveTypeLists(moves);
    strategy.RollForeSight();
    if (choice == MoveChoice::LookAhead && !Playing().IsTutorial() && strategy.ForeSight() >= 1) {
      search.Start();
      isSearching = true;
    }
  }
  if (isSearching) {
    search.ProcessFor(MoveSearch::kSimulationsInAFrame);
    if (!search.IsCompleted()) return;
    move = search.ChooseDeepMove();
  } else {
    move = Playing().IsTutorial() ? strategy.ChooseTutorialMove() : strategy.ChooseMove();
  }
  if (!move) move = strategy.PerformRandomMatch();
  moveFoundTimeStamp = Time::Fixed();
  moveDelay = DetermineTutorialMoveTiming();
}

void MoveGeneratorAI::LookAtTheDuel() {
  constexpr double kNoClock = 1e6;
  const LevelPlay& level = Playing();
  secondsLeftInTurn = level.Duel() && level.countDownEnabled ? level.Duel()->TimeRemainingSeconds() : kNoClock;
  strategy.isLastMoveBeforeTimeOut = secondsLeftInTurn < AppSettings::kMultiplayerCountdownThreshold2;
  if (userId != AIOpponentSelecter::kCycleAIUserId || level.LocalPlayerIsActive()) return;
  const int turns = level.Challenge().turns;
  const int turnsPlayed = turns - level.RemotePlayer().TurnsRemaining();
  strategy.AdjustForeSight({.movesPerTurn = level.MovesPerTurn(),
                            .movesMade = level.MovesPerTurn() * turnsPlayed + level.TurnMoveCount(),
                            .score = level.RemotePlayer().Score(),
                            .localTurnsPlayed = turns - level.LocalPlayer().TurnsRemaining(),
                            .localScore = level.LocalPlayer().Score(),
                            .strengthMultiplier = AIOpponentSelecter::Instance().StrengthMultiplier()});
}

// --- How long a person would take -----------------------------------------------------------------------------------

double MoveGeneratorAI::GetTimingValue(double start, double end) {
  return start + (end - start) * strategy.Random().NextDouble();
}

double MoveGeneratorAI::DetermineTutorialMoveTiming() {
  constexpr double kInTutorial = 0.4, kLongest = 1.8;
  const double delay = DetermineTiming();
  return Playing().IsTutorial() ? kInTutorial : std::min(delay, kLongest);
}

double MoveGeneratorAI::DetermineTiming() {
  constexpr int kLongMatch = 5;
  constexpr float kUsualSpeed = 5;
  constexpr double kLetsTheTurnRunOut = 50;
  const bool hasChoice = strategy.LongMatches().size() >= 2;
  double delay;
  if (move->hit.Count() >= kLongMatch) {
    delay = previousMoveWasLongMatch ? (hasChoice ? GetTimingValue(0.5, 1.35) : GetTimingValue(0.3, 1.1))
                                     : GetTimingValue(0.7, hasChoice ? 2.5 : 2.2);
    ++strategy.longMatchesPerformedThisTurn;
    ++strategy.longMatchesPerformedTotal;
  } else if (strategy.currentMoveLinesUpCubes) {
    delay = GetTimingValue(1.5, 4);
  } else if (move->isBooster) {
    delay = GetTimingValue(1.3, 4);
  } else if (strategy.currentMoveActivatesSpecial) {
    delay = GetTimingValue(0.5, strategy.SpecialMatches().size() < 2 ? 1.8 : 2);
  } else {
    delay = GetTimingValue(1, Playing().MovesRemainingInTurn() < 2 ? 4 : 3.5);
  }
  previousMoveWasLongMatch = move->hit.Count() >= kLongMatch;
  // Up to 40 % more at a speed of 1, and up to 50 % less at 10.
  if (speed != kUsualSpeed) delay += (kUsualSpeed - speed) / 10 * strategy.Random().NextDouble() * delay;
  delay = HurryUp(delay);
  delay = std::max(delay - (Time::Fixed() - moveSearchStartTimeStamp), 0.0);
  return delay < secondsLeftInTurn - 0.3 ? delay : kLetsTheTurnRunOut;
}

double MoveGeneratorAI::HurryUp(double delay) {
  if (secondsLeftInTurn >= AppSettings::kMultiplayerCountdownThreshold1) return delay;
  if (delay > 2.5) delay = GetTimingValue(0.6, 2.6);
  const bool isTooLate = delay > secondsLeftInTurn && secondsLeftInTurn > 0.4;
  return isTooLate && strategy.Random().NextDouble() > 0.25 ? secondsLeftInTurn - 0.3 : delay;
}

}  // namespace Corvana::Casual
