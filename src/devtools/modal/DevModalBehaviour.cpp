/*
 * Builds the developer's pop-up, sets its controls to what is in force and carries out what is
 * switched, typed or clicked there. Some changes are saved with DevSettings through
 * ChangeSettings, others go to the settings of the running process or to Preferences. Open creates
 * the modal, and Fill sets the controls under isFilling, so that the handlers which check this
 * flag ignore switches made by code. Playing the developer's own level runs a table sync first and
 * starts the level only if that succeeds. When the connection drops, a spinner covers the modal
 * while it reconnects.
 */
#include "devtools/modal/DevModalBehaviour.h"

#include <algorithm>
#include <charconv>

#include "config/CurrentLevelList.h"
#include "data/database/DataStore.h"
#include "data/database/DatabaseSettings.h"
#include "data/player/GameSparksPlayer.h"
#include "devtools/benchmark/AIBenchmark.h"
#include "engine/base/Log.h"
#include "engine/base/Preferences.h"
#include "engine/base/Text.h"
#include "engine/draw/Screen.h"
#include "engine/draw/Window.h"
#include "engine/input/Input.h"
#include "engine/text/Markup.h"
#include "foundation/AppSettings.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/Game.h"
#include "foundation/Installed.h"
#include "level/basket/BasketSystemManager.h"
#include "level/play/LevelPlay.h"
#include "menus/account/ModalResetPlayerProgressBehavior.h"
#include "online/HeldConnection.h"
#include "online/INakamaEngine.h"
#include "online/InternetConnectionCheckerBehavior.h"
#include "online/cache/NKCache.h"
#include "platform/consent/Consent.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual {

COMPONENT(DevModalBehaviour)

namespace {

// The bracketed name is the dropdown's entry for no preferred list. OnLevelListChosen knows it by
// its text, so no stored list may bear the same name.
constexpr std::string_view kConfiguredList = "[remote-config]", kWorkArea = "Live-workarea";
constexpr std::string_view kWidthKey = "resolutionWidth", kHeightKey = "resolutionHeight", kStarsKey = "starsWonCheat";

// Hands out a reference to the live settings: a change counts for the whole process, and nothing
// here saves it.
CurrentSettings& ProcessSettings() { return AppSettings::Current(); }

// Takes the text only if all of it is a number that fits an int. "-5" gives -5, while "", "12a", "
// 7" and "99999999999" give nothing.
std::optional<int> WholeNumber(const std::string& text) {
  int number = 0;
  const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
  // from_chars stops without an error at the first character that doesn't belong, so without the
  // test of end "12a" would count as 12.
  return error == std::errc() && end == text.data() + text.size() ? std::optional(number) : std::nullopt;
}

// Text that isn't a whole number leaves the stored one as it was.
void RememberNumber(std::string_view key, const std::string& text) {
  if (const auto number = WholeNumber(text)) Preferences::SetInt(key, *number);
}

}  // namespace

void DevModalBehaviour::Describe(Binder& b) {
  using T = DevModalBehaviour;
  // Fill and the handlers use these references without a null check, so each has to be bound
  // before Open calls Fill.
  FIELDS(T, loggedInAs, taps, turns, timeOut, levelList, starsWon, playerLevel, width, height, workArea, easy, medium,
         hard, autoPlay, unCubedSpecials, ingameMessages, fullScreen, chat);
  OPERATIONS(T, BtnCloseOnClick, BtnLogoutOnClick, BtnPlayOnClick, OnLevelListChosen, OnWorkAreaToggled,
             OnPlayerLevelTyped, OnStarsWonChosen, BtnReloadDatabaseOnClick, OnStrengthToggled, OnAutoPlayToggled,
             ChangeTaps, ChangeTurns, ChangeTimeOut, OnUnCubedSpecialsToggled, OnIngameMessagesToggled,
             BtnAddCoinsOnClick, BtnUnlockAllOnClick, BtnResetBasketSystemOnClick, BtnResetOnClick, BtnCrashOnClick,
             OnFullScreenToggled, OnWidthTyped, OnHeightTyped, BtnResetCameraOnClick);
}

