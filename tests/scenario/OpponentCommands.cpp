// What only duels have that nothing in the game shows yet: thinking computer players, and the footers with boosters.
#include "boosters/duel/DuelFooters.h"
#include "foundation/AppSettings.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

void ChooseByStrength(Run&, const Line&) { AppSettings::AddInstalled(Data::Members{{"opponentsByStrength", true}}); }

// duel footer charge, or fixed
void AttachDuelFooter(Run&, const Line& line) {
  Word(line, 2) == "charge" ? void(AttachFooterChargeBooster()) : void(AttachFooterFixedBooster());
}

const bool kOpponentCommands[] = {Register("opponents by strength", ChooseByStrength),
                                  Register("duel footer", AttachDuelFooter)};

}  // namespace
}  // namespace Corvana::Casual::Scenario
