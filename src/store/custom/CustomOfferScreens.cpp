#include "store/custom/CustomOfferScreens.h"

#include "foundation/Game.h"
#include "foundation/ItemCopies.h"
#include "store/custom/CustomOfferUI.h"
#include "store/custom/CustomOffersManager.h"

namespace Corvana::Casual {

COMPONENT(ModalCustomOffer)

void ModalCustomOffer::Describe(Binder& b) {
  FIELDS(ModalCustomOffer, offerUI);
  b.Operation("OnCloseButtonClick", &ModalCustomOffer::Hide);
}

void ModalCustomOffer::Show(const CustomOfferConfig& offer) {
  if (!popUp.Show([this] { Hide(); })) return;
  offerId = offer.id;
  offerUI->Setup(offer, popUp.WhileVisible([this] { Hide(); }), false);
  Game::Instance().CustomOffersManager()->onOfferBought.Add(this, [this](const std::string& id) {
    if (id == offerId) Hide();
  });
}

void ModalCustomOffer::Hide() {
  CustomOffersManager& manager = *Game::Instance().CustomOffersManager();
  if (popUp.Hide()) manager.SetOfferAsShown(offerId, !manager.WasBought(offerId));
}

COMPONENT(ShopCustomOfferHandler)

void ShopCustomOfferHandler::Describe(Binder& b) { FIELDS(ShopCustomOfferHandler, customOffers); }

void ShopCustomOfferHandler::Setup() {
  CustomOffersManager& manager = *Game::Instance().CustomOffersManager();
  const std::vector<CustomOfferConfig>& offers = manager.GetOffersToShow();
  Owner().SetActive(!offers.empty());
  ActivateItems(customOffers, offers.size());
  for (size_t i = 0; i < offers.size(); ++i) customOffers[i]->Setup(offers[i], nullptr, true);
  manager.onOfferBought.Add(this, [this](const std::string&) {
    if (Owner().IsActiveInHierarchy()) Setup();
  });
}

}  // namespace Corvana::Casual
