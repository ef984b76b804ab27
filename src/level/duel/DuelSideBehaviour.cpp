/*
 * Sets up a side by Initialize, then switches it between playing and waiting and marks its turns
 * as they are used. Describe, Created and SetActive each call DuelPanelBehaviour's own version
 * first, then add what this class has besides.
 */
#include "level/duel/DuelSideBehaviour.h"

#include "engine/scene/Names.h"
#include "engine/text/Markup.h"
#include "level/play/LevelPlayPlayer.h"

namespace Corvana::Casual {

COMPONENT(DuelSideBehaviour)

void DuelSideBehaviour::Describe(Binder& b) {
  DuelPanelBehaviour::Describe(b);
  FIELDS(DuelSideBehaviour, textName, textRank, turnText, lastTurnText, countDownAdapter, avatar, turnOn, turnOff);
}

void DuelSideBehaviour::Created() {
  DuelPanelBehaviour::Created();
  lastTurnText->SetActive(false);
}

void DuelSideBehaviour::Initialize(const LevelPlayPlayer& side, bool isLocalPlayer) {
  isLocalPlayer ? textName->Say("YOU") : void(textName->text = EscapeMarkup(side.Player().DisplayName()));
  textRank->text = std::to_string(side.Player().Rank());
  isLocalPlayer ? avatar->ShowLocalPlayer() : avatar->Show(side.Player().FacebookId());
  SetScore(0);
  const auto turns = static_cast<size_t>(side.TurnsRemaining());
  // Marks beyond the side's turns vanish, on and off alike: with 3 turns and 5 marks, those at 3
  // and 4.
  for (size_t i = turns; i < turnOn.size(); ++i) {
    turnOn[i]->SetActive(false);
    turnOff[i]->SetActive(false);
  }
}

void DuelSideBehaviour::SetActive(bool isActive) {
  constexpr float kGrey = 0.557f;
  DuelPanelBehaviour::SetActive(isActive);
  avatar->SetColour(isActive ? Colour() : Colour{kGrey, kGrey, kGrey});
  countDownAdapter->SetActive(isActive);
}

void DuelSideBehaviour::ShowLastTurn() {
  turnText->SetActive(false);
  lastTurnText->SetActive(true);
}

void DuelSideBehaviour::UseTurn(int index) {
  const auto turn = static_cast<size_t>(index);
  // A negative index becomes a huge size_t, so this test turns away both ends. turnOff must be as
  // long as turnOn.
  if (turn >= turnOn.size()) return;
  turnOn[turn]->SetActive(false);
  turnOff[turn]->SetActive(true);
}

}  // namespace Corvana::Casual
