// The calendar's rules, on a real storage cache.
#include "characters/NpcCollection.h"
#include "characters/PlayerNpcMatches.h"
#include "events/calendar/CalendarManager.h"
#include "online/SecureTime.h"
#include "online/cache/NKCache.h"
#include "tests/config/TestConfig.h"
#include "tests/online/OnlineTest.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual {
namespace {

// Runs the real CalendarManager with a config, a wallet and a clock that the tests control. They
// move `now` by whole days, claim, and compare the wallet and the saved state with what the rules
// give.
class CalendarTest : public OnlineTest {
 protected:
  static constexpr int64_t kDay = 86400;

  CalendarTest() : config(TestConfig::Install()) {
    // At three o'clock UTC it is still the day before in Alaska and already noon in Tokyo, so a
    // calendar that went by local dates would be found out.
    now = now / kDay * kDay + 3 * 3600;  // early on a day
    // No week is called "none", so it is passed over and week1 and week2 take turns. The factor
    // 1.5 turns the daily 3 coins into 4, while the weekly 20 stay as they are.
    config.values = {
        {"sizzleCalendarDailyMain", R"({"priceList": [{"type": "hc", "value": 50}, {"type": "rv", "value": 1}],
           "weeksWithMuliplier": [{"Item1": "week1", "Item2": 1}, {"Item1": "none", "Item2": 9}, {"Item1": "week2", "Item2": 1.5}],
           "months": ["month"], "streakReward": {"hc": 70}, "disableForUserCreatedAfter": "2100-01-01T00:00:00"})"},
        {"week1",
         R"({"dailyRewards": [{"sc": 1}, {"sc": 1}, {"sc": 1}, {"sc": 1}, {"sc": 1}, {"sc": 1}], "weeklyReward": {"sc": 10}})"},
        {"week2",
         R"({"dailyRewards": [{"sc": 3}, {"sc": 3}, {"sc": 3}, {"sc": 3}, {"sc": 3}, {"sc": 3}], "weeklyReward": {"sc": 20}})"},
        {"month", R"({"sc": 1000})"}};
    game.Wallet.Install(std::make_shared<Wallet>());
    StartStorageCache();
    Restart();
  }
  // Starts a new manager while the wallet and the storage cache go on, so it knows only what was
  // saved. It also makes changed config values count.
  void Restart() {
    calendar = std::make_shared<CalendarManager>();
    game.CalendarManager.Install(calendar);
    calendar->Load();
    calendar->Init();
    calendar->BeginDay();
  }
  int64_t Coins() const { return game.Wallet()->Coins() - GameSparksPlayer::kStartSC; }
  int Streak() const { return calendar->LastCalendarSave().calendarStreakCount; }
  // One letter for each day: x is collected, ! can be claimed now, - was missed and . is none of
  // these.
  std::string Days(const std::vector<PlayerDailyReward>& days) const {
    std::string text;
    for (const auto& day : days) text += day.collected ? 'x' : day.canCollect ? '!' : day.isSkipped ? '-' : '.';
    return text;
  }

  // `times` must be at least 1, or the recursion finds no end.
  static std::string Repeated(const std::string& text, int times) {
    return times == 1 ? text : text + ", " + Repeated(text, times - 1);
  }

  TestConfig& config;
  std::shared_ptr<CalendarManager> calendar;
};

