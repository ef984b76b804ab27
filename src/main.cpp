#include <SDL.h>

#include <exception>
#include <memory>

#include "app/App.h"
#include "engine/base/Log.h"

int main(int, char**) {
  const std::unique_ptr<char, decltype(&SDL_free)> here(SDL_GetBasePath(), SDL_free);
  const std::unique_ptr<char, decltype(&SDL_free)> player(SDL_GetPrefPath("Brightmoor", "Heartline"), SDL_free);
  try {
    Corvana::Casual::App({.assetFolder = std::string(here.get()) + "assets", .playerFolder = player.get()}).Run();
  } catch (const std::exception& error) {
    Corvana::Engine::Log::Error(error.what());
    return 1;
  }
}
