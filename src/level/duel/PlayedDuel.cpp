#include "level/duel/PlayedDuel.h"

#include "foundation/Game.h"
#include "level/duel/DuelConnection.h"

namespace Corvana::Casual {
namespace {

struct PlayedDuel {
  std::shared_ptr<DuelConnection> connection;
  StepletHandle end;
};

}  // namespace

// The other side's patience counts from when they notice that their line is cut, which takes them about as long.
void LeavePlayedDuelLater(std::shared_ptr<DuelConnection> connection) {
  const auto patience = static_cast<double>(kPatienceAtTheEnd.count());
  Game::Instance().Owned<PlayedDuel>() = {std::move(connection), Game::Instance().StepletExecuter()->DelayedCallback(
                                                                     Seconds(patience), LeavePlayedDuelNow)};
}

void LeavePlayedDuelNow() {
  PlayedDuel& duel = Game::Instance().Owned<PlayedDuel>();
  duel.end.Stop();
  duel.connection = nullptr;
}

}  // namespace Corvana::Casual
