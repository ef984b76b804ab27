/*
 * Counts every collected piece, but draws a random delay, from 0.25 to about 0.43, only for one
 * with a target.
 */
#include "board/PieceCollectManager.h"

namespace Corvana::Casual {

float PieceCollectManager::GetDelay(const ILevelTarget* levelTarget) {
  ++count;
  if (!levelTarget) return 0.35f;
  return 0.25f + static_cast<float>(ILevel::Current().Random().NextDouble() * 0.18);
}

}  // namespace Corvana::Casual
