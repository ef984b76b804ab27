#pragma once

#include <chrono>
#include <string>
#include <string_view>

namespace Corvana::Casual {

// Analytics and remote configuration.
class IFirebaseEngine {
 public:
  virtual ~IFirebaseEngine() = default;
  virtual void SetLoggingEnabled(bool /*enabled*/) {}
  virtual void SetSessionTimeoutDuration(std::chrono::seconds) {}
  virtual void LogEvent(std::string_view /*name*/) {}
  virtual void SetUserID(std::string_view /*userId*/) {}
  virtual void SetUserProperty(std::string_view /*propertyName*/, std::string_view /*propertyValue*/) {}
  virtual std::string GetConfigValue(std::string_view /*key*/) { return {}; }  // empty for an unknown key
};

}  // namespace Corvana::Casual
