#include "store/offers/OfferPopUp.h"

#include "foundation/Game.h"
#include "platform/analytics/FirebaseHelper.h"

namespace Corvana::Casual {

bool& OffersOpenByThemselves() {
  struct Switch {
    bool isOn = true;
  };
  return Game::Instance().Owned<Switch>().isOn;
}

void OfferPopUp::Describe(Binder& b) { OPERATIONS(OfferPopUp, OnClickButtonClose); }

bool OfferPopUp::Open(Showing newShowing) {
  if (!popUp.Show([this] { Hide(0); })) return false;
  showing = std::move(newShowing);
  FirebaseHelper::LogOfferPopupEvent(showing.source, showing.offerShown, showing.vipGirl, showing.lastLevelFinished);
  return true;
}

void OfferPopUp::Hide(int amountBought) {
  if (!popUp.IsVisible()) return;
  const Showing ended = std::exchange(showing, {});
  FirebaseHelper::LogOfferPopupCloseEvent(ended.source, ended.offerShown, CountToLog(amountBought), ended.vipGirl,
                                          ended.lastLevelFinished);
  popUp.Hide();
  if (ended.onClosed) ended.onClosed();
}

}  // namespace Corvana::Casual
