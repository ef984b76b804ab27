// The clock of a duel's turn: a ring that empties, around the number of taps that are left.
#pragma once

#include "board/BoardProcessor.h"
#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

class HeaderCountDown2Behaviour : public StagioBaseComponent, private IBoardProcessorObserver {
 public:
  void Initialize(int totalMoves);
  void Reset();  // another turn
  void CountDownMove();
  void StartAttention();
  void StopAttention();

  void Created();
  void Update();
  static void Describe(Binder& b);

 private:
  void UpdateMoves();
  void OnProcessingCompleted() override;

  Ref<Animator> animator;
  Ref<Image> countDownFill;
  Ref<Label> textMoves;
  Ref<Node> textLastTap;
  Colour defaultColor;
  int totalMoves = 0, currentMoves = 0;
  bool attentionHasStarted = false, audioHasStarted = false;
};

}  // namespace Corvana::Casual
