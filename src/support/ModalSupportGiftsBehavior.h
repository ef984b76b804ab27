#pragma once

#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/PopUp.h"
#include "support/SupportActionMessage.h"

namespace Corvana::Casual {

// A thing that the support has given or taken.
class SupportGiftItemBehavior : public StagioBaseComponent {
 public:
  void Show(const SupportAction& action);
  static void Describe(Binder& b);

 private:
  Ref<Label> description, amount;
  Ref<Image> image;  // only a character's row has one to fill
};

// Tells the player what the support has done, in its own words and row by row.
class ModalSupportGiftsBehavior : public StagioBaseComponent {
 public:
  static bool Show(const SupportActionMessage& message);  // false, and nothing opens, if there is nothing to tell of

  void OnClickButtonOK();
  static void Describe(Binder& b);

 private:
  void ShrinkToContent();

  Ref<Node> panel, content;
  Ref<Label> textMessage;
  PopUp popUp{*this, {.afterwards = PopUp::Afterwards::Destroy}};
};

}  // namespace Corvana::Casual
