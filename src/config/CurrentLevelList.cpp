#include "config/CurrentLevelList.h"

#include "config/RemoteConfigLevelList.h"
#include "config/RemoteConfigTestUsers.h"
#include "config/RemoteConfigTutorial.h"
#include "engine/base/Log.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

std::shared_ptr<LevelList> LoadCurrentLevelList(DataAdapter& data, const GameSparksPlayer& player) {
  const auto config = RemoteConfigLevelList();
  std::string name = config.list;
  if (RemoteConfigTestUsers().ContainsPlayer(player)) {
    name = "Pre-release";
    Log::Warning("User is part of testUsers remote-config value and will use level-list " + name);
  }
  auto list = data.LevelListStore().Load(name);
  if (!list) {
    Log::Error("There is no level list " + name);
    name = RemoteConfigLevelList::kBuiltIn;
    list = data.LevelListStore().Load(name);
  }
  if (!list) throw MissingError("no level list " + name);
  const auto current = std::make_shared<LevelList>(*std::move(list));
  current->SetLevelCap(config.highestlevelCap);
  current->SetLevelCapVersion(config.highestlevelCapVersion);
  current->SetFakeAppVersion(config.fakeAppVersion);
  return current;
}

bool GivesTutorial(int position) {
  Game& game = Game::Instance();
  const auto tutorials = RemoteConfigTutorial(game.GetCurrentLevelList()->Name());
  return tutorials.CheckIfHasTutorial(position, game.LocalPlayer()->Level());
}

}  // namespace Corvana::Casual
