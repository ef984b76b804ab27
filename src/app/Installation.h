// Puts into Game all that the features and the platform supply. It is the one place that knows them all.
#pragma once

namespace Corvana::Casual {

void InstallGame();

}  // namespace Corvana::Casual
