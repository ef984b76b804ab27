#pragma once

#include <functional>
#include <string_view>

#include "foundation/PopUp.h"

namespace Corvana::Casual {

// What the player sees of a login to the social network: that it is under way, and how it ended.
class ModalFacebookConnectBehaviour : public StagioBaseComponent {
 public:
  static Ref<ModalFacebookConnectBehaviour> Open(std::string_view templateName,
                                                 std::function<void()> onClosed = nullptr);
  void Hide();
  static void Describe(Binder& b);

 private:
  bool isSilent = false;
  std::function<void()> onClosed;
  PopUp popUp{*this, {.afterwards = PopUp::Afterwards::Destroy}};
};

}  // namespace Corvana::Casual
