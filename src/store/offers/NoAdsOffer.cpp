#include "store/offers/NoAdsOffer.h"

#include "data/player/GameSparksPlayer.h"
#include "engine/assets/Library.h"
#include "engine/base/Preferences.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "platform/ads/AdManager.h"
#include "platform/analytics/SingularHelper.h"
#include "wallet/ScreenGiftOpenBehaviour.h"
#include "wallet/refill/PurchaseEvents.h"
#include "wallet/refill/StoreButtons.h"

namespace Corvana::Casual {

namespace {

constexpr const char* kNoAdsKind = "noAds";

struct NoAdsPurchase {
  NoAds offer;
  std::string source;
  static void Describe(Binder& b);
};

void NoAdsPurchase::Describe(Binder& b) { FIELDS(NoAdsPurchase, offer, source); }

// A booster of an unknown type is neither paid nor shown.
Crate CrateOfNoAds(const NoAds& offer) {
  return {.hardCurrency = offer.hc, .items = {{offer.boosterType, offer.boosterAmount}}, .hasNoAds = true};
}

void DeliverNoAds(const Purchase& purchase) {
  const auto [offer, source] = FromJson<NoAdsPurchase>(purchase.contents);
  Game& game = Game::Instance();
  game.Wallet()->Deliver(CrateOfNoAds(offer));
  FirebaseHelper::LogPlayerWalletEvent(offer.iap);
  FirebaseHelper::LogEarnVirtualCurrencyEvent(offer.hc, offer.iap, "hc");
  FirebaseHelper::LogIAPBoughtEvent(offer.iap, source, {.hc = offer.hc, .energy = kEnergyOfAnOffer});
}

}  // namespace

COMPONENT(OfferNoAdsBehavior)

void OfferNoAdsBehavior::Describe(Binder& b) {
  FIELDS(OfferNoAdsBehavior, background, textHC, textPrice, boosters);
  OPERATIONS(OfferNoAdsBehavior, OnClickButtonBuy);
}

void OfferNoAdsBehavior::SetDelivery() { Game::Instance().IAPEngine()->SetDelivery(kNoAdsKind, DeliverNoAds); }

void OfferNoAdsBehavior::Show(std::function<void()> onPurchase, std::string newSource) {
  onPurchaseCallback = std::move(onPurchase);
  source = std::move(newSource);
  offer = RemoteConfigNoAds().Current();
  if (const SpriteRef art = Library::Find<Sprite>(offer.art)) background->SetSprite(art);
  textHC->text = std::to_string(offer.hc);
  ShowStorePrice(*textPrice, offer.iap);
  int type = 0;
  for (const Ref<Node>& booster : boosters) {
    booster->SetActive(++type == offer.boosterType);
    booster->GetBelow<Label>()->text = std::to_string(offer.boosterAmount);
  }
}

void OfferNoAdsBehavior::OnClickButtonBuy() {
  const auto unpack = [crate = CrateOfNoAds(offer), callback = onPurchaseCallback, isInSight = IsStillInSight(*this)] {
    const Ref<ScreenGiftOpenBehaviour> gift = Game::Instance().Menu()->screenGiftOpenRemoveAds;
    if (gift && isInSight()) return gift->ShowGift(crate, callback);
    Game::Instance().IAPEngine()->TellOfIt();
    callback();
  };
  BuyInStore({offer.iap, kNoAdsKind, ToJson(NoAdsPurchase{offer, source})}, unpack);
}

// --- The pop-up

COMPONENT(ModalOfferNoAdsBehavior)

void ModalOfferNoAdsBehavior::Describe(Binder& b) {
  OfferPopUp::Describe(b);
  b.Field("offer", &ModalOfferNoAdsBehavior::offerNoAdsBehavior);
}

bool ModalOfferNoAdsBehavior::IsWorthOffering() {
  const AdManager& ads = *Game::Instance().AdManager();
  return ads.ShowNoAdsBanner() && ads.InterstitialStartLevelReached();
}

bool ModalOfferNoAdsBehavior::WasEverConsidered() { return Preferences::HasKey(KeyInterstitialsSinceModal); }

bool ModalOfferNoAdsBehavior::ShowIfNeeded() {
  if (!OffersOpenByThemselves() || !IsWorthOffering()) return false;
  const NoAds offer = RemoteConfigNoAds().Current();
  const int since = Preferences::GetInt(KeyInterstitialsSinceModal);
  const bool isDue = !WasEverConsidered() || (offer.repeat != 0 && since >= offer.repeat);
  Preferences::SetInt(KeyInterstitialsSinceModal, isDue ? 1 : since + 1);
  Preferences::Flush();
  if (!isDue) return false;

  Menu& menu = *Game::Instance().Menu();
  auto* modal = menu.MakeIfAbsent(menu.modalOfferNoAdsBehavior, {"home", "modalOfferRemoveAds", 1});
  if (!modal || !modal->Open({"no_ads", offer.iap})) return false;
  modal->popUp.style.afterwards = PopUp::Afterwards::Destroy;
  modal->offerNoAdsBehavior->Show(modal->HideWith(1), "popup");
  return true;
}

}  // namespace Corvana::Casual
