#pragma once

#include "engine/base/Observers.h"

namespace Corvana::Casual {

class PlayerFlashEventQuest;
class PlayerQuest;
class PlayerQuestEvent;

// What quest events tell, and flash events with them: there the quest event is none.
class IQuestEventManagerObserver : public Engine::Observer {
 public:
  virtual void OnCollectableCountChanged(int /*collectableCount*/, PlayerQuestEvent*) {}    // rewards to be claimed
  virtual void OnProgressChanged(PlayerQuest&, PlayerQuestEvent*, double /*showDelay*/) {}  // show it after that time
  virtual void OnCollectRewardStarted(bool /*showHeader*/, bool /*showFooter*/) {}
  virtual void OnCollectRewardCompleted(bool /*hideHeader*/, bool /*hideFooter*/) {}
  virtual void OnMonitoringStarted(PlayerQuestEvent&) {}  // its quests count from now on
  virtual void OnMonitoringStopped(PlayerQuestEvent&) {}
  virtual void OnFlashMonitoringStarted(PlayerFlashEventQuest&) {}
  virtual void OnFlashMonitoringStopped(PlayerFlashEventQuest&) {}
};

}  // namespace Corvana::Casual
