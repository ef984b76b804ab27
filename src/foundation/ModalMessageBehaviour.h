#pragma once

#include <functional>

#include "engine/text/Label.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

// Tells the player that something went wrong, with one button that goes on from there. It needs no bundle, so that it
// can also tell that one is missing. It stays in front of screens that open after it.
class ModalMessageBehaviour : public StagioBaseComponent {
 public:
  static void Open(std::string_view textKey, std::string_view buttonKey, std::function<void()> goOn = nullptr);
  void OnClickButton();
  void LateUpdate();
  static void Describe(Binder& b);

 private:
  Ref<Label> text, buttonText;
  std::function<void()> goOn;
  PopUp popUp{*this, {.afterwards = PopUp::Afterwards::Destroy}};
};

}  // namespace Corvana::Casual
