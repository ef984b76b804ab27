#include "tutorial/IngameUIMaskBehavior.h"

#include "foundation/Game.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

COMPONENT(IngameUIMaskBehavior)

void IngameUIMaskBehavior::Describe(Binder& b) {
  FIELDS(IngameUIMaskBehavior, countdownOn, countdownOff, boosterLocalOn, boosterLocalOff, row, top, board, local,
         remote, bottom);
}

void IngameUIMaskBehavior::Show(bool showCountDown, bool showLocalBoosterButton) {
  Owner().ToFront();
  if (!Game::Instance().LevelPlay()->Duel()) row->SetPlace({-66, row->GetBox()->place.y});  // a narrower count of moves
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
