// No move is left: a message says so, and the pieces change places. The level stands still meanwhile.
#pragma once

#include <memory>

#include "foundation/IStateMachine.h"
#include "foundation/StagioBase.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

class StateShuffleBoard : public StagioBase, public IState {
 public:
  void Enter(IStateMachine& stateMachine) override;
  void UpdateState(IStateMachine& stateMachine) override;
  void Exit() override;

 private:
  enum class Next { Message, Shuffle, PlayOn };
  void Wait(double seconds);
  void ShowMessage();
  void ShuffleBoard();
  void PlayOn();

  Next next = Next::Message;
  double waitsUntil = 0;
  bool isOutOfMoves = false;
  std::shared_ptr<const LevelPause> pause;
  Ref<Node> message;
  Ref<Node> board;  // while its pieces move
};

}  // namespace Corvana::Casual
