// Texts that take the place of the shipped ones: {"Spanish": {"play": "Jugar"}}. The game imports them when the date
// under "lockitConfig" is newer than that of its last import.
#pragma once

#include <map>
#include <string>

#include "config/RemoteConfig.h"

namespace Corvana::Casual {

struct RemoteConfigTranslations {
  using Sheet = std::map<std::string, std::map<std::string, std::string>>;  // by language, then by key

  Sheet sheet;

  RemoteConfigTranslations() { ReadRemoteConfig("translations", sheet); }
};

}  // namespace Corvana::Casual
