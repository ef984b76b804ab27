// How all lists feel under a finger, along one axis. `low` and `high` are the ends.
#pragma once

namespace Corvana::Engine::Scrolling {

float Clamped(float value, float low, float high);
// Beyond an end the content follows the finger less and less, and never farther than the view is long.
float Soften(float at, float low, float high, float length);
// One step of what was let go: it slows down, or springs back from beyond an end.
void Glide(float low, float high, float& at, float& speed, float seconds);

}  // namespace Corvana::Engine::Scrolling
