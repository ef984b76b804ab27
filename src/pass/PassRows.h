// The rows of the pass screen's list, and what can be pressed in them.
#pragma once

#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "engine/ui/RecyclingList.h"
#include "foundation/StagioBaseComponent.h"
#include "pass/SizzlePassManager.h"

namespace Corvana::Casual {

// One reward of a level: locked, waiting to be claimed, or claimed.
class SizzlePassRewardButtonBehaviour : public StagioBaseComponent {
 public:
  void Configure(SizzlePassSeasonPlayer& season, int newLevel);  // hidden where the level has no such reward
  void OnClickButton();
  static void Describe(Binder& b);

 private:
  PassTrack Track() const { return isSizzlePass ? PassTrack::Sizzle : PassTrack::Free; }
  void DrawReward(const SizzlePassReward& reward);
  void ShowClaimed(const SizzlePassReward& reward);

  bool isSizzlePass = false;
  Ref<Animator> animator;
  Ref<Image> icon;
  Ref<Label> amount;
  Ref<Node> lockedMark;
  int level = 0;
};

class SizzlePassSeasonMainRewardButtonBehaviour : public StagioBaseComponent {
 public:
  void Configure(const SizzlePassSeasonPlayer& season);
  void OnButtonClaimRewardPressed();
  static void Describe(Binder& b);

 private:
  Ref<Node> stateNeedToUnlockSizzlePass, stateNeedToPassLastLevel, stateClaimable, stateClaimed;
};

// Only on the level that is being filled.
class SizzlePassSkipLevelBehaviour : public StagioBaseComponent {
 public:
  void Configure(int newLevel, bool isBeingFilled);
  void OnButtonClicked();
  static void Describe(Binder& b);

 private:
  Ref<Node> coinVisual, gemVisual;
  Ref<Label> price;
  int level = 0;
};

// By its place in the list: the tracks' headers, a level, the main reward, or the room below that.
class SizzlePassSectionBehaviour : public StagioBaseComponent, public IScrollCell, public SizzlePassObserver {
 public:
  static constexpr int kRowsBesideLevels = 3;

  void ScrollCellIndex(int newIndex) override;
  void OnButtonActivateSizzlePassPressed();

  void Created() { ObserveThePass(); }
  void Update();  // hearts may land while the screen is open
  static void Describe(Binder& b);

 private:
  struct LevelRow {
    Ref<SizzlePassSkipLevelBehaviour> skipLevelButton;
    Ref<SizzlePassRewardButtonBehaviour> freeRewardButton, sizzleRewardButton;
    Ref<Node> separator, rankBarBottom, rankPassed, rankNotPassed, darkFree, darkSizzle, fillContentTop,
        fillContentBottom;
    Ref<Label> rankNotPassedText, progressText;

    static void Describe(Binder& b);
  };

  void ConfigureSection();
  void ConfigureLevel(SizzlePassSeasonPlayer& season, const SizzlePassLevel& level);
  void OnMovedToNextSizzlePassLevel() override { ConfigureSection(); }
  void OnUpdated() override { ConfigureSection(); }
  void OnSeasonLevelsFinished() override { ConfigureSection(); }

  Ref<Node> topHeadersHierarchy, levelHierarchy, mainRewardHierarchy, bottomEmptySpaceHierarchy;
  Ref<Node> topHeadersDarkSizzle, mainRewardDark;
  Ref<SizzlePassSeasonMainRewardButtonBehaviour> mainRewardButton;
  LevelRow levelRow;
  int index = 0;
};

}  // namespace Corvana::Casual
