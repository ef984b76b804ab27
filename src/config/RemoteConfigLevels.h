// How hard the levels are.
#pragma once

#include "config/RemoteConfig.h"

namespace Corvana::Casual {

struct RemoteConfigLevels {
  int difficulty = 1;

  RemoteConfigLevels() { ReadRemoteConfig("levels", *this); }
  static void Describe(Engine::Binder& b) { FIELDS(RemoteConfigLevels, difficulty); }
};

}  // namespace Corvana::Casual
