#pragma once

namespace Corvana::Casual {

// Where a platform's own log would be attached. The game writes through Engine::Log.
class ILogEngine {
 public:
  virtual ~ILogEngine() = default;
};

}  // namespace Corvana::Casual
