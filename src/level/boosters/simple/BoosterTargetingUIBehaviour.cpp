/*
 * Shows the line and the close button for aiming, and passes the events of aiming on to its
 * observers. Show and Hide belong together, as they also attach to and detach from the back key.
 * Cancelling merely raises OnCancel: the observer decides whether aiming ends, and calls Hide.
 */
#include "level/boosters/simple/BoosterTargetingUIBehaviour.h"

#include "engine/assets/Library.h"
#include "foundation/Game.h"
#include "rewards/stock/SimpleBoosterCollection.h"

namespace Corvana::Casual {

COMPONENT(BoosterTargetingUIBehaviour)

void BoosterTargetingUIBehaviour::Describe(Binder& b) {
  FIELDS(BoosterTargetingUIBehaviour, animator, text, icon, closeButton);
  OPERATIONS(BoosterTargetingUIBehaviour, OnClickButtonClose);
}

void BoosterTargetingUIBehaviour::Show(int boosterId, bool canCancel) {
  Game& game = Game::Instance();
  text->Say("aimBooster" + std::to_string(boosterId));
  icon->SetSprite(Library::Require<Sprite>(game.SimpleBoosterCollection()->GetBoosterType(boosterId)->name));
  // Affects the button alone. The back key can still raise OnCancel, which
  // StateBoosterSelectTarget ignores during a lesson.
  closeButton->SetActive(canCancel);
  animator->PlayFromStart("Appear");
  game.AndroidHelper()->Attach(*this);  // at once: the footer has let go of the key, which would else ask to quit
}

void BoosterTargetingUIBehaviour::Hide() {
  animator->Play("Disappear");
  Game::Instance().AndroidHelper()->Detach(*this);
}

void BoosterTargetingUIBehaviour::OnBackButtonPressed() {
  if (Game::Instance().AndroidHelper()->Capture()) OnClickButtonClose();
}

}  // namespace Corvana::Casual
