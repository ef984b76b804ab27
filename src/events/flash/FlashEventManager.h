// Flash events: some days with a row of milestones, which the player reaches in levels one after the other, and a grand
// reward behind the last. The manager finds the running event at the game's start and on each new day, lets the current
// milestone be counted, and pays. What the player has made in a level is shown at home in this order:
//
//   ShowPostLevelIfNeeded -> the pop-up with the gain -> PostLevelReached -> the tile fills its bar
//   -> CheckIfNeedToCollect -> the pop-up with the reward -> ClaimReward -> CheckIfNeedToCollect ...
#pragma once

#include "board/ILevelPlayObserver.h"
#include "config/RemoteConfigFlashEvents.h"
#include "engine/base/Event.h"
#include "engine/base/Maths.h"
#include "events/flash/PlayerFlashEvent.h"
#include "foundation/IGameObserver.h"
#include "online/cache/StoredRecord.h"
#include "quests/IQuestEventManagerObserver.h"

namespace Corvana::Casual {

// An event as the list of events shows it.
struct FlashEventData {
  QuestEvent event;
};

class FlashEventManager : public StagioBase,
                          public ILevelPlayObserver,
                          public IGameObserver,
                          public IQuestMonitorObserver {
 public:
  void Start();
  void Init() { config = RemoteConfigFlashEvents(); }  // at each load of the menu
  void BeginDay();                                     // another event may begin
  void Update();                                       // each frame: the current milestone is monitored

  // --- The event
  bool IsFeatureEnabled() const { return config.featureEnabled; }
  bool IsFeatureEnabledAndUnlocked() const { return IsFeatureEnabled() && record->featureUnlocked; }
  bool IsEventActive() const { return record->IsCurrentEventActive(); }
  // An event ends with its last day by the player's clock or by UTC, whichever comes first.
  bool IsEventRunning() const;
  static DateTime EndOf(const QuestEvent& event);
  bool IsEventReady() const;                                  // it was shown to the player, so its milestones count
  PlayerFlashEventQuest* GetCurrentActiveEventQuest() const;  // none without an event; hold it as a Ref
  PlayerFlashEventQuest* WaitingEvent() const;                // for the trusted time: it is only shown, as offline
  std::optional<FlashEventData> GetActiveEvent() const;
  std::vector<FlashEventData> GetNextEvents() const;
  void CheckIfNeedToUnlock();
  void SetStartingState();  // it is shown for the first time

  // --- What opens. Each decides for itself whether it is due.
  void ShowPostLevelIfNeeded();
  void PostLevelReached();  // the player has seen what the last level brought
  void CheckIfNeedToCollect();

  // --- Rewards. What was won stays until it is claimed; another event waits for that.
  void ClaimReward(Vec3 fromPosition, float multiplier = 1);  // of the first milestone that waits for it
  void CollectGrandReward();

  // --- Notifications
  Event<> onPostLevelUpdate;  // the tiles may show it now
  Event<> onEventChanged;     // there is another event or none, or something was claimed
  void Attach(IQuestEventManagerObserver& observer) { observers.Attach(observer); }
  void Detach(IQuestEventManagerObserver& observer) { observers.Detach(observer); }

 private:
  void OnProgressChanged(PlayerQuest& milestone, bool saveNow, PlayerQuestEvent*) override;
  void OnGameFinished(bool fullMatchCompleted) override;
  void OnAppStarted() override;
  void Save();
  void SavePlayerQuestsIfDirty();
  void SaveAfter(double seconds);  // what a level has changed

  bool CanLoad() const;
  void Load();
  bool IsOfCurrentEvent() const;
  void RetrieveCurrentEvent();
  void FollowCurrentEvent();
  std::shared_ptr<PlayerFlashEventQuest> GetNewActiveEventQuest();
  FlashEventData ShownEvent(const FlashEventConfig& event) const;
  void StopMonitoring();
  void RaiseOnCollectableCountChanged();
  void RaiseOnCollectRewardCompleted(bool hideHeader);

  RemoteConfigFlashEvents config;
  std::optional<FlashEventConfig> currentEvent;
  StoredRecord<PlayerFlashEventData> record{"player", "playerFlashEventState"};
  bool isReady = false;  // the record agrees with the current event
  bool questsAreDirty = false;
  bool wasRunning = false;  // in the last frame
  Ref<PlayerFlashEventQuest> monitoredPlayerFlashEvent;
  Ref<PlayerQuest> monitoredMilestone;
  QueuedObservers<IQuestEventManagerObserver> observers;
};

FlashEventManager& TheFlashEvents();

}  // namespace Corvana::Casual
