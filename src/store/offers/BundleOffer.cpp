#include "store/offers/BundleOffer.h"

#include "characters/NpcCollection.h"
#include "characters/PlayerNpcMatches.h"
#include "data/database/DataAdapter.h"
#include "data/player/GameSparksPlayer.h"
#include "dating/cards/ScreenSwipeUIMatchBehaviour.h"
#include "foundation/Game.h"
#include "online/CountDownBehaviour.h"
#include "platform/ads/AdManager.h"
#include "platform/analytics/SingularHelper.h"
#include "store/offers/BundleEvent.h"
#include "wallet/refill/PurchaseEvents.h"
#include "wallet/refill/StoreButtons.h"

namespace Corvana::Casual {

namespace {

constexpr const char* kBundleKind = "bundle";
constexpr double kSecondsUntilTheMatchScreenShows = 0.3;

struct BundlePurchase {
  RemoteConfigBundleEvent event;
  std::string source;
  static void Describe(Binder& b);
};

void BundlePurchase::Describe(Binder& b) { FIELDS(BundlePurchase, event, source); }

void DeliverBundle(const Purchase& purchase) {
  const auto [bought, source] = FromJson<BundlePurchase>(purchase.contents);
  const RemoteConfigBundleEvent event = bought.AsPaid();
  Game& game = Game::Instance();
  PlayerNpcMatches& matches = *game.PlayerNpcMatches();
  if (!matches.IsReady()) throw GameError("the player's matches are not read yet");
  ScreenSwipeUIMatchBehaviour::Present({event.id, event.npc1, event.npc2, event.energyMinutes, event.hc});
  SingularHelper::LogInAppPurchaseLastBoughtProduct();
  FirebaseHelper::LogIAPBoughtEvent(event.iap, source, {.hc = event.hc, .energy = kEnergyOfAnOffer});

  // The event says who is in it, not the product: the matches let the store's next notification pass.
  matches.ignorePurchase = true;
  auto& onPurchaseCompleted = game.IAPEngine()->OnPurchaseCompleted;
  onPurchaseCompleted.Add(&matches, [&](const std::string&, const std::string&) {
    matches.ignorePurchase = false;
    onPurchaseCompleted.Remove(&matches);
  });
}

void ShowBundleNpc(int npcId, Image& picture, Label& name) {
  const Npc* npc = Game::Instance().NpcCollection()->GetNpc(npcId);
  name.Owner().Parent()->SetActive(npc);
  if (!npc) return;
  picture.ShowPicture(npc->GetSwipeTexture());
  name.text = FormatIndexed("<b>{0}</b>, <size=32>{1}</size>", npc->Name(), npc->Age());
}

// Answers whether only one of the two is there. She stands in the middle then.
bool PlaceBundlePortraits(Node& first, Node& second) {
  if (first.IsActive() == second.IsActive()) return false;
  const Vec2 middle = (first.GetBox()->place + second.GetBox()->place) * 0.5f;
  for (Node* portrait : {&first, &second}) portrait->SetPlace(middle);
  return true;
}

}  // namespace

COMPONENT(OfferChristmasBehavior)

void OfferChristmasBehavior::Describe(Binder& b) {
  FIELDS(OfferChristmasBehavior, eventCountdown, imageNpc1, imageNpc2, textNameNpc1, textNameNpc2, textRewardEnergy,
         textRewardHc, textPriceIap, noAds);
  OPTIONAL_FIELDS(OfferChristmasBehavior, textHint);
  OPERATIONS(OfferChristmasBehavior, OnClickButtonBuy);
}

void OfferChristmasBehavior::SetDelivery() { Game::Instance().IAPEngine()->SetDelivery(kBundleKind, DeliverBundle); }

void OfferChristmasBehavior::Show(std::function<void()> onPurchase, std::function<void()> onOfferExpired,
                                  std::string newPurchaseSource) {
  Game& game = Game::Instance();
  onPurchaseCallback = std::move(onPurchase);
  purchaseSource = std::move(newPurchaseSource);
  game.AdManager()->SetNoAdsLabelState(*noAds);
  const RemoteConfigBundleEvent event = game.bundleEvent->AsPaid();
  ShowBundleNpc(event.npc1, *imageNpc1, *textNameNpc1);
  ShowBundleNpc(event.npc2, *imageNpc2, *textNameNpc2);
  const bool isOne = PlaceBundlePortraits(*textNameNpc1->Owner().Parent(), *textNameNpc2->Owner().Parent());
  if (textHint) textHint->Say(isOne ? "bundleHintOne" : "bundleHint");
  textRewardEnergy->text = FormatIndexed("{0}m", event.energyMinutes);
  textRewardHc->text = std::to_string(event.hc);
  ShowStorePrice(*textPriceIap, event.iap);
  eventCountdown->Configure(event.end, std::move(onOfferExpired), true);
}

void OfferChristmasBehavior::OnClickButtonBuy() {
  Game& game = Game::Instance();
  const RemoteConfigBundleEvent& event = *game.bundleEvent;
  const auto delayedHide = [&game, callback = onPurchaseCallback] {
    game.StepletExecuter()->DelayedCallback(Seconds(kSecondsUntilTheMatchScreenShows), callback);
  };
  if (event.IsActive())
    BuyInStore({event.iap, kBundleKind, ToJson(BundlePurchase{event.AsPaid(), purchaseSource})}, delayedHide);
}

// --- The pop-up

COMPONENT(ModalChristmasOfferBehaviour)

void ModalChristmasOfferBehaviour::Describe(Binder& b) {
  OfferPopUp::Describe(b);
  b.Field("offer", &ModalChristmasOfferBehaviour::offerChristmasBehavior);
}

bool ModalChristmasOfferBehaviour::IsDue() {
  Game& game = Game::Instance();
  return OffersOpenByThemselves() && game.bundleEvent->IsActive() &&
         (game.LocalPlayer()->Level() > 1 || game.DataAdapter()->PlayerStore().CompletedTutorial(2));
}

void ModalChristmasOfferBehaviour::Show() {
  const RemoteConfigBundleEvent& event = *Game::Instance().bundleEvent;
  if (Open({"special_bundle", event.iap, FormatIndexed("npc{0}", event.npc1)}))
    offerChristmasBehavior->Show(HideWith(1), HideWith(0), "popup");
}

}  // namespace Corvana::Casual
