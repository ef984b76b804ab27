// What it takes to do up a character's room: a record for each segment, under "roomsSystemTasksConfigSegmentized".
// There is no built-in one, and without one there are no rooms.
#pragma once

#include <optional>
#include <string>
#include <vector>

#include "config/RemoteConfig.h"
#include "engine/base/DateTime.h"

namespace Corvana::Casual {

struct RoomsSystemTaskRemoteConfigPerNPC {
  int npcID = 0;
  int nonConsecutiveMsgsThreshold = 0;  // runs of her messages since the task before it was unlocked

  static void Describe(Engine::Binder& b);
};

struct RoomsSystemTaskRemoteConfig {
  int costInSC = 0;
  int rewardHeartsCount = 0;
  std::vector<RoomsSystemTaskRemoteConfigPerNPC> perNPCConfig;

  const RoomsSystemTaskRemoteConfigPerNPC* GetNPCConfig(int npcID) const;
  static void Describe(Engine::Binder& b);
};

struct RoomsSystemTasksRemoteConfig {
  std::string segmentID;
  std::vector<RoomsSystemTaskRemoteConfig> renovationTasks, decorationTasks;
  int hcRewardOnRenovationComplete = 0, hcRewardOnDecorationComplete = 0;  // gems
  std::vector<int> enableRoomsForNPCs;
  Engine::DateTime disableForUserCreatedAfter;  // left out, nobody has rooms

  static std::vector<RoomsSystemTasksRemoteConfig> ReadAll();
  int TaskCount() const { return static_cast<int>(renovationTasks.size() + decorationTasks.size()); }
  // Tasks are numbered through both stages, the renovation first.
  const RoomsSystemTaskRemoteConfig& GetTaskConfig(int taskIndex) const;
  static void Describe(Engine::Binder& b);
};

// The player's record. It is picked once in a run, as soon as the segments are known.
class RoomsSystemTasksConfig {
 public:
  const RoomsSystemTasksRemoteConfig* Value();
  bool IsAvailable() { return Value(); }

 private:
  bool configFetched = false;
  std::optional<RoomsSystemTasksRemoteConfig> segmentizedOffer;
};

}  // namespace Corvana::Casual
