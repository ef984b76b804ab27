// Staggers the flights of collected pieces, so that they arrive one after another, and adds up what hits credit.
#pragma once

#include "board/ILevel.h"

namespace Corvana::Casual {

class PieceCollectManager : public StagioBase {
 public:
  void Reset() { count = 0; }  // with each hit that collects pieces
  float GetDelay(const ILevelTarget* levelTarget);
  int Count() const { return count; }  // pieces since the last reset

  void AddCredit(int points) { credited += points; }
  int Credited() const { return credited; }  // in all; by the difference a hit knows its own

 private:
  int count = 0;
  int credited = 0;
};

}  // namespace Corvana::Casual
