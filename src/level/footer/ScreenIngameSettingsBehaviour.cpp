/*
 * Runs the settings screen of a level, which holds the level's pause while it is open. Show fills
 * the toggles from the stored settings, and a change of either goes through ChangeSetting, which
 * keeps the audio bus and the store in step. Quitting takes a second stage if progress is at
 * stake: SetUIState then swaps the usual buttons for the warning. Otherwise QuitLevel leaves the
 * pop-up, records the quit and unloads the level.
 */
#include "level/footer/ScreenIngameSettingsBehaviour.h"

#include "config/SegmentationManager.h"
#include "data/database/DataAdapter.h"
#include "foundation/Game.h"
#include "level/play/LevelMetrics.h"
#include "level/play/LevelPlay.h"
#include "platform/analytics/FirebaseHelper.h"

namespace Corvana::Casual {

COMPONENT(ScreenIngameSettingsBehaviour)

void ScreenIngameSettingsBehaviour::Describe(Binder& b) {
  using Self = ScreenIngameSettingsBehaviour;
  FIELDS(Self, toggleMusic, toggleSFX, switches, cost, defaultButtons, losingProgress, losingProgressButtons);
  OPERATIONS(Self, OnClickButtonBackToGame, OnClickButtonQuitGame, OnClickButtonQuitAndLoseProgress,
             OnValueChangedToggleMusic, OnValueChangedToggleFX);
}

void ScreenIngameSettingsBehaviour::Show() {
  const auto onBackButton = [this] {
    ILevel::Current().PlaySound("sfx-button");
    OnClickButtonBackToGame();
  };
  // If the pop-up refuses to open, nothing is logged and no pause is taken.
  if (!popUp.Show(onBackButton)) return;
  Game& game = Game::Instance();
  LevelMetrics::SettingsOpened(game.LevelPlay()->LevelPosition());
  game.FirebaseEngine()->LogEvent("menu_options");
  cost->SetActive(!game.LocalPlayer()->HasUnlimitedEnergy());
  // An earlier visit may have ended on the warning, so the usual view is restored each time.
  SetUIState(true);
  UpdateModalData();
  pause = game.LevelPlay()->Pause();
}

// The pause lasts while the screen fades, so that a second tap on its button doesn't reach the board.
void ScreenIngameSettingsBehaviour::Hide() {
  popUp.Hide([this] {
    // The screen may have been opened again by the time the fade ends, and then the pause has to
    // stay.
    if (!popUp.IsVisible()) pause = nullptr;
  });
}

void ScreenIngameSettingsBehaviour::SetUIState(bool setDefault) {
  for (const auto& node : {switches, defaultButtons}) node->SetActive(setDefault);
  losingProgress->Owner().SetActive(!setDefault);
  losingProgressButtons->SetActive(!setDefault);
}

// --- Music and sounds -----------------------------------------------------------------------------------------------

void ScreenIngameSettingsBehaviour::UpdateModalData() {
  const PlayerSettings playerSettings = Game::Instance().DataAdapter()->PlayerSettingsStore().Load();
  // The toggles mean "muted" and the settings mean "on", hence the negation.
  toggleMusic->SetValue(!playerSettings.musicOn);
  toggleSFX->SetValue(!playerSettings.sfxOn);
}

void ScreenIngameSettingsBehaviour::OnValueChangedToggleMusic(bool isMuted) {
  // Music is started only after a real change to "on"; the group may still be playing, and a
  // second one would sound over it.
  if (!ChangeSetting(&PlayerSettings::musicOn, "music", isMuted) || isMuted) return;
  IAudioEngine& audio = *Game::Instance().AudioEngine();
  if (!audio.IsSoundGroupPlaying("music-gameplay")) audio.PlaySoundAndForget("music-gameplay");
}

void ScreenIngameSettingsBehaviour::OnValueChangedToggleFX(bool isMuted) {
  if (ChangeSetting(&PlayerSettings::sfxOn, "sfx", isMuted)) ILevel::Current().PlaySound("sfx-button");
}

bool ScreenIngameSettingsBehaviour::ChangeSetting(bool PlayerSettings::*setting, std::string_view bus, bool isMuted) {
  Game& game = Game::Instance();
  auto store = game.DataAdapter()->PlayerSettingsStore();
  PlayerSettings playerSettings = store.Load();
  // One value means "on" and the other "muted", so equal values are a change. Stored on = true
  // with isMuted = true goes on and saves false; stored on = true with isMuted = false is already
  // so and returns false, without logging or saving.
  if (playerSettings.*setting != isMuted) return false;
  game.MetricsEngine()->NewEventDesign("setting:set-" + std::string(bus) + (isMuted ? ":off" : ":on"), 1);
  isMuted ? game.AudioEngine()->MuteBus(bus) : game.AudioEngine()->UnmuteBus(bus);
  playerSettings.*setting = !isMuted;
  store.Save(playerSettings);
  FirebaseHelper::LogMenuOptions(playerSettings);
  return true;
}

// --- Quitting -------------------------------------------------------------------------------------------------------

void ScreenIngameSettingsBehaviour::OnClickButtonQuitGame() {
  if (!LosingProgressBehaviour::IsAtStake()) return QuitLevel();
  SetUIState(false);
  losingProgress->Show();
}

// What flew to the header during the pause may have reached the goal: then the level counts as won all the same.
void ScreenIngameSettingsBehaviour::QuitLevel() {
  // If the pop-up can't be left, the quit is neither counted nor carried out.
  if (!popUp.Leave()) return;
  LevelPlay& level = *Game::Instance().LevelPlay();
  LevelMetrics::Quit(level.LevelPosition());
  FirebaseHelper::LogLevelQuitEvent(level.CurrentStarsUnlocked());
  // Cleared before Unload, so that the unloading doesn't start with a reload still marked.
  level.Loader().isReloading = false;
  level.Loader().Unload();
  Game::Instance().SegmentationManager()->OnLevelAttemptFinished(level.StarsWon() > 0);
}

}  // namespace Corvana::Casual
