#pragma once

#include <functional>
#include <string>

#include "foundation/PopUp.h"

namespace Corvana::Casual {

// Whether offers open unasked. Scenarios about other things play without them.
bool& OffersOpenByThemselves();

// What the pop-ups of the offers share: analytics hears of each opening, and of its one closing.
class OfferPopUp : public StagioBaseComponent {
 public:
  void Hide(int amountBought);
  void OnClickButtonClose() { Hide(0); }
  static void Describe(Binder& b);

 protected:
  struct Showing {
    std::string source, offerShown = {}, vipGirl = {};
    int lastLevelFinished = -1;
    std::function<void()> onClosed = nullptr;  // however it was closed
  };

  bool Open(Showing newShowing);  // false if it is open already
  auto HideWith(int amountBought) {
    return popUp.WhileVisible([this, amountBought] { Hide(amountBought); });
  }

  PopUp popUp{*this, {.showSound = "sfx-vip-popup-appear", .afterwards = PopUp::Afterwards::Deactivate}};

 private:
  virtual int CountToLog(int amountBought) const { return amountBought; }

  Showing showing;
};

}  // namespace Corvana::Casual
