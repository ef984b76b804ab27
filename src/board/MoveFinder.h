// Lists the possible moves once the board has settled. Without any, the level shuffles.
#pragma once

#include <vector>

#include "board/BoardProcessor.h"
#include "board/ILevelPlayObserver.h"
#include "board/MoveMessage.h"
#include "engine/base/Observers.h"

namespace Corvana::Casual {

class IMoveFinderObserver : public Engine::Observer {
 public:
  virtual void OnSearchCompleted(const std::vector<MoveMessage>& moves) = 0;
};

class MoveFinder : public StagioBase, public ILevelPlayObserver, public IBoardProcessorObserver {
 public:
  void Initialize(WhorlBoard& board);
  void Update();  // each frame, before the board processor's

  void Search();       // does nothing if there is a result already
  void ResetSearch();  // forgets the result
  void SearchAgain();  // for whoever has changed a settled board: forgets, and searches as soon as it is at rest
  std::vector<MoveMessage> GetAvailableMoves() const;

  const std::vector<MoveMessage>& FoundMoves() const { return moves; }
  bool SearchCompleted() const { return searchCompleted; }
  bool NoPossibleMovesOnBoard() const { return noPossibleMovesOnBoard; }

  void Attach(IMoveFinderObserver& observer) { observers.Attach(observer); }
  void Detach(IMoveFinderObserver& observer) { observers.Detach(observer); }

  void OnGameStarted() override { SearchSoon(); }
  void OnTurnStarted(bool) override { SearchSoon(); }
  void OnProcessingResumed() override { searchCompleted = false; }  // blockers change the board between moves, too
  void OnProcessingCompleted() override { SearchSoon(); }
  void OnMove(const Hit&) override { ResetSearch(); }
  void OnBooster(int) override { ResetSearch(); }
  void OnTurnEnded(bool) override { ResetSearch(); }

 private:
  void SearchSoon();
  void GetUnstuck();

  WhorlBoard* board = nullptr;
  std::vector<MoveMessage> moves;
  bool waitingForSearchStart = false;
  bool searchCompleted = false;
  bool noPossibleMovesOnBoard = false;
  bool hasTriedToGoOn = false;
  bool isSubscribedAsListener = false;
  int frameCount = 0;  // since the search became due
  CopiedObservers<IMoveFinderObserver> observers;
};

}  // namespace Corvana::Casual
