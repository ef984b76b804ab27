// The player's side of a flash event. Its milestones are quests that come one after the other: only the current one is
// counted.
#pragma once

#include "quests/PlayerQuestEvent.h"

namespace Corvana::Casual {

class PlayerFlashEventQuest : public PlayerQuestEvent {
 public:
  PlayerFlashEventQuest() = default;  // for records
  explicit PlayerFlashEventQuest(QuestEvent definition) : PlayerQuestEvent(std::move(definition), 0) {}

  std::optional<QuestPendingProgressData> lastLevelProgress;    // since the player was shown it last
  std::optional<QuestPendingProgressData> leftoverProgression;  // beyond a milestone, for the next one of its kind

  // The first that is in progress; the last one when all are done. With the progress that isn't shown yet, a milestone
  // stays the current one until it is.
  size_t GetCurrentQuestIndex(bool includePendingProgress) const;
  PlayerQuest* GetCurrentQuest(bool includePendingProgress) const;  // none without milestones
  PlayerQuest* GetNextQuest() const;                                // after the current one
  PlayerQuest* GetNextCollectibleEventQuest() const;

  void StartMonitor();                             // of the current one
  void Count(PlayerQuest& milestone, int amount);  // at a level's end
  bool CheckProgressionLeftovers();                // answers whether a milestone has gained by them

  static void Describe(Binder& b);
};

struct PlayerFlashEventData {
  bool featureUnlocked = false;
  std::string startingSegmentationID;  // whose milestones the event has
  std::shared_ptr<PlayerFlashEventQuest> flashEvent;

  bool IsCurrentEventActive() const;  // on the days of UTC
  static void Describe(Binder& b);
};

}  // namespace Corvana::Casual
