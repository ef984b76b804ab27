// A test with an empty scene, its own game root and its own folder for files.
#pragma once

#include "foundation/Game.h"
#include "foundation/StagioGame.h"
#include "tests/engine/EngineTest.h"

namespace Corvana::Casual {

class FoundationTest : public EngineTest {
 protected:
  ~FoundationTest() override {
    Frame::Clear();
    Game::Reset();
  }
};

}  // namespace Corvana::Casual
