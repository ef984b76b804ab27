#pragma once

#include <vector>

#include "engine/motion/Animator.h"
#include "events/EventRewards.h"
#include "events/calendar/CalendarManager.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// A cell of the calendar: an ordinary day, the large one that ends a week, or the month's.
class CalendarDay : public StagioBaseComponent {
 public:
  void Setup(const PlayerDailyReward& data);
  void Collect();  // plays the claim
  void SetFrameParticles(bool enable);
  static void Describe(Binder& b);

 private:
  void SetupReward(RewardSlot& one, RewardAmount reward);

  std::vector<RewardSlot> slots;
  Ref<Label> dayText;
  Ref<Node> avatar;  // of a character who can be won
  Ref<Image> avatarImage;
  Ref<Node> notificationIcon;
  Ref<Node> frameParticles;  // only on the month's
  Ref<Animator> anim;
  bool isCollected = false;
};

}  // namespace Corvana::Casual
