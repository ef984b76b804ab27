#pragma once

#include <deque>
#include <vector>

#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"
#include "quests/IQuestEventManagerObserver.h"
#include "quests/PlayerQuestEvent.h"

namespace Corvana::Casual {

// A quest that has gained progress: its bar fills up from what the player saw last.
class QuestProgressPanelItemBehavior : public StagioBaseComponent {
 public:
  void Show(const PlayerQuest& quest);
  Steplet ShowProgressUpdate(Ref<PlayerQuest> quest);
  static void Describe(Binder& b);

 private:
  void DrawProgress(float progress, int target);

  Ref<Animator> animator;
  Ref<Node> imageContainer;
  Ref<Label> textProgress;
  Ref<Image> fillProgress;
};

// Slides in over the home side when quests have gained progress: event after event, and row after row. Only then does
// the progress count as seen, and a reward as one to be claimed.
class QuestProgressPanelBehavior : public StagioBaseComponent, public IQuestEventManagerObserver {
 public:
  void StartShowProgress();  // all that is unseen, once no pop-up is open
  void Created();
  static void Describe(Binder& b);

 private:
  struct PlayerProgressInEvent {
    Ref<PlayerQuest> questWithProgress;
    Ref<PlayerQuestEvent> questEvent;
  };
  using Quests = std::vector<Ref<PlayerQuest>>;

  bool MayShow() const;  // nothing else is shown, here or in a pop-up

  void OnProgressChanged(PlayerQuest& quest, PlayerQuestEvent* event, double showDelay) override;
  void AddPendingProgress(PlayerQuest& quest, PlayerQuestEvent& event);
  Quests TakePendingOf(const PlayerQuestEvent& event);
  Ref<PlayerQuestEvent> NextPendingEvent();
  Steplet ShowNext();
  Steplet DelayedStartShowProgress(double delay, Ref<PlayerQuestEvent> event);
  Steplet Show(Ref<PlayerQuestEvent> event, Quests quests);  // and then what came meanwhile
  Steplet ShowRows(Ref<PlayerQuestEvent> event, Quests quests);

  Ref<Animator> animator;
  Ref<Image> image;
  Ref<Label> textTitle;
  std::vector<Ref<QuestProgressPanelItemBehavior>> questItems;

  std::deque<PlayerProgressInEvent> pendingPlayerQuests;
  bool isShowing = false;
};

}  // namespace Corvana::Casual
