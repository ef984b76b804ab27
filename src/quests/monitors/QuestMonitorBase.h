// What the monitors of quest events share. Each is made by the factory, and watches from then on until it is destroyed.
#pragma once

#include <map>
#include <string_view>

#include "quests/PlayerQuestEvent.h"

namespace Corvana::Casual {

void LogTaskProgress(const PlayerQuest& quest, const std::string& eventId);  // tells analytics how far it is

class QuestMonitorBase : public StagioBase, public IQuestMonitor {
 public:
  void Attach(IQuestMonitorObserver& observer) override { observers.Attach(observer); }
  void Detach(IQuestMonitorObserver& observer) override { observers.Detach(observer); }
  int GetPendingProgress() const override { return pendingProgress; }

 protected:
  QuestMonitorBase(PlayerQuest& playerQuest, PlayerQuestEvent& playerQuestEvent)
      : playerQuest(playerQuest), playerQuestEvent(playerQuestEvent) {}

  const std::string& Meta() const { return playerQuest.quest.meta; }
  std::optional<int> MetaNumber() const { return playerQuest.quest.MetaNumber(); }
  bool IsInProgress() const { return playerQuest.QuestState() == PlayerQuest::State::InProgress; }
  // For what happens outside of levels, and for their results: saved at once, and shown after the delay.
  void Commit(int amount, double showDelay);
  void RaiseOnProgressChanged(bool saveNow);

  PlayerQuest& playerQuest;  // it owns the monitor
  PlayerQuestEvent& playerQuestEvent;
  int pendingProgress = 0;

 private:
  QueuedObservers<IQuestMonitorObserver> observers;
};

// The monitors of each file, by the type of quest that they watch.
using MonitorMaker = std::unique_ptr<IQuestMonitor> (*)(PlayerQuest&, PlayerQuestEvent&);
using MonitorMakers = std::map<std::string_view, MonitorMaker>;
const MonitorMakers& LevelMonitors();
const MonitorMakers& StoryMonitors();

template <class Monitor>
std::unique_ptr<IQuestMonitor> MakeMonitor(PlayerQuest& quest, PlayerQuestEvent& event) {
  return std::make_unique<Monitor>(quest, event);
}

}  // namespace Corvana::Casual
