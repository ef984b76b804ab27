#include "menus/start/LevelSync.h"

#include "config/RemoteConfigLevelList.h"
#include "config/RemoteConfigTestUsers.h"
#include "data/database/DataAdapter.h"
#include "data/database/DatabaseSettings.h"
#include "engine/base/Log.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "online/InternetConnectionCheckerBehavior.h"

namespace Corvana::Casual {

void LevelSync::RunIfDue() {
  const bool isTestUser = RemoteConfigTestUsers().ContainsPlayer(*Game::Instance().LocalPlayer());
  if (isTestUser) Log::Warning("Always syncing as player is part of testUsers remote-config value.");
  Run(isTestUser ? std::chrono::hours(0) : std::chrono::hours(24));
}

bool LevelSync::IsBringingTheList() try {
  if (Game::Instance().DataAdapter()->LevelListStore().Load(RemoteConfigLevelList().list)) return false;
  if (!std::exchange(hasSoughtList, true)) Run(std::chrono::hours(0));
  return isRunning;
} catch (const GameError& error) {  // of a disk that can't be read, whoever needs the levels tells the player
  Log::Warning("The list of levels can't be read: " + std::string(error.what()));
  return false;
}

void LevelSync::Run(std::chrono::seconds interval) try {
  using namespace DatabaseSettings;
  Game& game = Game::Instance();
  const bool isOffline = game.InternetConnectionCheckerBehavior()->ConnectionIsMissing();
  const bool hasNobodyToAsk = isOffline || AppSettings::Installed().backEndURL.empty();
  if (isRunning || hasNobodyToAsk || DeviceClock::SteadyNow() < restsUntil) return;
  isRunning = true;
  client.reset();  // it refers to the others
  server.emplace(SyncRESTServiceURL(), AppSettings::Installed().syncUserId, SyncEncryptionPassword(), SyncConfigFile());
  provider.emplace(game.DataAdapter()->GetDatabase());
  client.emplace(SyncConfigFile(), *provider, *server);
  const auto completed = std::bind_front(&LevelSync::OnCompleted, this);
  interval == interval.zero() ? client->SynchronizeAsync(completed) : client->SynchronizeAsync(interval, completed);
} catch (const GameError& error) {
  OnCompleted(true, error.what());
}

void LevelSync::OnCompleted(bool failed, const std::string& error) {
  constexpr auto kRest = std::chrono::minutes(10);
  isRunning = false;
  if (!failed) return;
  restsUntil = DeviceClock::SteadyNow() + kRest;
  Log::Warning("The table sync failed: " + error);
}

}  // namespace Corvana::Casual
