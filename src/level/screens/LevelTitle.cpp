#include "level/screens/LevelTitle.h"

#include "foundation/Game.h"

namespace Corvana::Casual {

std::string LevelTitle(const LevelVersion& version) {
  const std::string word = Game::Instance().LocalizationEngine()->Get(version.IsHardLevel() ? "hardLevel" : "level");
  return word + " " + std::to_string(version.Position());
}

}  // namespace Corvana::Casual
