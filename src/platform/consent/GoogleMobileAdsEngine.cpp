#include "platform/consent/GoogleMobileAdsEngine.h"

#include <array>

#include "engine/base/Log.h"
#include "engine/base/Preferences.h"

namespace Corvana::Casual {
namespace {

// "2~89.1046~dv.2072": a version, the vendors that have consent, and those that were only named.
bool HasConsentedVendor(std::string_view text, std::string_view vendorId) {
  text = text.substr(0, text.find("dv"));
  for (size_t at = text.find('~') + 1; at < text.size();) {
    const size_t end = std::min(text.find_first_of("~.", at), text.size());
    if (end > at && text.substr(at, end - at) == vendorId) return true;
    at = end + 1;
  }
  return false;
}

}  // namespace

void GoogleMobileAdsEngine::Update() {
  if (!hasChecked) CheckConsent();
  service.Update();
}

void GoogleMobileAdsEngine::CheckConsent(std::function<void()> callback) {
  hasChecked = true;
  onConsentUpdated = std::move(callback);
  service.UpdateInformation(WhileAlive(this, &GoogleMobileAdsEngine::OnConsentInfoUpdated));
  if (service.CanRequestAds()) canRequestAds = true;
}

void GoogleMobileAdsEngine::OnConsentInfoUpdated(const std::string& error) {
  Log::Info("OnConsentInfoUpdated");
  if (!error.empty()) return Fail("OnConsentInfoUpdated", error);
  Log::Info("Consent Gathered");
  isConsentUpdated = true;
  if (onConsentUpdated) onConsentUpdated();
  service.LoadAndShowFormIfRequired(WhileAlive(this, &GoogleMobileAdsEngine::OnFormDone));
}

void GoogleMobileAdsEngine::OnFormDone(const std::string& error) {
  if (!error.empty()) return Fail("LoadAndShowConsentFormIfRequired", error);
  if (service.CanRequestAds()) canRequestAds = true;
}

void GoogleMobileAdsEngine::ShowForm(std::function<void()> onAnswered) {
  service.ShowForm([onAnswered = std::move(onAnswered)](const std::string&) { onAnswered(); });
}

void GoogleMobileAdsEngine::Fail(const std::string& step, const std::string& error) {
  hasFailedToUpdate = true;
  Log::Info(step + " hasFailedToUpdate");
  Log::Error(error);
}

GoogleUMPStatus GoogleMobileAdsEngine::UMPConsentStatus() {
  constexpr std::array kNames{"UNKNOWN", "NOT_REQUIRED", "REQUIRED", "OBTAINED"};
  const GoogleUMPStatus status = service.Status();
  Log::Info(std::string("UMPConsentStatus :: ") + kNames[static_cast<size_t>(status)]);
  return status;
}

// Each text has a digit for each purpose, so a refusal is all zeros.
bool GoogleMobileAdsEngine::IsPublisherConsentValid() {
  bool isValid = false;
  for (const auto key : {StandInConsentService::kPublisherConsentKey, StandInConsentService::kLegitimateInterestsKey}) {
    const std::string purposes = Preferences::GetText(key);
    if (!purposes.empty()) Log::Info("IsPublisherConsentValid :: " + std::string(key) + " :: " + purposes);
    if (purposes.find('1') != std::string::npos) isValid = true;
  }
  return isValid;
}

bool GoogleMobileAdsEngine::GetConsentInTCString(std::string_view vendorId) {
  const std::string vendors = Preferences::GetText(StandInConsentService::kAdditionalConsentKey);
  const bool hasConsent = HasConsentedVendor(vendors, vendorId);
  Log::Info("CheckConsentInTCString :: IABTCF_AddtlConsent :: " + (vendors.empty() ? "NULL" : vendors));
  Log::Info("CheckConsentInTCString :: VendorId :: " + std::string(vendorId) + " consent " +
            (hasConsent ? "True" : "False"));
  return hasConsent;
}

// The stand-in has no such network to tell.
void AdSettings::SetDataProcessingOptions(const std::vector<std::string>& dataProcessingOptions) {
  for (const std::string& option : dataProcessingOptions) Log::Info("setDataProcessingOptions: " + option);
}

}  // namespace Corvana::Casual
