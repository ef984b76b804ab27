// What all combos share: how they take over from their two specials. Each then has the board's lock, and frees it.
#pragma once

#include "hits/ComboBehavior.h"
#include "hits/HitState.h"

namespace Corvana::Casual {

class ComboState : public HitState {
 protected:
  ComboState(Hit hit, BusySquares takenOver, double delay) : HitState(std::move(hit), delay) {
    busySquares = std::move(takenOver);
  }

  // The two specials leave the board, and the effect begins where they met. The level hears of both, and of the combo
  // by its name. `kept` is only hidden.
  ComboBehavior& ConsumePair(std::string_view comboName, std::string_view effectName, const PieceWhorl* kept = nullptr);
  bool IsHorizontal() const { return hit.BlastHorizontalCount() > 0; }
};

}  // namespace Corvana::Casual
