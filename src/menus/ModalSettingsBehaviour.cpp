#include "menus/ModalSettingsBehaviour.h"

#include <algorithm>

#include "config/RemoteConfigPopUps.h"
#include "data/database/DataAdapter.h"
#include "data/player/GameSparksPlayer.h"
#include "engine/assets/Resources.h"
#include "engine/base/AppVersion.h"
#include "engine/base/Preferences.h"
#include "engine/text/Language.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "menus/account/ModalDeleteAccountBehaviour.h"
#include "menus/asking/ModalDiscordBehaviour.h"
#include "menus/profile/ScreenCreditsBehaviour.h"
#include "online/social/FacebookManagerBehaviour.h"
#include "platform/analytics/FirebaseHelper.h"
#include "platform/consent/ModalPrivacySettingsBehaviour.h"
#include "platform/links/Browser.h"

namespace Corvana::Casual {

namespace {

PlayerSettingStoreWeb SettingsStore() { return Game::Instance().DataAdapter()->PlayerSettingsStore(); }

void SwitchBus(const std::string& bus, bool isOn) {
  Game& game = Game::Instance();
  game.MetricsEngine()->NewEventDesign("setting:set-" + bus + (isOn ? ":on" : ":off"), 0);
  isOn ? game.AudioEngine()->UnmuteBus(bus) : game.AudioEngine()->MuteBus(bus);
}

// To read a language takes half a frame: it is done before the player chooses one, once the pop-up stands still.
Steplet KeepLanguagesReady(std::function<bool()> areNeeded) {
  constexpr double kOpeningSeconds = 0.5;
  co_await Seconds(kOpeningSeconds);
  std::vector<std::shared_ptr<const Language>> languages;
  for (const std::string_view name : Game::Instance().LocalizationEngine()->SupportedLanguages()) {
    languages.push_back(Resources::Load<Language>(name));
  }
  co_await Until([&] { return !areNeeded(); });
}

}  // namespace

COMPONENT(ModalSettingsBehaviour)

void ModalSettingsBehaviour::Describe(Binder& b) {
  FIELDS(ModalSettingsBehaviour, music, sfx, notifications, versionText, userIdText, termsButton, discordButton,
         twitterButton, facebookButton, connectButton, logoutButton, scrollView);
  OPERATIONS(ModalSettingsBehaviour, Hide, OnMusicChanged, OnSfxChanged, OnNotificationsChanged,
             OnClickPreviousLanguage, OnClickNextLanguage, OnClickButtonDiscord, OnClickButtonSupport,
             OnClickButtonTwitter, OnClickButtonFacebook, ButtonTermsOnClick, OnClickButtonCredits,
             ButtonFacebookConnectOnClick, ButtonFacebookLogoutOnClick, ButtonDeleteAccountOnClick);
}

void ModalSettingsBehaviour::Created() {
  versionText->text = "VERSION " + AppVersion();
  RefreshToggles();
}

void ModalSettingsBehaviour::RefreshToggles() {
  const PlayerSettings settings = SettingsStore().Load();
  music->SetValue(settings.musicOn);
  sfx->SetValue(settings.sfxOn);
  notifications->SetValue(settings.notificationsOn);
}

void ModalSettingsBehaviour::Show() {
  if (IsVisible()) return;
  Game& game = Game::Instance();
  game.MetricsEngine()->NewEventDesign("modal:settings-menu", 0);
  game.FirebaseEngine()->LogEvent("menu_options");
  // Also to who answered the consent service's form, or there would be no way to take that back.
  const bool formIsRequired = game.GoogleMobileAdsEngine()->UMPConsentStatus() != GoogleUMPStatus::NOT_REQUIRED;
  termsButton->SetActive(RemoteConfigOldGDPRPopup().canShowOldGDPR || formIsRequired);
  const InstalledSettings& installed = AppSettings::Installed();
  discordButton->SetActive(!installed.discordURL.empty());
  twitterButton->SetActive(!installed.twitterURL.empty());
  facebookButton->SetActive(!installed.facebookPageURL.empty());
  const bool isLoggedIn = game.FacebookEngine()->IsLoggedIn();
  connectButton->SetActive(!isLoggedIn);
  logoutButton->SetActive(isLoggedIn);
  const std::string id = game.LocalPlayer()->SupportPlayerId();
  userIdText->text = id.empty() ? "" : "PLAYER-ID " + EscapeMarkup(id);
  RefreshToggles();
  popUp.Show([this] { Hide(); });
  StartSteplet(KeepLanguagesReady([this] { return IsVisible(); }));
  scrollView->SetVerticalPosition(1);
}

// --- Switches

void ModalSettingsBehaviour::OnMusicChanged(bool isOn) {
  SwitchBus("music", isOn);
  Store(&PlayerSettings::musicOn, isOn, IsVisible());
  if (isOn) Menu::PlayMusic();
}

void ModalSettingsBehaviour::OnSfxChanged(bool isOn) {
  SwitchBus("sfx", isOn);
  Store(&PlayerSettings::sfxOn, isOn, true);
}

void ModalSettingsBehaviour::OnNotificationsChanged(bool isOn) {
  Store(&PlayerSettings::notificationsOn, isOn, IsVisible());
}

void ModalSettingsBehaviour::Store(bool PlayerSettings::*setting, bool isOn, bool isLogged) {
  PlayerSettings settings = SettingsStore().Load();
  if (std::exchange(settings.*setting, isOn) == isOn) return;  // the toggle has only followed what is stored
  SettingsStore().Save(settings);
  if (isLogged) FirebaseHelper::LogMenuOptions(settings);
}

// After a language that isn't supported comes the first one, and before it the last.
void ModalSettingsBehaviour::ChangeLanguage(int step) {
  constexpr std::string_view kChosen = "lastLanguageUsedByPlayer";
  ILocalizationEngine& localization = *Game::Instance().LocalizationEngine();
  const auto languages = localization.SupportedLanguages();
  const auto count = std::ssize(languages);
  const auto current = std::ranges::find(languages, Preferences::GetText(kChosen, "English")) - languages.begin();
  const std::string chosen(languages[current == count && step > 0 ? 0 : (current + step + count) % count]);
  localization.SetCurrentLanguage(chosen);
  Preferences::SetText(kChosen, chosen);
  Preferences::Flush();
}

// --- Ways out

void ModalSettingsBehaviour::OnClickButtonDiscord() {
  FirebaseHelper::LogDiscordTap("options");
  using Invitation = ModalDiscordBehaviour;
  Invitation::ModalMustBeDisplayed() ? Invitation::Show("options") : Invitation::OpenGroup();
}

void ModalSettingsBehaviour::OnClickButtonSupport() { Browser::OpenPage(Browser::Page::Support); }
void ModalSettingsBehaviour::OnClickButtonTwitter() { Browser::Open(AppSettings::Installed().twitterURL); }
void ModalSettingsBehaviour::OnClickButtonFacebook() { Browser::Open(AppSettings::Installed().facebookPageURL); }
void ModalSettingsBehaviour::ButtonTermsOnClick() { ModalPrivacySettingsBehaviour::Instance().Show(true); }
void ModalSettingsBehaviour::OnClickButtonCredits() { Game::Instance().Menu()->screenCreditsBehaviour->Show(); }
void ModalSettingsBehaviour::ButtonDeleteAccountOnClick() {
  Game::Instance().Menu()->modalDeleteAccountBehaviour->Show();
}

void ModalSettingsBehaviour::ButtonFacebookConnectOnClick() {
  Hide();
  Game::Instance().FacebookManager()->Login();
}

void ModalSettingsBehaviour::ButtonFacebookLogoutOnClick() {
  Game::Instance().FacebookManager()->Logout();
  connectButton->SetActive(true);
  logoutButton->SetActive(false);
}

}  // namespace Corvana::Casual
