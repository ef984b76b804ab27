#include "platform/consent/Consent.h"

#include "config/RemoteConfigPopUps.h"
#include "engine/base/Preferences.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "platform/ads/IronSourceEngine.h"

namespace Corvana::Casual::Consent {
namespace {

constexpr std::string_view kAttributionVendor = "1046";

IGoogleMobileAdsEngine& Service() { return *Game::Instance().GoogleMobileAdsEngine(); }

void RequestTracking() {
  IAppTrackingTransparencyEngine& tracking = *Game::Instance().AppTrackingTransparencyEngine();
  if (tracking.DeviceRequiresAuthorization() && RemoteConfigIDFA().state == 1) tracking.RequestTrackingAuthorization();
}

bool FormWasRefused() {
  return Service().UMPConsentStatus() == GoogleUMPStatus::OBTAINED && !Service().IsPublisherConsentValid();
}

void PutInForce(bool personalizedAds, bool analytics) {
  Preferences::SetInt(kPersonalizedAdsKey, personalizedAds);
  Preferences::SetInt(kAnalyticsKey, analytics);
  Preferences::Flush();
  Game& game = Game::Instance();
  const bool isHeardOf = AllowsAnalytics();
  if (isHeardOf) game.FirebaseEngine()->SetLoggingEnabled(true);
  game.SingularEngine()->LimitDataSharing(!isHeardOf);
  AppSettings::Current().metricsEngineEnabled = isHeardOf;
  game.FirebaseEngine()->LogEvent("popup_gdpr", {{"pers_ads", personalizedAds}, {"analytics", analytics}});
  game.FirebaseEngine()->SetLoggingEnabled(isHeardOf);  // after the event, the last of a player who opts out
  IronSourceHelper::SetUserId();
  RequestTracking();
}

}  // namespace

bool IsSettled() { return Service().IsConsentUpdated() || Service().HasFailedToUpdateConsent(); }

bool IsAskedInGame() {
  return Service().UMPConsentStatus() == GoogleUMPStatus::NOT_REQUIRED && RemoteConfigOldGDPRPopup().canShowOldGDPR;
}

bool IsAnsweredInGame() { return Preferences::HasKey(kPersonalizedAdsKey); }

bool IsAwaited() {
  if (Service().HasFailedToUpdateConsent()) return false;
  switch (Service().UMPConsentStatus()) {
    case GoogleUMPStatus::NOT_REQUIRED:
      return IsAskedInGame() && !IsAnsweredInGame();
    case GoogleUMPStatus::OBTAINED:
      return !Service().CanRequestAds();
    case GoogleUMPStatus::REQUIRED:
      return true;
    case GoogleUMPStatus::UNKNOWN:
      break;
  }
  return false;
}

// "Obtained" only means that the player has answered, perhaps with no.
bool AllowsAdvertising() {
  const GoogleUMPStatus status = Service().UMPConsentStatus();
  return status == GoogleUMPStatus::NOT_REQUIRED ||
         (status == GoogleUMPStatus::OBTAINED && Service().IsPublisherConsentValid());
}

// Until it is switched in the game, the answer to the form holds.
bool AllowsPersonalizedAds() {
  return AllowsAdvertising() && Preferences::GetInt(kPersonalizedAdsKey, !IsAskedInGame()) == 1;
}

bool AllowsAnalytics() {
  if (Preferences::GetInt(kAnalyticsKey, 1) == 0) return false;  // switched off in the game, whatever the form was told
  if (!IsAskedInGame()) return Service().IsPublisherConsentValid();
  return Preferences::GetInt(kAnalyticsKey) == 1 || AppSettings::Current().metricsEngineEnabled;
}

bool AllowsAttribution() {
  return AllowsAnalytics() && (IsAskedInGame() || Service().GetConsentInTCString(kAttributionVendor));
}

void Answer(bool personalizedAds, bool analytics) {
  if (!FormWasRefused() || !(personalizedAds || analytics)) return PutInForce(personalizedAds, analytics);
  Service().ShowForm([personalizedAds, analytics] {
    if (FormWasRefused()) return;
    PutInForce(personalizedAds, analytics);
    IronSourceHelper::StartAdvertising();
  });
}

}  // namespace Corvana::Casual::Consent
