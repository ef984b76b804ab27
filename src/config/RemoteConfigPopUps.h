// The pop-ups that ask the player something, and the guards around the game.
#pragma once

#include <optional>

#include "config/RemoteConfig.h"
#include "engine/base/DateTime.h"

namespace Corvana::Casual {

struct RemoteConfigIDFA {
  int state = 1;  // 1 asks for tracking authorisation after consent

  RemoteConfigIDFA();
  static void Describe(Engine::Binder& b);
};

// The game's own consent pop-up, for regions where the consent service shows none.
struct RemoteConfigOldGDPRPopup {
  bool canShowOldGDPR = true;

  RemoteConfigOldGDPRPopup();
  static void Describe(Engine::Binder& b);
};

struct RemoteConfigPrivacyPolicy {
  int version = 0;  // the player confirms each higher one; 0 asks nothing

  RemoteConfigPrivacyPolicy();
  static void Describe(Engine::Binder& b);
};

// When the player is asked to rate the game.
struct RatingRules {
  int first = 5;
  int onceInSession = 1;
  int retries = 3;
  int state = 1;

  static void Describe(Engine::Binder& b);
};

struct RemoteConfigRatingAndroid : RatingRules {
  RemoteConfigRatingAndroid();
};

struct RemoteConfigRatingIOS : RatingRules {
  RemoteConfigRatingIOS();
};

struct QuestionAnswers {
  std::string question;
  std::vector<std::string> answers;

  static void Describe(Engine::Binder& b);
};

struct RemoteConfigSurvey {
  bool available = false;  // the key has a value
  int surveyID = 0;
  std::vector<QuestionAnswers> questionAnswers;
  int levelStart = 0;
  std::vector<int> repeatPattern;
  int reward = 0;  // gems

  RemoteConfigSurvey();
  static void Describe(Engine::Binder& b);
};

// The invitation to the players' group.
struct RemoteConfigDiscordPopup {
  bool enabled = true;
  int levelInterval = 3;
  int levelStart = 6;

  RemoteConfigDiscordPopup();
  static void Describe(Engine::Binder& b);
};

// How many windows that nobody asked for may open at one return home, from each level on. Without a list all that are
// due open at once.
struct RemoteConfigUnaskedWindows {
  struct Step {
    int level = 0;
    int windows = 0;
    static void Describe(Engine::Binder& b);
  };
  std::vector<Step> steps;

  RemoteConfigUnaskedWindows();
  std::optional<int> MostAt(int level) const;
};

struct RemoteConfigOfflinePopup {
  bool enabled = true;
  bool forcedOnline = false;

  RemoteConfigOfflinePopup();
  static void Describe(Engine::Binder& b);
};

// An older app must be upgraded.
struct RemoteConfigMinVersion {
  int major = 34;
  int minor = 0;

  RemoteConfigMinVersion();
  static void Describe(Engine::Binder& b);
};

// When the translations last changed.
struct RemoteConfigLockit {
  std::string dateTimeString;  // "25/12/2023 9:30"

  RemoteConfigLockit();
  Engine::DateTime DateTime() const { return ParseDate(dateTimeString); }
  static Engine::DateTime ParseDate(const std::string& text);  // not set when it has another form
  static void Describe(Engine::Binder& b);
};

}  // namespace Corvana::Casual
