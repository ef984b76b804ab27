// Work that another thread hands to the main thread. A frame runs exactly the actions that were there when it began.
#pragma once

#include <functional>

namespace Corvana::Engine::MainThread {

void Post(std::function<void()> action);  // from any thread
void Run();
void Clear();

}  // namespace Corvana::Engine::MainThread
