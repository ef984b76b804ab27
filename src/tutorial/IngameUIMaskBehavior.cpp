#include "tutorial/IngameUIMaskBehavior.h"

namespace Corvana::Casual {

COMPONENT(IngameUIMaskBehavior)

void IngameUIMaskBehavior::Describe(Binder& b) {
  b.Field("countdownOn", &IngameUIMaskBehavior::countdownOn);
  b.Field("countdownOff", &IngameUIMaskBehavior::countdownOff);
  b.Field("boosterLocalOn", &IngameUIMaskBehavior::boosterLocalOn);
  b.Field("boosterLocalOff", &IngameUIMaskBehavior::boosterLocalOff);
  b.Field("top", &IngameUIMaskBehavior::top);
  b.Field("board", &IngameUIMaskBehavior::board);
  b.Field("local", &IngameUIMaskBehavior::local);
  b.Field("remote", &IngameUIMaskBehavior::remote);
  b.Field("bottom", &IngameUIMaskBehavior::bottom);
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
