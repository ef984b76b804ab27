// One play of one level by the fair player, in the real game without a window.
#pragma once

#include <memory>
#include <vector>

#include "engine/scene/Template.h"
#include "tests/level/TestGame.h"

namespace Corvana::Casual {

class FairPlayer;

// Plain data: it is sent from process to process.
struct TrialResult {
  int position = 0;
  bool isWon = false;
  int movesLeft = 0;
  int movesTaken = 0;      // until the goal was reached, within the level's moves or not
  int scoreAtTargets = 0;  // when the last target was reached
  int score = 0;           // at the very end
  int stars = 0;
  int timesEnded = 0;
  bool isLocked = false;  // afterwards
  int nodes = 0;          // in the scene, afterwards
  int number = 0;         // of the levels that this process has played
};

class Trial : private ILevelPlayObserver {
 public:
  static constexpr int kExtraMoves = 25;  // a lost level is played on, to see how many moves it would have taken
  static constexpr int kDuelMoves = 32;   // of both sides; the board of a duel is "won" when it lasts so long

  Trial();
  TrialResult Play(std::shared_ptr<GameSparksChallenge> challenge);  // throws GameError when the level stands still

 private:
  void Begin(std::shared_ptr<GameSparksChallenge> challenge);
  bool TakesTaps() const;
  bool MakeMove(FairPlayer& player);
  void NoteTargets();

  void OnBeforeTurnEnded() override;
  void OnMove(const Hit&) override { ++result.movesTaken; }
  void OnGameFinished(bool) override { ++result.timesEnded; }

  TestGame game;
  std::vector<std::shared_ptr<const Engine::Template>> templates;  // held, so that no level reads them anew
  TrialResult result;
  bool isLate = false;
};

}  // namespace Corvana::Casual
