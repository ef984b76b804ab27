/*
 * Loads the competitions and finds the bots that an event may use. The main settings, the bots,
 * their looks and the events come from separate keys, and the two lists name a further key per
 * entry. Events refer to bots by key, and GetBotsForEvents turns those names into copies of the
 * loaded bots.
 */
#include "config/RemoteConfigCompetitions.h"

#include <algorithm>

#include "config/RemoteConfig.h"

namespace Corvana::Casual {

using namespace Engine;

void BotThreatLevel::Describe(Binder& b) { FIELDS(BotThreatLevel, minimum, maximum); }

void BotChallenger::Describe(Binder& b) { FIELDS(BotChallenger, autoPlayLevelIn, botThreatLevel); }

void BetLimits::Describe(Binder& b) { FIELDS(BetLimits, minimum, maximum); }

void BetSettings::Describe(Binder& b) {
  b.ignoresNull = true;
  FIELDS(BetSettings, betCurrency, betStep, betLimits);
}

void CompetitionSettings::Describe(Binder& b) {
  b.ignoresNull = true;
  FIELDS(CompetitionSettings, segmentID, botSettingsID, timeLimit, betSettings);
}

void VisualSettings::Describe(Binder& b) {
  b.ignoresNull = true;
  FIELDS(VisualSettings, genericBotAvatarOnly, descriptionKey, botsNpcID);
}

void RemoteConfigCompetitions::Describe(Binder& b) {
  FIELDS(RemoteConfigCompetitions, featureEnabled, competitionEventUnlockLevel, appearAfterDailyLevels,
         showPostLevelRecap);
}

RemoteConfigCompetitions::RemoteConfigCompetitions() {
  ReadRemoteConfig("competitionMainSettings", *this);
  std::vector<std::string> botNames, eventNames;
  ReadRemoteConfig("botSettingsList", botNames);
  for (const std::string& name : botNames) {
    BotChallenger bot;
    if (!ReadRemoteConfig(name, bot)) continue;
    // Describe does not bind this member, so the key is stored by hand; GetBotsForEvents finds the
    // bot by it.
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
    // Names that were not loaded and bots without steps are left out. The order of the settings is
    // kept: from "botEasy" and "botHard", where "botHard" has no steps, just "botEasy" remains.
    // The result can be empty.
    if (bot != bots.end() && !bot->botThreatLevel.empty()) ofEvent.push_back(*bot);
  }
  return ofEvent;
}

}  // namespace Corvana::Casual
