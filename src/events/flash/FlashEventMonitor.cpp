#include "events/flash/FlashEventMonitor.h"

#include "events/flash/PlayerFlashEvent.h"
#include "foundation/Game.h"
#include "level/play/LevelPlay.h"
#include "quests/monitors/MoveObjectives.h"
#include "quests/monitors/QuestMonitorBase.h"

namespace Corvana::Casual {

std::unique_ptr<IQuestMonitor> FlashEventMonitor::Make(PlayerQuest& milestone, PlayerFlashEventQuest& event) {
  const std::string& type = milestone.quest.type;
  const bool isKnown = type == "cube" || type == "booster" || type == "special";
  return isKnown ? std::make_unique<FlashEventMonitor>(milestone, event) : nullptr;
}

FlashEventMonitor::FlashEventMonitor(PlayerQuest& milestone, PlayerFlashEventQuest& event)
    : milestone(milestone), event(event) {
  Game::Instance().LevelPlay()->Attach(*this);
  Game::Instance().LevelPlay()->OnWinRecorded.Add(this, [this] { OnGameFinished(true); });
}

void FlashEventMonitor::OnMove(const Hit& move) {
  const Quest& quest = milestone.quest;
  const auto color = quest.MetaNumber();
  if (quest.type == "cube" && color) pendingProgress += MoveObjectives::CubesOfColor(move, *color);
  if (quest.type == "special") pendingProgress += MoveObjectives::Fires(move, quest.meta);
}

void FlashEventMonitor::OnBooster(int boosterId) {
  if (milestone.quest.type == "booster") pendingProgress += std::to_string(boosterId) == milestone.quest.meta;
}

void FlashEventMonitor::OnGameFinished(bool fullMatchCompleted) {
  const bool counts = fullMatchCompleted && event.playerState == PlayerQuestEvent::State::Opened &&
                      milestone.QuestState() == PlayerQuest::State::InProgress;
  if (!counts || pendingProgress < 1) return;
  event.Count(milestone, std::exchange(pendingProgress, 0));
  LogTaskProgress(milestone, event.questEvent.id);
  observers.Raise(&IQuestMonitorObserver::OnProgressChanged, std::ref(milestone), false, nullptr);
}

}  // namespace Corvana::Casual
