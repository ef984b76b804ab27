#include "events/list/DatedEventBanner.h"

namespace Corvana::Casual {

void DatedEventBanner::Describe(Binder& b) {
  BaseScrollContainer::Describe(b);
  FIELDS(DatedEventBanner, comingSoonLabel, goButton, hiddentBg);
}

bool DatedEventBanner::ShowFrame(bool isCurrent, bool showUpcomingBg, DateTime end) {
  const bool isDrawn = isCurrent || showUpcomingBg;
  SetupStartingStatus(isCurrent);
  ShowBadge(0);
  content->SetActive(isDrawn);
  hiddentBg->SetActive(!isDrawn);
  goButton->SetActive(isCurrent);
  comingSoonLabel->SetActive(!isCurrent);
  countdown->SetActive(false);
  if (isCurrent) ShowCountDown(end);
  return isDrawn;
}

}  // namespace Corvana::Casual
