#include "wallet/refill/PurchaseEvents.h"

#include "foundation/Game.h"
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
  if (const auto level = Ask(facts.level); level && level->isPlayed) {
    return {.level = level->position,
            .girl = girl,
            .totalMoves = level->totalMoves,
            .movesLeft = level->movesLeft,
            .levelTarget = level->target,
            .levelProgress = level->progress};
  }
  const auto mainUI = game.Menu()->mainUIBehaviour;
  const auto match = mainUI && mainUI->ActiveMenuTab() == ActiveTab::Home ? Ask(facts.currentMatch) : std::nullopt;
  if (match && match->offLineUntil > DeviceClock::UtcNow()) return {.girl = girl, .timegate = match->timeGatesReached};
  return {};
}

}  // namespace Corvana::Casual
