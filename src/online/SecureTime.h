#pragma once

#include "engine/base/Dates.h"

namespace Corvana::Casual {

// The trusted clock.
class SecureTime {
 public:
  static Engine::UtcTime UtcNow() { return Engine::DeviceClock::UtcNow(); }
};

}  // namespace Corvana::Casual
