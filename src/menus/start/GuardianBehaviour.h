// Guards the running game, as Game::Instance().Guardian(): stops a version that is too old, asks the back end whether
// the menu is blocked, has new translations fetched, and tells the game when the player leaves and comes back.
#pragma once

#include "engine/base/DateTime.h"
#include "foundation/Loading.h"
#include "online/NakamaManagerBehaviour.h"
#include "online/SimpleAppUpgrade.h"

namespace Corvana::Casual {

class GuardianBehaviour : public StagioBaseComponent, private INakamaManagerObserver {
 public:
  // By the remote minimum version. Each question also asks the version switch, unless that request is still open.
  bool UpgradeIsRequired();
  static bool IsBelow(std::string_view version, int minimumMajor, int minimumMinor);
  bool MenuIsBlocked() const { return menuIsBlocked; }  // by the version switch: it must never finish loading

  void EnableFocusMonitoring() { focusMonitoringEnabled = true; }
  void DisableFocusMonitoring() { focusMonitoringEnabled = false; }
  void ShowLoading();  // until the game server is connected again

  static DateTime LastLockitUpdatedDate();  // of the translations that were fetched last
  static void SetLastLockitUpdatedDate(const DateTime& date);

  void Started();
  void Update();
  void Paused(bool paused);
  void Focused(bool focused);

 private:
  Steplet CheckMinimumVersion();
  Steplet CheckVersionSwitch();
  Steplet CheckLockitDate();

  void AfterConnected() override;
  void AfterDisconnected() override { isConnected = false; }
  void BeforeDisconnected() override { isConnected = false; }

  SimpleAppUpgrade appUpgrade;
  StepletHandle versionSwitchRequest;
  bool menuIsBlocked = false;
  std::unique_ptr<Loading> loading;

  bool focusMonitoringEnabled = false, didHaveFocus = true;
  bool isConnected = false;
  bool recoveryIsInProgress = false;  // the focus came back without a connection
  bool completeReConnect = false;     // in the next frame
};

}  // namespace Corvana::Casual
