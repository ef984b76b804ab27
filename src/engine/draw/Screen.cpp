/*
 * Holds one size for the whole program, 720 by 1280 until set.
 */
#include "engine/draw/Screen.h"

namespace Corvana::Engine::Screen {
namespace {

Vec2 size{720, 1280};

}  // namespace

Vec2 Size() { return size; }
void SetSize(Vec2 pixels) { size = pixels; }

}  // namespace Corvana::Engine::Screen
