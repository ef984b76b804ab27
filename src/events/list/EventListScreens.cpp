#include "events/list/EventListScreens.h"

#include "events/competitions/CompetitionScrollContainer.h"
#include "events/flash/FlashEventScrollContainer.h"
#include "foundation/Game.h"
#include "online/InternetConnectionCheckerBehavior.h"
#include "quests/ui/QuestEventBanners.h"

namespace Corvana::Casual {

namespace {

EventListManager& TheEventList() { return *Game::Instance().EventListManager(); }

}  // namespace

COMPONENT(EventRows)

void EventRows::Fill(bool withHeaders) {
  rows = TheEventList().TotalEventsForUI();
  if (!withHeaders) {
    std::erase_if(rows, [](const EventData& row) { return std::holds_alternative<std::monostate>(row.data); });
  }
  auto& list = *Owner().Get<RecyclingList>();
  list.SetTotalCount(static_cast<int>(rows.size()));
  list.RefillCells();
}

// --- A row

COMPONENT(EventsListItem)

void EventsListItem::Describe(Binder& b) {
  FIELDS(EventsListItem, questBanner, competitionBanner, flashEventBanner, upcoming, ongoing);
}

void EventsListItem::ScrollCellIndex(int index) {
  const EventData& event = Owner().GetAbove<EventRows>()->RowAt(index);
  const bool showUpcomingBg = TheEventList().ShowUpcomingBg();
  const auto* quest = std::get_if<std::shared_ptr<PlayerQuestEvent>>(&event.data);
  const auto* competition = std::get_if<CompetitionEventData>(&event.data);
  const auto* flash = std::get_if<FlashEventData>(&event.data);
  questBanner->Owner().SetActive(quest);
  competitionBanner->Owner().SetActive(competition);
  flashEventBanner->Owner().SetActive(flash);
  upcoming->SetActive(event.type == EventItemType::UpcomingHeader);
  ongoing->SetActive(event.type == EventItemType::OngoingHeader);
  if (quest) questBanner->Setup(quest->get(), event.isCurrent, showUpcomingBg);
  if (competition) competitionBanner->Setup(*competition, event.isCurrent, showUpcomingBg);
  if (flash) flashEventBanner->Setup(*flash, event.isCurrent, showUpcomingBg);
}

// --- The pop-up

COMPONENT(ModalEventsListBehaviour)

void ModalEventsListBehaviour::Describe(Binder& b) {
  FIELDS(ModalEventsListBehaviour, scroller);
  OPERATIONS(ModalEventsListBehaviour, OnCloseButtonClick);
}

void ModalEventsListBehaviour::Created() {
  if (auto* probe = Game::Instance().InternetConnectionCheckerBehavior())
    probe->OnConnectionUnavailable.Add(this, [this] { popUp.Hide(); });
}

void ModalEventsListBehaviour::Show() {
  if (!popUp.Show([this] { OnCloseButtonClick(); })) return;
  TheEventList().CheckEvents();
  scroller->Fill(true);
}

// --- The strip

COMPONENT(HorizontalEventList)

void HorizontalEventList::Describe(Binder& b) { FIELDS(HorizontalEventList, scroller); }

bool HorizontalEventList::Fill() {
  EventListManager& manager = TheEventList();
  manager.CheckEvents();
  if (manager.CurrentEvents().empty() && manager.FutureEvents().empty()) return false;
  scroller->Fill(false);
  return true;
}

}  // namespace Corvana::Casual
