#include "tutorial/IngameUIMaskBehavior.h"

namespace Corvana::Casual {

COMPONENT(IngameUIMaskBehavior)

void IngameUIMaskBehavior::Describe(Binder& b) {
  FIELDS(IngameUIMaskBehavior, countdownOn, countdownOff, boosterLocalOn, boosterLocalOff, top, board, local, remote,
         bottom);
}

void IngameUIMaskBehavior::Show(bool showCountDown, bool showLocalBoosterButton) {
  Owner().ToFront();
  countdownOn->SetActive(showCountDown);
  countdownOff->SetActive(!showCountDown);
  boosterLocalOn->SetActive(showLocalBoosterButton);
  boosterLocalOff->SetActive(!showLocalBoosterButton);
  for (const auto& part : {top, board, local, remote, bottom}) part->SetActive(true);
}

void IngameUIMaskBehavior::Hide() {
  for (const auto& part :
       {countdownOn, countdownOff, boosterLocalOn, boosterLocalOff, top, board, local, remote, bottom}) {
    part->SetActive(false);
  }
}

}  // namespace Corvana::Casual
