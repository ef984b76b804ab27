#include "foundation/AppSettings.h"

#include "foundation/Game.h"

namespace Corvana::Casual {

void StandInSettings::Describe(Binder& b) {
  FIELDS(StandInSettings, videoSeconds, interstitialSeconds, adPauseSeconds, adsAreAvailable, adsFail, adRevenue,
         consentIsRequired, consentFails, consentDelaySeconds, storeDelaySeconds, storeCancels, storeFails);
}

void InstalledSettings::Describe(Binder& b) {
  FIELDS(InstalledSettings, leaderboardGlobalId, appleAppStoreAppID, attributionApiKey, discordURL, twitterURL,
         facebookPageURL, upgradeURLAndroid, upgradeURLIOS, betaStoreURL, levelManagerAuthenticationServiceURL,
         levelManagerAPIURL, crossPromoLink, singularApiKey, singularApiSecret, storeHost, reviewFailsAt, feedbackURL,
         afterResetURL, privacyPolicyURL, termsURL, supportURL, adMediationAppKey, adMediationPrivacyURL,
         attributionPrivacyURL, analyticsPrivacyURL, standIns, gameServerHost, gameServerPort, gameServerKey,
         backEndURL, connectivityProbeURL, countryURL, realtimeDatabaseURL, remoteConfigURL, socialNetworkURL,
         servicePassword, serviceSalt, serviceInitialVector, opponentsByStrength, syncUserId);
}

CurrentSettings& AppSettings::Current() { return Game::Instance().Owned<CurrentSettings>(); }
const InstalledSettings& AppSettings::Installed() { return Game::Instance().Owned<InstalledSettings>(); }

void AppSettings::AddInstalled(const Data& file) { ReadRecord(Game::Instance().Owned<InstalledSettings>(), file); }

}  // namespace Corvana::Casual
