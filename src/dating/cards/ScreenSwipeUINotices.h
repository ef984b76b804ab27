// Two notices of the swipe screen, made when they are first needed. The shipped roster needs neither.
#pragma once

#include <string>

#include "engine/text/Label.h"
#include "engine/ui/Image.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

// The like was not returned: she asks for a higher level.
class ScreenSwipeUINoMatchBehaviour : public StagioBaseComponent {
 public:
  static void Open(const std::string& npcName, int rankMinimum, const std::string& picture);
  void OnClickButtonOK() { popUp.Hide(); }
  static void Describe(Binder& b);

 private:
  Ref<Label> textMatch;
  Ref<Image> imageProfile;
  PopUp popUp{*this};
};

// There is no room for another match; it leads to the chats.
class ScreenSwipeUiNoSlotsAvailableBehaviour : public StagioBaseComponent {
 public:
  static void Open();
  void OnClickButtonOK();
  static void Describe(Binder& b);

 private:
  PopUp popUp{*this, {.afterwards = PopUp::Afterwards::Destroy}};
};

}  // namespace Corvana::Casual
