#pragma once

#include <vector>

#include "engine/ui/ScrollView.h"
#include "foundation/ITabScreen.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// The shop's tab: one long list. Each visit fills it anew, and each section is there under its own condition.
class ScreenShopBehaviour : public StagioBaseComponent, public ITabScreen {
 public:
  void ShowTab(bool) override { Show(); }
  void HideTab(bool) override { Owner().SetActive(false); }

  void ResetScroll() override { scrollRect->SetVerticalPosition(1); }

  static void OpenStore();  // where it was left, or at the starter pack; who is there already comes to the gems

  void FillVideoOffers();  // with their sections; before the first visit too, for the tab's badge
  bool HasFreeVideo() const;

  void Created();
  static void Describe(Binder& b);

 private:
  void Show();
  void SnapToStarterPack();  // if it is on offer
  void SnapToGems();
  void FillEnergyOffers();
  void FillCoinOffers();
  void FillPacks();
  void FillStarterPack();
  void FillNoAdsOffer();
  void FillBundle();

  Ref<ScrollView> scrollRect;
  Ref<class ShopCustomOfferHandler> customOfferSection;
  Ref<class OfferStarterPackBehavior> offerStarterPackBehavior;
  Ref<Node> starterPackTop;  // with room for the awning over it
  Ref<class OfferChristmasBehavior> offerChristmasBehavior;
  Ref<class OfferNoAdsBehavior> offerNoAdsBehavior;
  std::vector<Ref<class ShopItemPackBehaviour>> packs;  // by ShopOfferPackType

  Ref<Node> gemSection, headerGemsNoAds;
  Ref<class BuyCoinsButtonsBehaviour> buyCoinsButtonsBehaviour, buyCoinsEventButtonsBehaviour;
  Ref<class OfferCoinsRVBehaviour> offerCoinsRvBehaviour;
  Ref<Node> buttonFreeCoins;

  Ref<Node> coinSection;
  Ref<class OfferSoftCurrencyRVBehaviour> offerSCRVBehaviour;
  std::vector<Ref<class SoftCurrencyOfferBehaviour>> scOffersBehaviours;  // more are copied from the first

  Ref<Node> energySection;
  Ref<class OfferEnergyRVBehaviour> offerEnergyRVBehaviour;
  std::vector<Ref<class EnergyOfferHC_SCBehaviour>> energyOffersHC_SCBehaviour;  // likewise
};

}  // namespace Corvana::Casual
