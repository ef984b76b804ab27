// The adapter to attribution. A file stands in for the service (EventFile.h).
#pragma once

#include "foundation/StagioBase.h"
#include "foundation/adapters/ISingularEngine.h"
#include "platform/analytics/EventFile.h"

namespace Corvana::Casual {

class SingularEngine : public StagioBase, public ISingularEngine {
 public:
  void SetLoggingEnabled(bool enabled) override { isEnabled = enabled; }
  void SetCustomUserId(std::string_view id) override;
  void InitializeSDK() override;  // with the key and the secret of the settings
  void LimitDataSharing(bool shouldLimitDataSharing) override;

  void Event(const FirebaseParameters& args, std::string_view eventName) override;
  void InAppPurchaseLastBoughtProduct() override;
  void AdRevenue(std::string_view adPlatform, std::string_view currency, double revenue, std::string_view adNetwork,
                 std::string_view adUnit, std::string_view adPlacementId) override;

 private:
  bool isEnabled = true;
  bool isStarted = false, limitsDataSharing = false;
  std::string customUserId;
  EventFile events{"attribution"};
};

}  // namespace Corvana::Casual
