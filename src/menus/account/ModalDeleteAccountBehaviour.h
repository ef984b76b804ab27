#pragma once

#include "foundation/PopUp.h"

namespace Corvana::Casual {

// Asks before the player's account is deleted, which ends the game. It takes a connection.
class ModalDeleteAccountBehaviour : public StagioBaseComponent {
 public:
  void Show();
  void Hide() { popUp.Hide(); }

  void OnClickButtonYes();
  static void Describe(Binder& b);

 private:
  bool CheckConnection();

  Ref<Node> whenOffline;
  PopUp popUp{*this, {.showSound = "", .hideSound = ""}};
};

}  // namespace Corvana::Casual