TEST_F(CalendarTest, SixtyDaysWithGapsPayEachDayOnceAndKeepTheStreak) {
  // The second zone goes on with the calendar that the first has left, so the counts below start
  // from the saved state.
  for (const char* zone : {"America/Anchorage", "Asia/Tokyo"}) {
    setenv("TZ", zone, 1);
    tzset();
    const int64_t coinsBefore = Coins();
    const int daysBefore = calendar->LastCalendarSave().lastCalendarRewardDayCount;
    // The 9 leaves it to HasSkippedDays alone whether the first day follows a gap.
    int claimed = daysBefore, streak = Streak(), missed = 9;
    int64_t expected = 0;
    for (int day = 0; day < 60; ++day, now += kDay) {
      if (day % 2 == 0) Restart();  // else the game was left open over midnight
      // Leaves out days 3, 5, 16, 20, 27, 37, 38, 49 and 54: single days, and two in a row.
      if (day % 11 == 5 || day % 17 == 3) {
        ++missed;
        continue;
      }
      calendar->BeginDay();
      // The next reward comes at midnight UTC, whatever the local zone.
      EXPECT_EQ(calendar->GetTimerForNextReward().ToUtc(), UtcTime::FromUnix((now / kDay + 1) * kDay)) << zone;
      const bool isBroken = missed > 0 && calendar->HasSkippedDays();
      // After a gap the streak is given up on days divisible by 3, such as day 6, and otherwise
      // kept by a video, as on day 4.
      const auto choice = !isBroken ? MissedDays::None : day % 3 == 0 ? MissedDays::StreakBroken : MissedDays::Watched;
      EXPECT_FALSE(calendar->ClaimRewards({CalendarType::Daily, false, choice}).empty()) << zone << " day " << day;
      EXPECT_TRUE(calendar->ClaimRewards({}).empty()) << "a day pays once";
      if (day % 7 == 0) Restart();
      EXPECT_TRUE(calendar->ClaimRewards({}).empty()) << "also after a restart";

      // The count before the claim gives the place, so the seventh claim has place 6 and pays the
      // weekly 10.
      const int place = claimed++ % 14;  // two weeks in turn: 1 and 10, 3 * 1.5 and 20 coins
      expected += place < 6 ? 1 : place == 6 ? 10 : place < 13 ? 4 : 20;
      // Four full weeks make a month, whose reward comes on top of the day's.
      if (claimed % 28 == 0) expected += 1000;
      // The claim after a full streak of 7 begins a new one, even without a gap.
      streak = streak == 7 || choice == MissedDays::StreakBroken ? 1 : streak + 1;
      EXPECT_EQ(Streak(), streak) << zone << " day " << day;
      missed = 0;
    }
    EXPECT_EQ(calendar->LastCalendarSave().lastCalendarRewardDayCount, claimed);
    EXPECT_EQ(Coins() - coinsBefore, expected) << zone;
  }
  // The zone belongs to the whole process and would reach later tests.
  unsetenv("TZ");
  tzset();
}

TEST_F(CalendarTest, TheWeekShowsWhereThePlayerStands) {
  // Each case gives the days claimed, how long ago the last claim was, the week shown, its first
  // day number and whether the month can be claimed. A week finished today stays on show, and a
  // day later the next one begins with day 8. After 27 claims the next is the 28th, which brings
  // the month.
  const std::tuple<int, int, const char*, int, bool> cases[] = {
      // days claimed, the last one so many days ago
      {0, 900, "!......", 1, false}, {6, 1, "xxxxxx!", 1, false}, {7, 0, "xxxxxxx", 1, false},
      {7, 1, "!......", 8, false},   {8, 0, "x......", 8, false}, {14, 1, "!......", 15, false},
      {27, 1, "xxxxxx!", 22, true}};
  for (const auto& [claimed, ago, days, first, paysMonth] : cases) {
    // The clock goes back while the state is written and forward again before the restart, so that
    // the last claim lies `ago` days in the past.
    now -= ago * kDay;
    game.NakamaCache()->StorageWrite(
        {{.bucket = "cc",
          .collection = "player",
          .record = "playerCalendarState",
          .recordValue = R"({"LastCalendarRewardCollectedDate": ")" + UtcTime::FromUnix(now).ToText() +
                         R"(Z", "lastCalendarRewardDayCount": )" + std::to_string(claimed) + "}",
          .userId = game.LocalPlayer()->UserId()}},
        nullptr, nullptr);
    now += ago * kDay;
    Restart();
    EXPECT_EQ(Days(calendar->PlayerWeekReward()), days) << claimed;
    EXPECT_EQ(calendar->PlayerWeekReward().front().dayNumber, first);
    EXPECT_EQ(calendar->PlayerMonthReward()->canCollect, paysMonth);
  }
}

