#include "engine/base/Device.h"

#include <SDL.h>

#include <memory>
#include <utility>

namespace Corvana::Engine::Device {
namespace {

std::string toldLanguage;

std::string LanguageCode() {
  if (!toldLanguage.empty()) return toldLanguage;
  const std::unique_ptr<SDL_Locale, decltype(&SDL_free)> wished(SDL_GetPreferredLocales(), SDL_free);
  return wished && wished->language ? wished->language : "";
}

}  // namespace

std::string Language() {
  const std::string code = LanguageCode();
  return code == "en" ? "English" : code == "es" ? "Spanish" : code;
}

void SetLanguage(std::string code) { toldLanguage = std::move(code); }

}  // namespace Corvana::Engine::Device
