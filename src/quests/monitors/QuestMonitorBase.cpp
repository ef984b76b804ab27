#include "quests/monitors/QuestMonitorBase.h"

#include "foundation/Game.h"
#include "platform/analytics/FirebaseHelper.h"
#include "quests/QuestEventManager.h"

namespace Corvana::Casual {

namespace {

const char* const kStateNames[] = {"InProgress", "Completed", "Collected"};

struct RewardFacts {
  std::string_view name;
  bool isTimed = false;
};

// Nothing for what has no amount.
RewardFacts FactsOfReward(PassRewardType type) {
  using enum PassRewardType;
  static const std::map<PassRewardType, RewardFacts> kFacts = {{Energy, {"energy", true}},
                                                               {Gems, {"hc"}},
                                                               {Coins, {"sc"}},
                                                               {Booster1, {"booster1"}},
                                                               {Booster2, {"booster2"}},
                                                               {Booster3, {"booster3"}},
                                                               {Rocket, {"rocket"}},
                                                               {RocketMinutes, {"rocket", true}},
                                                               {Bomb, {"bomb"}},
                                                               {BombMinutes, {"bomb", true}},
                                                               {Cloud, {"lightning"}},
                                                               {CloudMinutes, {"lightning", true}}};
  const auto found = kFacts.find(type);
  return found == kFacts.end() ? RewardFacts() : found->second;
}

}  // namespace

void LogTaskProgress(const PlayerQuest& playerQuest, const std::string& eventId) {
  const Quest& quest = playerQuest.quest;
  const PassRewardType type = quest.reward ? quest.reward->Type() : PassRewardType::None;
  const RewardFacts reward = FactsOfReward(type);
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
