/*
 * Tells quest monitors how many cubes of a color a move took and whether it fired a given special
 * or combination.
 */
#include "quests/monitors/MoveObjectives.h"

#include "board/Hit.h"

namespace Corvana::Casual {

int MoveObjectives::CubesOfColor(const Hit& move, int color) {
  return move.IsCube() && move.PieceColor() == color ? move.Count() : 0;
}

bool MoveObjectives::Fires(const Hit& move, std::string_view special) {
  const int bombs = move.BombCount(), rockets = move.BlastCount(), lightnings = move.LightningCount();
  // A single piece can't be a combination, so "bomb+rocket" is false here. Likewise a bomb fired
  // together with a rocket doesn't count for "bomb".
  if (move.Count() == 1)
    return (bombs && special == "bomb") || (rockets && special == "rocket") || (lightnings && special == "lightning");
  if (special == "bomb+bomb") return bombs == 2;
  if (special == "bomb+rocket") return bombs == 1 && rockets == 1;
  if (special == "lightning+bomb") return bombs == 1 && lightnings == 1;
  if (special == "rocket+rocket") return rockets == 2;
  if (special == "lightning+rocket") return rockets == 1 && lightnings == 1;
  // An unknown name ends up false.
  return special == "lightning+lightning" && lightnings == 2;
}

}  // namespace Corvana::Casual
