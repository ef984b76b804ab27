#include "tutorial/IngameUIMaskBehavior.h"

#include "foundation/Game.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

COMPONENT(IngameUIMaskBehavior)

void IngameUIMaskBehavior::Describe(Binder& b) {
  b.Field("countdownOn", &IngameUIMaskBehavior::countdownOn);
  b.Field("countdownOff", &IngameUIMaskBehavior::countdownOff);
  b.Field("boosterLocalOn", &IngameUIMaskBehavior::boosterLocalOn);
  b.Field("boosterLocalOff", &IngameUIMaskBehavior::boosterLocalOff);
  b.Field("row", &IngameUIMaskBehavior::row);
  b.Field("top", &IngameUIMaskBehavior::top);
  b.Field("board", &IngameUIMaskBehavior::board);
  b.Field("local", &IngameUIMaskBehavior::local);
  b.Field("remote", &IngameUIMaskBehavior::remote);
  b.Field("bottom", &IngameUIMaskBehavior::bottom);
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
