#include "menus/ModalDialogQuitGameBehaviour.h"

#include "engine/input/Input.h"

namespace Corvana::Casual {

COMPONENT(ModalDialogQuitGameBehaviour)

void ModalDialogQuitGameBehaviour::Describe(Binder& b) {
  b.Operation("OnClickButtonQuit", &ModalDialogQuitGameBehaviour::OnClickButtonQuit);
  b.Operation("OnClickButtonCancel", &ModalDialogQuitGameBehaviour::OnClickButtonCancel);
}

void ModalDialogQuitGameBehaviour::OnClickButtonQuit() { Input::FeedQuit(); }
void ModalDialogQuitGameBehaviour::OnClickButtonCancel() { Hide(); }

}  // namespace Corvana::Casual
