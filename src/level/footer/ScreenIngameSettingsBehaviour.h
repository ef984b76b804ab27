// The level stands still while the player switches music and sounds, and then goes back or gives the level up. If
// quests would lose progress by that, they are listed first.
#pragma once

#include <memory>

#include "data/player/PlayerSettingStoreWeb.h"
#include "engine/ui/Toggle.h"
#include "foundation/PopUp.h"
#include "level/screens/LosingProgressBehaviour.h"

namespace Corvana::Casual {

class ScreenIngameSettingsBehaviour : public StagioBaseComponent {
 public:
  void Show();
  void Hide();

  void OnClickButtonBackToGame() { Hide(); }
  void OnClickButtonQuitGame();
  void OnClickButtonQuitAndLoseProgress() { QuitLevel(); }
  void OnValueChangedToggleMusic(bool isMuted);
  void OnValueChangedToggleFX(bool isMuted);

  static void Describe(Binder& b);

 private:
  void UpdateModalData();
  void SetUIState(bool setDefault);
  bool ChangeSetting(bool PlayerSettings::*setting, std::string_view bus, bool isMuted);  // false if it is so already
  void QuitLevel();

  Ref<Toggle> toggleMusic, toggleSFX;  // one that is on means muted
  Ref<Node> switches;                  // both, with their names
  Ref<Node> cost;                      // of quitting: the life
  Ref<Node> defaultButtons, losingProgressButtons;
  Ref<LosingProgressBehaviour> losingProgress;

  PopUp popUp{*this, {.showSound = "", .hideSound = ""}};
  std::shared_ptr<const struct LevelPause> pause;
};

}  // namespace Corvana::Casual