// The controls are filled before the modal observes the connection and before it is shown, so
// neither step meets empty ones.
void DevModalBehaviour::Open() {
  auto* modal =
      PopUp::Make<DevModalBehaviour>(AssetBundleManager::LoadAsset<Template>("developer", "DevModal"), 2, true);
  if (!modal) return;
  modal->Fill();
  Game::Instance().NakamaManager()->Attach(*modal);
  // Without a server the pointer stays empty, which tells CoverUntilConnected and
  // AfterDisconnected to do nothing.
  if (Game::Instance().NakamaEngine()->HasServer()) modal->connection = HoldConnection();
  modal->StartSteplet(modal->CancelSync());
  modal->popUp.Show([modal] { modal->BtnCloseOnClick(); });
  if (!Game::Instance().NakamaEngine()->IsConnected()) modal->CoverUntilConnected();
}

// --- What it shows

void DevModalBehaviour::Fill() {
  ChangeSettings([](DevSettings& settings) { settings.autoPlayEnabled = false; });  // who opens this ends the run
  // The flag holds for the rest of the method. Without it, setting fullScreen or the strength
  // toggles would run their handlers as if the developer had switched them.
  const During during(isFilling);
  const DevSettings& settings = Developer::Settings();
  // The name is escaped because the label reads markup. Without an author it is empty.
  loggedInAs->text = FormatIndexed(Game::Instance().LocalizationEngine()->Get("devLoggedInAs"),
                                   EscapeMarkup(settings.author ? settings.author->name : ""));
  ShowLevelLists();
  ShowCounters();
  ShowStrength();
  // Preferences keep 1 to 3 stars, the dropdown counts from 0: the default of 3 selects index 2.
  starsWon->SetOptions({"1", "2", "3"}, Preferences::GetInt(kStarsKey, 3) - 1);
  // The player's level is stored from 0 and shown from 1. OnPlayerLevelTyped turns it back.
  playerLevel->SetText(std::to_string(Game::Instance().LocalPlayer()->Level() + 1));
  width->SetText(std::to_string(static_cast<int>(Screen::Size().x)));
  height->SetText(std::to_string(static_cast<int>(Screen::Size().y)));
  autoPlay->SetValue(false);
  unCubedSpecials->SetValue(ProcessSettings().onlyUnCubedSpecials);
  ingameMessages->SetValue(Game::Instance().showChatMessagesInLevel);
  fullScreen->SetValue(Window::IsFullScreen());
  chat->ShowIfNeeded();
}

// Rebuilds the dropdown and the work area toggle from the preferred list, so that the two agree.
// Callers set isFilling first, as the toggle's handler would otherwise choose a list again.
void DevModalBehaviour::ShowLevelLists() {
  const auto& preferred = Developer::Settings().preferredLevelList;
  std::vector<std::string> names{std::string(kConfiguredList)};
  int chosen = 0;
  for (const LevelList& list : Game::Instance().DataAdapter()->LevelListStore().LoadLists()) {
    // The size before the push is the index that this list is about to get: the second stored list
    // finds two names and becomes entry 2. With no match, entry 0 stays chosen.
    if (preferred && list.Name() == preferred->Name()) chosen = static_cast<int>(names.size());
    names.push_back(list.Name());
  }
  levelList->SetOptions(names, chosen);
  workArea->SetValue(preferred && preferred->Name() == kWorkArea);
}

// Makes the three toggles act as one choice. A strength of 0 switches all of them off.
void DevModalBehaviour::ShowStrength() {
  const int strength = Developer::Settings().aiStrength;
  easy->SetValue(strength == 1);
  medium->SetValue(strength == 2);
  hard->SetValue(strength == 3);
}

