#include "app/Installation.h"

#include "config/RemoteConfigLevelList.h"
#include "data/database/DataAdapter.h"
#include "data/player/GameSparksPlayer.h"
#include "engine/ui/Button.h"
#include "foundation/Game.h"
#include "level/LevelPlay.h"
#include "platform/LocalizationEngine.h"
#include "platform/SoundGroupAudioEngine.h"

namespace Corvana::Casual {

namespace {

std::shared_ptr<LevelList> LoadCurrentLevelList() {
  const auto settings = BuildRemoteConfig<RemoteConfigLevelList>();
  auto list = Game::Instance().DataAdapter()->LevelListStore().Load(settings.list);
  if (!list) throw MissingError("no level list " + settings.list);
  list->SetLevelCap(settings.highestlevelCap);
  list->SetLevelCapVersion(settings.highestlevelCapVersion);
  list->SetFakeAppVersion(settings.fakeAppVersion);
  return std::make_shared<LevelList>(*std::move(list));
}

}  // namespace

void InstallGame() {
  Game& game = Game::Instance();
  game.AudioEngine.Install(std::make_shared<SoundGroupAudioEngine>());
  Button::SetSoundPlayer([](const std::string& sound) { Game::Instance().AudioEngine()->PlaySoundAndForget(sound); });
  game.LocalizationEngine.Install(std::make_shared<LocalizationEngine>());
  game.DataAdapter.Install({.make = [] { return std::make_shared<DataAdapter>(); }});
  game.LocalPlayer.Install({
      .make = [] { return std::make_shared<GameSparksPlayer>(); },
      .start = [](GameSparksPlayer& player) { player.ReadFromLocalStorage(); },
      .update = &GameSparksPlayer::Update,
  });
  game.GetCurrentLevelList.Install({.make = LoadCurrentLevelList});
  game.LevelPlay.Install({.make = [] { return std::make_shared<LevelPlay>(); },
                          .update = &LevelPlay::Update,
                          .fixedUpdate = &LevelPlay::FixedUpdate});
}

}  // namespace Corvana::Casual
