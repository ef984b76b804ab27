#include "menus/account/ModalDeleteAccountBehaviour.h"

#include "engine/input/Input.h"
#include "foundation/Game.h"
#include "foundation/Loading.h"
#include "menus/account/PlayerWipe.h"
#include "online/InternetConnectionCheckerBehavior.h"

namespace Corvana::Casual {

COMPONENT(ModalDeleteAccountBehaviour)

void ModalDeleteAccountBehaviour::Describe(Binder& b) {
  FIELDS(ModalDeleteAccountBehaviour, whenOffline);
  OPERATIONS(ModalDeleteAccountBehaviour, Hide, OnClickButtonYes);
}

bool ModalDeleteAccountBehaviour::CheckConnection() {
  const bool isConnected = Game::Instance().InternetConnectionCheckerBehavior()->ConnectionIsAvailable();
  whenOffline->SetActive(!isConnected);
  return isConnected;
}

void ModalDeleteAccountBehaviour::Show() {
  if (popUp.Show([this] { Hide(); })) CheckConnection();
}

void ModalDeleteAccountBehaviour::OnClickButtonYes() {
  if (!popUp.IsVisible() || !CheckConnection()) return;
  popUp.Hide();
  const auto loading = std::make_shared<Loading>();
  Game::Instance().Loading.Install(loading);
  loading->ShowInstantly();
  PlayerWipe::Perform([](bool isWiped) {
    if (isWiped) return Input::FeedQuit();
    Loading::HideCurrent();
    PlayerWipe::TellOfFailure();
  });
}

}  // namespace Corvana::Casual
