#include "platform/Installation.h"

#include "engine/base/Log.h"
#include "engine/ui/Button.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "foundation/adapters/IFacebookEngine.h"
#include "foundation/adapters/IdleAdapters.h"
#include "platform/LocalizationEngine.h"
#include "platform/SoundGroupAudioEngine.h"
#include "platform/TextEngine.h"
#include "platform/analytics/FirebaseEngine.h"
#include "platform/analytics/FirebaseOfferPopupHelper.h"
#include "platform/analytics/SingularEngine.h"
#include "platform/links/GooglePlayReviewEngine.h"

namespace Corvana::Casual {
namespace {

template <class Adapter, class Interface>
void InstallIfEmpty(Installed<Interface>& slot) {
  if (!slot()) slot.Install(std::make_shared<Adapter>());
}

}  // namespace

void InstallPlatform(Game& game) {
  InstallIfEmpty<ILogEngine>(game.LogEngine);
  InstallIfEmpty<SoundGroupAudioEngine>(game.AudioEngine);
  Button::SetSoundPlayer([](const std::string& sound) { Game::Instance().AudioEngine()->PlaySoundAndForget(sound); });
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
  InstallIfEmpty<IFacebookEngine>(game.FacebookEngine);
  InstallIfEmpty<ISharingEngine>(game.SharingEngine);
  InstallIfEmpty<IAttributionEngine>(game.AttributionEngine);
  InstallIfEmpty<IAdEngine>(game.AdEngine);
  InstallIfEmpty<IAppTrackingTransparencyEngine>(game.AppTrackingTransparencyEngine);
  InstallIfEmpty<GooglePlayReviewEngine>(game.GooglePlayReviewEngine);
  InstallIfEmpty<SingularEngine>(game.SingularEngine);
  Log::Info("Engine initialization completed.");

  game.FirebaseOfferPopupHelper.Install(
      {.make = [] { return std::make_shared<FirebaseOfferPopupHelper>(); }, .start = &FirebaseOfferPopupHelper::Load});
}

}  // namespace Corvana::Casual
