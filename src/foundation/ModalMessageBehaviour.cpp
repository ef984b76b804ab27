#include "foundation/ModalMessageBehaviour.h"

#include <utility>

#include "foundation/CanvasUtil.h"

namespace Corvana::Casual {

COMPONENT(ModalMessageBehaviour)

void ModalMessageBehaviour::Describe(Binder& b) {
  FIELDS(ModalMessageBehaviour, text, buttonText);
  OPERATIONS(ModalMessageBehaviour, OnClickButton);
}

void ModalMessageBehaviour::Open(std::string_view textKey, std::string_view buttonKey, std::function<void()> goOn) {
  auto& modal = *CanvasUtil::InstantiateBlueprint("Screens/modalMessage", 2).Get<ModalMessageBehaviour>();
  modal.text->Say(std::string(textKey));
  modal.buttonText->Say(std::string(buttonKey));
  modal.goOn = std::move(goOn);
  modal.popUp.Show([&modal] { modal.OnClickButton(); });
}

void ModalMessageBehaviour::LateUpdate() {
  if (!Owner().Parent()->Children().back()->Get<ModalMessageBehaviour>()) Owner().ToFront();
}

void ModalMessageBehaviour::OnClickButton() {
  if (popUp.HideInstantly() && goOn) goOn();
}

}  // namespace Corvana::Casual
