// The arenas of the duels, and the search for an opponent.
#include "duels/search/ScreenSearchOpponentBehaviour.h"
#include "foundation/Game.h"
#include "foundation/Loading.h"
#include "level/play/LevelPlay.h"
#include "menus/Menu.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

constexpr const char* kDuelsFirst = "duels first";

void OpenAtDuels(Run& run, const Line&) { run.world.values[kDuelsFirst] = "yes"; }

void TellMenu(Run& run) {
  if (run.world.values.contains(kDuelsFirst)) Game::Instance().Menu()->opensArenas = true;
}

// come home from duel ARENA STARS
void ComeHomeFromDuel(Run& run, const Line& line) {
  LevelPlay& level = *Game::Instance().LevelPlay();
  Game::Instance().Menu()->Reset();
  run.Frames(2);
  GameSparksPlayer& player = *Game::Instance().LocalPlayer();
  player.SetJustPlayedArenaId(ToInt(Word(line, 4)));
  player.SetArenaLevelIndex(player.ArenaLevelIndex() + 1);
  player.SetJustUnlockedLevelIndex(player.ArenaLevelIndex());
  level.SetStarsWon(ToInt(Word(line, 5)));
  Game::Instance().Menu()->opensArenas = true;
  const auto loading = std::make_shared<Loading>();
  Game::Instance().Loading.Install(loading);
  loading->ShowInstantly();
  level.Loader().goToMenu();
}

void TransferStakes(Run&, const Line&) {
  auto& search = *Game::Instance().Menu()->searchOpponentBehaviour;
  search.StartSteplet(search.DelayedStakeTransfer());
}

const bool kDuelScreenCommands[] = {Register("transfer stakes", TransferStakes), Register("duels first", OpenAtDuels),
                                    Register("come home from duel", ComeHomeFromDuel), AfterLaunch(TellMenu)};

}  // namespace
}  // namespace Corvana::Casual::Scenario
