#include "engine/base/Log.h"

#include <SDL_log.h>

namespace Corvana::Engine::Log {
namespace {

std::function<void(Level, std::string_view)> listener;

void Write(Level level, SDL_LogPriority priority, std::string_view line) {
  SDL_LogMessage(SDL_LOG_CATEGORY_APPLICATION, priority, "%.*s", static_cast<int>(line.size()), line.data());
  if (listener) listener(level, line);
}

}  // namespace

void Info(std::string_view line) { Write(Level::Info, SDL_LOG_PRIORITY_INFO, line); }
void Warning(std::string_view line) { Write(Level::Warning, SDL_LOG_PRIORITY_WARN, line); }
void Error(std::string_view line) { Write(Level::Error, SDL_LOG_PRIORITY_ERROR, line); }

void SetListener(std::function<void(Level, std::string_view)> newListener) { listener = std::move(newListener); }

}  // namespace Corvana::Engine::Log
