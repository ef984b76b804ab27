#include "quests/ui/daily/ModalQuestsBehaviour.h"

#include "engine/base/Text.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

// --- Replacing one

COMPONENT(ModalReplaceQuestBehaviour)

void ModalReplaceQuestBehaviour::Describe(Binder& b) {
  FIELDS(ModalReplaceQuestBehaviour, textReplaceQuest);
  OPERATIONS(ModalReplaceQuestBehaviour, OnClickButtonReplace, OnClickButtonClose);
}

void ModalReplaceQuestBehaviour::Show(BackupPlayerQuest& quest, QuestItemBehaviour& row) {
  const ILocalizationEngine& texts = *Game::Instance().LocalizationEngine();
  backupPlayerQuest = &quest;
  questItemBehaviour = &row;
  textReplaceQuest->text =
      FillNamed(texts.Get("dailyQuestReplace"), "$questType", texts.Get("questType" + quest.questBackup->questType));
  popUp.Show([this] { OnClickButtonClose(); });
}

void ModalReplaceQuestBehaviour::OnClickButtonReplace() {
  QuestManager& manager = *Game::Instance().QuestManager();
  if (!popUp.Hide() || !backupPlayerQuest) return;
  BackupPlayerQuest* replaced = manager.PlayerQuests().ReplacePlayerQuest(*backupPlayerQuest);
  if (!replaced) return;
  manager.SavePlayerQuests();
  if (questItemBehaviour) questItemBehaviour->ReplacePlayerQuest(*replaced);
}

// --- All of them

COMPONENT(ModalQuestsBehaviour)

void ModalQuestsBehaviour::Describe(Binder& b) {
  FIELDS(ModalQuestsBehaviour, buttonsGift, questItems, modalReplaceQuest, noQuests);
  OPERATIONS(ModalQuestsBehaviour, OnClickButtonClose);
}

void ModalQuestsBehaviour::Created() { Game::Instance().QuestManager()->Attach(*this); }

void ModalQuestsBehaviour::Show() {
  if (popUp.Show([this] { OnClickButtonClose(); })) Draw();
}

void ModalQuestsBehaviour::Draw() {
  buttonsGift[0]->Configure(0, 50, 0);
  buttonsGift[1]->Configure(1, 15, 1);
  buttonsGift[2]->Configure(2, 100, 0);
  QuestManager& manager = *Game::Instance().QuestManager();
  noQuests->SetActive(!manager.CanClaim());
  auto& quests = manager.PlayerQuests().currentPlayerQuests;
  for (size_t i = 0; i < quests.size(); ++i) questItems[i]->Configure(*quests[i], this);
}

void ModalQuestsBehaviour::OnPlayerQuestsDownloaded() {
  if (popUp.IsVisible()) Draw();
}

}  // namespace Corvana::Casual
