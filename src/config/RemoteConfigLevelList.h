// Which level list the player plays, and how far.
#pragma once

#include <string>

#include "config/RemoteConfig.h"

namespace Corvana::Casual {

struct RemoteConfigLevelList {
  static constexpr char kBuiltIn[] = "Production-new-oyster";
  std::string list = kBuiltIn;
  int highestlevelCap = 0;             // the last position that can be played; 0 for all
  std::string highestlevelCapVersion;  // up to this version of the app
  std::string fakeAppVersion;          // taken for the app's own

  RemoteConfigLevelList() { ReadRemoteConfig("levelList2", *this); }
  static void Describe(Engine::Binder& b) {
    FIELDS(RemoteConfigLevelList, list, highestlevelCap, highestlevelCapVersion, fakeAppVersion);
  }
};

}  // namespace Corvana::Casual
