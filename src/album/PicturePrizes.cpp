#include "album/PicturePrizes.h"

#include "album/animated/AnimatedCgManager.h"
#include "album/puzzle/PlayerPuzzleCgs.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

SizzlePassReward AsPaid(const SizzlePassReward& prize) {
  SizzlePassReward paid = Game::Instance().PlayerPuzzleCgs()->AsPaid(prize);
  AnimatedCgManager& films = *Game::Instance().AnimatedCgManager();
  if (const AnimCg* film = films.GetAnimCg(prize.animCgId); film && !film->HasLockedPart()) {
    paid.hc += films.GetRefundValue(prize.animCgId);
    paid.animCgId = 0;
  }
  return paid;
}

}  // namespace Corvana::Casual
