#include "quests/ui/QuestItemBehavior.h"

#include "engine/base/Text.h"
#include "foundation/Game.h"
#include "platform/ads/AdManager.h"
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
  // A sync may redraw it below the clip that the panel has asked for, which pays for this quest all the same.
  if (!Game::Instance().AdManager()->ClipIsUnderWay()) rvPanel->Recycle();
  buttonClaimReward->Show(event, quest, rvPanel.Get(),
                          [this] { animator->PlayFromStart("TransitionToCompleted_Claimed"); });
  const State state = quest.QuestState();
  animator->Play(state == State::InProgress  ? "Default"
                 : state == State::Completed ? "Completed_Unclaimed"
                                             : "Completed_Claimed");
}

}  // namespace Corvana::Casual
