// The size in pixels of what the game is drawn on. The frame loop sets it; without a window a test may set any.
#pragma once

#include "engine/base/Maths.h"

namespace Corvana::Engine::Screen {

Vec2 Size();
void SetSize(Vec2 pixels);

}  // namespace Corvana::Engine::Screen
