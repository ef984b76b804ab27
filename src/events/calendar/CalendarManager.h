// The calendar of daily rewards: one a day, a larger one at the end of each week and each month, and a streak for who
// never misses a day. In some weeks a season brings a second calendar, whose days are dates: a missed one is gone. The
// manager knows where the player stands, pays what is claimed, and decides when the calendar opens by itself.
//
// Days are those of the trusted clock, in UTC.
#pragma once

#include <optional>
#include <string>
#include <vector>

#include "config/RemoteConfigCalendar.h"
#include "dating/cards/NpcWin.h"
#include "engine/base/Event.h"
#include "engine/draw/Sprite.h"
#include "foundation/IGameObserver.h"
#include "foundation/StagioBase.h"
#include "online/cache/StoredRecord.h"

namespace Corvana::Casual {

enum class CalendarType { None, Daily, Season };  // which of the two; none while the tutorial runs

struct PlayerCalendarData {
  bool calendarUnlocked = false;  // with the first claim
  int calendarUnlockTarget = 0;   // the player's level, or starts of the game
  UtcTime lastRewardCollectedDate, lastShownDate;
  int lastCalendarRewardDayCount = 0;  // all days that were ever claimed
  int calendarStreakCount = 0;
  int currentRetrieveCostIndex = 0;

  static void Describe(Binder& b);
};

struct PlayerSeasonCalendarData {
  struct SeasonDaysData {
    int dayCount = 0;
    bool collected = false;
    static void Describe(Binder& b);
  };
  std::vector<SeasonDaysData> calendarRewardDaysClaimed;
  std::string eventId;
  DateTime startEvent, endEvent;

  bool IsCurrentSeason(const SeasonConfig& season) const;
  static void Describe(Binder& b);
};

// One cell of the calendar.
struct PlayerDailyReward {
  enum class Kind { Day, LastOfWeek, Month };

  Kind kind = Kind::Day;
  int dayNumber = 0;
  CalendarRewards reward;
  bool canCollect = false, collected = false;
  bool isSkipped = false;  // only in a season
};

// How a claim goes about days that were missed while a streak was running.
enum class MissedDays { None, PaidFor, Watched, StreakBroken };

// What one cell has paid: draws and compensations have become amounts.
struct CalendarPayment {
  PlayerDailyReward::Kind kind = PlayerDailyReward::Kind::Day;
  size_t index = 0;  // of the day
  std::vector<RewardAmount> gains = {};
  int heartMultiplier = 1;
  std::optional<int> compensation = {};                  // gems for a character whom the player has already
  std::vector<const Npc*> characters = {};               // won
  std::vector<NpcWin> wins = {};                         // the same, with what is yet to be shown
  std::vector<std::shared_ptr<Incoming>> withheld = {};  // until the gains fly
};

class CalendarManager : public StagioBase, public IGameObserver {
 public:
  static constexpr int kWeekLength = 7;
  static constexpr int kFullStreak = 7;

  void Load();
  void Init();  // at each load of the menu: the settings are read afresh
  const RemoteConfigRegularCalendar& CalendarConfig() const { return config; }
  const PlayerCalendarData& LastCalendarSave() const { return *record; }
  const PlayerSeasonCalendarData& LastActiveSeasonCalendarSave() const { return *seasonRecord; }

  // --- Unlocking and opening
  bool IsFeatureEnabled() const;
  static bool IsOnline();   // with the trusted time: nobody takes a gift without
  bool IsTutorial() const;  // unlocked, and nothing claimed yet
  bool CheckIfCanShowDailyCalendar();
  void ShowCalendarAtStartupIfNeeded();  // once a day
  void ShowCalendarTutorialIfNeeded();
  void ShowDailyRewardModalIfNeeded(bool isFromLogin = false);

  // --- The cells of today. They stay in their places until the day changes.
  void BeginDay();  // a streak that has run out ends here
  Event<> OnNewDay;
  const std::vector<PlayerDailyReward>& PlayerWeekReward() const { return week; }
  const std::optional<PlayerDailyReward>& PlayerMonthReward() const { return month; }
  const std::vector<PlayerDailyReward>& PlayerSeasonWeekReward() const { return seasonDays; }
  bool IsThereSomethingToClaim(CalendarType type) const;
  bool IsThereSomethingToClaim();
  static DateTime GetTimerForNextReward();  // when the next day begins

  // --- The streak. Missed days break it, unless the player pays for them with the next claim.
  bool HasSkippedDays() const;
  bool HasOngoingStreak() const { return record->calendarStreakCount > 0; }
  StreakCost GetCurrentRetrieveCost() const;
  bool StreakRewardIsWaiting() const { return record->calendarStreakCount >= kFullStreak && config.streakReward; }

  // --- Claims. All is paid and saved when they return. None, and nothing has happened, where nothing can be claimed.
  struct Claim {
    CalendarType type = CalendarType::Daily;
    bool isDoubled = false;  // its first reward, for a video
    MissedDays missedDays = MissedDays::None;
  };
  std::vector<CalendarPayment> ClaimRewards(const Claim& claim);
  static bool NextIsDoubled();  // a video was seen for the next daily claim, whenever that is
  static void SetNextIsDoubled(bool isDoubled);
  std::optional<CalendarPayment> ClaimStreakReward();
  std::optional<int> CheckIfNeedsCompensation(const Npc& npc) const;  // gems, for whom the player has
  Event<> OnClaim;

  // --- The season
  bool IsSeasonCalendarValid() const;
  bool CollectedLastSeasonReward() const;
  SpriteRef GetSeasonBg() const;  // none for art that the game lacks
  std::string GetSeasonText() const;
  DateTime GetSeasonTimer() const;  // its end

 private:
  void OnAppStarted() override { UpdateSessionCount(); }
  void UpdateSessionCount();
  void ShowUnasked(std::function<bool()> isDue, bool isFromLogin = false);
  void CountLevelsTowardsUnlock();
  bool HasReachedUnlock() const { return record->calendarUnlockTarget >= config.sizzleCalendarUnlockValue; }
  void FollowSeason();
  bool HasClaimedToday() const;

  std::vector<PlayerDailyReward> GetWeekData() const;
  std::optional<PlayerDailyReward> GetMonthlyData() const;
  std::vector<PlayerDailyReward> GetSeasonData() const;

  // CalendarClaims.cpp
  void Resolve(const CalendarRewards& reward, CalendarPayment& payment) const;
  CalendarRewards ChooseRandomReward() const;
  void ResolveCharacter(int npcId, CalendarPayment& payment) const;
  std::vector<PlayerDailyReward*> ClaimableDays(CalendarType type);
  void MarkDay(MissedDays missedDays);
  void MarkSeasonDays(const std::vector<PlayerDailyReward*>& days);
  void LogClaim(const Claim& claim, const StreakCost& cost, const std::vector<CalendarPayment>& payments) const;

  RemoteConfigRegularCalendar config;
  RemoteConfigSeasonalCalendar seasonConfig;
  StoredRecord<PlayerCalendarData> record{"player", "playerCalendarState"};
  StoredRecord<PlayerSeasonCalendarData> seasonRecord{"player", "seasonCalendarState"};

  std::optional<SeasonConfig> season;  // the last one that ran
  std::vector<PlayerDailyReward> week, seasonDays;
  std::optional<PlayerDailyReward> month;
  UtcTime dayOfCells;
};

}  // namespace Corvana::Casual
