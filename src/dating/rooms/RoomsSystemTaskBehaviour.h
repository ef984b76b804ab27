// The small views that show room tasks outside the picture: in the task book, and in the chat.
#pragma once

#include "dating/rooms/RoomsSystemRoomVisualizer.h"
#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "engine/ui/Button.h"

namespace Corvana::Casual {

// A row of the task book. Its button starts the task, or leads back to the chat that unlocks it.
class RoomsSystemTaskBehaviour : public StagioBaseComponent {
 public:
  void Configure(int newTaskIndex, const RoomsSystemRoomVisualizer& room);
  void UpdateLocalizedText();
  void OnPerformTaskButtonClicked();

  void Created();
  static void Describe(Binder& b);

 private:
  bool IsUnlocked() const;

  Ref<Button> taskButton;
  Ref<Image> taskIcon;
  Ref<Label> taskDescription, taskPrice, taskDisabledText;
  Ref<Node> taskDisabled, priceIcon;
  SpriteRef taskDefaultSprite;
  Ref<class ScreenRoomsSystemBehaviour> screenRoomsSystem;
  int npcID = -1, taskIndex = -1;
  bool leadsToChat = false;
};

// One box for each task of a stage, and the stage's reward.
class RoomsSystemProgressBarBehaviour : public StagioBaseComponent {
 public:
  // All numbers are those of the stage.
  void Configure(int tasksCompletedCount, int lastTaskIndexUnlocked, int totalTasksCount, int bigPrize);
  static void Describe(Binder& b);

 private:
  struct Item {
    Ref<Node> boxClosed, boxOpened;
    Ref<Image> progress;  // towards the next box

    void Configure(bool isOpened, float fillAmount);
    static void Describe(Binder& b);
  };

  std::vector<Item> items;
  Ref<Label> bigPrizeText;
};

// The badge in the chat's header: how far it is to the next task in her room, and how many wait. It announces a new
// one.
class RoomsSystemProgressToNextGift : public StagioBaseComponent {
 public:
  void Configure(int newNpcID, bool attentionMode = false);  // hidden for a character without a room
  void OnButtonClicked();

  void Created();
  void Update();
  static void Describe(Binder& b);

 private:
  Steplet AnnounceTask(int unlockedNpcID);
  Steplet SetProgressTarget(int npc, float target);
  Steplet DrawAttention();

  Ref<Node> root, progressRing, lightingRays, notification, boxForPendingTasks, boxForNoPendingTasks, goButton,
      taskAvailableText;
  Ref<Image> fillProgress;
  Ref<Label> notificationText;
  float targetProgress = 0;
  int npcID = -1;
  StepletHandle attention;
};

}  // namespace Corvana::Casual
