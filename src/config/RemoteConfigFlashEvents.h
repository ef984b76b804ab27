// The flash events. "flashEventList" names a key for each event, and each group of milestones names keys that hold
// lists of them.
#pragma once

#include "config/RemoteConfigQuestEvents.h"

namespace Corvana::Casual {

struct Milestone {
  std::string milestoneid;
  Quest quest;

  static void Describe(Engine::Binder& b);
};

// What the players of one segment are asked for.
struct MilestoneGroup {
  std::string segmentID;
  std::optional<SizzlePassReward> mainReward;  // the grand one
  std::vector<Milestone> milestones;           // of all its keys, in order

  static void Describe(Engine::Binder& b);

 private:
  friend struct RemoteConfigFlashEvents;
  std::vector<std::string> milestoneIDS;
};

struct FlashEventConfig {
  std::string id;
  Engine::DateTime start, end;  // only their days count, in UTC; on that of `end` it is over
  std::string spriteSheet, fontMaterial;
  std::vector<MilestoneGroup> milestonesPerSegment;

  bool RunsAt(Engine::UtcTime time) const { return start.Date() <= time && end.Date() > time; }
  bool IsSameAs(const QuestEvent& event) const;  // by its dates; or by its id, while it runs, if they were moved
  QuestEvent ToQuestEvent(const MilestoneGroup& group) const;  // with its milestones as quests
  static void Describe(Engine::Binder& b) {
    FIELDS(FlashEventConfig, id, start, end, spriteSheet, fontMaterial, milestonesPerSegment);
  }
};

struct RemoteConfigFlashEvents {
  bool featureEnabled = true;
  int unlockLevel = 3;
  std::vector<FlashEventConfig> flashEvents;  // of two that run at once, the first counts

  RemoteConfigFlashEvents();
  static void Describe(Engine::Binder& b);
};

}  // namespace Corvana::Casual
