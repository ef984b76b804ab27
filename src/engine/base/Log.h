// The engine's log: one line for each call, on the error stream of a desktop and in the system log of a phone.
#pragma once

#include <functional>
#include <string_view>

namespace Corvana::Engine::Log {

enum class Level { Info, Warning, Error };

void Info(std::string_view line);
void Warning(std::string_view line);
void Error(std::string_view line);

// Every line goes to the listener too (the on-screen log, a test); none takes the listener away.
void SetListener(std::function<void(Level, std::string_view)> listener);

}  // namespace Corvana::Engine::Log
