#include "tools/config/Gaps.h"

#include <set>

#include "engine/base/Log.h"

namespace Corvana::Casual {

using namespace Engine;

namespace {

bool gapsAreAllowed = false;

}  // namespace

void AllowGaps() { gapsAreAllowed = true; }

void ReportGap(const std::string& what, const std::string& day) {
  static std::set<std::string> told;
  if (!gapsAreAllowed) return Log::Error(what + " on " + day);
  if (told.insert(what).second) Log::Warning(what + " on " + day + ", and maybe later; if you mean it, all is well");
}

}  // namespace Corvana::Casual
