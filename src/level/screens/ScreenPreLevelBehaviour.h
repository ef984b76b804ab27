// The card before a level: what it asks for, and the specials that the player may take along.
//
//   ScreenPreLevelBehaviour::Open(*version, WhileAlive(this, &Opener::LoadLevel));
//
// Play takes the armed specials, leaves them in LevelPlay::armedSpecials and calls back; the opener starts the level.
// Closing the card changes nothing.
#pragma once

#include <array>
#include <functional>

#include "foundation/PopUp.h"
#include "level/banners/ObjectiveBehaviour.h"
#include "level/screens/PreLevelRvButtonBehaviour.h"

namespace Corvana::Casual {

class PreLevelSpecialButtonBehaviour;
struct PlayerSpecial;

class ScreenPreLevelBehaviour : public StagioBaseComponent {
 public:
  static void Open(LevelVersion& levelVersion, std::function<void()> onPlay);  // hard levels have a card of their own
  void Show(LevelVersion& levelVersion, std::function<void()> onPlay);

  void OnClickButtonPlay();
  void OnClickButtonClose();
  static void Describe(Binder& b);

 private:
  std::array<PreLevelSpecialButtonBehaviour*, 3> Buttons() const;
  void ConfigureSpecials();
  void OnSpecialButtonClickCallback(const PlayerSpecial& lockedSpecial);
  bool VideoIsOffered() const;
  std::vector<PreLevelSpecialButtonBehaviour*> ButtonsForVideo() const;  // those that it could arm
  void UpdateRvButtonState();
  void ArmRandomSpecial();

  Ref<Label> textHeader, textReward;
  Ref<ObjectiveBehaviour> objective;
  Ref<PreLevelRvButtonBehaviour> preLevelRvButton;
  Ref<PreLevelSpecialButtonBehaviour> rocketButton, bombButton, cloudButton;

  std::function<void()> onPlayCallback;
  PopUp popUp{*this, {.showSound = "", .hideSound = "", .afterwards = PopUp::Afterwards::Deactivate}};
};

}  // namespace Corvana::Casual
