#include "quests/ui/QuestItemBehavior.h"

#include "engine/base/Text.h"
#include "quests/ui/QuestUIData.h"

namespace Corvana::Casual {

COMPONENT(QuestItemBehavior)

void QuestItemBehavior::Describe(Binder& b) {
  FIELDS(QuestItemBehavior, animator, fillProgress, textProgress, textDescription, image, buttonClaimReward, rvPanel);
}

void QuestItemBehavior::Show(PlayerQuestEvent& event, PlayerQuest& quest) {
  using State = PlayerQuest::State;
  textProgress->text = FormatIndexed("{0}/{1}", quest.Progress(), quest.quest.target);
  fillProgress->fillAmount = quest.PercentageCompleted();
  if (const auto data = QuestUIData::Of(quest.quest)) {
    textDescription->text = data->description;
    data->ShowImageIn(*image);
  }
  rvPanel->Recycle();
  buttonClaimReward->Show(event, quest, rvPanel.Get(),
                          [this] { animator->PlayFromStart("TransitionToCompleted_Claimed"); });
  const State state = quest.QuestState();
  animator->Play(state == State::InProgress  ? "Default"
                 : state == State::Completed ? "Completed_Unclaimed"
                                             : "Completed_Claimed");
}

}  // namespace Corvana::Casual
