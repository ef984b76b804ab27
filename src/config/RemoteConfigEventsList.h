#pragma once

#include "config/RemoteConfig.h"

namespace Corvana::Casual {

// The list of live events.
struct RemoteConfigEventsList {
  bool showUpcomingBg = false;        // those to come show their art; else they stay a surprise
  bool showOnlyOngoingEvents = true;  // and aren't listed
  bool showEventsInPopup = false;     // the carousel has an icon for the list, and the list has headers

  RemoteConfigEventsList() { ReadRemoteConfig("eventsListSettings", *this); }
  static void Describe(Engine::Binder& b) {
    FIELDS(RemoteConfigEventsList, showUpcomingBg, showOnlyOngoingEvents, showEventsInPopup);
  }
};

}  // namespace Corvana::Casual
