/*
 * Passes the progress of event quests on: first to analytics, then to the observers, and for a
 * Commit also to the event manager, with the delay for showing it.
 */
#include "quests/monitors/QuestMonitorBase.h"

#include "foundation/Game.h"
#include "platform/analytics/FirebaseHelper.h"
#include "quests/QuestEventManager.h"

namespace Corvana::Casual {

namespace {

// Indexed by the number of PlayerQuest's state, so the order has to match that enum.
const char* const kStateNames[] = {"InProgress", "Completed", "Collected"};

}  // namespace

void LogTaskProgress(const PlayerQuest& playerQuest, const std::string& eventId) {
  const Quest& quest = playerQuest.quest;
  const RewardType kind = quest.reward ? quest.reward->Type() : RewardType::None;
  const CountedReward* counted = CountedReward::Find(kind);
  const int amount = counted ? quest.reward->AmountOf(kind) : 0;
  // An amount of time and a plain count go into separate arguments, and the other is 0. A reward
  // of no counted kind gives an empty name and 0.
  FirebaseHelper::LogTaskEvent(quest.RequirementAction(), quest.target, playerQuest.Progress(),
                               counted ? counted->name : "", IsTime(kind) ? 0 : amount, IsTime(kind) ? amount : 0,
                               kStateNames[static_cast<int>(playerQuest.QuestState())], eventId);
}

void QuestMonitorBase::Commit(int amount, double showDelay) {
  // A quest that is completed or collected takes no more progress.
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
