#pragma once

#include <functional>
#include <vector>

#include "foundation/PopUp.h"

namespace Corvana::Casual {

// For a player who is short of coins: packs, a video, or the hint that levels pay them.
class PopupHowToWinCoinsBehaviour : public StagioBaseComponent {
 public:
  // At home. Whoever opens it over a screen of their own says how to leave that when the player goes to play a level.
  static void Open(std::function<void()> leaveForLevel = nullptr);

  void OnClickButtonPlay();
  void OnClickButtonClose() { popUp.Hide(); }
  static void Describe(Binder& b);

 private:
  void Show(std::function<void()> newLeaveForLevel);
  void SetCoinOffers(const class RemoteConfigSoftCurrencyOffers& config);

  Ref<class ButtonAddSoftCurrencyBehaviour> counter;
  Ref<Node> playLevel;
  Ref<class OfferSoftCurrencyRVBehaviour> rvOffer;
  std::vector<Ref<class SoftCurrencyOfferBehaviour>> scOffers;
  std::function<void()> leaveForLevel;
  PopUp popUp{*this, {.showSound = "", .hideSound = ""}};
};

}  // namespace Corvana::Casual
