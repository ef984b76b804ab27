#pragma once

#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "quests/ui/ButtonClaimRewardBehavior.h"

namespace Corvana::Casual {

// A quest in the event's list: what it asks for, how far it is, and its reward.
class QuestItemBehavior : public StagioBaseComponent {
 public:
  void Show(PlayerQuestEvent& event, PlayerQuest& quest);
  Vec3 ClaimButtonPosition() const { return buttonClaimReward->Owner().WorldPosition(); }
  static void Describe(Binder& b);

 private:
  Ref<Animator> animator;
  Ref<Image> fillProgress;
  Ref<Label> textProgress, textDescription;
  Ref<Node> image;
  Ref<ButtonClaimRewardBehavior> buttonClaimReward;
  Ref<RvPanelBehavior> rvPanel;
};

}  // namespace Corvana::Casual
