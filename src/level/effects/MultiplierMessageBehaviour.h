#pragma once

#include "level/effects/ScoreMessageBehaviour.h"

namespace Corvana::Casual {

// A hit's multiplier, "X2". No rule of the game shows it at present.
class MultiplierMessageBehaviour : public BoardMessageBehaviour {
 public:
  static void CacheRequiredResources();
  void ShowHide(const Hit& hit, bool isSmall);  // on a node of the pool of that size
};

}  // namespace Corvana::Casual
