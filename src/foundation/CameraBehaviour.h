#pragma once

#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// On the main camera.
class CameraBehaviour : public StagioBaseComponent {
 public:
  void ShakeCamera(float amount, float period, float dropOffTime);  // ignored while it shakes
  void LookUp();                                                    // to the sky
  void Reset();                                                     // back, at once

 private:
  bool cameraIsShaking = false;
};

}  // namespace Corvana::Casual
