// Someone who makes levels.
#pragma once

#include <string>

#include "engine/base/Guid.h"

namespace Corvana::Casual {

struct User {
  Engine::Guid userGUID;
  std::string name;
  Engine::Guid playLevelVersionGUID;  // what the maker plays at the moment; none
  Engine::Guid playLevelListGUID;
};

}  // namespace Corvana::Casual
