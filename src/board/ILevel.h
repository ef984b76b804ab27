// The running level, as far as the board, the hits and the pieces need it. The game's level implements it; a test may
// run a board with one of its own.
#pragma once

#include <optional>
#include <string>
#include <string_view>

#include "board/Hit.h"
#include "board/ILevelPlayObserver.h"
#include "board/IPieceFactory.h"
#include "foundation/FastRandom.h"

namespace Corvana::Casual {

class BoardProcessor;
class MoveFinder;
class PieceCollectManager;
class PieceQueue;
class WhorlBoard;
class WhorlBoardView;

// A target of the level, as the header shows it.
class ILevelTarget {
 public:
  virtual ~ILevelTarget() = default;
  virtual int ID() const = 0;  // 1 or 2
  virtual int Remaining() const = 0;
  virtual Node* SceneNode() const = 0;  // where collected pieces fly to
  virtual void Increase() = 0;          // one more is collected
  virtual void Decrease() = 0;          // one more is to be collected
};

// The gauge in a duel's footer, which collected stars charge.
struct StarGauge {
  int currentCharge = 0, maxCharge = 1;
  virtual ~StarGauge() = default;
  virtual Vec3 StarPosition() const { return {}; }  // where they fly to
  virtual void Charge() {}                          // one has arrived
};

class ILevel {
 public:
  static ILevel& Current();  // throws MissingError without one
  static void SetCurrent(ILevel* level);
  virtual ~ILevel();

  // --- Its parts
  virtual WhorlBoard& Board() = 0;
  virtual WhorlBoardView& BoardView() = 0;
  virtual class BoardProcessor& BoardProcessor() = 0;
  virtual class MoveFinder& MoveFinder() = 0;
  virtual class PieceQueue& PieceQueue() = 0;
  virtual class PieceCollectManager& PieceCollectManager() = 0;
  virtual IPieceFactory& PieceFactory() = 0;
  virtual Node& ContainerWorld() = 0;  // everything of the level in the world hangs below it
  // What decides the level: the same seed and taps give the same board. Looks and effects use Chance.
  virtual FastRandom& Random() = 0;

  // --- Its state
  virtual bool IsPlaying() const = 0;
  virtual bool IsPaused() const { return false; }  // it would be playing, but somebody has stopped it for a while
  virtual bool IsRunningPostLevelCompleteSequence() const = 0;
  virtual int LevelPosition() const = 0;  // in the list of levels; 0 for duels
  virtual int TotalMoveCount() const = 0;
  virtual int TurnMoveCount() const = 0;
  virtual void SetTurnMoveCount(int moves) = 0;  // one less gives a move back
  virtual bool PlayerHasMovesRemainingInTurn() const { return true; }
  virtual bool LocalPlayerIsActive() const = 0;
  virtual std::string ActivePlayerId() const = 0;
  virtual bool CompletedTutorial(int tutorial) const = 0;
  // Where the hand will tap in the last of two tutorial steps, while both are left: what is thrown lands near there.
  virtual std::optional<BoardPosition> LastTutorialStepStart() const { return std::nullopt; }

  // --- Its clock: the fixed one, which stands still for it while it is paused
  double Now() const;
  bool IsPast(double stamp) const;
  virtual double PausedSeconds() const { return 0; }  // so far

  // Held while a collected piece flies to the header: the turn can't end.
  virtual void AddLock() = 0;
  virtual void RemoveLock() = 0;
  virtual bool IsLocked() const = 0;

  // --- Its events
  virtual void Attach(ILevelPlayObserver& observer) = 0;
  virtual void Detach(ILevelPlayObserver& observer) = 0;
  virtual void RaiseOnPieceCollected(PieceWhorl& piece) = 0;
  virtual void RaiseOnSpecialCreated(PieceWhorl& piece) = 0;  // also counts it
  virtual void RaiseOnSpecialExecuted(PieceWhorl& piece) = 0;
  virtual void RaiseOnBeforeTurnEnded() {}  // once more, if the board is at rest; else it comes when it is

  // --- Targets and points
  virtual ILevelTarget* GetLevelTarget(std::string_view tag, bool ignoreIfCompleted) = 0;
  virtual void DeliverPoints(const PieceWhorl& piece) = 0;  // what it is worth, to the side whose turn it is
  virtual void ChargeBoosterWhenNeeded(const PieceWhorl& /*cleared*/) {}  // on a friend level, by its colour
  virtual void ShowScoreMessage(const Hit& hit, int credited) = 0;

  // --- What only duels have
  virtual struct StarGauge* StarGauge() { return nullptr; }
  virtual std::optional<Vec3> PlayerNamePosition(bool /*ofLocalPlayer*/) const {
    return std::nullopt;
  }  // in the header

  // --- The rest of the game
  virtual void PlaySound(std::string_view soundGroup) = 0;
  virtual void StopSound(std::string_view /*soundGroup*/) {}  // for those that go on until they are stopped
  virtual void ShakeCamera(float amount, float period, float dropOffTime) = 0;
  virtual void SetModalIsVisible(bool value) = 0;        // while it is set, taps are not for the board
  virtual bool ModalIsVisible() const { return false; }  // that, or a pop-up
  virtual void StartShuffle() = 0;                       // there is no move left
  virtual bool IsShuffling() const = 0;
};

}  // namespace Corvana::Casual
