// How far the player is with one quest. Whoever changes it saves the record that it stands in, and keeps no more than a
// Ref: a sync may replace them all.
#pragma once

#include <functional>
#include <memory>
#include <string>

#include "config/RemoteConfigQuestEvents.h"
#include "foundation/StagioBase.h"
#include "quests/monitors/IQuestMonitor.h"

namespace Corvana::Casual {

class PlayerQuest : public StagioBase {
 public:
  enum class State { InProgress, Completed, Collected };

  PlayerQuest() = default;  // for records
  explicit PlayerQuest(Quest quest) : quest(std::move(quest)) {}

  Quest quest;
  bool playerDoubledReward = false;  // with a video
  int64_t collectedTimeStamp = 0;    // Unix time of the device; 0 until its reward is claimed
  int progressBeforeLastMatch = 0;   // as far as the player has been shown

  int Progress() const { return progress; }
  void SetProgress(int newProgress);  // never more than the target
  State QuestState() const;
  bool HasPendingProgress() const { return progressBeforeLastMatch < progress; }  // not shown yet
  float PercentageCompleted() const { return Share(progress); }                   // from 0 to 1
  float PercentageCompletedBeforeLastMatch() const { return Share(progressBeforeLastMatch); }

  // --- While its event is monitored. Nothing watches an objective that the game doesn't know.
  void StartMonitor(const std::function<std::unique_ptr<IQuestMonitor>()>& make);  // unless it has one
  void StopMonitor() { monitor = nullptr; }
  IQuestMonitor* Monitor() const { return monitor.get(); }
  int GetPendingProgress() const { return monitor ? monitor->GetPendingProgress() : 0; }

  bool operator==(const PlayerQuest& other) const { return quest == other.quest; }  // the same quest, however far
  static void Describe(Binder& b);

 private:
  float Share(int part) const { return static_cast<float>(part) / static_cast<float>(quest.target); }

  int progress = 0;
  std::unique_ptr<IQuestMonitor> monitor;
};

// What a quest has counted in the running level.
struct QuestPendingProgressData {
  std::string type, meta;
  int pendingProgress = 0;

  // Adds it, unless the list has one of the same objective: the first one counts.
  static void AddTo(std::vector<QuestPendingProgressData>& list, const PlayerQuest& quest);
  static void Describe(Binder& b);
};

}  // namespace Corvana::Casual
