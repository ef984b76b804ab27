// The keys of what is said in a lesson. The game asks by the GUID of the level's version. Writers use the level's name,
// and the packer turns the one into the other:
//
//   lesson-007/1/select     while step 1 waits for its tap
//   lesson-007/2/finish     after the last step, until the next move. From then on an idle player gets reminders.
#pragma once

#include <algorithm>
#include <string>
#include <string_view>

#include "engine/base/Guid.h"

namespace Corvana::Casual {

inline Engine::Guid VersionGUIDOf(const std::string& levelName) {  // of the levels that are shipped
  return Engine::Guid::Of("level version " + levelName);
}

inline std::string LessonTextKey(const Engine::Guid& levelVersion, int step, std::string_view moment) {
  std::string key = levelVersion.ToText() + "X" + std::to_string(step) + "X" + std::string(moment);
  std::ranges::replace(key, '-', 'X');
  return key;
}

}  // namespace Corvana::Casual
