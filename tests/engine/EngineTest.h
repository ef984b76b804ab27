// A test that runs frames: it begins with an empty scene and its clocks at zero.
#pragma once

#include <gtest/gtest.h>

#include "engine/Frame.h"
#include "engine/scene/Node.h"
#include "engine/scene/Scene.h"
#include "engine/scene/Time.h"

namespace Corvana::Engine {

class EngineTest : public testing::Test {
 protected:
  EngineTest() { Frame::Clear(); }
  ~EngineTest() override { Frame::Clear(); }

  static void Frames(int count, double seconds = 0.02) {
    for (int i = 0; i < count; ++i) Frame::Run(seconds);
  }
};

}  // namespace Corvana::Engine
