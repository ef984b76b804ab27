#include "quests/ui/BaseScrollContainer.h"

namespace Corvana::Casual {

void BaseScrollContainer::Describe(Binder& b) {
  FIELDS(BaseScrollContainer, background, eventCountdown, countdown, content, textTile, badgeText, badgeAnimator,
         button);
}

void BaseScrollContainer::SetupStartingStatus(bool isCurrent) {
  isCurrentEvent = isCurrent;
  button->SetInteractable(isCurrent);
}

void BaseScrollContainer::ShowCountDown(DateTime end) {
  countdown->SetActive(true);
  eventCountdown->Configure(
      end, [this] { OnEventExpired(); }, true);
}

void BaseScrollContainer::OnEventExpired() {
  Owner().SetActive(false);
  if (onExpiredCallback) onExpiredCallback();
}

void BaseScrollContainer::ShowBadge(int count) {
  badgeText->text = std::to_string(count);
  badgeAnimator->Play(count < 1 ? "Hidden" : "VisibleAttention");
}

}  // namespace Corvana::Casual
