// Below its node, the scene is drawn as another camera than the main one sees it: a world in perspective behind the
// interface.
#pragma once

#include "engine/draw/Camera.h"
#include "engine/draw/Renderer.h"

namespace Corvana::Engine {

class SeenBy : public Surrounding {
 public:
  Ref<Camera> camera;  // none is the main one

  void Surround(Surroundings& below) const override {
    if (camera) below.view = camera->Sight();
  }
};

}  // namespace Corvana::Engine
