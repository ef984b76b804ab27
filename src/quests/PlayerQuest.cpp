#include "quests/PlayerQuest.h"

#include <algorithm>

namespace Corvana::Casual {

void PlayerQuest::Describe(Binder& b) {
  b.ignoresNull = true;
  b.Field("Quest", &PlayerQuest::quest);
  b.Field("PlayerDoubledReward", &PlayerQuest::playerDoubledReward);
  b.Field("CollectedTimeStamp", &PlayerQuest::collectedTimeStamp);
  b.Property("Progress", &PlayerQuest::Progress, &PlayerQuest::SetProgress);
  b.Field("ProgressBeforeLastMatch", &PlayerQuest::progressBeforeLastMatch);
}

void PlayerQuest::SetProgress(int newProgress) {
  const bool hasQuest = !quest.type.empty();
  progress = hasQuest ? std::min(newProgress, quest.target) : newProgress;
  progressBeforeLastMatch = std::min(progressBeforeLastMatch, progress);  // a streak that broke is shown from its start
}

PlayerQuest::State PlayerQuest::QuestState() const {
  if (collectedTimeStamp > 0) return State::Collected;
  return progress >= quest.target ? State::Completed : State::InProgress;
}

void PlayerQuest::StartMonitor(const std::function<std::unique_ptr<IQuestMonitor>()>& make) {
  if (!monitor) monitor = make();
}

void QuestPendingProgressData::Describe(Binder& b) { FIELDS(QuestPendingProgressData, type, meta, pendingProgress); }

void QuestPendingProgressData::AddTo(std::vector<QuestPendingProgressData>& list, const PlayerQuest& quest) {
  const auto isSame = [&](const auto& one) { return one.type == quest.quest.type && one.meta == quest.quest.meta; };
  if (quest.GetPendingProgress() <= 0 || std::ranges::any_of(list, isSame)) return;
  list.push_back({quest.quest.type, quest.quest.meta, quest.GetPendingProgress()});
}

}  // namespace Corvana::Casual
