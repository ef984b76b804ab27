// Darkens the whole level, and can leave out the count of moves and the player's booster button.
#pragma once

#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

class IngameUIMaskBehavior : public StagioBaseComponent {
 public:
  void Show(bool showCountDown, bool showLocalBoosterButton);
  void Hide();
  static void Describe(Binder& b);

 private:
  Ref<Node> countdownOn, countdownOff, boosterLocalOn, boosterLocalOff;  // "on" leaves it bright
  Ref<Node> top, board, local, remote, bottom;
};

}  // namespace Corvana::Casual
