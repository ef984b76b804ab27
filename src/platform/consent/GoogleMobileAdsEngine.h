// The adapter to the consent service. It asks once, as the game starts, and shows the service's form where that is
// required. What follows from the answers: Consent.h.
#pragma once

#include <functional>

#include "foundation/StagioBase.h"
#include "platform/consent/StandInConsentService.h"

namespace Corvana::Casual {

class GoogleMobileAdsEngine : public IGoogleMobileAdsEngine, public StagioBase {
 public:
  void CheckConsent(std::function<void()> callback = nullptr) override;
  void Update() override;
  void ResetConsent() override { service.Reset(); }
  void ShowForm(std::function<void()> onAnswered) override;

  GoogleUMPStatus UMPConsentStatus() override;
  bool IsConsentUpdated() override { return isConsentUpdated; }
  bool HasFailedToUpdateConsent() override { return hasFailedToUpdate; }
  bool CanRequestAds() override { return canRequestAds; }
  bool IsPublisherConsentValid() override;
  bool GetConsentInTCString(std::string_view vendorId) override;

 private:
  void OnConsentInfoUpdated(const std::string& error);
  void OnFormDone(const std::string& error);
  void Fail(const std::string& step, const std::string& error);

  StandInConsentService service;
  std::function<void()> onConsentUpdated;
  bool hasChecked = false, isConsentUpdated = false, canRequestAds = false, hasFailedToUpdate = false;
};

namespace AdSettings {
// Restricts what the social network's advertising may do with the player's data; an empty list restricts nothing.
void SetDataProcessingOptions(const std::vector<std::string>& dataProcessingOptions);
}  // namespace AdSettings

}  // namespace Corvana::Casual
