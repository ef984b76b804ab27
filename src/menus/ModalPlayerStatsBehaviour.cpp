#include "menus/ModalPlayerStatsBehaviour.h"

#include "data/player/GameSparksPlayer.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "online/INakamaEngine.h"
#include "online/cache/Accounts.h"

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
  b.Field("editMode", &ModalPlayerStatsBehaviour::editMode);
  b.Field("normalMode", &ModalPlayerStatsBehaviour::normalMode);
  b.Field("buttonEdit", &ModalPlayerStatsBehaviour::buttonEdit);
  b.Field("buttonSave", &ModalPlayerStatsBehaviour::buttonSave);
  b.Field("textName", &ModalPlayerStatsBehaviour::textName);
  b.Field("textRank", &ModalPlayerStatsBehaviour::textRank);
  b.Field("textLevel", &ModalPlayerStatsBehaviour::textLevel);
  b.Field("nameField", &ModalPlayerStatsBehaviour::nameField);
  b.Operation("Hide", &ModalPlayerStatsBehaviour::Hide);
  b.Operation("OnClickButtonEdit", &ModalPlayerStatsBehaviour::OnClickButtonEdit);
  b.Operation("OnNameTyped", &ModalPlayerStatsBehaviour::OnNameTyped);
  b.Operation("OnClickButtonSave", &ModalPlayerStatsBehaviour::OnClickButtonSave);
}

void ModalPlayerStatsBehaviour::Show() {
  if (popUp.Show([this] { Hide(); })) UpdateModalData();
}

void ModalPlayerStatsBehaviour::UpdateModalData() {
  const GameSparksPlayer& player = *Game::Instance().LocalPlayer();
  textName->text = EscapeMarkup(NameToShow(player));
  textRank->text = std::to_string(player.Rank());
  textLevel->text = std::to_string(player.Level());
  buttonEdit->SetActive(!player.HasChangedName());
  editMode->SetActive(false);
  normalMode->SetActive(true);
}

void ModalPlayerStatsBehaviour::OnClickButtonEdit() {
  editMode->SetActive(true);
  normalMode->SetActive(false);
  nameField->SetText(NameToShow(*Game::Instance().LocalPlayer()));
  nameField->BeginEditing();
  OnNameTyped();
}

void ModalPlayerStatsBehaviour::OnNameTyped() {
  buttonSave->SetInteractable(nameField->Text().find_first_not_of(' ') != std::string::npos);
}

void ModalPlayerStatsBehaviour::OnClickButtonSave() {
  GameSparksPlayer& player = *Game::Instance().LocalPlayer();
  player.SetHasChangedName(true);
  player.SetDisplayName(nameField->Text());
  player.Save();
  UpdateModalData();
  StartSteplet(UpdateLeaderboard());
}

// Its record carries the name.
Steplet ModalPlayerStatsBehaviour::UpdateLeaderboard() {
  co_await Seconds(0.2);
  Game& game = Game::Instance();
  if (!game.NakamaEngine()->IsConnected()) co_return;
  game.NakamaEngine()->WriteLeaderboardRecord(AppSettings::Installed().leaderboardGlobalId, game.LocalPlayer()->Rank(),
                                              "", nullptr, nullptr);
}

}  // namespace Corvana::Casual
