#pragma once

#include <string>

#include "engine/draw/Camera.h"
#include "engine/motion/Animator.h"
#include "foundation/StagioBaseComponent.h"

namespace Corvana::Casual {

// The camera that looks at the arenas, and its journeys. Of pans and warps only the last one counts.
class HomeWorldCameraBehaviour : public StagioBaseComponent {
 public:
  void PanLeft() { SetTrigger("PanLeft"); }
  void PanRight() { SetTrigger("PanRight"); }
  void PanMid() { SetTrigger("PanMid"); }
  void Warp();  // to a new arena
  void ZoomIn();
  void ZoomOut();
  void BlurDirect() { animator->Play("BlurDirect"); }
  void Rest() { animator->Play("Idle"); }

  void Created();
  static void Describe(Binder& b);

 private:
  void SetTrigger(std::string trigger);

  Ref<Animator> animator;
  Ref<Camera> camera;
  std::string currentTrigger;  // empty for none
};

}  // namespace Corvana::Casual
