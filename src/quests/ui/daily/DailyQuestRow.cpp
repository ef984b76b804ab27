#include "quests/ui/daily/DailyQuestRow.h"

#include <cmath>

#include "engine/assets/Library.h"
#include "engine/motion/Tween.h"
#include "foundation/Game.h"
#include "foundation/TimeUtil.h"
#include "menus/Menu.h"
#include "quests/daily/QuestManager.h"
#include "quests/ui/daily/DailyQuestGifts.h"
#include "quests/ui/daily/ModalQuestsBehaviour.h"

namespace Corvana::Casual {

// --- A collected quest

COMPONENT(QuestItemEmptyBehaviour)

void QuestItemEmptyBehaviour::Describe(Binder& b) { FIELDS(QuestItemEmptyBehaviour, animator, textAvailable); }

void QuestItemEmptyBehaviour::Begin(const char* state) {
  Owner().SetActive(true);
  animator->Play(state);
}

void QuestItemEmptyBehaviour::Hide() {
  if (!animator->IsHiding()) animator->Play("Disappear");
}

void QuestItemEmptyBehaviour::Update() {
  const DateTime now = DateTime::Now();
  textAvailable->text = FillNamed(Game::Instance().LocalizationEngine()->Get("dailyQuestNext"), "$TIME",
                                  ButtonGiftBehaviour::FormatTimeSpanString(now.Date().AddDays(1) - now, true));
}

// --- A quest

COMPONENT(QuestItemBehaviour)

void QuestItemBehaviour::Describe(Binder& b) {
  using Row = QuestItemBehaviour;
  FIELDS(Row, animator, toolTipReplaceQuestAnimator, image, gaugeFill, activeQuest, guage, coins, crate, buttonReplace,
         textDescription, textAmount, questItemEmpty);
  OPERATIONS(Row, OnClickButtonReplace, OnClickButtonCollect);
}

void QuestItemBehaviour::Configure(BackupPlayerQuest& quest, ModalQuestsBehaviour* newModalQuests) {
  backupPlayerQuest = &quest;
  modalQuests = newModalQuests;
  Owner().SetActive(quest.questBackup.has_value());
  if (!quest.questBackup) return;
  activeQuest->SetActive(!quest.IsCollected());
  quest.IsCollected() ? questItemEmpty->Visible() : questItemEmpty->Hide();
  if (quest.IsCollected()) return animator->Play("Collected");

  const QuestBackup& definition = *quest.questBackup;
  hasProgressBar = definition.useProgressBar;
  const bool isDone = quest.GoalIsReached() && modalQuests;
  const auto art = Library::Find<Sprite>("questImage_" + definition.questType);
  image->SetSprite(art ? art : Library::Find<Sprite>("daily-quests-icon"));  // of a type that is new in the list
  textDescription->text = definition.GetDescription();
  coins->SetActive(definition.rewardBooster < 1);
  crate->SetActive(definition.rewardBooster > 0);
  buttonReplace->SetActive(modalQuests && !isDone);
  guage->SetActive(definition.useProgressBar);
  UpdateProgressBar(modalQuests ? quest.Progress() : quest.progressBeforeLastMatch);
  Play(isDone ? "Completed" : "Default");
}

void QuestItemBehaviour::Play(const std::string& state) {
  animator->Play(state + (hasProgressBar ? "" : "NoProgress"));
}

void QuestItemBehaviour::UpdateProgressBar(int progress) {
  const int target = backupPlayerQuest->questBackup->target;
  gaugeFill->fillAmount = static_cast<float>(progress) / static_cast<float>(target);
  textAmount->text = FormatIndexed("{0}/{1}", progress, target);
}

void QuestItemBehaviour::OnClickButtonReplace() {
  if (!backupPlayerQuest) return;
  if (Game::Instance().QuestManager()->PlayerQuests().HasReplacedQuestToday())
    return toolTipReplaceQuestAnimator->PlayFromStart("AppearShort");
  modalQuests->AskToReplace(*backupPlayerQuest, *this);
}

void QuestItemBehaviour::OnClickButtonCollect() {
  if (!modalQuests || !backupPlayerQuest || !backupPlayerQuest->GoalIsReached() || backupPlayerQuest->IsCollected())
    return;
  const QuestBackup& definition = *backupPlayerQuest->questBackup;
  const auto mark = [this] { backupPlayerQuest->collectedTimeStamp = TimeUtil::UnixTimeNow(); };
  if (!PayDailyReward(definition.rewardCoins, definition.rewardBooster, Owner().WorldPosition(), 0, mark)) return;
  activeQuest->SetActive(false);
  animator->Play("Collected");
  questItemEmpty->Show();
}

Steplet QuestItemBehaviour::ReplacePlayerQuestRoutine(Ref<BackupPlayerQuest> quest) {
  co_await Seconds(0.25);
  Play("Disappear");
  co_await Seconds(0.2);
  if (!quest) co_return;
  Configure(*quest, modalQuests.Get());
  Play("Appear");
}

Steplet QuestItemBehaviour::DelayedShowProgessAnimation(double delay) {
  constexpr float kFillSeconds = 0.3f;
  co_await Seconds(delay);
  if (!backupPlayerQuest) co_return;
  const BackupPlayerQuest& quest = *backupPlayerQuest;
  if (quest.GoalIsReached()) {
    Game::Instance().AudioEngine()->PlaySoundAndForget("sfx-quest-completed", 1, {}, 0.4f);
    animator->Play(hasProgressBar ? "OnHomeCompleteWithProgressBar" : "OnHomeCompleteWithoutProgressBar");
    if (!hasProgressBar) co_return;
  } else {
    animator->Play("OnHomeProgress");
  }
  Tween::Value(Owner(), static_cast<float>(quest.progressBeforeLastMatch), static_cast<float>(quest.Progress()),
               kFillSeconds, [this](float value) { UpdateProgressBar(static_cast<int>(std::nearbyint(value))); });
}

}  // namespace Corvana::Casual
