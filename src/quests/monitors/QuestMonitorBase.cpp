#include "quests/monitors/QuestMonitorBase.h"

#include "foundation/Game.h"
#include "platform/analytics/FirebaseHelper.h"
#include "quests/QuestEventManager.h"
#include "quests/QuestRewards.h"

namespace Corvana::Casual {

namespace {

const char* const kStateNames[] = {"InProgress", "Completed", "Collected"};

}  // namespace

void LogTaskProgress(const PlayerQuest& playerQuest, const std::string& eventId) {
  const Quest& quest = playerQuest.quest;
  const PassRewardType type = quest.reward ? quest.reward->Type() : PassRewardType::None;
  const QuestRewardName reward = QuestRewardName::Of(type).value_or(QuestRewardName());
  const int amount = reward.name.empty() ? 0 : quest.reward->AmountOf(type);
  FirebaseHelper::LogTaskEvent(quest.RequirementAction(), quest.target, playerQuest.Progress(), reward.name,
                               reward.isTimed ? 0 : amount, reward.isTimed ? amount : 0,
                               kStateNames[static_cast<int>(playerQuest.QuestState())], eventId);
}

void QuestMonitorBase::Commit(int amount, double showDelay) {
  if (!IsInProgress()) return;
  playerQuest.SetProgress(playerQuest.Progress() + amount);
  RaiseOnProgressChanged(true);
  Game::Instance().QuestEventManager()->RaiseOnProgressChanged(playerQuest, &playerQuestEvent, showDelay);
}

void QuestMonitorBase::RaiseOnProgressChanged(bool saveNow) {
  LogTaskProgress(playerQuest, playerQuestEvent.questEvent.id);
  observers.Raise(&IQuestMonitorObserver::OnProgressChanged, std::ref(playerQuest), saveNow, &playerQuestEvent);
}

}  // namespace Corvana::Casual
