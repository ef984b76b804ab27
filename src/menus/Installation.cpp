#include "menus/Installation.h"

#include "config/SegmentationManager.h"
#include "foundation/Game.h"
#include "menus/MainUIBehaviour.h"
#include "menus/Menu.h"
#include "menus/ModalDialogQuitGameBehaviour.h"
#include "menus/ModalSettingsBehaviour.h"
#include "menus/account/ModalDeleteAccountBehaviour.h"
#include "menus/asking/ModalRateUsBehaviour.h"
#include "menus/profile/ModalPlayerStatsBehaviour.h"
#include "menus/profile/ScreenCreditsBehaviour.h"
#include "menus/profile/ScreenLeaderboardBehaviour.h"
#include "platform/ads/AdManager.h"
#include "platform/consent/ModalDialogPrivacyPolicyUpdatedBehaviour.h"

namespace Corvana::Casual {

namespace {

void AddMenuScreens(Game& game, Menu& menu) {
  menu.AddScreen(MenuStep::Modals, menu.modalDialogQuitGameBehaviour, {"global", "modalDialog_QuitGame", 2, false});
  menu.AddScreen(MenuStep::Modals, menu.modalDeleteAccountBehaviour, {"global", "modalDialog_AccountDeleted", 2});
  menu.AddScreen(MenuStep::Modals, menu.modalRateUsBehaviour, {"global", "modalRateUs", 1});
  menu.AddScreen(MenuStep::Modals, menu.screenCreditsBehaviour, {"home", "screenCredits", 2});
  menu.AddScreen(MenuStep::MainUI, menu.mainUIBehaviour, {"home", "mainUI-2", 0});
  menu.AddScreen(MenuStep::ModalSettings, menu.modalSettingsBehaviour, {"global", "modalSettings", 1});
  menu.AddScreen(MenuStep::ModalSettings, menu.modalPlayerStatsBehaviour, {"home", "modalPlayerStats", 1});
  menu.AddScreen(MenuStep::ModalSettings, menu.screenLeaderboardBehaviour, {"home", "screenLeaderboard", 1});
  menu.AddWork(MenuStep::Modals, [&] {
    game.AndroidHelper()->SetOnNotCaptured([&menu] {
      if (menu.IsVisible() && menu.modalDialogQuitGameBehaviour) menu.modalDialogQuitGameBehaviour->Show();
    });
  });
}

void AddMenuPopUps(Menu& menu) {
  menu.AddPopUp(FirstLoadPopUp::PrivacyPolicy, [] {
    using Notice = ModalDialogPrivacyPolicyUpdatedBehaviour;
    if (Notice::PrivacyPolicyUpdateMustBeConfirmed()) Notice::Show();
  });
}

}  // namespace

void InstallMenu(Game& game) { game.Menu.Install(std::make_shared<Menu>()); }

void InstallMenuScreens(Game& game) {
  Menu& menu = *game.Menu();
  menu.AddStart(MenuStart::AdManager, [&game] { game.AdManager()->Init(); });
  menu.AddStart(MenuStart::SegmentationManager, [&game] { game.SegmentationManager()->Start(); });
  AddMenuScreens(game, menu);
  AddMenuPopUps(menu);
}

}  // namespace Corvana::Casual
