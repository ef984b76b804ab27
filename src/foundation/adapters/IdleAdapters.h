// Adapters that the game calls and that no service stands behind. They accept every call, and never call back.
#pragma once

#include <functional>
#include <string>
#include <string_view>

#include "engine/base/Data.h"

namespace Corvana::Casual {

// Where a platform's own log would be attached. The game writes through Engine::Log.
class ILogEngine {
 public:
  virtual ~ILogEngine() = default;
};

class ISharingEngine {
 public:
  virtual ~ISharingEngine() = default;
};

// Links that lead into the game.
class ILinkEngine {
 public:
  virtual ~ILinkEngine() = default;
  virtual void InitSession(std::function<void(const Engine::Data& link)> /*callback*/) {}
  virtual void Logout() {}
};

// The game's attribution is ISingularEngine.
class IAttributionEngine {
 public:
  virtual ~IAttributionEngine() = default;
  virtual void Connect(std::string_view /*apiKey*/) {}
};

// The game's advertising is AdManager.
class IAdEngine {
 public:
  virtual ~IAdEngine() = default;
  virtual void ShowRewardedVideo(std::function<void(bool isRewarded)> /*adResultCallback*/) {}
};

}  // namespace Corvana::Casual
