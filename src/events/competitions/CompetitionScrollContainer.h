#pragma once

#include "events/competitions/CompetitionManager.h"
#include "events/list/DatedEventBanner.h"

namespace Corvana::Casual {

// A competition in the list of events.
class CompetitionScrollContainer : public DatedEventBanner {
 public:
  void Setup(const CompetitionEventData& data, bool isCurrent, bool showUpcomingBg);
  void OnClickButton() override;

  static void Describe(Binder& b);
};

}  // namespace Corvana::Casual
