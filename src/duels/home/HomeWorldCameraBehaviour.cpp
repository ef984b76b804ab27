#include "duels/home/HomeWorldCameraBehaviour.h"

#include "foundation/Game.h"

namespace Corvana::Casual {

COMPONENT(HomeWorldCameraBehaviour)

void HomeWorldCameraBehaviour::Describe(Binder& b) {
  FIELDS(HomeWorldCameraBehaviour, animator, camera);
  OPERATIONS(HomeWorldCameraBehaviour, PanLeft, PanRight, PanMid);
}

void HomeWorldCameraBehaviour::Created() {
  logEnabled = false;
  camera->viewport = CameraUtil::ViewportRect();
}

void HomeWorldCameraBehaviour::SetTrigger(std::string trigger) {
  if (!currentTrigger.empty()) animator->ResetTrigger(currentTrigger);
  currentTrigger = std::move(trigger);
  animator->SetTrigger(currentTrigger);
}

void HomeWorldCameraBehaviour::Warp() {
  constexpr float kSoundDelay = 0.83f;
  Game::Instance().AudioEngine()->PlaySoundAndForget("sfx-unlock-area-whoosh", 1, {}, kSoundDelay);
  SetTrigger("Warp");
}

void HomeWorldCameraBehaviour::ZoomIn() {
  animator->Play("ZoomIn");
  Game::Instance().AudioEngine()->PlaySoundAndForget("sfx-transition-to-search-in");
}

void HomeWorldCameraBehaviour::ZoomOut() {
  animator->Play("ZoomOut");
  Game::Instance().AudioEngine()->PlaySoundAndForget("sfx-transition-to-search-out");
}

}  // namespace Corvana::Casual
