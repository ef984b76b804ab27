// The program's memory. A desktop without a graphics card keeps all pictures in it, and where the system hands memory
// out page by page as it is first touched, a few megabytes of new ones take longer than a frame may.
#pragma once

#include <cstddef>
#include <memory>

namespace Corvana::Engine::Heap {

// Takes the memory that the game is going to need, and keeps it ready: whatever is freed stays with the program. It
// takes some tenths of a second, so for another thread while the game starts. Scripts, which nobody watches, do
// without.
void Reserve();

// The same for one picture more, when what is free may lie in smaller pieces. Whoever reads its pixels beside the game
// takes as much again, and lets it go when the graphics driver is about to take memory of its own for them.
struct Release {
  void operator()(void* memory) const;
};
using Room = std::unique_ptr<void, Release>;
Room TakeRoom(size_t bytes);

// Gives the system back what is free, if it is much, but for some room for what comes next. For moments when nothing
// moves on the screen: it takes some milliseconds.
void GiveBack();

}  // namespace Corvana::Engine::Heap
