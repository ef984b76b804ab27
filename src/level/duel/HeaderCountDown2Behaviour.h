#pragma once

#include "board/BoardProcessor.h"
#include "engine/motion/Animator.h"
#include "level/duel/HeaderCountDownBehaviour.h"

namespace Corvana::Casual {

// The clock that every duel has: it also hurries the player, and tells the last tap of a turn.
class HeaderCountDown2Behaviour : public HeaderCountDownBehaviour, private IBoardProcessorObserver {
 public:
  void Reset();
  void Continue(int movesLeft);  // in the middle of a turn
  void CountDownMove();
  void StartAttention();
  void StartShortAttention();
  void StopAttention();

  void Created();
  void Update();
  static void Describe(Binder& b);

 private:
  Steplet StopAttentionSoon();
  void OnProcessingCompleted() override;

  Ref<Animator> animator;
  Ref<Node> textLastTap;
  Colour defaultColor;
  bool attentionHasStarted = false, audioHasStarted = false;
};

}  // namespace Corvana::Casual
