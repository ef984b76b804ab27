// How a computer player comes to a move. It sorts what is possible, throws dice against its foresight to know how
// clever it is this time, and picks: groups that make specials, specials that are worth it, cubes that line up, or
// anything.
//
// Its dice are its own: the level's decide what drops in, and mustn't depend on who plays.
#pragma once

#include <optional>
#include <vector>

#include "foundation/FastRandom.h"
#include "opponents/MoveTrials.h"

namespace Corvana::Casual {

// Where a duel stands, for a computer player that is to be about as strong as somebody.
struct DuelStanding {
  int movesPerTurn = 0;
  int movesMade = 0, score = 0;              // by the computer
  int localTurnsPlayed = 0, localScore = 0;  // against it
  float strengthMultiplier = 1;              // how many times the local player's points it is to make
};

class MoveStrategy : public StagioBase {
 public:
  explicit MoveStrategy(float foreSight) : foreSight(foreSight) {}

  // --- Before each move: what is possible, and with what wits it is looked at
  void BuildAvailableMoveTypeLists(std::vector<MoveMessage> moves);
  void RollForeSight();
  void StartTurn() { longMatchesPerformedThisTurn = 0; }

  // --- Every choice is one of the moves, with its tap. There must be at least one.
  MoveMessage ChooseMove();
  MoveMessage ChooseTutorialMove();  // it leaves a lesson's groups alone
  MoveMessage PerformRandomMatch() { return SelectRandomMatchFromList(foundMoves); }
  MoveMessage SelectRandomMatchFromList(const std::vector<MoveMessage>& moves);  // of an empty list: of all
  std::optional<MoveMessage> UseBooster();                                       // none without a cube to aim at

  // --- Its foresight, from 1 to 10; who has none plays anything
  float ForeSight() const { return foreSight; }
  void UpdateForeSight(float amount);  // stays as it is where that leads out of the range
  void AdjustForeSight(const DuelStanding& duel);

  // --- What it has made up its mind about
  bool hasForeSight = false;
  bool canActivateSpecial = false, canUseBooster = false, canChargeBooster = false;
  bool isLastMoveBeforeTimeOut = false;
  bool isBoosterTutorialLevel = false;
  bool currentMoveLinesUpCubes = false, currentMoveActivatesSpecial = false;
  int longMatchesPerformedThisTurn = 0, longMatchesPerformedTotal = 0;

  const std::vector<MoveMessage>& SpecialMatches() const { return specialMatches; }
  const std::vector<MoveMessage>& LongMatches() const { return longMatches; }
  const std::vector<MoveMessage>& FoundMoves() const { return foundMoves; }
  MoveTrials& Trials() { return trials; }
  FastRandom& Random() { return random; }

  static bool ChargesBooster(const Hit& group);  // of the side whose turn it is

 private:
  using Choice = std::optional<MoveMessage>;
  int Roll() { return random.Next(10) + 1; }
  bool PlayerCanActivateSpecial();
  bool FindCanUseBooster();
  bool PlayerHasForeSight();
  void TrimLongMatches();
  void TrimSpecialMatchesFromMoveFinder();

  MoveMessage Pick(MoveMessage move);  // and chooses where it taps
  MoveMessage PerformLongOrSpecialMatch();
  MoveMessage PerformRandomLongMatch();
  MoveMessage ActivateSpecial();
  MoveMessage ActivateMostValuableSpecialMatch();
  Choice FindLongMatchThatPreservesSpecialMatch();
  Choice PerformLongMatchThatPreservesOtherLongMatch(const std::vector<MoveMessage>& matchesByLength);
  Choice FindLineUpCubesMatch();
  Choice FindChargeBoosterMatch();
  BoardPosition ChooseMoveTapPosition(MoveMessage move);

  MoveTrials trials;
  FastRandom random;
  float foreSight;
  std::vector<MoveMessage> foundMoves, longMatches, shortMatches, specialMatches;
  int specialsOnBoardCount = 0;
  int specialMatchesPerformedTotal = 0;
  int movesSinceForeSightUpdate = 0;
};

}  // namespace Corvana::Casual
