// A booster that the player has in stock and aims at a cell. The way of one use:
//
//   ButtonSimpleBoosterBehaviour   is pressed; without stock it sells some first
//   StateBoosterSelectTarget       locks and darkens the board, and waits for a touch and for the board to rest
//   BoosterExecutionBehaviour      plays the effect, takes one from the stock, strikes the cells, and frees the board
#pragma once

#include <optional>
#include <vector>

#include "board/BoardPosition.h"

namespace Corvana::Casual {

class ISimpleBooster {
 public:
  virtual ~ISimpleBooster() = default;
  virtual int ID() const = 0;
  virtual std::optional<BoardPosition> GetValidTargetPosition() const = 0;  // what it proposes: near the middle
  virtual bool IsValidTargetPosition(BoardPosition targetPosition) const = 0;
  virtual std::vector<BoardPosition> GetImpactPositions(BoardPosition targetPosition) const = 0;  // also off the board
  virtual void Execute(BoardPosition targetPosition) = 0;
};

}  // namespace Corvana::Casual
