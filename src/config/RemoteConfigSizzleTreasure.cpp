#include "config/RemoteConfigSizzleTreasure.h"

#include "config/RemoteConfig.h"

namespace Corvana::Casual {

using namespace Engine;

namespace {

template <class Record>
std::vector<Record> ReadTreasureRecords(const std::vector<std::string>& keys) {
  std::vector<Record> records;
  for (const std::string& key : keys) {
    if (Record record; ReadRemoteConfig(key, record)) records.push_back(std::move(record));
  }
  return records;
}

}  // namespace

std::vector<SizzleTreasureReward::Defined> SizzleTreasureOffer::ShownRewards() const {
  auto shown = rewards.GetDefinedRewards();
  if (shown.size() > kMostRewards) shown.resize(kMostRewards);
  return shown;
}

void SizzleTreasureOffer::Describe(Binder& b) {
  b.ignoresNull = true;
  b.Field("rewards", &SizzleTreasureOffer::rewards);
  b.Field("type", &SizzleTreasureOffer::type);
  b.Field("iap", &SizzleTreasureOffer::iap);
}

void SizzleTreasureSegmentizedOffer::Describe(Binder& b) {
  b.Field("segmentId", &SizzleTreasureSegmentizedOffer::segmentID);
  b.Field("offers", &SizzleTreasureSegmentizedOffer::offers);
}

void SizzleTreasureEvent::Describe(Binder& b) {
  b.Field("id", &SizzleTreasureEvent::id);
  b.Field("spriteSheet", &SizzleTreasureEvent::spriteSheet);
  b.Field("start", &SizzleTreasureEvent::start);
  b.Field("end", &SizzleTreasureEvent::end);
  b.Field("offers", &SizzleTreasureEvent::offers);
  b.Field("segmentizedOffers", &SizzleTreasureEvent::segmentizedOffers);
}

void RemoteConfigSizzleTreasure::Describe(Binder& b) {
  b.Field("featureEnabled", &RemoteConfigSizzleTreasure::featureEnabled);
  b.Field("sizzleTreasureUnlocksWithLevel", &RemoteConfigSizzleTreasure::sizzleTreasureUnlocksWithLevel);
  b.Field("sizzleTreasureUnlockValue", &RemoteConfigSizzleTreasure::sizzleTreasureUnlockValue);
  b.Field("autoTriggerWithSessions", &RemoteConfigSizzleTreasure::autoTriggerWithSessions);
  b.Field("afterEachLevel", &RemoteConfigSizzleTreasure::afterEachLevel);
  b.Field("afterEachSession", &RemoteConfigSizzleTreasure::afterEachSession);
  b.Field("isLoopingOffers", &RemoteConfigSizzleTreasure::isLoopingOffers);
  b.Field("events", &RemoteConfigSizzleTreasure::events);
}

RemoteConfigSizzleTreasure::RemoteConfigSizzleTreasure() {
  ReadRemoteConfig("sizzleTreasureMain", *this);
  eventList = ReadTreasureRecords<SizzleTreasureEvent>(events);
}

std::vector<SizzleTreasureOffer> RemoteConfigSizzleTreasure::ReadOffers(const std::vector<std::string>& keys) {
  return ReadTreasureRecords<SizzleTreasureOffer>(keys);
}

}  // namespace Corvana::Casual
