// The base of the screens that a phone would put over the game: a clip, the consent form, the store's sheet. They stay
// in front of whatever opens meanwhile, and the game doesn't count them among its pop-ups.
#pragma once

#include "foundation/PopUp.h"

namespace Corvana::Casual {

class SystemScreen : public StagioBaseComponent {
 public:
  void LateUpdate();

 protected:
  template <class T>
  static T& Make(std::string_view templateName) {  // of the bundle "global"
    return *Ref<T>(MakeNode(templateName).Get<T>());
  }

  PopUp popUp{*this, {.isAnnounced = false, .afterwards = PopUp::Afterwards::Destroy}};

 private:
  static Node& MakeNode(std::string_view templateName);
};

}  // namespace Corvana::Casual
