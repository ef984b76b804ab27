/*
 * Checks, for a given moment, that the game's events are running and that their configuration can
 * be played to the end. CheckEvents calls one check per kind of event; each builds its readers
 * anew, so the configuration has to be in place before. Times when nothing runs go to ReportGap,
 * while faulty content goes to the error log, whether or not its event is running. Levels of the
 * basket are looked up in the database that the caller names.
 */
#include "tools/config/EventChecks.h"

#include <algorithm>
#include <set>

#include "config/RemoteConfigBasketSystem.h"
#include "config/RemoteConfigCalendar.h"
#include "config/RemoteConfigCompetitions.h"
#include "config/RemoteConfigFlashEvents.h"
#include "config/RemoteConfigSizzlePass.h"
#include "config/RemoteConfigSizzleTreasure.h"
#include "data/levels/LevelListStore.h"
#include "engine/base/Log.h"
#include "tools/config/Gaps.h"

namespace Corvana::Casual {

using namespace Engine;

namespace {

void CheckPass(UtcTime now) {
  const RemoteConfigSizzlePass pass;
  // The outermost local times. At noon UTC it is midnight at -12 and already 2 o'clock the next
  // day at +14; a season must run for both, or some players would have none around a change of
  // season.
  for (const int zone : {-12, 14}) {
    const SizzlePassSeasonConfig season = pass.seasons.SeasonAt(now + std::chrono::hours(zone));
    if (season.seasonID == 0 || season.levelsCount <= 0) ReportGap("no season runs", now.ToText());
    for (int level = 0; level < season.levelsCount; ++level) {
      const SizzlePassConfig tier = pass.tiers.GetConfigForLevel(level);
      for (const auto& reward : {tier.free, tier.sizzle}) {
        if (reward && (reward->cgId > 0 || reward->animCgId > 0))
          Log::Error("the pass can't pay the picture of its level " + std::to_string(level));
      }
    }
  }
}

void CheckChain(const std::vector<std::string>& keys) {
  const auto offers = RemoteConfigSizzleTreasure::ReadOffers(keys);
  // Offers are matched to keys by index below, so a chain with an offer missing is given up here;
  // its messages would name the wrong keys.
  if (keys.empty() || offers.size() != keys.size()) return Log::Error("a chain of the treasure lacks offers");
  for (size_t i = 0; i < offers.size(); ++i) {
    const size_t rewards = offers[i].rewards.GetDefinedRewards().size();
    if (rewards == 0 || rewards > SizzleTreasureOffer::kMostRewards)
      Log::Error(keys[i] + " has no rewards, or more than its cell shows");
    if (offers[i].CostsMoney() && offers[i].iap.empty()) Log::Error(keys[i] + " names no product");
  }
}

void CheckTreasure(UtcTime now) {
  const RemoteConfigSizzleTreasure treasure;
  if (std::ranges::none_of(treasure.eventList, [&](const auto& event) { return event.RunsAt(now); }))
    ReportGap("no treasure runs", now.ToText());
  // Goes through the events that aren't running as well, so a faulty chain is found before its
  // turn comes.
  for (const SizzleTreasureEvent& event : treasure.eventList) {
    CheckChain(event.offers);
    for (const auto& ofSegment : event.segmentizedOffers) CheckChain(ofSegment.offers);
  }
}

void CheckCalendarWeek(const CalendarWeek& week) {
  constexpr size_t kDays = 6, kMostOfADay = 2, kMostOfTheLast = 4;  // that its cells show
  const auto shows = [](size_t most) {
    return [most](const CalendarRewards& reward) { return reward.GetDefinedRewards().size() <= most; };
  };
  // The six days are followed by the weekly reward, which closes the week and may hold four
  // rewards instead of two.
  if (week.dailyRewards.size() != kDays) Log::Error("a week of the calendar has no six days");
  if (!std::ranges::all_of(week.dailyRewards, shows(kMostOfADay)) || !shows(kMostOfTheLast)(week.weeklyReward))
    Log::Error("a day of the calendar has more rewards than its cell shows");
}

void CheckCalendar() {
  const RemoteConfigRegularCalendar calendar;
  if (calendar.weeksList.empty() || calendar.monthlyRewards.empty() || !calendar.streakReward)
    Log::Error("the calendar lacks weeks, months, or the reward of its streak");
  std::ranges::for_each(calendar.weeksList, CheckCalendarWeek);
  // The temporary reader lives until the loop ends because the range is a data member of it. With
  // a getter that returns a reference, that would not be certain.
  for (const SeasonConfig& season : RemoteConfigSeasonalCalendar().seasons) {
    if (!season.eventWeek) Log::Error("the season " + season.id + " of the calendar has no days");
    if (season.eventWeek) CheckCalendarWeek(*season.eventWeek);
  }
}

// Its levels are those of the play lists that the build has packed, unless the configuration names others.
void CheckBasket(const std::string& levelDatabase) {
  const RemoteConfigBasketSystem basket;
  const auto db = std::make_shared<SqliteDatabase>(levelDatabase);
  // The pointers lead into the reader above, which therefore has to outlive this map.
  const std::map<std::string, const std::vector<std::string>*> levels = {
      {"easy", &basket.easyLevelGuid}, {"medium", &basket.mediumLevelGuid}, {"hard", &basket.hardLevelGuid}};
  if (basket.levelsDifficultyList.empty()) Log::Error("the daily basket has no levels");
  for (const std::string& difficulty : basket.levelsDifficultyList) {
    const auto named = levels.find(difficulty);
    const auto list = LevelListStore(db).Load("Basket-" + difficulty);
    // The order matters: the list is looked into only once it is known to exist. A difficulty
    // other than these three is an error even if a list of that name is packed.
    if (named == levels.end() || !list || LevelVersionStore(db).GetHighestLevelPosition(*list) == 0)
      Log::Error("the daily basket has no levels that are " + difficulty);
  }
  for (const auto& [difficulty, guids] : levels) {
    for (const std::string& guid : *guids) {
      if (!LevelVersionStore(db).Load(Guid::Parse(guid)))
        Log::Error("the daily basket names the missing level " + guid);
    }
  }
  for (const auto& reward : basket.rewardsData) {
    // A value of -1 means no daily limit. With 5 levels a day, a reward at level 6 could never be
    // reached.
    if (basket.levelPerDay != -1 && reward.level > basket.levelPerDay)
      Log::Error("a day of the basket is too short for its reward at level " + std::to_string(reward.level));
  }
}

// Else a stake is as good as doubled by who wins one level and closes the game.
bool IsBeatenByOneLevel(const BotChallenger& bot) {
  constexpr int kMostStars = 3;
  // The bot's first step must ask for more than one level can give: a minimum of 3 is reported, 4
  // passes. front() needs a bot with at least one step.
  return bot.botThreatLevel.front().minimum <= kMostStars;
}

void CheckCompetition(UtcTime now) {
  const RemoteConfigCompetitions competition;
  if (std::ranges::none_of(competition.events, [&](const auto& event) { return event.RunsAt(now); }))
    ReportGap("no competition runs", now.ToText());
  for (const CompetitionEvent& event : competition.events) {
    for (const CompetitionSettings& settings : event.competitionSettings) {
      const BetLimits& limits = settings.betSettings.betLimits;
      // Fewer bots than ids means that some id led to no usable bot.
      if (competition.GetBotsForEvents(settings).size() != settings.botSettingsID.size())
        Log::Error("a competition lacks a bot, or a bot its steps");
      if (std::ranges::any_of(competition.GetBotsForEvents(settings), IsBeatenByOneLevel))
        Log::Error("a competition can be won with a single level");
      if (settings.timeLimit <= 0 || limits.minimum <= 0 || limits.maximum < limits.minimum)
        Log::Error("nobody can bet in a competition");
    }
  }
}

// From Friday to Monday.
void CheckFlashEvents(UtcTime now) {
  constexpr size_t kMilestones = 6;
  const std::set<std::string_view> counted = {"cube", "booster", "special"};
  const RemoteConfigFlashEvents flash;
  const unsigned day = DateTime(now).DayOfWeek().c_encoding();
  // Days count from Sunday as 0, so these are Sunday, Monday, and Friday with Saturday.
  const bool isDue = day == 0 || day == 1 || day >= 5;
  const bool runs = std::ranges::any_of(flash.flashEvents, [&](const auto& event) { return event.RunsAt(now); });
  // Works both ways: an event on a Wednesday is reported just like a Saturday without one.
  if (runs != isDue) ReportGap("flash events are out of step", now.ToText());
  for (const FlashEventConfig& event : flash.flashEvents) {
    for (const MilestoneGroup& group : event.milestonesPerSegment) {
      // A milestone must count something known, have a target above zero, and pay exactly one kind
      // of reward. The reward is tested for presence before it is read.
      const bool isSound = std::ranges::all_of(group.milestones, [&](const Milestone& milestone) {
        const Quest& quest = milestone.quest;
        return counted.contains(quest.type) && quest.target > 0 && quest.reward &&
               quest.reward->NumberOfRewardTypesDefined() == 1;
      });
      if (!isSound || group.milestones.size() != kMilestones || !group.mainReward)
        Log::Error("the flash event " + event.id + " can't be played to its end");
    }
  }
}

}  // namespace

void CheckEvents(UtcTime now, const std::string& levelDatabase) {
  CheckCompetition(now);
  // Off days are Tuesday to Thursday, so these three dates include both a due day and an off day
  // whatever the weekday: from Monday they are Monday, Wednesday and Friday, from Tuesday they are
  // Tuesday, Thursday and Saturday. Faults in the content don't depend on the date and are logged
  // three times.
  for (const int days : {0, 2, 4}) CheckFlashEvents(now + std::chrono::days(days));
  CheckPass(now);
  CheckTreasure(now);
  CheckCalendar();
  CheckBasket(levelDatabase);
}

}  // namespace Corvana::Casual
