// Keeps the older daily quests. The game makes it only where the remote value "dailyQuests" is true.
#pragma once

#include "board/ILevelPlayObserver.h"
#include "data/player/GameSparksPlayer.h"
#include "engine/base/DateTime.h"
#include "online/NakamaManagerBehaviour.h"
#include "quests/daily/BackupPlayerQuests.h"

namespace Corvana::Casual {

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
  BackupPlayerQuests& PlayerQuests() { return playerQuests; }  // its slots may be replaced: hold them as Refs

  // The server answers a save with the quests as they stand there, and with new ones on a new day. A failure is logged.
  void SavePlayerQuests();
  void LoadPlayerQuests();
  void OnProgressChanged(BackupPlayerQuest& quest, bool forceImmediateProcessing);
  void RaiseOnCollectableCountChanged();

  void Attach(IQuestManagerObserver& observer) { observers.Attach(observer); }
  void Detach(IQuestManagerObserver& observer) { observers.Detach(observer); }

 private:
  void SendPlayerQuests(std::function<void(const std::string&)> onAnswer,
                        std::function<void(const std::string&)> onFailed);
  void SavePlayerQuestsIfDirty();
  void OnDownloaded(const std::string& payload);
  void ReloadPlayerQuests();
  void LoadAtMidnight();
  void OnGameFinished(bool fullMatchCompleted) override;
  void OnUnlockedArena(const Arena&) override { ReloadPlayerQuests(); }
  void OnDemotedToArena(const Arena&) override { ReloadPlayerQuests(); }
  void AfterConnected() override;

  BackupPlayerQuests playerQuests;
  bool isListening = false, questsAreDirty = false;
  DateTime lastQuestDataRefresh;  // local; not set before the first
  StepletHandle nextLoad;
  QueuedObservers<IQuestManagerObserver> observers;
};

std::unique_ptr<DailyQuestMonitor> MakeDailyQuestMonitor(BackupPlayerQuest& quest);  // none for an unknown type

}  // namespace Corvana::Casual
