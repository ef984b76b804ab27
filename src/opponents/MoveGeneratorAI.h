// The computer player. When its turn has run for a moment and the board has settled, it taps one of the possible moves:
// any of them, unless the installation wants opponents of the player's own strength. Those think (MoveStrategy.h), look
// ahead (MoveSearch.h), and take the time that a person would. A guest, who steps in for them, doesn't.
#pragma once

#include "board/MoveFinder.h"
#include "data/player/GameSparksPlayer.h"
#include "level/play/IMoveGenerator.h"
#include "opponents/MoveSearch.h"

namespace Corvana::Casual {

enum class MoveChoice { Random, Strategy, LookAhead };

class MoveGeneratorAI : public StagioBase,
                        public IMoveGenerator,
                        private ILevelPlayObserver,
                        private IMoveFinderObserver {
 public:
  explicit MoveGeneratorAI(const GameSparksPlayer& player);  // as the installation says, or the player
  MoveGeneratorAI(const GameSparksPlayer& player, MoveChoice choice);
  ~MoveGeneratorAI() override;

  void Initialize() override;
  void FindMove() override;
  void Update() override;
  void CleanUp() override;

  // Before that it makes no move. 0 until the first turn.
  double TurnStartedLocalTimeStamp() const;

 private:
  void OnTurnStarted(bool) override;
  void OnTurnEnded(bool) override;
  void OnMove(const Hit&) override { MoveWasMade(); }
  void OnBooster(int) override { MoveWasMade(); }
  void OnSearchCompleted(const std::vector<MoveMessage>&) override;
  void MoveWasMade();

  bool MayMove() const;
  void ChooseMove(const std::vector<MoveMessage>& moves);
  void Forget();         // what it was thinking of: the board has changed
  void LookAtTheDuel();  // the clock, and the score that it is to reach

  // --- How long a person would take
  double GetTimingValue(double start, double end);
  double DetermineTutorialMoveTiming();
  double DetermineTiming();
  double HurryUp(double delay);  // when the turn is about to end

  const std::string userId;
  const MoveChoice choice;
  const float speed;
  MoveStrategy strategy;
  MoveSearch search{strategy};
  std::optional<MoveMessage> move;  // that it will make
  double moveSearchStartTimeStamp = 0, moveFoundTimeStamp = 0, moveDelay = 0;
  double secondsLeftInTurn = 0;  // when it looked at the clock
  bool isSearching = false;
  bool previousMoveWasLongMatch = false;

  class LevelPlay* listensTo = nullptr;
  bool findMove = false;                 // asked for a move
  bool moveIsPerformed = true;           // the last one is registered
  bool moveFinderHasFoundMoves = false;  // since then
  double turnStartTimeStamp = 0;
};

}  // namespace Corvana::Casual
