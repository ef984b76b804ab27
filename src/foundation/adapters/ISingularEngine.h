#pragma once

#include <string_view>

#include "foundation/adapters/IFirebaseEngine.h"

namespace Corvana::Casual {

// Tells which advertisement brought the player here, and what came of it. It is started only after the player's
// consent. Nothing waits for that: what is reported earlier is lost.
class ISingularEngine {
 public:
  virtual ~ISingularEngine() = default;
  virtual void SetLoggingEnabled(bool /*isEnabled*/) {}  // on at first; while it is off, all else does nothing
  virtual void SetCustomUserId(std::string_view /*customUserId*/) {}
  virtual void InitializeSDK() {}
  virtual void LimitDataSharing(bool /*shouldLimitDataSharing*/) {}

  virtual void Event(const FirebaseParameters& /*args*/, std::string_view /*eventName*/) {}
  virtual void InAppPurchaseLastBoughtProduct() {}  // nothing, unless the store knows one
  virtual void AdRevenue(std::string_view /*adPlatform*/, std::string_view /*currency*/, double /*revenue*/,
                         std::string_view /*adNetwork*/, std::string_view /*adUnit*/,
                         std::string_view /*adPlacementId*/) {}
};

}  // namespace Corvana::Casual