void DevModalBehaviour::ShowCounters() {
  taps->text = std::to_string(ProcessSettings().multiplayerPlayMovesPerTurn);
  turns->text = std::to_string(ProcessSettings().multiplayerPlayTurns);
  // The seconds are a float and lose their fraction here: 7.5 is shown as 7.
  timeOut->text = std::to_string(static_cast<int>(ProcessSettings().multiplayerTurnTimeOutSeconds));
}

// The change is made on a copy and the whole of it is saved, so settings that the callback doesn't
// touch are kept.
void DevModalBehaviour::ChangeSettings(const std::function<void(DevSettings&)>& change) {
  DevSettings settings = Developer::Settings();
  change(settings);
  Developer::Save(settings);
}

// --- Who is logged in, and the levels

void DevModalBehaviour::BtnLogoutOnClick() {
  DevSettingsStore::InLevelDatabase().RemoveSettings();
  // Reading again after the removal brings the settings in memory in line with the store.
  Developer::Read();
  // The login switched the metrics off. From here on the player's consent decides again.
  ProcessSettings().metricsEngineEnabled = Consent::AllowsAnalytics();
  popUp.Hide();
}

void DevModalBehaviour::OnLevelListChosen(int) {
  const std::string name = levelList->Chosen();
  Log::Info("selected: " + name);
  // An empty result, be it from the first entry or from a name that the store doesn't find, leads
  // back to the configured list.
  SetLevelList(name == kConfiguredList ? std::nullopt : Game::Instance().DataAdapter()->LevelListStore().Load(name));
}

void DevModalBehaviour::OnWorkAreaToggled(bool isOn) {
  // SetLevelList sets this toggle through ShowLevelLists, and without the check that would start
  // another change.
  if (isFilling) return;
  SetLevelList(isOn ? Game::Instance().DataAdapter()->LevelListStore().Load(std::string(kWorkArea)) : std::nullopt);
}

// Puts the list into the game, saves it as the preference and shows the outcome. Without a list,
// the game gets what LoadCurrentLevelList finds.
void DevModalBehaviour::SetLevelList(std::optional<LevelList> list) {
  Game& game = Game::Instance();
  // The game gets its own copy, made before the list is moved into the settings below.
  game.GetCurrentLevelList.Install(list ? std::make_shared<LevelList>(*list)
                                        : LoadCurrentLevelList(*game.DataAdapter(), *game.LocalPlayer()));
  ChangeSettings([&](DevSettings& settings) { settings.preferredLevelList = std::move(list); });
  const During during(isFilling);
  ShowLevelLists();
}

void DevModalBehaviour::OnPlayerLevelTyped(const std::string& text) {
  const auto level = WholeNumber(text);
  if (!level) return;
  GameSparksPlayer& player = *Game::Instance().LocalPlayer();
  // Typing 5 stores 4. Anything below 1 counts as 1 and stores 0.
  player.SetLevel(std::max(*level, 1) - 1);
  // Both callbacks capture nothing, so they may run after the modal is gone.
  const auto saved = [] { Log::Info("SelfUpdate following StartGame event is completed"); };
  const auto failed = [](const std::string& error) {
    Log::Error("SelfUpdate following StartGame event failed error: " + error);
  };
  Game::Instance().NakamaCache()->SelfUpdate(player, saved, failed);
}

void DevModalBehaviour::OnStarsWonChosen(int index) {
  Preferences::SetInt(kStarsKey, index + 1);
  Log::Info("selected stars won: " + starsWon->Chosen());
}

void DevModalBehaviour::BtnReloadDatabaseOnClick() {
  // The database is released before its files are removed, and the game then quits instead of
  // going on without them.
  Game::Instance().DataAdapter()->ReleaseDatabase();
  DataStore::RemoveExistingData();
  popUp.Hide();
  Input::FeedQuit();
}

// --- The developer's own level

void DevModalBehaviour::BtnPlayOnClick() {
  // A client exists while a sync is under way, so a second click starts no other. Without a back
  // end address there is nothing to sync with.
  if (client || AppSettings::Installed().backEndURL.empty()) return;
  loading = std::make_shared<Loading>();
  loading->DisableGauge();
  loading->ShowInstantly();
  SyncLevels();
}

