#include "devtools/desktop/DesktopHelp.h"

#include "engine/assets/Resources.h"
#include "engine/base/Log.h"
#include "engine/input/Input.h"
#include "engine/scene/Template.h"
#include "engine/scene/Time.h"
#include "foundation/Game.h"
#include "level/footer/IngameFooterBehaviour.h"
#include "level/header/IngameHeaderBehaviour.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

COMPONENT(WindowsBuildHelper)
COMPONENT(FPSDisplayBehaviour)
COMPONENT(TimelineDummy)

void WindowsBuildHelper::Update() {
  for (const KeyEvent& event : Input::Keys()) {
    if (event.key != Key::Shortcut) continue;
    if (event.text == "P") Time::SetScale(Time::Scale() == 0 ? 1 : 0);
    if (event.text == "H") ToggleInterface();
  }
}

void WindowsBuildHelper::ToggleInterface() {
  const LevelPlay& level = *Game::Instance().LevelPlay();
  if (!level.IsPlaying() || !level.HeaderSinglePlayer() || !level.FooterSinglePlayer()) {
    return Log::Error("Can only hide UI while playing a level.");
  }
  uiIsHidden = !uiIsHidden;
  level.HeaderSinglePlayer()->Owner().SetActive(!uiIsHidden);
  level.FooterSinglePlayer()->Owner().SetActive(!uiIsHidden);
  if (uiIsHidden) return;
  level.HeaderSinglePlayer()->Show();
  level.FooterSinglePlayer()->Show();
}

void FPSDisplayBehaviour::Describe(Binder& b) { FIELDS(FPSDisplayBehaviour, text); }

void FPSDisplayBehaviour::Update() {
  deltaTime += (Time::RealDelta() - deltaTime) * 0.1f;
  const long rate = deltaTime > 0 ? std::lround(1 / deltaTime) : 0;
  text->text = std::to_string(rate) + " fps " + (postfix.empty() ? "" : " - " + postfix);
}

void TimelineDummy::Started() {
  Resources::Load<Template>("home")->Make();
  Owner().Destroy();
}

}  // namespace Corvana::Casual
