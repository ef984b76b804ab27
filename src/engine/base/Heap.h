// The program's memory. Where the system hands out memory page by page as it is first touched, a few megabytes of new
// pictures take longer than a frame may.
#pragma once

namespace Corvana::Engine::Heap {

// Takes the memory that the game is going to need in large pages, on another thread, and keeps whatever is freed later.
// For the start of the program; only its first call counts.
void Reserve();

// Gives the system back what has become free in large pieces. For moments when nothing moves on the screen: it takes
// some milliseconds.
void GiveBack();

}  // namespace Corvana::Engine::Heap
