/*
 * Keeps a booster's button in step with the stock and turns a press into aiming. Changes of the
 * stock lead to UpdateState, while a press goes to ExecuteBoosterIfPossible, directly or after a
 * purchase. The flag boosterExecutionIsInProgress, shared through the level, admits one booster at
 * a time.
 */
#include "level/boosters/simple/ButtonSimpleBoosterBehaviour.h"

#include "foundation/Game.h"
#include "level/boosters/buy/ScreenBuyBoostersBehaviour.h"
#include "level/boosters/simple/SimpleBoosterFactory.h"
#include "level/boosters/simple/StateBoosterSelectTarget.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual {

COMPONENT(ButtonSimpleBoosterBehaviour)

namespace {

bool BoostersCanHelp(const LevelPlay& level) {
  return level.TurnIsOn() && level.PlayerHasMovesRemainingInTurn() && !level.LevelGoalIsReached();
}

}  // namespace

void ButtonSimpleBoosterBehaviour::Describe(Binder& b) {
  using Self = ButtonSimpleBoosterBehaviour;
  FIELDS(Self, simpleBoosterId, buttonAnimator, button, textAmountSceneNode, textAmount, badgePlusSceneNode);
  OPTIONAL_FIELDS(Self, lockSceneNode);
  OPERATIONS(Self, OnClickButton);
}

void ButtonSimpleBoosterBehaviour::Created() {
  SimpleBoosterCollection& stock = *Game::Instance().SimpleBoosterCollection();
  boosterType = stock.GetBoosterType(simpleBoosterId);
  booster = SimpleBoosterFactory::GetBooster(simpleBoosterId);
  stock.Attach(*this);
}

void ButtonSimpleBoosterBehaviour::UpdateState() {
  // At level position 0 the button works even if the booster is still locked.
  const bool isUsable = IsUnlocked() || ILevel::Current().LevelPosition() == 0;
  if (lockSceneNode) lockSceneNode->SetActive(!isUsable);
  button->SetInteractable(isUsable);
  buttonAnimator->Play(isUsable ? "Normal" : "Disabled");
  // A locked button keeps its old count and badge; they are set when it becomes usable.
  if (!isUsable) return;
  const int count = boosterType->available;
  textAmount->text = std::to_string(count);
  textAmountSceneNode->SetActive(count > 0);
  badgePlusSceneNode->SetActive(count < 1);
}

void ButtonSimpleBoosterBehaviour::GrabAttention() {
  constexpr int kFewMoves = 7;
  // Eight moves left give the shine, seven or fewer the bump.
  buttonAnimator->PlayFromStart(Game::Instance().LevelPlay()->MovesRemainingInTurn() > kFewMoves ? "Shine" : "Bump");
}

void ButtonSimpleBoosterBehaviour::OnClickButton() {
  LevelPlay& level = *Game::Instance().LevelPlay();
  if (level.CurrentTutorial() && !onclickCallback) return;  // a lesson gives one to the button that it wants pressed
  if (const auto callback = onclickCallback) callback();    // a copy: it may clear itself
  level.PlaySound("sfx-button");
  if (!BoostersCanHelp(level)) return;
  if (boosterType->available > 0) return ExecuteBoosterIfPossible();
  // The buy screen answers later, when this button may be gone, hence WhileAlive.
  ScreenBuyBoostersBehaviour::Open(simpleBoosterId, WhileAlive(this, [this] { ExecuteBoosterIfPossible(); }));
}

void ButtonSimpleBoosterBehaviour::ExecuteBoosterIfPossible() {
  LevelPlay& level = *Game::Instance().LevelPlay();
  // Stock and level are checked again here, since both can have changed while the buy screen was
  // open.
  if (boosterType->available < 1 || level.boosters.boosterExecutionIsInProgress) return;
  if (!level.IsPlaying() || !BoostersCanHelp(level)) return;
  // Cleared by StopAiming if the aiming is given up, otherwise by the effect when it has finished.
  level.boosters.boosterExecutionIsInProgress = true;
  level.boosters.boosterStateMachine.ChangeState(std::make_shared<StateBoosterSelectTarget>(booster));
}

}  // namespace Corvana::Casual
