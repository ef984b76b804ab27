/*
 * Watches over the running app: whether its version is still allowed, whether the translations are
 * out of date, and what has to happen when the player leaves and comes back. The checks start with
 * the component and wait for the remote config; the one for the version is repeated on each
 * return. A return without a connection marks a recovery, AfterConnected flags its end, and Update
 * finishes it in the next frame by taking the loading screen away, unless an upgrade is required.
 */
#include "menus/start/GuardianBehaviour.h"

#include <charconv>

#include "config/RemoteConfigPopUps.h"
#include "engine/base/AppVersion.h"
#include "engine/net/WebRequest.h"
#include "engine/scene/Time.h"
#include "foundation/AppSettings.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/Game.h"
#include "foundation/StringUtil.h"
#include "menus/start/ModalUpgradeBehaviour.h"

namespace Corvana::Casual {

COMPONENT(GuardianBehaviour)

namespace {

constexpr std::string_view kLockitSaveKey = "lockit_lastsave_date";

std::optional<int> VersionNumber(std::string_view text) {
  int number = 0;
  const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
  // The whole text has to be a number: "12" gives 12, but "12a" and an empty text give nothing.
  if (error != std::errc() || end != text.data() + text.size()) return std::nullopt;
  return number;
}

Steplet AwaitRemoteConfig() {
  co_await EndOfFrame();
  while (!Game::Instance().FirebaseEngine()->FetchCompleted()) co_await Seconds(0.5);
}

}  // namespace

void GuardianBehaviour::Started() {
  appUpgrade.ReadMaxVersion();
  StartSteplet(CheckMinimumVersion());
  StartSteplet(CheckLockitDate());
  if (auto* session = Game::Instance().NakamaManager()) session->Attach(*this);
}

// --- Versions -------------------------------------------------------------------------------------------------------

bool GuardianBehaviour::UpgradeIsRequired() {
  // Each question also starts a fresh request to the back end, unless one is still running. Its
  // result arrives later in menuIsBlocked and plays no part in the answer given here.
  if (!versionSwitchRequest.IsRunning()) versionSwitchRequest = StartSteplet(CheckVersionSwitch());
  const RemoteConfigMinVersion minimum;
  return IsBelow(AppVersion(), minimum.major, minimum.minor);
}

bool GuardianBehaviour::IsBelow(std::string_view version, int minimumMajor, int minimumMinor) {
  const size_t point = version.find('.');
  if (point == version.npos) return false;
  const auto major = VersionNumber(version.substr(0, point)), minor = VersionNumber(version.substr(point + 1));
  if (major && *major != minimumMajor) return *major < minimumMajor;
  return minor && *minor < minimumMinor;
}

Steplet GuardianBehaviour::CheckMinimumVersion() {
  co_await AwaitRemoteConfig();
  if (!UpgradeIsRequired()) co_return;
  while (!AssetBundleManager::IsReady("global")) co_await EndOfFrame();
  // The current state is left before the sky covers the screen and the upgrade modal opens on it.
  // ShowLoading has to precede the next line, as it creates the loading screen if there is none.
  Game::Instance().StateMachine().ChangeState(nullptr);
  ShowLoading();
  loading->LeaveOnlySky();
  ModalUpgradeBehaviour::Open();
}

Steplet GuardianBehaviour::CheckVersionSwitch() {
  constexpr double kTimeOut = 10;  // or one request that hangs would be the last
  const double deadline = Time::Real() + kTimeOut;
  const auto request = WebRequest::Get(AppSettings::Installed().backEndURL + "/version/Switch.aspx");
  co_await Until([&] { return request->IsDone() || Time::Real() >= deadline; });
  // Only the exact answer, apart from space around it, blocks the menu. A failed request changes
  // nothing, and neither does any other answer.
  if (request->Error().empty() && StringUtil::Trim(request->Answer()) == "switch-qv") menuIsBlocked = true;
}

// --- Translations ---------------------------------------------------------------------------------------------------

Steplet GuardianBehaviour::CheckLockitDate() {
  co_await AwaitRemoteConfig();
  const DateTime date = RemoteConfigLockit().DateTime();
  // Compared with the date of the last update, so the same configured date causes just one update.
  if (date <= LastLockitUpdatedDate()) co_return;
  Game::Instance().LocalizationEngine()->UpdateGoogle(true, false);
  SetLastLockitUpdatedDate(date);
}

DateTime GuardianBehaviour::LastLockitUpdatedDate() {
  const std::string text = Preferences::GetText(kLockitSaveKey);
  const DateTime date = RemoteConfigLockit::ParseDate(text);
  // Text in the config's own form is tried first, then any other form that DateTime can read.
  // Missing or unreadable text gives an unset date.
  return date.IsSet() ? date : DateTime::TryParse(text).value_or(DateTime());
}

void GuardianBehaviour::SetLastLockitUpdatedDate(const DateTime& date) {
  // The time of day goes through whole minutes: 9:05 is 545, and 545 / 60 = 9 with a rest of 5 is
  // written as "9:05". Seconds are dropped.
  const int64_t minutes = std::chrono::duration_cast<std::chrono::minutes>(date.TimeOfDay()).count();
  Preferences::SetText(kLockitSaveKey, FormatIndexed("{0:D2}/{1:D2}/{2:D4} {3}:{4:D2}", date.Day(), date.Month(),
                                                     date.Year(), minutes / 60, minutes % 60));
}

// --- Leaving and coming back ----------------------------------------------------------------------------------------

void GuardianBehaviour::Paused(bool paused) {
  if (auto* ads = Game::Instance().IronSourceEngine()) ads->OnAppPause(paused);
  // A pause counts as a loss of focus. If the platform reports both, didHaveFocus lets only the
  // first through, so events and listeners aren't triggered twice.
  Focused(!paused);
}

void GuardianBehaviour::Focused(bool focused) {
  if (!focusMonitoringEnabled || focused == didHaveFocus) return;
  didHaveFocus = focused;
  Game& game = Game::Instance();
  game.FirebaseEngine()->LogEvent(focused ? "game_bgReturn" : "game_bgEnter");
  if (focused && !isConnected) recoveryIsInProgress = true;
  game.RaiseOnFocusChange(focused);
  if (!focused) return;
  // The values may have changed while the app was in the background, so what Started did is done
  // again.
  appUpgrade.ReadMaxVersion();
  StartSteplet(CheckMinimumVersion());
}

void GuardianBehaviour::ShowLoading() {
  if (!loading) loading = std::make_unique<Loading>();
  loading->ShowInstantly();
  loading->EnableSpinner();
}

void GuardianBehaviour::AfterConnected() {
  isConnected = true;
  // Only sets a flag and leaves the work on the loading screen to Update.
  if (recoveryIsInProgress || loading) completeReConnect = true;
}

void GuardianBehaviour::Update() {
  if (!completeReConnect) return;
  completeReConnect = recoveryIsInProgress = false;
  // Asked even if there is no loading screen, because the question also starts the check of the
  // version switch.
  const bool mustUpgrade = UpgradeIsRequired();
  if (!loading) return;
  // The sky stays as the background of the upgrade modal, but nothing is being loaded any more.
  if (mustUpgrade) return loading->DisableSpinner();
  loading->Hide();
  loading = nullptr;
}

}  // namespace Corvana::Casual
