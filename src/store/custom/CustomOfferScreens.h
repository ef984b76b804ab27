// The two places where custom offers are shown.
#pragma once

#include <string>
#include <vector>

#include "config/RemoteConfigCustomOffers.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

class CustomOfferUI;

// It closes by itself when its offer is claimed, or the window has run out.
class ModalCustomOffer : public StagioBaseComponent {
 public:
  void Show(const CustomOfferConfig& offer);
  void Hide();
  static void Describe(Binder& b);

 private:
  Ref<CustomOfferUI> offerUI;
  std::string offerId;
  PopUp popUp{*this, {.isAnnounced = false, .afterwards = PopUp::Afterwards::Deactivate}};
};

// The shop's section: a view for each active offer.
class ShopCustomOfferHandler : public StagioBaseComponent {
 public:
  void Setup();
  void HideAll() { Owner().SetActive(false); }
  static void Describe(Binder& b);

 private:
  std::vector<Ref<CustomOfferUI>> customOffers;  // more are copied from the first
};

}  // namespace Corvana::Casual
