#include "platform/Installation.h"

#include "engine/ui/Button.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "platform/LocalizationEngine.h"
#include "platform/SoundGroupAudioEngine.h"
#include "platform/analytics/FirebaseEngine.h"

namespace Corvana::Casual {

void InstallPlatform(Game& game) {
  game.AudioEngine.Install(std::make_shared<SoundGroupAudioEngine>());
  Button::SetSoundPlayer([](const std::string& sound) { Game::Instance().AudioEngine()->PlaySoundAndForget(sound); });
  game.FirebaseEngine.Install({.make = [] {  // on first use: by then the settings name the service
    return std::make_shared<FirebaseEngine>(
        std::make_unique<RemoteConfigClient>(AppSettings::Installed().remoteConfigURL));
  }});
  game.LocalizationEngine.Install(std::make_shared<LocalizationEngine>());
}

}  // namespace Corvana::Casual
