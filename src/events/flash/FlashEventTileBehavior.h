#pragma once

#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "events/flash/PlayerFlashEvent.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// The current milestone in one line: what to do, how far it is, and what it pays. After a level its bar fills, and then
// the reward is offered.
class FlashEventTileBehavior : public StagioBaseComponent {
 public:
  void Show(PlayerFlashEventQuest& event);
  void OnClickButton();

  void Created();
  static void Describe(Binder& b);

 private:
  PlayerQuest* CurrentMilestone() const;
  void Draw();
  void OnPostLevelUpdate();
  Steplet FillSection(int before, int now, int target);
  Steplet AnimateNumbers(int from, int to);

  Ref<Image> icon, rewardIcon, barFill;
  Ref<Label> rewardAmountText, progressText, targetText;
  Ref<Node> offline;

  Ref<PlayerFlashEventQuest> flashEvent;
  StepletHandle filling, counting;
};

// Where it stands on the home side. Without an event, or once all is claimed, there is nothing.
class FlashEventTilePlace : public StagioBaseComponent {
 public:
  void Created();
  static void Describe(Binder& b);

 private:
  void Refresh();

  Ref<FlashEventTileBehavior> tile;
};

}  // namespace Corvana::Casual
