/*
 * Builds the two calendars from remote values that name further keys. The regular one reads its
 * main settings first and then follows them to weeks and months; the seasonal one gathers the
 * seasons of all listed keys and then looks up their weeks.
 */
#include "config/RemoteConfigCalendar.h"

#include "config/RemoteConfig.h"

namespace Corvana::Casual {

using namespace Engine;

void CalendarWeek::Describe(Binder& b) {
  b.ignoresNull = true;
  FIELDS(CalendarWeek, dailyRewards, weeklyReward);
}

void StreakCost::Describe(Binder& b) { FIELDS(StreakCost, type, value); }

void Compensation::Describe(Binder& b) { FIELDS(Compensation, associatedReward, type, value); }

void RemoteConfigRegularCalendar::WeekKey::Describe(Binder& b) {
  b.Field("Item1", &WeekKey::key);
  b.Field("Item2", &WeekKey::multiplier);
}

void RemoteConfigRegularCalendar::Describe(Binder& b) {
  using Config = RemoteConfigRegularCalendar;
  b.ignoresNull = true;
  FIELDS(Config, isEnabled, sizzleCalendarUnlockWithLevel, sizzleCalendarUnlockValue, dailyStreakRetrieveEnabled,
         streakReward, priceList, resetCostAfterStreak);
  b.Field("weeksWithMuliplier", &Config::weeksWithMultiplier);
  FIELDS(Config, months, compensation, disableForUserCreatedAfter);
}

RemoteConfigRegularCalendar::RemoteConfigRegularCalendar() {
  ReadRemoteConfig("randomRewards", randomRewards);
  // Has to come before the loops, since it fills weeksWithMultiplier and months, which they go
  // through.
  ReadRemoteConfig("sizzleCalendarDailyMain", *this);
  for (const auto& [key, multiplier] : weeksWithMultiplier) {
    CalendarWeek week;
    if (!ReadRemoteConfig(key, week)) continue;
    // The multiplier reaches the daily rewards alone; weeklyReward stays as it was read.
    for (CalendarRewards& reward : week.dailyRewards) reward.ApplyMultiplier(multiplier);
    weeksList.push_back(std::move(week));
  }
  for (const std::string& key : months) {
    if (CalendarRewards reward; ReadRemoteConfig(key, reward)) monthlyRewards.push_back(reward);
  }
}

RemoteConfigSeasonalCalendar::RemoteConfigSeasonalCalendar() {
  std::vector<std::string> keys;
  ReadRemoteConfig("sizzleCalendarSeasons", keys);
  for (const std::string& key : keys) {
    // One key holds a list of seasons, so the lists are joined in the order of the keys.
    std::vector<SeasonConfig> ofKey;
    ReadRemoteConfig(key, ofKey);
    seasons.insert(seasons.end(), ofKey.begin(), ofKey.end());
  }
  for (SeasonConfig& season : seasons) {
    // A week found under the key replaces one written inside the season itself.
    if (CalendarWeek week; ReadRemoteConfig(season.weekRewards, week)) season.eventWeek = std::move(week);
  }
}

}  // namespace Corvana::Casual
