// The dialog of whatever stands in for a phone's own: a title, a text that scrolls if it is long, one button and a
// cross.
#pragma once

#include <functional>
#include <string>

#include "engine/text/Label.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

class ModalNoticeBehaviour : public StagioBaseComponent {
 public:
  struct Notice {
    std::string titleKey, textKey, buttonKey = "ok";
    std::string detail = {};  // shown below the text as it stands, without markup
    bool isLong = false;
    std::function<void(bool isAccepted)> whenClosed = nullptr;
  };
  static bool Open(Notice notice);  // false, and nothing happens, while another one is open

  void OnClickButton() { Close(true); }
  void OnClickButtonClose() { Close(false); }
  static void Describe(Binder& b);

 private:
  void Close(bool isAccepted);

  Ref<Label> title, text, detail, buttonText;
  std::function<void(bool)> whenClosed;
  PopUp popUp{*this, {.afterwards = PopUp::Afterwards::Destroy}};
};

}  // namespace Corvana::Casual
