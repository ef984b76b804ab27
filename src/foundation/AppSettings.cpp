#include "foundation/AppSettings.h"

namespace Corvana::Casual {

void InstalledSettings::Describe(Engine::Binder& b) {
  b.Field("leaderboardGlobalId", &InstalledSettings::leaderboardGlobalId);
  b.Field("appleAppStoreAppID", &InstalledSettings::appleAppStoreAppID);
  b.Field("attributionApiKey", &InstalledSettings::attributionApiKey);
  b.Field("discordURL", &InstalledSettings::discordURL);
  b.Field("upgradeURLAndroid", &InstalledSettings::upgradeURLAndroid);
  b.Field("upgradeURLIOS", &InstalledSettings::upgradeURLIOS);
  b.Field("betaStoreURL", &InstalledSettings::betaStoreURL);
  b.Field("levelManagerAuthenticationServiceURL", &InstalledSettings::levelManagerAuthenticationServiceURL);
  b.Field("levelManagerAPIURL", &InstalledSettings::levelManagerAPIURL);
  b.Field("crossPromoLink", &InstalledSettings::crossPromoLink);
}

void AppSettings::ReadInstalled(const Engine::Data& file) {
  InstalledSettings read;
  Engine::ReadRecord(read, file);
  installed = std::move(read);
}

void AppSettings::Reset() {
  current = {};
  installed = {};
}

}  // namespace Corvana::Casual
