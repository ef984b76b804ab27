#pragma once

#include <array>

#include "config/DevSettings.h"
#include "data/tidemark/SyncProviderSQLite.h"
#include "data/tidemark/SyncServerREST.h"
#include "devtools/modal/DevChatNavigationBehaviour.h"
#include "engine/text/Label.h"
#include "engine/ui/Dropdown.h"
#include "engine/ui/TextField.h"
#include "engine/ui/Toggle.h"
#include "foundation/Loading.h"
#include "foundation/PopUp.h"
#include "online/NakamaManagerBehaviour.h"

namespace Corvana::Casual {

// The developer's tools: what is played and against whom, what the player has, and the fast way through a story. What
// it sets for duels and boards holds until the process ends.
class DevModalBehaviour : public StagioBaseComponent, private INakamaManagerObserver {
 public:
  static void Open();

  // --- Who is logged in, and the levels
  void BtnCloseOnClick() { popUp.Hide(); }
  void BtnLogoutOnClick();
  void BtnPlayOnClick();  // the level that the developer works on, fresh from the table sync
  void OnLevelListChosen(int index);
  void OnWorkAreaToggled(bool isOn);
  void OnPlayerLevelTyped(const std::string& text);
  void OnStarsWonChosen(int index);
  void BtnReloadDatabaseOnClick();  // the next start begins with the shipped levels

  // --- Duels
  void OnStrengthToggled(int strength);
  void OnAutoPlayToggled(bool isOn);
  void ChangeTaps(int by);
  void ChangeTurns(int by);
  void ChangeTimeOut(int by);

  // --- The rest
  void OnUnCubedSpecialsToggled(bool isOn);
  void OnIngameMessagesToggled(bool isOn);
  void BtnAddCoinsOnClick();
  void BtnUnlockAllOnClick();
  void BtnResetBasketSystemOnClick();
  void BtnResetOnClick();  // all that the player has
  void BtnCrashOnClick();
  void OnFullScreenToggled(bool isOn);
  void OnWidthTyped(const std::string& text);
  void OnHeightTyped(const std::string& text);
  void BtnResetCameraOnClick();

  static void Describe(Binder& b);

 private:
  void Fill();
  void ShowLevelLists();
  void ShowStrength();
  void ShowCounters();
  void ChangeSettings(const std::function<void(DevSettings&)>& change);
  void SetLevelList(std::optional<LevelList> list);

  void AfterConnected() override;
  void AfterDisconnected() override;
  void AfterConnectRetryFailed() override { connecting.reset(); }
  void CoverUntilConnected();
  Steplet CancelSync();
  void SyncLevels();
  void OnLevelsSynced(bool failed);
  void PlayLevelOfDeveloper();

  Ref<Label> loggedInAs, taps, turns, timeOut;
  Ref<Dropdown> levelList, starsWon;
  Ref<TextField> playerLevel, width, height;
  Ref<Toggle> workArea, easy, medium, hard, autoPlay, unCubedSpecials, ingameMessages, fullScreen;
  Ref<DevChatNavigationBehaviour> chat;
  bool isFilling = false;  // a toggle that code switches calls its handler, too

  std::shared_ptr<const void> connection;
  std::shared_ptr<Loading> loading, connecting;
  std::optional<SyncServerREST> server;
  std::optional<SyncProviderSQLite> provider;
  std::optional<SyncClient> client;
  PopUp popUp{*this, {.afterwards = PopUp::Afterwards::Destroy}};
};

}  // namespace Corvana::Casual
