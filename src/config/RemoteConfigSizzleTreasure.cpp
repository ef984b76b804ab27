/*
 * Loads the treasure in steps: the main record gives the keys of the events, which are read at
 * once, while an event's offers are read only when ReadOffers is called with their keys. Both
 * lists go through one template that reads a record for each key.
 */
#include "config/RemoteConfigSizzleTreasure.h"

#include "config/RemoteConfig.h"

namespace Corvana::Casual {

using namespace Engine;

namespace {

template <class Record>
std::vector<Record> ReadTreasureRecords(const std::vector<std::string>& keys) {
  std::vector<Record> records;
  for (const std::string& key : keys) {
    // A key without a value is left out, so the result can be shorter than the keys and its
    // positions needn't match theirs.
    if (Record record; ReadRemoteConfig(key, record)) records.push_back(std::move(record));
  }
  return records;
}

}  // namespace

std::vector<RewardAmount> SizzleTreasureOffer::ShownRewards() const {
  auto shown = rewards.GetDefinedRewards();
  // Of six defined rewards, the last two are dropped.
  if (shown.size() > kMostRewards) shown.resize(kMostRewards);
  return shown;
}

void SizzleTreasureOffer::Describe(Binder& b) {
  b.ignoresNull = true;
  FIELDS(SizzleTreasureOffer, rewards, type, iap);
}

void SizzleTreasureSegmentizedOffer::Describe(Binder& b) {
  b.Field("segmentId", &SizzleTreasureSegmentizedOffer::segmentID);
  FIELDS(SizzleTreasureSegmentizedOffer, offers);
}

void RemoteConfigSizzleTreasure::Describe(Binder& b) {
  FIELDS(RemoteConfigSizzleTreasure, featureEnabled, sizzleTreasureUnlocksWithLevel, sizzleTreasureUnlockValue,
         autoTriggerWithSessions, afterEachLevel, afterEachSession, isLoopingOffers, events);
}

RemoteConfigSizzleTreasure::RemoteConfigSizzleTreasure() {
  ReadRemoteConfig("sizzleTreasureMain", *this);
  // Must follow the read above, which fills the list of keys.
  eventList = ReadTreasureRecords<SizzleTreasureEvent>(events);
}

std::vector<SizzleTreasureOffer> RemoteConfigSizzleTreasure::ReadOffers(const std::vector<std::string>& keys) {
  return ReadTreasureRecords<SizzleTreasureOffer>(keys);
}

}  // namespace Corvana::Casual
