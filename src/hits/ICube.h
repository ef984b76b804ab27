// What the hits ask of a cube, beside what every piece's view can do. The cube's view (the floor above) carries this
// interface, and the hits find it there: dynamic_cast<ICube*>(piece.SharedBehavior()).
#pragma once

#include "board/Hit.h"
#include "engine/base/Maths.h"

namespace Corvana::Casual {

class ICube {
 public:
  virtual ~ICube() = default;

  // A large group gathers: the cube leans back and glides to the point. It is there after 0.26 s at the latest, when
  // the hit calls DestroyPiece, which drops what is left of the way.
  virtual void ConsolidateTo(Engine::Vec3 worldPosition) = 0;

  // The cube becomes the special itself, at once: when this returns, the special stands on its cell (or falls there in
  // its place), unlocked, and the cube is on its way to the pool. Neither the board's lock nor the cell's is touched:
  // the hit holds both. A rocket's direction is one draw of the level's generator. Where cubes may carry specials
  // (`onlyUnCubedSpecials` is false) the cube stays, and is what comes back.
  virtual PieceWhorl& ConvertToSpecial(CubeSymbol symbol) = 0;

  // The same for a cube that carries a special already; without a draw.
  virtual PieceWhorl& UnCubeSpecial() = 0;

  // A light over the cube that is about to carry a special.
  virtual void ShowReturnPieceFX() = 0;
};

}  // namespace Corvana::Casual
