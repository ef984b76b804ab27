#pragma once

#include "engine/text/Label.h"
#include "engine/ui/Button.h"
#include "engine/ui/TextField.h"
#include "foundation/PopUp.h"
#include "foundation/adapters/IFacebookEngine.h"
#include "online/social/ProfilePictureBehaviour.h"

namespace Corvana::Casual {

// The player's profile: the picture, the name, which can be changed once, and the rank; and the ways to the leaderboard
// and to the social network.
class ModalPlayerStatsBehaviour : public StagioBaseComponent, public IFacebookManagerObserver {
 public:
  void Show();
  void Hide() { popUp.Hide(); }

  void OnClickButtonEdit();
  void OnNameTyped();
  void OnClickButtonSave();
  void OnClickButtonLeaderboard();
  void ButtonFacebookConnectOnClick();
  void ButtonFacebookLogoutOnClick();

  void Created();
  static void Describe(Binder& b);

 private:
  void OnInitialized(bool isLoggedIn) override { ShowSocialButton(isLoggedIn); }
  void OnAuthentication() override;
  void OnLogout() override { ShowSocialButton(false); }
  void ShowSocialButton(bool isLoggedIn);
  void UpdateModalData();

  Ref<Node> editMode, normalMode, buttonEdit, buttonFacebookConnect, buttonFacebookLogout;
  Ref<Button> buttonSave;
  Ref<Label> textName, textPlaceHolder, textRank, textLevel;
  Ref<TextField> nameField;
  Ref<ProfilePictureBehaviour> avatar;
  PopUp popUp{*this, {.isAnnounced = false, .showSound = "", .hideSound = ""}};
};

}  // namespace Corvana::Casual
