// One of the three specials on the screen before a level. A press arms it or puts it back; nothing is taken from the
// stock until the level is started. In templates: <pre-level-special icon="icon-bomb"/>.
#pragma once

#include <functional>

#include "config/RemoteConfigSpecials.h"
#include "engine/motion/Animator.h"
#include "online/CountDownBehaviour.h"
#include "rewards/stock/PlayerSpecialsManager.h"

namespace Corvana::Casual {

enum class SpecialButtonState { Locked, Unlocked, ArmedInfinite, ArmedNormal, ArmedRv };

class PreLevelSpecialButtonBehaviour : public StagioBaseComponent {
 public:
  void Configure(PlayerSpecial& playerSpecial, const RemoteConfigSpecialsUnlockLevel& specialsUnlockLevel,
                 std::function<void()> onStateChanged, std::function<void(const PlayerSpecial&)> onLockedPressed);
  SpecialButtonState State() const { return buttonState; }
  bool Shows(const PlayerSpecial& playerSpecial) const { return special == &playerSpecial; }

  void OnClickButton();
  void ArmSpecialIfPossible();  // from stock
  void ArmByRv();               // it stays armed, also over a restart, until a level takes it
  int TakeIntoLevel();          // how many the level gets: 1 if it is armed
  void HideBalloon() { balloonAnimator->Play("Hidden"); }

  static void Describe(Binder& b);

 private:
  void SetState(SpecialButtonState state);
  void UpdateButtonState();
  Steplet LateUpdateButtonState();
  void ShowStock();
  void TellUnlockLevel();
  bool UnlockLevelIsReached() const;

  Ref<Animator> animator, balloonAnimator;
  Ref<Node> textPlusSceneNode, textAmountSceneNode;
  Ref<Label> textAmount, textBalloon;
  Ref<CountDownBehaviour> infiniteCountDown;

  PlayerSpecial* special = nullptr;
  int unlockLevel = 0;
  SpecialButtonState buttonState = SpecialButtonState::Locked;
  std::function<void()> stateChangeCallback;
  std::function<void(const PlayerSpecial&)> onClickCallback;
};

}  // namespace Corvana::Casual
