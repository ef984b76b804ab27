// The level's board as the player sees it.
#pragma once

#include <string>
#include <vector>

#include "board/BoardView.h"
#include "board/WhorlBoard.h"
#include "engine/base/Observers.h"

namespace Corvana::Casual {

class IBoardViewObserver : public Engine::Observer {
 public:
  virtual void OnFinishedSelection() {}
  virtual void OnMatchHint() {}
  virtual void OnMatchHintEnded() {}
  virtual void OnMovePlayBack() {}
  virtual void OnBoosterPlayBack() {}
  virtual void OnBoardShuffled(const std::vector<std::string>& /*factoryTags*/) {}
};

class WhorlBoardView : public BoardView {
 public:
  static constexpr float kDefaultYPositionAdjustment = 0.7f;

  WhorlBoardView(WhorlBoard& board, Node& parent);
  void Show();                                         // the board was drawn beside the screen; it slides in
  PieceWhorl* GetSeenPiece(BoardPosition cell) const;  // what lies there, or falls past it

  void Attach(IBoardViewObserver& observer) { observers.Attach(observer); }
  void Detach(IBoardViewObserver& observer) { observers.Detach(observer); }
  template <class Operation, class... Args>
  void Raise(Operation operation, const Args&... args) {
    observers.Raise(operation, args...);
  }

 private:
  const WhorlBoard& whorlBoard;
  QueuedObservers<IBoardViewObserver> observers;
};

}  // namespace Corvana::Casual
