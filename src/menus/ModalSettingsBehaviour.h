#pragma once

#include "data/player/PlayerSettingStoreWeb.h"
#include "engine/text/Label.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Toggle.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

// The switches for music, sounds and notifications, the language, and the ways to all that has no place of its own.
class ModalSettingsBehaviour : public StagioBaseComponent {
 public:
  void Show();
  void Hide() { popUp.Hide(); }
  bool IsVisible() const { return popUp.IsVisible(); }

  void OnMusicChanged(bool isOn);
  void OnSfxChanged(bool isOn);
  void OnNotificationsChanged(bool isOn);
  void OnClickPreviousLanguage() { ChangeLanguage(-1); }
  void OnClickNextLanguage() { ChangeLanguage(1); }

  void OnClickButtonDiscord();
  void OnClickButtonSupport();
  void OnClickButtonTwitter();
  void OnClickButtonFacebook();
  void ButtonTermsOnClick();
  void OnClickButtonCredits();
  void ButtonFacebookConnectOnClick();
  void ButtonFacebookLogoutOnClick();
  void ButtonDeleteAccountOnClick();

  void Created();
  static void Describe(Binder& b);

 private:
  void RefreshToggles();
  void Store(bool PlayerSettings::*setting, bool isOn, bool isLogged);
  static void ChangeLanguage(int step);

  Ref<Toggle> music, sfx, notifications;
  Ref<Label> versionText, userIdText;
  Ref<Node> termsButton, discordButton, twitterButton, facebookButton, connectButton, logoutButton;
  Ref<ScrollView> scrollView;
  PopUp popUp{*this, {.showSound = "", .hideSound = "sfx-button-cancel"}};
};

}  // namespace Corvana::Casual
