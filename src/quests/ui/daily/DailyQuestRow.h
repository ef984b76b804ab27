#pragma once

#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"
#include "quests/daily/BackupPlayerQuests.h"

namespace Corvana::Casual {

// What stands in the place of a collected daily quest until midnight brings the next one.
class QuestItemEmptyBehaviour : public StagioBaseComponent {
 public:
  void Visible() { Begin("Default"); }
  void Show() { Begin("Appear"); }
  void Hide();

  void Update();
  static void Describe(Binder& b);

 private:
  void Begin(const char* state);

  Ref<Animator> animator;
  Ref<Label> textAvailable;
};

// One of the three daily quests: in their pop-up, or on the home side's strip, where it only shows its progress.
class QuestItemBehaviour : public StagioBaseComponent {
 public:
  void Configure(BackupPlayerQuest& quest, class ModalQuestsBehaviour* newModalQuests);
  void ShowProgressAnimation(double delay) { StartSteplet(DelayedShowProgessAnimation(delay)); }
  void ReplacePlayerQuest(BackupPlayerQuest& quest) { StartSteplet(ReplacePlayerQuestRoutine(&quest)); }
  const Ref<BackupPlayerQuest>& PlayerQuest() const { return backupPlayerQuest; }

  void OnClickButtonReplace();
  void OnClickButtonCollect();
  static void Describe(Binder& b);

 private:
  void UpdateProgressBar(int progress);
  void Play(const std::string& state);  // that of a quest with a bar, or the one without
  Steplet DelayedShowProgessAnimation(double delay);
  Steplet ReplacePlayerQuestRoutine(Ref<BackupPlayerQuest> quest);

  Ref<Animator> animator, toolTipReplaceQuestAnimator;
  Ref<Image> image, gaugeFill;
  Ref<Node> activeQuest, guage, coins, crate, buttonReplace;
  Ref<Label> textDescription, textAmount;
  Ref<QuestItemEmptyBehaviour> questItemEmpty;

  Ref<BackupPlayerQuest> backupPlayerQuest;
  bool hasProgressBar = false;
  Ref<ModalQuestsBehaviour> modalQuests;
};

}  // namespace Corvana::Casual
