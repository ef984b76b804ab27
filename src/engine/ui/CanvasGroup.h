// Makes everything below it more or less transparent, and lets fingers through or not. An invisible group costs
// nothing and takes no finger, while its components live on: this is how a screen is hidden.
#pragma once

#include "engine/draw/Renderer.h"

namespace Corvana::Engine {

class CanvasGroup : public Surrounding {
 public:
  float alpha = 1;
  bool takesInput = true;
  bool interactable = true;  // else what is below it still stops fingers, but no control there answers

  void Surround(Surroundings& below) const override;
  static void Describe(Binder& b);
};

}  // namespace Corvana::Engine
