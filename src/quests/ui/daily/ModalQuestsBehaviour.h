// The daily quests' pop-up, and the one that asks whether to replace a quest.
#pragma once

#include <vector>

#include "foundation/PopUp.h"
#include "quests/ui/daily/DailyQuestGifts.h"
#include "quests/ui/daily/DailyQuestRow.h"

namespace Corvana::Casual {

class ModalReplaceQuestBehaviour : public StagioBaseComponent {
 public:
  void Show(BackupPlayerQuest& quest, QuestItemBehaviour& row);
  void OnClickButtonReplace();
  void OnClickButtonClose() { popUp.Hide(); }
  static void Describe(Binder& b);

 private:
  Ref<Label> textReplaceQuest;
  Ref<BackupPlayerQuest> backupPlayerQuest;
  Ref<QuestItemBehaviour> questItemBehaviour;
  PopUp popUp{*this, {.showSound = "", .hideSound = ""}};
};

class ModalQuestsBehaviour : public StagioBaseComponent, public IQuestManagerObserver {
 public:
  void Show();
  void OnClickButtonClose() { popUp.Hide(); }
  void AskToReplace(BackupPlayerQuest& quest, QuestItemBehaviour& row) { modalReplaceQuest->Show(quest, row); }

  void Created();
  static void Describe(Binder& b);

 private:
  void Draw();
  void OnPlayerQuestsDownloaded() override;

  std::vector<Ref<ButtonGiftBehaviour>> buttonsGift;
  std::vector<Ref<QuestItemBehaviour>> questItems;
  Ref<ModalReplaceQuestBehaviour> modalReplaceQuest;
  Ref<Node> noQuests;
  PopUp popUp{*this, {.hideSound = ""}};
};

}  // namespace Corvana::Casual
