// The calendar of daily rewards: its weeks, which come round in turn, and the seasons of the second calendar. Both
// name further keys, which hold a week or a reward each; a key without a value adds nothing.
#pragma once

#include <optional>
#include <string>
#include <vector>

#include "config/CalendarRewards.h"
#include "engine/base/DateTime.h"

namespace Corvana::Casual {

struct CalendarWeek {
  std::vector<CalendarRewards> dailyRewards;  // of its first six days
  CalendarRewards weeklyReward;               // of its last

  static void Describe(Engine::Binder& b);
};

// What it costs to keep a streak after a missed day.
struct StreakCost {
  std::string type;  // "hc" for gems, "rv" for a video
  int value = 0;

  bool IsGems() const { return type == "hc"; }
  bool IsAVideo() const { return type == "rv"; }
  static void Describe(Engine::Binder& b);
};

// What a player gets in place of a reward that he has already.
struct Compensation {
  std::string associatedReward;  // "npc" for a character
  std::string type;              // "hc": so many gems; "refund": so many percent of her price, in any letter case
  int value = 0;

  static void Describe(Engine::Binder& b);
};

class RemoteConfigRegularCalendar {
 public:
  bool isEnabled = true;
  bool sizzleCalendarUnlockWithLevel = true;  // else with starts of the game
  int sizzleCalendarUnlockValue = 3;
  bool dailyStreakRetrieveEnabled = true;
  std::optional<CalendarRewards> streakReward;
  std::vector<StreakCost> priceList;  // of one retrieve after the other; the last one stays
  bool resetCostAfterStreak = true;
  std::vector<Compensation> compensation;
  Engine::DateTime disableForUserCreatedAfter;  // only players who are older have a calendar; unset, nobody has
  std::vector<CalendarWeek> weeksList;
  std::vector<CalendarRewards> monthlyRewards;
  std::vector<CalendarRewards> randomRewards;

  RemoteConfigRegularCalendar();
  static void Describe(Engine::Binder& b);

 private:
  struct WeekKey {
    std::string key;
    float multiplier = 0;  // of the daily rewards
    static void Describe(Engine::Binder& b);
  };
  std::vector<WeekKey> weeksWithMultiplier;
  std::vector<std::string> months;
};

struct SeasonConfig {
  std::string id;               // its title is the text "calendarEvent-ID"
  std::string spriteSheet;      // its art is the picture "calendarSeason-SHEET"
  Engine::DateTime start, end;  // only their days count, in UTC; on that of `end` it is over
  std::string weekRewards;      // the key of its days; without a value, eventWeek stays as it is written here
  std::optional<CalendarWeek> eventWeek;

  bool RunsAt(Engine::UtcTime time) const { return start.Date() <= time && end.Date() > time; }
  static void Describe(Engine::Binder& b) {
    b.ignoresNull = true;
    FIELDS(SeasonConfig, id, spriteSheet, start, end, weekRewards, eventWeek);
  }
};

struct RemoteConfigSeasonalCalendar {
  std::vector<SeasonConfig> seasons;

  RemoteConfigSeasonalCalendar();
};

}  // namespace Corvana::Casual
