// How the calendar pays. A claim is saved at once, with its price, its streak and its day; the screen only shows it.
#include <algorithm>

#include "characters/NpcCollection.h"
#include "characters/PlayerNpcMatches.h"
#include "data/player/GameSparksPlayer.h"
#include "engine/base/Preferences.h"
#include "engine/base/Text.h"
#include "events/calendar/CalendarManager.h"
#include "foundation/FastRandom.h"
#include "foundation/Game.h"
#include "online/SecureTime.h"
#include "pass/SizzlePassManager.h"
#include "platform/analytics/FirebaseHelper.h"

namespace Corvana::Casual {

namespace {

constexpr float kVideoMultiplier = 2;
constexpr std::string_view kNextIsDoubledKey = "calendarNextIsDoubled";

// What all events of one claim tell.
struct CalendarInfo {
  std::string source;
  int dayCount = 0, streak = 0;
  bool isStreakRetrieved = false;
};

// Currencies go by their names in the wallet, which also hears of them as earned.
void LogCalendarGain(RewardAmount gain, const CalendarInfo& info, bool isBigReward) {
  const CountedReward& counted = *CountedReward::Find(gain.first);
  const int amount = InMinutes(gain);
  if (counted.isCurrency) {
    FirebaseHelper::LogEarnVirtualCurrencyEvent(amount, info.source, counted.name,
                                                {.dayInCalendar = info.dayCount, .streak = info.streak});
  }
  const bool hasShortName = counted.isCurrency || gain.first == RewardType::Hearts;
  FirebaseHelper::LogCalendarRewardStatusEvent(info.source, hasShortName ? counted.name : EnumName(gain.first), amount,
                                               info.streak, info.dayCount, "Claimed", info.isStreakRetrieved,
                                               isBigReward);
}

void LogCalendarGains(const std::vector<CalendarPayment>& payments, const CalendarInfo& info) {
  for (const CalendarPayment& payment : payments) {
    const bool isBigReward = payment.kind == PlayerDailyReward::Kind::LastOfWeek;
    for (const auto& gain : payment.gains) LogCalendarGain(gain, info, isBigReward);
  }
}

Crate CrateOf(const std::vector<CalendarPayment>& payments) {
  Crate total;
  for (const CalendarPayment& payment : payments) {
    for (const auto& gain : payment.gains) total.Add(Crate::Of(gain));
    for (const Npc* npc : payment.characters) total.Add(NpcReward::Of(*npc).ToCrate());
  }
  return total;
}

void GrantWhatNoCrateHolds(const std::vector<CalendarPayment>& payments) {
  for (const CalendarPayment& payment : payments) {
    for (const auto& [type, amount] : payment.gains) {
      if (type == RewardType::Hearts) ThePass().GrantHearts(amount * payment.heartMultiplier);
    }
    for (const Npc* npc : payment.characters) Game::Instance().PlayerNpcMatches()->RestoreNpc(*npc);
  }
}

// The counters wait for the flights.
void WithholdGains(CalendarPayment& payment) {
  for (const auto& [type, amount] : payment.gains) {
    Wallet& wallet = *Game::Instance().Wallet();
    if (type == RewardType::Gems) payment.withheld.push_back(wallet.Withhold(Currency::Gems, amount));
    if (type == RewardType::Coins) payment.withheld.push_back(wallet.Withhold(Currency::Coins, amount));
    if (type == RewardType::Energy) payment.withheld.push_back(wallet.Withhold(Currency::EnergyMinutes, amount / 60));
  }
  for (const Npc* npc : payment.characters) payment.wins.emplace_back(*npc, NpcReward::Of(*npc));
}

// False, and nothing has happened, while a record that it needs is not read yet.
bool PayOut(std::vector<CalendarPayment>& payments, Price price, const Wallet::Mark& mark) {
  const auto markAndGrant = [&] {
    mark();
    GrantWhatNoCrateHolds(payments);
  };
  Game& game = Game::Instance();
  const bool hasCharacters = std::ranges::any_of(payments, [](const auto& one) { return !one.characters.empty(); });
  if (hasCharacters && !game.PlayerNpcMatches()->IsReady()) return false;
  if (!game.Wallet()->Buy(price, CrateOf(payments), markAndGrant)) return false;
  std::ranges::for_each(payments, WithholdGains);
  for (const CalendarPayment& payment : payments) {
    for (const NpcWin& win : payment.wins) win.reward.LogPaid();
  }
  return true;
}

}  // namespace

// --- What a reward comes to

void CalendarManager::Resolve(const CalendarRewards& reward, CalendarPayment& payment) const {
  for (const auto& [type, amount] : reward.GetDefinedRewards()) {
    if (type == RewardType::Random) {
      Resolve(ChooseRandomReward(), payment);
    } else if (type == RewardType::Npc) {
      ResolveCharacter(amount, payment);
    } else {
      payment.gains.emplace_back(type, amount);
    }
  }
}

CalendarRewards CalendarManager::ChooseRandomReward() const {
  if (config.randomRewards.empty()) return {};
  const int drawn = FastRandom().Next(static_cast<int>(config.randomRewards.size()));
  CalendarRewards reward = config.randomRewards[static_cast<size_t>(drawn)];
  reward.random = 0;  // no draw leads to another one
  return reward;
}

void CalendarManager::ResolveCharacter(int npcId, CalendarPayment& payment) const {
  const Npc* npc = Game::Instance().NpcCollection()->GetNpc(npcId);
  if (!npc) return;
  if (const auto gems = CheckIfNeedsCompensation(*npc)) {
    payment.compensation = gems;
    Resolve(CalendarRewards::OfOneKind({RewardType::Gems, *gems}), payment);
  } else {
    payment.characters.push_back(npc);
  }
}

std::optional<int> CalendarManager::CheckIfNeedsCompensation(const Npc& npc) const {
  if (!Game::Instance().PlayerNpcMatches()->ContainsNpc(&npc)) return std::nullopt;
  std::optional<int> gems;
  for (const auto& [associatedReward, type, value] : config.compensation) {
    if (associatedReward != "npc") continue;
    const auto price = static_cast<float>(npc.RemoteConfigNpc().priceHC);
    if (EqualAnyCase(type, "hc")) gems = value;
    if (EqualAnyCase(type, "refund") && !gems) gems = static_cast<int>(static_cast<float>(value) / 100 * price);
  }
  return gems;
}

// --- Claims

bool CalendarManager::NextIsDoubled() { return Preferences::GetInt(kNextIsDoubledKey) > 0; }

void CalendarManager::SetNextIsDoubled(bool isDoubled) {
  Preferences::SetInt(kNextIsDoubledKey, isDoubled ? 1 : 0);
  Preferences::Flush();
}

std::vector<PlayerDailyReward*> CalendarManager::ClaimableDays(CalendarType type) {
  std::vector<PlayerDailyReward*> days;
  for (PlayerDailyReward& day : type == CalendarType::Season ? seasonDays : week) days.push_back(&day);
  if (type != CalendarType::Season && month) days.push_back(&*month);
  std::erase_if(days, [](const PlayerDailyReward* day) { return !day->canCollect; });
  return days;
}

void CalendarManager::MarkDay(MissedDays missedDays) {
  const int lastCost = static_cast<int>(config.priceList.size()) - 1;
  if (missedDays == MissedDays::StreakBroken) record->calendarStreakCount = 0;
  if (missedDays == MissedDays::PaidFor || missedDays == MissedDays::Watched)
    record->currentRetrieveCostIndex = std::max(std::min(record->currentRetrieveCostIndex + 1, lastCost), 0);
  ++record->lastCalendarRewardDayCount;
  ++record->calendarStreakCount;
  record->lastRewardCollectedDate = SecureTime::UtcNow();
  record->calendarUnlocked = true;
  record.Save();
}

void CalendarManager::MarkSeasonDays(const std::vector<PlayerDailyReward*>& days) {
  for (const PlayerDailyReward* day : days) seasonRecord->calendarRewardDaysClaimed.push_back({day->dayNumber, true});
  seasonRecord.Save();
}

std::vector<CalendarPayment> CalendarManager::ClaimRewards(const Claim& claim) {
  BeginDay();
  const bool isSeason = claim.type == CalendarType::Season;
  const auto days = ClaimableDays(claim.type);
  if (days.empty() || !record.IsLoaded() || !seasonRecord.IsLoaded() || !SecureTime::IsSecure()) return {};

  std::vector<CalendarPayment> payments;
  for (const PlayerDailyReward* day : days) {
    CalendarPayment& payment = payments.emplace_back(CalendarPayment{.kind = day->kind});
    if (day->kind != PlayerDailyReward::Kind::Month)
      payment.index = static_cast<size_t>(day - (isSeason ? seasonDays : week).data());
    payment.heartMultiplier = SizzlePassManager::HolidayMultiplier();
    CalendarRewards reward = day->reward;
    if (claim.isDoubled && day == days.front()) reward.ApplyMultiplier(kVideoMultiplier);
    Resolve(reward, payment);
  }

  const StreakCost cost = GetCurrentRetrieveCost();
  const int gems = claim.missedDays == MissedDays::PaidFor ? cost.value : 0;
  if (!PayOut(payments, Price::Gems(gems), [&] { isSeason ? MarkSeasonDays(days) : MarkDay(claim.missedDays); }))
    return {};
  for (PlayerDailyReward* day : days) {
    day->canCollect = false;
    day->collected = true;
  }
  LogClaim(claim, cost, payments);
  OnClaim.Raise();
  Game::Instance().RaiseOnDailyRewardCollected();
  return payments;
}

void CalendarManager::LogClaim(const Claim& claim, const StreakCost& cost,
                               const std::vector<CalendarPayment>& payments) const {
  const std::string day = std::to_string(record->lastCalendarRewardDayCount);
  const std::string streak = std::to_string(record->calendarStreakCount);
  if (claim.missedDays == MissedDays::PaidFor)
    FirebaseHelper::LogSpendVirtualCurrencyEvent(cost.value, "calendar_regular_retrieve", cost.type,
                                                 {.dayInCalendar = day, .streak = streak});
  if (claim.isDoubled)
    FirebaseHelper::LogSpendVirtualCurrencyEvent(1, "Calendar_regular", "rv", {.dayInCalendar = day, .streak = streak});

  CalendarInfo info{.source = "Calendar_regular"};
  if (claim.type == CalendarType::Daily) {
    info.dayCount = record->lastCalendarRewardDayCount;
    info.streak = record->calendarStreakCount;
    info.isStreakRetrieved = claim.missedDays != MissedDays::None;
  } else if (claim.type == CalendarType::Season) {
    info.source = "Calendar_seasonal";
    info.dayCount = seasonRecord->calendarRewardDaysClaimed.back().dayCount;
  }
  LogCalendarGains(payments, info);
}

std::optional<CalendarPayment> CalendarManager::ClaimStreakReward() {
  BeginDay();
  if (!StreakRewardIsWaiting()) return std::nullopt;
  const CalendarInfo info{"calendar_streak", record->lastCalendarRewardDayCount, record->calendarStreakCount};
  std::vector<CalendarPayment> payments(1);
  payments[0].heartMultiplier = SizzlePassManager::HolidayMultiplier();
  Resolve(*config.streakReward, payments[0]);
  const auto mark = [&] {
    record->calendarStreakCount = 0;
    if (config.resetCostAfterStreak) record->currentRetrieveCostIndex = 0;
    record.Save();
  };
  if (!record.IsLoaded() || !PayOut(payments, {}, mark)) return std::nullopt;
  LogCalendarGains(payments, info);
  return std::move(payments[0]);
}

}  // namespace Corvana::Casual
