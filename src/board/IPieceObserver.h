// What a piece tells its views. A kind's view decides here what a hit does to it.
#pragma once

#include <optional>

#include "board/Hit.h"
#include "engine/base/Observers.h"

namespace Corvana::Casual {

class IPieceObserver : public Engine::Observer {
 public:
  virtual void OnHit(const Hit&, float /*delay*/) {}
  virtual void OnAdjacentHit(const Hit&, float /*delay*/) {}
  virtual void OnMoveCompleted(PieceWhorl&) {}  // it has landed, or was placed when the level began

  // The computer player's what-if: nothing may show, and the rollback undoes what the hit did. None: no effect.
  virtual std::optional<HiddenHitResult> OnHiddenHit(const Hit&) { return std::nullopt; }
  virtual std::optional<HiddenHitResult> OnHiddenAdjacentHit(const Hit&) { return std::nullopt; }
  virtual void OnRollbackHiddenHit(const Hit&) {}
  virtual void OnRollbackHiddenAdjacentHit(const Hit&) {}
};

}  // namespace Corvana::Casual
