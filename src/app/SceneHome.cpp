#include "app/SceneHome.h"

#include <algorithm>

#include "config/SegmentationManager.h"
#include "engine/assets/Resources.h"
#include "engine/base/Device.h"
#include "engine/base/Preferences.h"
#include "engine/base/RetriedSave.h"
#include "foundation/AppSettings.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/CanvasUtil.h"
#include "foundation/Game.h"
#include "foundation/Glogger.h"
#include "foundation/Loading.h"
#include "foundation/ModalMessageBehaviour.h"
#include "foundation/adapters/IdleAdapters.h"
#include "level/play/LevelPlay.h"
#include "menus/ScreenSplashBehaviour.h"
#include "online/GuardianBehaviour.h"
#include "online/InternetConnectionCheckerBehavior.h"
#include "online/SecureTime.h"
#include "online/StateSyncData.h"
#include "online/cache/NKCache.h"
#include "platform/ads/AdManager.h"
#include "platform/consent/GoogleMobileAdsEngine.h"
#include "platform/consent/ModalDialogPrivacyPolicyUpdatedBehaviour.h"
#include "wallet/ScreenOutOfLivesBehaviour.h"

namespace Corvana::Casual {

COMPONENT(SceneHome)

namespace {

void ShowSplash();

void PlayNextLevel() {
  if (!ScreenOutOfLivesBehaviour::MayPlay()) return ScreenOutOfLivesBehaviour::Open(ShowSplash);
  Game::Instance().LevelPlay()->Initialize(GameSparksChallenge::ForNextLevel());
}

void OfferToReadAgain(const std::string& bundle, const std::string&) {
  ModalMessageBehaviour::Open("bundleMissing", "tryAgain",
                              [bundle] { AssetBundleManager::LoadAssetBundleAsync(bundle); });
}

void ShowSplash() {
  Game::Instance().SegmentationManager()->Start();
  auto& splash = *CanvasUtil::InstantiateSceneNode(AssetBundleManager::LoadAsset<Template>("global", "screenSplash"), 2)
                      .Get<ScreenSplashBehaviour>();
  splash.SetOnGone(PlayNextLevel);
  splash.Show();
  Game::Instance().AdManager()->Init();
  if (ModalDialogPrivacyPolicyUpdatedBehaviour::PrivacyPolicyUpdateMustBeConfirmed()) {
    ModalDialogPrivacyPolicyUpdatedBehaviour::Show();
  }
}

// In the place of the menu's loading, until there is a menu.
class StateLoadSplash : public IState {
 public:
  void UpdateState(IStateMachine& stateMachine) override {
    Game& game = Game::Instance();
    if (!game.NakamaCache()->IsReady()) return;  // nobody plays on a profile that the first sync may still replace
    if (!AssetBundleManager::IsReady("global")) {
      if (!std::exchange(showsGauge, true)) game.Loading()->EnableGauge();
      return game.Loading()->SetPercentage(AssetBundleManager::AssetBundleDownloadProgress("global"));
    }
    if (game.Guardian()->MenuIsBlocked()) return;
    stateMachine.ChangeState(nullptr);
    if (IAudioEngine* audio = game.AudioEngine()) audio->LoadAudioClips("audio/global", "global");
    game.LevelPlay()->Loader().goToMenu = ShowSplash;
    ShowSplash();
    game.Loading()->Hide();
    AssetBundleManager::LoadAssetBundleAsync("ingame");  // comes while the player looks at the splash screen
  }

 private:
  bool showsGauge = false;
};

}  // namespace

void SceneHome::Started() { StartSteplet(StartUp()); }
void SceneHome::Update() { Game::Instance().Update(); }
void SceneHome::FixedUpdate() { Game::Instance().FixedUpdate(); }

void SceneHome::Destroyed() {
  if (Game::Exists()) Game::Instance().Loading.Install(nullptr);
}

void SceneHome::FitScreen() {
  Game& game = Game::Instance();
  game.AssetSelecter().ConfigureAssetSize();
  Resources::Open(game.AssetSelecter().ActiveAssetSize().name);
  game.CameraUtil().SetCanvas(CanvasUtil::RefreshCanvas());
  game.CameraUtil().ConfigureCamera();
}

Steplet SceneHome::StartUp() {
  Game& game = Game::Instance();
  Glogger::SetUIlogEnabled(false);
  SecureTime::InitializeTime();
  game.InternetConnectionCheckerBehavior()->CheckInternetConnection();
  FitScreen();
  ChooseLanguage();
  const auto loading = std::make_shared<Loading>(true);
  game.Loading.Install(loading);
  loading->ShowInstantly();
  loading->EnableGauge();

  AssetBundleManager::SetOnFailed(OfferToReadAgain);
  StartSteplet(TellOnceOfFailedSaves());
  co_await Initialize();
  AssetBundleManager::LoadAssetBundleAsync("global");
  AppSettings::Current().metricsEngineEnabled = false;  // until the player has consented
  game.FirebaseEngine()->Initialize(false);
  AdSettings::SetDataProcessingOptions({});
  game.LinkEngine()->InitSession(nullptr);
  game.AttributionEngine()->Connect(AppSettings::Installed().attributionApiKey);
  if (game.Guardian()->UpgradeIsRequired()) {  // by the last run's configuration, which this run's may take back
    co_await Until([&game] { return game.FirebaseEngine()->FetchCompleted(); });
    if (game.Guardian()->UpgradeIsRequired()) co_return;
  }
  game.StateMachine().ChangeState(std::make_shared<StateSyncData>(std::make_shared<StateLoadSplash>()));
}

Steplet SceneHome::TellOnceOfFailedSaves() {
  co_await Until(RetriedSave::AnyIsFailing);
  ModalMessageBehaviour::Open("cantSave", "ok");
}

// The phone's language, once; from then on, and if the player was faster, what the player chose last.
void SceneHome::ChooseLanguage() {
  constexpr std::string_view kFollowedPhone = "languageChangedAutomaticallyCount", kChosen = "lastLanguageUsedByPlayer";
  ILocalizationEngine& localization = *Game::Instance().LocalizationEngine();
  const auto languages = localization.SupportedLanguages();
  const std::string ofPhone = Device::Language();
  const bool isSupported = std::find(languages.begin(), languages.end(), ofPhone) != languages.end();
  if (isSupported && Preferences::GetInt(kFollowedPhone) == 0 && !Preferences::HasKey(kChosen)) {
    Preferences::SetInt(kFollowedPhone, 1);
    Preferences::SetText(kChosen, ofPhone);
  }
  localization.SetCurrentLanguage(Preferences::GetText(kChosen, "English"));
}

}  // namespace Corvana::Casual
