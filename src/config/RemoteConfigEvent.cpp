/*
 * Reads the holiday event from the key "event" when it is constructed, and then checks its dates
 * against the trusted time on every call.
 */
#include "config/RemoteConfigEvent.h"

#include "foundation/Game.h"
#include "online/SecureTime.h"

namespace Corvana::Casual {

void HcDiscount::Describe(Binder& b) {
  b.Field("segmentId", &HcDiscount::segmentID);
  FIELDS(HcDiscount, percentage, newAmount);
}

RemoteConfigEvent::RemoteConfigEvent() { ReadRemoteConfig("event", *this); }

bool RemoteConfigEvent::IsActive() const {
  // UTC becomes local time because the dates are on the player's clock. Both bounds are exclusive,
  // and the default start, DateTime::Max(), never passes.
  const DateTime now = DateTime(SecureTime::UtcNow()).ToLocal();
  return SecureTime::IsSecure() && start < now && now < end;
}

std::string RemoteConfigEvent::NameLocalized() const { return Game::Instance().LocalizationEngine()->Find(name); }

void RemoteConfigEvent::Describe(Binder& b) {
  FIELDS(RemoteConfigEvent, name, start, end, heartMultiplier, showPopupOnStartup, mediumHcSegmentized,
         xlargeHcSegmentized);
}

}  // namespace Corvana::Casual
