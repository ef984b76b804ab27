// Some characters have a room that the player does up: first all renovations, then all decorations. Tasks are numbered
// through both. Her messages unlock them, in that order; the player performs any that are unlocked. It knows the rules
// and keeps the progress; RoomTask.h charges and pays.
//
// Of a character without a room only IsEnabled may be asked.
#pragma once

#include <string>
#include <vector>

#include "config/RemoteConfigRooms.h"
#include "engine/base/Event.h"
#include "foundation/StagioBase.h"
#include "online/cache/StoredRecord.h"

namespace Corvana::Casual {

class RoomsSystemNpcPlayerData {
 public:
  RoomsSystemNpcPlayerData() = default;
  RoomsSystemNpcPlayerData(int npcID, int lastTaskIndexUnlocked, int progress, int totalTasks);

  int NpcID() const { return npcID; }
  int LastTaskIndexUnlocked() const { return lastTaskIndexUnlocked; }  // -1 for none
  int CurrentProgressToNextTaskUnlocked() const { return currentProgressToNextTaskUnlocked; }
  const std::vector<bool>& TasksCompleted() const { return tasksCompleted; }
  bool IsCompleted(int taskIndex) const { return tasksCompleted.at(taskIndex); }
  int TasksCompletedCount() const;
  int PendingTasksToBeCompleted() const { return lastTaskIndexUnlocked + 1 - TasksCompletedCount(); }

  void IncrementProgress() { ++currentProgressToNextTaskUnlocked; }
  void OnNewTaskUnlocked(int surplus);  // the progress towards the one after it
  void OnTaskCompleted(int taskIndex) { tasksCompleted.at(taskIndex) = true; }
  void FitTo(int totalTasks);  // an older record has fewer flags, or none but the last completed task

  static void Describe(Binder& b);

 private:
  int npcID = 0;
  int lastTaskIndexUnlocked = -1;
  int lastTaskIndexCompleted = -1;  // of the first version, in place of the flags
  int currentProgressToNextTaskUnlocked = 0;
  std::vector<bool> tasksCompleted;
};

struct RoomsSystemPlayerData {
  std::vector<RoomsSystemNpcPlayerData> playerDataPerNPC;

  static void Describe(Binder& b);
};

class RoomsSystemManager : public StagioBase {
 public:
  Event<int, int> OnTaskUnlocked, OnTaskCompleted;      // npc id, task index; before the save
  Event<int, float> OnProgressToUnlockNextTaskChanged;  // npc id, from 0 to 1
  static const std::vector<int>& NpcRoomsIncludedInBuild();

  void Start() { LoadPlayerData(); }
  bool IsEnabled(int npcID);  // she has a room, and this player may see it

  // --- The same for every room
  int RenovationTasksCount();
  int DecorationTasksCount();
  int TasksCount() { return RenovationTasksCount() + DecorationTasksCount(); }
  int HCRewardOnRenovationCompleted();
  int HCRewardOnDecorationCompleted();
  const RoomsSystemTaskRemoteConfig& GetConfigForTaskIndex(int taskIndex);

  // --- One room
  const RoomsSystemNpcPlayerData& GetNpcPlayerData(int npcID);  // a sync may replace it: never keep it
  int GetProgressToUnlockNextTask(int npcID);
  int GetMsgThresholdToUnlockNextTask(int npcID);  // 0 once all are unlocked
  float GetProgressRatioToUnlockNextTask(int npcID);
  int GetPendingTasksCount(int npcID);
  bool HasCompletedAllRenovations(int npcID);
  bool HasCompletedAllDecorations(int npcID);
  bool HasUnlockedAllTasks(int npcID);
  bool MayPerform(int npcID, int taskIndex);  // unlocked, not performed yet, and no decoration before all renovations

  // --- What happens
  void OnNonConsecutiveMessagesIncremented(int npcID);  // a new run of her messages has begun
  void OnTaskComplete(int npcID, int taskIndex);        // marks it, and neither charges nor pays
  void Save() { playerData.Save(); }

  // --- All rooms, for the quests
  int GetNewRoomsAmount();  // in which nothing is done yet
  int GetRemainingRenovationTasksCount();
  int GetRemainingDecorationTasksCount();

 private:
  void LoadPlayerData();
  void UnlockWhatProgressCovers();
  const RoomsSystemTasksRemoteConfig* Config();
  const RoomsSystemTasksRemoteConfig& ConfigInForce();
  int ThresholdOf(int npcID, int taskIndex);
  bool IsInConfig(int npcID);
  RoomsSystemNpcPlayerData* FindOrMake(int npcID);  // none while what it is made from can't be read
  RoomsSystemNpcPlayerData& DataOf(int npcID);
  std::vector<int> EnabledRooms();

  StoredRecord<RoomsSystemPlayerData> playerData{"roomsSystem", "playerData"};
  RoomsSystemTasksConfig tasksConfig;
  bool hasCaughtUp = false;
};

}  // namespace Corvana::Casual