TEST_F(CalendarTest, TheGameHearsOfEachClaim) {
  struct Listener : IGameObserver {
    int heard = 0;
    void OnDailyRewardCollected() override { ++heard; }
  } listener;
  game.Attach(listener);
  // While the time isn't secure a claim gives nothing and isn't announced either, as the count of
  // 1 at the end shows.
  SecureTime::SetIsSecure(false);
  EXPECT_TRUE(calendar->ClaimRewards({}).empty()) << "nobody knows which day it is";
  SecureTime::SetIsSecure(true);
  calendar->ClaimRewards({});
  calendar->ClaimRewards({});
  EXPECT_EQ(listener.heard, 1) << "the second found nothing to take";
}

TEST_F(CalendarTest, AMissedDayIsPaidForTogetherWithItsClaim) {
  // Brings the gems to exactly 80, whatever the player starts with.
  game.Wallet()->AddGems(80 - game.Wallet()->Gems());
  calendar->ClaimRewards({});
  // Two days are missed, and a single payment makes up for both.
  now += 3 * kDay;
  EXPECT_TRUE(calendar->HasSkippedDays() && calendar->HasOngoingStreak());
  EXPECT_EQ(calendar->ClaimRewards({CalendarType::Daily, false, MissedDays::PaidFor}).size(), 1u);
  // The first entry of the price list takes 50 of the 80 gems. The second entry, a video, is then
  // the next price.
  EXPECT_EQ(game.Wallet()->Gems(), 30);
  EXPECT_EQ(Streak(), 2);
  EXPECT_TRUE(calendar->GetCurrentRetrieveCost().IsAVideo());
  now += kDay;
  EXPECT_TRUE(calendar->ClaimRewards({CalendarType::Daily, true, MissedDays::None}).front().gains.front().second == 2)
      << "doubled";
  while (Streak() < 7) now += kDay, calendar->ClaimRewards({});
  EXPECT_TRUE(calendar->ClaimStreakReward());
  EXPECT_FALSE(calendar->GetCurrentRetrieveCost().IsAVideo()) << "after a full streak the prices begin anew";
}

TEST_F(CalendarTest, AFullStreakPaysOnceAndOnlyOnItsDay) {
  for (int round = 0; round < 2; ++round) {
    for (int day = 0; day < 7; ++day, now += kDay) calendar->ClaimRewards({});
    // The loop has moved on past the seventh claim, and this returns to its day, the only one on
    // which the full streak pays.
    now -= kDay;
    EXPECT_EQ(Streak(), 7);
    if (round == 1) now += kDay;  // too late
    EXPECT_EQ(calendar->ClaimStreakReward().has_value(), round == 0);
    EXPECT_FALSE(calendar->ClaimStreakReward());
    // The streak is over in both rounds, whether it was paid or came too late.
    EXPECT_EQ(Streak(), 0);
    if (round == 0) now += kDay;
  }
  // Only the first round paid its 70. Gems are counted from kStartCoins, whereas Coins above
  // counts from kStartSC.
  EXPECT_EQ(game.Wallet()->Gems(), GameSparksPlayer::kStartCoins + 70);
}

