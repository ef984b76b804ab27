#pragma once

namespace Corvana::Casual {

void InstallOpponents(class Game& game);

}  // namespace Corvana::Casual
