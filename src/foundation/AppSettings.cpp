#include "foundation/AppSettings.h"

#include "foundation/Game.h"

namespace Corvana::Casual {

void StandInSettings::Describe(Engine::Binder& b) {
  b.Field("videoSeconds", &StandInSettings::videoSeconds);
  b.Field("interstitialSeconds", &StandInSettings::interstitialSeconds);
  b.Field("adPauseSeconds", &StandInSettings::adPauseSeconds);
  b.Field("adsAreAvailable", &StandInSettings::adsAreAvailable);
  b.Field("adsFail", &StandInSettings::adsFail);
  b.Field("adRevenue", &StandInSettings::adRevenue);
  b.Field("consentIsRequired", &StandInSettings::consentIsRequired);
  b.Field("consentFails", &StandInSettings::consentFails);
  b.Field("consentDelaySeconds", &StandInSettings::consentDelaySeconds);
  b.Field("storeDelaySeconds", &StandInSettings::storeDelaySeconds);
  b.Field("storeCancels", &StandInSettings::storeCancels);
  b.Field("storeFails", &StandInSettings::storeFails);
}

void InstalledSettings::Describe(Engine::Binder& b) {
  b.Field("leaderboardGlobalId", &InstalledSettings::leaderboardGlobalId);
  b.Field("appleAppStoreAppID", &InstalledSettings::appleAppStoreAppID);
  b.Field("attributionApiKey", &InstalledSettings::attributionApiKey);
  b.Field("discordURL", &InstalledSettings::discordURL);
  b.Field("twitterURL", &InstalledSettings::twitterURL);
  b.Field("facebookPageURL", &InstalledSettings::facebookPageURL);
  b.Field("upgradeURLAndroid", &InstalledSettings::upgradeURLAndroid);
  b.Field("upgradeURLIOS", &InstalledSettings::upgradeURLIOS);
  b.Field("betaStoreURL", &InstalledSettings::betaStoreURL);
  b.Field("levelManagerAuthenticationServiceURL", &InstalledSettings::levelManagerAuthenticationServiceURL);
  b.Field("levelManagerAPIURL", &InstalledSettings::levelManagerAPIURL);
  b.Field("crossPromoLink", &InstalledSettings::crossPromoLink);
  b.Field("singularApiKey", &InstalledSettings::singularApiKey);
  b.Field("singularApiSecret", &InstalledSettings::singularApiSecret);
  b.Field("storeHost", &InstalledSettings::storeHost);
  b.Field("reviewFailsAt", &InstalledSettings::reviewFailsAt);
  b.Field("feedbackURL", &InstalledSettings::feedbackURL);
  b.Field("afterResetURL", &InstalledSettings::afterResetURL);
  b.Field("privacyPolicyURL", &InstalledSettings::privacyPolicyURL);
  b.Field("termsURL", &InstalledSettings::termsURL);
  b.Field("supportURL", &InstalledSettings::supportURL);
  b.Field("adMediationAppKey", &InstalledSettings::adMediationAppKey);
  b.Field("adMediationPrivacyURL", &InstalledSettings::adMediationPrivacyURL);
  b.Field("attributionPrivacyURL", &InstalledSettings::attributionPrivacyURL);
  b.Field("analyticsPrivacyURL", &InstalledSettings::analyticsPrivacyURL);
  b.Field("standIns", &InstalledSettings::standIns);
  b.Field("gameServerHost", &InstalledSettings::gameServerHost);
  b.Field("gameServerPort", &InstalledSettings::gameServerPort);
  b.Field("gameServerKey", &InstalledSettings::gameServerKey);
  b.Field("backEndURL", &InstalledSettings::backEndURL);
  b.Field("connectivityProbeURL", &InstalledSettings::connectivityProbeURL);
  b.Field("countryURL", &InstalledSettings::countryURL);
  b.Field("realtimeDatabaseURL", &InstalledSettings::realtimeDatabaseURL);
  b.Field("remoteConfigURL", &InstalledSettings::remoteConfigURL);
  b.Field("socialNetworkURL", &InstalledSettings::socialNetworkURL);
  b.Field("servicePassword", &InstalledSettings::servicePassword);
  b.Field("serviceSalt", &InstalledSettings::serviceSalt);
  b.Field("serviceInitialVector", &InstalledSettings::serviceInitialVector);
  b.Field("opponentsByStrength", &InstalledSettings::opponentsByStrength);
  b.Field("syncUserId", &InstalledSettings::syncUserId);
}

CurrentSettings& AppSettings::Current() { return Game::Instance().Owned<CurrentSettings>(); }
const InstalledSettings& AppSettings::Installed() { return Game::Instance().Owned<InstalledSettings>(); }

void AppSettings::AddInstalled(const Engine::Data& file) {
  Engine::ReadRecord(Game::Instance().Owned<InstalledSettings>(), file);
}

}  // namespace Corvana::Casual
