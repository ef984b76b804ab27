#pragma once

#include <functional>
#include <string_view>

namespace Corvana::Casual {

enum class GoogleUMPStatus { UNKNOWN, NOT_REQUIRED, REQUIRED, OBTAINED };

// The player's consent to personal advertisements.
class IGoogleMobileAdsEngine {
 public:
  virtual ~IGoogleMobileAdsEngine() = default;
  virtual void Update() {}  // each frame; the first one checks the consent
  // Asks for the status, and shows the form where an answer is required and lacks.
  virtual void CheckConsent(std::function<void()> /*onUpdated*/) {}
  virtual void ResetConsent() {}
  virtual void ShowForm(std::function<void()> /*onAnswered*/) {}  // again, to who has answered it
  virtual GoogleUMPStatus UMPConsentStatus() { return GoogleUMPStatus::UNKNOWN; }
  virtual bool IsConsentUpdated() { return false; }  // the status was asked for, and is known
  virtual bool HasFailedToUpdateConsent() { return false; }
  virtual bool CanRequestAds() { return false; }
  virtual bool IsPublisherConsentValid() { return false; }
  virtual bool GetConsentInTCString(std::string_view /*vendorId*/) { return false; }
};

}  // namespace Corvana::Casual
