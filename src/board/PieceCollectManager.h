// Staggers the flights of collected pieces, so that they arrive one after another.
#pragma once

#include "board/ILevel.h"

namespace Corvana::Casual {

class PieceCollectManager : public StagioBase {
 public:
  void Reset() { count = 0; }  // with each hit that collects pieces
  float GetDelay(const ILevelTarget* levelTarget);
  int Count() const { return count; }  // pieces since the last reset

 private:
  int count = 0;
};

}  // namespace Corvana::Casual
