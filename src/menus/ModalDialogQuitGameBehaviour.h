#pragma once

#include "foundation/PopUp.h"

namespace Corvana::Casual {

// Asks whether to leave the game, when nobody else took the back key.
class ModalDialogQuitGameBehaviour : public StagioBaseComponent {
 public:
  void Show() {
    popUp.Show([this] { OnClickButtonCancel(); });
  }
  void Hide() { popUp.Hide(); }
  void OnClickButtonQuit();
  void OnClickButtonCancel();
  static void Describe(Binder& b);

 private:
  PopUp popUp{*this, {.isAnnounced = false, .showSound = "", .hideSound = "sfx-button"}};
};

}  // namespace Corvana::Casual
