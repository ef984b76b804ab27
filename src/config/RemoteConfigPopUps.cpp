/*
 * Fills the rules of each pop-up and guard from a key of its own when it is constructed. Beyond
 * that, MostAt() finds the limit on windows for a level, and ParseDate() reads the date of the
 * translations strictly.
 */
#include "config/RemoteConfigPopUps.h"

#include <cstdio>

namespace Corvana::Casual {
using namespace Engine;

RemoteConfigIDFA::RemoteConfigIDFA() { ReadRemoteConfig("idfa", *this); }

void RemoteConfigIDFA::Describe(Binder& b) { FIELDS(RemoteConfigIDFA, state); }

RemoteConfigOldGDPRPopup::RemoteConfigOldGDPRPopup() { ReadRemoteConfig("oldGDPR", *this); }

void RemoteConfigOldGDPRPopup::Describe(Binder& b) { b.Field("enable", &RemoteConfigOldGDPRPopup::canShowOldGDPR); }

RemoteConfigPrivacyPolicy::RemoteConfigPrivacyPolicy() { ReadRemoteConfig("privacyPolicy", *this); }

void RemoteConfigPrivacyPolicy::Describe(Binder& b) { FIELDS(RemoteConfigPrivacyPolicy, version); }

void RatingRules::Describe(Binder& b) { FIELDS(RatingRules, first, onceInSession, retries, state); }

// Naming RatingRules as the type lets both platforms share its fields and its Describe, so that
// they differ only in their key.
RemoteConfigRatingAndroid::RemoteConfigRatingAndroid() { ReadRemoteConfig<RatingRules>("rating_android", *this); }

RemoteConfigRatingIOS::RemoteConfigRatingIOS() { ReadRemoteConfig<RatingRules>("rating_ios", *this); }

void QuestionAnswers::Describe(Binder& b) { FIELDS(QuestionAnswers, question, answers); }

void RemoteConfigSurvey::Describe(Binder& b) {
  b.Field("surveyId", &RemoteConfigSurvey::surveyID);
  b.Field("questionsAndAnswers", &RemoteConfigSurvey::questionAnswers);
  FIELDS(RemoteConfigSurvey, levelStart, repeatPattern, reward);
}

// The result of the read is kept because the fields alone can't tell a missing survey from one
// with default values.
RemoteConfigSurvey::RemoteConfigSurvey() { available = ReadRemoteConfig("surveyPopup", *this); }

void RemoteConfigUnaskedWindows::Step::Describe(Binder& b) { FIELDS(RemoteConfigUnaskedWindows::Step, level, windows); }

RemoteConfigUnaskedWindows::RemoteConfigUnaskedWindows() { ReadRemoteConfig("unaskedWindows", steps); }

// The last step in the list that the level has reached wins, so the steps must stand in rising
// order of level. With 5 windows from level 1 and 2 from level 10, level 12 gives 2 and level 0
// gives nothing, as does an empty list.
std::optional<int> RemoteConfigUnaskedWindows::MostAt(int level) const {
  std::optional<int> most;
  for (const Step& step : steps) {
    if (level >= step.level) most = step.windows;
  }
  return most;
}

RemoteConfigDiscordPopup::RemoteConfigDiscordPopup() { ReadRemoteConfig("discordPopup", *this); }

void RemoteConfigDiscordPopup::Describe(Binder& b) {
  FIELDS(RemoteConfigDiscordPopup, enabled, levelInterval, levelStart);
}

RemoteConfigOfflinePopup::RemoteConfigOfflinePopup() { ReadRemoteConfig("offlinePopup", *this); }

void RemoteConfigOfflinePopup::Describe(Binder& b) { FIELDS(RemoteConfigOfflinePopup, enabled, forcedOnline); }

RemoteConfigMinVersion::RemoteConfigMinVersion() { ReadRemoteConfig("minVersionAndroid", *this); }

void RemoteConfigMinVersion::Describe(Binder& b) { FIELDS(RemoteConfigMinVersion, major, minor); }

RemoteConfigLockit::RemoteConfigLockit() { ReadRemoteConfig("lockitConfig", *this); }

void RemoteConfigLockit::Describe(Binder& b) { FIELDS(RemoteConfigLockit, dateTimeString); }

DateTime RemoteConfigLockit::ParseDate(const std::string& text) {
  int day = 0, month = 0, year = 0, hour = 0, minute = 0, length = 0;
  // %n stores the number of characters read only if everything before it matched, so `length`
  // stays 0 for text of another form. The widths are maximums, which lets "9:30" pass with a
  // single digit for the hour.
  std::sscanf(text.c_str(), "%2d/%2d/%4d %2d:%2d%n", &day, &month, &year, &hour, &minute, &length);
  // Comparing with the full size also refuses text with anything after the minutes.
  if (length == 0 || static_cast<size_t>(length) != text.size()) return {};
  char iso[64];
  // "25/12/2023 9:30" becomes "2023-12-25T09:30:00". The scan doesn't check ranges, so a month of
  // 13 gets this far, and whatever TryParse refuses ends as a date that is not set.
  std::snprintf(iso, sizeof iso, "%04d-%02d-%02dT%02d:%02d:00", year, month, day, hour, minute);
  return Engine::DateTime::TryParse(iso).value_or(Engine::DateTime());
}

}  // namespace Corvana::Casual
