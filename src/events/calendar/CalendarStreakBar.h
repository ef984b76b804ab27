#pragma once

#include <functional>
#include <vector>

#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "events/calendar/CalendarManager.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// One day of the streak: a circle, and the link to the next one. Both can show that they are about to be lost.
class StreakDay : public StagioBaseComponent {
 public:
  void Setup(int day, int streak);
  void ShowBroken(int streak);  // the link after the last day that was reached, and the circle of the next
  void HideBroken();
  void Empty();
  Steplet FillCircle();
  Steplet FillBar();
  static void Describe(Binder& b);

 private:
  Ref<Image> circleFill, barFill, brokenStreakCircleFill, brokenStreakFill;
  Ref<Label> dayNumber;
  Ref<Animator> anim;
  int currentDay = 0;
};

// The streak's days, the present at its end, and the choice between paying for missed days and beginning anew.
class CalendarStreakBar : public StagioBaseComponent {
 public:
  void Setup();
  Steplet FillNextSegment();  // after a claim has extended the streak

  void ShowRetrieveOptions(std::function<void(MissedDays)> newEndRetrieveCallback);
  void HideRetrieveOptions();
  bool IsAsking() const { return recoverStreakScreen->IsActive(); }
  void OnRetrieveStreak();
  void OnBreakStreak();
  void OnClaimClick();
  Event<CalendarPayment&, Vec3> onPaid;  // the streak's reward, from where it lies

  void Update();
  static void Describe(Binder& b);

 private:
  void SetupReward(bool isClaimable);
  void RetrieveStreak(MissedDays missedDays);
  int Streak() const;

  std::vector<Ref<StreakDay>> streakDays;
  Ref<Animator> reward;
  Ref<Button> rewardButton;
  Ref<Node> claimTag, flash;
  Ref<Node> recoverStreakScreen, recoverCostGems, recoverCostRv, recoverButton, loadingAdButton;
  Ref<Label> recoverCostText;
  std::function<void(MissedDays)> endRetrieveCallback;
  StreakCost currentCost;
};

}  // namespace Corvana::Casual
