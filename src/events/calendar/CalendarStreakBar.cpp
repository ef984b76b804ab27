#include "events/calendar/CalendarStreakBar.h"

#include "engine/motion/Tween.h"
#include "foundation/Game.h"
#include "platform/ads/AdManager.h"
#include "platform/analytics/FirebaseHelper.h"
#include "wallet/refill/ScreenBuyMoreCoinsBehaviour.h"

namespace Corvana::Casual {

namespace {

// A steplet's node may be deactivated meanwhile: what it has not filled then, the next Setup does.
Steplet FillOneSecond(Ref<Image> fill) {
  const Tween filling = Tween::Value(fill->Owner(), 0, 1, 1, [fill](float amount) { fill->fillAmount = amount; });
  co_await Until([&] { return !filling.IsRunning(); });
}

}  // namespace

// --- A day

COMPONENT(StreakDay)

void StreakDay::Describe(Binder& b) {
  FIELDS(StreakDay, circleFill, barFill, brokenStreakCircleFill, brokenStreakFill, dayNumber, anim);
}

void StreakDay::Setup(int day, int streak) {
  currentDay = day;
  dayNumber->text = std::to_string(day);
  anim->Play("Idle");
  HideBroken();
  circleFill->fillAmount = streak >= day ? 1 : 0;
  barFill->fillAmount = streak > day ? 1 : 0;
}

void StreakDay::ShowBroken(int streak) {
  brokenStreakCircleFill->fillAmount = currentDay == streak + 1 ? 1 : 0;
  brokenStreakFill->fillAmount = currentDay == streak ? 1 : 0;
}

void StreakDay::HideBroken() { brokenStreakCircleFill->fillAmount = brokenStreakFill->fillAmount = 0; }

void StreakDay::Empty() {
  HideBroken();
  circleFill->fillAmount = barFill->fillAmount = 0;
}

Steplet StreakDay::FillCircle() {
  co_await FillOneSecond(circleFill);
  anim->PlayFromStart("circleFilled");
}

Steplet StreakDay::FillBar() { co_await FillOneSecond(barFill); }

// --- The bar

COMPONENT(CalendarStreakBar)

void CalendarStreakBar::Describe(Binder& b) {
  using Bar = CalendarStreakBar;
  FIELDS(Bar, streakDays, reward, rewardButton, claimTag, flash, recoverStreakScreen, recoverCostGems, recoverCostRv,
         recoverCostText, recoverButton, loadingAdButton);
  OPERATIONS(Bar, OnRetrieveStreak, OnBreakStreak, OnClaimClick);
}

int CalendarStreakBar::Streak() const {
  return Game::Instance().CalendarManager()->LastCalendarSave().calendarStreakCount;
}

void CalendarStreakBar::Setup() {
  int day = 0;
  for (const Ref<StreakDay>& one : streakDays) one->Setup(++day, Streak());
  SetupReward(Streak() > day);
  currentCost = Game::Instance().CalendarManager()->GetCurrentRetrieveCost();
  recoverCostGems->SetActive(currentCost.IsGems());
  recoverCostRv->SetActive(currentCost.IsAVideo());
  recoverCostText->text = std::to_string(currentCost.value);
}

Steplet CalendarStreakBar::FillNextSegment() {
  const size_t reached = static_cast<size_t>(Streak());
  co_await Seconds(0.3);
  if (reached >= 2 && reached <= streakDays.size() + 1) co_await streakDays[reached - 2]->FillBar();
  if (reached >= 1 && reached <= streakDays.size()) co_await streakDays[reached - 1]->FillCircle();
  if (reached == streakDays.size() + 1) Setup();  // the present may be taken already
}

// --- Missed days

void CalendarStreakBar::ShowRetrieveOptions(std::function<void(MissedDays)> newEndRetrieveCallback) {
  endRetrieveCallback = std::move(newEndRetrieveCallback);
  recoverStreakScreen->SetActive(true);
  for (const Ref<StreakDay>& one : streakDays) one->ShowBroken(Streak());
}

void CalendarStreakBar::HideRetrieveOptions() {
  for (const Ref<StreakDay>& one : streakDays) one->HideBroken();
  recoverStreakScreen->SetActive(false);
}

void CalendarStreakBar::OnRetrieveStreak() {
  if (currentCost.IsGems()) {
    const auto retrieve = WhileAlive(this, [this] { RetrieveStreak(MissedDays::PaidFor); });
    return ScreenBuyMoreCoinsBehaviour::WhenAffordable(currentCost.value, "buy_gems_calendar", retrieve);
  }
  if (!currentCost.IsAVideo()) return;
  const auto log = [](bool isSuccess) {
    FirebaseHelper::LogAdWatchEvent("calendar_regular_retrieve", isSuccess, "reward");
  };
  const auto onRewarded = [this, log] {
    log(true);
    RetrieveStreak(MissedDays::Watched);
  };
  Game::Instance().AdManager()->WatchVideo(this, {.onRewarded = onRewarded, .onFailed = [log] { log(false); }});
}

void CalendarStreakBar::RetrieveStreak(MissedDays missedDays) {
  if (!IsAsking()) return;  // it was answered, or closed, while the gems were being bought
  HideRetrieveOptions();
  endRetrieveCallback(missedDays);
}

void CalendarStreakBar::OnBreakStreak() {
  for (const Ref<StreakDay>& one : streakDays) one->Empty();
  RetrieveStreak(MissedDays::StreakBroken);
}

void CalendarStreakBar::Update() {
  const bool mustWait =
      IsAsking() && !currentCost.IsGems() && !Game::Instance().AdManager()->RewardedVideoIsAvailable();
  loadingAdButton->SetActive(mustWait);
  recoverButton->SetActive(!mustWait);
}

// --- The present at its end

void CalendarStreakBar::SetupReward(bool isClaimable) {
  reward->Play(isClaimable ? "Attention" : "Normal");
  rewardButton->SetInteractable(isClaimable);
  claimTag->SetActive(isClaimable);
  flash->SetActive(isClaimable);
}

void CalendarStreakBar::OnClaimClick() {
  auto payment = Game::Instance().CalendarManager()->ClaimStreakReward();
  if (!payment) return;
  SetupReward(false);
  for (const Ref<StreakDay>& one : streakDays) one->Empty();
  onPaid.Raise(*payment, reward->Owner().WorldPosition());
}

}  // namespace Corvana::Casual
