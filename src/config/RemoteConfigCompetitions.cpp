#include "config/RemoteConfigCompetitions.h"

#include <algorithm>

#include "config/RemoteConfig.h"

namespace Corvana::Casual {

using namespace Engine;

void BotThreatLevel::Describe(Binder& b) {
  b.Field("minimum", &BotThreatLevel::minimum);
  b.Field("maximum", &BotThreatLevel::maximum);
}

void BotChallenger::Describe(Binder& b) {
  b.Field("autoPlayLevelIn", &BotChallenger::autoPlayLevelIn);
  b.Field("botThreatLevel", &BotChallenger::botThreatLevel);
}

void BetLimits::Describe(Binder& b) {
  b.Field("minimum", &BetLimits::minimum);
  b.Field("maximum", &BetLimits::maximum);
}

void BetSettings::Describe(Binder& b) {
  b.ignoresNull = true;
  b.Field("betCurrency", &BetSettings::betCurrency);
  b.Field("betStep", &BetSettings::betStep);
  b.Field("betLimits", &BetSettings::betLimits);
}

void CompetitionSettings::Describe(Binder& b) {
  b.ignoresNull = true;
  b.Field("segmentID", &CompetitionSettings::segmentID);
  b.Field("botSettingsID", &CompetitionSettings::botSettingsID);
  b.Field("timeLimit", &CompetitionSettings::timeLimit);
  b.Field("betSettings", &CompetitionSettings::betSettings);
}

void CompetitionEvent::Describe(Binder& b) {
  b.Field("startTime", &CompetitionEvent::startTime);
  b.Field("endTime", &CompetitionEvent::endTime);
  b.Field("competitionSettings", &CompetitionEvent::competitionSettings);
}

void VisualSettings::Describe(Binder& b) {
  b.ignoresNull = true;
  b.Field("genericBotAvatarOnly", &VisualSettings::genericBotAvatarOnly);
  b.Field("descriptionKey", &VisualSettings::descriptionKey);
  b.Field("botsNpcID", &VisualSettings::botsNpcID);
}

void RemoteConfigCompetitions::Describe(Binder& b) {
  b.Field("featureEnabled", &RemoteConfigCompetitions::featureEnabled);
  b.Field("competitionEventUnlockLevel", &RemoteConfigCompetitions::competitionEventUnlockLevel);
  b.Field("appearAfterDailyLevels", &RemoteConfigCompetitions::appearAfterDailyLevels);
  b.Field("showPostLevelRecap", &RemoteConfigCompetitions::showPostLevelRecap);
}

RemoteConfigCompetitions::RemoteConfigCompetitions() {
  ReadRemoteConfig("competitionMainSettings", *this);
  std::vector<std::string> botNames, eventNames;
  ReadRemoteConfig("botSettingsList", botNames);
  for (const std::string& name : botNames) {
    BotChallenger bot;
    if (!ReadRemoteConfig(name, bot)) continue;
    bot.botSettingName = name;
    bots.push_back(std::move(bot));
  }
  ReadRemoteConfig("competitionBotVisualSettings", visualSettings);
  ReadRemoteConfig("competitionEventsList", eventNames);
  for (const std::string& name : eventNames) {
    if (CompetitionEvent event; ReadRemoteConfig(name, event)) events.push_back(std::move(event));
  }
}

std::vector<BotChallenger> RemoteConfigCompetitions::GetBotsForEvents(const CompetitionSettings& settings) const {
  std::vector<BotChallenger> ofEvent;
  for (const std::string& name : settings.botSettingsID) {
    const auto bot = std::ranges::find(bots, name, &BotChallenger::botSettingName);
    if (bot != bots.end() && !bot->botThreatLevel.empty()) ofEvent.push_back(*bot);
  }
  return ofEvent;
}

}  // namespace Corvana::Casual
