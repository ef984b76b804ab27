#include "duels/arenas/UnlockScreens.h"

#include "duels/home/ScreenHomeBehaviour.h"
#include "foundation/Game.h"
#include "menus/Menu.h"

namespace Corvana::Casual {

COMPONENT(ScreenArenaUnlocksBehaviour)
COMPONENT(ScreenLevelUnlocksBehaviour)

void ScreenArenaUnlocksBehaviour::Describe(Binder& b) { OPERATIONS(ScreenArenaUnlocksBehaviour, OnClickContinue); }

void ScreenArenaUnlocksBehaviour::Show() {
  popUp.Show([this] { OnClickContinue(); });
}

void ScreenArenaUnlocksBehaviour::OnClickContinue() {
  if (popUp.Hide()) Game::Instance().Menu()->screenHomeBehaviour->FinishUnlockArena();
}

void ScreenLevelUnlocksBehaviour::Describe(Binder& b) { FIELDS(ScreenLevelUnlocksBehaviour, animator); }

void ScreenLevelUnlocksBehaviour::Show() {
  Owner().ToFront();
  animator->Play("AppearAndDisappear");
}

}  // namespace Corvana::Casual
