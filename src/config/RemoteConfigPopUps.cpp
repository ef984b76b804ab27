#include "config/RemoteConfigPopUps.h"

#include <cstdio>

namespace Corvana::Casual {
using namespace Engine;

RemoteConfigIDFA::RemoteConfigIDFA() { ReadRemoteConfig("idfa", *this); }

void RemoteConfigIDFA::Describe(Binder& b) { b.Field("state", &RemoteConfigIDFA::state); }

RemoteConfigOldGDPRPopup::RemoteConfigOldGDPRPopup() { ReadRemoteConfig("oldGDPR", *this); }

void RemoteConfigOldGDPRPopup::Describe(Binder& b) { b.Field("enable", &RemoteConfigOldGDPRPopup::canShowOldGDPR); }

RemoteConfigPrivacyPolicy::RemoteConfigPrivacyPolicy() { ReadRemoteConfig("privacyPolicy", *this); }

void RemoteConfigPrivacyPolicy::Describe(Binder& b) { b.Field("version", &RemoteConfigPrivacyPolicy::version); }

void RatingRules::Describe(Binder& b) {
  b.Field("first", &RatingRules::first);
  b.Field("onceInSession", &RatingRules::onceInSession);
  b.Field("retries", &RatingRules::retries);
  b.Field("state", &RatingRules::state);
}

RemoteConfigRatingAndroid::RemoteConfigRatingAndroid() { ReadRemoteConfig<RatingRules>("rating_android", *this); }

RemoteConfigRatingIOS::RemoteConfigRatingIOS() { ReadRemoteConfig<RatingRules>("rating_ios", *this); }

void QuestionAnswers::Describe(Binder& b) {
  b.Field("question", &QuestionAnswers::question);
  b.Field("answers", &QuestionAnswers::answers);
}

void RemoteConfigSurvey::Describe(Binder& b) {
  b.Field("surveyId", &RemoteConfigSurvey::surveyID);
  b.Field("questionsAndAnswers", &RemoteConfigSurvey::questionAnswers);
  b.Field("levelStart", &RemoteConfigSurvey::levelStart);
  b.Field("repeatPattern", &RemoteConfigSurvey::repeatPattern);
  b.Field("reward", &RemoteConfigSurvey::reward);
}

RemoteConfigSurvey::RemoteConfigSurvey() { available = ReadRemoteConfig("surveyPopup", *this); }

RemoteConfigDiscordPopup::RemoteConfigDiscordPopup() { ReadRemoteConfig("discordPopup", *this); }

void RemoteConfigDiscordPopup::Describe(Binder& b) {
  b.Field("enabled", &RemoteConfigDiscordPopup::enabled);
  b.Field("levelInterval", &RemoteConfigDiscordPopup::levelInterval);
  b.Field("levelStart", &RemoteConfigDiscordPopup::levelStart);
}

RemoteConfigOfflinePopup::RemoteConfigOfflinePopup() { ReadRemoteConfig("offlinePopup", *this); }

void RemoteConfigOfflinePopup::Describe(Binder& b) {
  b.Field("enabled", &RemoteConfigOfflinePopup::enabled);
  b.Field("forcedOnline", &RemoteConfigOfflinePopup::forcedOnline);
}

RemoteConfigMinVersion::RemoteConfigMinVersion() { ReadRemoteConfig("minVersionAndroid", *this); }

void RemoteConfigMinVersion::Describe(Binder& b) {
  b.Field("major", &RemoteConfigMinVersion::major);
  b.Field("minor", &RemoteConfigMinVersion::minor);
}

RemoteConfigLockit::RemoteConfigLockit() { ReadRemoteConfig("lockitConfig", *this); }

void RemoteConfigLockit::Describe(Binder& b) { b.Field("dateTimeString", &RemoteConfigLockit::dateTimeString); }

DateTime RemoteConfigLockit::ParseDate(const std::string& text) {
  int day = 0, month = 0, year = 0, hour = 0, minute = 0, length = 0;
  std::sscanf(text.c_str(), "%2d/%2d/%4d %2d:%2d%n", &day, &month, &year, &hour, &minute, &length);
  if (length == 0 || static_cast<size_t>(length) != text.size()) return {};
  char iso[64];
  std::snprintf(iso, sizeof iso, "%04d-%02d-%02dT%02d:%02d:00", year, month, day, hour, minute);
  return Engine::DateTime::TryParse(iso).value_or(Engine::DateTime());
}

}  // namespace Corvana::Casual
