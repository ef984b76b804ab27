#include "dating/rooms/RoomsSystemManager.h"

#include <algorithm>

#include "characters/NpcCollection.h"
#include "characters/messages/PlayerNpcMessages.h"
#include "data/player/GameSparksPlayer.h"
#include "dating/rooms/RoomLayout.h"
#include "engine/base/Log.h"
#include "foundation/Game.h"

namespace Corvana::Casual {
namespace {

constexpr int kFirstLevelWithRooms = 2;

bool Contains(const std::vector<int>& ids, int npcID) { return std::ranges::find(ids, npcID) != ids.end(); }

}  // namespace

// --- The progress in one room

RoomsSystemNpcPlayerData::RoomsSystemNpcPlayerData(int npcID, int lastTaskIndexUnlocked, int progress, int totalTasks)
    : npcID(npcID),
      lastTaskIndexUnlocked(lastTaskIndexUnlocked),
      currentProgressToNextTaskUnlocked(progress),
      tasksCompleted(totalTasks, false) {}

int RoomsSystemNpcPlayerData::TasksCompletedCount() const {
  return static_cast<int>(std::ranges::count(tasksCompleted, true));
}

void RoomsSystemNpcPlayerData::OnNewTaskUnlocked(int surplus) {
  ++lastTaskIndexUnlocked;
  currentProgressToNextTaskUnlocked = surplus;
}

void RoomsSystemNpcPlayerData::FitTo(int totalTasks) {
  if (tasksCompleted.empty()) tasksCompleted.resize(std::max(0, lastTaskIndexCompleted + 1), true);
  if (static_cast<int>(tasksCompleted.size()) < totalTasks) tasksCompleted.resize(totalTasks, false);
}

void RoomsSystemNpcPlayerData::Describe(Binder& b) {
  using Record = RoomsSystemNpcPlayerData;
  b.Field("_npcID", &Record::npcID);
  b.Field("_lastTaskIndexUnlocked", &Record::lastTaskIndexUnlocked);
  b.Field("_lastTaskIndexCompleted", &Record::lastTaskIndexCompleted);
  b.Field("_currentProgressToNextTaskUnlocked", &Record::currentProgressToNextTaskUnlocked);
  b.Field("_tasksCompleted", &Record::tasksCompleted);
}

void RoomsSystemPlayerData::Describe(Binder& b) {
  b.Field("_playerDataPerNPC", &RoomsSystemPlayerData::playerDataPerNPC);
}

// --- Who has a room

const std::vector<int>& RoomsSystemManager::NpcRoomsIncludedInBuild() {
  static const std::vector<int> ids{0, 1, 2, 4, 5, 6, 7, 26, 36};
  return ids;
}

bool RoomsSystemManager::IsEnabled(int npcID) {
  const GameSparksPlayer& player = *Game::Instance().LocalPlayer();
  return player.Level() >= kFirstLevelWithRooms && Contains(NpcRoomsIncludedInBuild(), npcID) && IsInConfig(npcID) &&
         Config()->disableForUserCreatedAfter > DateTime(player.CreationDate()) && FindOrMake(npcID);
}

bool RoomsSystemManager::IsInConfig(int npcID) {
  const RoomsSystemTasksRemoteConfig* config = Config();
  if (!config || !Contains(config->enableRoomsForNPCs, npcID)) return false;
  for (int task = 0; task < config->TaskCount(); ++task) {
    if (config->GetTaskConfig(task).GetNPCConfig(npcID)) continue;
    Log::ErrorOnce("Character " + std::to_string(npcID) + " has no room: she is missing in task " +
                   std::to_string(task));
    return false;
  }
  const RoomLayout* layout = RoomLayout::Find(npcID);
  if (!layout || config->TaskCount() == 0) return false;
  if (layout->HasTasks(RenovationTasksCount(), DecorationTasksCount())) return true;
  Log::ErrorOnce("Character " + std::to_string(npcID) + " has no room: fewer tasks are drawn than configured");
  return false;
}

std::vector<int> RoomsSystemManager::EnabledRooms() {
  std::vector<int> enabled;
  std::ranges::copy_if(NpcRoomsIncludedInBuild(), std::back_inserter(enabled),
                       [this](int id) { return IsEnabled(id); });
  return enabled;
}

// --- Configuration

const RoomsSystemTasksRemoteConfig* RoomsSystemManager::Config() {
  const RoomsSystemTasksRemoteConfig* config = tasksConfig.Value();
  if (config && !hasCaughtUp && playerData.IsLoaded()) UnlockWhatProgressCovers();
  return config;
}

const RoomsSystemTasksRemoteConfig& RoomsSystemManager::ConfigInForce() {
  static const RoomsSystemTasksRemoteConfig none;
  const RoomsSystemTasksRemoteConfig* config = Config();
  return config ? *config : none;
}

int RoomsSystemManager::RenovationTasksCount() { return static_cast<int>(ConfigInForce().renovationTasks.size()); }
int RoomsSystemManager::DecorationTasksCount() { return static_cast<int>(ConfigInForce().decorationTasks.size()); }
int RoomsSystemManager::HCRewardOnRenovationCompleted() { return ConfigInForce().hcRewardOnRenovationComplete; }
int RoomsSystemManager::HCRewardOnDecorationCompleted() { return ConfigInForce().hcRewardOnDecorationComplete; }

const RoomsSystemTaskRemoteConfig& RoomsSystemManager::GetConfigForTaskIndex(int taskIndex) {
  return ConfigInForce().GetTaskConfig(taskIndex);
}

int RoomsSystemManager::ThresholdOf(int npcID, int taskIndex) {
  const RoomsSystemTasksRemoteConfig& config = ConfigInForce();
  const auto* hers = taskIndex < config.TaskCount() ? config.GetTaskConfig(taskIndex).GetNPCConfig(npcID) : nullptr;
  return hers ? hers->nonConsecutiveMsgsThreshold : 0;
}

// --- The stored record

void RoomsSystemManager::LoadPlayerData() {
  playerData.Load([this](bool isNew) {
    hasCaughtUp = false;
    if (isNew) playerData.Create();
  });
}

// After the configuration has changed, a stored progress may be enough for some tasks more.
void RoomsSystemManager::UnlockWhatProgressCovers() {
  hasCaughtUp = true;
  for (RoomsSystemNpcPlayerData& data : playerData->playerDataPerNPC) {
    if (!IsInConfig(data.NpcID())) continue;
    while (data.LastTaskIndexUnlocked() + 1 < TasksCount()) {
      const int surplus =
          data.CurrentProgressToNextTaskUnlocked() - ThresholdOf(data.NpcID(), data.LastTaskIndexUnlocked() + 1);
      if (surplus < 0) break;
      data.OnNewTaskUnlocked(surplus);
    }
  }
}

// Who is asked about for the first time has unlocked what her chat so far covers.
RoomsSystemNpcPlayerData* RoomsSystemManager::FindOrMake(int npcID) {
  if (!playerData.IsLoaded()) return nullptr;
  auto& all = playerData->playerDataPerNPC;
  const auto found = std::ranges::find(all, npcID, &RoomsSystemNpcPlayerData::NpcID);
  if (found != all.end()) {
    found->FitTo(TasksCount());
    return &*found;
  }
  const Npc* npc = Game::Instance().NpcCollection()->GetNpc(npcID);
  const PlayerNpcMessages history(*Ref(npc));
  if (!history.IsReady()) return nullptr;
  int lastUnlocked = -1, budget = history.NonConsecutiveMsgsFromNPC();
  while (lastUnlocked + 1 < TasksCount() && budget >= ThresholdOf(npcID, lastUnlocked + 1)) {
    budget -= ThresholdOf(npcID, ++lastUnlocked);
  }
  if (lastUnlocked + 1 == TasksCount()) budget = 0;
  return &all.emplace_back(npcID, lastUnlocked, budget, TasksCount());
}

RoomsSystemNpcPlayerData& RoomsSystemManager::DataOf(int npcID) {
  RoomsSystemNpcPlayerData* data = FindOrMake(npcID);
  if (!data) throw GameError("the room of character " + std::to_string(npcID) + " can't be read");
  return *data;
}

// --- One room

const RoomsSystemNpcPlayerData& RoomsSystemManager::GetNpcPlayerData(int npcID) { return DataOf(npcID); }

int RoomsSystemManager::GetProgressToUnlockNextTask(int npcID) {
  return DataOf(npcID).CurrentProgressToNextTaskUnlocked();
}

int RoomsSystemManager::GetMsgThresholdToUnlockNextTask(int npcID) {
  return ThresholdOf(npcID, DataOf(npcID).LastTaskIndexUnlocked() + 1);
}

float RoomsSystemManager::GetProgressRatioToUnlockNextTask(int npcID) {
  const int threshold = GetMsgThresholdToUnlockNextTask(npcID);
  return threshold > 0 ? static_cast<float>(GetProgressToUnlockNextTask(npcID)) / static_cast<float>(threshold) : 1;
}

int RoomsSystemManager::GetPendingTasksCount(int npcID) { return DataOf(npcID).PendingTasksToBeCompleted(); }

bool RoomsSystemManager::HasCompletedAllRenovations(int npcID) {
  return DataOf(npcID).TasksCompletedCount() >= RenovationTasksCount();
}

bool RoomsSystemManager::HasCompletedAllDecorations(int npcID) {
  return DataOf(npcID).TasksCompletedCount() >= TasksCount();
}

bool RoomsSystemManager::HasUnlockedAllTasks(int npcID) {
  return DataOf(npcID).LastTaskIndexUnlocked() + 1 >= TasksCount();
}

bool RoomsSystemManager::MayPerform(int npcID, int taskIndex) {
  const RoomsSystemNpcPlayerData& data = DataOf(npcID);
  return taskIndex <= data.LastTaskIndexUnlocked() && !data.IsCompleted(taskIndex) &&
         (taskIndex < RenovationTasksCount() || HasCompletedAllRenovations(npcID));
}

// --- What happens

void RoomsSystemManager::OnNonConsecutiveMessagesIncremented(int npcID) {
  DataOf(npcID).IncrementProgress();
  OnProgressToUnlockNextTaskChanged.Raise(npcID, GetProgressRatioToUnlockNextTask(npcID));
  while (!HasUnlockedAllTasks(npcID) && GetProgressToUnlockNextTask(npcID) >= GetMsgThresholdToUnlockNextTask(npcID)) {
    DataOf(npcID).OnNewTaskUnlocked(0);
    OnTaskUnlocked.Raise(npcID, DataOf(npcID).LastTaskIndexUnlocked());
  }
  Save();
}

void RoomsSystemManager::OnTaskComplete(int npcID, int taskIndex) {
  DataOf(npcID).OnTaskCompleted(taskIndex);
  OnTaskCompleted.Raise(npcID, taskIndex);
  Save();
}

// --- All rooms

int RoomsSystemManager::GetNewRoomsAmount() {
  return static_cast<int>(
      std::ranges::count_if(EnabledRooms(), [this](int id) { return DataOf(id).TasksCompletedCount() == 0; }));
}

int RoomsSystemManager::GetRemainingRenovationTasksCount() {
  int remaining = 0;
  for (const int id : EnabledRooms()) {
    remaining += std::max(0, RenovationTasksCount() - DataOf(id).TasksCompletedCount());
  }
  return remaining;
}

int RoomsSystemManager::GetRemainingDecorationTasksCount() {
  int remaining = 0;
  for (const int id : EnabledRooms()) {
    remaining += std::clamp(TasksCount() - DataOf(id).TasksCompletedCount(), 0, DecorationTasksCount());
  }
  return remaining;
}

}  // namespace Corvana::Casual
