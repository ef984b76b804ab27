#pragma once

#include <string_view>

namespace Corvana::Casual {

// Tells which advertisement brought the player here.
class ISingularEngine {
 public:
  virtual ~ISingularEngine() = default;
  virtual void SetLoggingEnabled(bool /*isEnabled*/) {}
  virtual void SetCustomUserId(std::string_view /*customUserId*/) {}
  virtual void InitializeSDK() {}
};

}  // namespace Corvana::Casual
