#include "duels/arenas/ScreenArenasBehaviour.h"

#include "duels/ScreenSelectBoosterBehaviour.h"
#include "duels/arenas/ScreenHomeArenasBehaviour.h"
#include "foundation/Game.h"
#include "level/duel/Arena.h"
#include "menus/MainUIBehaviour.h"
#include "menus/Menu.h"
#include "wallet/Counters.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual {

COMPONENT(ArenaListItemBehaviour)
COMPONENT(ScreenArenasBehaviour)

void ArenaListItemBehaviour::Describe(Binder& b) {
  FIELDS(ArenaListItemBehaviour, textRank, arenaId);
  OPERATIONS(ArenaListItemBehaviour, OnClickButtonPlay);
}

void ArenaListItemBehaviour::Created() {
  const Arena& arena = Game::Instance().ArenaCollection()->GetArenaById(arenaId);
  textRank->text = std::to_string(arena.FromRank()) + " - " + std::to_string(arena.ToRank());
  textRank->Owner().Parent()->SetActive(arena.ToRank() > 0);
}

void ArenaListItemBehaviour::OnClickButtonPlay() {
  Game& game = Game::Instance();
  Menu& menu = *game.Menu();
  const Arena& arena = game.ArenaCollection()->GetArenaById(arenaId);
  if (!game.Wallet()->CanAfford(Price::Gems(arena.Cost()))) return menu.modalNotEnoughCoins->Show();
  Owner().GetAbove<ScreenArenasBehaviour>()->Hide();
  menu.screenSelectBoosterBehaviour->Show(arena);
}

void ScreenArenasBehaviour::Describe(Binder& b) {
  FIELDS(ScreenArenasBehaviour, scrollRect, arenas);
  OPERATIONS(ScreenArenasBehaviour, OnClickButtonBack);
}

void ScreenArenasBehaviour::Show(int arenaId) {
  if (popUp.Show([this] { OnClickButtonBack(); })) popUp.Run(SnapInNextFrame(arenaId));
}

Steplet ScreenArenasBehaviour::SnapInNextFrame(int arenaId) {
  co_await NextFrame();
  SnapTo(*arenas.at(static_cast<size_t>(arenaId - 1)));
}

void ScreenArenasBehaviour::OnClickButtonBack() {
  if (!popUp.IsVisible()) return;
  const Menu& menu = *Game::Instance().Menu();
  menu.mainUIBehaviour->Show();
  menu.screenHomeArenasBehaviour->Show();
  Hide();
}

}  // namespace Corvana::Casual
