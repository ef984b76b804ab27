#include "platform/links/GooglePlayReviewEngine.h"

#include "engine/base/Log.h"
#include "foundation/AppSettings.h"
#include "platform/ModalNoticeBehaviour.h"
#include "platform/links/Browser.h"

namespace Corvana::Casual {
namespace {

void OpenStorePageAfter(const std::string& failedStep, std::string_view appId) {
  Log::Info(failedStep + " resulted in error, opening URL to store as alternative.");
  const std::string& host = AppSettings::Installed().storeHost;
  if (!host.empty()) Browser::Open("https://" + host + "/store/apps/details?id=" + std::string(appId));
}

}  // namespace

void GooglePlayReviewEngine::RequestReviewFlow(std::string_view appId) {
  const std::string& failsAt = AppSettings::Installed().reviewFailsAt;
  Log::Info("Starting Android RequestReviewFlow now.");
  if (failsAt == "request") return OpenStorePageAfter("RequestReviewFlow", appId);
  Log::Info("RequestReviewFlow succesful");
  if (failsAt == "launch") return OpenStorePageAfter("LaunchReviewFlow", appId);
  ModalNoticeBehaviour::Open({.titleKey = "reviewTitle", .textKey = "reviewText", .whenClosed = [](bool) {
                                Log::Info("LaunchReviewFlow succesful");
                              }});
}

}  // namespace Corvana::Casual
