// Keeps the older daily quests. The game makes it only where the remote value "dailyQuests" is true.
//
// The device has them in a record that the wallet saves together with what is claimed. The game server is told of each
// change, and answers with the quests as they are then: new ones on the player's new day.
#pragma once

#include "board/ILevelPlayObserver.h"
#include "data/player/GameSparksPlayer.h"
#include "engine/base/DateTime.h"
#include "online/NakamaManagerBehaviour.h"
#include "online/cache/StoredRecord.h"
#include "quests/daily/BackupPlayerQuests.h"

namespace Corvana::Casual {

struct PlayerDailyQuests {
  BackupPlayerQuests quests;
  DateTime lastQuestDataRefresh;  // local; not set before the first
  bool questsAreDirty = false;    // the server doesn't know them yet

  static void Describe(Binder& b);

 private:
  Data WriteQuests() const { return quests.ToJSON(true); }
  void ReadQuests(const Data& json) { quests.FromJSON(json); }
};

class IQuestManagerObserver : public Observer {
 public:
  virtual void OnPlayerQuestsDownloaded() {}
  virtual void OnCollectableCountChanged(int /*collectableCount*/) {}
  virtual void OnQuestProgessChanged(BackupPlayerQuest&, bool /*forceImmediateProcessing*/) {}
};

class QuestManager : public StagioBase,
                     public ILevelPlayObserver,
                     public IGameSparksPlayerObserver,
                     public INakamaManagerObserver {
 public:
  void Init();
  BackupPlayerQuests& PlayerQuests() { return record->quests; }  // its slots may be replaced: hold them as Refs
  // Before the first download nobody knows what the player has claimed already.
  bool CanClaim() const { return record.IsLoaded() && record->lastQuestDataRefresh.IsSet(); }
  int CollectableCount() const { return CanClaim() ? record->quests.CollectableCount() : 0; }

  void SavePlayerQuests();  // here at once, and then on the server. A failure is logged, and made good later
  void LoadPlayerQuests();
  void OnProgressChanged(BackupPlayerQuest& quest, bool forceImmediateProcessing);
  void RaiseOnCollectableCountChanged();

  void Attach(IQuestManagerObserver& observer) { observers.Attach(observer); }
  void Detach(IQuestManagerObserver& observer) { observers.Detach(observer); }

 private:
  void SaveHere();
  void SendPlayerQuests(const std::string& logPrefix);
  void OnAnswered(const std::string& sent, const std::string& payload);
  void SavePlayerQuestsIfDirty();
  void ReloadPlayerQuests();
  bool IsNewDay() const { return record->lastQuestDataRefresh.Date() != DateTime::Now().Date(); }
  void WaitForNewDay();
  void OnGameFinished(bool fullMatchCompleted) override;
  void OnUnlockedArena(const Arena&) override { ReloadPlayerQuests(); }
  void OnDemotedToArena(const Arena&) override { ReloadPlayerQuests(); }
  void AfterConnected() override;

  StoredRecord<PlayerDailyQuests> record{"player", "playerDailyQuests"};
  bool isListening = false;
  QueuedObservers<IQuestManagerObserver> observers;
};

}  // namespace Corvana::Casual
