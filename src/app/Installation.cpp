#include "app/Installation.h"

#include "config/RemoteConfigTutorial.h"
#include "data/database/DataAdapter.h"
#include "data/player/GameSparksPlayer.h"
#include "engine/ui/Button.h"
#include "foundation/Game.h"
#include "platform/SoundGroupAudioEngine.h"

namespace Corvana::Casual {

void InstallGame() {
  Game& game = Game::Instance();
  game.AudioEngine.Install(std::make_shared<SoundGroupAudioEngine>());
  Button::SetSoundPlayer([](const std::string& sound) { Game::Instance().AudioEngine()->PlaySoundAndForget(sound); });
  game.DataAdapter.Install({.make = [] { return std::make_shared<DataAdapter>(); }});
  game.LocalPlayer.Install({
      .make = [] { return std::make_shared<GameSparksPlayer>(); },
      .start = [](GameSparksPlayer& player) { player.ReadFromLocalStorage(); },
      .update = &GameSparksPlayer::Update,
  });
}

}  // namespace Corvana::Casual
