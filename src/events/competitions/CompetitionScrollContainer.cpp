#include "events/competitions/CompetitionScrollContainer.h"

#include "engine/assets/Library.h"
#include "events/competitions/CompetitionStanding.h"

namespace Corvana::Casual {

COMPONENT(CompetitionScrollContainer)

void CompetitionScrollContainer::Describe(Binder& b) {
  DatedEventBanner::Describe(b);
  OPERATIONS(CompetitionScrollContainer, OnClickButton);
}

void CompetitionScrollContainer::Setup(const CompetitionEventData& data, bool isCurrent, bool showUpcomingBg) {
  if (!ShowFrame(isCurrent, showUpcomingBg, data.endEvent.Date().WithKind(DateTime::Kind::Utc))) return;
  background->SetSprite(Library::Find<Sprite>("competition-banner"));
  textTile->Say("competition_title");
  const auto checkBadge = [this] { ShowBadge(TheCompetition().HasPendingResults() ? 1 : 0); };
  TheCompetition().onCompetitionCleared.Add(this, checkBadge);
  if (isCurrent) checkBadge();
}

void CompetitionScrollContainer::OnClickButton() { TheCompetition().ShowPopupBasedOnStatus(); }

}  // namespace Corvana::Casual
