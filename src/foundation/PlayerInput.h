// The first finger on the screen, whatever lies under it; on a desktop the mouse is a finger. What follows it asks
// Game::ModalIsVisible first.
#pragma once

#include "engine/input/Input.h"

namespace Corvana::Casual::PlayerInput {

inline int TouchCount() { return static_cast<int>(Engine::Input::Touches().size()); }

inline Engine::Vec2 Position() {  // in pixels
  const auto touches = Engine::Input::Touches();
  return touches.empty() ? Engine::Input::MousePosition() : touches.front().position;
}

inline Engine::TouchPhase Phase() {  // Canceled without a finger
  const auto touches = Engine::Input::Touches();
  return touches.empty() ? Engine::TouchPhase::Canceled : touches.front().phase;
}

}  // namespace Corvana::Casual::PlayerInput
