// One frame of the game, from its first input to the destruction of nodes. The order is the engine's promise; much of
// the game's timing rests on it:
//
//    1  pictures from other threads
//    2  input, pause and focus, and a pause is silent; saves that failed are tried again
//    3  fixed steps, as many as are due
//    4  pointer events and the handlers of controls
//    5  Started of what is new, then every Update
//    6  steplets whose wait is over, then sounds and who waits for their end
//    7  tweens
//    8  animators and clips, with their events; particles
//    9  LateUpdate
//   10  layout and drawing
//   11  steplets that wait for the end of the frame
//   12  what was destroyed is notified, and freed
#pragma once

#include <functional>

namespace Corvana::Engine {

class Frame {
 public:
  // `seconds` are real ones since the last frame. `draw` shows the scene as it stands after the layout.
  static void Run(double seconds, const std::function<void()>& draw = nullptr);
  static void Clear();  // ends everything: nodes, steplets, tweens, clocks. The next frame is a first one.
};

}  // namespace Corvana::Engine
