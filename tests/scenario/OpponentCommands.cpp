// The footers with boosters that a duel can have, and that nothing in the game shows yet.
#include "boosters/duel/DuelFooters.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

// duel footer charge, or fixed
void AttachDuelFooter(Run&, const Line& line) {
  Word(line, 2) == "charge" ? void(AttachFooterChargeBooster()) : void(AttachFooterFixedBooster());
}

const bool kOpponentCommands[] = {Register("duel footer", AttachDuelFooter)};

}  // namespace
}  // namespace Corvana::Casual::Scenario
