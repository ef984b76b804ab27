// What hits do to single pieces, whatever special they come from.
#pragma once

#include "board/ILevel.h"
#include "board/PieceSharedBehavior.h"
#include "board/PieceWhorl.h"
#include "hits/ICube.h"

namespace Corvana::Casual {

PieceSharedBehavior& ViewOf(const PieceWhorl& piece);  // throws MissingError: hits only play with pieces that are shown
ICube* CubeOf(const PieceWhorl& piece);                // none for a piece that is no cube

// The piece belongs to an effect now: it rests on its cell, and no other special strikes it. Never lock a piece by
// hand: one that has just landed would land again.
void Seize(PieceWhorl& piece);

void Credit(const PieceWhorl& cleared);  // its points, and its charge for the friend

// What is credited from here on, by cubes and specials. Blockers show their own.
class Earnings {
 public:
  Earnings();
  int Sum() const;

 private:
  int before;
};

// The cube counts, and bursts or flies to the header. It leaves the board at once, so that no other hit finds it.
void Collect(PieceWhorl& cube);
void UnCube(PieceWhorl& cubedSpecial);  // a cube that carries a special gives way to it

// A special reaches a piece: the piece and its square hear of it; then a cube is collected and another special fires.
// Does nothing to a piece that belongs to an effect already. What lies under a cover is spared: the cover takes it.
void Strike(PieceWhorl& piece, int specialSourceId);

// The same for a cell, which may be empty: what covers it is struck all the same. Outside the board nothing happens.
void Strike(BoardPosition cell, int specialSourceId);

// Everything around an explosion, its own cell too. A blocking square shelters what stands on it, but for the cells
// within `radius` steps up, down and sideways.
void StrikeBlock(BoardPosition centre, int radius, int specialSourceId);

constexpr int kComboSourceId = 9999;  // what pieces remember in place of a special's number

}  // namespace Corvana::Casual
