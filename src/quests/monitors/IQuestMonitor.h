// What watches one quest: it counts the deeds that the quest asks for, writes them into the quest, and tells whoever
// keeps it. Quest events and flash events have monitors of their own.
#pragma once

#include "engine/base/Observers.h"

namespace Corvana::Casual {

class PlayerQuest;
class PlayerQuestEvent;

class IQuestMonitorObserver : public Engine::Observer {
 public:
  // The quest gained progress, or lost it. The event is none for the quest of a flash event.
  virtual void OnProgressChanged(PlayerQuest&, bool /*saveNow*/, PlayerQuestEvent*) {}
};

class IQuestMonitor {
 public:
  virtual ~IQuestMonitor() = default;  // it no longer watches
  virtual void Attach(IQuestMonitorObserver& observer) = 0;
  virtual void Detach(IQuestMonitorObserver& observer) = 0;
  virtual int GetPendingProgress() const = 0;  // counted in the running level, and lost with it
};

}  // namespace Corvana::Casual
