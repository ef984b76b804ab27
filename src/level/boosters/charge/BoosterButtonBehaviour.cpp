#include "level/boosters/charge/BoosterButtonBehaviour.h"

#include <algorithm>

#include "foundation/Game.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

COMPONENT(BoosterButtonBehaviour)
COMPONENT(BoosterButtonFixedBehaviour)

namespace {

// A friend level has one for itself.
std::shared_ptr<IBooster> BoosterOfSide(bool isLocalPlayer) {
  const LevelPlay& level = *Game::Instance().LevelPlay();
  if (!level.Duel()) return level.boosters.booster;
  return (isLocalPlayer ? level.LocalPlayer() : level.RemotePlayer()).booster;
}

}  // namespace

// --- The button that is charged -------------------------------------------------------------------------------------

void BoosterButtonBehaviour::Describe(Binder& b) {
  FIELDS(BoosterButtonBehaviour, innerAnimator, textAmount, gaugeFill, cube, isLocalPlayerBooster, boosterImage);
  OPERATIONS(BoosterButtonBehaviour, ExecuteBooster);
}

void BoosterButtonBehaviour::Created() {
  LevelPlay& level = *Game::Instance().LevelPlay();
  level.Attach(*this);
  booster = BoosterOfSide(isLocalPlayerBooster);
  UpdateGauge();
}

void BoosterButtonBehaviour::SetCurrentCharge(int charge) {
  const bool wasCharged = IsCharged();
  currentCharge = charge;
  UpdateGauge();
  if (IsCharged() != wasCharged) innerAnimator->Play(IsCharged() ? "BecomesActive" : "Inactive");
}

int BoosterButtonBehaviour::RemainingToCharge() const {
  return std::max(booster->ChargeRequirement() - currentCharge, 0);
}

void BoosterButtonBehaviour::UpdateGauge() {
  gaugeFill->fillAmount = static_cast<float>(currentCharge) / static_cast<float>(booster->ChargeRequirement());
  textAmount->text = std::to_string(currentCharge) + "/" + std::to_string(booster->ChargeRequirement());
}

void BoosterButtonBehaviour::ExecuteBooster() {
  if (!IsCharged() || boosterIsBeingExecuted || ILevel::Current().LocalPlayerIsActive() != isLocalPlayerBooster) return;
  boosterIsBeingExecuted = true;  // first: on a board at rest, OnBooster comes at once
  if (!booster->Execute()) boosterIsBeingExecuted = false;
}

void BoosterButtonBehaviour::OnBoosterCharge(bool toLocalPlayer) {
  LevelPlay& level = *Game::Instance().LevelPlay();
  if (toLocalPlayer != isLocalPlayerBooster || IsCharged()) return;
  innerAnimator->PlayFromStart("Charge");
  SetCurrentCharge(currentCharge + 1);
  if (IsCharged()) level.Raise(&ILevelPlayObserver::OnBoosterIsCharged, isLocalPlayerBooster);
  const bool isItsTurn = level.LocalPlayerIsActive() == isLocalPlayerBooster;
  const bool canFire = IsCharged() && isItsTurn && level.PlayerHasMovesRemainingInTurn();
  level.PlaySound(canFire ? "sfx-booster-ready" : "sfx-booster-load");
}

void BoosterButtonBehaviour::OnBooster(int boosterId) {
  constexpr int kChargeBooster = 0;  // those that the player has in stock have numbers
  if (boosterId != kChargeBooster || ILevel::Current().LocalPlayerIsActive() != isLocalPlayerBooster) return;
  Reset();
  boosterIsBeingExecuted = false;
}

// --- The button with a fixed number of uses -------------------------------------------------------------------------

void BoosterButtonFixedBehaviour::Describe(Binder& b) {
  FIELDS(BoosterButtonFixedBehaviour, innerAnimator, textAmount, isLocalPlayerBooster, useMax);
  OPERATIONS(BoosterButtonFixedBehaviour, OnClickButton);
}

void BoosterButtonFixedBehaviour::Created() {
  LevelPlay& level = *Game::Instance().LevelPlay();
  level.Attach(*this);
  if (isLocalPlayerBooster) booster = BoosterOfSide(true);  // the other side's is never fired from here
  UpdateGauge();
}

void BoosterButtonFixedBehaviour::Started() { innerAnimator->Play(isLocalPlayerBooster ? "Default" : "Depleted"); }

void BoosterButtonFixedBehaviour::UpdateGauge() { textAmount->text = std::to_string(useMax - useCount); }

void BoosterButtonFixedBehaviour::UpdateButtonState() {
  innerAnimator->Play(HasBoostersRemaining() ? "Default" : "Depleted");
}

void BoosterButtonFixedBehaviour::OnClickButton() {
  const ILevel& level = ILevel::Current();
  if (!booster || boosterIsBeingExecuted || !HasBoostersRemaining()) return;
  if (!level.LocalPlayerIsActive() || !level.PlayerHasMovesRemainingInTurn()) return;
  boosterIsBeingExecuted = true;
  if (!booster->Execute()) boosterIsBeingExecuted = false;
}

void BoosterButtonFixedBehaviour::OnBooster(int) {
  if (ILevel::Current().LocalPlayerIsActive() != isLocalPlayerBooster) return;
  ++useCount;
  UpdateGauge();
  UpdateButtonState();
  boosterIsBeingExecuted = false;
}

void BoosterButtonFixedBehaviour::OnTurnStarted(bool isLocalPlayerTurn) {
  if (isLocalPlayerBooster && isLocalPlayerTurn) UpdateButtonState();
}

void BoosterButtonFixedBehaviour::OnMove(const Hit&) {
  const ILevel& level = ILevel::Current();
  const bool isLastMove = level.LocalPlayerIsActive() && !level.PlayerHasMovesRemainingInTurn();
  if (isLocalPlayerBooster && isLastMove) innerAnimator->Play("Depleted");
}

}  // namespace Corvana::Casual
