#include "platform/analytics/SingularEngine.h"

#include "foundation/AnalyticsFacts.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

void SingularEngine::SetCustomUserId(std::string_view id) {
  if (isEnabled) customUserId = id;
}

void SingularEngine::InitializeSDK() {
  if (!isEnabled) return;
  isStarted = true;
  const InstalledSettings& settings = AppSettings::Installed();
  Event({{"custom_user_id", customUserId},
         {"limit_data_sharing", limitsDataSharing},
         {"has_credentials", !settings.singularApiKey.empty() && !settings.singularApiSecret.empty()}},
        "session_start");
}

void SingularEngine::LimitDataSharing(bool shouldLimitDataSharing) {
  if (!isEnabled) return;
  limitsDataSharing = shouldLimitDataSharing;
  Event({{"value", limitsDataSharing}}, "limit_data_sharing");
}

void SingularEngine::Event(const FirebaseParameters& args, std::string_view eventName) {
  if (isEnabled && isStarted && AppSettings::Current().metricsEngineEnabled) events.Write(eventName, args);
}

void SingularEngine::InAppPurchaseLastBoughtProduct() {
  if (const auto product = Ask(Game::Instance().Owned<AnalyticsFacts>().lastBoughtProduct)) {
    Event({{"product", *product}}, "in_app_purchase");
  }
}

void SingularEngine::AdRevenue(std::string_view adPlatform, std::string_view currency, double revenue,
                               std::string_view adNetwork, std::string_view adUnit, std::string_view adPlacementId) {
  Event({{"platform", adPlatform},
         {"currency", currency},
         {"revenue", revenue},
         {"network", adNetwork},
         {"ad_unit", adUnit},
         {"placement", adPlacementId}},
        "ad_revenue");
}

}  // namespace Corvana::Casual
