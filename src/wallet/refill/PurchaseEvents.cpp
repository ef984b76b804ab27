#include "wallet/refill/PurchaseEvents.h"

#include "foundation/Game.h"
#include "level/play/LevelPlay.h"
#include "menus/MainUIBehaviour.h"
#include "menus/Menu.h"

namespace Corvana::Casual {

FirebaseHelper::BoughtDetails PurchaseContext() {
  struct Kept {
    std::string girl;  // the details only point at it
  };
  Game& game = Game::Instance();
  const AnalyticsFacts& facts = game.Owned<AnalyticsFacts>();
  const std::string& girl = game.Owned<Kept>().girl =
      Ask(facts.lastVisitedNpc).value_or(AnalyticsFacts::Character()).name;
  if (const LevelPlay& level = *game.LevelPlay(); level.Phase() != LevelPhase::Stopped) {
    LevelVersion& version = *level.LevelVersion();
    return {.level = level.LevelPosition(),
            .girl = girl,
            .totalMoves = version.MoveLimit(),
            .movesLeft = level.MovesRemainingInTurn(),
            .levelTarget = version.LevelTarget()->GetTotalTargetGoal(),
            .levelProgress = version.LevelTarget()->GetCurrentTargetCount()};
  }
  const auto mainUI = game.Menu()->mainUIBehaviour;
  const auto match = mainUI && mainUI->ActiveMenuTab() == ActiveTab::Home ? Ask(facts.currentMatch) : std::nullopt;
  if (match && match->offLineUntil > DeviceClock::UtcNow()) return {.girl = girl, .timegate = match->timeGatesReached};
  return {};
}

}  // namespace Corvana::Casual
