#include "duels/arenas/LevelNamePanelBehaviour.h"

namespace Corvana::Casual {

COMPONENT(LevelNamePanelBehaviour)

void LevelNamePanelBehaviour::Describe(Binder& b) { FIELDS(LevelNamePanelBehaviour, animator, textLevelName); }

void LevelNamePanelBehaviour::Show(const std::string& levelName) {
  if (!levelName.empty()) textLevelName->text = levelName;
  animator->Play("Appear");
}

Steplet LevelNamePanelBehaviour::DelayedHide() {
  co_await Seconds(1);
  Hide();
}

}  // namespace Corvana::Casual
