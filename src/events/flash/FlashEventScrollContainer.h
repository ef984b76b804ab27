#pragma once

#include "events/flash/FlashEventManager.h"
#include "events/list/DatedEventBanner.h"

namespace Corvana::Casual {

// A flash event in the list of events.
class FlashEventScrollContainer : public DatedEventBanner {
 public:
  void Setup(const FlashEventData& data, bool isCurrent, bool showUpcomingBg);
  void OnClickButton() override;

  static void Describe(Binder& b);
};

}  // namespace Corvana::Casual
