#include "app/Installation.h"

#include "config/CurrentLevelList.h"
#include "config/RemoteConfigTutorial.h"
#include "data/database/DataAdapter.h"
#include "data/player/GameSparksPlayer.h"
#include "engine/ui/Button.h"
#include "foundation/Game.h"
#include "level/play/LevelPlay.h"
#include "platform/LocalizationEngine.h"
#include "platform/SoundGroupAudioEngine.h"

namespace Corvana::Casual {

namespace {

// Levels bring their tutorials along only where the play list gives one.
bool GivesTutorial(int position) {
  Game& game = Game::Instance();
  const auto tutorials = BuildRemoteConfig<RemoteConfigTutorial>(game.GetCurrentLevelList()->Name());
  return tutorials.CheckIfHasTutorial(position, game.LocalPlayer()->Level());
}

}  // namespace

void InstallGame() {
  Game& game = Game::Instance();
  game.AudioEngine.Install(std::make_shared<SoundGroupAudioEngine>());
  Button::SetSoundPlayer([](const std::string& sound) { Game::Instance().AudioEngine()->PlaySoundAndForget(sound); });
  game.LocalizationEngine.Install(std::make_shared<LocalizationEngine>());
  game.DataAdapter.Install({.make = [] { return std::make_shared<DataAdapter>(GivesTutorial); }});
  game.LocalPlayer.Install({
      .make = [] { return std::make_shared<GameSparksPlayer>(); },
      .start = [](GameSparksPlayer& player) { player.ReadFromLocalStorage(); },
      .update = &GameSparksPlayer::Update,
  });
  game.GetCurrentLevelList.Install(
      {.make = [&game] { return LoadCurrentLevelList(*game.DataAdapter(), *game.LocalPlayer()); }});
  game.LevelPlay.Install({.make = [] { return std::make_shared<LevelPlay>(); },
                          .update = &LevelPlay::Update,
                          .fixedUpdate = &LevelPlay::FixedUpdate});
}

}  // namespace Corvana::Casual
