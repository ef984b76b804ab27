#pragma once

#include "engine/ui/TextField.h"
#include "foundation/FeatureBundle.h"
#include "foundation/PopUp.h"

namespace Corvana::Casual {

// Unlocks the developer's tools on this device, for whoever the developer service knows.
class DevLoginBehaviour : public StagioBaseComponent {
 public:
  static void Open();

  void OnClickLogin();
  void OnClickClose() { popUp.Hide(); }
  static void Describe(Binder& b);

 private:
  void OnAnswer(const std::string& envelope);

  Ref<TextField> userName, password;
  PopUp popUp{*this, {.afterwards = PopUp::Afterwards::Destroy}};
};

// The way in, which players don't find: seven taps in a row on a text. A developer comes to the tools
// (DevModalBehaviour.h) at once.
class DevDoorBehaviour : public StagioBaseComponent {
 public:
  void OnClick();
  static void Describe(Binder& b);

 private:
  Steplet Enter();

  int taps = 0;
  double lastTap = 0;
  std::optional<FeatureBundle> bundle;
};

}  // namespace Corvana::Casual
