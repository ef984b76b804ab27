/*
 * Keeps the daily quests on the device in step with the server. A change is saved locally and
 * marked dirty; the mark goes only when the server has answered exactly the state that the device
 * still has. Loading and saving use the same call, so a load also delivers local changes. What
 * couldn't be sent is tried again after a level or on the next connection, and a timer asks for
 * the quests of a new day.
 */
#include "quests/daily/QuestManager.h"

#include <algorithm>

#include "engine/base/Log.h"
#include "foundation/Game.h"
#include "level/play/LevelPlay.h"
#include "online/INakamaEngine.h"
#include "online/InternetConnectionCheckerBehavior.h"
#include "online/cache/NKCache.h"

namespace Corvana::Casual {

namespace {

constexpr double kSecondsToSaveAfterLevel = 0.2, kSecondsToReload = 2.5, kSecondsBetweenLooks = 60;
constexpr const char* kSaveFailed = "NKOnSavePlayerQuestsRuntimeRpcFailed error: ";
constexpr const char* kLoadFailed = "NKOnGetPlayerQuestsRuntimeRpcFailed error: ";

}  // namespace

void PlayerDailyQuests::Describe(Binder& b) {
  b.Property("quests", &PlayerDailyQuests::WriteQuests, &PlayerDailyQuests::ReadQuests);
  FIELDS(PlayerDailyQuests, lastQuestDataRefresh, questsAreDirty);
}

void QuestManager::Init() {
  // A second call must do nothing, or the manager would be attached twice and run two timers.
  if (std::exchange(isListening, true)) return;
  Game& game = Game::Instance();
  game.LevelPlay()->Attach(*this);
  game.LocalPlayer()->Attach(*this);
  game.NakamaManager()->Attach(*this);
  record.Load([this](bool) {
    observers.Raise(&IQuestManagerObserver::OnPlayerQuestsDownloaded);
    LoadPlayerQuests();
  });
  WaitForNewDay();
}

// --- To the server and back

void QuestManager::SaveHere() {
  // Marked before saving, so that the stored record still knows of the unsent change if the game
  // is killed.
  record->questsAreDirty = true;
  record.Save();
}

void QuestManager::SavePlayerQuests() {
  SaveHere();
  SendPlayerQuests(kSaveFailed);
}

void QuestManager::SavePlayerQuestsIfDirty() {
  if (record->questsAreDirty) SendPlayerQuests(kSaveFailed);
}

void QuestManager::LoadPlayerQuests() { SendPlayerQuests(kLoadFailed); }

// A sync closes its connection when it is done, and what is under way then fails.
void QuestManager::SendPlayerQuests(const std::string& logPrefix) {
  if (!Game::Instance().NakamaEngine()->HasServer()) return;
  const auto send = [this, logPrefix] {
    // The text is made only when the cache is idle, so it includes changes made during the wait.
    // It is kept for comparison with the state at the time of the answer.
    const std::string sent = PlayerQuests().ToJSON().ToJson();
    const auto answered = [this, sent](const std::string&, const std::string& payload) { OnAnswered(sent, payload); };
    const auto failed = [logPrefix](const std::string& error) { Log::Error(logPrefix + error); };
    if (record.IsLoaded())
      Game::Instance().NakamaEngine()->RuntimeRpc("save_player_quests", sent, WhileAlive(this, answered), failed);
  };
  const auto cacheIsIdle = [] { return !Game::Instance().NakamaCache()->sync.IsBusy(); };
  Game::Instance().StepletExecuter()->DelayedCallback(Until(cacheIsIdle), WhileAlive(this, send));
}

// An answer to what the player has changed meanwhile is outdated: the change is sent, too, or is still dirty.
void QuestManager::OnAnswered(const std::string& sent, const std::string& payload) {
  // If progress 2 was sent and the player has reached 3 since, the texts differ and the answer is
  // dropped, or it could undo the 3.
  if (!record.IsLoaded() || sent != PlayerQuests().ToJSON().ToJson()) return;
  // This comes before the date and the mark are set: if it throws, both stay as they were and a
  // later attempt follows.
  const bool areNew = PlayerQuests().FromJSON(Data::FromJson(payload));
  record->lastQuestDataRefresh = DateTime::Now();
  record->questsAreDirty = false;
  record.Save();
  if (areNew) observers.Raise(&IQuestManagerObserver::OnPlayerQuestsDownloaded);
  RaiseOnCollectableCountChanged();
}

void QuestManager::ReloadPlayerQuests() {
  // Nothing is counted until the delay is over. The quests are then watched again before the
  // request, so they go on counting even if it fails.
  PlayerQuests().ClearQuestMonitors();
  const auto reload = [this] {
    PlayerQuests().WatchQuests();
    LoadPlayerQuests();
  };
  Game::Instance().StepletExecuter()->DelayedCallback(Seconds(kSecondsToReload), WhileAlive(this, reload));
}

// New quests come with the player's new day; to a game that was in the background or offline then, with its next
// connection.
void QuestManager::WaitForNewDay() {
  const DateTime now = DateTime::Now();
  const double toMidnight = std::chrono::duration<double>(now.Date().AddDays(1) - now).count();
  const auto look = [this] {
    const auto* probe = Game::Instance().InternetConnectionCheckerBehavior();
    // IsNewDay stays true until an answer is accepted, so a failed request is repeated at the next
    // look.
    if (record.IsLoaded() && IsNewDay() && probe && probe->ConnectionIsAvailable()) LoadPlayerQuests();
    RaiseOnCollectableCountChanged();  // the next gift may be due
    WaitForNewDay();
  };
  // At noon the wait is 60 seconds; at 23:59:30 it is 31, one second past midnight, so that the
  // date has changed by then.
  Game::Instance().StepletExecuter()->DelayedCallback(Seconds(std::min(toMidnight + 1, kSecondsBetweenLooks)),
                                                      WhileAlive(this, look));
}

void QuestManager::AfterConnected() {
  if (record.IsLoaded() && (record->questsAreDirty || IsNewDay())) LoadPlayerQuests();
}

// --- Progress

void QuestManager::OnProgressChanged(BackupPlayerQuest& quest, bool forceImmediateProcessing) {
  forceImmediateProcessing ? SavePlayerQuests() : SaveHere();
  observers.Raise(&IQuestManagerObserver::OnQuestProgessChanged, std::ref(quest), forceImmediateProcessing);
  if (quest.GoalIsReached()) RaiseOnCollectableCountChanged();
}

void QuestManager::RaiseOnCollectableCountChanged() {
  observers.Raise(&IQuestManagerObserver::OnCollectableCountChanged, CollectableCount());
}

void QuestManager::OnGameFinished(bool) {
  // The monitors write their progress in their own OnGameFinished, which may come after this one.
  // The delay lets them finish before the dirty mark is read.
  Game::Instance().StepletExecuter()->DelayedCallback(Seconds(kSecondsToSaveAfterLevel),
                                                      WhileAlive(this, &QuestManager::SavePlayerQuestsIfDirty));
}

}  // namespace Corvana::Casual
