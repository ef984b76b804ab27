#include "level/screens/ModalConnectionProblemsBehaviour.h"

#include "foundation/Game.h"
#include "level/duel/ExplanationScreenBehaviour.h"
#include "online/NakamaManagerBehaviour.h"

namespace Corvana::Casual {

COMPONENT(ModalConnectionProblemsBehaviour)
COMPONENT(ScreenReconnectingBehaviour)

void ModalConnectionProblemsBehaviour::Describe(Binder& b) {
  FIELDS(ModalConnectionProblemsBehaviour, noInternet, opponentDisconnected, localCantConnect);
  OPERATIONS(ModalConnectionProblemsBehaviour, OnClickButtonRetry, OnClickButtonOK);
}

void ModalConnectionProblemsBehaviour::Created() {
  if (LevelPlay* level = Game::Instance().LevelPlay()) level->Attach(*this);
}

void ModalConnectionProblemsBehaviour::Show(Problem problem) {
  noInternet->SetActive(problem == Problem::NoInternet);
  opponentDisconnected->SetActive(problem == Problem::OpponentDisconnected);
  localCantConnect->SetActive(problem == Problem::LocalCantConnect);
  popUp.Show();
}

void ModalConnectionProblemsBehaviour::OnClickButtonRetry() {
  if (popUp.Hide()) Game::Instance().NakamaManager()->Connect();
}

void ModalConnectionProblemsBehaviour::OnClickButtonOK() {
  if (!popUp.Hide()) return;
  if (const auto& explanation = Game::Instance().LevelPlay()->explanationScreen) explanation->Hide();
  OnAccepted.Raise();
}

}  // namespace Corvana::Casual
