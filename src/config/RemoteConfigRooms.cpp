/*
 * Picks the player's record of room tasks and looks things up in it. Value() reads the records at
 * the first call at which the segments are known, and keeps a copy of the one that is picked. From
 * there GetTaskConfig leads from a task's number to the task, and GetNPCConfig from the task to a
 * character's entry, or to null.
 */
#include "config/RemoteConfigRooms.h"

#include <algorithm>

#include "config/PerSegment.h"

namespace Corvana::Casual {

void RoomsSystemTaskRemoteConfigPerNPC::Describe(Binder& b) {
  FIELDS(RoomsSystemTaskRemoteConfigPerNPC, npcID, nonConsecutiveMsgsThreshold);
}

const RoomsSystemTaskRemoteConfigPerNPC* RoomsSystemTaskRemoteConfig::GetNPCConfig(int npcID) const {
  const auto found = std::ranges::find(perNPCConfig, npcID, &RoomsSystemTaskRemoteConfigPerNPC::npcID);
  return found == perNPCConfig.end() ? nullptr : &*found;
}

void RoomsSystemTaskRemoteConfig::Describe(Binder& b) {
  FIELDS(RoomsSystemTaskRemoteConfig, costInSC, rewardHeartsCount, perNPCConfig);
}

const RoomsSystemTaskRemoteConfig& RoomsSystemTasksRemoteConfig::GetTaskConfig(int taskIndex) const {
  const int renovations = static_cast<int>(renovationTasks.size());
  // With 3 renovations and 2 decorations, task 4 is decorationTasks.at(1). Task 5 or a negative
  // number makes at() throw.
  return taskIndex < renovations ? renovationTasks.at(taskIndex) : decorationTasks.at(taskIndex - renovations);
}

void RoomsSystemTasksRemoteConfig::Describe(Binder& b) {
  using Record = RoomsSystemTasksRemoteConfig;
  b.Field("segmentId", &Record::segmentID);
  FIELDS(Record, renovationTasks, decorationTasks, hcRewardOnRenovationComplete, hcRewardOnDecorationComplete,
         enableRoomsForNPCs, disableForUserCreatedAfter);
}

std::vector<RoomsSystemTasksRemoteConfig> RoomsSystemTasksRemoteConfig::ReadAll() {
  std::vector<RoomsSystemTasksRemoteConfig> records;
  ReadRemoteConfig("roomsSystemTasksConfigSegmentized", records);
  return records;
}

const RoomsSystemTasksRemoteConfig* RoomsSystemTasksConfig::Value() {
  if (!configFetched && SegmentsAreKnown()) {
    // Set before the pick, so that a player without a matching record isn't looked up again at
    // each call.
    configFetched = true;
    const auto records = RoomsSystemTasksRemoteConfig::ReadAll();
    // Copied, since the records are gone after this block.
    if (const auto* picked = PickForPlayer(records)) segmentizedOffer = *picked;
  }
  return segmentizedOffer ? &*segmentizedOffer : nullptr;
}

}  // namespace Corvana::Casual
