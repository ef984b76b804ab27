#pragma once

#include "dating/cards/NpcSale.h"
#include "dating/cards/SwipeCardBehaviour.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

// Offers one premium character, for gems or for videos: a random one when the game starts, or the one whom a story's
// continuation asks for.
class ScreenPremiumGirlPromoBehaviour : public StagioBaseComponent {
 public:
  bool ShowIfUnlockedByPlayer();  // answers whether it opened
  void Show(const Npc& npc);
  void Hide();

  void OnClickBuyHC() { sale.BuyHC(*swipeCard->Npc()); }
  void OnClickBuyRV() { sale.BuyRV(*swipeCard->Npc()); }
  static void Describe(Binder& b);

 private:
  void UpdateRVAmount();
  void OnVideoSeen();
  void CompleteMatch(const NpcWin& win);

  Ref<SwipeCardBehaviour> swipeCard;
  Ref<Node> btnBuyRV, btnBuyHC;
  Ref<Label> textPriceRV, textPriceHC;
  Ref<Animator> buttonRVAnimator;
  Ref<class TopBarBehaviour> topBar;

  PopUp popUp{*this, {.showSound = "sfx-vip-popup-appear"}};
  NpcSale sale{{.onWon = [this](const NpcWin& win) { CompleteMatch(win); },
                .onVideoSeen = [this](GirlRvInteractionType, bool) { OnVideoSeen(); },
                .offersGemsAtLevel0 = true}};
};

}  // namespace Corvana::Casual
