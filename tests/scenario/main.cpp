// Plays scenarios: scenario FILE... Prints what differs, and ends with 1 if anything does.
#include <SDL.h>

#include <cstdio>
#include <exception>
#include <filesystem>
#include <memory>

#include "engine/assets/BundleRequest.h"
#include "engine/assets/Pictures.h"
#include "engine/base/Files.h"
#include "tests/scenario/Script.h"

int main(int count, char** arguments) {
  int failed = 0;
  std::vector<std::filesystem::path> files;
  for (int i = 1; i < count; ++i) files.push_back(std::filesystem::absolute(arguments[i]));
  const std::unique_ptr<char, decltype(&SDL_free)> build(SDL_GetBasePath(), SDL_free);
  std::filesystem::current_path(build.get());
  Corvana::Engine::BundleRequest::SetWaiting(true);
  Corvana::Engine::Pictures::SetSynchronous(true);
  for (const auto& file : files) {
    try {
      const auto text = Corvana::Engine::Files::Read(file.string());
      if (!text) throw Corvana::Engine::MissingError("1: no such file");
      Corvana::Casual::Scenario::Play(file.stem().string(), *text);
    } catch (const std::exception& error) {
      printf("%s:%s\n", file.c_str(), error.what());
      ++failed;
    }
  }
  printf("%d passed, %d failed\n", static_cast<int>(files.size()) - failed, failed);
  return failed ? 1 : 0;
}
