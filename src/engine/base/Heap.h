// The program's memory. A desktop without a graphics card keeps all pictures in it, and where the system hands memory
// out page by page as it is first touched, a few megabytes of new ones take longer than a frame may.
#pragma once

namespace Corvana::Engine::Heap {

// Takes the memory that the game is going to need on another thread. Whatever is freed later is kept for what comes.
// For the start of the program; only its first call counts.
void Reserve();
void AwaitReserve();  // for scripts, which reach the home side sooner than any player

// Gives the system back what is free, if it is much, but for some room for what comes next. For moments when nothing
// moves on the screen: it takes some milliseconds.
void GiveBack();

}  // namespace Corvana::Engine::Heap
