#pragma once

#include "foundation/PopUp.h"

namespace Corvana::Casual {

// This version is too old to play. It can't be closed: its one button leads to the store.
class ModalUpgradeBehaviour : public StagioBaseComponent {
 public:
  static void Open();  // in front of the loading screen; there is one at the most
  void OnClickButtonUpgrade();
  static void Describe(Binder& b);

 private:
  PopUp popUp{*this};
};

}  // namespace Corvana::Casual
