#pragma once

#include "characters/PlayerNpcDeck.h"
#include "engine/motion/Animator.h"
#include "engine/text/Label.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Image.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// A character's card, the partial <npc-card/>: on the swipe screen, in the promotion, and on the locked premium tab.
class SwipeCardBehaviour : public StagioBaseComponent {
 public:
  void Show(const PlayerNpcDeckItem& deckItem);
  void Hide() { Owner().SetActive(false); }
  void HideIsNewLabel() { isNew->SetActive(false); }
  const class Npc* Npc() const { return npc; }  // none before the first showing

  // --- In the player's hand
  void Lift(bool toTheRight);  // with its shadow, and the stamp of that side
  void LayDown();
  void ShowHint();
  void HideHint();

  void Created();
  static void Describe(Binder& b);

 private:
  std::string PictureName() const;
  void ShowTag();

  Ref<Animator> animator, overlayAnimator;
  Ref<Image> imageProfile;
  Ref<Label> textName, textDescription;
  Ref<Node> isNew, iconNoAds, premiumLook;
  Ref<CanvasGroup> overlayLikeCanvasGroup, overlayDislikeCanvasGroup;
  Ref<class NpcRewardMarksBehaviour> rewardMarks;

  const class Npc* npc = nullptr;
  bool shadowIsVisible = false;
};

// The first cards of the premium deck as a fan, which shows what the locked tab holds.
class PromoSwipeCardsStackBehaviour : public StagioBaseComponent, public IPlayerNpcDeckObserver {
 public:
  void Created();
  void Enabled() { Draw(); }
  static void Describe(Binder& b);

 private:
  void OnDeckVipIsReady() override { Draw(); }
  void Draw();

  std::vector<Ref<SwipeCardBehaviour>> promoSwipeCards;
};

}  // namespace Corvana::Casual
