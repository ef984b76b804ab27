#pragma once

#include <functional>

#include "platform/SystemScreen.h"

namespace Corvana::Casual {

// The stand-in consent service's form. It has no way out but yes and no.
class ModalConsentFormBehaviour : public SystemScreen {
 public:
  static void Open(std::function<void(bool isGiven)> onAnswered);

  void OnClickButtonAccept() { Answer(true); }
  void OnClickButtonRefuse() { Answer(false); }
  void OnClickButtonPolicy();
  static void Describe(Binder& b);

 private:
  void Answer(bool isGiven);

  std::function<void(bool)> onAnswered;
};

}  // namespace Corvana::Casual
