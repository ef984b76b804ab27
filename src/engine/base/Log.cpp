/*
 * Sends each line to SDL, then to the listener, and errors to the hook as well, all on the
 * caller's thread. The lock guards only the set of lines that ErrorOnce has seen; listener and
 * hook are set without one.
 */
#include "engine/base/Log.h"

#include <SDL_log.h>

#include <mutex>
#include <set>
#include <string>

namespace Corvana::Engine::Log {
namespace {

std::function<void(Level, std::string_view)> listener;
void (*errorHook)(std::string_view) = nullptr;
std::mutex onceLock;
std::set<std::string> loggedOnce;

void Write(Level level, SDL_LogPriority priority, std::string_view line) {
  // The length goes along because a view needn't end in a zero; the fixed format leaves percent
  // signs in the line alone.
  SDL_LogMessage(SDL_LOG_CATEGORY_APPLICATION, priority, "%.*s", static_cast<int>(line.size()), line.data());
  if (listener) listener(level, line);
  if (errorHook && level == Level::Error) errorHook(line);
}

}  // namespace

void Info(std::string_view line) { Write(Level::Info, SDL_LOG_PRIORITY_INFO, line); }
void Warning(std::string_view line) { Write(Level::Warning, SDL_LOG_PRIORITY_WARN, line); }
void Error(std::string_view line) { Write(Level::Error, SDL_LOG_PRIORITY_ERROR, line); }

void ErrorOnce(std::string_view line) {
  std::unique_lock lock(onceLock);
  const bool isNew = loggedOnce.emplace(line).second;
  // Released before logging, since a listener that calls ErrorOnce or ForgetErrors would otherwise
  // wait for itself.
  lock.unlock();
  if (isNew) Error(line);
}

void ForgetErrors() {
  const std::lock_guard guard(onceLock);
  loggedOnce.clear();
}

void SetErrorHook(void (*hook)(std::string_view)) { errorHook = hook; }
void SetListener(std::function<void(Level, std::string_view)> newListener) { listener = std::move(newListener); }

}  // namespace Corvana::Engine::Log
