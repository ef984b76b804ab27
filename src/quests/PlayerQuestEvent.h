// The player's side of a quest event: a copy of its definition, and the quests with their progress. The manager keeps
// them all in one record. Dates go by the trusted clock, shown in the player's time zone.
#pragma once

#include "quests/PlayerQuest.h"

namespace Corvana::Casual {

class PlayerQuestEvent : public StagioBase, public IQuestMonitorObserver {
 public:
  enum class State { Created, Opened };  // opened once the player has closed its pop-up for the first time

  PlayerQuestEvent() = default;  // for records
  PlayerQuestEvent(QuestEvent definition, int slotIndex);

  QuestEvent questEvent;  // without its quests, which are here:
  std::vector<std::shared_ptr<PlayerQuest>> playerQuests;
  State playerState = State::Created;
  DateTime firstUnlockTimeStamp;   // when it was opened
  int64_t collectedTimeStamp = 0;  // Unix time of the device; 0 until the big prize is claimed
  bool hasSwappedQuests = false;   // it keeps what took the place of quests that can't be done
  int questSlot = 0;

  // --- When
  static DateTime Now();                               // the player's local time
  bool IsRunning() const;                              // between its dates
  bool IsExpired() const;                              // also while the trusted clock isn't set
  bool IsActive() const;                               // running, unlocked, and something in it left to claim
  void ForceComplete(bool completeQuestWithProgress);  // ends now; quests that were begun count as done
  bool IsKnown() const;                                // else nothing tells of its progress yet

  // --- How far
  int CompletedCount() const;         // claimed or not
  float PercentageCompleted() const;  // no number without quests
  bool CompletedAllQuests() const { return PercentageCompleted() == 1; }
  bool CollectedAllRewards() const;  // the big prize, too
  bool BigPrizeIsWaiting() const { return CompletedAllQuests() && collectedTimeStamp == 0; }
  int ClaimAbleCount() const;      // completed quests that were shown as such, and the big prize
  bool HasRewardsToClaim() const;  // also in quests that were not shown yet
  bool HasMadeSomeProgress() const;
  void SortPlayerQuests();  // to claim, to do, claimed

  // --- Its monitors
  void StartMonitor();
  void StopMonitor();
  std::vector<QuestPendingProgressData> GetQuestsWithPendingProgress() const;
  void Attach(IQuestMonitorObserver& observer) { observers.Attach(observer); }
  void Detach(IQuestMonitorObserver& observer) { observers.Detach(observer); }

  bool QuestListEquals(const PlayerQuestEvent& other) const;  // in any order
  bool operator==(const PlayerQuestEvent& other) const;       // the same definition and quests, however far
  static void Describe(Binder& b);

 protected:  // flash events have a record of their own
  void OnProgressChanged(PlayerQuest& quest, bool saveNow, PlayerQuestEvent* event) override;
  Data Definition() const;
  void SetDefinition(const Data& data);
  std::string FirstUnlockText() const { return TextOf(firstUnlockTimeStamp, firstUnlockText); }
  void SetFirstUnlockText(const std::string& text);
  static std::string TextOf(const DateTime& date, const std::string& text);

  // Local times as the record had them: the player may have come to another time zone.
  std::string firstUnlockText, endText;
  QueuedObservers<IQuestMonitorObserver> observers;
};

struct PlayerQuestEventStorageRecord {
  std::vector<std::shared_ptr<PlayerQuestEvent>> playerQuestEvents;

  static void Describe(Binder& b);
};

}  // namespace Corvana::Casual
