#include "platform/Installation.h"

#include "engine/ui/Button.h"
#include "foundation/Game.h"
#include "platform/LocalizationEngine.h"
#include "platform/SoundGroupAudioEngine.h"

namespace Corvana::Casual {

void InstallPlatform(Game& game) {
  game.AudioEngine.Install(std::make_shared<SoundGroupAudioEngine>());
  Button::SetSoundPlayer([](const std::string& sound) { Game::Instance().AudioEngine()->PlaySoundAndForget(sound); });
  game.LocalizationEngine.Install(std::make_shared<LocalizationEngine>());
}

}  // namespace Corvana::Casual
