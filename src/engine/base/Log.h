// The engine's log: one line for each call, on the error stream of a desktop and in the system log of a phone.
#pragma once

#include <functional>
#include <string_view>

namespace Corvana::Engine::Log {

enum class Level { Info, Warning, Error };

void Info(std::string_view line);
void Warning(std::string_view line);
void Error(std::string_view line);
void ErrorOnce(std::string_view line);  // never the same line again: what is missing may be asked for in every frame
void ForgetErrors();

// Every line goes to the listener too (the on-screen log, a test); none takes the listener away.
void SetListener(std::function<void(Level, std::string_view)> listener);
// And every error to the hook, whoever listens: by it an error fails a test.
void SetErrorHook(void (*hook)(std::string_view line));

}  // namespace Corvana::Engine::Log
