// Which custom offers a player has, and when their pop-ups open. CustomOfferSale.h sells them.
//
// An offer is active for a window of the trusted clock, unless it was bought, and gets a new window a while after the
// last one began. Only those that the configuration lists do, which are others each week; a window that has begun runs
// to its end all the same. The set of offers belongs to a segment, and the player keeps it until none of them is
// active.
#pragma once

#include <optional>
#include <string>
#include <vector>

#include "config/RemoteConfigCustomOffers.h"
#include "engine/base/DateTime.h"
#include "engine/base/Event.h"
#include "foundation/IGameObserver.h"
#include "foundation/StagioBase.h"
#include "online/cache/StoredRecord.h"

namespace Corvana::Casual {

struct CustomOfferRecord {
  std::string offerId;
  DateTime offerStartActiveTime;  // local
  bool wasBought = false;         // these two in the current window
  int rvWatched = 0;

  static void Describe(Binder& b);
};

struct PlayerCustomOfferData {
  bool featureUnlocked = false;
  std::vector<CustomOfferRecord> customOfferRecords = {};
  std::string startingSegmentationID = {};  // whose offers the records are of
  int postLevelCounter = 0;                 // returns from a level since the last pop-up

  static void Describe(Binder& b);
};

class CustomOffersManager : public StagioBase, public IStartingSegmentation, public IGameObserver {
 public:
  void Start();
  void Init() { remoteConfigCustomOffers.reset(); }  // at each load of the menu: the offers are read afresh

  bool IsFeatureEnabledAndUnlocked() { return Config().featureEnabled && data->featureUnlocked; }
  void CheckIfNeedToUnlock();

  // --- The pop-ups. One that is closed unclaimed is followed by the next.
  void ShowAtStartIfNeeded();
  void ShowPostLevelIfNeeded(bool fetchOffersToShow);
  void SetOfferAsShown(const std::string& id, bool startNewCheck);

  // --- The offers. Gathering them gives new windows to those that are due.
  const std::vector<CustomOfferConfig>& GetOffersToShow();
  const CustomOfferConfig* GetNextOfferToShow();
  const CustomOfferConfig* GetSpecificOfferConfig(const std::string& id);  // none for one that isn't listed now
  DateTime GetCountdown(const CustomOfferConfig& offer);                   // the end of its window

  // --- Their claims. What changes is saved.
  bool IsReady() const { return data.IsLoaded(); }
  bool WasBought(const std::string& id);
  void SetOfferAsBought(const std::string& id);
  int GetOfferRvWatched(const std::string& id);
  void IncreaseOfferRVCount(const std::string& id);
  Event<const std::string& /*id*/> onOfferBought;  // when its last reward has taken off

  std::string GetStartingSegmentationID() const override { return data->startingSegmentationID; }
  void UpdateStartingSegmentationID(const std::string& id) override;

 private:
  void OnAppStarted() override { CheckIfNeedToUnlock(); }
  void OnLoaded(bool isNew);
  RemoteConfigCustomOffers& Config();
  CustomOfferRecord* RecordOf(const std::string& id);
  bool IsCurrentlyActive(const CustomOfferRecord& record);
  bool AreAllOffersOnCooldown();
  bool HasRoom();  // for another active one
  bool RestartIfDue(CustomOfferRecord& record);
  bool SetIsOutdated();
  void BeginNewSet();
  bool AddMissingRecords();
  void ShowNextOfferSoon();
  void ShowNextOffer();

  StoredRecord<PlayerCustomOfferData> data{"player", "playerCustomOfferState"};
  std::optional<RemoteConfigCustomOffers> remoteConfigCustomOffers;
  std::vector<CustomOfferConfig> offersToShow;
  std::vector<std::string> shownOffers;  // since they were gathered
};

}  // namespace Corvana::Casual
