#include "events/calendar/CalendarDay.h"

#include "characters/NpcCollection.h"
#include "foundation/Game.h"
#include "wallet/RewardIcons.h"

namespace Corvana::Casual {

COMPONENT(CalendarDay)

void CalendarDay::Describe(Binder& b) {
  FIELDS(CalendarDay, slots, dayText, avatar, avatarImage, notificationIcon, anim);
  OPTIONAL_FIELDS(CalendarDay, frameParticles);
}

void CalendarDay::Setup(const PlayerDailyReward& data) {
  isCollected = data.collected;
  notificationIcon->SetActive(data.canCollect && !data.collected);
  anim->PlayFromStart(data.isSkipped    ? "skippedState"
                      : data.collected  ? "alreadyClaimed"
                      : data.canCollect ? "claimable"
                                        : "defaultState");
  if (data.collected) {
    dayText->Say("calendar_claimed");
  } else {
    dayText->text =
        Game::Instance().LocalizationEngine()->Get("calenderEvent_Day") + " " + std::to_string(data.dayNumber);
  }

  // A month's present stays a surprise. What was missed at a week's end can still be seen.
  std::vector<RewardAmount> rewards = data.reward.GetDefinedRewards();
  if (data.kind == PlayerDailyReward::Kind::Month && rewards.size() > 1) rewards = {{RewardType::Present, 0}};
  if (data.collected || (data.isSkipped && data.kind == PlayerDailyReward::Kind::Day)) rewards.clear();
  avatar->SetActive(false);
  for (size_t i = 0; i < slots.size(); ++i) {
    slots[i].slot->SetActive(i < rewards.size());
    slots[i].flash->SetActive(data.canCollect);
    if (i < rewards.size()) SetupReward(slots[i], rewards[i]);
  }
  SetFrameParticles(true);
}

void CalendarDay::SetupReward(RewardSlot& one, RewardAmount reward) {
  const auto [type, amount] = reward;
  const char* special = "carousel_lastSlide_regular_button";
  if (CountedReward::Find(type)) return one.Show(reward);
  if (type != RewardType::Npc) return one.ShowText(RewardIcons::Of(type), type == RewardType::Present ? special : "");
  const Npc* npc = Game::Instance().NpcCollection()->GetNpc(amount);
  const auto gems = npc ? Game::Instance().CalendarManager()->CheckIfNeedsCompensation(*npc) : std::nullopt;
  if (gems) return one.Show({RewardType::Gems, *gems});
  one.ShowText(nullptr, special);
  one.flash->SetActive(false);  // it would lie over her face
  avatar->SetActive(true);
  avatarImage->ShowPicture(npc ? npc->GetProfileAvatarTexture() : "");
}

void CalendarDay::Collect() {
  isCollected = true;
  anim->PlayFromStart("claimed");
  dayText->Say("calendar_claimed");
  notificationIcon->SetActive(false);
  avatar->SetActive(false);
  for (const RewardSlot& one : slots) one.slot->SetActive(false);
  SetFrameParticles(false);
}

void CalendarDay::SetFrameParticles(bool enable) {
  if (frameParticles) frameParticles->SetActive(enable && !isCollected);
}

}  // namespace Corvana::Casual
