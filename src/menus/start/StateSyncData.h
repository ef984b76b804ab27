// The state that the game passes at its start and before every level, behind the loading screen. It brings the levels
// up to date, once a day or for test users each time, and waits for remote configuration. A sync that fails holds
// nothing up; a version that is too old never gets past it.
#pragma once

#include <optional>

#include "data/tidemark/SyncProviderSQLite.h"
#include "data/tidemark/SyncServerREST.h"
#include "foundation/IStateMachine.h"

namespace Corvana::Casual {

class StateSyncData : public IState {
 public:
  explicit StateSyncData(std::shared_ptr<IState> nextState) : nextState(std::move(nextState)) {}

  void Enter(IStateMachine& stateMachine) override;
  void UpdateState(IStateMachine& stateMachine) override;

 private:
  enum class SyncDataState { WaitFrame, UpgradeSchema, UpgradeApp, StartSync, SyncStep };  // one in each frame

  static void CheckSchema();
  void StartRun();
  void SyncCompleted(bool failed, const std::string& error);
  void ContinueLoading(IStateMachine& stateMachine);
  static void ConnectOnce();
  static void InitializeOnce();

  std::shared_ptr<IState> nextState;
  SyncDataState state = SyncDataState::WaitFrame;
  bool syncCompleted = false, hasBegunToConnect = false;

  std::optional<SyncServerREST> server;
  std::optional<SyncProviderSQLite> provider;
  std::optional<SyncClient> client;
};

}  // namespace Corvana::Casual
