#include "quests/ui/BaseScrollContainer.h"

namespace Corvana::Casual {

void BaseScrollContainer::Describe(Binder& b) {
  b.Field("background", &BaseScrollContainer::background);
  b.Field("eventCountdown", &BaseScrollContainer::eventCountdown);
  b.Field("countdown", &BaseScrollContainer::countdown);
  b.Field("content", &BaseScrollContainer::content);
  b.Field("textTile", &BaseScrollContainer::textTile);
  b.Field("badgeText", &BaseScrollContainer::badgeText);
  b.Field("badgeAnimator", &BaseScrollContainer::badgeAnimator);
  b.Field("button", &BaseScrollContainer::button);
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
