// The commands about the shop and the offers.
#include "data/player/GameSparksPlayer.h"
#include "foundation/Game.h"
#include "level/play/LevelPlay.h"
#include "store/offers/OfferPopUp.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

// Lets offers open by themselves, leaves a level and checks the time left of unlimited energy. The
// command "offers on" only leaves a mark in run.world.values, which is read after each launch.
void ExpectEnergy(Run&, const Line& line) {
  const auto left = Game::Instance().LocalPlayer()->UnlimitedEnergyExpirationDateUtc() - DeviceClock::UtcNow();
  // Rounded to the nearest minute, so 59 minutes and 40 seconds count as 60. A date in the past
  // counts as 0.
  const auto minutes = std::max<int64_t>(std::chrono::round<std::chrono::minutes>(left).count(), 0);
  if (minutes != ToInt(Word(line, 2))) throw Difference("there are " + std::to_string(minutes) + " minutes");
}

// The mark is read only at a launch, so "offers on" has to be said before it.
const bool kOfferCommands[] = {
    Register("offers on", [](Run& run, const Line&) { run.world.values["offers on"]; }),
    Register("leave level", [](Run&, const Line&) { Game::Instance().LevelPlay()->Loader().Unload(); }),
    Register("expect energy", ExpectEnergy),
    AfterLaunch([](Run& run) { OffersOpenByThemselves() = run.world.values.contains("offers on"); }),
};

}  // namespace
}  // namespace Corvana::Casual::Scenario
