#include "events/competitions/CompetitionResults.h"

#include "events/competitions/CompetitionManager.h"

namespace Corvana::Casual {

// --- Won

COMPONENT(ModalCompetitionWonBehaviour)

void ModalCompetitionWonBehaviour::Describe(Binder& b) {
  ModalCompetitionBase::Describe(b);
  OPERATIONS(ModalCompetitionWonBehaviour, OnCollectButtonClick);
}

void ModalCompetitionWonBehaviour::Show() {
  if (!popUp.Show([this] { OnCollectButtonClick(); })) return;
  isCollecting = false;
  ResetAllBars();
  InternalSetup(false);
}

void ModalCompetitionWonBehaviour::OnCollectButtonClick() {
  if (std::exchange(isCollecting, true)) return;
  TheCompetition().CompleteChallenge(PrizePlace());
  popUp.Run(HideAfterFlight());
}

Steplet ModalCompetitionWonBehaviour::HideAfterFlight() {
  co_await Seconds(0.6);
  popUp.Hide();
}

// --- Lost

COMPONENT(ModalCompetitionLostBehaviour)

void ModalCompetitionLostBehaviour::Describe(Binder& b) {
  ModalCompetitionBase::Describe(b);
  OPERATIONS(ModalCompetitionLostBehaviour, OnCloseButtonClick, OnTryAgainButtonClick);
}

void ModalCompetitionLostBehaviour::Show() {
  if (!popUp.Show([this] { Hide(); })) return;
  ResetAllBars();
  InternalSetup(true);
}

bool ModalCompetitionLostBehaviour::Hide() {
  if (!popUp.Hide()) return false;
  TheCompetition().CompleteChallenge({});
  return true;
}

void ModalCompetitionLostBehaviour::OnTryAgainButtonClick() {
  if (Hide()) TheCompetition().ShowPopupBasedOnStatus();
}

}  // namespace Corvana::Casual
