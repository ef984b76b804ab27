#pragma once

#include <vector>

#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/RecyclingList.h"
#include "events/EventRewards.h"
#include "events/treasure/SizzleTreasureManager.h"
#include "foundation/PopUp.h"
#include "online/CountDownBehaviour.h"

namespace Corvana::Casual {

// One offer of the chain. In a looping chain its position in the list is the number of claims before it.
class SizzleTreasureItemBehaviour : public StagioBaseComponent, public IScrollCell {
 public:
  void ScrollCellIndex(int newPosition) override;
  void OnClaimButtonClick();
  std::vector<Vec3> ShowAsClaimed();  // answers where its rewards lie

  // When it has become the next one it shakes, and its lock springs open. Its animation calls these.
  void OnUnlock();
  void OnUnlockEnd();

  void Enabled();
  static void Describe(Binder& b);

 private:
  void Setup();
  void SetClaimButtonStatus();
  static RewardSlot& LayOut(RewardSlot& one, size_t index, size_t count);
  void OnEndClaim();
  bool IsNext() const;
  bool IsClaimed() const;

  std::vector<RewardSlot> slots;
  Ref<Node> rvIcon, claimedMark;
  Ref<Button> claimButton;
  Ref<Label> buttonText;
  Ref<Image> background;
  Ref<Animator> animator;
  int position = 0;
};

// The treasure's pop-up. After a claim the rewards fly off one by one and the chain moves on; until then it stays open.
class ModalSizzleTreasure : public StagioBaseComponent {
 public:
  void Show();
  void OnCloseButtonClick();
  void OnInfoButtonClick() { infoScreen->SetActive(true); }
  void OnCloseInfoButtonClick() { infoScreen->SetActive(false); }
  static void Describe(Binder& b);

 private:
  static constexpr int kItemsOnScreen = 3;

  void SetNoConnection(bool enable);
  void Setup();
  void CheckDescription();
  int FirstCellInSight() const;
  void OnClaim(const SizzleTreasureClaim& claim);
  Steplet DelayedClaim(SizzleTreasureClaim claim, std::vector<Vec3> places);
  Steplet DelayedClaimRewards();

  Ref<IScroll> scroller;
  Ref<CountDownBehaviour> countdownTimer;
  Ref<Button> closeButton;
  Ref<Image> eventImage;
  Ref<Label> eventTitle, description;
  Ref<Node> topSection, content, noConnectionPanel, infoScreen;
  bool isClaiming = false, isScrolling = false;
  PopUp popUp{*this, {.isAnnounced = false, .hideSound = "", .afterwards = PopUp::Afterwards::Deactivate}};
};

}  // namespace Corvana::Casual
