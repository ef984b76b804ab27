#include "menus/start/StateSyncData.h"

#include "config/RemoteConfigEvent.h"
#include "config/RemoteConfigPopUps.h"
#include "data/database/DataAdapter.h"
#include "data/database/DataStore.h"
#include "data/database/SchemaUpgradeClient.h"
#include "engine/scene/Guard.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "menus/start/GuardianBehaviour.h"
#include "menus/start/LevelSync.h"
#include "online/InternetConnectionCheckerBehavior.h"
#include "online/SecureTime.h"
#include "online/cache/NKCache.h"

namespace Corvana::Casual {
namespace {

LevelSync& TheLevelSync() { return Game::Instance().Owned<LevelSync>(); }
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
      TheLevelSync().RunIfDue();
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

void StateSyncData::ContinueLoading(IStateMachine& stateMachine) {
  Game& game = Game::Instance();
  if (!game.NakamaManager()->IsInitialized()) return;  // it wouldn't hear of the cache's connection
  if (IsFirstPass() && !std::exchange(hasBegunToConnect, true)) ConnectOnce();
  if (!game.FirebaseEngine()->FetchCompleted()) return;
  if (game.Guardian()->UpgradeIsRequired()) return;
  if (IsFirstPass()) InitializeOnce();
  if (!game.Menu()->initialLoadingIsCompleted && TheLevelSync().IsBringingTheList()) return;
  if (!SecureTime::IsSecure()) SecureTime::InitializeTime();
  game.InternetConnectionCheckerBehavior()->CheckInternetConnection();
  Guard(nullptr, [&] { game.RaiseOnDBSyncCompleted(); });  // an observer that throws must not keep the game here
  game.Guardian()->EnableFocusMonitoring();
  stateMachine.ChangeState(nextState);
}

void StateSyncData::ConnectOnce() {
  Game::Instance().SupportActionManager();  // hears of the connection from here on
  Game::Instance().NakamaCache()->sync.BeginFirstSync();
}

// What needs remote configuration, and lasts for the whole run.
void StateSyncData::InitializeOnce() {
  Game& game = Game::Instance();
  game.event = std::make_shared<RemoteConfigEvent>();
  game.remoteConfigOfflinePopup = std::make_shared<RemoteConfigOfflinePopup>();
  game.NakamaCache()->sync.ContinueFirstSync();
}

}  // namespace Corvana::Casual
