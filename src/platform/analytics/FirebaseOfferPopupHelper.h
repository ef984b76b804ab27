// For each place that opens an offer: how often the player has seen it there, and how many were bought.
#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/base/Describe.h"
#include "foundation/StagioBase.h"
#include "online/cache/StoredRecord.h"

namespace Corvana::Casual {

struct PopupHelperRecord {
  std::string Source;
  std::optional<std::string> OfferShown;  // this, the character and the level: as they were the last time
  int OfferSeen = 0;
  std::optional<std::string> VipGirl;
  int BoughtInstances = 0;
  int LastLevelFinished = 0;

  std::string ToString() const;
  static void Describe(Binder& b);
};

struct PopupHelperStorageRecord {
  std::vector<PopupHelperRecord> Popups;  // in the order in which their sources first appeared
  static void Describe(Binder& b);
};

class FirebaseOfferPopupHelper : public StagioBase {
 public:
  struct Offer {
    std::string_view source, offerShown, vipGirl;
    int lastLevelFinished = -1;
  };
  // Each saves, and answers the source's record as it is now.
  PopupHelperRecord CountShowing(const Offer& offer);
  PopupHelperRecord CountClosing(const Offer& offer, int justBoughtInstances);

  void Load();  // what is counted until the stored counts are read is added to them
  bool IsReady() const { return stored.IsLoaded(); }

 private:
  PopupHelperRecord& Update(const Offer& offer);
  void AddEarlyCounts();

  StoredRecord<PopupHelperStorageRecord> stored{"firebase", "offerPopup"};
  PopupHelperStorageRecord early;
};

}  // namespace Corvana::Casual
