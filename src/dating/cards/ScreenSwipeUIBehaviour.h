#pragma once

#include "characters/PlayerNpcMatches.h"
#include "dating/cards/NpcSale.h"
#include "dating/cards/SwipeStackBehaviour.h"
#include "foundation/ITabScreen.h"

namespace Corvana::Casual {

// Carried by what announces that the premium tab has opened. It registers with the swipe screen while it is up; the
// next showing of that screen pays its reward and hides it.
class IPremiumTabOverlay {
 public:
  virtual ~IPremiumTabOverlay() = default;
  virtual Vec3 RewardPosition() const = 0;
  virtual void Hide() = 0;
};

// The characters' tab without the carousel: the regular and the premium deck, card by card. Left passes; right likes,
// or buys. A new player sees nothing but this screen until the first match.
class ScreenSwipeUIBehaviour : public StagioBaseComponent,
                               public ITabScreen,
                               public IPlayerNpcDeckObserver,
                               public IPlayerNpcMatchesObserver {
 public:
  Ref<IPremiumTabOverlay> premiumTabOverlay;

  void Show();
  void ShowOnboarding();
  void Hide();
  void ShowTab(bool) override { Show(); }
  void HideTab(bool) override { Hide(); }
  void LoadInitialSwipeCardState();  // the deck of the shown tab begins again

  void OnClickButtonLike();
  void OnClickButtonDislike();
  void OnClickButtonBuyHC();
  void OnClickButtonBuyRV();
  void OnClickButtonOK();
  void OnClickTabRegular() { OnClickTab(false); }
  void OnClickTabPremium() { OnClickTab(true); }

  void Created();
  void Update();
  static void Describe(Binder& b);

 private:
  enum class Offer { Nothing, Like, Gems, Videos };  // what the right side means for the current card

  PlayerNpcDeck& CurrentDeck() const;
  SwipeStackBehaviour& CurrentCards() const { return isVip ? *cardsPremium : *cardsRegular; }
  const Npc* CurrentNpc() const;  // none on the locked tab, too
  bool IsPremiumGirlsUnlocked() const;
  Offer CurrentOffer() const;

  void OnDeckIsReady() override { Draw(); }
  void OnDeckVipIsReady() override { Draw(); }
  void OnMatchesAreReady() override;
  void Draw();
  void UpdateButtons();
  void UpdateBadgeBlue();
  void PositionSwipeUI();
  void ClaimUnlockPremiumGirlsReward();

  void OnClickTab(bool premium);
  bool TakesTap(std::string_view sound);
  void OnSwiped(bool toTheRight);
  void CompleteDislikeAction();
  void CompleteLikeAction();
  void OnWon(const NpcWin& win);
  void Celebrate(const NpcWin& win);
  void OnVideoSeen();
  void PostLikeOrDislikeAction();
  void StartHint();
  void StopHint();

  Ref<Animator> animator, buttonRVAnimator;
  Ref<Node> table, tabPlace, welcomePlace;
  Ref<SwipeStackBehaviour> cardsRegular, cardsPremium;
  Ref<Node> buttonLike, buttonDislike, buttonOK, buttonBuyRV, buttonBuyHC;
  Ref<Node> tabRegular, tabPremium;  // what shows that it is the chosen one
  Ref<Node> noGirlsAvailable, noPremiumGirlsAvailable, badgeBlue, lockedPremiumGirls;
  Ref<Label> textPriceRV, textPriceHC, textBadgeBlue, textPremiumUnlockEnergy, textPremiumGirlsUnlockBalloon;

  NpcSale sale{{.onWon = [this](const NpcWin& win) { OnWon(win); },
                .onVideoSeen = [this](GirlRvInteractionType, bool) { OnVideoSeen(); }}};
  bool isVip = false;  // the shown tab
  bool hasBeenDrawn = false;
  bool cardHasFlown = false;  // the purchase was asked for by a swipe, and needs no second flight
  int unlockLevel = 0;
  double timeStampSinceInteraction = 0;
  bool swipeAnimationIsPlaying = false, swipeAnimationHasStartedOnce = false;
};

}  // namespace Corvana::Casual
