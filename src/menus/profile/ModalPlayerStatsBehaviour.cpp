/*
 * Fills the profile from the local player each time it opens, and lets the name be changed in an
 * edit mode. Show leads to UpdateModalData, which resets the modal to its normal mode; saving a
 * name runs through it again, so the modal follows the stored player. The social buttons are set
 * from the engine's state on opening and by the observer's calls while the component lives.
 */
#include "menus/profile/ModalPlayerStatsBehaviour.h"

#include "data/player/GameSparksPlayer.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "menus/profile/ScreenLeaderboardBehaviour.h"
#include "online/LeaderboardRow.h"
#include "online/cache/Accounts.h"
#include "online/social/FacebookManagerBehaviour.h"

namespace Corvana::Casual {

namespace {

// An account that has never met the server has only a stand-in for a name.
std::string NameToShow(const GameSparksPlayer& player) {
  const bool hasName =
      player.HasChangedName() || (!player.DisplayName().empty() && player.DisplayName() != Accounts::kLocalName);
  return hasName ? player.DisplayName() : std::string(AppSettings::kDefaultPlayerName);
}

}  // namespace

COMPONENT(ModalPlayerStatsBehaviour)

void ModalPlayerStatsBehaviour::Describe(Binder& b) {
  using T = ModalPlayerStatsBehaviour;
  FIELDS(T, editMode, normalMode, buttonEdit, buttonSave, buttonFacebookConnect, buttonFacebookLogout, textName,
         textPlaceHolder, textRank, textLevel, nameField, avatar);
  OPERATIONS(T, Hide, OnClickButtonEdit, OnNameTyped, OnClickButtonSave, OnClickButtonLeaderboard,
             ButtonFacebookConnectOnClick, ButtonFacebookLogoutOnClick);
}

// Attached once for the component's life, so the buttons follow a login or logout without the
// modal being opened again.
void ModalPlayerStatsBehaviour::Created() { Game::Instance().FacebookManager()->Attach(*this); }

void ModalPlayerStatsBehaviour::Show() {
  if (popUp.Show([this] { Hide(); })) UpdateModalData();
}

void ModalPlayerStatsBehaviour::UpdateModalData() {
  const GameSparksPlayer& player = *Game::Instance().LocalPlayer();
  // Players type their names themselves: without the escaping, markup in one would be read as
  // formatting.
  textName->text = textPlaceHolder->text = EscapeMarkup(NameToShow(player));
  textRank->text = std::to_string(player.Rank());
  textLevel->text = std::to_string(player.Level());
  buttonEdit->SetActive(!player.HasChangedName());
  // An edit that was broken off by closing the modal must not be there at the next opening.
  editMode->SetActive(false);
  normalMode->SetActive(true);
  avatar->ShowLocalPlayer();
  OnAuthentication();
}

// --- The name

void ModalPlayerStatsBehaviour::OnClickButtonEdit() {
  editMode->SetActive(true);
  normalMode->SetActive(false);
  // The field starts with the name as shown, the default one included, because OnNameTyped
  // compares with the same text.
  nameField->SetText(NameToShow(*Game::Instance().LocalPlayer()));
  nameField->BeginEditing();
  // Called by hand to set the save button for the untouched text, which is not new and so leaves
  // it disabled.
  OnNameTyped();
}

// A double tap on "Change name" ends on this button: it must not cost the one change.
void ModalPlayerStatsBehaviour::OnNameTyped() {
  const std::string& name = nameField->Text();
  const bool isNew = name != NameToShow(*Game::Instance().LocalPlayer());
  // The name must differ from the shown one and hold something other than spaces: three spaces are
  // new, but can't be saved.
  buttonSave->SetInteractable(isNew && name.find_first_not_of(' ') != std::string::npos);
}

void ModalPlayerStatsBehaviour::OnClickButtonSave() {
  GameSparksPlayer& player = *Game::Instance().LocalPlayer();
  // Both the mark and the name are set before the one Save, so they are stored together.
  // UpdateModalData then reads them back and takes the edit button away.
  player.SetHasChangedName(true);
  player.SetDisplayName(nameField->Text());
  player.Save();
  UpdateModalData();
  LeaderboardRow::WriteName();
}

// --- The ways on

void ModalPlayerStatsBehaviour::OnClickButtonLeaderboard() {
  if (const auto& leaderboard = Game::Instance().Menu()->screenLeaderboardBehaviour) leaderboard->Show();
}

void ModalPlayerStatsBehaviour::ButtonFacebookConnectOnClick() {
  // The modal closes first, so the login doesn't run beneath it.
  Hide();
  Game::Instance().FacebookManager()->Login();
}

void ModalPlayerStatsBehaviour::ButtonFacebookLogoutOnClick() {
  Hide();
  Game::Instance().FacebookManager()->Logout();
}

// Also called by UpdateModalData without any login having taken place, hence the question to the
// engine instead of a plain true.
void ModalPlayerStatsBehaviour::OnAuthentication() {
  ShowSocialButton(Game::Instance().FacebookEngine()->IsLoggedIn());
}

void ModalPlayerStatsBehaviour::ShowSocialButton(bool isLoggedIn) {
  buttonFacebookConnect->SetActive(!isLoggedIn);
  buttonFacebookLogout->SetActive(isLoggedIn);
}

}  // namespace Corvana::Casual
