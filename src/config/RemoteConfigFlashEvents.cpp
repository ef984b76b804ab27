/*
 * Builds the flash events by following keys: the list names events, the groups of each event name
 * lists of milestones, and those lists are joined in order. A group can then be turned into a
 * quest event, and a quest event matched back to its config.
 */
#include "config/RemoteConfigFlashEvents.h"

namespace Corvana::Casual {

using namespace Engine;

void Milestone::Describe(Binder& b) { FIELDS(Milestone, milestoneid, quest); }

void MilestoneGroup::Describe(Binder& b) { FIELDS(MilestoneGroup, segmentID, mainReward, milestoneIDS); }

bool FlashEventConfig::IsSameAs(const QuestEvent& event) const {
  const bool hasItsDates = start.Date() == event.start.Date() && end.Date() == event.end.Date();
  // If the config moved from 1-5 May to 4-8 May, the id still matches, as 4 < 5 and 1 < 8. Equal
  // days match whatever the ids are.
  return hasItsDates || (id == event.id && start < event.end && event.start < end);
}

QuestEvent FlashEventConfig::ToQuestEvent(const MilestoneGroup& group) const {
  QuestEvent event;
  event.id = id;
  event.spriteSheet = spriteSheet;
  event.fontMaterial = fontMaterial;
  event.npc = -1;
  event.start = start;
  event.end = end;
  event.reward = group.mainReward;
  for (const Milestone& milestone : group.milestones) event.quests.push_back(milestone.quest);
  return event;
}

void RemoteConfigFlashEvents::Describe(Binder& b) { FIELDS(RemoteConfigFlashEvents, featureEnabled, unlockLevel); }

RemoteConfigFlashEvents::RemoteConfigFlashEvents() {
  ReadRemoteConfig("flashEventsMain", *this);
  std::vector<std::string> eventKeys;
  ReadRemoteConfig("flashEventList", eventKeys);
  for (const std::string& eventKey : eventKeys) {
    FlashEventConfig event;
    // An event that can't be read is skipped, while a milestone list that stays empty just adds
    // nothing.
    if (!ReadRemoteConfig(eventKey, event)) continue;
    for (MilestoneGroup& group : event.milestonesPerSegment) {
      for (const std::string& key : group.milestoneIDS) {
        std::vector<Milestone> more;
        ReadRemoteConfig(key, more);
        group.milestones.insert(group.milestones.end(), more.begin(), more.end());
      }
    }
    flashEvents.push_back(std::move(event));
  }
}

}  // namespace Corvana::Casual
