#pragma once

#include "engine/text/Label.h"
#include "engine/ui/Button.h"
#include "engine/ui/TextField.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

// The player's profile: the name, which can be changed once, and the rank.
class ModalPlayerStatsBehaviour : public StagioBaseComponent {
 public:
  void Show();
  void Hide() { popUp.Hide(); }

  void OnClickButtonEdit();
  void OnNameTyped();
  void OnClickButtonSave();
  static void Describe(Binder& b);

 private:
  void UpdateModalData();
  Steplet UpdateLeaderboard();

  Ref<Node> editMode, normalMode, buttonEdit;
  Ref<Button> buttonSave;
  Ref<Label> textName, textRank, textLevel;
  Ref<TextField> nameField;
  PopUp popUp{*this, {.isAnnounced = false, .showSound = "", .hideSound = ""}};
};

}  // namespace Corvana::Casual
