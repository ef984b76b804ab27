// The list of events as a pop-up, and as a strip of banners on the carousel. Both stretch over any number of events.
#pragma once

#include "engine/ui/RecyclingList.h"
#include "events/list/EventListManager.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

// On their list. It shows the events of the moment when it was filled, whatever is listed anew meanwhile.
class EventRows : public StagioBaseComponent {
 public:
  void Fill(bool withHeaders);
  const EventData& RowAt(int index) const { return rows.at(static_cast<size_t>(index)); }

 private:
  std::vector<EventData> rows;
};

// A row: a header, or the banner of its event.
class EventsListItem : public StagioBaseComponent, public IScrollCell {
 public:
  void ScrollCellIndex(int index) override;

  static void Describe(Binder& b);

 private:
  Ref<class QuestEventScrollContainer> questBanner;
  Ref<class CompetitionScrollContainer> competitionBanner;
  Ref<class FlashEventScrollContainer> flashEventBanner;
  Ref<Node> upcoming, ongoing;
};

class ModalEventsListBehaviour : public StagioBaseComponent {
 public:
  void Show();
  void Hide() { popUp.Hide(); }
  void OnCloseButtonClick() { Hide(); }

  void Created();
  static void Describe(Binder& b);

 private:
  Ref<EventRows> scroller;
  PopUp popUp{*this};
};

class HorizontalEventList : public StagioBaseComponent {
 public:
  bool Fill();  // false without an event

  static void Describe(Binder& b);

 private:
  Ref<EventRows> scroller;
};

}  // namespace Corvana::Casual
