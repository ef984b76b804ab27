#include "level/screens/ScreenPreLevelBehaviour.h"

#include <algorithm>

#include "config/RemoteConfigRewards.h"
#include "engine/base/Log.h"
#include "engine/ui/Button.h"
#include "foundation/Game.h"
#include "level/boosters/PreLevelSpecialButtonBehaviour.h"
#include "level/play/LevelPlay.h"
#include "level/screens/LevelTitle.h"
#include "menus/Menu.h"
#include "platform/ads/AdManager.h"

namespace Corvana::Casual {

COMPONENT(ScreenPreLevelBehaviour)

void ScreenPreLevelBehaviour::Describe(Binder& b) {
  using T = ScreenPreLevelBehaviour;
  FIELDS(T, textHeader, objective, preLevelRvButton, rocketButton, bombButton, cloudButton);
  OPTIONAL_FIELDS(T, textReward);
  OPERATIONS(T, OnClickButtonPlay, OnClickButtonClose);
}

void ScreenPreLevelBehaviour::Open(LevelVersion& levelVersion, std::function<void()> onPlay) {
  const Menu& menu = *Game::Instance().Menu();
  const auto screen =
      levelVersion.IsHardLevel() ? menu.screenPreLevelHardBehaviour : menu.screenPreLevelNormalBehaviour;
  if (screen) screen->Show(levelVersion, std::move(onPlay));
}

void ScreenPreLevelBehaviour::Show(LevelVersion& levelVersion, std::function<void()> onPlay) {
  if (popUp.IsVisible()) return;
  if (Game::Instance().ModalIsVisible()) Log::Error("ScreenPreLevel ModalIsVisble already set to true!");
  popUp.Show([this] { OnClickButtonClose(); });
  onPlayCallback = std::move(onPlay);
  textHeader->text = LevelTitle(levelVersion);
  if (textReward) textReward->text = "+" + std::to_string(RemoteConfigRewardLevelHard().hc);
  levelVersion.GenerateLevelTarget();
  objective->Show(levelVersion);
  preLevelRvButton->Configure(WhileAlive(this, &ScreenPreLevelBehaviour::ArmRandomSpecial));
  ConfigureSpecials();
}

void ScreenPreLevelBehaviour::OnClickButtonPlay() {
  if (!popUp.Hide()) return;
  Game& game = Game::Instance();
  game.PlayerSpecialsManager()->toTake.clear();
  game.LevelPlay()->armedSpecials = {.rocket = rocketButton->TakeIntoLevel(),
                                     .bomb = bombButton->TakeIntoLevel(),
                                     .cloud = cloudButton->TakeIntoLevel()};
  if (const auto play = std::exchange(onPlayCallback, nullptr)) play();
}

void ScreenPreLevelBehaviour::OnClickButtonClose() {
  if (popUp.Hide()) Button::PlaySound("sfx-button-cancel");
}

// --- The specials

std::array<PreLevelSpecialButtonBehaviour*, 3> ScreenPreLevelBehaviour::Buttons() const {
  return {&*rocketButton, &*bombButton, &*cloudButton};
}

void ScreenPreLevelBehaviour::ConfigureSpecials() {
  const RemoteConfigSpecialsUnlockLevel unlockLevels;
  const auto configure = [&](PreLevelSpecialButtonBehaviour& button, PlayerSpecial& special) {
    button.Configure(
        special, unlockLevels, [this] { UpdateRvButtonState(); },
        [this](const PlayerSpecial& locked) { OnSpecialButtonClickCallback(locked); });
  };
  PlayerSpecials& specials = Game::Instance().PlayerSpecialsManager()->PlayerSpecials();
  configure(*rocketButton, specials.Rocket);
  configure(*bombButton, specials.Bomb);
  configure(*cloudButton, specials.Cloud);

  preLevelRvButton->Hidden();
  UpdateRvButtonState();
}

void ScreenPreLevelBehaviour::OnSpecialButtonClickCallback(const PlayerSpecial& lockedSpecial) {
  for (PreLevelSpecialButtonBehaviour* button : Buttons()) {
    if (!button->Shows(lockedSpecial)) button->HideBalloon();
  }
}

// --- A special for a video

bool ScreenPreLevelBehaviour::VideoIsOffered() const {
  Game& game = Game::Instance();
  const auto isArmedByVideo = [](const auto* button) { return button->State() == SpecialButtonState::ArmedRv; };
  return game.AdManager()->RewardedVideoIsAvailable() && !ButtonsForVideo().empty() &&
         std::ranges::none_of(Buttons(), isArmedByVideo) &&
         game.PlayerSpecialsManager()->PlayerSpecials().LevelsStartedSinceRv >=
             RemoteConfigSpecialsRV().eachLevelStarted;
}

std::vector<PreLevelSpecialButtonBehaviour*> ScreenPreLevelBehaviour::ButtonsForVideo() const {
  std::vector<PreLevelSpecialButtonBehaviour*> buttons;
  std::ranges::copy_if(Buttons(), std::back_inserter(buttons), [](const auto* button) {
    return button->State() == SpecialButtonState::Unlocked || button->State() == SpecialButtonState::ArmedNormal;
  });
  return buttons;
}

void ScreenPreLevelBehaviour::UpdateRvButtonState() {
  VideoIsOffered() ? preLevelRvButton->Show() : preLevelRvButton->Hide();
}

void ScreenPreLevelBehaviour::ArmRandomSpecial() {
  const auto candidates = ButtonsForVideo();
  if (candidates.empty()) return;
  const int count = static_cast<int>(candidates.size());
  const int pick = count > 1 ? Game::Instance().LevelPlay()->Random().Next(count) : 0;
  candidates[static_cast<size_t>(pick)]->ArmByRv();
  Button::PlaySound("sfx-pre-game-booster-enable");
  UpdateRvButtonState();
}

}  // namespace Corvana::Casual
