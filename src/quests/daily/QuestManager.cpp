#include "quests/daily/QuestManager.h"

#include "engine/base/Log.h"
#include "foundation/Game.h"
#include "level/play/LevelPlay.h"
#include "online/INakamaEngine.h"
#include "online/cache/NKCache.h"

namespace Corvana::Casual {

namespace {

constexpr double kSecondsToSaveAfterLevel = 0.2, kSecondsToReload = 2.5;

}  // namespace

void QuestManager::Init() {
  if (std::exchange(isListening, true)) return;
  Game& game = Game::Instance();
  game.LevelPlay()->Attach(*this);
  game.LocalPlayer()->Attach(*this);
  game.NakamaManager()->Attach(*this);
  LoadPlayerQuests();
}

// --- To the server and back

// A sync closes its connection when it is done, and what is under way then fails.
void QuestManager::SendPlayerQuests(std::function<void(const std::string&)> onAnswer,
                                    std::function<void(const std::string&)> onFailed) {
  const auto send = [this, onAnswer, onFailed] {
    const auto answer = [onAnswer](const std::string&, const std::string& payload) { onAnswer(payload); };
    Game::Instance().NakamaEngine()->RuntimeRpc("save_player_quests", playerQuests.ToJSON().ToJson(),
                                                WhileAlive(this, answer), WhileAlive(this, onFailed));
  };
  const auto cacheIsIdle = [] { return !Game::Instance().NakamaCache()->IsBusy(); };
  Game::Instance().StepletExecuter()->DelayedCallback(Until(cacheIsIdle), WhileAlive(this, send));
}

void QuestManager::SavePlayerQuests() {
  questsAreDirty = false;  // what is gained while the server answers is dirty again
  const auto fail = [this](const std::string& error) {
    Log::Error("NKOnSavePlayerQuestsRuntimeRpcFailed error: " + error);
    questsAreDirty = true;
  };
  SendPlayerQuests([](const std::string&) {}, fail);
}

void QuestManager::SavePlayerQuestsIfDirty() {
  if (questsAreDirty) SavePlayerQuests();
}

void QuestManager::LoadPlayerQuests() {
  const auto fail = [](const std::string& error) { Log::Error("NKOnGetPlayerQuestsRuntimeRpcFailed error: " + error); };
  SendPlayerQuests([this](const std::string& payload) { OnDownloaded(payload); }, fail);
}

void QuestManager::OnDownloaded(const std::string& payload) {
  playerQuests.FromJSON(Data::FromJson(payload));
  for (const auto& quest : playerQuests.currentPlayerQuests) quest->monitor = MakeDailyQuestMonitor(*quest);
  lastQuestDataRefresh = DateTime::Now();
  LoadAtMidnight();
  observers.Raise(&IQuestManagerObserver::OnPlayerQuestsDownloaded);
  RaiseOnCollectableCountChanged();
}

// New quests come with the player's new day.
void QuestManager::LoadAtMidnight() {
  const DateTime now = DateTime::Now();
  const auto toMidnight = std::chrono::duration<double>(now.Date().AddDays(1) - now);
  nextLoad.Stop();
  nextLoad = Game::Instance().StepletExecuter()->DelayedCallback(Seconds(toMidnight.count() + 1),
                                                                 WhileAlive(this, &QuestManager::LoadPlayerQuests));
}

void QuestManager::ReloadPlayerQuests() {
  playerQuests.ClearQuestMonitors();
  Game::Instance().StepletExecuter()->DelayedCallback(Seconds(kSecondsToReload),
                                                      WhileAlive(this, &QuestManager::LoadPlayerQuests));
}

void QuestManager::AfterConnected() {
  if (!lastQuestDataRefresh.IsSet()) LoadPlayerQuests();
}

// --- Progress

void QuestManager::OnProgressChanged(BackupPlayerQuest& quest, bool forceImmediateProcessing) {
  forceImmediateProcessing ? SavePlayerQuests() : void(questsAreDirty = true);
  observers.Raise(&IQuestManagerObserver::OnQuestProgessChanged, std::ref(quest), forceImmediateProcessing);
  if (quest.GoalIsReached()) RaiseOnCollectableCountChanged();
}

void QuestManager::RaiseOnCollectableCountChanged() {
  observers.Raise(&IQuestManagerObserver::OnCollectableCountChanged, playerQuests.CollectableCount());
}

void QuestManager::OnGameFinished(bool) {
  Game::Instance().StepletExecuter()->DelayedCallback(Seconds(kSecondsToSaveAfterLevel),
                                                      WhileAlive(this, &QuestManager::SavePlayerQuestsIfDirty));
}

}  // namespace Corvana::Casual
