// Two touching specials: the partner slides onto the tapped one, and the combo of the two begins.
//
//             rocket                        bomb                          lightning
//   rocket    StateHitSpecialCombiBlastBlast
//   bomb      StateHitSpecialCombiBombBlast StateHitSpecialCombiBombBomb
//   lightning StateHitSpecialCombiLightning StateHitSpecialCombiLightning StateHitSpecialCombiLightningLightning
#pragma once

#include "hits/HitState.h"

namespace Corvana::Casual {

class StateHitSpecialCombiStart : public HitState {
 public:
  explicit StateHitSpecialCombiStart(Hit hit);
  void Enter(IStateMachine& stateMachine) override;

 private:
  void Work(IStateMachine& stateMachine) override;
  bool HasPair() const;
  std::shared_ptr<IState> Combo();
};

}  // namespace Corvana::Casual
