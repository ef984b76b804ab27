#pragma once

#include "foundation/Game.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

// What the game's two pop-ups on privacy have in common. Each is made when it is first asked for, and stays. Without
// its cross it ignores the back key, too: a new player has to answer.
class PrivacyPopUp : public StagioBaseComponent {
 public:
  void Hide() { popUp.Hide(); }
  void OnClickButtonClose() { Hide(); }
  static void Describe(Binder& b);

 protected:
  template <class T>
  static T& Kept(std::string_view templateName) {
    Ref<T>& kept = Game::Instance().Owned<Ref<T>>();
    if (!kept) kept = MakeNode(templateName).Get<T>();
    return *kept;
  }
  bool Open(bool withCloseButton);  // false if it is open already

  bool closeButtonEnabled = false;
  PopUp popUp{*this, {.isAnnounced = false, .afterwards = PopUp::Afterwards::Deactivate}};

 private:
  static Node& MakeNode(std::string_view templateName);

  Ref<Node> buttonCloseModal;
};

}  // namespace Corvana::Casual
