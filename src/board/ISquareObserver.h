// What a square tells those who watch it. Override what you need.
#pragma once

#include "board/Hit.h"
#include "engine/base/Observers.h"

namespace Corvana::Casual {

class ISquareObserver : public Engine::Observer {
 public:
  virtual void OnNewPiece(PieceWhorl*) {}
  virtual void OnPieceRemoved(PieceWhorl*) {}  // none if there was no piece
  virtual void OnHit(const Hit&, float /*delay*/) {}
  virtual void OnAdjacentHit(const Hit&, float /*delay*/) {}
};

}  // namespace Corvana::Casual
