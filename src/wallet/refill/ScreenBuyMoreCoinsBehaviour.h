#pragma once

#include <functional>
#include <string>

#include "foundation/PopUp.h"

namespace Corvana::Casual {

// For a player who is short of gems: the day's free ones, and the six packs.
class ScreenBuyMoreCoinsBehaviour : public StagioBaseComponent {
 public:
  // Calls `pay` at once if the player has the gems; else after this screen, if they are enough by then, and `onGaveUp`
  // if not. Much may have happened meanwhile: `pay` first asks whether the thing is still for sale. A player who
  // taps again while the screen fades pays with that tap, and the first request is given up.
  static void WhenAffordable(int gems, const std::string& source, std::function<void()> pay,
                             std::function<void()> onGaveUp = nullptr);

  // The source names where the player ran short: "buy_gems_chat". The callback comes once, after the screen has closed,
  // whether something was bought or not. While the screen is open, a second request is dropped with its callback.
  static void Open(const std::string& source, bool showNotEnoughCoinsText, std::function<void()> callback,
                   bool showBackground);

  void OnClickButtonBack();
  static void Describe(Binder& b);

 private:
  void Show(const std::string& newSource, bool showNotEnoughCoinsText, std::function<void()> newCallback,
            bool showBackground);
  void Hide(int amountBought);

  Ref<Node> notEnoughGemsText, normalText, background, noAdsLabel, unreachable;
  Ref<class OfferCoinsRVBehaviour> video;
  Ref<class BuyCoinsButtonsBehaviour> buyCoinsButtons, buyCoinsButtonsOfEvent;
  std::string source;
  std::function<void()> callback;
  PopUp popUp{*this, {.showSound = "", .hideSound = "", .hideSeconds = 0.33}};
};

}  // namespace Corvana::Casual
