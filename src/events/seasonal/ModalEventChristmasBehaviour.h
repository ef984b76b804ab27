#pragma once

#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

// Greets the player during a holiday event, with its picture and what it brings.
class ModalEventChristmasBehaviour : public StagioBaseComponent {
 public:
  static void ShowIfDue();  // at the first load of the menu

  void OnClickButtonClose() { popUp.Hide(); }
  static void Describe(Binder& b);

 private:
  void Show();

  Ref<class CountDownBehaviour> eventCountdown;
  Ref<Image> picture;
  Ref<Label> title, heartsText;
  Ref<Node> hearts;
  PopUp popUp{*this, {.afterwards = PopUp::Afterwards::Deactivate}};
};

}  // namespace Corvana::Casual
