#include "menus/ModalDialogQuitGameBehaviour.h"

#include "engine/input/Input.h"

namespace Corvana::Casual {

COMPONENT(ModalDialogQuitGameBehaviour)

void ModalDialogQuitGameBehaviour::Describe(Binder& b) {
  OPERATIONS(ModalDialogQuitGameBehaviour, OnClickButtonQuit, OnClickButtonCancel);
}

void ModalDialogQuitGameBehaviour::OnClickButtonQuit() { Input::FeedQuit(); }
void ModalDialogQuitGameBehaviour::OnClickButtonCancel() { Hide(); }

}  // namespace Corvana::Casual
