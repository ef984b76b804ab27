#include "level/ScreenPostLevelBehaviour.h"

#include "foundation/Game.h"
#include "level/LevelPlay.h"

namespace Corvana::Casual {

COMPONENT(ScreenPostLevelBehaviour)

void ScreenPostLevelBehaviour::Describe(Binder& b) {
  b.Operation("OnClickButtonPlayNext", &ScreenPostLevelBehaviour::OnClickButtonPlayNext);
  b.Operation("OnClickButtonHome", &ScreenPostLevelBehaviour::OnClickButtonHome);
}

void ScreenPostLevelBehaviour::Created() { Owner().SetActive(false); }

void ScreenPostLevelBehaviour::Show() {
  Owner().SetActive(true);
  popUp.Show([this] { OnClickButtonHome(); });
}

void ScreenPostLevelBehaviour::OnClickButtonPlayNext() { OnClickButtonHome(); }

void ScreenPostLevelBehaviour::OnClickButtonHome() {
  if (!popUp.IsVisible()) return;
  popUp.Hide();
  Game::Instance().LevelPlay()->Loader().Unload();
}

}  // namespace Corvana::Casual
