#include "menus/start/StateSyncData.h"

#include "config/RemoteConfigEvent.h"
#include "config/RemoteConfigPopUps.h"
#include "config/RemoteConfigTestUsers.h"
#include "data/database/DataAdapter.h"
#include "data/database/DataStore.h"
#include "data/database/DatabaseSettings.h"
#include "data/database/SchemaUpgradeClient.h"
#include "engine/base/Log.h"
#include "engine/scene/Guard.h"
#include "foundation/Game.h"
#include "menus/start/GuardianBehaviour.h"
#include "online/InternetConnectionCheckerBehavior.h"
#include "online/SecureTime.h"
#include "online/cache/NKCache.h"

namespace Corvana::Casual {
namespace {

// The player waits as long for the game server, and no longer for both.
constexpr double kSyncTimeOutAtStart = NKCache::kRequestTimeOutSeconds;

bool IsFirstPass() { return !Game::Instance().remoteConfigOfflinePopup; }

}  // namespace

void StateSyncData::Enter(IStateMachine&) {
  Game& game = Game::Instance();
  if (!game.Loading()) game.Loading.Install(std::make_shared<Loading>());
  game.Loading()->EnableSpinner();
}

// The step is counted before its work, so that one which throws isn't tried for ever.
void StateSyncData::UpdateState(IStateMachine& stateMachine) {
  using enum SyncDataState;
  switch (state) {
    case WaitFrame:
      state = UpgradeSchema;
      return;
    case UpgradeSchema:
      state = UpgradeApp;
      return CheckSchema();
    case UpgradeApp:
      state = StartSync;
      return SimpleAppUpgrade::Upgrade();
    case StartSync:
      state = SyncStep;
      StartRun();
      [[fallthrough]];
    case SyncStep:
      return ContinueLoading(stateMachine);
  }
}

// No script is applied to the levels. That one is waiting only means that the shipped sync configuration is newer.
void StateSyncData::CheckSchema() {
  SchemaUpgradeClient schema(*Game::Instance().DataAdapter()->GetDatabase(), "SchemaUpgrades");
  if (schema.UpgradeIsRequired()) DataStore::RemoveSyncConfigurationFile();
}

void StateSyncData::StartRun() try {
  using namespace DatabaseSettings;
  Game& game = Game::Instance();
  const bool isOffline = game.InternetConnectionCheckerBehavior()->ConnectionIsMissing();
  if (isOffline || AppSettings::Installed().backEndURL.empty()) return SyncCompleted(false, "");  // nobody to ask
  server.emplace(SyncRESTServiceURL(), AppSettings::Installed().syncUserId, SyncEncryptionPassword(), SyncConfigFile());
  if (IsFirstPass()) server->timeOutSeconds = kSyncTimeOutAtStart;
  provider.emplace(game.DataAdapter()->GetDatabase());
  client.emplace(SyncConfigFile(), *provider, *server);
  const auto completed = std::bind_front(&StateSyncData::SyncCompleted, this);
  if (RemoteConfigTestUsers().ContainsPlayer(*game.LocalPlayer())) {
    Log::Warning("Always syncing as player is part of testUsers remote-config value.");
    client->SynchronizeAsync(completed);
  } else {
    client->SynchronizeAsync(std::chrono::hours(24), completed);
  }
} catch (const GameError& error) {
  SyncCompleted(true, error.what());
}

void StateSyncData::SyncCompleted(bool failed, const std::string& error) {
  if (failed) Log::Warning("The table sync failed: " + error);
  syncCompleted = true;
}

void StateSyncData::ContinueLoading(IStateMachine& stateMachine) {
  Game& game = Game::Instance();
  if (!game.NakamaManager()->IsInitialized()) return;  // it wouldn't hear of the cache's connection
  if (IsFirstPass() && !std::exchange(hasBegunToConnect, true)) ConnectOnce();
  if (!game.FirebaseEngine()->FetchCompleted()) return;
  if (IsFirstPass() && !game.Guardian()->UpgradeIsRequired()) InitializeOnce();  // beside the table sync, not after it
  if (!syncCompleted || game.Guardian()->UpgradeIsRequired()) return;
  if (!SecureTime::IsSecure()) SecureTime::InitializeTime();
  game.InternetConnectionCheckerBehavior()->CheckInternetConnection();
  Guard(nullptr, [&] { game.RaiseOnDBSyncCompleted(); });  // an observer that throws must not keep the game here
  game.Guardian()->EnableFocusMonitoring();
  stateMachine.ChangeState(nextState);
}

void StateSyncData::ConnectOnce() {
  Game::Instance().SupportActionManager();  // hears of the connection from here on
  Game::Instance().NakamaCache()->BeginFirstSync();
}

// What needs remote configuration, and lasts for the whole run.
void StateSyncData::InitializeOnce() {
  Game& game = Game::Instance();
  game.event = std::make_shared<RemoteConfigEvent>();
  game.remoteConfigOfflinePopup = std::make_shared<RemoteConfigOfflinePopup>();
  game.NakamaCache()->ContinueFirstSync();
}

}  // namespace Corvana::Casual
