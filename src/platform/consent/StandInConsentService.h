// Stands where a phone's consent service would. StandInSettings says whether the player's region requires consent; if
// so, its form (ModalConsentFormBehaviour.h) writes the answer into the preferences as the three texts of the IAB's
// framework.
#pragma once

#include <functional>
#include <optional>
#include <string>

#include "foundation/adapters/IGoogleMobileAdsEngine.h"

namespace Corvana::Casual {

class StandInConsentService {
 public:
  static constexpr std::string_view kPublisherConsentKey = "IABTCF_PublisherConsent";
  static constexpr std::string_view kLegitimateInterestsKey = "IABTCF_PublisherLegitimateInterests";
  static constexpr std::string_view kAdditionalConsentKey = "IABTCF_AddtlConsent";
  using Completion = std::function<void(const std::string& error)>;  // empty without one

  void UpdateInformation(Completion completion);
  void LoadAndShowFormIfRequired(Completion completion);
  void ShowForm(Completion completion);
  GoogleUMPStatus Status() const;
  bool CanRequestAds() const;
  void Reset();
  void Update();

 private:
  Completion onUpdated, onFormDone;
  bool formIsOpen = false;
  double updatedAt = 0;
  std::optional<bool> isRequired;  // none until the information is updated
};

}  // namespace Corvana::Casual
