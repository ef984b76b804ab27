#include "level/boosters/PreLevelSpecialButtonBehaviour.h"

#include "data/player/GameSparksPlayer.h"
#include "engine/ui/Button.h"
#include "foundation/Game.h"
#include "level/boosters/buy/ScreenBuySpecialsBehaviour.h"

namespace Corvana::Casual {

COMPONENT(PreLevelSpecialButtonBehaviour)

void PreLevelSpecialButtonBehaviour::Describe(Binder& b) {
  using T = PreLevelSpecialButtonBehaviour;
  FIELDS(T, animator, textPlusSceneNode, textAmountSceneNode, textAmount, balloonAnimator, textBalloon,
         infiniteCountDown);
  OPERATIONS(T, OnClickButton);
}

void PreLevelSpecialButtonBehaviour::Configure(PlayerSpecial& playerSpecial,
                                               const RemoteConfigSpecialsUnlockLevel& specialsUnlockLevel,
                                               std::function<void()> onStateChanged,
                                               std::function<void(const PlayerSpecial&)> onLockedPressed) {
  special = &playerSpecial;
  unlockLevel = specialsUnlockLevel.GetUnlockLevel(special->Type);
  stateChangeCallback = std::move(onStateChanged);
  onClickCallback = std::move(onLockedPressed);
  UpdateButtonState();
}

// --- What it shows

void PreLevelSpecialButtonBehaviour::SetState(SpecialButtonState state) {
  constexpr const char* kAnimations[] = {"Locked", "Unlocked", "Armed_Unlimited", "Armed_Normal", "Armed_RV"};
  buttonState = state;
  animator->Play(kAnimations[static_cast<int>(state)]);
}

bool PreLevelSpecialButtonBehaviour::UnlockLevelIsReached() const {
  return Game::Instance().LocalPlayer()->Level() >= unlockLevel;
}

void PreLevelSpecialButtonBehaviour::UpdateButtonState() {
  if (special->RvIsEquipped) {
    SetState(SpecialButtonState::ArmedRv);
  } else if (special->IsInfinite()) {
    SetState(SpecialButtonState::ArmedInfinite);
    infiniteCountDown->Configure(special->InfiniteExpirationDateTime,
                                 WhileAlive(this, &PreLevelSpecialButtonBehaviour::UpdateButtonState), true);
  } else if (special->Inventory > 0 || special->IsUnlocked || UnlockLevelIsReached()) {
    SetState(SpecialButtonState::Unlocked);
    ShowStock();
    StartSteplet(LateUpdateButtonState());
  } else {
    SetState(SpecialButtonState::Locked);
  }
}

// A special that first shows unlocked with an empty stock comes with a gift.
Steplet PreLevelSpecialButtonBehaviour::LateUpdateButtonState() {
  constexpr int kGift = 2;
  co_await EndOfFrame();
  if (buttonState != SpecialButtonState::Unlocked || special->IsUnlocked) co_return;
  if (special->Inventory < 1 && UnlockLevelIsReached()) {
    special->Inventory += kGift;
    ShowStock();
    animator->Play("TransitionFromLockedToUnlocked");
  }
  special->IsUnlocked = true;
  Game::Instance().PlayerSpecialsManager()->Save();
}

void PreLevelSpecialButtonBehaviour::ShowStock() {
  textAmount->text = std::to_string(special->Inventory);
  textAmountSceneNode->SetActive(special->Inventory > 0);
  textPlusSceneNode->SetActive(special->Inventory < 1);
}

// --- Arming

void PreLevelSpecialButtonBehaviour::OnClickButton() {
  if (!special) return;
  if (buttonState == SpecialButtonState::Locked) {
    TellUnlockLevel();
  } else if (buttonState == SpecialButtonState::ArmedNormal) {
    Button::PlaySound("sfx-pre-game-booster-disable");
    SetState(SpecialButtonState::Unlocked);
    stateChangeCallback();
  } else if (buttonState == SpecialButtonState::Unlocked && special->Inventory > 0) {
    ArmSpecialIfPossible();
  } else if (buttonState == SpecialButtonState::Unlocked) {
    ScreenBuySpecialsBehaviour::Open(special->Type,
                                     WhileAlive(this, &PreLevelSpecialButtonBehaviour::ArmSpecialIfPossible));
  }
}

void PreLevelSpecialButtonBehaviour::TellUnlockLevel() {
  const std::string text = Game::Instance().LocalizationEngine()->Get("preLevelModal_balloonLocked");
  textBalloon->text = FillNamed(text, "$level", std::to_string(unlockLevel));
  balloonAnimator->PlayFromStart("AppearAndHide");
  Button::PlaySound("sfx-pre-game-booster-not-possible");
  onClickCallback(*special);
}

void PreLevelSpecialButtonBehaviour::ArmSpecialIfPossible() {
  if (special->Inventory > 0) {
    ShowStock();
    Button::PlaySound("sfx-pre-game-booster-enable");
    SetState(SpecialButtonState::ArmedNormal);
  }
  stateChangeCallback();
}

void PreLevelSpecialButtonBehaviour::ArmByRv() {
  SetState(SpecialButtonState::ArmedRv);
  special->RvIsEquipped = true;
  Game::Instance().PlayerSpecialsManager()->Save();
}

int PreLevelSpecialButtonBehaviour::TakeIntoLevel() {
  using enum SpecialButtonState;
  if (buttonState == Locked || buttonState == Unlocked) return 0;
  if (buttonState == ArmedNormal && special->Inventory < 1) return 0;  // a sync has brought another stock meanwhile
  if (buttonState != ArmedInfinite) Game::Instance().PlayerSpecialsManager()->toTake.push_back(special->Type);
  return 1;
}

}  // namespace Corvana::Casual
