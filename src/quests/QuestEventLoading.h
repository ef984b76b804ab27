// Brings the player's quest events into agreement with the slots of remote configuration: what has begun is added, and
// what was changed since the last run is replaced. Each step answers whether it changed any.
#pragma once

#include "quests/PlayerQuestEvent.h"

namespace Corvana::Casual {

class QuestEventLoading {
 public:
  using Events = std::vector<std::shared_ptr<PlayerQuestEvent>>;

  QuestEventLoading(const RemoteConfigQuestEvents& config, Events& events, bool isFirstOfRun = true)
      : config(config), events(events), isFirstOfRun(isFirstOfRun) {}

  bool FollowSlots();
  bool CheckForMissingAssets(bool (*lacksBranding)(const QuestEvent&));
  bool RetrieveUserCondition();  // whether the player can do the quests; needs the decks and the matches

 private:
  bool Follow(const QuestEvent& remoteEvent, int slot, std::vector<std::string>& addedIds);
  bool TryValidateExistingEvent(const QuestEvent& remoteEvent, size_t index);
  bool IsUntouchedDefault(const PlayerQuestEvent& event) const;

  const RemoteConfigQuestEvents& config;
  Events& events;
  const bool isFirstOfRun;  // from then on the configuration stays as it is, and so do the events that it names
};

}  // namespace Corvana::Casual
