#include "platform/consent/StandInConsentService.h"

#include "engine/base/Preferences.h"
#include "engine/scene/Time.h"
#include "foundation/AppSettings.h"
#include "foundation/AssetBundleManager.h"
#include "platform/consent/ModalConsentFormBehaviour.h"

namespace Corvana::Casual {

void StandInConsentService::UpdateInformation(Completion completion) {
  onUpdated = std::move(completion);
  updatedAt = Time::Real() + AppSettings::Installed().standIns.consentDelaySeconds;
}

void StandInConsentService::LoadAndShowFormIfRequired(Completion completion) {
  if (Status() != GoogleUMPStatus::REQUIRED) return completion("");
  if (!formIsOpen) onFormDone = std::move(completion);  // else the one that waits for its answer stays
}

GoogleUMPStatus StandInConsentService::Status() const {
  if (isRequired == false) return GoogleUMPStatus::NOT_REQUIRED;
  if (Preferences::HasKey(kPublisherConsentKey)) return GoogleUMPStatus::OBTAINED;
  return isRequired ? GoogleUMPStatus::REQUIRED : GoogleUMPStatus::UNKNOWN;
}

bool StandInConsentService::CanRequestAds() const {
  return Status() == GoogleUMPStatus::NOT_REQUIRED || Status() == GoogleUMPStatus::OBTAINED;
}

void StandInConsentService::Reset() {
  for (const auto key : {kPublisherConsentKey, kLegitimateInterestsKey, kAdditionalConsentKey})
    Preferences::Delete(key);
  Preferences::Flush();
}

void StandInConsentService::Update() {
  if (onUpdated && Time::Real() >= updatedAt) {
    const StandInSettings& settings = AppSettings::Installed().standIns;
    if (!settings.consentFails) isRequired = settings.consentIsRequired;
    std::exchange(onUpdated, nullptr)(settings.consentFails ? "The consent service doesn't answer" : "");
  }
  if (onFormDone && AssetBundleManager::IsReady("global")) ShowForm(std::exchange(onFormDone, nullptr));
}

// A digit for each purpose; of the vendors, those before "dv" have consent and those behind it were only named.
void StandInConsentService::ShowForm(Completion completion) {
  formIsOpen = true;
  ModalConsentFormBehaviour::Open([this, completion = std::move(completion)](bool isGiven) {
    formIsOpen = false;
    const std::string purposes(10, isGiven ? '1' : '0');
    Preferences::SetText(kPublisherConsentKey, purposes);
    Preferences::SetText(kLegitimateInterestsKey, purposes);
    Preferences::SetText(kAdditionalConsentKey, isGiven ? "2~1046~dv." : "2~~dv.1046");
    Preferences::Flush();
    completion("");
  });
}

}  // namespace Corvana::Casual
