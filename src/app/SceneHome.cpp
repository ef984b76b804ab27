#include "app/SceneHome.h"

#include <algorithm>

#include "data/database/DataAdapter.h"
#include "engine/assets/Resources.h"
#include "engine/base/Device.h"
#include "engine/base/Log.h"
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
#include "menus/start/GuardianBehaviour.h"
#include "menus/start/StateLoadMenu.h"
#include "menus/start/StateSyncData.h"
#include "online/InternetConnectionCheckerBehavior.h"
#include "online/SecureTime.h"
#include "online/cache/NKCache.h"
#include "platform/consent/GoogleMobileAdsEngine.h"

namespace Corvana::Casual {

COMPONENT(SceneHome)

namespace {

void OfferToReadAgain(const std::string& bundle, const std::string&) {
  ModalMessageBehaviour::Open("bundleMissing", "tryAgain",
                              [bundle] { AssetBundleManager::LoadAssetBundleAsync(bundle); });
}

void InitializeAudio() {
  Game& game = Game::Instance();
  const PlayerSettings settings = game.DataAdapter()->PlayerSettingsStore().Load();
  for (const auto& [bus, isOn] : {std::pair{"music", settings.musicOn}, {"sfx", settings.sfxOn}}) {
    isOn ? game.AudioEngine()->UnmuteBus(bus) : game.AudioEngine()->MuteBus(bus);
  }
}

}  // namespace

void SceneHome::Started() { StartSteplet(StartUp()); }
void SceneHome::Update() { Game::Instance().Update(); }
void SceneHome::FixedUpdate() { Game::Instance().FixedUpdate(); }

void SceneHome::Paused(bool paused) {
  if (!paused) Game::Instance().AttributionEngine()->Connect(AppSettings::Installed().attributionApiKey);
}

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
  loading->EnableSpinner();

  AssetBundleManager::SetOnFailed(OfferToReadAgain);
  StartSteplet(TellOnceOfFailedSaves());
  co_await Initialize();
  AssetBundleManager::LoadAssetBundleAsync("global");
  AssetBundleManager::LoadAssetBundleAsync("home");  // it is read beside the syncs
  InitializeAudio();
  game.NakamaCache()->onBegunAnew.Add(this, [&game] {
    ChooseLanguage();
    InitializeAudio();
    game.GoogleMobileAdsEngine()->CheckConsent(nullptr);  // or Play would wait for an answer that nobody asks for
  });
  AppSettings::Current().metricsEngineEnabled = false;  // until the player has consented
  game.FirebaseEngine()->Initialize(false);
  game.AttributionEngine()->Connect(AppSettings::Installed().attributionApiKey);
  game.LinkEngine()->InitSession(nullptr);
  AdSettings::SetDataProcessingOptions({});
  if (game.Guardian()->UpgradeIsRequired()) {  // by the last run's configuration, which this run's may take back
    co_await Until([&game] { return game.FirebaseEngine()->FetchCompleted(); });
    if (game.Guardian()->UpgradeIsRequired()) co_return;
  }
  game.StateMachine().ChangeState(std::make_shared<StateSyncData>(std::make_shared<StateLoadMenu>(true)));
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
  std::string names;
  for (const std::string_view name : languages) names += (names.empty() ? "" : ",") + std::string(name);
  Log::Info("Application system language: " + ofPhone);
  Log::Info("Languages count: " + std::to_string(languages.size()));
  Log::Info("Supported languages: [" + names + "]");
  Log::Info("Language before set: " + localization.CurrentLanguage());
  const bool isSupported = std::find(languages.begin(), languages.end(), ofPhone) != languages.end();
  if (isSupported && Preferences::GetInt(kFollowedPhone) == 0 && !Preferences::HasKey(kChosen)) {
    Preferences::SetInt(kFollowedPhone, 1);
    Preferences::SetText(kChosen, ofPhone);
  }
  localization.SetCurrentLanguage(Preferences::GetText(kChosen, "English"));
  Log::Info("Language after set: " + localization.CurrentLanguage());
}

}  // namespace Corvana::Casual
