#include "quests/ui/daily/QuestsOnHomeBehaviour.h"

#include <algorithm>

#include "data/database/DataAdapter.h"
#include "data/player/GameSparksPlayer.h"
#include "data/player/PlayerStoreWeb.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "menus/asking/ModalAskForRatingBehaviour.h"
#include "quests/ui/daily/ModalQuestsBehaviour.h"

namespace Corvana::Casual {

namespace {

BackupPlayerQuests& DailyQuestsOfPlayer() { return Game::Instance().QuestManager()->PlayerQuests(); }

}  // namespace

// --- The button

COMPONENT(ButtonQuestsBehaviour)

void ButtonQuestsBehaviour::Describe(Binder& b) {
  FIELDS(ButtonQuestsBehaviour, animator, textBadge, badge);
  OPERATIONS(ButtonQuestsBehaviour, OnClickButton);
}

void ButtonQuestsBehaviour::Created() { Game::Instance().QuestManager()->Attach(*this); }
void ButtonQuestsBehaviour::Enabled() { Draw(Game::Instance().QuestManager()->CollectableCount()); }

void ButtonQuestsBehaviour::Draw(int newCollectableCount) {
  ShowCount(newCollectableCount);
  StartSteplet(DelayedAnimation());
}

void ButtonQuestsBehaviour::ShowCount(int count) {
  collectableCount = count;
  textBadge->text = std::to_string(count);
  badge->SetActive(count > 0);
}

Steplet ButtonQuestsBehaviour::DelayedAnimation() {
  co_await NextFrame();
  co_await NextFrame();
  DailyQuestsOfPlayer().HasPendingProgress() ? animator->Play("Default") : AttractAttentionIfDue();
}

void ButtonQuestsBehaviour::AttractAttentionIfDue() { animator->Play(collectableCount > 0 ? "Attention" : "Default"); }

void ButtonQuestsBehaviour::OnClickButton() {
  Game& game = Game::Instance();
  if (!game.ModalIsVisible() && game.Menu()->modalQuestsBehaviour) game.Menu()->modalQuestsBehaviour->Show();
}

// --- The strip

COMPONENT(QuestsOnHomeBehaviour)

void QuestsOnHomeBehaviour::Describe(Binder& b) { FIELDS(QuestsOnHomeBehaviour, animator, questItems); }

void QuestsOnHomeBehaviour::Show() {
  size_t row = 0;
  for (const auto& item : questItems) item->Owner().SetActive(false);
  for (const auto& quest : DailyQuestsOfPlayer().currentPlayerQuests) {
    if (quest->HasPendingProgress()) questItems[row++]->Configure(*quest, nullptr);
  }
  row > 0 ? static_cast<void>(StartSteplet(DelayedShowAndHide(row))) : ShowRatingModal();
}

Steplet QuestsOnHomeBehaviour::DelayedShowAndHide(size_t count) {
  const auto rows = static_cast<double>(count);
  IAudioEngine& audio = *Game::Instance().AudioEngine();
  co_await Until([] { return !Game::Instance().ModalIsVisible(); });
  lock.Show();
  co_await Seconds(0.3);
  animator->Play("Appear");
  constexpr float kSoundDelays[] = {0.41f, 0.75f, 1.08f};
  for (size_t i = 0; i < count; ++i) audio.PlaySoundAndForget("sfx-quest-progress", 1, {}, kSoundDelays[i]);
  co_await Seconds(0.8);
  for (size_t i = 0; i < count; ++i) questItems[i]->ShowProgressAnimation(0.75 * static_cast<double>(i));
  co_await Seconds(0.2 + 0.75 * rows);
  animator->Play("Disappear");
  co_await Seconds(0.65);
  const auto button = Game::Instance().Menu()->buttonQuestsBehaviour;
  for (size_t i = 0; i < count; ++i) {
    const Ref<BackupPlayerQuest>& quest = questItems[i]->PlayerQuest();
    if (!quest) continue;
    if (quest->GoalIsReached() && button) button->IncreaseCollectableCount();
    quest->progressBeforeLastMatch = quest->Progress();
  }
  if (button) button->AttractAttentionIfDue();
  lock.Leave();
  ShowRatingModal();
}

// Each request is answered once: now, or never.
bool QuestsOnHomeBehaviour::TakeRatingRequest() {
  constexpr int kMostWonLevelsWithoutAsking = 5;
  Game& game = Game::Instance();
  const GameSparksPlayer& player = *game.LocalPlayer();
  PlayerStoreWeb& store = game.DataAdapter()->PlayerStore();
  const bool isInNewArena = player.JustUnlockedArenaId() > 0 || player.JustDemotedToArenaId() > 0;
  if (isInNewArena || store.AskedForRating() > 1 || !store.AskForReviewIsPending()) return false;
  store.SetAskForReviewIsPending(false);
  if (std::max(store.WonSPLevelsSinceLastRating(), store.WonMPLevelsSinceLastRating()) <= kMostWonLevelsWithoutAsking)
    return false;
  store.SetAskedForRating(store.AskedForRating() + 1);
  store.SetWonSPLevelsSinceLastRating(0);
  store.SetWonMPLevelsSinceLastRating(0);
  return true;
}

void QuestsOnHomeBehaviour::ShowRatingModal() {
  if (TakeRatingRequest()) ModalAskForRatingBehaviour::Open(0.3);
}

}  // namespace Corvana::Casual
