#pragma once

#include "characters/CarouselMenuManager.h"
#include "characters/PlayerNpcMatches.h"
#include "dating/cards/NpcSale.h"
#include "engine/motion/Animator.h"
#include "engine/motion/ClipPlayer.h"
#include "engine/text/Label.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Image.h"
#include "engine/ui/RecyclingList.h"
#include "foundation/StagioBaseComponent.h"
#include "menus/MenuPlaces.h"

namespace Corvana::Casual {

enum class NPCState { Unknown, AvailableForChat, UnlockedAfterLevelPassed, BuyWithHC, BuyWithRV, BuyWithIAP };

// The characters' tab as a carousel: one character large, with the one button that leads to her, over the endless strip
// of all. Hidden, it keeps its place. Until the first regular match it is the only tab, and teaches itself.
class CarouselMenuBehaviour : public StagioBaseComponent,
                              public ICarouselMenu,
                              public ITabScreen,
                              public DragHandler,
                              public IPlayerNpcMatchesObserver {
 public:
  void Show();
  void Hide() override;
  void ShowTab(bool) override { Show(); }
  void HideTab(bool) override { Hide(); }
  bool IsVisible() const { return shown; }

  // --- Who is shown
  void ShowNpc(int index, int scrollIndex, bool withScrollTo) override;
  const Npc* CurrentNPC() const override { return npc; }
  NPCState GetCurrentNPCState() const;
  void EnableZoomInNow();
  void RefreshIconBehaviours() override;
  void RefreshScrollElements();

  // --- Her button: CarouselActions.cpp
  void GoToNPCChat();
  void OnClickButtonBuyHC();
  void OnClickButtonBuyRV();
  void OnClickButtonBuyIAP();
  void OnInfoButtonClick();

  void Created();
  void Started() { StartSteplet(WaitForData()); }
  static void Describe(Binder& b);

 private:
  Steplet WaitForData();
  void Setup();
  Steplet DelayedShowNpc(int scrollIndex, bool withScrollTo);
  std::string PictureName() const;
  bool IsObscured() const;
  Steplet ShowInfoPanel();
  void StopInfoPanel();
  Steplet DelayedShowEvents();
  void ShowWhoIsMatched();
  void OnMatchesAreReady() override { OnMatchesChanged(); }
  void OnNewMatch(PlayerNpcMatch*) override { OnMatchesChanged(); }
  void OnMatchesChanged();

  // A finger on her picture moves the strip, too.
  void OnTouched(const Pointer& pointer) override { scroller->OnTouched(pointer); }
  void OnBeginDrag(const Pointer& pointer) override { scroller->OnBeginDrag(pointer); }
  void OnDrag(const Pointer& pointer) override { scroller->OnDrag(pointer); }
  void OnEndDrag(const Pointer& pointer) override { scroller->OnEndDrag(pointer); }
  void BeginSlide();
  void EndSlide();
  Steplet SnapWhenSlow();
  Steplet ShowTutorialOverlay();
  Steplet ShowTutorialHand();
  void HideTutorialOverlay();
  void HideTutorialHand();
  void Restart(StepletHandle& handle, Steplet steplet);

  bool IsMatched() const;
  bool TakesTap() const;
  void RefreshButtons();
  void OnVideoSeen(GirlRvInteractionType type, bool isLast);
  void CompleteBuyAction(const NpcWin& win);

  Ref<CanvasGroup> baseCanvasGroup;
  Ref<Animator> animator, mainImageAnimator, selectionFrameAnimator;
  Ref<Image> fullImage, selectionFrameImage, descriptionTimer;
  Colour selectionFrameNormalColor, selectionFrameVipColor;
  Ref<Label> standardTextName, textDescription;
  Ref<ClipPlayer> descriptionAnim;
  Ref<Node> descriptionPanel, infoButton, horizontalEventList, tutorialOverlayObject, tutorialHandObject;
  Ref<RecyclingList> scroller;
  Ref<Node> btnUnlock, btnChat, btnBuyHC, btnBuyRV, btnBuyIAP;
  Ref<Label> btnUnlockText, priceHCText, priceRVText, priceIAPText;
  Ref<class NpcRewardMarksBehaviour> bonusRow;

  NpcSale sale{{.onWon = [this](const NpcWin& win) { CompleteBuyAction(win); },
                .onVideoSeen = [this](GirlRvInteractionType type, bool isLast) { OnVideoSeen(type, isLast); }}};
  const Npc* npc = nullptr;
  int lastShownIndex = -1;
  bool shown = false;
  bool tutorialOverlayInProgress = false, tutorialOverlayWasShown = false;
  StepletHandle delayedShow, infoPanel, snap, tutorialOverlay, tutorialHand;
};

}  // namespace Corvana::Casual
