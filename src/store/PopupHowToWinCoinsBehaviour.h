#pragma once

#include <vector>

#include "foundation/PopUp.h"

namespace Corvana::Casual {

// For a player who is short of coins: packs, a video, or the hint that levels pay them.
class PopupHowToWinCoinsBehaviour : public StagioBaseComponent {
 public:
  static void Open();  // at home

  void OnClickButtonPlay();
  void OnClickButtonClose() { popUp.Hide(); }
  static void Describe(Binder& b);

 private:
  void Show();
  void SetSoftCurrencyOffers(const class RemoteConfigSoftCurrencyOffers& config);

  Ref<class ButtonAddSoftCurrencyBehaviour> counter;
  Ref<Node> playLevel, playButton;
  Ref<class OfferSoftCurrencyRVBehaviour> rvOffer;
  std::vector<Ref<class SoftCurrencyOfferBehaviour>> scOffers;
  PopUp popUp{*this, {.showSound = "", .hideSound = ""}};
};

}  // namespace Corvana::Casual
