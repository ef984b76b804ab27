#pragma once

#include <memory>

#include "board/ILevelPlayObserver.h"
#include "foundation/StagioBase.h"
#include "quests/monitors/IQuestMonitor.h"

namespace Corvana::Casual {

class PlayerFlashEventQuest;

// Counts the deeds of a milestone while a level runs: cubes of a colour, uses of a booster, or specials that are set
// off. They are the player's once the win is saved; what the bonus adds follows at the level's end.
class FlashEventMonitor : public StagioBase, public IQuestMonitor, public ILevelPlayObserver {
 public:
  static std::unique_ptr<IQuestMonitor> Make(PlayerQuest& milestone, PlayerFlashEventQuest& event);  // or none
  FlashEventMonitor(PlayerQuest& milestone, PlayerFlashEventQuest& event);

  void Attach(IQuestMonitorObserver& observer) override { observers.Attach(observer); }
  void Detach(IQuestMonitorObserver& observer) override { observers.Detach(observer); }
  int GetPendingProgress() const override { return pendingProgress; }

 private:
  void OnGameStarted() override { pendingProgress = 0; }
  void OnMove(const Hit& move) override;
  void OnBooster(int boosterId) override;
  void OnGameFinished(bool fullMatchCompleted) override;

  PlayerQuest& milestone;  // it owns the monitor
  PlayerFlashEventQuest& event;
  int pendingProgress = 0;
  QueuedObservers<IQuestMonitorObserver> observers;
};

}  // namespace Corvana::Casual
