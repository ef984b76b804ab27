#include "events/flash/FlashEventScrollContainer.h"

#include "events/flash/FlashEventModals.h"
#include "quests/ui/QuestEventCache.h"

namespace Corvana::Casual {

COMPONENT(FlashEventScrollContainer)

void FlashEventScrollContainer::Describe(Binder& b) {
  DatedEventBanner::Describe(b);
  OPERATIONS(FlashEventScrollContainer, OnClickButton);
}

void FlashEventScrollContainer::Setup(const FlashEventData& data, bool isCurrent, bool showUpcomingBg) {
  if (!ShowFrame(isCurrent, showUpcomingBg, FlashEventManager::EndOf(data.event))) return;
  background->ShowPicture(QuestEventCache::GetBrandingSprite(data.event, "eventBanner"));
  QuestEventCache::ShowTitle(*textTile, data.event);
}

void FlashEventScrollContainer::OnClickButton() { ModalFlashEventBehaviour::Open(); }

}  // namespace Corvana::Casual
