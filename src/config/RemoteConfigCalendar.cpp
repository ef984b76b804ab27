#include "config/RemoteConfigCalendar.h"

#include "config/RemoteConfig.h"

namespace Corvana::Casual {

using namespace Engine;

void CalendarWeek::Describe(Binder& b) {
  b.ignoresNull = true;
  b.Field("dailyRewards", &CalendarWeek::dailyRewards);
  b.Field("weeklyReward", &CalendarWeek::weeklyReward);
}

void StreakCost::Describe(Binder& b) {
  b.Field("type", &StreakCost::type);
  b.Field("value", &StreakCost::value);
}

void Compensation::Describe(Binder& b) {
  b.Field("associatedReward", &Compensation::associatedReward);
  b.Field("type", &Compensation::type);
  b.Field("value", &Compensation::value);
}

void RemoteConfigRegularCalendar::WeekKey::Describe(Binder& b) {
  b.Field("Item1", &WeekKey::key);
  b.Field("Item2", &WeekKey::multiplier);
}

void RemoteConfigRegularCalendar::Describe(Binder& b) {
  using Config = RemoteConfigRegularCalendar;
  b.ignoresNull = true;
  b.Field("isEnabled", &Config::isEnabled);
  b.Field("sizzleCalendarUnlockWithLevel", &Config::sizzleCalendarUnlockWithLevel);
  b.Field("sizzleCalendarUnlockValue", &Config::sizzleCalendarUnlockValue);
  b.Field("dailyStreakRetrieveEnabled", &Config::dailyStreakRetrieveEnabled);
  b.Field("streakReward", &Config::streakReward);
  b.Field("priceList", &Config::priceList);
  b.Field("resetCostAfterStreak", &Config::resetCostAfterStreak);
  b.Field("weeksWithMuliplier", &Config::weeksWithMultiplier);
  b.Field("months", &Config::months);
  b.Field("compensation", &Config::compensation);
  b.Field("disableForUserCreatedAfter", &Config::disableForUserCreatedAfter);
}

RemoteConfigRegularCalendar::RemoteConfigRegularCalendar() {
  ReadRemoteConfig("randomRewards", randomRewards);
  ReadRemoteConfig("sizzleCalendarDailyMain", *this);
  for (const auto& [key, multiplier] : weeksWithMultiplier) {
    CalendarWeek week;
    if (!ReadRemoteConfig(key, week)) continue;
    for (CalendarRewards& reward : week.dailyRewards) reward.ApplyMultiplier(multiplier);
    weeksList.push_back(std::move(week));
  }
  for (const std::string& key : months) {
    if (CalendarRewards reward; ReadRemoteConfig(key, reward)) monthlyRewards.push_back(reward);
  }
}

void SeasonConfig::Describe(Binder& b) {
  b.ignoresNull = true;
  b.Field("id", &SeasonConfig::id);
  b.Field("spriteSheet", &SeasonConfig::spriteSheet);
  b.Field("start", &SeasonConfig::start);
  b.Field("end", &SeasonConfig::end);
  b.Field("weekRewards", &SeasonConfig::weekRewards);
  b.Field("eventWeek", &SeasonConfig::eventWeek);
}

RemoteConfigSeasonalCalendar::RemoteConfigSeasonalCalendar() {
  std::vector<std::string> keys;
  ReadRemoteConfig("sizzleCalendarSeasons", keys);
  for (const std::string& key : keys) {
    std::vector<SeasonConfig> ofKey;
    ReadRemoteConfig(key, ofKey);
    seasons.insert(seasons.end(), ofKey.begin(), ofKey.end());
  }
  for (SeasonConfig& season : seasons) {
    if (CalendarWeek week; ReadRemoteConfig(season.weekRewards, week)) season.eventWeek = std::move(week);
  }
}

}  // namespace Corvana::Casual
