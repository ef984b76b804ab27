// Sorts the player into segments (Segments.h) by what it counts of them, and picks from a list of records the one of
// the player's best segment. The segments are worked out when the storage cache is ready and again whenever the menu
// loads; what is counted in between changes nothing until then. Most code picks through PerSegment.h.
#pragma once

#include <algorithm>
#include <string>
#include <vector>

#include "config/SegmentationCache.h"
#include "foundation/IGameObserver.h"
#include "foundation/StagioBase.h"
#include "online/cache/StoredRecord.h"

namespace Corvana::Casual {

template <class Record>
concept SegmentizedOffer = requires(const Record& record, const std::string& id) {
  record.segmentID == id;
};

class SegmentationManager : public StagioBase, public IGameObserver {
 public:
  void Start();  // at each load of the menu
  bool IsInitialized() const { return isInitialized; }
  bool InitializeIfPossible();  // answers whether it is initialised now

  // --- What is counted. Before it is initialised, nothing.
  void OnLevelAttemptStarted();
  void OnLevelAttemptFinished(bool finishedWithSuccess);
  void OnAdClosed();  // a rewarded video or an interstitial
  // The prices are the store's, in its currency, and 0 for a product that it doesn't list. The reference product is
  // "sc_pack50", which costs 49.99 US dollars. A transaction counts once.
  void OnPurchaseCompleted(const std::string& productID, const std::string& transactionID, Decimal price,
                           Decimal referencePrice);
  const SegmentationCache& Counters() const { return *segmentationCache; }

  // --- Pickers. They throw GameError until it is initialised. An empty `segmentID` asks for the best segment that has
  // a record, and receives its id; a given one sticks, whether the player is still in that segment or not.
  template <SegmentizedOffer Record>
  const Record* GetSegmentizedOffer(const std::vector<Record>& list, std::string& segmentID);  // none without one
  template <SegmentizedOffer Record>
  const Record* GetSegmentizedOffer(const std::vector<Record>& list);
  template <SegmentizedOffer Record>
  std::vector<Record> GetFilteredSegmentizedOffers(const std::vector<Record>& list, std::string& segmentID);

 private:
  void InitializeOnNakamaReady();
  void InitializeIfNotAlready();

  void OnLoaded(bool isNew);
  void OnTimeGateReached(const NpcMessage*) override;

  StoredRecord<SegmentationCache> segmentationCache{"segmentationCache", "player"};
  std::vector<std::string> playerSegmentsPriority;
  bool isInitialized = false, isStarted = false, menuHasLoaded = false;
};

// --- How it works ---------------------------------------------------------------------------------------------------

template <SegmentizedOffer Record>
const Record* SegmentationManager::GetSegmentizedOffer(const std::vector<Record>& list, std::string& segmentID) {
  InitializeIfNotAlready();
  const auto find = [&](const std::string& id) {
    const auto found = std::ranges::find(list, id, &Record::segmentID);
    return found == list.end() ? nullptr : &*found;
  };
  if (!segmentID.empty()) return find(segmentID);
  const auto best = std::ranges::find_if(playerSegmentsPriority, find);
  if (best == playerSegmentsPriority.end()) return nullptr;
  segmentID = *best;
  return find(segmentID);
}

template <SegmentizedOffer Record>
const Record* SegmentationManager::GetSegmentizedOffer(const std::vector<Record>& list) {
  std::string segmentID;
  return GetSegmentizedOffer(list, segmentID);
}

template <SegmentizedOffer Record>
std::vector<Record> SegmentationManager::GetFilteredSegmentizedOffers(const std::vector<Record>& list,
                                                                      std::string& segmentID) {
  std::vector<Record> all;
  if (!GetSegmentizedOffer(list, segmentID)) return all;
  std::ranges::copy_if(list, std::back_inserter(all), [&](const Record& one) { return one.segmentID == segmentID; });
  return all;
}

}  // namespace Corvana::Casual
