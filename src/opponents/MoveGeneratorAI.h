// The computer player. When its turn has run for a moment and the board has settled, it picks any of the possible moves
// and taps. The more foresight it has, the more often it taps a large group where the next one comes of it.
//
// It has dice of its own: the level's decide what drops in, and mustn't depend on who plays.
#pragma once

#include "board/MoveFinder.h"
#include "data/player/GameSparksPlayer.h"
#include "foundation/FastRandom.h"
#include "level/play/IMoveGenerator.h"
#include "opponents/HiddenBoardProcessor.h"

namespace Corvana::Casual {

class MoveGeneratorAI : public StagioBase,
                        public IMoveGenerator,
                        private ILevelPlayObserver,
                        private IMoveFinderObserver {
 public:
  explicit MoveGeneratorAI(const GameSparksPlayer& player);
  ~MoveGeneratorAI() override;

  void Initialize() override;
  void FindMove() override;
  void Update() override;
  void CleanUp() override;

  // Before that it makes no move. 0 until the first turn.
  double TurnStartedLocalTimeStamp() const;

 private:
  void OnTurnStarted(bool) override;
  void OnTurnEnded(bool) override { findMove = moveFinderHasFoundMoves = false; }
  void OnMove(const Hit&) override { MoveWasMade(); }
  void OnBooster(int) override { MoveWasMade(); }
  void OnSearchCompleted(const std::vector<MoveMessage>&) override { moveFinderHasFoundMoves = true; }
  void MoveWasMade();

  bool MayMove() const;
  BoardPosition ChooseMoveTapPosition(MoveMessage move);
  bool LeavesGoodGroup(const MoveMessage& move);

  FastRandom random;
  HiddenBoardProcessor hiddenBoardProcessor;
  float foreSight;
  class LevelPlay* listensTo = nullptr;
  bool findMove = false;                 // asked for a move
  bool moveIsPerformed = true;           // the last one is registered
  bool moveFinderHasFoundMoves = false;  // since then
  double turnStartTimeStamp = 0;
};

}  // namespace Corvana::Casual
