// What a level has besides when two sides play it against each other. They take turns, each of some moves and 30
// seconds, and the higher score wins. The running level asks it wherever a level for one player goes another way.
//
//   PayStake    play starts: what a loss costs is taken now, so that nobody gets out of it by leaving
//   EndTurn     the other side's turn begins, until neither has one left; after a tie each has one more
//   End         the result is saved, and StateLevelFinish shows it
//
// Against a person both devices play the whole duel, and only moves travel (DuelConnection, MoveGeneratorRemote). What
// decides the board must be the same on both: each move begins on a board at rest, with dice of its own.
#pragma once

#include <memory>
#include <optional>

#include "board/Hit.h"
#include "engine/base/Dates.h"
#include "foundation/FastRandom.h"
#include "foundation/IGameObserver.h"
#include "level/duel/DuelConnection.h"
#include "online/GameSparksChallenge.h"

namespace Corvana::Casual {

class Arena;
class GameSparksPlayer;
class LevelPlay;

// What appears around a duel. The loader makes them anew for each.
struct DuelScreens {
  Ref<class Header2Behaviour> header;
  Ref<class ScreenLevelFinishBehaviour> levelFinish;
  Ref<class ScreenReconnectingBehaviour> reconnecting;
  Ref<class ModalConnectionProblemsBehaviour> connectionProblems;
};

class Duel : public StagioBase, private IGameObserver {
 public:
  Duel(LevelPlay& level, GameSparksChallenge& challenge);
  ~Duel() override;
  DuelScreens screens;

  const Arena& TheArena() const;  // says what the duel costs and pays
  const std::optional<GameSparksChallengeBooster>& StakeBooster() const { return stakeBooster; }  // lost with the duel

  // --- For the running level
  void PayStake();
  void StartTurn();
  void BeforeMove(const Hit& hit);  // of either side
  void BeforeBooster(BoardPosition targetPosition);
  void TakeNewDice();    // so that nothing which only looks different on the two devices has drawn from them
  void BeginDiceAnew();  // on both, once one has told the other how the duel stands
  void EndTurn();
  bool End();     // however play has ended; whether it came to a result
  void Update();  // each frame, from the loading on
  void Leave();   // the level is taken away

  // --- The turn's clock. It stands while the level is paused, and is full while the countdown is off.
  double TimeRemainingSeconds();
  float TimeRemainingPercentage();
  void OnOpponentTurnStarted();  // on their own device: they may have read an explanation until now

  // --- The person on the other device, if there is one
  DuelConnection* Connection() const { return connection.get(); }
  void HandlePlayerDisconnect(bool remotePlayerDisconnected);  // who is left wins
  // Goes on from the MatchStateMessage that the opponent has sent last. False, and nothing changes, if there is none,
  // if the board isn't at rest, or if it has other cells. Throws FormatError for pieces that no honest game sends.
  // Nothing needs it at present: who comes back is told the moves that they have missed.
  bool TryRestoreMatchState();
  // The two boards differ, or a message came that no honest game sends: nobody wins, and both have their stake back.
  void CallOff();
  void OnCalledOff();  // by the opponent

 private:
  enum class Result { None, Won, Lost, CalledOff };

  GameSparksPlayer& Player() const;
  void LocalPlayerWon();
  void LocalPlayerLost();
  bool IncreasePlayerArenaLevelIndexAfterTutorial() const;  // whether this was a lesson
  void AddStakeBooster(int count) const;
  void ReturnStake();
  void CompleteLesson() const;

  void SendMove(const Hit& hit, bool isBooster);
  double SecondsAsleep();
  void UpdateClock();
  void OnTimeOut();
  void EndTurnOnceAtRest();
  bool IsTold() const;
  void FinishOnceTold();
  void BreakTie();
  void UpdateConnection();
  bool IsDecided() const;
  void OnFocusChange(bool hasFocus) override;
  void ShowLocalPlayerDisconnectedModal();

  LevelPlay& level;
  std::shared_ptr<DuelConnection> connection;  // none against a computer player, and once somebody has left
  Result result = Result::None;
  bool isCalledOff = false;
  bool isPlayedOut = false;  // and one side leads

  int localPlayerStartRank = 0;
  bool stakeIsPaid = false;
  std::optional<GameSparksChallengeBooster> stakeBooster;  // one of these, if the player has any

  bool localPlayerBegins;
  bool countDownStarted = false;
  std::optional<double> secondsLeft;  // of the turn; none while the countdown is off
  bool timeOutIsTold = false, opponentHasStarted = false;
  double lastUpdate = 0;  // by the fixed clock
  UtcTime lastSteadyUpdate = DeviceClock::SteadyNow();
  double waitStartTimeStamp = 0;      // of the turn, or of this side's return to it
  double tieBreakStartTimeStamp = 0;  // 0 for none
  int64_t lostFocusTimeStamp = 0;     // in Unix seconds; 0 while the game has the focus

  FastRandom moveSeeds;
  double lastMoveTimeStamp = 0;  // of the last one that this side has sent
};

}  // namespace Corvana::Casual