// The client works on the provider and the server, so both are made before it. If a step throws a
// GameError, the handler ends the attempt as a failed sync, which also takes the loading screen
// away.
void DevModalBehaviour::SyncLevels() try {
  using namespace DatabaseSettings;
  server.emplace(SyncRESTServiceURL(), AppSettings::Installed().syncUserId, SyncEncryptionPassword(), SyncConfigFile());
  provider.emplace(Game::Instance().DataAdapter()->GetDatabase());
  client.emplace(SyncConfigFile(), *provider, *server);
  client->SynchronizeAsync(WhileAlive(this, [this](bool failed, const std::string&) { OnLevelsSynced(failed); }));
} catch (const GameError& error) {
  Log::Warning(std::string("The levels can't be synchronised: ") + error.what());
  OnLevelsSynced(true);
}

// Ends each attempt, failed or not. Dropping the client is what lets BtnPlayOnClick start again.
void DevModalBehaviour::OnLevelsSynced(bool failed) {
  // The sync may have brought a new row for the author, and PlayLevelOfDeveloper takes the level's
  // GUID from there.
  Developer::Read();
  if (!failed) PlayLevelOfDeveloper();
  loading->Hide();
  client.reset();
  server.reset();
}

void DevModalBehaviour::PlayLevelOfDeveloper() {
  const auto& author = Developer::Settings().author;
  const Guid guid = author ? author->playLevelVersionGUID : Guid();
  const auto version = Game::Instance().DataAdapter()->LevelVersionStore().Load(guid);
  // If the level isn't in the database, the modal stays open and nothing is started.
  if (!version) return;
  popUp.Hide();
  Game::Instance().LevelPlay()->Initialize(
      GameSparksChallenge::ForSinglePlayer(guid.ToText(), 0, version->MoveLimit()));
}

// --- Duels

void DevModalBehaviour::OnStrengthToggled(int strength) {
  if (isFilling) return;
  const Ref<Toggle> toggles[] = {easy, medium, hard};
  const bool isOn = toggles[strength - 1]->Value();
  ChangeSettings([&](DevSettings& settings) { settings.aiStrength = isOn ? strength : 0; });
  const During during(isFilling);
  ShowStrength();
}

void DevModalBehaviour::OnAutoPlayToggled(bool isOn) {
  if (isFilling) return;
  // Saved before the run begins. Fill sets it back to false when the modal is next opened.
  ChangeSettings([&](DevSettings& settings) { settings.autoPlayEnabled = isOn; });
  if (!isOn) return;
  // Both lessons are marked as completed and the preferences flushed before the benchmark starts.
  for (const int lesson : {1, 2}) Game::Instance().DataAdapter()->PlayerStore().SetCompletedTutorial(lesson);
  Preferences::Flush();
  AIBenchmark::Instance().Start();
  // The benchmark goes on from the callback of Hide, not while the modal is still closing.
  popUp.Hide([] { AIBenchmark::Instance().ContinueOnceMenuIsOpen(); });
}

void DevModalBehaviour::ChangeTaps(int by) {
  ProcessSettings().multiplayerPlayMovesPerTurn += by;
  ShowCounters();
}

void DevModalBehaviour::ChangeTurns(int by) {
  ProcessSettings().multiplayerPlayTurns += by;
  ShowCounters();
}

void DevModalBehaviour::ChangeTimeOut(int by) {
  ProcessSettings().multiplayerTurnTimeOutSeconds += static_cast<float>(by);
  ShowCounters();
}

// --- The rest

void DevModalBehaviour::OnUnCubedSpecialsToggled(bool isOn) { ProcessSettings().onlyUnCubedSpecials = isOn; }

void DevModalBehaviour::OnIngameMessagesToggled(bool isOn) {
  // The field counts for the running game, the preference keeps the choice.
  Game::Instance().showChatMessagesInLevel = isOn;
  Preferences::SetInt("showChatMessagesInLevel", isOn);
}

