/*
 * Turns and moves the camera's node, by tweens or at once.
 */
#include "foundation/CameraBehaviour.h"

#include "engine/motion/Tween.h"

namespace Corvana::Casual {

COMPONENT(CameraBehaviour)

void CameraBehaviour::ShakeCamera(float amount, float period, float dropOffTime) {
  if (cameraIsShaking) return;
  cameraIsShaking = true;
  const float degrees = amount * 0.2f;
  Tween shake = Tween::Rotate(Owner(), {degrees, 0, 0}, period).By(Ease::Shake);
  // A second tween lowers the shake's angle to 0 over dropOffTime. Its end clears the flag, and
  // only then is another shake accepted. An amount of 5 starts at 1 degree.
  Tween::Value(Owner(), degrees, 0, dropOffTime,
               [shake](float rest) mutable {
                 shake.SetTarget({rest, 0, 0});
               })
      .By(Ease::OutQuad)
      .Then([this] { cameraIsShaking = false; });
}

void CameraBehaviour::LookUp() { Tween::Move(Owner(), {0, 15, -10}, 0.5f).By(Ease::InSine); }

void CameraBehaviour::Reset() { Owner().SetWorldPosition({0, 0, -10}); }

}  // namespace Corvana::Casual
