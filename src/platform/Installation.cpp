/*
 * Puts the adapters for logging, sound, languages, advertisements, analytics and purchases into
 * the slots of the Game. InstallIfEmpty leaves a slot alone that something has filled before; the
 * other slots get a recipe that says how to make the engine and, where needed, how to start or
 * update it. Closed advertisements and completed purchases are passed on to Segmentation, the
 * first through AdCounter, the second through CountPurchase.
 */
#include "platform/Installation.h"

#include "config/PerSegment.h"
#include "engine/base/Log.h"
#include "engine/ui/Button.h"
#include "foundation/AnalyticsFacts.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "foundation/adapters/IdleAdapters.h"
#include "platform/LocalizationEngine.h"
#include "platform/SoundGroupAudioEngine.h"
#include "platform/TextEngine.h"
#include "platform/ads/AdManager.h"
#include "platform/ads/IronSourceEngine.h"
#include "platform/analytics/FirebaseEngine.h"
#include "platform/analytics/FirebaseOfferPopupHelper.h"
#include "platform/analytics/SingularEngine.h"
#include "platform/consent/GoogleMobileAdsEngine.h"
#include "platform/links/GooglePlayReviewEngine.h"
#include "platform/social/FacebookEngine.h"
#include "platform/store/IAPEngine.h"

namespace Corvana::Casual {
namespace {

// Where the interface itself is given as the adapter, as with ILogEngine, it has to be a concrete
// class, since an object of it is made.
template <class Adapter, class Interface>
void InstallIfEmpty(Installed<Interface>& slot) {
  if (!slot()) slot.Install(std::make_shared<Adapter>());
}

// The player's segments go by advertisements and purchases, too.
struct AdCounter : IAdManagerObserver {
  void OnRewardedVideoAdClosed() override { Segmentation().OnAdClosed(); }
  void OnInterstitialAdClosed() override { Segmentation().OnAdClosed(); }
};

void CountPurchase(const std::string& productId, const std::string& transactionId) {
  const IAPEngine& store = *Game::Instance().IAPEngine();
  // Hands over two currencies: that of the product bought and that of one fixed pack, whichever
  // product it was.
  Segmentation().OnPurchaseCompleted(productId, transactionId, store.Product(productId).priceCurrency,
                                     store.Product(AppSettings::kProductIdSCPackBig).priceCurrency);
}

void InstallStore(Game& game) {
  game.IAPEngine.Install({.make = [] { return std::make_shared<IAPEngine>(); }, .update = &IAPEngine::Update});
  // The lines from here on use the store through its slot, so the recipe has to be in place first.
  game.Attach(*game.IAPEngine());
  game.IAPEngine()->OnPurchaseCompleted.Add(game.IAPEngine(), CountPurchase);
  // Asks the store anew at each call, so it follows later purchases, and gives nothing while the
  // store names no product.
  game.Owned<AnalyticsFacts>().lastBoughtProduct = [&game]() -> std::optional<std::string> {
    const auto& product = game.IAPEngine()->LastBoughtProduct();
    return product ? std::optional(product->id) : std::nullopt;
  };
}

}  // namespace

void InstallPlatform(Game& game) {
  InstallIfEmpty<ILogEngine>(game.LogEngine);
  InstallIfEmpty<SoundGroupAudioEngine>(game.AudioEngine);
  Button::SetSoundPlayer([](const std::string& sound) {
    // Button holds this player for itself, so a click can come while there is no Game; it then
    // makes no sound.
    if (Game::Exists()) Game::Instance().AudioEngine()->PlaySoundAndForget(sound);
  });
  game.FirebaseEngine.Install({.make = [] {  // on first use: by then the settings name the service
    return std::make_shared<FirebaseEngine>(
        std::make_unique<RemoteConfigClient>(AppSettings::Installed().remoteConfigURL));
  }});
  Log::Info("FirebaseEngine has been initialized");
  InstallIfEmpty<IMetricsEngine>(game.MetricsEngine);
  Log::Info("MetricsEngine has been initialized");
  InstallIfEmpty<LocalizationEngine>(game.LocalizationEngine);
  InstallIfEmpty<ITextEngine>(game.TextEngine);
  InstallIfEmpty<ILinkEngine>(game.LinkEngine);
  InstallIfEmpty<FacebookEngine>(game.FacebookEngine);
  InstallIfEmpty<ISharingEngine>(game.SharingEngine);
  InstallIfEmpty<IAttributionEngine>(game.AttributionEngine);
  InstallIfEmpty<IAdEngine>(game.AdEngine);
  // A recipe instead of InstallIfEmpty, which has no way to pass on an update method.
  game.IronSourceEngine.Install(
      {.make = [] { return std::make_shared<IronSourceEngine>(); }, .update = &IIronSourceEngine::Update});
  InstallIfEmpty<IAppTrackingTransparencyEngine>(game.AppTrackingTransparencyEngine);
  InstallIfEmpty<GooglePlayReviewEngine>(game.GooglePlayReviewEngine);
  game.GoogleMobileAdsEngine.Install(
      {.make = [] { return std::make_shared<GoogleMobileAdsEngine>(); }, .update = &IGoogleMobileAdsEngine::Update});
  InstallIfEmpty<SingularEngine>(game.SingularEngine);
  Log::Info("Engine initialization completed.");

  // The Game owns the counter, so it outlives this function and is there when the manager starts.
  game.AdManager.Install({.make = [] { return std::make_shared<AdManager>(); },
                          .start = [&game](AdManager& ads) { ads.Attach(game.Owned<AdCounter>()); }});
  InstallStore(game);
  game.FirebaseOfferPopupHelper.Install(
      {.make = [] { return std::make_shared<FirebaseOfferPopupHelper>(); }, .start = &FirebaseOfferPopupHelper::Load});
}

}  // namespace Corvana::Casual
