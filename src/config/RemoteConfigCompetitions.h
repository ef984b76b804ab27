// The competitions: dated events in which the player bets against a bot. The main list names the keys of the events,
// "botSettingsList" those of the bots.
#pragma once

#include <string>
#include <vector>

#include "engine/base/DateTime.h"
#include "engine/base/Describe.h"

namespace Corvana::Casual {

struct BotThreatLevel {
  int minimum = 0, maximum = 0;  // the stars that a bot gains in one step

  static void Describe(Engine::Binder& b);
};

struct BotChallenger {
  std::string botSettingName;                  // its key
  int autoPlayLevelIn = 0;                     // seconds between two steps while the player idles; 0 is never
  std::vector<BotThreatLevel> botThreatLevel;  // of its steps, in turn

  static void Describe(Engine::Binder& b);
};

struct BetLimits {
  int minimum = 100, maximum = 1000;

  static void Describe(Engine::Binder& b);
};

struct BetSettings {
  std::string betCurrency = "HC";  // gems; "SC" is coins
  int betStep = 100;
  BetLimits betLimits;

  static void Describe(Engine::Binder& b);
};

struct CompetitionSettings {
  std::string segmentID;
  std::vector<std::string> botSettingsID = {"botEasy", "botHard"};  // who take turns from bet to bet
  int timeLimit = 1800;                                             // seconds
  BetSettings betSettings;

  static void Describe(Engine::Binder& b);
};

struct CompetitionEvent {
  Engine::DateTime startTime, endTime;  // only their days count, in UTC; on that of `endTime` it is over
  std::vector<CompetitionSettings> competitionSettings;

  bool RunsAt(Engine::UtcTime time) const { return startTime.Date() <= time && endTime.Date() > time; }
  static void Describe(Engine::Binder& b) { FIELDS(CompetitionEvent, startTime, endTime, competitionSettings); }
};

// Whom the bots look like.
struct VisualSettings {
  bool genericBotAvatarOnly = false;
  std::string descriptionKey;  // of the text under the hidden opponent
  std::vector<int> botsNpcID;  // characters whose faces they borrow; without any they stay strangers

  static void Describe(Engine::Binder& b);
};

struct RemoteConfigCompetitions {
  bool featureEnabled = false;
  int competitionEventUnlockLevel = 3;
  int appearAfterDailyLevels = 1;
  bool showPostLevelRecap = false;
  std::vector<CompetitionEvent> events;  // of two that run at once, the first counts
  VisualSettings visualSettings;
  std::vector<BotChallenger> bots;

  RemoteConfigCompetitions();
  std::vector<BotChallenger> GetBotsForEvents(const CompetitionSettings& settings) const;  // those that can score
  static void Describe(Engine::Binder& b);
};

}  // namespace Corvana::Casual
