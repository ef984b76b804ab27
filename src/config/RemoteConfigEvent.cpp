#include "config/RemoteConfigEvent.h"

#include "foundation/Game.h"
#include "online/SecureTime.h"

namespace Corvana::Casual {

void HcDiscount::Describe(Binder& b) {
  b.Field("segmentId", &HcDiscount::segmentID);
  b.Field("percentage", &HcDiscount::percentage);
  b.Field("newAmount", &HcDiscount::newAmount);
}

RemoteConfigEvent::RemoteConfigEvent() { ReadRemoteConfig("event", *this); }

bool RemoteConfigEvent::IsActive() const {
  const DateTime now = DateTime(SecureTime::UtcNow()).ToLocal();
  return SecureTime::IsSecure() && start < now && now < end;
}

std::string RemoteConfigEvent::NameLocalized() const { return Game::Instance().LocalizationEngine()->Find(name); }

void RemoteConfigEvent::Describe(Binder& b) {
  b.Field("name", &RemoteConfigEvent::name);
  b.Field("start", &RemoteConfigEvent::start);
  b.Field("end", &RemoteConfigEvent::end);
  b.Field("heartMultiplier", &RemoteConfigEvent::heartMultiplier);
  b.Field("showPopupOnStartup", &RemoteConfigEvent::showPopupOnStartup);
  b.Field("mediumHcSegmentized", &RemoteConfigEvent::mediumHcSegmentized);
  b.Field("xlargeHcSegmentized", &RemoteConfigEvent::xlargeHcSegmentized);
}

}  // namespace Corvana::Casual
