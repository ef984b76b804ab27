// The daily quests on the home side: the button that opens them, and a strip of those that a level has moved on.
#pragma once

#include <vector>

#include "foundation/PopUp.h"
#include "quests/daily/QuestManager.h"
#include "quests/ui/daily/DailyQuestRow.h"

namespace Corvana::Casual {

class ButtonQuestsBehaviour : public StagioBaseComponent, public IQuestManagerObserver {
 public:
  void Draw(int newCollectableCount);
  void IncreaseCollectableCount() { ShowCount(collectableCount + 1); }
  void DecreaseCollectableCount() { ShowCount(collectableCount - 1); }
  void AttractAttentionIfDue();
  void OnClickButton();

  void Created();
  void Enabled();
  static void Describe(Binder& b);

 private:
  void ShowCount(int count);
  Steplet DelayedAnimation();
  void OnPlayerQuestsDownloaded() override { Enabled(); }
  void OnCollectableCountChanged(int count) override { Draw(count); }

  Ref<Animator> animator;
  Ref<Label> textBadge;
  Ref<Node> badge;
  int collectableCount = 0;
};

class QuestsOnHomeBehaviour : public StagioBaseComponent {
 public:
  void Show();  // after a level
  static void Describe(Binder& b);

 private:
  Steplet DelayedShowAndHide(size_t count);
  static bool TakeRatingRequest();
  static void ShowRatingModal();

  Ref<Animator> animator;
  std::vector<Ref<QuestItemBehaviour>> questItems;
  PopUp lock{*this, PopUpStyle::Lock()};
};

}  // namespace Corvana::Casual