TEST_F(CalendarTest, ASeasonPaysEachDateOnItsDateOnly) {
  const auto date = [&](int days) { return UtcTime::FromUnix(now + days * kDay).Date().ToText(); };
  // Builds a season that begins `start` days from now and ends eight days after that. Both dates
  // come from `now` at the time of the call.
  const auto season = [&](int start) {
    return R"([{"id": "may", "start": ")" + date(start) + R"(", "end": ")" + date(start + 8) +
           R"(", "weekRewards": "week1"}])";
  };
  config.values["sizzleCalendarSeasons"] = R"(["season"])";
  config.values["season"] = season(0);
  Restart();
  setenv("TZ", "Asia/Tokyo", 1);
  tzset();
  // The season ends when its end date begins in UTC, also for a player in Tokyo.
  EXPECT_EQ(calendar->GetSeasonTimer().ToUtc(), UtcTime::FromUnix((now / kDay + 8) * kDay));
  unsetenv("TZ");
  tzset();
  const auto claim = [&] { return calendar->ClaimRewards({.type = CalendarType::Season}).size(); };
  EXPECT_EQ(claim(), 1u);
  now += 2 * kDay;
  Restart();
  // The first date was claimed, the second missed, and today is the third.
  EXPECT_EQ(Days(calendar->PlayerSeasonWeekReward()), "x-!....");
  // The first round restarts 300 days ahead with a time that isn't secure, the second back on the
  // right day with one that is. What was collected must survive both.
  for (const bool isWrong : {true, false}) {
    SecureTime::SetIsSecure(!isWrong);
    now += isWrong ? 300 * kDay : -300 * kDay;
    Restart();
  }
  EXPECT_EQ(Days(calendar->PlayerSeasonWeekReward()), "x-!....") << "a wrong date takes nothing away";
  // Only one of the two claims pays.
  EXPECT_EQ(claim() + claim(), 1u);
  now += 4 * kDay;
  EXPECT_EQ(claim(), 1u);
  // Today is the seventh date. Those between were missed and can't be claimed any more.
  EXPECT_EQ(Days(calendar->PlayerSeasonWeekReward()), "x-x---x");
  EXPECT_TRUE(calendar->CollectedLastSeasonReward());
  EXPECT_EQ(Streak(), 0) << "it is no part of the streak";

  config.values["season"] = season(-1);  // its dates are changed: it begins anew
  Restart();
  EXPECT_EQ(Days(calendar->PlayerSeasonWeekReward()), "-!.....");
  EXPECT_EQ(claim(), 1u);
  // The claim just made belongs to "may", so under another id the same date can be claimed again.
  config.values["season"].replace(config.values["season"].find("may"), 3, "june");  // another one on the same dates
  Restart();
  EXPECT_EQ(Days(calendar->PlayerSeasonWeekReward()), "-!.....");
  now += 9 * kDay;
  Restart();
  EXPECT_FALSE(calendar->IsSeasonCalendarValid());
}

TEST_F(CalendarTest, RewardsComeDownToAmounts) {
  game.NpcCollection.Install(std::make_shared<NpcCollection>());
  game.PlayerNpcMatches.Install(std::make_shared<PlayerNpcMatches>());
  // The player has this one already, so the reward of it below is turned into gems by the
  // compensation.
  game.PlayerNpcMatches()->AddNpc(*game.NpcCollection()->GetNpc(5), false, false);
  config.values["sizzleCalendarDailyMain"] = R"({"weeksWithMuliplier": [{"Item1": "week1", "Item2": 1}],
    "compensation": [{"associatedReward": "npc", "type": "Refund", "value": 50}]})";
  // An empty reward falls back to 250 coins, and so does a random one that leads to another random
  // one. Doubling makes the fallback 500 but leaves a reward of both gems and coins as it is. An
  // npc that can't be given, such as 12345, still makes a payment, only without gains.
  const std::tuple<const char*, const char*, bool, std::vector<RewardAmount>> cases[] = {
      {"{}", "", false, {{RewardType::Coins, 250}}},
      {"{}", "", true, {{RewardType::Coins, 500}}},
      {R"({"hc": 5, "sc": 7})", "", true, {{RewardType::Gems, 5}, {RewardType::Coins, 7}}},
      {R"({"random": 1})", R"([{"random": 1}])", false, {{RewardType::Coins, 250}}},
      {R"({"random": 1})", R"([{"hc": 5, "sc": 7}])", true, {{RewardType::Gems, 5}, {RewardType::Coins, 7}}},
      {R"({"npc": 5})", "", false, {{RewardType::Gems, 5000}}},
      {R"({"npc": 12345})", "", false, {}}};
  for (const auto& [reward, pool, isDoubled, gains] : cases) {
    // A pool holds at most one entry, so the random choice has a known result.
    config.values["randomRewards"] = pool;
    // All seven days get the same reward, so it doesn't matter which day of the week a case falls
    // on.
    config.values["week1"] = R"({"dailyRewards": [)" + Repeated(reward, 6) + R"(], "weeklyReward": )" + reward + "}";
    Restart();
    const auto payments = calendar->ClaimRewards({.isDoubled = isDoubled});
    ASSERT_EQ(payments.size(), 1u);
    EXPECT_EQ(payments[0].gains, gains) << reward << pool;
    // A day pays once, so each case needs a day of its own.
    now += kDay;
  }
}

}  // namespace
}  // namespace Corvana::Casual