void DevModalBehaviour::BtnAddCoinsOnClick() {
  Game::Instance().Wallet()->Grant({.softCurrency = 5000});
  popUp.Hide();
}

void DevModalBehaviour::BtnUnlockAllOnClick() {
  Game& game = Game::Instance();
  GameSparksPlayer& player = *game.LocalPlayer();
  player.SetAICycleIndex(0);
  // Adds the difference, so the balance is aimed at 10000 and not raised by it: with 300 gems it
  // adds 9700.
  game.Wallet()->AddGems(10000 - game.Wallet()->Gems());
  player.SetRankPeek(1500);
  player.Save();
  // Offline, the changes are only saved on the device. With null callbacks, the outcome of the
  // update isn't reported.
  if (game.NakamaEngine()->IsConnected()) game.NakamaEngine()->SelfUpdate(game.LocalPlayer.Share(), nullptr, nullptr);
  for (const int lesson : {1, 2}) game.DataAdapter()->PlayerStore().SetCompletedTutorial(lesson);
  popUp.Hide();
}

void DevModalBehaviour::BtnResetBasketSystemOnClick() { Game::Instance().BasketSystemManager()->ResetDayProgress(); }

void DevModalBehaviour::BtnResetOnClick() {
  Game::Instance().GoogleMobileAdsEngine()->ResetConsent();
  // The modal closes once the reset reports back, provided that it still exists by then.
  ModalResetPlayerProgressBehavior::Reset(WhileAlive(this, [this] { popUp.Hide(); }));
}

void DevModalBehaviour::BtnCrashOnClick() { throw GameError("Test exception please ignore."); }

void DevModalBehaviour::OnFullScreenToggled(bool isOn) {
  if (!isFilling) Window::SetFullScreen(isOn);
}

void DevModalBehaviour::OnWidthTyped(const std::string& text) { RememberNumber(kWidthKey, text); }
void DevModalBehaviour::OnHeightTyped(const std::string& text) { RememberNumber(kHeightKey, text); }

// The next frame fits the camera and the interface to the new size.
void DevModalBehaviour::BtnResetCameraOnClick() {
  const Vec2 size = Screen::Size();
  // A side that was never typed falls back to the current size, so typing only a width keeps the
  // height.
  Window::Resize(Preferences::GetInt(kWidthKey, static_cast<int>(size.x)),
                 Preferences::GetInt(kHeightKey, static_cast<int>(size.y)));
  Game::Instance().CameraUtil().ConfigureCamera();
}

// --- The connection. Offline, the tools work too.

void DevModalBehaviour::CoverUntilConnected() {
  // Covering the modal makes sense only if a connection is wanted and can come about. Otherwise
  // the tools stay within reach.
  if (!connection || !Game::Instance().InternetConnectionCheckerBehavior()->ConnectionIsAvailable()) return;
  connecting = std::make_shared<Loading>();
  connecting->DisableGauge();
  connecting->EnableSpinner();
  connecting->ShowInstantly();
}

void DevModalBehaviour::AfterDisconnected() {
  // A modal that is closing or works without a server doesn't ask for a new connection.
  if (!popUp.IsVisible() || !connection) return;
  CoverUntilConnected();
  Game::Instance().NakamaEngine()->ConnectAutoSelect();
}

void DevModalBehaviour::AfterConnected() {
  if (connecting) connecting->Hide();
  connecting.reset();
  // A sync may be running on the new connection as well, so the check made on opening is repeated.
  StartSteplet(CancelSync());
}

// It would replace what is changed here.
Steplet DevModalBehaviour::CancelSync() {
  // By the end of the frame, a sync that was started during it can be seen, too.
  co_await EndOfFrame();
  NKCache& cache = *Game::Instance().NakamaCache();
  if (!cache.sync.IsPerformingSync()) co_return;
  Log::Warning("Cancelling sync because we have opened the devModal.");
  cache.sync.CancelSync();
}

}  // namespace Corvana::Casual
