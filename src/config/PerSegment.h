// Keys that hold a list of records, each for one segment of players (SegmentationManager.h). Such a record has a field
// `segmentID`. Each access picks anew, since the player's segments change whenever the menu loads:
//
//   const RemoteConfigAdsRew caps;
//   if (watched < caps->overallCap) ...
#pragma once

#include "config/RemoteConfig.h"
#include "config/SegmentationManager.h"

namespace Corvana::Casual {

bool SegmentsAreKnown();  // not until the storage cache is ready, which offline takes some seconds
SegmentationManager& Segmentation();

// The record of the player's best segment that has one. None, too, while the segments aren't known.
template <SegmentizedOffer Record>
const Record* PickForPlayer(const std::vector<Record>& records) {
  return SegmentsAreKnown() ? Segmentation().GetSegmentizedOffer(records) : nullptr;
}

template <SegmentizedOffer Record>
class PerSegment {
 public:
  explicit PerSegment(std::string_view key) { ReadRemoteConfig(key, records); }

  const Record& Current() const {  // the player's, or else the built-in defaults
    const Record* picked = PickForPlayer(records);
    return picked ? *picked : defaults;
  }
  const Record* operator->() const { return &Current(); }

 private:
  std::vector<Record> records;
  Record defaults;
};

}  // namespace Corvana::Casual
