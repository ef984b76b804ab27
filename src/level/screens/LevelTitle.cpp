#include "level/screens/LevelTitle.h"

#include "foundation/Game.h"

namespace Corvana::Casual {

std::string LevelTitle(const LevelVersion& version) {
  const bool isBonus = version.BonusNumber() > 0;
  const char* key = isBonus ? "bonusLevel" : version.IsHardLevel() ? "hardLevel" : "level";
  return Game::Instance().LocalizationEngine()->Get(key) + " " +
         std::to_string(isBonus ? version.BonusNumber() : version.Position());
}

}  // namespace Corvana::Casual
