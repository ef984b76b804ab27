// A large group of cubes: they glide into one of them, which becomes a special.
#pragma once

#include "hits/HitState.h"

namespace Corvana::Casual {

class StateHitMatchLarge : public HitState {
 public:
  explicit StateHitMatchLarge(Hit hit) : HitState(std::move(hit), 0) {}
  void Enter(IStateMachine& stateMachine) override;

 private:
  void Work(IStateMachine& stateMachine) override;
  void Gather(PieceWhorl& cube);
  void MakeSpecial();

  PieceWhorl* meetingCube = nullptr;        // stays on the board, and becomes the special
  std::vector<PieceWhorl*> gatheringCubes;  // have left it, and are on their way
  bool returnPieceFXStarted = false;
};

}  // namespace Corvana::Casual
