// What analytics events tell about features that the platform can't see. A feature answers for itself, from its
// installation; one that isn't installed, or has nothing running, answers none, and its parameters are left out.
//
//   game.Owned<AnalyticsFacts>().basket = [] { ... };
#pragma once

#include <functional>
#include <optional>
#include <string>

#include "engine/base/DateTime.h"

namespace Corvana::Casual {

struct AnalyticsFacts {
  template <class T, class... Arguments>
  using Question = std::function<std::optional<T>(Arguments...)>;

  struct Character {
    std::string name;
    bool isVip = false;
  };
  struct Match {
    Character character;
    int lastFinishedLevel = 0, order = 0, pictures = 0, levelIndex = 0;
    int timeGatesReached = 0;
    int timeGateDuration = 0;  // of its last message
    Engine::UtcTime offLineUntil;
    bool dlcIsUnlocked = false, isRedirectedFromDlc = false;
  };
  struct Conversations {
    int count = 0, completed = 0, timeGatesReached = 0;  // of all matches
  };
  Question<Character> lastVisitedNpc;
  Question<Match> currentMatch;
  Question<Conversations> conversations;
  Question<std::string> lastChatMessageKey;

  struct Season {
    int id = 0, durationDays = 0;
    Engine::DateTime startDate;
    int level = 0, totalHearts = 0;  // the player's
    float scMultiplier = 0;
    bool isBought = false;
  };
  Question<Season> season;  // while one is active and its player is ready

  struct Basket {
    int basketVersion = 0, currentDayLevelIndex = 0;
  };
  Question<Basket> basket;

  struct Level {  // the last one, once it has ended
    int position = 0, movesLeft = 0, secondsPlayed = 0;
    bool isPlayed = false;                         // and only then are these known
    int totalMoves = 0, target = 0, progress = 0;  // the sums of the header's targets
  };
  struct Booster {
    std::string name;
    int available = 0;
  };
  Question<Level> level;
  Question<Booster, int> booster;

  Question<std::string> lastBoughtProduct;  // its id
};

template <class T, class... Arguments>
std::optional<T> Ask(const std::function<std::optional<T>(Arguments...)>& question, Arguments... arguments) {
  return question ? question(arguments...) : std::nullopt;
}

}  // namespace Corvana::Casual
