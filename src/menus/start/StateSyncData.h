// The state that the game passes at its start and before every level, behind the loading screen. It lets the levels be
// brought up to date (LevelSync.h), and waits for remote configuration. A version that is too old never gets past it.
#pragma once

#include <memory>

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
  void ContinueLoading(IStateMachine& stateMachine);
  static void ConnectOnce();
  static void InitializeOnce();

  std::shared_ptr<IState> nextState;
  SyncDataState state = SyncDataState::WaitFrame;
  bool hasBegunToConnect = false;
};

}  // namespace Corvana::Casual
